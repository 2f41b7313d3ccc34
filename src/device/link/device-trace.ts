import { kindOf } from '@/device/catalog/hid-filters'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import { identifiedDevices } from '@/device/core/registry'
import { sleep, until } from '@/common/waiting'

const PATIENCE = 10_000
const LOOK_AGAIN = 200

/** What tells a device from others that come and go beside it. */
interface Marks {
  /** The model that it is once it runs: in its boot loader it has none. */
  modelId: number
  /** Whether a boot loader is likely its own. */
  isItsLoader(found: DeviceDescriptor): boolean
  /** Whether a device of its model runs what was written, which another one does not. */
  runsNewFirmware(found: DeviceDescriptor): Promise<boolean>
  onFound(found: DeviceDescriptor): void
}

const isThere = (device: DeviceDescriptor) => [...identifiedDevices.values()].includes(device)

/**
 * Follows one device through its restarts: it leaves the bus and comes back as its boot loader, or at another address.
 * What stood beside it at the beginning is never taken for it, not even a device of the same model.
 */
export class DeviceTrace {
  private readonly others = new Set(identifiedDevices.values())
  /** The device as it was found, last as it is now. */
  private readonly own: DeviceDescriptor[]
  private isRestarting = false

  constructor(
    device: DeviceDescriptor,
    private readonly marks: Marks,
  ) {
    this.own = [device]
  }

  get latest(): DeviceDescriptor {
    return this.own.at(-1)!
  }

  get isThere(): boolean {
    return isThere(this.latest)
  }

  /** Called before the device leaves: what was plugged in beside it since the beginning is another one, too. */
  expectRestart(): void {
    this.isRestarting = true
    for (const found of identifiedDevices.values()) this.others.add(found)
  }

  /** Waits for the boot loader of a device that was sent there. Another one may be there before it: only the likely one ends the wait. */
  async bootDeviceAppears(): Promise<boolean> {
    await until(() => this.newBootDevices.some(this.marks.isItsLoader), PATIENCE)
    return this.hasNewBootDevice
  }

  get hasNewBootDevice(): boolean {
    return this.newBootDevices.length > 0
  }

  /**
   * The boot loader of a device that was sent there. Another device may have been plugged in while this one was away,
   * and would take its firmware: nothing unless a single one is new, of the right kind, and the device itself is gone.
   */
  followBootDevice(): DeviceDescriptor | undefined {
    const [found, ...others] = this.newBootDevices
    if (!found || others.length || kindOf(found) !== kindOf(this.own[0]) || this.isThere) return undefined
    return this.follow(found)
  }

  /**
   * The device where it is now, once it runs. What nobody has sent away, but has left, was pulled out: the next one that
   * comes may be its twin.
   */
  async findRunning(): Promise<DeviceDescriptor | undefined> {
    if (!this.isRestarting) return this.isThere ? this.latest : undefined
    for (const end = performance.now() + PATIENCE; performance.now() < end;) {
      for (const found of this.restarted) if (await this.marks.runsNewFirmware(found)) return this.follow(found)
      await sleep(LOOK_AGAIN)
    }
    return undefined
  }

  /** A device of its model has come since it left, though maybe not with the new firmware. */
  get hasRestarted(): boolean {
    return this.restarted.length > 0
  }

  /** Leaves the device out, whatever it is now, until it is plugged in anew. */
  forget(): void {
    for (const [key, found] of identifiedDevices) if (this.own.includes(found)) identifiedDevices.delete(key)
  }

  /** One device may stand under two keys. */
  private get newDevices(): DeviceDescriptor[] {
    return [...new Set(identifiedDevices.values())].filter(found => !this.others.has(found))
  }

  private get newBootDevices(): DeviceDescriptor[] {
    return this.newDevices.filter(found => found.isBoot)
  }

  private get restarted(): DeviceDescriptor[] {
    return this.newDevices.filter(found => !found.isBoot && found.id === this.marks.modelId)
  }

  private follow(found: DeviceDescriptor): DeviceDescriptor {
    this.isRestarting = false
    this.own.push(found)
    this.marks.onFound(found)
    return found
  }
}
