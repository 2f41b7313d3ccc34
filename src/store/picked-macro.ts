import { clamp } from '@/common/clamp'
import type { AppStore } from './app-store'
import type { MacroRecord } from './macro-events'
import { savedMacro } from './macro-list'
import { correctLoops, MOST_LOOPS } from './macro-loops'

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

/** Gives the picked macro the events that the saved one has by now. */
export function followSavedMacro(store: AppStore): void {
  const macro = pickedMacro(store)
  if (macro) macro.event = savedMacro(store, macro.id)!.event
}
