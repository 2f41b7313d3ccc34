/*
 * Binds two keys to each other as a SnapKey or MDS pair, and tells whether a key is in one. The
 * page's two chosen keys are written as one edit: whatever they were bound to is freed first, then
 * the pair joins the device's list, and keyboards without magnetic switches get numbered key
 * actions as well.
 */
import { freeKeys, isIn } from './advanced-bindings'
import { createState_高级键_SnapKey } from './advanced-key-states'
import type { AppStore } from './app-store'
import { addConfig, currentLayerEntry, identityOf, makePlain } from './key-layers'
import { reset_键盘状态_UI层 } from './selection'

type PairKind = 'SnapKey' | 'MDS'

export const getIsSnapKey = (store: AppStore, code: string) =>
  store.getCurrentDevice()?.磁轴.snapKeys.some(isIn(code)) ?? false

export const getIsMDSKey = (store: AppStore, code: string) =>
  store.getCurrentDevice()?.磁轴.mdsKeys.some(isIn(code)) ?? false

export function addSnapKey(store: AppStore, key1: string, key2: string): void {
  const device = store.getCurrentDevice()
  if (!device) return
  freeKeys(store, [key1, key2])
  if (getIsSnapKey(store, key1) || getIsSnapKey(store, key2)) return
  makePlain(device, key1)
  device.磁轴.snapKeys.push({ key1, key2 })
}

export function addMDSKey(store: AppStore, key1: string, key2: string): void {
  freeKeys(store, [key1, key2])
  if (getIsMDSKey(store, key1) || getIsMDSKey(store, key2)) return
  store.getCurrentDevice()?.磁轴.mdsKeys.push({ key1, key2 })
}

/** Keyboards without magnetic switches keep a pair as two key actions with one number. */
function storePairConfigs(store: AppStore, type: 'ConfigSnap' | 'ConfigMDS', codes: string[]): void {
  const configs = currentLayerEntry(store)?.configs ?? []
  const numbers = configs.flatMap(config => (config.type === type ? config.number : []))
  // Numbers count separately for each type. Without earlier pairs the -1 gives 0; pairs 0 and 1
  // give 2. It is worked out before the loop, so that both keys get the same number.
  const number = Math.max(-1, ...numbers) + 1
  for (const code of codes) {
    const key = identityOf(code)
    if (key) addConfig(store, { type, ...key, number, keyCode: key.original })
  }
}

/** Binds the two keys of the page to each other. */
export function 同步到设备_高级键_SnapKey(store: AppStore, kind: PairKind = 'SnapKey'): boolean {
  const device = store.getCurrentDevice()
  const { 按键1: first, 按键2: second } = store.state_高级键_SnapKey
  if (!device?.isOnline || !first || !second) return false
  const keys = [first, second]
  const hasMagnets = !device.deviceType.other?.noMagneticSwitch
  device.edits.asOne(() => {
    if (kind === 'SnapKey') addSnapKey(store, first, second)
    else addMDSKey(store, first, second)
    if (!hasMagnets) storePairConfigs(store, kind === 'MDS' ? 'ConfigMDS' : 'ConfigSnap', keys)
    device.按键修改动作 = { type: hasMagnets ? 'snap' : '改键', keys }
  })
  // Their users bind one pair after the other to the same key.
  if (device.deviceType.company === 'bellquist') return true
  // The page is emptied for the next pair, so a second call without newly chosen keys returns
  // false.
  store.state_高级键_SnapKey = createState_高级键_SnapKey()
  if (!hasMagnets) reset_键盘状态_UI层(store)
  return true
}
