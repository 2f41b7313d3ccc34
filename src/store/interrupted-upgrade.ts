import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import { loadStored, removeLocalStorage, saveStored } from '@/common/storage'
import { isObject } from './record-checks'

const KEY = 'interruptedUpgrade'

/** A model whose upgrade has begun, and the USB ids under which it waits for its firmware. */
interface BegunUpgrade {
  deviceId: number
  vendorId: number
  productId: number
}

const isBegunUpgrade = (value: unknown): value is BegunUpgrade =>
  isObject(value) && [value.deviceId, value.vendorId, value.productId].every(Number.isInteger)

/** Kept until the upgrade has succeeded, also when the page or the computer ends before: a boot loader tells no model. */
export function noteUpgrade(deviceId: number, { filter: { vendorId, productId } }: DeviceDescriptor): void {
  saveStored(KEY, { deviceId, vendorId, productId } satisfies BegunUpgrade)
}

export const forgetUpgrade = () => removeLocalStorage(KEY)

/** Whether the last upgrade of a device of this model has not come to its end: a part of it may have no firmware. */
export const isUpgradeInterrupted = (deviceId: number) => loadStored(KEY, isBegunUpgrade)?.deviceId === deviceId

/** The model that a device in its boot loader probably is. */
export function interruptedModel({ filter }: DeviceDescriptor): number | undefined {
  const begun = loadStored(KEY, isBegunUpgrade)
  const isSame = begun?.vendorId === filter.vendorId && begun.productId === filter.productId
  return isSame ? begun.deviceId : undefined
}
