import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import { bootKindOf } from '@/device/catalog/hid-filters'
import { identifiedDevices } from '@/device/core/registry'
import { until } from '@/common/waiting'

const PATIENCE = 10_000

const isThere = (device: DeviceDescriptor) => [...identifiedDevices.values()].includes(device)

/** A boot loader is no model, and the catalog has mice among them as keyboards. */
const kindOf = ({ filter, isBoot, type }: DeviceDescriptor) => bootKindOf(filter) ?? (isBoot ? filter.type : type)

/**
 * Follows one device through its restarts: it leaves the bus and comes back as its boot loader, or at another address.
 * What stood beside it at the beginning is never taken for it, not even a device of the same model.
 */
export class DeviceTrace {
  private readonly others = new Set(identifiedDevices.values())
  /** The device as it was found, last as it is now. */
  private readonly own: DeviceDescriptor[]

  constructor(
    private readonly device: DeviceDescriptor,
    private readonly onFound: (found: DeviceDescriptor) => void = () => {},
  ) {
    this.own = [device]
  }

  get latest(): DeviceDescriptor {
    return this.own.at(-1)!
  }

  /** Called before the device leaves: what was plugged in beside it since the beginning is another one, too. */
  expectRestart(): void {
    for (const found of identifiedDevices.values()) this.others.add(found)
  }

  /** Waits for the boot loader of a device that was sent there. Whether it is the right one, `followBootDevice` says. */
  bootDeviceAppears(): Promise<boolean> {
    return until(() => this.hasNewBootDevice, PATIENCE)
  }

  get hasNewBootDevice(): boolean {
    return this.newBootDevices.length > 0
  }

  /**
   * The boot loader of a device that was sent there. Another device may have been plugged in while this one was away,
   * and would take its firmware: nothing unless a single one is new, of the same kind, and the device itself is gone.
   */
  followBootDevice(): DeviceDescriptor | undefined {
    const [found, ...others] = this.newBootDevices
    if (!found || others.length || kindOf(found) !== kindOf(this.device) || isThere(this.latest)) return undefined
    this.follow(found)
    return found
  }

  /** Waits for a device that left its boot loader. */
  findRestarted(): Promise<DeviceDescriptor | undefined> {
    return this.await(this.isRestarted)
  }

  /** The device where it is now; it may be on its way back, while another one of its model was plugged in. */
  findSameDevice(): Promise<DeviceDescriptor | undefined> {
    const { latest } = this
    const mayStay = latest === this.device || !latest.isBoot
    return this.await(found => {
      if (mayStay && isThere(latest)) return found === latest
      return this.isRestarted(found) && new Set([...identifiedDevices.values()].filter(this.isRestarted)).size === 1
    })
  }

  /** Leaves the device out, whatever it is now, until it is plugged in anew. */
  forget(): void {
    for (const [key, found] of identifiedDevices) if (this.own.includes(found)) identifiedDevices.delete(key)
  }

  private get newBootDevices(): DeviceDescriptor[] {
    return [...new Set(identifiedDevices.values())].filter(found => found.isBoot && !this.others.has(found))
  }

  /** Which model comes out of a boot loader is not known before. */
  private readonly isRestarted = (found: DeviceDescriptor): boolean =>
    !found.isBoot && !this.others.has(found) && (this.device.isBoot || found.id === this.device.id)

  private async await(isIt: (found: DeviceDescriptor) => boolean): Promise<DeviceDescriptor | undefined> {
    let found: DeviceDescriptor | undefined
    await until(() => (found = [...identifiedDevices.values()].find(isIt)) !== undefined, PATIENCE)
    if (found) this.follow(found)
    return found
  }

  private follow(found: DeviceDescriptor): void {
    this.own.push(found)
    this.onFound(found)
  }
}
