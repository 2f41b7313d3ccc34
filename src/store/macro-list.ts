import { loadStored, saveStored } from '@/device/core/storage'
import { stateChanged } from '@/device/core/subjects'
import type { AppStore } from './app-store'
import type { MacroRecord } from './macro-events'
import { isMacroRecord } from './works/macro-payload'

const ALL_MACROS = 'ALL_MACROS'

const stored = () => loadStored(ALL_MACROS, Array.isArray) ?? []

/** The macros that the user keeps. A damaged one does not cost the others. */
export function macrosOf(store: AppStore): MacroRecord[] {
  store.宏列表 ??= stored().filter(isMacroRecord)
  return store.宏列表
}

/** False when the browser's storage takes no more; the list then stays as it was. */
export function keepMacros(store: AppStore, macros: MacroRecord[]): boolean {
  const known = new Set([...macrosOf(store), ...macros].map(({ id }) => id))
  // What another page has saved since, and what only a newer version understands, is not this page's to drop.
  const others = stored().filter(entry => !isMacroRecord(entry) || !known.has(entry.id))
  if (!saveStored(ALL_MACROS, [...macros, ...others])) return false
  store.宏列表 = [...macros, ...others.filter(isMacroRecord)]
  stateChanged()
  return true
}
