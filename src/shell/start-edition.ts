import config from '@edition/CONFIG.json' with { type: 'json' }
import { desktopBridge } from '@/common/desktop-bridge'
import { foreign } from '@/common/foreign-text'
import { readVersionInfo } from '@/common/versions'
import { tellLoadingFailure } from '@/device/core/loading-failure'
import {
  type LanguageCode,
  languageCodeToLocaleTag,
  languageDisplayName,
  languageNameToCode,
} from '@/languages/language-codes'
import { languageChanged, languageMissed, showLanguage } from '@/languages/strings'
import { trayLabels } from '@/languages/tray-labels'
import type { AppStore, CompanyConfig, LanguageOption } from '@/store/app-store'
import { startDesktop } from './desktop-window'
import { followOtherWindows, startLanguage } from './language-choice'

const automatic: LanguageOption = { languageCode: 'auto', displayText: '自动识别' }

const languageOption = (name: string): LanguageOption => {
  const languageCode = languageNameToCode(name)
  return { languageCode, displayText: foreign(languageDisplayName(languageCode)) }
}

/** Settles what the edition decides: its name, its versions and the languages it offers. */
export async function startEdition(store: AppStore): Promise<void> {
  const edition: CompanyConfig = config
  store.companyConfig = edition
  store.autoLanguage = edition.autoLanguage ?? false
  const languages = edition.language.map(languageOption)
  store.languageOptions = store.autoLanguage ? [automatic, ...languages] : languages
  if (desktopBridge) startDesktop(desktopBridge, store)
  await readVersionInfo(edition, desktopBridge)
}

/** The locale tag of Malay belongs to another language. */
function nameLanguage(code: string): void {
  document.documentElement.lang = code === 'bm' ? 'ms' : languageCodeToLocaleTag(code)
}

/** Answers when the texts of the first language are there. */
export async function startLanguages(store: AppStore): Promise<void> {
  let shown: Promise<unknown> = Promise.resolve()
  // Before anything is drawn: fonts and times of day follow the page's language.
  languageChanged.subscribe(nameLanguage)
  languageMissed.subscribe(() => void tellLoadingFailure())
  store.onLanguageCode = code => {
    desktopBridge?.send('international', trayLabels[code as LanguageCode])
    shown = showLanguage(code)
  }
  await startLanguage(store, desktopBridge)
  followOtherWindows(store)
  await shown
}
