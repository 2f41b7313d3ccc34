import type { DJ } from '@/device/core/device-state-model'
import type { KeyIdentity } from '@/device/core/key-config'
import type { MagneticKeySetting } from '@/device/core/magnetic-types'
import { freeKeys } from './advanced-bindings'
import {
  createState_高级键_SnapKey,
  createState_高级键_切换开关,
  createState_高级键_动态键程,
  createState_高级键_按住单击,
  type 高级键页面,
} from './advanced-key-states'
import type { AppStore } from '../app-store'
import {
  addConfig,
  add磁轴,
  codesInCombo,
  comboFrom,
  configOf,
  magneticSettingOf,
  MOST_KEYS,
  selectedKey,
  usageOf,
} from './key-layers'
import { comboOf } from './magnetic-records'
import { 删除当前选中按键的改键设置 } from './remap'
import { roundTravel } from './travel'

type Stroke = MagneticKeySetting['行程设置']

const isWithoutMagnets = (device?: DJ) => Boolean(device?.deviceType.other?.noMagneticSwitch)

/** How many keys an advanced key can press at once. */
export const mostKeysOf = (store: AppStore) => (isWithoutMagnets(store.getCurrentDevice()) ? 1 : MOST_KEYS)

/** Clicking a key adds it to a combination or takes it out; a full one takes no more. */
function toggle(keys: string[], code: string): void {
  const at = keys.indexOf(code)
  if (at >= 0) keys.splice(at, 1)
  else if (keys.length < MOST_KEYS) keys.push(code)
}

/** Some keys come with an action that is no part of a combination, such as "Mute". */
function isPickable(code: string): boolean {
  const usage = usageOf(code)
  return usage > 0 && usage <= 255
}

/**
 * A typed key joins a combination, or takes the last place of a full one; Backspace takes the last key out again. Keys
 * that no keyboard sends are none of it, such as those of a phone.
 */
export function typedInto(keys: string[], code: string, most = MOST_KEYS): string[] {
  if (code === 'Backspace') return keys.slice(0, -1)
  return keys.includes(code) || !isPickable(code) ? keys : [...keys.slice(0, most - 1), code]
}

export const handleClick_组合键_动态行程 = ({ state_高级键_动态键程: page }: AppStore, code: string) =>
  toggle(page.array_组合键[page.currentRow], code)
export const handleClick_组合键_按住单击_按住 = (store: AppStore, code: string) =>
  toggle(store.state_高级键_按住单击.按住组合键, code)
export const handleClick_组合键_按住单击_单击 = (store: AppStore, code: string) =>
  toggle(store.state_高级键_按住单击.单击组合键, code)
export const handleClick_高级键_切换开关_组合键 = (store: AppStore, code: string) =>
  toggle(store.state_高级键_切换开关.组合键, code)

/** Opens one of the pages, which starts afresh. */
export function set高级键_当前页面(store: AppStore, page: 高级键页面): void {
  store.高级键_当前页面 = page
  store.shownPicks = undefined
  if (page === '动态键程') store.state_高级键_动态键程 = createState_高级键_动态键程()
  else if (page === '按住单击') store.state_高级键_按住单击 = createState_高级键_按住单击()
  else if (page === '切换开关') store.state_高级键_切换开关 = createState_高级键_切换开关()
  else store.state_高级键_SnapKey = createState_高级键_SnapKey()
}

/** What the selected key does, when it is of the wanted kind. */
function selectedStroke<T extends Stroke['type']>(store: AppStore, type: T): Extract<Stroke, { type: T }> | undefined {
  const device = store.getCurrentDevice()
  const stroke = magneticSettingOf(device, store.当前选中按键_单键 ?? '')?.行程设置
  return device.isOnline && stroke?.type === type ? (stroke as Extract<Stroke, { type: T }>) : undefined
}

