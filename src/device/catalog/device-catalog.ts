import type { DeviceCatalogEntry } from '@/device/core/catalog-types'
import { isHidden } from './edition'

let catalog: typeof import('./full-catalog') | undefined

/**
 * Fetches the catalog, which is large and needed only once a device is there. The look-ups below find nothing
 * before.
 */
export async function loadCatalog(): Promise<void> {
  catalog ??= await import('./full-catalog')
}

export const getSupportDevById = (id: number): DeviceCatalogEntry | undefined =>
  catalog?.fullDeviceCatalog.find(entry => entry.id === id)

/** The model that a device reports by its id, unless this edition hides it. */
export const findCatalogEntry = (id: number): DeviceCatalogEntry | undefined =>
  catalog?.fullDeviceCatalog.find(entry => entry.id === id && !isHidden(entry))

export const findBootEntry = (vid: number, pid: number): DeviceCatalogEntry | undefined =>
  catalog?.bootHelpEntries.find(entry => entry.vid === vid && entry.pid === pid)

/** Whether a keyboard tells that it was reset to its factory settings. */
export const tellsFactoryReset = (id: number): boolean =>
  catalog?.keyboardEntries.some(entry => entry.id === id) ?? false
