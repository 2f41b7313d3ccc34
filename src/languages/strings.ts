import { useSyncExternalStore } from 'react'
import { EventSubject } from '@/device/core/event-subject'

/** Texts of one language by their Chinese source text. */
export type LanguageStrings = Readonly<Record<string, string>>

interface LanguageInUse {
  code: string
  strings: LanguageStrings
}

const tableModules = import.meta.glob<{ default: LanguageStrings }>('./strings-*.ts')
const loadedTables = new Map<string, LanguageStrings>()
const languageChanged = new EventSubject<void>()
let wantedCode = 'cn'
let inUse: LanguageInUse = { code: 'cn', strings: {} }

/** Never fails: Chinese, or the source texts, stand in for a table that cannot be loaded, and the next call tries again. */
export async function loadLanguageTable(code: string): Promise<LanguageStrings> {
  const loaded = loadedTables.get(code)
  if (loaded) return loaded
  try {
    const { default: strings } = await tableModules[`./strings-${code}.ts`]()
    loadedTables.set(code, strings)
    return strings
  } catch {
    return loadedTables.get('cn') ?? {}
  }
}

/** Shows the application in another language once its table is there. The latest choice wins over a slower one. */
export async function showLanguage(code: string): Promise<void> {
  wantedCode = code
  const strings = await loadLanguageTable(code)
  if (wantedCode !== code) return
  inUse = { code, strings }
  languageChanged.next()
}

/** The text in the current language; a text that its table lacks shows the fallback, else the Chinese source. */
export const getString = (key: string, fallback?: string): string => inUse.strings[key] || fallback || key

function subscribe(listener: () => void): () => void {
  languageChanged.subscribe(listener)
  return () => languageChanged.unsubscribe(listener)
}

/**
 * The language in use. The application's root redraws everything when it changes, so only memoised components need
 * this hook; all others call `getString` directly.
 */
export const useLanguage = (): LanguageInUse => useSyncExternalStore(subscribe, () => inUse)
