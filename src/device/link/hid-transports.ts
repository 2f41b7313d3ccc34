/*
 * Carries reports to and from an interface, either through the local service or through the
 * browser's WebHID. Both transports look a report up in the same list of specs, by number and
 * direction, and refuse one that is not listed without touching the device. The list is settled
 * beforehand from the filter and, for Bluetooth, from what the device says about itself. The
 * service gets the bytes and the declared length side by side, while for the browser the bytes are
 * padded here.
 */
import {
  type HidDeviceFilter,
  LockResult,
  type PlatformDeviceRef,
  type ProtoHidDevice,
  type ReportSpec,
} from '@/device/core/hid-types'
import { CommonHidClient } from '@/services/common-hid-client'

export type InputReportCallback = (report: Uint8Array) => void

const REPORT_LENGTH = 64

const featureTypes = ['feature', 'all']
const outputTypes = ['output', 'out-input', 'all']

/** The two ways to an opened interface: the local HID service and the browser's own device object. */
export interface HidTransport {
  lockDevice(): Promise<LockResult>
  unlockDevice(): Promise<boolean>
  sendFeature(reportId: number, bytes: Uint8Array): Promise<boolean>
  getFeature(reportId: number): Promise<Uint8Array | undefined>
  write(reportId: number, bytes: Uint8Array): Promise<boolean>
  listenToReports(callback: InputReportCallback): void
  stopListenToReports(): void
}

/**
 * The first match wins, so the order of the specs matters when several would do.
 */
export const featureReportOf = (reports: ReportSpec[]) => reports.find(({ type }) => featureTypes.includes(type))
export const outputReportOf = (reports: ReportSpec[]) => reports.find(({ type }) => outputTypes.includes(type))

/**
 * The direction counts as well as the number, as one number may stand for a feature and an output
 * report. Undefined means not listed; a spec without a count has 64 bytes.
 */
const lengthOf = (reports: ReportSpec[], reportId: number, types: string[]): number | undefined => {
  const spec = reports.find(report => report.reportId === reportId && types.includes(report.type))
  return spec && (spec.reportCount ?? REPORT_LENGTH)
}

/** Who receives an interface's input reports: the service keeps one receiver for each path. */
const reportOwners = new Map<string, ProtoHidTransport>()

export class ProtoHidTransport implements HidTransport {
  /** True while this client holds the interface's lock. */
  isExclusive = false

  constructor(
    private readonly reports: ReportSpec[],
    private readonly device: ProtoHidDevice,
  ) {}

  private get client() {
    return CommonHidClient.getInstance()
  }

  async lockDevice(): Promise<LockResult> {
    const result = await this.client.lockDevice(this.device.path)
    // A failed attempt leaves the flag as it was, so a lock already held stays known.
    if (result === LockResult.SUCCESS) this.isExclusive = true
    return result
  }

  async unlockDevice(): Promise<boolean> {
    const unlocked = await this.client.unlockDevice(this.device.path)
    // If unlocking fails, the reports that follow still go out as exclusive.
    if (unlocked) this.isExclusive = false
    return unlocked
  }

  async sendFeature(reportId: number, bytes: Uint8Array): Promise<boolean> {
    const length = lengthOf(this.reports, reportId, featureTypes)
    if (length === undefined) return false
    // The flag is read for each call, so a lock taken or given up applies from the next report on.
    return this.client.sendFeatureReport(this.device.path, reportId, length, bytes, this.isExclusive)
  }

  async getFeature(reportId: number): Promise<Uint8Array | undefined> {
    const length = lengthOf(this.reports, reportId, featureTypes)
    if (length === undefined) return undefined
    return this.client.getFeatureReport(this.device.path, reportId, length, this.isExclusive)
  }

  async write(reportId: number, bytes: Uint8Array): Promise<boolean> {
    const length = lengthOf(this.reports, reportId, outputTypes)
    if (length === undefined) return false
    return this.client.write(this.device.path, reportId, length, bytes, this.isExclusive)
  }

  listenToReports(callback: InputReportCallback): void {
    // The latest listener owns the path. If A listens, then B on the same path, a later stop by A
    // does nothing and B goes on receiving.
    reportOwners.set(this.device.path, this)
    this.client.listenToReports(this.device.path, callback)
  }

  /** A later listener has taken the reports over: they are not this one's to stop. */
  stopListenToReports(): void {
    if (reportOwners.get(this.device.path) !== this) return
    reportOwners.delete(this.device.path)
    this.client.stopListenToReports(this.device.path)
  }
}

export class PlatformHidTransport implements HidTransport {
  private listener?: (event: HIDInputReportEvent) => void

  constructor(
    private readonly reports: ReportSpec[],
    private readonly device: HIDDevice,
  ) {}

