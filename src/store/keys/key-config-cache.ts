import { configToMatrix, realKeysOf } from '@/device/codec/key-action-codec'
import { sameBytes } from '@/device/core/bytes'
import { type DeviceDescriptor, sessionKeyOf } from '@/device/core/device-descriptor'
import {
  isSameKey,
  isUntoldMacro,
  type KeyConfig,
  type KeyIdentity,
  type KeyLayerEntry,
} from '@/device/core/key-config'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import { identifiedDevices } from '@/device/core/registry'
import { isStorageBlocked, loadStored, removeLocalStorage, saveStored } from '@/common/storage'
import { withCurrentCodes, withOwnKeys } from '../former-versions'
import { isKeyConfig, isMagnetismMode, isMagnetismOption } from '../key-checks'
import { isAmount, isListOf, isMissingOr, isObject, isText } from '../record-checks'

/**
 * What a device is known to hold: only what it answered or accepted stands here. Pages read it too. The storage has one
 * entry for each model, of whichever device was written last: who begins with it compares it with the device.
 */
export interface KeyConfigCache {
  /** Each profile's layers, as their differences from the model's default layer. */
  configs: KeyLayerEntry[]
  /** How the keys of magnetic keyboards are pressed. */
  磁轴: { profile: number; modes: MagnetismMode[] }[]
  /** The Fn layers of every host system, as their differences from the same default layer. */
  fnConfigs: KeyLayerEntry[]
  /** The macros that were on layers before the device got new firmware, until those are read again. */
  formerMacros?: KeyLayerEntry[]
}

export type KeyConfigHolder = Pick<DeviceDescriptor, 'id' | 'devAddr'>

/** One for each device, by its session key. */
const caches = new Map<string, KeyConfigCache>()
/** Only the tab that drives the devices knows what they hold. */
let mayStore = true

const storageKey = (id: number) => `keyConfig_${id}`

const isOfProfile = (entry: unknown): entry is Record<string, unknown> =>
  isObject(entry) && Number.isInteger(entry.profile) && isMissingOr(entry.reportRate, isAmount)

/** A macro that is on a device has a place there. */
const isHeldAction = (config: unknown): config is KeyConfig =>
  isKeyConfig(config) && (config.type !== 'ConfigMacro' || Number.isInteger(config.macroIndex))

const isHeldLayer = (entry: unknown): entry is KeyLayerEntry =>
  isOfProfile(entry) && Number.isInteger(entry.sonProfile) && isListOf(entry.configs, isHeldAction)

const isPlain = ({ option }: MagnetismMode) => option === 'normal' || option === 'snap'

const isHeldMode = (mode: unknown): mode is MagnetismMode =>
  isMagnetismMode(mode) &&
  isMagnetismOption(mode.option) &&
  [mode.original, mode.index].every(Number.isInteger) &&
  isMissingOr(mode.轴体, isText) &&
  (!isPlain(mode) || [mode.travel, mode.liftTravel, mode.deadZoneTravel].every(isAmount))

const isHeldProfile = (entry: unknown): entry is KeyConfigCache['磁轴'][number] =>
  isOfProfile(entry) && isListOf(entry.modes, isHeldMode)

const soundOf = <T>(list: unknown, isSound: (entry: unknown) => entry is T) =>
  Array.isArray(list) ? list.filter(isSound) : []

const soundLayers = (list: unknown) =>
  soundOf(list, isHeldLayer).map(layer => ({ ...layer, configs: layer.configs.map(withCurrentCodes) }))

/** What the storage has of a device. Whatever is damaged there is left out, and read from the device again. */
function loadCache(id: number): KeyConfigCache {
  const { configs, 磁轴, fnConfigs, formerMacros } = loadStored(storageKey(id), isObject) ?? {}
  return {
    configs: soundLayers(configs),
    磁轴: soundOf(磁轴, isHeldProfile),
    fnConfigs: soundLayers(fnConfigs),
    formerMacros: formerMacros === undefined ? undefined : soundLayers(formerMacros),
  }
}

const nameOf = ({ original, index }: KeyIdentity) => `${original}/${index}`

const isConnected = (key: string) => [...identifiedDevices.values()].some(device => sessionKeyOf(device) === key)

const keysOfModel = (id: number) => [...caches.keys()].filter(key => key.startsWith(`${id}_`))

/** Without what former versions took for keys of the model. Travels are read anew, since those of other keys are missing. */
function ofModel(
  { configs, 磁轴, fnConfigs, formerMacros }: KeyConfigCache,
  name: string,
  matrix: readonly number[],
): KeyConfigCache {
  const keys = new Set(realKeysOf(matrix).map(nameOf))
  const isThere = (key: KeyIdentity) => !key.original || keys.has(nameOf(key))
  const known = (layer: KeyLayerEntry) => ({ ...layer, configs: withOwnKeys(name, layer.configs, isThere) })
  return {
    configs: configs.map(known),
    磁轴: 磁轴.filter(({ modes }) => modes.every(isThere)),
    fnConfigs: fnConfigs.map(known),
    formerMacros: formerMacros?.map(known),
  }
}

