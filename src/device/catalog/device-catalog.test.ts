/*
 * Checks the look-ups together with the real catalog, so a new row that breaks a rule of the
 * tables fails here. The rules span several tables: ids are unique but for a few, and each model
 * that is no boot loader has a filter that finds it.
 */
import { beforeAll, expect, it } from 'vitest'
import type { DeviceCatalogEntry } from '@/device/core/catalog-types'
import { findBootEntry, findCatalogEntry, getSupportDevById, loadCatalog, tellsFactoryReset } from './device-catalog'
import { editionConfig } from './edition'
import { fullDeviceCatalog } from './full-catalog'
import { mainFilterList } from './hid-filters'

// The look-ups throw until the catalog has been fetched.
beforeAll(loadCatalog)

it('takes the first of several entries with one id', () => {
  expect(getSupportDevById(9999)?.company).toBe(editionConfig.currentCompany)
  expect(getSupportDevById(-2)?.type).toBe('audio')
  expect(getSupportDevById(12345678)).toBeUndefined()
})

it('gives each model an id of its own, but for those that stand for any device of a kind', () => {
  const ids = fullDeviceCatalog.filter(({ isBoot }) => !isBoot).map(({ id }) => id)
  // Keeps each id that already stood earlier in the list; the set then names it once, however
  // often it repeats.
  expect([...new Set(ids.filter((id, i) => ids.indexOf(id) < i))]).toEqual([9999, 9998, 9997])
})

it('looks for each model by its USB ids', () => {
  const isFound = ({ vid, pid, type }: DeviceCatalogEntry) =>
    mainFilterList.some(row => row.vendorId === vid && row.productId === pid && row.type === type)
  const missed = fullDeviceCatalog.filter(entry => !entry.isBoot && !isFound(entry))
  // Comparing texts instead of a count makes a failure name the models concerned.
  expect(missed.map(({ name }) => `${name} needs a row in hid-filters.ts`)).toEqual([])
})

it('hides the devices of companies that have editions of their own', () => {
  const hidden = fullDeviceCatalog.find(entry => entry.company === 'Hollomir')!
  // `getSupportDevById` ignores what the edition hides; only `findCatalogEntry` leaves it out.
  expect(getSupportDevById(hidden.id)).toBe(hidden)
  expect(findCatalogEntry(hidden.id)).toBeUndefined()
})

it('finds a boot loader by its USB ids alone', () => {
  expect(findBootEntry(0x046a, 0x012e)?.id).toBe(-115)
  expect(findBootEntry(0x0c45, 0x7040)).toBeUndefined()
})

it('asks only listed keyboards for their reset flag', () => {
  // 9999 is in the catalog, but not among `keyboardEntries`, which alone are searched for this.
  expect([3096, 4037, 9999].map(tellsFactoryReset)).toEqual([true, false, false])
})
