import type { DeviceCatalogEntry } from '@/device/core/catalog-types'
import { isHidden } from './edition'

let catalog: typeof import('./full-catalog') | undefined

/** Fetches the catalog, which is large and needed only once a device is there. The look-ups below fail before. */
export async function loadCatalog(): Promise<void> {
  catalog ??= await import('./full-catalog')
}

function loaded() {
  if (!catalog) throw new Error('The catalog is asked before it was fetched')
  return catalog
}

export const getSupportDevById = (id: number): DeviceCatalogEntry | undefined =>
  loaded().fullDeviceCatalog.find(entry => entry.id === id)

/** The model that a device reports by its id, unless this edition hides it. */
export const findCatalogEntry = (id: number): DeviceCatalogEntry | undefined =>
  loaded().fullDeviceCatalog.find(entry => entry.id === id && !isHidden(entry))

export const findBootEntry = (vid: number, pid: number): DeviceCatalogEntry | undefined =>
  loaded().bootHelpEntries.find(entry => entry.vid === vid && entry.pid === pid)

/** Whether a keyboard tells that it was reset to its factory settings. */
export const tellsFactoryReset = (id: number): boolean => loaded().keyboardEntries.some(entry => entry.id === id)
