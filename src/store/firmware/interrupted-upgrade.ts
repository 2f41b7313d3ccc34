import { getSupportDevById } from '@/device/catalog/device-catalog'
import { bootKindOf } from '@/device/catalog/hid-filters'
import type { DeviceDescriptor, FirmwareVersions } from '@/device/core/device-descriptor'
import { BEGUN_UPGRADES, type UpgradeMethod } from '@/device/core/firmware'
import { tell } from '@/device/core/subjects'
import { loadStored, removeLocalStorage, saveStored } from '@/common/storage'
import type { TextKey } from '@/languages/strings'
import { isListOf, isMissingOr, isObject } from '../record-checks'

export const interruption: TextKey = '固件升级曾中断，设备的一部分没有固件。请在“更多”页面检查固件更新，完成升级'

/** A device whose upgrade has begun: its model, and the USB ids under which it was seen last: it may have left as its boot loader. */
interface BegunUpgrade {
  deviceId: number
  /** What was to be written. */
  parts?: UpgradeMethod[]
  vendorId?: number
  productId?: number
}

const isBegunUpgrade = (value: unknown): value is BegunUpgrade =>
  isObject(value) &&
  Number.isInteger(value.deviceId) &&
  isMissingOr(value.parts, Array.isArray) &&
  [value.vendorId, value.productId].every(id => id === undefined || Number.isInteger(id))

/** What a storage that is full has not taken, until the page closes. */
let unsaved: BegunUpgrade[] | undefined

/** Earlier versions remembered the last one alone, without a list. */
function begunUpgrades(): BegunUpgrade[] {
  const isStored = (value: unknown): value is BegunUpgrade | BegunUpgrade[] =>
    isBegunUpgrade(value) || isListOf(value, isBegunUpgrade)
  return unsaved ?? [loadStored(BEGUN_UPGRADES, isStored) ?? []].flat()
}

function keep(begun: BegunUpgrade[]): void {
  if (!begun.length) removeLocalStorage(BEGUN_UPGRADES)
  unsaved = !begun.length || saveStored(BEGUN_UPGRADES, begun) ? undefined : begun
}

const isSeenAs = ({ vendorId, productId }: BegunUpgrade, device?: DeviceDescriptor) =>
  vendorId === device?.filter.vendorId && productId === device?.filter.productId

/** A running device may be the one that was not seen again, but none that waits in a boot loader. */
const mayBeOf = (deviceId: number, device?: DeviceDescriptor) => (begun: BegunUpgrade) =>
  begun.deviceId === deviceId && (begun.vendorId === undefined || isSeenAs(begun, device))

/** Another device of the model may wait for the rest of its own upgrade. */
function othersThan(deviceId: number, device?: DeviceDescriptor): BegunUpgrade[] {
  const all = begunUpgrades()
  const own = all.find(mayBeOf(deviceId, device))
  return all.filter(begun => begun !== own)
}

/**
 * Kept until that device's own upgrade has succeeded, also when the page or the computer ends before: a boot loader tells
 * no model. Noted before the device leaves, and again when it is found under other USB ids than `before`.
 */
export function noteUpgrade(
  deviceId: number,
  parts: UpgradeMethod[],
  found?: DeviceDescriptor,
  before?: DeviceDescriptor,
): void {
  const { vendorId, productId } = found?.filter ?? {}
  keep([...othersThan(deviceId, before), { deviceId, parts, vendorId, productId }])
}

export const forgetUpgrade = (deviceId: number, device?: DeviceDescriptor) => keep(othersThan(deviceId, device))

/** Whether the last upgrade of a device of this model has not come to its end: a part of it may have no firmware. */
export const isUpgradeInterrupted = (deviceId: number) => begunUpgrades().some(begun => begun.deviceId === deviceId)

const isIncomplete = ({ parts = [] }: BegunUpgrade, { version }: DeviceDescriptor) =>
  parts.some(part => !version[part as keyof FirmwareVersions])

/** Whether a part of this device is without firmware since then. Another one of its model may be the one that was interrupted. */
export const lacksFirmware = (device: DeviceDescriptor) =>
  begunUpgrades().some(begun => begun.deviceId === device.id && isIncomplete(begun, device))

/**
 * For a device that runs and was asked for its versions: a part that tells none has no firmware, which its user may not
 * notice. Where all tell theirs, the upgrade has come to its end. One that still waits in its boot loader is another.
 */
export function followInterruption(device: DeviceDescriptor): void {
  const begun = begunUpgrades().find(mayBeOf(device.id, device))
  if (!begun) return
  if (isIncomplete(begun, device)) tell('warning', interruption)
  else forgetUpgrade(device.id, device)
}

/** One that was pulled out before its boot loader showed itself may be any of its kind. */
function fits(begun: BegunUpgrade, device: DeviceDescriptor): boolean {
  if (begun.vendorId !== undefined) return isSeenAs(begun, device)
  const kind = bootKindOf(device.filter)
  return kind !== undefined && kind === getSupportDevById(begun.deviceId)?.type
}

/** A device whose radio alone waits for its firmware mostly still says what it is. Boot loaders have ids below 0. */
export const tellsModel = ({ id }: DeviceDescriptor) => id > 0

/**
 * The models that a device in its boot loader may be. Many share the USB ids of their boot loaders, and the firmware of
 * another one would ruin it: it is only taken for one of them when no other is possible.
 */
export function interruptedModels(device: DeviceDescriptor): { likely?: number; possible: number[] } {
  if (tellsModel(device)) return { likely: device.id, possible: [device.id] }
  const fitting = begunUpgrades().filter(begun => fits(begun, device))
  const possible = [...new Set(fitting.map(({ deviceId }) => deviceId))]
  const isSure = possible.length === 1 && fitting.some(({ vendorId }) => vendorId !== undefined)
  return { likely: isSure ? possible[0] : undefined, possible }
}
