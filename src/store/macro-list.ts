import { getLocalStorage, loadStored, saveStored } from '@/common/storage'
import { stateChanged } from '@/device/core/subjects'
import type { AppStore } from './app-store'
import { isMacroRecord } from './macro-checks'
import type { MacroRecord } from './macro-events'

const ALL_MACROS = 'ALL_MACROS'

/** Also an empty list was stored by its user. */
export const hasStoredMacros = () => getLocalStorage(ALL_MACROS) !== null

const stored = () => loadStored(ALL_MACROS, Array.isArray) ?? []

/** The macros that the user keeps. A damaged one does not cost the others. */
export function macrosOf(store: AppStore): MacroRecord[] {
  store.宏列表 ??= stored().filter(isMacroRecord)
  return store.宏列表
}

/**
 * Changes the list as it is stored by now: another page may have saved since. Where the storage was cleared meanwhile,
 * the list that the user sees counts. False when the browser's storage takes no more; the list then stays as it was.
 */
export function changeMacros(store: AppStore, change: (macros: MacroRecord[]) => MacroRecord[]): boolean {
  const entries = hasStoredMacros() ? stored() : macrosOf(store)
  const macros = change(entries.filter(isMacroRecord))
  // What only a newer version understands is not this one's to drop.
  const others = entries.filter(entry => !isMacroRecord(entry))
  if (!saveStored(ALL_MACROS, [...macros, ...others])) return false
  store.宏列表 = macros
  stateChanged()
  return true
}
