import type { DesktopBridge } from '@/common/desktop-bridge'
import { getLocalStorage, removeLocalStorage, setLocalStorage } from '@/common/storage'
import { browserLanguageCode, languageNameToCode, localeToLanguageCode } from '@/languages/language-codes'
import { showLanguage } from '@/languages/strings'
import type { AppStore } from '@/store/app-store'
import { tellUnlessKept } from '@/store/unkept'

const CHOSEN = 'currentLanguage'
const AUTOMATIC = '自动识别语言'

const offers = (store: AppStore, code: string) => store.languageOptions.some(option => option.languageCode === code)

/** The edition's own language; without one English, or whatever it offers first. */
function standardLanguage(store: AppStore): string {
  const { currentLanguage } = store.companyConfig
  if (currentLanguage) return languageNameToCode(currentLanguage)
  return offers(store, 'en') ? 'en' : store.languageOptions.find(option => option.languageCode !== 'auto')!.languageCode
}

const offeredLanguage = (store: AppStore, code: string) => (offers(store, code) ? code : standardLanguage(store))

function chosenLanguage(store: AppStore): string | undefined {
  const chosen = getLocalStorage(CHOSEN)
  return chosen && offers(store, chosen) ? chosen : undefined
}

export const isLanguageAutomatic = (store: AppStore) => store.autoLanguage && getLocalStorage(AUTOMATIC) === 'true'

/** Sets the language to begin with: the one chosen earlier, else the one that the user's system speaks by now. */
export async function startLanguage(store: AppStore, bridge?: DesktopBridge): Promise<void> {
  if (bridge) return startDesktopLanguage(store, bridge)
  const isAutomatic = isLanguageAutomatic(store)
  const system = offeredLanguage(store, browserLanguageCode())
  // Every window follows what is stored.
  if (isAutomatic) setLocalStorage(CHOSEN, system)
  store.languageCode = (!isAutomatic && chosenLanguage(store)) || system
}

/** Until the main process has told the system's language, that of the last start stands in for it. */
async function startDesktopLanguage(store: AppStore, bridge: DesktopBridge): Promise<void> {
  if (store.autoLanguage && getLocalStorage(AUTOMATIC) !== 'false') setLocalStorage(AUTOMATIC, 'true')
  store.languageCode = chosenLanguage(store) ?? standardLanguage(store)
  if (!isLanguageAutomatic(store)) return
  const locale = await bridge.invoke('get-system-locale').catch(() => undefined)
  if (locale !== undefined) settleLanguage(store, localeToLanguageCode(locale), bridge)
}

/** The edition's own language is only a stand-in: it is not stored, so that the next start looks again. */
function settleLanguage(store: AppStore, code: string, bridge: DesktopBridge): void {
  store.languageCode = offeredLanguage(store, code)
  if (store.languageCode !== code && store.companyConfig.currentLanguage) return removeLocalStorage(CHOSEN)
  setLocalStorage(CHOSEN, store.languageCode)
  if (store.languageCode === code) bridge.invoke('mark-language-chosen').catch(() => {})
}

/** The user picked an entry of the language menu; "auto" follows the system. */
export async function chooseLanguage(store: AppStore, choice: string, bridge?: DesktopBridge): Promise<void> {
  const isAutomatic = choice === 'auto'
  const code = isAutomatic ? await systemLanguage(store, bridge) : choice
  if (!(await showLanguage(code))) return
  setLocalStorage(AUTOMATIC, String(isAutomatic))
  bridge?.invoke('set-main-language-code', choice).catch(() => {})
  bridge?.invoke('mark-language-chosen').catch(() => {})
  store.languageCode = code
  tellUnlessKept(setLocalStorage(CHOSEN, code))
}

async function systemLanguage(store: AppStore, bridge?: DesktopBridge): Promise<string> {
  if (!bridge) return offeredLanguage(store, browserLanguageCode())
  const locale = await bridge.invoke('get-system-locale').catch(() => undefined)
  return locale === undefined ? store.languageCode : offeredLanguage(store, localeToLanguageCode(locale))
}

/** Takes over what was chosen in another window of the same browser. */
export function followOtherWindows(store: AppStore): void {
  const follow = async () => {
    const chosen = chosenLanguage(store)
    if (chosen && chosen !== store.languageCode && (await showLanguage(chosen))) store.languageCode = chosen
  }
  window.addEventListener('focus', follow)
  window.addEventListener('storage', follow)
}
