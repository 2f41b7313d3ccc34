import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import { sleep } from '@/device/core/edition'
import { identifiedDevices } from '@/device/core/registry'

const PATIENCE = 10_000
const LOOK_AGAIN = 100

/**
 * Follows one device through its restarts: it leaves the bus and comes back as its boot loader, or at another address.
 * What stood beside it at the beginning is never taken for it, not even a device of the same model.
 */
export class DeviceTrace {
  private readonly before = new Set(identifiedDevices.values())

  constructor(private readonly device: DeviceDescriptor) {}

  /** Waits for the boot loader of a device that was sent there. */
  findBootDevice(): Promise<DeviceDescriptor | undefined> {
    return this.await(this.isItsBootLoader)
  }

  /** Waits for a device that left its boot loader. */
  findRestarted(): Promise<DeviceDescriptor | undefined> {
    return this.await(this.isRestarted)
  }

  /** The device where it is now; it may be on its way back. */
  findSameDevice(): Promise<DeviceDescriptor | undefined> {
    return this.await(found => found === this.device || this.isRestarted(found))
  }

  /** Leaves the device out, whatever it is now, until it is plugged in anew. */
  forget(): void {
    for (const [key, found] of identifiedDevices) {
      if (found === this.device || this.isItsBootLoader(found) || this.isRestarted(found)) identifiedDevices.delete(key)
    }
  }

  private readonly isItsBootLoader = (found: DeviceDescriptor): boolean => found.isBoot && !this.before.has(found)

  /** Which model comes out of a boot loader is not known before. */
  private readonly isRestarted = (found: DeviceDescriptor): boolean =>
    !found.isBoot && !this.before.has(found) && (this.device.isBoot || found.id === this.device.id)

  private async await(isIt: (found: DeviceDescriptor) => boolean): Promise<DeviceDescriptor | undefined> {
    for (let waited = 0; ; waited += LOOK_AGAIN) {
      const found = [...identifiedDevices.values()].find(isIt)
      if (found || waited >= PATIENCE) return found
      await sleep(LOOK_AGAIN)
    }
  }
}
