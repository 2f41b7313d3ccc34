import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { DesktopBridge } from '@/common/desktop-bridge'
import { AppStore } from '@/store/app-store'
import { chooseLanguage, isLanguageAutomatic, startLanguage } from './language-choice'

let stored: Map<string, string>

// A new map for each test, since the automatic flag and the chosen language would otherwise carry
// over into the next case.
beforeEach(() => {
  stored = new Map()
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, text: string) => stored.set(key, text),
    removeItem: (key: string) => stored.delete(key),
  })
})
afterEach(() => vi.unstubAllGlobals())

/**
 * Mirrors what `startEdition` derives from the configuration: "auto" among the codes also turns on
 * `autoLanguage`. `currentLanguage` is a language's name, not its code, so '英语' stands for "en".
 */
function edition(codes: string[], currentLanguage?: string): AppStore {
  const store = new AppStore()
  store.autoLanguage = codes.includes('auto')
  store.languageOptions = codes.map(languageCode => ({ languageCode, displayText: '' }))
  store.companyConfig = { company: '', language: [], currentLanguage }
  return store
}

/** A desktop whose requests are noted; without a locale the main process does not answer. */
function desktop(locale?: string) {
  const asked: unknown[][] = []
  const invoke = async (...request: unknown[]) => {
    // Noted before it can fail, so unanswered requests are in the list too.
    asked.push(request)
    if (!locale) throw new Error('no answer')
    return locale
  }
  return { bridge: { invoke } as unknown as DesktopBridge, asked }
}

test.each([
  { browser: 'zh-CN', chosen: undefined, language: 'cn' },
  { browser: 'de-DE', chosen: undefined, language: 'en' },
  { browser: 'zh-CN', chosen: 'en', language: 'en' },
  { browser: 'zh-CN', chosen: 'jp', language: 'cn' },
])('a browser in $browser with $chosen chosen starts in $language', async ({ browser, chosen, language }) => {
  vi.stubGlobal('navigator', { language: browser })
  if (chosen) stored.set('currentLanguage', chosen)
  const store = edition(['cn', 'en'], '英语')
  await startLanguage(store)
  expect(store.languageCode).toBe(language)
})

// German is offered in the first row, so it is stored. In the second, the edition's own English
// stands in and nothing is kept. Without an own language the fallback is stored: English if
// offered, else the first entry after "auto", here "fr".
test.each([
  { codes: ['auto', 'en', 'de'], own: '英语', locale: 'de-DE', language: 'de', kept: 'de' },
  { codes: ['auto', 'en'], own: '英语', locale: 'de-DE', language: 'en', kept: undefined },
  { codes: ['auto', 'fr', 'en'], own: undefined, locale: 'de-DE', language: 'en', kept: 'en' },
  { codes: ['auto', 'fr'], own: undefined, locale: 'de-DE', language: 'fr', kept: 'fr' },
  { codes: ['auto', 'en', 'de'], own: '英语', locale: undefined, language: 'en', kept: undefined },
])('a desktop in $locale that offers $codes starts in $language', async ({ codes, own, locale, language, kept }) => {
  const store = edition(codes, own)
  await startLanguage(store, desktop(locale).bridge)
  expect(store.languageCode).toBe(language)
  expect(stored.get('currentLanguage')).toBe(kept)
  expect(isLanguageAutomatic(store)).toBe(true)
})

test('a picked language ends the automatic one, which can be picked again', async () => {
  const store = edition(['auto', 'en', 'de'], '英语')
  const { bridge, asked } = desktop('de-DE')
  await chooseLanguage(store, 'en', bridge)
  expect([store.languageCode, stored.get('currentLanguage'), isLanguageAutomatic(store)]).toEqual(['en', 'en', false])
  await chooseLanguage(store, 'auto', bridge)
  expect([store.languageCode, stored.get('currentLanguage'), isLanguageAutomatic(store)]).toEqual(['de', 'de', true])
  // The main process hears "auto" itself, not the "de" that it led to. The filter drops the
  // requests for the locale and the marks.
  expect(asked.filter(([channel]) => channel === 'set-main-language-code')).toEqual([
    ['set-main-language-code', 'en'],
    ['set-main-language-code', 'auto'],
  ])
})

test.each([
  { locale: 'fr-FR', language: 'fr', kept: 'fr' },
  { locale: 'it-IT', language: 'en', kept: undefined },
  { locale: undefined, language: 'de', kept: 'de' },
])('who follows the system is in $language after a move to $locale', async ({ locale, language, kept }) => {
  const store = edition(['auto', 'en', 'de', 'fr'], '英语')
  await chooseLanguage(store, 'auto', desktop('de-DE').bridge)
  await startLanguage(store, desktop(locale).bridge)
  expect([store.languageCode, stored.get('currentLanguage')]).toEqual([language, kept])
  // The rest needs a locale for the browser's `navigator`.
  if (!locale) return
  await chooseLanguage(store, 'de')
  // Set directly, because `chooseLanguage` with "auto" would already store the system's language,
  // and the start would have nothing left to change.
  stored.set('自动识别语言', 'true')
  vi.stubGlobal('navigator', { language: locale })
  await startLanguage(store)
  expect([store.languageCode, stored.get('currentLanguage')]).toEqual([language, language])
})
