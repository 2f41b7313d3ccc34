import { expect, test, vi } from 'vitest'
import { browserLanguageCode, languageNameToCode, localeToLanguageCode } from './language-codes'

test.each([
  ['zh_CN', 'cn'],
  ['zh-Hant-TW', 'tw'],
  ['en_IN', 'en'],
  ['es-AR', 'es'],
  ['pt-BR', 'pt'],
  ['ms-MY', 'en'],
  [undefined, 'en'],
])('the system locale %s gives %s', (locale, code) => expect(localeToLanguageCode(locale)).toBe(code))

test.each([
  ['zh-CN', 'cn'],
  ['zh-HK', 'tw'],
  ['zh-Hant-TW', 'tw'],
  ['es-AR', 'es'],
  ['de', 'de'],
  ['sv-SE', 'en'],
])('the browser language %s gives %s', (language, code) => expect(browserLanguageCode(language)).toBe(code))

test('edition names of a language give its code, unknown ones Chinese', () => {
  expect(['日文', '日语', '英语', 'English'].map(languageNameToCode)).toEqual(['jp', 'jp', 'en', 'cn'])
})

test('a language without a table shows Chinese once that was loaded, source texts before', async () => {
  vi.resetModules()
  const { loadLanguageTable } = await import('./strings')
  expect(await loadLanguageTable('de')).toEqual({})
  const chinese = await loadLanguageTable('cn')
  expect(await loadLanguageTable('de')).toBe(chinese)
})

test('a text comes from the current table, then the fallback, then the source', async () => {
  const { getString, showLanguage } = await import('./strings')
  await showLanguage('en')
  expect([getString('确认'), getString('没有的文字', 'fallback'), getString('没有的文字')]).toEqual([
    'Confirm',
    'fallback',
    '没有的文字',
  ])
})

test('the language chosen last is shown, although its table comes first', async () => {
  vi.resetModules()
  const { getString, showLanguage } = await import('./strings')
  const slower = showLanguage('en')
  await showLanguage('de')
  await slower
  expect(getString('确认')).toBe('确认')
})
