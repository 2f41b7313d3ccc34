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
    return this.findNew(found => found.isBoot)
  }

  /** Waits for a device that left its boot loader. Which model comes out of one that was found there is not known. */
  findRestarted(): Promise<DeviceDescriptor | undefined> {
    const { id, isBoot } = this.device
    return this.findNew(found => !found.isBoot && (isBoot || found.id === id))
  }

  /** The device where it is now; it may be on its way back. */
  async findSameDevice(): Promise<DeviceDescriptor | undefined> {
    const isHere = [...identifiedDevices.values()].includes(this.device)
    return isHere ? this.device : this.findRestarted()
  }

  private async findNew(isIt: (found: DeviceDescriptor) => boolean): Promise<DeviceDescriptor | undefined> {
    for (let waited = 0; ; waited += LOOK_AGAIN) {
      const found = [...identifiedDevices.values()].find(device => !this.before.has(device) && isIt(device))
      if (found || waited >= PATIENCE) return found
      await sleep(LOOK_AGAIN)
    }
  }
}
