import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import type { KeyConfig, KeyLayerEntry } from '@/device/core/key-config'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import { identifiedDevices } from '@/device/core/registry'
import { loadStored, removeLocalStorage, saveStored } from '@/common/storage'
import { isKeyConfig, isMagnetismMode, isMagnetismOption, withCurrentCodes } from './key-checks'
import { isAmount, isListOf, isMissingOr, isObject, isText } from './record-checks'

/**
 * What a device is known to hold: only what it answered or accepted stands here. Devices of one model share an
 * entry, and pages read it too, so there is one copy in memory for each catalog id.
 */
export interface KeyConfigCache {
  /** Each profile's layers, as their differences from the model's default layer. */
  configs: KeyLayerEntry[]
  /** How the keys of magnetic keyboards are pressed. */
  磁轴: { profile: number; modes: MagnetismMode[] }[]
  /** The Fn layers of every host system, as their differences from the same default layer. */
  fnConfigs: KeyLayerEntry[]
}

const caches = new Map<number, KeyConfigCache>()
/** Only the tab that drives the devices knows what they hold. */
let mayStore = true
/** Devices that are being written: what is stored of them is not true before that is done. */
const inWriting = new Set<number>()
/** Devices of which nobody knows whether the last writes reached them. */
const unconfirmed = new Set<number>()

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
  const { configs, 磁轴, fnConfigs } = loadStored(storageKey(id), isObject) ?? {}
  return {
    configs: soundLayers(configs),
    磁轴: soundOf(磁轴, isHeldProfile),
    fnConfigs: soundLayers(fnConfigs),
  }
}

/** The device that each entry describes, by its address. */
const owners = new Map<number, string>()

/** To be called before an entry is believed: it may describe another device of the model, which is still connected. */
export function claimKeyConfigs({ id, devAddr }: Pick<DeviceDescriptor, 'id' | 'devAddr'>): void {
  const owner = owners.get(id)
  owners.set(id, devAddr)
  const isOfOther = owner !== devAddr && [...identifiedDevices.values()].some(device => device.devAddr === owner)
  if (isOfOther) removeKeyConfigCache(id)
}

export function keyConfigCacheOf(id: number): KeyConfigCache {
  const cache = caches.get(id) ?? loadCache(id)
  caches.set(id, cache)
  return cache
}

const isSameLayer = (a: KeyLayerEntry, b: KeyLayerEntry) =>
  a.profile === b.profile && a.sonProfile === b.sonProfile && a.fnSys === b.fnSys

function replaceIn<T>(list: T[], entry: T, isSame: (a: T, b: T) => boolean): void {
  const at = list.findIndex(other => isSame(other, entry))
  if (at < 0) list.push(entry)
  else list[at] = entry
}

/** An old copy is worse than none: a device would be taken for what it was. */
function save(id: number): void {
  if (!mayStore) return
  const isUncertain = inWriting.has(id) || unconfirmed.has(id)
  if (isUncertain || !saveStored(storageKey(id), keyConfigCacheOf(id))) removeLocalStorage(storageKey(id))
}

/** Takes copies of the entries in place of their namesakes, in memory and in the storage. */
export function storeKeyConfigs(id: number, entries: Partial<KeyConfigCache>): void {
  const cache = keyConfigCacheOf(id)
  const { configs = [], 磁轴 = [], fnConfigs = [] } = structuredClone(entries)
  for (const entry of configs) replaceIn(cache.configs, entry, isSameLayer)
  for (const entry of fnConfigs) replaceIn(cache.fnConfigs, entry, isSameLayer)
  for (const entry of 磁轴) replaceIn(cache.磁轴, entry, (a, b) => a.profile === b.profile)
  save(id)
}

/** A page that is closed during a write must not be believed when it opens again: its device is read instead. */
export async function whileUnsaved<T>(id: number, write: () => Promise<T>): Promise<T> {
  inWriting.add(id)
  save(id)
  try {
    return await write()
  } finally {
    inWriting.delete(id)
    save(id)
  }
}

/** The same for as long as writes may have got lost on their way. */
export function setUnconfirmed(id: number, isUnconfirmed: boolean): void {
  if (isUnconfirmed === unconfirmed.has(id)) return
  if (isUnconfirmed) unconfirmed.add(id)
  else unconfirmed.delete(id)
  if (caches.has(id)) save(id)
}

/** The devices go to another tab or come from one, which stores what it knows: this one's own copies are old. */
export function forgetKeyConfigs(isOurTurn: boolean): void {
  for (const memory of [caches, owners, unconfirmed]) memory.clear()
  mayStore = isOurTurn
}

/** The device may hold something else by now: it is read again when it is needed. */
export function removeKeyConfigCache(id: number): void {
  caches.delete(id)
  removeLocalStorage(storageKey(id))
}
