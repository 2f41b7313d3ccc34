import { firmwareVersionOf } from '@/device/core/device-descriptor'
import type { DJ } from '@/device/core/device-state-model'
import { freeKeys, isIn } from './advanced-bindings'
import { createState_高级键_SnapKey } from './advanced-key-states'
import type { AppStore } from '../app-store'
import {
  addConfig,
  configOf,
  currentLayerEntry,
  dissolvePairs,
  identityOf,
  magneticSettingOf,
  makePlain,
  pairedByAction,
  type PairConfigType,
} from './key-layers'
import { reset_键盘状态_UI层 } from './selection'

export type PairKind = 'SnapKey' | 'MDS'

const SNAP_KEY_FIRMWARE = 0x200

/** Whether two keys of the device can be bound to each other. */
export const hasSnapKeys = ({ deviceType }: DJ) =>
  (firmwareVersionOf(deviceType) ?? SNAP_KEY_FIRMWARE) >= SNAP_KEY_FIRMWARE

const configTypes: Record<PairKind, PairConfigType> = { SnapKey: 'ConfigSnap', MDS: 'ConfigMDS' }

/** Whether the key is half of a pair that the keyboard keeps as key actions. */
export const getIsKeyGroupConfig = (store: AppStore, code: string, type: PairConfigType) =>
  configOf(store, code)?.type === type

const pairOf = (store: AppStore, code: string, kind: PairKind) =>
  store.getCurrentDevice().磁轴[kind === 'MDS' ? 'mdsKeys' : 'snapKeys'].find(isIn(code))

const isPaired = (store: AppStore, code: string, kind: PairKind) =>
  getIsKeyGroupConfig(store, code, configTypes[kind]) || pairOf(store, code, kind) !== undefined

export const getIsSnapKey = (store: AppStore, code: string) => isPaired(store, code, 'SnapKey')

export const getIsMDSKey = (store: AppStore, code: string) => isPaired(store, code, 'MDS')

/** Both keys of the pair that the key is in. */
export function partnersOf(store: AppStore, code: string, kind: PairKind): [string, string] | undefined {
  const pair = pairOf(store, code, kind)
  if (pair) return [pair.key1, pair.key2]
  const [other] = getIsKeyGroupConfig(store, code, configTypes[kind]) ? pairedByAction(store, code) : []
  return other ? [code, other] : undefined
}

/** A key chosen on the keyboard goes to the current slot, the next one to the other; one of a pair shows its pair. */
export function 同步到界面_高级键_SnapKey(store: AppStore, kind: PairKind = 'SnapKey'): void {
  const code = store.当前选中按键_单键
  const page = store.state_高级键_SnapKey
  if (!code) return
  const pair = partnersOf(store, code, kind)
  if (pair) {
    store.state_高级键_SnapKey = { 按键1: pair[0], 按键2: pair[1], 选中类型: '按键1' }
    return
  }
  if (page.按键1 === code || page.按键2 === code) return
  // What is there belongs to a pair that was only looked at.
  const isShown = page.按键1 && page.按键2 && partnersOf(store, page.按键1, kind)?.includes(page.按键2)
  const slots = isShown ? createState_高级键_SnapKey() : page
  const next = slots.选中类型 === '按键1' ? '按键2' : '按键1'
  store.state_高级键_SnapKey = { ...slots, [slots.选中类型]: code, 选中类型: next }
}

export function addSnapKey(store: AppStore, key1: string, key2: string): void {
  const device = store.getCurrentDevice()
  freeKeys(store, [key1, key2])
  if (getIsSnapKey(store, key1) || getIsSnapKey(store, key2)) return
  makePlain(device, key1)
  device.磁轴.snapKeys.push({ key1, key2 })
}

export function addMDSKey(store: AppStore, key1: string, key2: string): void {
  freeKeys(store, [key1, key2])
  if (getIsMDSKey(store, key1) || getIsMDSKey(store, key2)) return
  store.getCurrentDevice().磁轴.mdsKeys.push({ key1, key2 })
}

/** Keyboards without magnetic switches keep a pair as two key actions with one number. Answers what changed. */
function storePairConfigs(store: AppStore, type: PairConfigType, codes: string[]): string[] {
  const freed = dissolvePairs(store, codes)
  const configs = currentLayerEntry(store)?.configs ?? []
  const numbers = configs.flatMap(config => (config.type === type ? config.number : []))
  const number = Math.max(-1, ...numbers) + 1
  for (const code of codes) {
    const key = identityOf(code)
    if (key) addConfig(store, { type, ...key, number, keyCode: key.original })
  }
  return [...codes, ...freed]
}

/** Binds the two keys of the page to each other. */
export function 同步到设备_高级键_SnapKey(store: AppStore, kind: PairKind = 'SnapKey'): boolean {
  const device = store.getCurrentDevice()
  const { 按键1: first, 按键2: second } = store.state_高级键_SnapKey
  if (!device.isOnline || !first || !second) return false
  const keys = [first, second]
  const hasMagnets = !device.deviceType.other?.noMagneticSwitch
  // They are still to be read, and would replace the pair.
  if (hasMagnets && !keys.every(code => magneticSettingOf(device, code))) return false
  device.edits.asOne(() => {
    if (!hasMagnets) {
      device.按键修改动作 = { type: '改键', keys: storePairConfigs(store, configTypes[kind], keys) }
      return
    }
    if (kind === 'SnapKey') addSnapKey(store, first, second)
    else addMDSKey(store, first, second)
    device.按键修改动作 = { type: 'snap', keys }
  })
  // Their users bind one pair after the other to the same key.
  if (device.deviceType.company === 'bellquist') return true
  store.state_高级键_SnapKey = createState_高级键_SnapKey()
  if (!hasMagnets) reset_键盘状态_UI层(store)
  return true
}
