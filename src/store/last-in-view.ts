import { loadStored, saveStored } from '@/common/storage'
import { type DeviceDescriptor, sessionKeyOf } from '@/device/core/device-descriptor'
import type { DJ } from '@/device/core/device-state-model'

const STORED = 'deviceInView'

const isId = (value: unknown): value is number => Number.isInteger(value)

let last: DeviceDescriptor | undefined

/** Of an earlier visit the model is known: in a browser a device has another address at each. */
export function rememberInView({ deviceType }: DJ): void {
  if (deviceType.id !== last?.id) saveStored(STORED, deviceType.id)
  last = deviceType
}

/**
 * How much a device is like the one that its user last did something with: 2 for that one itself, 1 for one of its model.
 * One in its boot loader tells none, and its user looks for it here.
 */
export function likenessToLast({ deviceType }: DJ): number {
  if (last && sessionKeyOf(last) === sessionKeyOf(deviceType)) return 2
  return Number(deviceType.isBoot || deviceType.id === (last?.id ?? loadStored(STORED, isId)))
}
