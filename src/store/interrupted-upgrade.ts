import { getSupportDevById } from '@/device/catalog/device-catalog'
import { bootKindOf } from '@/device/catalog/hid-filters'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import { loadStored, removeLocalStorage, saveStored } from '@/common/storage'
import { isListOf, isObject } from './record-checks'

const KEY = 'interruptedUpgrade'

/** A model whose upgrade has begun, and the USB ids under which it was seen last: it may have left as its boot loader. */
interface BegunUpgrade {
  deviceId: number
  vendorId?: number
  productId?: number
}

const isBegunUpgrade = (value: unknown): value is BegunUpgrade =>
  isObject(value) &&
  Number.isInteger(value.deviceId) &&
  [value.vendorId, value.productId].every(id => id === undefined || Number.isInteger(id))

/** Earlier versions remembered the last one alone, without a list. */
function begunUpgrades(): BegunUpgrade[] {
  const isStored = (value: unknown): value is BegunUpgrade | BegunUpgrade[] =>
    isBegunUpgrade(value) || isListOf(value, isBegunUpgrade)
  return [loadStored(KEY, isStored) ?? []].flat()
}

const othersThan = (deviceId: number) => begunUpgrades().filter(begun => begun.deviceId !== deviceId)

/**
 * Kept until that model's own upgrade has succeeded, also when the page or the computer ends before: a boot loader tells
 * no model. Noted before the device leaves, and again when it is found under other USB ids.
 */
export function noteUpgrade(deviceId: number, found?: DeviceDescriptor): void {
  const { vendorId, productId } = found?.filter ?? {}
  saveStored(KEY, [...othersThan(deviceId), { deviceId, vendorId, productId }] satisfies BegunUpgrade[])
}

export function forgetUpgrade(deviceId: number): void {
  const others = othersThan(deviceId)
  if (others.length) saveStored(KEY, others)
  else removeLocalStorage(KEY)
}

/** Whether the last upgrade of a device of this model has not come to its end: a part of it may have no firmware. */
export const isUpgradeInterrupted = (deviceId: number) => begunUpgrades().some(begun => begun.deviceId === deviceId)

/** One that was pulled out before its boot loader showed itself may be any of its kind. */
function fits({ deviceId, vendorId, productId }: BegunUpgrade, { filter }: DeviceDescriptor): boolean {
  if (vendorId !== undefined) return vendorId === filter.vendorId && productId === filter.productId
  const kind = bootKindOf(filter)
  return !kind || kind === getSupportDevById(deviceId)?.type
}

/**
 * The models that a device in its boot loader may be. Many share the USB ids of their boot loaders, and the firmware of
 * another one would ruin it: it is only taken for one of them when no other is possible.
 */
export function interruptedModels(device: DeviceDescriptor): { likely?: number; possible: number[] } {
  const fitting = begunUpgrades().filter(begun => fits(begun, device))
  const [first] = fitting
  const isSure = fitting.length === 1 && first.vendorId !== undefined
  return { likely: isSure ? first.deviceId : undefined, possible: fitting.map(({ deviceId }) => deviceId) }
}
