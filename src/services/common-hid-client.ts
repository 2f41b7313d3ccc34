import type { Client } from '@connectrpc/connect'
import { type HidDeviceFilter, LockResult } from '@/device/core/hid-types'
import { callLimit, follow, laterClient } from './local-service'
import type { CommonHidService, ClientInfo, DeviceEvent, HidDevice, MonitoringResponse } from './messages/common_hid_pb'
import { EventType } from './numbers'

type ReportListener = (report: Uint8Array) => void

export type HidEvent = Pick<DeviceEvent, 'device' | 'eventType'>

const heldByOther = 'Device is already locked by another client'
const retryDelays = [500, 1000, 1500]
/** Between tries once the devices were reported gone: the service may still be started later. */
const patientRetryDelay = 3000

/**
 * The application's one client of the common HID service, which owns the HID handles of the operating system.
 * One stream tells which interfaces are present and opens the session that every other call needs. All input reports
 * share a second one, because a browser opens only six connections to a port.
 */
export class CommonHidClient {
  private static instance?: CommonHidClient

  static getInstance(): CommonHidClient {
    return (this.instance ??= new CommonHidClient(laterClient('hid')))
  }

  clientId?: bigint
  sessionId?: string
  listenStatus: 'stop' | 'ing' | 'start' = 'stop'
  readonly ALL_HID_DEVICES = new Map<string, HidDevice>()

  private readonly listeners = new Map<string, ReportListener>()
  private filters: HidDeviceFilter[] = []
  private onEvents: (events: HidEvent[]) => void = () => {}
  private failures = 0
  /** How often the stream of reports has ended by itself since it brought one. */
  private lostReports = 0
  private closeMonitoring?: () => void
  private closeReports?: () => void
  private retryTimer?: ReturnType<typeof setTimeout>
  private reportsTimer?: ReturnType<typeof setTimeout>

  constructor(private readonly service: Client<typeof CommonHidService>) {}

  /** Does nothing while monitoring runs: the first caller's filters and callback stay in use. */
  startDeviceMonitoring(filters: HidDeviceFilter[], onEvents: (events: HidEvent[]) => void): void {
    if (this.listenStatus !== 'stop') return
    this.filters = filters
    this.onEvents = onEvents
    this.failures = 0
    this.openMonitoring()
  }

  stopDeviceMonitoring(): void {
    clearTimeout(this.retryTimer)
    clearTimeout(this.reportsTimer)
    this.closeMonitoring?.()
    this.clientId = undefined
    this.sessionId = undefined
    this.listenStatus = 'stop'
  }

  /** False when the report is too long or no session is open; a refusal by the service or the device rejects. */
  sendFeatureReport(path: string, reportId: number, length: number, data: ArrayLike<number>, exclusive = false) {
    return this.send('sendFeatureReport', path, framed(reportId, length, data), exclusive)
  }

  write(path: string, reportId: number, length: number, data: ArrayLike<number>, exclusive = false) {
    return this.send('write', path, framed(reportId, length, data), exclusive)
  }

  /** The report without its id. */
  async getFeatureReport(path: string, reportId: number, length: number, exclusive = false) {
    const { sessionId } = this
    if (!sessionId) return undefined
    const request = { path, data: framed(reportId, length, []), exclusive, sessionId }
    return (await this.service.getFeatureReport(request, callLimit())).data.subarray(1)
  }

  async lockDevice(path: string): Promise<LockResult> {
    const { sessionId } = this
    if (!sessionId) return LockResult.FAILED
    const reply = await this.service.lockDevice({ path, sessionId }, callLimit()).catch(() => undefined)
    if (reply?.success) return LockResult.SUCCESS
    return reply?.message === heldByOther ? LockResult.LOCKED_BY_OTHER_CLIENT : LockResult.FAILED
  }

  async unlockDevice(path: string): Promise<boolean> {
    const { sessionId } = this
    if (!sessionId) return false
    return this.service.unlockDevice({ path, sessionId }, callLimit()).then(
      reply => reply.success,
      () => false,
    )
  }

  getVersion() {
    return this.service.getVersion({}, callLimit()).catch(() => undefined)
  }

  shutdown(): Promise<boolean> {
    return this.service.shutdown({}, callLimit()).then(
      () => true,
      () => false,
    )
  }

