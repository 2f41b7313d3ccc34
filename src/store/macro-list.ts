import { loadStored, saveStored } from '@/device/core/storage'
import { stateChanged } from '@/device/core/subjects'
import type { AppStore } from './app-store'
import type { MacroRecord } from './macro-events'
import { isMacroRecord } from './works/macro-payload'

const ALL_MACROS = 'ALL_MACROS'

/** The macros that the user keeps. A damaged one does not cost the others. */
export function macrosOf(store: AppStore): MacroRecord[] {
  store.宏列表 ??= loadStored(ALL_MACROS, Array.isArray)?.filter(isMacroRecord) ?? []
  return store.宏列表
}

/** False when the browser's storage takes no more; the list then stays as it was. */
export function keepMacros(store: AppStore, macros: MacroRecord[]): boolean {
  if (!saveStored(ALL_MACROS, macros)) return false
  store.宏列表 = macros
  stateChanged()
  return true
}
