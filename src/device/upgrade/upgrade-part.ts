import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import {
  type FirmwareSupport,
  type FirmwareUpgradeItem,
  type ProgressListener,
  UpgradeResult,
} from '@/device/core/firmware'
import type { DeviceTrace } from '@/device/link/device-trace'
import { upgradeMainChip, upgradeRadio } from './boot-loader'
import { upgradeFlash, upgradeScreen } from './screen-loader'
import { packetCount } from './transfer'

/** Loaders are told the number of packets in 16 bits; the picture memory counts in 32. */
const MOST_PACKETS = 0xffff

const headOf = ({ method }: FirmwareUpgradeItem, support: FirmwareSupport): number | undefined =>
  method === 'nordic' || method === 'mled' ? undefined : support[method]

/** What of an image is sent; nothing when it can't be one for that part of the device. */
function payloadOf(item: FirmwareUpgradeItem, support: FirmwareSupport): Uint8Array | undefined {
  const payload = item.file.subarray(headOf(item, support))
  const isTooLong = item.method !== 'flash' && packetCount(payload) > MOST_PACKETS
  return payload.length && !isTooLong ? payload : undefined
}

/**
 * Told before the first report goes out, so that no device is left in its boot loader for an image that can't be.
 * An image for a part that can't be upgraded ends the upgrade; what comes before it is still of use.
 */
export const canBegin = (items: FirmwareUpgradeItem[], support: FirmwareSupport) =>
  headOf(items[0], support) !== undefined &&
  items.every(item => headOf(item, support) === undefined || payloadOf(item, support) !== undefined)

/** Writes one image to the part of the device that it is for. */
export async function upgradePart(
  device: DeviceDescriptor,
  trace: DeviceTrace,
  support: FirmwareSupport,
  item: FirmwareUpgradeItem,
  progress: ProgressListener,
): Promise<UpgradeResult> {
  if (headOf(item, support) === undefined) return UpgradeResult.FAILED
  const payload = payloadOf(item, support)
  if (!payload) return UpgradeResult.FILE_ERROR
  if (item.method === 'usb') return upgradeMainChip(device, trace, payload, progress, support.loader)
  const current = await trace.findRunning()
  if (!current) return UpgradeResult.NOT_DEVICE
  if (item.method === 'rf') return upgradeRadio(current, payload, progress)
  return item.method === 'oled' ? upgradeScreen(current, payload, progress) : upgradeFlash(current, payload, progress)
}
