import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import type { ProgressListener } from '@/device/core/firmware'
import { ChecksumMode } from '@/device/link/command-frame'
import { DeviceTransport } from '@/device/link/device-transport'
import { PACKET } from './upgrade-commands'

/** Opens a device's interface for as long as the work lasts: plain reports, and no polling beside them. */
export async function openInterface<T>(
  device: DeviceDescriptor,
  work: (link: DeviceTransport) => Promise<T>,
): Promise<T> {
  const link = new DeviceTransport({ ...device, connect: 'usb' })
  link.forceStopLoopCheckStatus()
  try {
    return await work(link)
  } finally {
    link.destory()
  }
}

export const packetCount = (payload: Uint8Array) => Math.ceil(payload.length / PACKET)

export const sumOf = (payload: Uint8Array) => payload.reduce((sum, byte) => sum + byte, 0)

/** Sends a payload as it is, in bare packets that the loader counts. */
export async function sendPackets(
  link: DeviceTransport,
  payload: Uint8Array,
  progress: ProgressListener,
  pause?: number,
): Promise<boolean> {
  const packets = packetCount(payload)
  for (let i = 0; i < packets; i++) {
    const packet = payload.subarray(i * PACKET, (i + 1) * PACKET)
    if (!(await link.sendMsg(packet, ChecksumMode.None, pause))) return false
    progress(i / packets)
  }
  return true
}