type Recalled = KeyConfigHolder & Pick<DeviceDescriptor, 'name'>

/** A device has come. It begins with what was last known of one of its model, whichever way that was reached. */
export function recallKeyConfigs(device: Recalled, matrix: readonly number[] = []): void {
  for (const key of keysOfModel(device.id)) if (!isConnected(key)) caches.delete(key)
  caches.set(sessionKeyOf(device), ofModel(loadCache(device.id), device.name, matrix))
}

export function keyConfigCacheOf(device: KeyConfigHolder): KeyConfigCache {
  const key = sessionKeyOf(device)
  if (!caches.has(key)) caches.set(key, loadCache(device.id))
  return caches.get(key)!
}

const isSameLayer = (a: KeyLayerEntry, b: KeyLayerEntry) =>
  a.profile === b.profile && a.sonProfile === b.sonProfile && a.fnSys === b.fnSys

const isSameProfile = (a: { profile: number }, b: { profile: number }) => a.profile === b.profile

function replaceIn<T>(list: T[], entry: T, isSame: (a: T, b: T) => boolean): void {
  const at = list.findIndex(other => isSame(other, entry))
  if (at < 0) list.push(entry)
  else list[at] = entry
}

/** A full storage would keep an old copy, with what macros were before. */
function save(device: KeyConfigHolder): void {
  const place = storageKey(device.id)
  if (mayStore && !saveStored(place, keyConfigCacheOf(device)) && !isStorageBlocked()) removeLocalStorage(place)
}

/** A layer that was read. Its keys still play a macro from before if they have it at the same place. */
function withFormerMacros(cache: KeyConfigCache, layer: KeyLayerEntry): KeyLayerEntry {
  const isOfLayer = (other: KeyLayerEntry) => isSameLayer(other, layer)
  const former = cache.formerMacros?.find(isOfLayer)?.configs
  if (!former) return layer
  cache.formerMacros = cache.formerMacros?.filter(other => !isOfLayer(other))
  const isSamePlace = (a: KeyConfig, b: KeyConfig) => isSameKey(a, b) && sameBytes(configToMatrix(a), configToMatrix(b))
  const known = (config: KeyConfig) => isUntoldMacro(config) && former.find(other => isSamePlace(other, config))
  return { ...layer, configs: layer.configs.map(config => known(config) || config) }
}

/** Takes copies of the entries in place of their namesakes, in memory and in the storage. */
export function storeKeyConfigs(device: KeyConfigHolder, entries: Partial<KeyConfigCache>): void {
  const cache = keyConfigCacheOf(device)
  const { configs = [], 磁轴 = [], fnConfigs = [] } = structuredClone(entries)
  for (const entry of configs) replaceIn(cache.configs, withFormerMacros(cache, entry), isSameLayer)
  for (const entry of fnConfigs) replaceIn(cache.fnConfigs, withFormerMacros(cache, entry), isSameLayer)
  for (const entry of 磁轴) replaceIn(cache.磁轴, entry, isSameProfile)
  save(device)
}

/** The devices go to another tab or come from one, which stores what it knows: this one's own copies are old. */
export function forgetKeyConfigs(isOurTurn: boolean): void {
  caches.clear()
  mayStore = isOurTurn
}

/** The device may hold something else by now: it is read again when it is needed. */
export function forgetKeyConfigsOf(device: KeyConfigHolder): void {
  caches.set(sessionKeyOf(device), { configs: [], 磁轴: [], fnConfigs: [] })
  removeLocalStorage(storageKey(device.id))
}

/** Forgets the keys of all devices of a model, which are read again when they are needed. */
export function removeKeyConfigCache(id: number): void {
  for (const key of keysOfModel(id)) caches.delete(key)
  removeLocalStorage(storageKey(id))
}

const isKnownMacro = (config: KeyConfig) => config.type === 'ConfigMacro' && !isUntoldMacro(config)

function macrosOf({ configs, fnConfigs, formerMacros = [] }: KeyConfigCache): KeyLayerEntry[] {
  const read = [...configs, ...fnConfigs]
  const unread = formerMacros.filter(layer => !read.some(other => isSameLayer(other, layer)))
  const layers = [...read, ...unread].map(layer => ({ ...layer, configs: layer.configs.filter(isKnownMacro) }))
  return layers.filter(({ configs }) => configs.length)
}

/** A device gets new firmware, and others of its model may. It will tell where its macros are, but not what they do. */
export function forgetAllButMacros(device: KeyConfigHolder): void {
  const formerMacros = macrosOf(keyConfigCacheOf(device))
  for (const key of keysOfModel(device.id)) {
    caches.set(key, { configs: [], 磁轴: [], fnConfigs: [], formerMacros: macrosOf(caches.get(key)!) })
  }
  if (formerMacros.length) save(device)
  else removeLocalStorage(storageKey(device.id))
}
