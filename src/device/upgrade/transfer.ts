import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import type { ProgressListener } from '@/device/core/firmware'
import { ChecksumMode } from '@/device/link/command-frame'
import { DeviceTransport } from '@/device/link/device-transport'
import { ExchangeQueue, exchangeQueueOf } from '@/device/link/exchange-queue'
import { PACKET } from './upgrade-commands'

/** A loader that erases or checks its memory seems at rest, and still needs each pause. */
class LoaderQueue extends ExchangeQueue {
  protected override get idleTime() {
    return 0
  }
}

/** Has its turn on the interface already, and keeps it. */
class UpgradeLink extends DeviceTransport {
  private readonly ownQueue = new LoaderQueue()

  override get queue() {
    return this.ownQueue
  }
}

/**
 * Opens a device's interface for as long as the work lasts, and for nobody else: a loader takes all that it gets
 * for firmware, also what is meant for a device behind a receiver.
 */
export const openInterface = <T>(device: DeviceDescriptor, work: (link: DeviceTransport) => Promise<T>): Promise<T> =>
  exchangeQueueOf(device.devAddr).run(async () => {
    const link = new UpgradeLink({ ...device, connect: 'usb' })
    link.forceStopLoopCheckStatus()
    // Other programs may reach the device through the same local services.
    await link.lock()
    try {
      return await work(link)
    } finally {
      await link.unlock()
      link.destory()
    }
  })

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
