/*
 * Keeps one choice per keyboard under a storage key. Nothing is cached: each read loads and
 * filters the stored object again, and `save` merges its entry into the filtered rest, so damaged
 * entries are gone after the next save.
 */
import { loadStored, saveStored } from '@/common/storage'
import { isObject } from '@/store/record-checks'

export const syncModes = ['rhythm', 'screen'] as const
export type SyncMode = (typeof syncModes)[number]
/**
 * `not-selected` is missing from `syncModes`, so it can't be saved by type and would be dropped on
 * reading.
 */
export type DeviceMode = SyncMode | 'not-selected'

/** What a user chose for each keyboard, by its device key. Damaged entries count as none. */
function storedChoices<T>(storageKey: string, isValid: (value: unknown) => value is T) {
  const getAll = (): Record<string, T> => {
    const entries = Object.entries(loadStored(storageKey, isObject) ?? {})
    return Object.fromEntries(entries.filter((entry): entry is [string, T] => isValid(entry[1])))
  }
  return {
    getAll,
    get: (key: string): T | undefined => getAll()[key],
    save: (key: string, choice: T) => saveStored(storageKey, { ...getAll(), [key]: choice }),
  }
}

export const lightSyncDeviceModes = storedChoices('lightSyncDeviceModes', (value): value is SyncMode =>
  syncModes.includes(value as SyncMode),
)

export const lightSyncDeviceVisibility = storedChoices(
  'lightSyncDeviceVisibility',
  (value): value is boolean => typeof value === 'boolean',
)
