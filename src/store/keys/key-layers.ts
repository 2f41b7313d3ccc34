import { configToMatrix, longKeyCodeToAction } from '@/device/codec/key-action-codec'
import { sameBytes } from '@/device/core/bytes'
import type { DJ } from '@/device/core/device-state-model'
import { hidCodeMapHtmlCode, htmlCodeMapHIDCode, occurrenceOf } from '@/device/core/key-codes'
import { isSameKey, type KeyConfig, type KeyIdentity, type KeyLayerEntry } from '@/device/core/key-config'
import type { MagneticKeySetting, TravelRecord } from '@/device/core/magnetic-types'
import { DEFAULT_SWITCH } from '@/device/core/switch-type'
import type { AppStore } from '../app-store'
import { DEFAULT_DEAD_ZONE, DEFAULT_LIFT, DEFAULT_PRESS } from './travel-state'

/** The keys of the pages' profile are edited on their ordinary layer; the others belong to advanced keys. */
export const getCurrentSonProfile = () => 0

export const getKeyIndex = occurrenceOf

/** How the device side names a key, or nothing for a code that is no key. */
export function identityOf(code: string): KeyIdentity | undefined {
  const original = htmlCodeMapHIDCode(code)
  return original === undefined ? undefined : { original, index: getKeyIndex(code) }
}

/** The key that the page's actions change; none without a device. */
export function selectedKey(store: AppStore): { device: DJ; code: string; key: KeyIdentity } | undefined {
  const device = store.getCurrentDevice()
  const code = store.当前选中按键_单键
  const key = code ? identityOf(code) : undefined
  return device.isOnline && code && key ? { device, code, key } : undefined
}

export const codeOf = (key: KeyIdentity) => hidCodeMapHtmlCode(key.original, key.index)

type Combo = Extract<KeyConfig, { type: 'combo' }>

/** How devices call a key, or 0 for none. */
export const usageOf = (code = '') => htmlCodeMapHIDCode(code) ?? 0

/** How many keys one can press at once. */
export const MOST_KEYS = 3

/** A key that presses up to three others. */
export const comboFrom = ({ original, index }: KeyIdentity, [first, second, third]: string[]): Combo => ({
  type: 'combo',
  original,
  skey: usageOf(first),
  key: usageOf(second),
  key2: usageOf(third),
  index,
})

/** The keys that it presses. */
export const codesInCombo = ({ skey, key, key2 }: Pick<Combo, 'skey' | 'key' | 'key2'>): string[] =>
  [skey, key, key2].flatMap(usage => hidCodeMapHtmlCode(usage) ?? [])

/** The layer that the page in view edits. */
export function currentLayerEntry(store: AppStore, device = store.getCurrentDevice()): KeyLayerEntry | undefined {
  const layers = store.isFnLayer ? device.KB改键设置.所有Fn改键信息 : device.KB改键设置.所有改键信息
  const profile = store.isFnLayer ? store.板载_fn层 : device.KB改键设置.显示按键层
  return layers.find(
    entry =>
      entry.profile === profile &&
      entry.sonProfile === getCurrentSonProfile() &&
      (entry.isFn ?? false) === store.isFnLayer,
  )
}

/** In its first moments nobody knows what a keyboard holds; by radio these are seconds. */
export const isLayerRead = (store: AppStore) => currentLayerEntry(store) !== undefined

/** Until a chosen profile is read, the last one is shown: an edit would go to it. */
export function isProfileReady(store: AppStore): boolean {
  const { KB改键设置: keys, areKeysOpen } = store.getCurrentDevice()
  return keys.显示按键层 === keys.当前按键层 && areKeysOpen
}

/** What keys do on the layer in view. Of a profile that is still being read, it is what is known by now. */
function configsInView(store: AppStore): KeyConfig[] {
  const firstLook = store.isFnLayer ? undefined : store.getCurrentDevice().KB改键设置.firstLook
  return currentLayerEntry(store)?.configs ?? firstLook ?? []
}

export function configOf(store: AppStore, code: string): KeyConfig | undefined {
  const key = identityOf(code)
  return key && configsInView(store).find(config => isSameKey(config, key))
}

export const magneticSettingOf = (device: DJ | undefined, code: string) =>
  device?.磁轴.所有按键.find(setting => setting.按键 === code)

export const plainTravel = (travel: Partial<TravelRecord> = {}): TravelRecord => ({
  type: '行程设置',
  死区: DEFAULT_DEAD_ZONE,
  顶部死区: DEFAULT_DEAD_ZONE,
  行程按下: DEFAULT_PRESS,
  行程抬起: DEFAULT_LIFT,
  ...travel,
})

