import { findBootEntry, findCatalogEntry, loadCatalog } from '@/device/catalog/device-catalog'
import { isBootInterface, mainFilterList } from '@/device/catalog/hid-filters'
import type { DeviceCatalogEntry } from '@/device/core/catalog-types'
import type { ConnectionKind, DeviceDescriptor } from '@/device/core/device-descriptor'
import type { HidDeviceFilter, PlatformDeviceRef } from '@/device/core/hid-types'
import { tellDeviceLoadingFailure } from '@/device/core/loading-failure'
import { identifiedDevices } from '@/device/core/registry'
import { deviceChangeSubject, DeviceErrorCode, deviceErrorSubject } from '@/device/core/subjects'

const OWN_VENDOR = 0x3151

type UsbId = [vid: number, pid: number]

/** Boot entries of interfaces whose device answers the id query with all ones. */
const bootByProduct: Record<number, UsbId> = {
  0x402a: [OWN_VENDOR, 0x402b],
  0x4035: [OWN_VENDOR, 0x4035],
  0x5009: [OWN_VENDOR, 0x5009],
  0x402d: [OWN_VENDOR, 0x402e],
  0x5007: [OWN_VENDOR, 0x402e],
}

/** Boot loaders that are driven as another one is. */
const sharedBootProducts: Record<number, number> = { 0x5046: 0x503e, 0x5044: 0x503b }
/** And as which those are driven that have no entry. */
const usualBootLoader: UsbId = [0x0461, 0x4001]

const bootLoaderAt = ({ vendorId, productId }: HidDeviceFilter) =>
  findBootEntry(vendorId, sharedBootProducts[productId] ?? productId) ?? findBootEntry(...usualBootLoader)

function entryFor(id: number, filter: HidDeviceFilter): DeviceCatalogEntry | undefined {
  if (isBootInterface(filter)) return bootLoaderAt(filter)
  const boot = id === -1 ? bootByProduct[filter.productId] : undefined
  return boot ? findBootEntry(...boot) : findCatalogEntry(id)
}

const reportRateOf = (vid: number, pid: number) =>
  mainFilterList.find(row => row.vendorId === vid && row.productId === pid)?.reportRate

/** Some mice are faster by radio than by cable: their names end with both rates. */
function reportRateOfMouse({ vid, pid, name }: DeviceCatalogEntry, connect: ConnectionKind): number | undefined {
  const byRadio = connect === '24g' && /_\d+k_(\d+)k(?=_|$)/.exec(name)?.[1]
  return byRadio ? Number(byRadio) * 1000 : reportRateOf(vid, pid)
}

const keyboardDefaults = { keyLayout: 'Common104', layer: 1, fnSysLayer: { win: 0 } }

/** How an interface is reached, before and beside what the catalog says of its model. */
const interfaceFields = (connect: ConnectionKind, filter: HidDeviceFilter, thid: PlatformDeviceRef) => ({
  isBoot: false,
  isExclusive: false,
  connect,
  filter,
  thid,
  vid: filter.vendorId,
  pid: filter.productId,
  usage: filter.usage,
  usagePage: filter.usagePage,
  interfaceNumber: filter.interfaceNumber,
  reports: filter.reports,
  devAddr: filter.devicePath ?? '',
  version: {},
  dongleVersion: {},
})

/** Stands for a device that has not said yet which one it is. */
export const unidentified = (
  type: 'keyboard' | 'audio',
  connect: ConnectionKind,
  filter: HidDeviceFilter,
  thid: PlatformDeviceRef,
): DeviceDescriptor => ({
  ...interfaceFields(connect, filter, thid),
  id: 0,
  type,
  name: '',
  displayName: '',
  company: '',
})

/** Describes the device of a reported id; nothing when this program does not know it or this edition hides it. */
export async function createDeviceDescriptor(
  id: number,
  connect: ConnectionKind,
  filter: HidDeviceFilter,
  thid: PlatformDeviceRef,
): Promise<DeviceDescriptor | undefined> {
  await loadCatalog().catch(error => {
    void tellDeviceLoadingFailure()
    throw error
  })
  const entry = entryFor(id, filter)
  // Ids of audio devices mean something only to those that were asked in their own way.
  if (!entry || (entry.type === 'audio') !== (filter.type === 'audio')) return undefined
  const link = interfaceFields(connect, filter, thid)
  if (entry.type === 'mouse') return { ...link, ...entry, reportRate: reportRateOfMouse(entry, connect) }
  if (entry.type !== 'keyboard') return { ...link, ...entry }
  return { ...link, ...keyboardDefaults, ...entry, reportRate: reportRateOf(filter.vendorId, filter.productId) }
}

/** Keeps an identified device and tells of it, unless it is known already. */
export function announceDevice(key: string, deviceType: DeviceDescriptor, battery?: number, isOld = false): void {
  if (identifiedDevices.has(key)) return
  identifiedDevices.set(key, deviceType)
  deviceChangeSubject.next({ type: 'add', deviceType, battery, isOld })
}

/** Tells of a device that answers with an id for which there is no descriptor. */
export const reportUnknownDevice = () =>
  deviceErrorSubject.next({
    errorCode: DeviceErrorCode.DEVICE_NOT_SUPPORTED,
    errorMessage: '设备ID读取失败,请检查设备是否支持新版驱动',
  })
