/*
 * Checks how locales, browser languages and edition names become language codes, and how texts are
 * loaded, looked up and filled with names. The language on show and the tables loaded so far live
 * in the ./strings module. Tests that need a clean start therefore call vi.resetModules() and
 * import it dynamically, since a static import would carry state from one test into the next.
 */
import { expect, test, vi } from 'vitest'
import { foreign } from '@/common/foreign-text'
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
  ['la', 'en'],
])('the browser language %s gives %s', (language, code) => expect(browserLanguageCode(language)).toBe(code))

test('edition names of a language give its code, unknown ones Chinese', () => {
  expect(['日文', '日语', '英语', 'English'].map(languageNameToCode)).toEqual(['jp', 'jp', 'en', 'cn'])
})

test('a language without a table shows Chinese once that was loaded, source texts before', async () => {
  vi.resetModules()
  const { loadLanguageTable } = await import('./strings')
  // Has to run before the Chinese table is loaded, because afterwards the same call gives the
  // Chinese texts.
  expect(await loadLanguageTable('none')).toEqual({})
  const chinese = await loadLanguageTable('cn')
  expect(await loadLanguageTable('none')).toEqual(chinese)
})

test('a text comes from the current table, then the fallback, then the source', async () => {
  const { getString, showLanguage } = await import('./strings')
  await showLanguage('en')
  const unknown = foreign('没有的文字')
  expect([getString('确定'), getString(unknown, 'fallback'), getString(unknown)]).toEqual([
    'OK',
    'fallback',
    '没有的文字',
  ])
})

test('the language chosen last is shown, although its table comes first', async () => {
  vi.resetModules()
  const { getString, showLanguage } = await import('./strings')
  const slower = showLanguage('en')
  await showLanguage('none')
  // Lets the earlier request finish too: if its table still took effect, the next line would get
  // OK.
  await slower
  expect(getString('确定')).toBe('确定')
})

test('a page comes with its texts, whatever language is chosen while it loads or later', async () => {
  vi.resetModules()
  const { getString, showLanguage, withTexts } = await import('./strings')
  // Three characters tell the cases apart: 固件升 is the key itself, 您的设 is Chinese and New is
  // English.
  const texts = () => [getString('确定'), getString('固件升级提示文本').slice(0, 3)]
  await showLanguage('en')
  expect(texts()).toEqual(['OK', '固件升'])
  const page = withTexts(Promise.resolve('page'), 'firmware')
  // Not awaited, so that the switch overlaps with the loading page.
  const chosen = showLanguage('cn')
  expect(await page).toBe('page')
  expect(texts()).toEqual(['确定', '您的设'])
  await chosen
  await showLanguage('en')
  expect(texts()).toEqual(['OK', 'New'])
})

// U+2068 and U+2069 isolate a name that runs against the sentence: Arabic in English and Latin in
// Arabic are wrapped, Latin in English is not.
test.each([
  ['en', '{name} is saved', 'Jump!', 'Jump! is saved'],
  ['en', '{name} is saved', 'قفز!', '\u2068قفز!\u2069 is saved'],
  ['ar', '\u2067{name} محفوظ', 'Jump!', '\u2067\u2068Jump!\u2069 محفوظ'],
])('in %s "%s" takes the name %s without being turned by it', async (code, text, name, sentence) => {
  vi.resetModules()
  const { fillIn, showLanguage } = await import('./strings')
  await showLanguage(code)
  expect(fillIn(text, { name })).toBe(sentence)
})
