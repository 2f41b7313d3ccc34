/*
 * Imitates the browser's HID interface for a page, while a bridge does the real work. Calls of the
 * page go out through the bridge by the path of an interface; what happens on the other side comes
 * back as events through receive. Both ways use one map from path to device object, so the page
 * meets the same object in lists, in events and as the source of reports.
 */
import type { OfferedDevice } from './browser-choices'
import type { HidBridge, HidBridgeEvent } from './hid-bridge'
import type { AttachedInterface } from './usb-ports'

/** The browser's chooser, from which its user takes one device, or none. */
export type Chooser = (offered: OfferedDevice[]) => Promise<OfferedDevice | undefined>

const takesFirst: Chooser = async ([first]) => first

/** Takes the place of the browser's own `navigator.hid`, as far as this application uses it. */
export class FakeBrowserHid extends EventTarget {
  private readonly devices = new Map<string, FakeHidDevice>()

  constructor(
    private readonly bridge: HidBridge,
    private readonly choose = takesFirst,
  ) {
    super()
  }

  async getDevices(): Promise<FakeHidDevice[]> {
    return (await this.bridge.permitted()).map(face => this.deviceOf(face))
  }

  async requestDevice({ filters }: HIDDeviceRequestOptions): Promise<FakeHidDevice[]> {
    // The user picks a whole device, and the page gets an object for each of its offered
    // interfaces. Declining gives an empty list, not an error.
    const chosen = await this.choose(await this.bridge.offered(filters))
    if (!chosen) return []
    await this.bridge.permit(chosen)
    return chosen.map(face => this.deviceOf(face))
  }

  receive(event: HidBridgeEvent): void {
    // An interface for which no object was made yet has no listener either, so its report is
    // dropped.
    if (event.type === 'inputreport') return this.devices.get(event.path)?.receive(event.reportId, event.data)
    // Fetched before the entry is deleted, so that a disconnect names the object the page already
    // holds. The next connect on this path then makes a new one.
    const device = this.deviceOf(event.face)
    if (event.type === 'disconnect') {
      this.devices.delete(event.face.path)
      device.leave()
    }
    // A plain Event has no device field, so it is added by hand.
    this.dispatchEvent(Object.assign(new Event(event.type), { device }))
  }

  /** One object for each interface for as long as it is plugged in. */
  private deviceOf(face: AttachedInterface): FakeHidDevice {
    const device = this.devices.get(face.path) ?? new FakeHidDevice(face, this.bridge)
    this.devices.set(face.path, device)
    return device
  }
}

class FakeHidDevice extends EventTarget {
  readonly vendorId: number
  readonly productId: number
  readonly productName: string
  readonly collections: Pick<HIDCollectionInfo, 'usage' | 'usagePage' | 'outputReports'>[]
  opened = false
  private isOpening = false
  private isGone = false

  constructor(
    private readonly face: AttachedInterface,
    private readonly bridge: HidBridge,
  ) {
    super()
    this.vendorId = face.vendorId
    this.productId = face.productId
    this.productName = face.productString
    const outputReports = face.reports.filter(({ type }) => type !== 'feature').map(({ reportId }) => ({ reportId }))
    this.collections = [{ usage: face.usage, usagePage: face.usagePage, outputReports }]
  }

  async open(): Promise<void> {
    if (this.opened || this.isOpening)
      throw new DOMException('The device is open or being opened.', 'InvalidStateError')
    // Set before the first await, so that a second call in the meantime is refused.
    this.isOpening = true
    try {
      await this.bridge.open(this.face.path)
      // leave() may have run during the wait. Without this look, an object already given up would
      // count as open again.
      if (this.isGone) throw new Error('What has its path now is another device')
      this.opened = true
    } catch {
      // Whatever went wrong, the page sees this one kind of error.
      throw new DOMException('The device could not be opened.', 'NotAllowedError')
    } finally {
      this.isOpening = false
    }
  }

  /** Unplugged: what returns is a new object. */
  leave(): void {
    // Never reset, so this object can't be opened again.
    this.isGone = true
    this.opened = false
  }

  async close(): Promise<void> {
    // The bridge has no call for closing: this only stops reports from being passed on and makes
    // further calls fail.
    this.opened = false
  }

  async sendFeatureReport(reportId: number, data: Uint8Array): Promise<void> {
    this.checkOpen()
    await this.bridge.sendFeature(this.face.path, reportId, [...data])
  }

  /** A numbered report begins with its number. */
  async receiveFeatureReport(reportId: number): Promise<DataView> {
    this.checkOpen()
    const data = await this.bridge.getFeature(this.face.path, reportId)
    // Bytes 1, 2 of report 5 become 5, 1, 2; those of report 0 stay 1, 2.
    return new DataView(Uint8Array.from(reportId ? [reportId, ...data] : data).buffer)
  }

  async sendReport(reportId: number, data: Uint8Array): Promise<void> {
    this.checkOpen()
    await this.bridge.write(this.face.path, reportId, [...data])
  }

  receive(reportId: number, data: number[]): void {
    // Reports keep coming from the bridge whether or not the page has opened the device.
    if (!this.opened) return
    const report = { device: this, reportId, data: new DataView(Uint8Array.from(data).buffer) }
    this.dispatchEvent(Object.assign(new Event('inputreport'), report))
  }

  private checkOpen(): void {
    if (!this.opened) throw new DOMException('The device must be opened first.', 'InvalidStateError')
  }
}
