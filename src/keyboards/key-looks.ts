import { foreign } from '@/common/foreign-text'
import { numToUiColor } from '@/device/codec/colours'
import { DEFAULT_SWITCH } from '@/device/core/switch-type'
import { getString } from '@/languages/strings'
import { getIs高级键改键 } from '@/store/keys/advanced-bindings'
import type { AppStore } from '@/store/app-store'
import { magneticSettingOf } from '@/store/keys/key-layers'
import { assignmentStatusOf, isForceSystemKey } from '@/store/keys/key-status'
import { hasPresetTravels, settingAtWork } from '@/store/keys/preset-travels'
import { isKnobKey } from '@/store/keys/selection'
import {
  shouldSwitchBeDisplayed,
  supportedSwitchTypes,
  switchColorOf,
  switchDisplayText,
} from '@/store/keys/switch-types'
import { travelPrecision } from '@/store/keys/travel'
import type { KeyLook, KeyTravels } from './key-look'

/** Looks that several pages give their keys. */

/** Whether the key does something else than it says, on the layer in view. */
export const assignmentLook = (store: AppStore, code: string): KeyLook => ({ status: assignmentStatusOf(store, code) })

export function pairLook(store: AppStore, code: string): KeyLook {
  const { 按键1, 按键2 } = store.state_高级键_SnapKey
  return { ...assignmentLook(store, code), isSelected: code === 按键1 || code === 按键2 }
}

function travelsOf(store: AppStore, code: string): KeyTravels | undefined {
  if (getIs高级键改键(store, code)) return undefined
  const setting = settingAtWork(store.getCurrentDevice(), code)
  if (setting?.行程设置.type !== '行程设置') return undefined
  const { 行程按下, 行程抬起 } = setting.行程设置
  const text = (value: number) => value.toFixed(travelPrecision(store))
  const travelPress = text(行程按下)
  return setting.RT
    ? { travelPress, rtPress: text(setting.rt按下), rtLift: text(setting.rt抬起) }
    : { travelPress, travelLift: text(行程抬起) }
}

/** A preset is for all keys, which it marks: none of them is selected, so that no edit can reach it. */
export const travelLook = (store: AppStore, code: string): KeyLook => ({
  status: isForceSystemKey(store, code) ? 'invalid' : undefined,
  isSelected: hasPresetTravels(store) && !isKnobKey(store, code),
  travels: travelsOf(store, code),
})

/** A key with its travels and its switch, by the number that the switch has among those that fit the keyboard. */
export function switchLook(store: AppStore, code: string): KeyLook {
  const look = travelLook(store, code)
  const type = magneticSettingOf(store.getCurrentDevice(), code)?.轴体 || DEFAULT_SWITCH
  const color = switchColorOf(store, type)
  if (color === undefined || !shouldSwitchBeDisplayed(store)) return look
  const number = supportedSwitchTypes(store).indexOf(type) + 1
  const name = getString(foreign(switchDisplayText(store)[type] ?? type))
  return { ...look, badge: { number, color: numToUiColor(color), name } }
}

/** A key in the colour that the user has given it. The pen selects the keys that it passes. */
export const paintedLook = (store: AppStore, code: string): KeyLook => ({
  hidesSelection: true,
  color: store.keyboardState.keys[code]?.keyColor,
})
