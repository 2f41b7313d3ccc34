import type { HidDeviceFilter, PlatformDeviceRef } from '@/device/core/hid-types'
import { vendorEventSubject } from '@/device/core/subjects'
import { HidDeviceHandle } from './hid-device-handle'
import { productNameOf } from './hid-transports'
import { VendorEventAnnouncer } from './vendor-reports'

/** Ties the events of a vendor interface to the transport of the same device. */
export const uniqueKeyOf = (vendorId: number, productId: number, thid: PlatformDeviceRef) =>
  vendorId.toString(16) + productId.toString(16) + productNameOf(thid)

/** Listens on the interface on which a device reports what its user changed on it. Nothing is sent there. */
export class VendorReportListener extends HidDeviceHandle {
  readonly UNIQUE_KEY: string
  private readonly announcer: VendorEventAnnouncer

  constructor(filter: HidDeviceFilter, thid: PlatformDeviceRef) {
    super(filter, thid)
    this.UNIQUE_KEY = uniqueKeyOf(filter.vendorId, filter.productId, thid)
    this.announcer = new VendorEventAnnouncer(this.UNIQUE_KEY, event => vendorEventSubject.next(event))
    this.addOnRecvCallback(report => this.announcer.announce(report.subarray(1), report))
    this.listenToReports()
  }

  override async sendFeature(): Promise<boolean> {
    return false
  }

  override async getFeature(): Promise<undefined> {
    return undefined
  }

  override async write(): Promise<boolean> {
    return false
  }

  destory(): void {
    this.announcer.stop()
    this.stopListenToReports()
  }
}
