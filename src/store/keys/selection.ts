import { deepCopy, deepEqual } from '@/common/deep-equal'
import type { DJ } from '@/device/core/device-state-model'
import type { AppStore } from '../app-store'
import { layoutOfDevice } from './device-layout'

export function reset_键盘_选中状态(store: AppStore): void {
  for (const key of Object.values(store.keyboardState.keys)) key.isSelected = false
}

export function reset_当前选中按键_单键(store: AppStore): void {
  store.当前选中按键_单键 = null
}

export function reset_当前选中按键_多键(store: AppStore): void {
  store.当前选中按键_多键 = []
}

/** Clears every selection of the keyboard view. */
export function 取消选择(store: AppStore): void {
  reset_键盘_选中状态(store)
  reset_当前选中按键_单键(store)
  reset_当前选中按键_多键(store)
}

/** Picks a function of the device, or one of a mouse's buttons, for the selected key or button. */
export function pickFunction(store: AppStore, name: string | null, button: number | null = null): void {
  store.改键_选中的特殊按键 = name
  store.改键_选中的鼠标按键 = button
}

/** Drops what was picked for a key and not applied: the next one would get it, too. */
export function dropPicks(store: AppStore): void {
  store.改键_组合键列表_全局 = []
  pickFunction(store, null)
  store.currentSelectedMacro_键盘设置_宏设置 = undefined
}

const picksIn = (store: AppStore) => ({
  keys: store.改键_组合键列表_全局,
  function: store.改键_选中的特殊按键 ?? store.改键_选中的鼠标按键,
  macro: store.currentSelectedMacro_键盘设置_宏设置?.id,
  fire: store.state_鼠标改键.火力键,
  gun: store.state_鼠标改键.压枪键.压枪键索引,
})

/**
 * Shows as picked what the selected key or button does, once that is another one or does something else. A device that tells
 * the same again, also after an absence, leaves alone what its user is about to change.
 */
export function beginPicks(store: AppStore, of: unknown, show: (store: AppStore) => void): void {
  if (store.shownPicks && deepEqual(store.shownPicks.of, of)) return
  show(store)
  store.shownPicks = deepCopy({ of, picks: picksIn(store) })
}

/** Whether the picks are others than those that were shown. */
export const hasOwnPicks = (store: AppStore) => !deepEqual(store.shownPicks?.picks, picksIn(store))

/** Clears the keyboard view's selection and highlight, and what was picked for the selected key. */
export function reset_键盘状态_UI层(store: AppStore): void {
  取消选择(store)
  dropPicks(store)
  store.改键_显示高亮 = false
}

/** Gives each key of the keyboard in view its marks. What the user has painted stays, also while there is none. */
export function prepareKeyMarks(store: AppStore): void {
  const { keys } = store.createKeyboardState()
  for (const code of Object.keys(keys)) keys[code].keyColor = store.keyboardState.keys[code]?.keyColor ?? 0
  if (Object.keys(keys).length) store.keyboardState = { keys }
}

export function 更新键盘_选中状态(store: AppStore, code: string): void {
  reset_键盘_选中状态(store)
  const key = store.keyboardState.keys[code]
  if (key) key.isSelected = true
}

/** Selects a key as if it had been clicked, unless the keyboard lacks it. */
export function selectOnly(store: AppStore, code: string): void {
  if (!(code in store.keyboardState.keys)) return
  更新键盘_选中状态(store, code)
  store.当前选中按键_单键 = code
  store.当前选中按键_多键 = []
}

/** The keys that are seen, without knobs: a keyboard's matrix may have more. */
export const keysWithSwitch = (device: DJ) =>
  Object.keys(layoutOfDevice(device)?.layout ?? {}).filter(code => !isKnobOf(device, code))

export function selectAll(store: AppStore): void {
  const seen = keysWithSwitch(store.getCurrentDevice())
  const codes = Object.keys(store.keyboardState.keys).filter(code => seen.includes(code))
  for (const code of codes) store.keyboardState.keys[code].isSelected = true
  store.当前选中按键_多键 = codes
  store.当前选中按键_单键 = codes.at(-1) ?? null
}

export const isKnobOf = ({ deviceType }: DJ, code: string) => deviceType.other?.knobKeyCodes?.includes(code) ?? false

export const isKnobKey = (store: AppStore, code: string) => isKnobOf(store.getCurrentDevice(), code)

/** The keys that travel actions change: marked keys first, then the single key, then the multi selection. */
export function selectedKeys(store: AppStore): string[] {
  const marked = Object.entries(store.keyboardState.keys).filter(([, key]) => key.isSelected)
  const single = store.当前选中按键_单键 === null ? [] : [store.当前选中按键_单键]
  return [...new Set([...marked.map(([code]) => code), ...single, ...store.当前选中按键_多键])]
}