  /** The browser knows no exclusive access. */
  async lockDevice(): Promise<LockResult> {
    return LockResult.FAILED
  }

  async unlockDevice(): Promise<boolean> {
    return false
  }

  async sendFeature(reportId: number, bytes: Uint8Array): Promise<boolean> {
    const data = this.padded(reportId, bytes, featureTypes)
    if (!data) return false
    // A failure rejects instead of giving false, which is kept for reports that do not fit the
    // specs.
    await this.device.sendFeatureReport(reportId, data)
    return true
  }

  async getFeature(reportId: number): Promise<Uint8Array | undefined> {
    if (lengthOf(this.reports, reportId, featureTypes) === undefined) return undefined
    const { buffer, byteOffset, byteLength } = await this.device.receiveFeatureReport(reportId)
    // Only numbered reports begin with their number.
    const skipped = reportId === 0 ? 0 : 1
    // A view of the same buffer, not a copy: a numbered reply of 65 bytes gives the 64 after its
    // number.
    return new Uint8Array(buffer, byteOffset + skipped, Math.max(byteLength - skipped, 0))
  }

  async write(reportId: number, bytes: Uint8Array): Promise<boolean> {
    const data = this.padded(reportId, bytes, outputTypes)
    if (!data) return false
    await this.device.sendReport(reportId, data)
    return true
  }

  listenToReports(callback: InputReportCallback): void {
    // Otherwise a second call would overwrite the only reference to the earlier listener, which
    // could then never be removed.
    this.stopListenToReports()
    this.listener = ({ reportId, data }) => {
      // WebHID hands over the number apart from the data, so it is put in front: 63 bytes of data
      // make a report of 64. Without numbers the first byte is 0.
      const report = new Uint8Array(data.byteLength + 1)
      report[0] = reportId
      report.set(new Uint8Array(data.buffer, data.byteOffset, data.byteLength), 1)
      callback(report)
    }
    this.device.addEventListener('inputreport', this.listener)
  }

  stopListenToReports(): void {
    // The browser removes a listener only when given the same function, hence the field. A second
    // stop does nothing.
    if (this.listener) this.device.removeEventListener('inputreport', this.listener)
    this.listener = undefined
  }

  /**
   * Fills up with zeros to the declared length: 8 bytes for a report of 64 get 56 zeros. Bytes
   * that are too long are refused, not cut, so 65 give undefined and nothing is sent.
   */
  private padded(reportId: number, bytes: Uint8Array, types: string[]): Uint8Array<ArrayBuffer> | undefined {
    const length = lengthOf(this.reports, reportId, types)
    if (length === undefined || bytes.length > length) return undefined
    const data = new Uint8Array(length)
    data.set(bytes)
    return data
  }
}

export const transportFor = (thid: PlatformDeviceRef, reports: ReportSpec[]): HidTransport =>
  thid.type === 'proto' ? new ProtoHidTransport(reports, thid.device) : new PlatformHidTransport(reports, thid.device)

/**
 * Stands in only where a filter names no reports at all. An empty list stays empty, and then every
 * report is refused.
 */
const defaultReports: ReportSpec[] = [{ reportId: 0, reportCount: REPORT_LENGTH, type: 'feature' }]

/**
 * The reports through which an interface takes commands. By Bluetooth it shares them with the keys and the volume, so
 * they are numbered, and only the device tells the number.
 */
export function reportsOf(filter: HidDeviceFilter, thid: PlatformDeviceRef): ReportSpec[] {
  const { type, reports = defaultReports } = filter
  const reportId = type === 'ble' ? commandReportId(filter, thid) : undefined
  // Every spec gets the number found, on a copy, so neither the filter's list nor the shared
  // default changes here. If none was found, the numbers stay as configured.
  return reportId === undefined ? reports : reports.map(report => ({ ...report, reportId }))
}

function commandReportId({ usage, usagePage }: HidDeviceFilter, thid: PlatformDeviceRef): number | undefined {
  if (thid.type === 'web') {
    // Usage and usage page must both match, as one device may have several collections. Without a
    // match, or without an output report in it, there is no number.
    const collection = thid.device.collections.find(found => found.usage === usage && found.usagePage === usagePage)
    return collection?.outputReports?.[0]?.reportId
  }
  // The service may list those of the whole interface: lamps of the keys are set by a short one.
  const [longest] = thid.device.reportInfos.toSorted((one, other) => other.outputReportLength - one.outputReportLength)
  // Of output lengths 1 and 64, the report with 64 is taken. An empty list, or one where the
  // longest is 0, gives no number.
  return longest?.outputReportLength ? longest.reportId : undefined
}

export const productNameOf = (thid: PlatformDeviceRef): string =>
  (thid.type === 'proto' ? thid.device.productString : thid.device.productName) ?? ''
