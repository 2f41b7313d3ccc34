import { clamp } from '@/common/clamp'
import type { AppStore } from '../app-store'
import type { MacroRecord } from './macro-events'
import { isMacroChanged, savedMacro } from './macro-list'
import { correctLoops, MOST_LOOPS } from './macro-loops'
import { saveMacro } from './macros'

/** The macro that was picked for a key or button, unless it has been deleted since. */
export const pickedMacro = (store: AppStore): MacroRecord | undefined =>
  savedMacro(store, store.currentSelectedMacro_键盘设置_宏设置?.id) && store.currentSelectedMacro_键盘设置_宏设置

/** Picks a copy: how the macro is played goes with the key, and the saved one stays as it is. */
export function pickMacro(store: AppStore, id?: string): void {
  const macro = savedMacro(store, id)
  store.currentSelectedMacro_键盘设置_宏设置 = macro && { ...macro, loopTime: clamp(macro.loopTime, 1, MOST_LOOPS) }
}

export function setPickedLoops(store: AppStore, loops: number): void {
  const macro = pickedMacro(store)
  if (!macro) return
  macro.loopTime = loops
  correctLoops(macro)
}

/**
 * Gives the picked macro the events that it has by now. What the editor shows of it is saved before; false, with a message,
 * when it can't be.
 */
export function followSavedMacro(store: AppStore): boolean {
  const macro = pickedMacro(store)
  if (!macro) return true
  const isOpen = macro.id === store.currentSelectMacro?.id
  // The works take their time; the list has the events already, unless they were refused.
  if (isOpen && isMacroChanged(store)) void saveMacro(store)
  if (isOpen && isMacroChanged(store)) return false
  macro.event = savedMacro(store, macro.id)!.event
  return true
}
