import { numToUiColor } from '@/device/codec/colours'
import { DEFAULT_SWITCH } from '@/device/core/switch-type'
import { keyLegendTableForLanguage } from '@/keys/key-label-tables'
import { baseCode, isBackslash } from '@/keys/layout/grid-key'
import type { LayoutEntry } from '@/keys/layout/keyboard-layout'
import { getIs高级键改键 } from '@/store/advanced-bindings'
import type { AppStore } from '@/store/app-store'
import { magneticSettingOf } from '@/store/key-layers'
import { type KeyStatus, keyStatusOf, markOf } from '@/store/key-status'
import { shouldSwitchBeDisplayed, supportedSwitchTypes, switchColorOf } from '@/store/switch-types'
import { travelPrecision } from '@/store/travel'
import { isReachable } from './key-selection'

/** Only the view of the magnetic settings, "keyMappingsRt", tells each key's switch and travels. */
export type KeyboardViewType =
  | 'keyMappings'
  | 'keyMappingsRt'
  | 'lightSettings'
  | 'lightCustomization'
  | 'firmwareUpgrade'
  | 'calibration'

/** What the keyboard view shows of a key besides its place. Empty texts are not shown. */
export interface KeyView {
  status: KeyStatus
  /** Whether it is selected or under the pointer; a changed key keeps its own status then. */
  mark: KeyStatus
  isReachable: boolean
  /** One line for each line break. */
  legend: string
  switchNumber: string
  switchColor: string
  /** How many the travels have. */
  travelDecimals: number
  travelPress: string
  travelLift: string
  rtPress: string
  rtLift: string
}

const UNKNOWN_SWITCH_COLOR = 0xffea29

const SMALL_KEY = 60

/** A small key that shows its switch or its travels too has room for one line. */
export function legendOf(code: string, entry: LayoutEntry, language: string, isCrowded: boolean): string {
  const hasOneLine = isCrowded && Math.max(entry.width, entry.height) < SMALL_KEY
  const table = keyLegendTableForLanguage(language, !hasOneLine)
  // Only the English tables lack the sign that this key has beside Enter.
  if (isBackslash(code)) return (language.startsWith('english') && entry.displayText?.[0]) || table.Backslash
  const legend = entry.displayText?.join(hasOneLine ? ' ' : '\n') || (table[code] ?? table[baseCode(code)] ?? code)
  const isLongNumpadName = code.startsWith('Num') && legend.length > 8 && !legend.includes('\n')
  const half = Math.ceil(legend.length / 2)
  return isLongNumpadName ? `${legend.slice(0, half)}\n${legend.slice(half)}` : legend
}

function switchBadge(store: AppStore, code: string, type: KeyboardViewType) {
  if (type !== 'keyMappingsRt' || !shouldSwitchBeDisplayed(store)) return { switchNumber: '', switchColor: '' }
  const name = magneticSettingOf(store.getCurrentDevice(), code)?.轴体 || DEFAULT_SWITCH
  return {
    switchNumber: `${supportedSwitchTypes(store).indexOf(name) + 1}`,
    switchColor: numToUiColor(switchColorOf(store, name) ?? UNKNOWN_SWITCH_COLOR),
  }
}

function travelTexts(store: AppStore, code: string, type: KeyboardViewType) {
  const travelDecimals = travelPrecision(store)
  const none = { travelDecimals, travelPress: '', travelLift: '', rtPress: '', rtLift: '' }
  if (type !== 'keyMappingsRt' || getIs高级键改键(store, code)) return none
  const setting = magneticSettingOf(store.getCurrentDevice(), code)
  const travel = setting?.行程设置.type === '行程设置' ? setting.行程设置 : undefined
  const text = (value = 0) => value.toFixed(travelDecimals)
  const travelPress = text(travel?.行程按下)
  return setting?.RT
    ? { ...none, travelPress, rtPress: text(setting.rt按下), rtLift: text(setting.rt抬起) }
    : { ...none, travelPress, travelLift: text(travel?.行程抬起) }
}

export function keyViewOf(store: AppStore, code: string, entry: LayoutEntry, type: KeyboardViewType): KeyView {
  const badge = switchBadge(store, code, type)
  const travels = travelTexts(store, code, type)
  const isCrowded = badge.switchNumber !== '' || travels.travelPress !== ''
  return {
    status: keyStatusOf(store, code),
    mark: markOf(store, code),
    isReachable: isReachable(store, code),
    legend: legendOf(code, entry, store.keyboardLanguage, isCrowded),
    ...badge,
    ...travels,
  }
}
