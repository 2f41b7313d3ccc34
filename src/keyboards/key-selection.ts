import type { AppStore } from '@/store/app-store'
import { isLayerRead } from '@/store/keys/key-layers'
import { isForceSystemKey } from '@/store/keys/key-status'
import { hasPresetTravels } from '@/store/keys/preset-travels'
import { dropPicks, isKnobKey, reset_键盘_选中状态 } from '@/store/keys/selection'

/** Whether the key can get another function on the layer in view. Before that is read, an edit would have none to go to. */
export function canRemap(store: AppStore, code: string): boolean {
  if (!(code in store.keyboardState.keys) || !isLayerRead(store)) return false
  if (isForceSystemKey(store, code)) return store.isFnLayer
  const fixedKnobKeys = store.getCurrentDevice().deviceType.other?.nonModifiableKnobKeyCodes
  return !isKnobKey(store, code) || (!store.isFnLayer && !fixedKnobKeys?.includes(code))
}

/** Whether the key has a function of the switch, as advanced keys do. A knob has no switch. */
export const hasSwitch = (store: AppStore, code: string) => canRemap(store, code) && !isKnobKey(store, code)

export const canSetTravel = (store: AppStore, code: string) => hasSwitch(store, code) && !hasPresetTravels(store)

/** Selects the key, or ends its selection. What else is selected stays only where several keys can be. */
export function toggleKey(store: AppStore, code: string): void {
  // The keys stay as they are while a slider sets them.
  if (store.state_行程设置.is滚动行程滚轮) return
  dropPicks(store)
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
