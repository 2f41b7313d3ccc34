/*
 * Wraps one opened interface so that its callers need not know which transport carries the
 * reports. The constructor settles the report list and picks the transport by it; sending and
 * reading then pass through one place that turns rejections into plain answers and counts them.
 * Input reports take the other direction, from the transport to the registered callbacks, once
 * listening has been started.
 */
import type { HidDeviceFilter, LockResult, PlatformDeviceRef, ReportSpec } from '@/device/core/hid-types'
import { type HidTransport, type InputReportCallback, productNameOf, reportsOf, transportFor } from './hid-transports'

/** One opened HID interface: feature reports out and in, output reports out, input reports to callbacks. */
export class HidDeviceHandle {
  protected readonly hid: HidTransport
  readonly reports: ReportSpec[]
  private readonly onReceive: InputReportCallback[] = []
  private refused = 0

  constructor(
    readonly deviceInfo: HidDeviceFilter,
    thid: PlatformDeviceRef,
  ) {
    this.reports = reportsOf(deviceInfo, thid)
    this.hid = transportFor(thid, this.reports)
    // The caller's own filter object is changed, so whoever else holds it sees the settled reports
    // and the name, too.
    deviceInfo.reports = this.reports
    deviceInfo.productName = productNameOf(thid)
    if (thid.type === 'proto') deviceInfo.devicePath = thid.device.path
  }

  /** How many reports the system or the device has rejected so far. */
  get refusals(): number {
    return this.refused
  }

  /**
   * A rejection here reaches the caller and is not counted, unlike those of reports.
   */
  lock(): Promise<LockResult> {
    return this.hid.lockDevice()
  }

  unlock(): Promise<boolean> {
    return this.hid.unlockDevice()
  }

  sendFeature(reportId: number, bytes: Uint8Array): Promise<boolean> {
    return this.orRefused(this.hid.sendFeature(reportId, bytes), false)
  }

  getFeature(reportId: number): Promise<Uint8Array | undefined> {
    return this.orRefused(this.hid.getFeature(reportId), undefined)
  }

  write(reportId: number, bytes: Uint8Array): Promise<boolean> {
    return this.orRefused(this.hid.write(reportId, bytes), false)
  }

  /** Here, and nowhere above, a rejection becomes an answer. */
  private orRefused<T>(report: Promise<T>, answer: T): Promise<T> {
    // Only a rejection counts. A transport that resolves to false, as for a report number it does
    // not know, leaves the count alone.
    return report.catch(() => {
      this.refused++
      return answer
    })
  }

  addOnRecvCallback(callback: InputReportCallback): void {
    this.onReceive.push(callback)
  }

  removeOnRecvCallback(callback: InputReportCallback): void {
    const at = this.onReceive.indexOf(callback)
    // Without the check, -1 would remove the last callback, which belongs to somebody else.
    if (at >= 0) this.onReceive.splice(at, 1)
  }

  clearOnRecvCallbacks(): void {
    this.onReceive.length = 0
  }

  listenToReports(): void {
    this.hid.listenToReports(report => {
      // A copy, since a callback may remove itself while it runs, and the next one would then be
      // skipped.
      const current = [...this.onReceive]
      for (const callback of current) callback(report)
    })
  }

  stopListenToReports(): void {
    // Listening again later starts with no callbacks: they have to be added anew.
    this.clearOnRecvCallbacks()
    this.hid.stopListenToReports()
  }
}