export function 同步到界面_高级键_动态键程(store: AppStore): void {
  const stroke = selectedStroke(store, 'DKS')
  const page = { ...createState_高级键_动态键程(), currentRow: store.state_高级键_动态键程.currentRow }
  if (stroke) page.触发行程 = stroke.触发点行程
  for (const [row, { 改键, 动态行程 }] of (stroke?.修改按键 ?? []).entries()) {
    page.array_组合键[row] = codesInCombo(改键)
    page.array_动态行程[row] = [...动态行程]
  }
  store.state_高级键_动态键程 = page
}

export function 同步到界面_高级键_按住单击(store: AppStore): void {
  const stroke = selectedStroke(store, 'MT')
  const config = configOf(store, store.当前选中按键_单键 ?? '')
  if (stroke) {
    const [hold, tap] = [stroke.按住_改键, stroke.单击_改键].map(combo => codesInCombo(combo).filter(isPickable))
    store.state_高级键_按住单击 = { 按住组合键: hold, 单击组合键: tap, 按键时间: stroke.按键时间 }
  } else if (config?.type === 'ConfigMT') {
    const [hold, tap] = [config.keyCode2, config.keyCode].map(skey => codesInCombo({ skey, key: 0, key2: 0 }))
    store.state_高级键_按住单击 = { 按住组合键: hold, 单击组合键: tap, 按键时间: config.time }
  } else store.state_高级键_按住单击 = createState_高级键_按住单击()
}

export function 同步到界面_高级键_切换开关(store: AppStore): void {
  const stroke = selectedStroke(store, 'TGL')
  store.state_高级键_切换开关 = stroke
    ? { 类型: stroke.类型, 组合键: codesInCombo(stroke.改键) }
    : createState_高级键_切换开关()
}

/** Gives the selected key a stroke of its own in the place of its remap, as one edit. False for a key without a travel. */
function setStroke(store: AppStore, strokeFor: (key: KeyIdentity) => Stroke): boolean {
  const selected = selectedKey(store)
  const setting = selected && magneticSettingOf(selected.device, selected.code)
  if (!setting) return false
  const { device, code, key } = selected
  device.edits.asOne(() => {
    删除当前选中按键的改键设置(store)
    freeKeys(store, [code], ['SnapKey', 'MDS'])
    add磁轴(store, { ...setting, 行程设置: strokeFor(key) })
  })
  return true
}

export function 同步到设备_高级键_dks_组合键(store: AppStore): boolean {
  const { 触发行程, array_组合键, array_动态行程 } = store.state_高级键_动态键程
  return setStroke(store, key => ({
    type: 'DKS',
    触发点行程: roundTravel(store, 触发行程),
    修改按键: array_组合键.map((codes, row) => ({ 改键: comboFrom(key, codes), 动态行程: [...array_动态行程[row]] })),
  }))
}

export function 同步到设备_高级键_长按连点_TGL(store: AppStore): boolean {
  const { 类型, 组合键 } = store.state_高级键_切换开关
  return setStroke(store, key => ({ type: 'TGL', 改键: comboFrom(key, 组合键), 类型 }))
}

/** A key without a combination for holding or tapping is then itself. */
export function 同步到设备_高级键_按住单击(store: AppStore): boolean {
  const { 按住组合键: hold, 单击组合键: tap, 按键时间 } = store.state_高级键_按住单击
  const selected = selectedKey(store)
  if (!selected) return false
  const { device, key } = selected
  if (!isWithoutMagnets(device)) {
    const actionOf = (codes: string[]) => (codes.length ? comboFrom(key, codes) : comboOf(key))
    return setStroke(store, () => ({ type: 'MT', 按住_改键: actionOf(hold), 单击_改键: actionOf(tap), 按键时间 }))
  }
  const [keyCode, keyCode2] = [tap, hold].map(codes => usageOf(codes[0]) || key.original)
  device.edits.asOne(() => addConfig(store, { type: 'ConfigMT', ...key, keyCode, keyCode2, time: 按键时间 }))
  return true
}
