import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import type { KeyLayerEntry } from '@/device/core/key-config'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import { identifiedDevices } from '@/device/core/registry'
import { loadStored, removeLocalStorage, saveStored } from '@/device/core/storage'
import { isObject } from './record-checks'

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
/** Devices that are being written: what is stored of them is not true before that is done. */
const inWriting = new Set<number>()

const storageKey = (id: number) => `keyConfig_${id}`

const isListWith = (list: unknown, name: string) =>
  Array.isArray(list) &&
  list.every(entry => isObject(entry) && Number.isInteger(entry.profile) && isKeyList(entry[name]))

const isKeyList = (keys: unknown) =>
  Array.isArray(keys) &&
  keys.every(key => isObject(key) && Number.isInteger(key.original) && Number.isInteger(key.index))

const isCache = (value: unknown): value is KeyConfigCache =>
  isObject(value) &&
  isListWith(value.configs, 'configs') &&
  isListWith(value.磁轴, 'modes') &&
  isListWith(value.fnConfigs, 'configs')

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
  const cache = caches.get(id) ?? loadStored(storageKey(id), isCache) ?? { configs: [], 磁轴: [], fnConfigs: [] }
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
  if (inWriting.has(id) || !saveStored(storageKey(id), keyConfigCacheOf(id))) removeLocalStorage(storageKey(id))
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

/** The device may hold something else by now: it is read again when it is needed. */
export function removeKeyConfigCache(id: number): void {
  caches.delete(id)
  removeLocalStorage(storageKey(id))
}