  /** Each path has one listener; it gets the report id, then the data. */
  listenToReports(path: string, listener: ReportListener): void {
    this.listeners.set(path, listener)
    this.openReportsIn(100)
  }

  stopListenToReports(path: string): void {
    this.listeners.delete(path)
    if (!this.listeners.size) this.closeReportStream()
  }

  private openMonitoring(): void {
    clearTimeout(this.retryTimer)
    this.listenStatus = 'ing'
    const filters = this.filters.map(({ vendorId, productId, usagePage, usage, interfaceNumber }) => ({
      vendorId,
      productId,
      usagePage,
      usage,
      interfaceNumber,
    }))
    this.closeMonitoring = follow(
      options => this.service.startDeviceMonitoring({ filters }, options),
      message => this.receive(message),
      () => this.retryMonitoring(),
    )
  }

  private retryMonitoring(): void {
    this.stopDeviceMonitoring()
    const delay = retryDelays[this.failures++]
    if (delay === undefined) this.reportDevicesGone()
    this.retryTimer = setTimeout(() => this.openMonitoring(), delay ?? patientRetryDelay)
  }

  private receive({ response }: MonitoringResponse): void {
    if (response.case === 'clientInfo') this.openSession(response.value)
    if (response.case !== 'deviceEventList') return
    for (const event of response.value.events) this.updateDevices(event)
    this.onEvents(response.value.events)
  }

  /** A new session names every interface that is present, so what the last one knew and is not named again has gone. */
  private openSession({ clientId, sessionId }: ClientInfo): void {
    this.reportDevicesGone()
    this.clientId = clientId
    this.sessionId = sessionId
    this.listenStatus = 'start'
    this.failures = 0
    this.lostReports = 0
    this.openReportsIn(150)
  }

  private updateDevices({ device, eventType }: DeviceEvent): void {
    if (!device) return
    const lockedByOther = eventType === EventType.LOCKED && device.lockedByClientId !== this.clientId
    if (eventType === EventType.CONNECT || eventType === EventType.UNLOCKED)
      this.ALL_HID_DEVICES.set(device.path, device)
    else if (eventType === EventType.DISCONNECT || lockedByOther) this.ALL_HID_DEVICES.delete(device.path)
  }

  private reportDevicesGone(): void {
    for (const device of this.ALL_HID_DEVICES.values()) {
      this.ALL_HID_DEVICES.delete(device.path)
      this.onEvents([{ device, eventType: EventType.DISCONNECT }])
    }
  }

  private async send(
    call: 'sendFeatureReport' | 'write',
    path: string,
    data: Uint8Array<ArrayBuffer> | undefined,
    exclusive: boolean,
  ): Promise<boolean> {
    const { sessionId } = this
    if (!sessionId || !data) return false
    await this.service[call]({ path, data, exclusive, sessionId }, callLimit())
    return true
  }

  /** Several devices that attach together share one reopening of the stream. */
  private openReportsIn(delay: number): void {
    clearTimeout(this.reportsTimer)
    this.reportsTimer = setTimeout(() => this.openReports(), delay)
  }

  private openReports(): void {
    const { sessionId } = this
    if (!sessionId || !this.listeners.size) return
    if (this.closeReports) {
      this.closeReportStream()
      return this.openReportsIn(100)
    }
    const paths = [...this.listeners.keys()]
    this.closeReports = follow(
      options => this.service.listenManyReports({ paths, exclusive: false, sessionId }, options),
      ({ path, data }) => {
        this.lostReports = 0
        this.listeners.get(path)?.(data)
      },
      () => this.reopenReports(),
    )
  }

  /** By Bluetooth all that a device answers comes this way. If the whole service has ended, its next session sees to it. */
  private reopenReports(): void {
    this.closeReports = undefined
    this.openReportsIn(retryDelays[this.lostReports++] ?? patientRetryDelay)
  }

  private closeReportStream(): void {
    this.closeReports?.()
    this.closeReports = undefined
  }
}

/** The report id, the data and zeros up to the report's length; nothing when the data doesn't fit. */
function framed(reportId: number, length: number, data: ArrayLike<number>) {
  if (data.length > length) return undefined
  const frame = new Uint8Array(length + 1)
  frame[0] = reportId
  frame.set(data, 1)
  return frame
}
