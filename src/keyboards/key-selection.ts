import { firmwareVersionOf } from '@/device/core/device-descriptor'
import type { AppStore } from '@/store/app-store'
import { currentLayerEntry } from '@/store/key-layers'
import { isForceSystemKey } from '@/store/key-status'
import { 键 } from '@/store/page-states'
import { isKnobKey, reset_键盘_选中状态 } from '@/store/selection'

/** Older keyboards set single keys only in their custom mode. */
const SINGLE_KEY_FIRMWARE = 0x300

const travelPages = [键.磁轴设置, 键.高级设置, 键.高级设置_Nomag]

/**
 * Whether the key takes the pointer at all; the others show a "not allowed" cursor. What a keyboard holds is not known
 * in its first moments, and an edit of it would have no layer to go to.
 */
export function isReachable(store: AppStore, code: string): boolean {
  if (!(code in store.keyboardState.keys) || !currentLayerEntry(store)) return false
  if (isForceSystemKey(store, code)) return store.isFnLayer
  const fixedKnobKeys = store.getCurrentDevice()?.deviceType.other?.nonModifiableKnobKeyCodes
  return !isKnobKey(store, code) || (!store.isFnLayer && !fixedKnobKeys?.includes(code))
}

/** A knob has no travel, and nothing reacts while the wheel over the page sets one. */
export const canHover = (store: AppStore, code: string) =>
  isReachable(store, code) &&
  !store.state_行程设置.is滚动行程滚轮 &&
  !(isKnobKey(store, code) && travelPages.includes(store.current键盘设置页SubpageIndex))

function canSelect(store: AppStore, code: string): boolean {
  const device = store.getCurrentDevice()
  const setsWholeKeyboard =
    store.current键盘设置页SubpageIndex === 键.磁轴设置 &&
    (firmwareVersionOf(device?.deviceType) ?? SINGLE_KEY_FIRMWARE) < SINGLE_KEY_FIRMWARE &&
    device?.磁轴.磁轴键盘模式 !== 'custom'
  return canHover(store, code) && !setsWholeKeyboard
}

/** Selects the key, or ends its selection. What else is selected stays only where several keys can be. */
export function toggleKey(store: AppStore, code: string): void {
  if (!canSelect(store, code)) return
  if (store.按键选择方式 === '全选') store.按键选择方式 = '拖选'
  const key = store.keyboardState.keys[code]
  const others = store.按键选择方式 === '单选' ? [] : store.当前选中按键_多键.filter(other => other !== code)
  if (key.isSelected) {
    key.isSelected = false
    if (store.当前选中按键_单键 === code) store.当前选中按键_单键 = null
    store.当前选中按键_多键 = others
    store.改键_显示高亮 = false
    return
  }
  if (store.按键选择方式 === '单选') {
    reset_键盘_选中状态(store)
    store.当前选中按键_多键 = []
    store.改键_显示高亮 = true
  } else store.当前选中按键_多键 = [...others, code]
  key.isSelected = true
  store.当前选中按键_单键 = code
}
