import { deepEqual } from '@/common/deep-equal'
import { getLocalStorage, isStorageBlocked, loadStored, saveStored } from '@/common/storage'
import { stateChanged, tell } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import { isMacroRecord } from './macro-checks'
import type { MacroRecord } from './macro-events'

const ALL_MACROS = 'ALL_MACROS'

/** Also an empty list was stored by its user. */
const hasStoredMacros = () => getLocalStorage(ALL_MACROS) !== null

const stored = () => loadStored(ALL_MACROS, Array.isArray) ?? []

/** Earlier versions have numbered macros; the works know them by a text. */
const macrosIn = (entries: unknown[]): MacroRecord[] =>
  entries.filter(isMacroRecord).map(macro => ({ ...macro, id: `${macro.id}` }))

/** The macros that the user keeps. A damaged one does not cost the others. */
export function macrosOf(store: AppStore): MacroRecord[] {
  store.宏列表 ??= macrosIn(stored())
  return store.宏列表
}

/**
 * Changes the list as it is stored by now: another page may have saved since. Where the storage was cleared meanwhile,
 * the list that the user sees counts. False when the browser's storage takes no more; the list then stays as it was.
 */
export function changeMacros(store: AppStore, change: (macros: MacroRecord[]) => MacroRecord[]): boolean {
  const entries = hasStoredMacros() ? stored() : macrosOf(store)
  const macros = change(macrosIn(entries))
  // What only a newer version understands is not this one's to drop.
  const others = entries.filter(entry => !isMacroRecord(entry))
  if (!saveStored(ALL_MACROS, [...macros, ...others]) && !isStorageBlocked()) return false
  store.宏列表 = macros
  stateChanged()
  return true
}

/** Whether there are macros that end with the page, since its browser keeps nothing. */
export const holdsUnkeptMacros = (store: AppStore) => isStorageBlocked() && macrosOf(store).length > 0

export const savedMacro = (store: AppStore, id?: string) => macrosOf(store).find(macro => macro.id === id)

/** Whether the editor holds events that the list doesn't have. */
export function isMacroChanged(store: AppStore): boolean {
  const open = store.currentSelectMacro
  return open !== undefined && !deepEqual(savedMacro(store, open.id)?.event, open.event)
}

/**
 * For a page that goes on after another one, which may have changed macros. What the editor holds unsaved stays there,
 * and its user hears what saving it would replace.
 */
export function readMacrosAnew(store: AppStore): void {
  const open = store.currentSelectMacro
  const isChanged = isMacroChanged(store)
  const before = open && savedMacro(store, open.id)
  if (hasStoredMacros()) store.宏列表 = undefined
  if (!open) return
  const saved = savedMacro(store, open.id)
  if (!isChanged) {
    store.currentSelectMacro = structuredClone(saved)
    return
  }
  open.name = saved?.name ?? open.name
  if (deepEqual(saved?.event, before?.event)) return
  tell('warning', '另一个标签页修改或删除了宏“{name}”。这里仍是您未保存的内容，保存后会取代那边的改动', {
    name: open.name,
  })
}