/** A plain key's setting with the default travels of the device's model. */
export function defaultSetting(device: DJ, code: string, travel: Partial<TravelRecord> = {}): MagneticKeySetting {
  const { downDefault, default: liftDefault } = device.deviceType.other?.travelSetting?.travel ?? {}
  return {
    按键: code,
    轴体: DEFAULT_SWITCH,
    行程设置: plainTravel({
      行程按下: downDefault ?? DEFAULT_PRESS,
      行程抬起: liftDefault ?? DEFAULT_LIFT,
      ...travel,
    }),
    RT: false,
    rt按下: 0,
    rt抬起: 0,
  }
}

const pairTypes = ['ConfigSnap', 'ConfigMDS'] as const
export type PairConfigType = (typeof pairTypes)[number]
type PairConfig = Extract<KeyConfig, { type: PairConfigType }>

const isPairConfig = (config: KeyConfig | undefined): config is PairConfig =>
  pairTypes.includes(config?.type as PairConfigType)

/** Keyboards without magnetic switches keep a pair as the actions of its keys, which share a number. */
export function pairedByAction(store: AppStore, code: string): string[] {
  const own = configOf(store, code)
  if (!isPairConfig(own)) return []
  const others = configsInView(store).filter(
    other => other !== own && other.type === own.type && other.number === own.number,
  )
  return others.flatMap(other => codeOf(other) ?? [])
}

/** Half a pair does nothing: a key that gets another action takes the one that its partner has with it. */
export function dissolvePairs(store: AppStore, codes: string[]): string[] {
  const freed = codes.flatMap(code => pairedByAction(store, code)).filter(code => !codes.includes(code))
  const entry = currentLayerEntry(store)
  if (entry && freed.length) entry.configs = entry.configs.filter(config => !freed.includes(codeOf(config) ?? ''))
  return freed
}

/** Whether a key or button does only what it came with: an entry that says so says nothing. None comes with a macro. */
export function isItself(config: KeyConfig): boolean {
  if (config.type === 'ConfigMacro') return false
  // In a combination it makes no difference which place a key has.
  const [given, own] = [configToMatrix(config), longKeyCodeToAction(config.original)].map(action =>
    action[0] === 0 ? action.toSorted() : action,
  )
  return sameBytes(given, own)
}

/** Puts a key's new assignment into the layer being edited and asks for its write. */
export function addConfig(store: AppStore, config: KeyConfig): void {
  const device = store.getCurrentDevice()
  const record = config.type === 'ConfigMacro' ? { ...config, macroIndex: undefined } : config
  const entry = currentLayerEntry(store, device)
  const code = codeOf(record)
  if (!entry || !code) return
  const freed = isPairConfig(config) ? [] : dissolvePairs(store, [code])
  const at = entry.configs.findIndex(other => isSameKey(other, record))
  // On an Fn layer a key without an entry does what its model has it do there.
  if (!store.isFnLayer && isItself(record)) entry.configs = entry.configs.filter((_, i) => i !== at)
  else if (at < 0) entry.configs.push(record)
  else entry.configs[at] = record
  if (!store.isFnLayer) makePlain(device, code)
  device.按键修改动作 = { type: store.isFnLayer ? 'fn键' : '改键', keys: [code, ...freed] }
}

/** A remapped or paired key is no advanced key any more; its switch type and rapid trigger stay. */
export function makePlain(device: DJ, code: string): void {
  const setting = magneticSettingOf(device, code)
  if (!setting) {
    const fresh = { 按键: code, 轴体: DEFAULT_SWITCH, 行程设置: plainTravel(), RT: false, rt按下: 0, rt抬起: 0 }
    device.磁轴.所有按键.push(fresh)
  } else if (setting.行程设置.type !== '行程设置') setting.行程设置 = plainTravel()
}

/** Replaces a key's magnetic setting and asks for its write. A key without a setting gets none. */
export function add磁轴(store: AppStore, setting: MagneticKeySetting): void {
  const device = store.getCurrentDevice()
  const key = identityOf(setting.按键)
  if (!key) return
  if (setting.行程设置.type !== '行程设置') {
    const entry = device.KB改键设置.所有改键信息.find(layer => layer.profile === device.KB改键设置.显示按键层)
    if (!entry) return
    entry.configs = entry.configs.filter(config => !isSameKey(config, key))
  }
  const at = device.磁轴.所有按键.findIndex(other => other.按键 === setting.按键)
  if (at < 0) return
  device.磁轴.所有按键[at] = setting
  device.按键修改动作 = { type: '磁轴修改', keys: [setting.按键] }
}
