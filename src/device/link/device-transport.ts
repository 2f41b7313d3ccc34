import { readU32 } from '@/device/core/bytes'
import type { ConnectionKind, DeviceDescriptor } from '@/device/core/device-descriptor'
import { bluetoothCodes, ID_QUERY, type ReceiverTarget } from '@/device/core/link-codes'
import { platformInfo } from '@/common/platform-info'
import { deviceOnlineSubject, type VendorEvent, vendorEventSubject, visibilitySubject } from '@/device/core/subjects'
import { sleep } from '@/common/waiting'
import { IotManagerController } from '@/services/iot-manager-controller'
import { askPatiently } from './ask-patiently'
import { ChecksumMode, encodeCommand } from './command-frame'
import { announceDevice, createDeviceDescriptor, reportUnknownDevice } from './descriptors'
import { type DongleLink, dongleLinks } from './dongle-link'
import { type ExchangeQueue, exchangeQueueOf } from './exchange-queue'
import { HidDeviceHandle } from './hid-device-handle'
import { featureReportOf, outputReportOf } from './hid-transports'
import { VendorEventAnnouncer } from './vendor-reports'
import { VendorGate } from './vendor-gate'
import { uniqueKeyOf } from './vendor-report-listener'

const BLUETOOTH_POLL_TIME = 5000
const BLUETOOTH_TRIES = 4
/** How long after the last command the polling begins. */
const POLL_REST = 2000

/**
 * The base of every device object: turns commands into reports over the device's connection (its own interface,
 * a receiver or Bluetooth) and keeps its online state and battery current.
 */
export class DeviceTransport extends HidDeviceHandle {
  readonly CONNECT: ConnectionKind
  readonly UNIQUE_KEY: string
  protected readonly SEND_TIME: number
  protected readonly READ_TIME: number
  protected readonly defaultVendorSleepTime = 100
  isOnline = false
  /** A device may fall asleep before this object has heard that it is awake. */
  private isStatusKnown = false
  /** Nobody has heard of it since the window was shown. */
  private isUnheard = false
  battery = 0

  private readonly dongle?: DongleLink
  private btReadDatas: Uint8Array[] = []
  /** Told by the device itself; to the pages one also sleeps while their window is hidden. */
  private isBtAsleep = false
  private readonly btEvents: VendorEventAnnouncer
  private readonly gate = new VendorGate()
  private oneGetStatusTimer?: ReturnType<typeof setTimeout>
  private loopGetStatusTimer?: ReturnType<typeof setInterval>
  private forceSwitch = false
  private isDestroyed = false
  private end!: () => void
  /** Settles when the transport is destroyed, and with it whatever still waits on the device. */
  private readonly ended = new Promise<undefined>(done => (this.end = () => done(undefined)))

  constructor(readonly deviceType: DeviceDescriptor) {
    super(deviceType.filter, deviceType.thid)
    const { connect, devAddr, filter, thid } = deviceType
    const isBluetooth = connect === 'bt'
    this.CONNECT = connect
    this.SEND_TIME = isBluetooth ? 100 : 10
    this.READ_TIME = isBluetooth ? 200 : 10
    // Events come from the interface's neighbour, which a receiver shares with all that is behind it.
    this.UNIQUE_KEY = isBluetooth ? devAddr : uniqueKeyOf(filter.vendorId, filter.productId, thid)
    this.btEvents = new VendorEventAnnouncer(this.UNIQUE_KEY, event => vendorEventSubject.next(event))
    vendorEventSubject.subscribe(this.onVendorEvent)
    visibilitySubject.subscribe(this.onVisibility)
    if (connect === 'usb') this.setStatus(true, 100)
    if (isBluetooth) {
      this.addOnRecvCallback(this.decodeBluetooth)
      this.listenToReports()
    }
    if (connect === '24g' || (deviceType.type === 'dongle' && !deviceType.isBoot)) {
      this.dongle = dongleLinks.get(devAddr)
      if (!this.dongle) this.destory()
    }
  }

  /** Those of a receiver too: it takes the reports of what is behind it. */
  override get refusals(): number {
    return super.refusals + (this.dongle?.refusals ?? 0)
  }

  async sendMsg(command: ArrayLike<number>, mode: ChecksumMode, sendDelay = this.SEND_TIME): Promise<boolean> {
    const write = async () => {
      await this.stopHostColours()
      return this.send(command, mode, sendDelay)
    }
    return (await this.exchange(write)) ?? false
  }

  readMsg(readDelay = this.READ_TIME): Promise<Uint8Array | undefined> {
    return this.exchange(() => this.read(readDelay))
  }

  /** Sends a command and reads its reply, with nothing between the two. */
  async commonMsg(
    command: ArrayLike<number>,
    mode: ChecksumMode,
    sendDelay = this.SEND_TIME,
    readDelay = this.READ_TIME,
  ): Promise<Uint8Array | undefined> {
    const { CONNECT, dongle, target } = this
    return this.exchange(async () => {
      if (CONNECT === 'bt') return this.askBluetooth(command, mode, sendDelay, readDelay)
      if (CONNECT === '24g') return dongle?.ask(target, encodeCommand(command, mode), sendDelay, readDelay)
      return (await this.send(command, mode, sendDelay)) ? this.read(readDelay) : undefined
    })
  }

  /** Gives the device time after a write. On Windows the pause holds back the next command instead of the caller. */
  async vendorSleep(milliseconds = this.defaultVendorSleepTime): Promise<void> {
    if (!platformInfo.isWindows) return this.pause(milliseconds)
    const pause = { type: '开始', value: new Uint8Array(), uniqueKey: this.UNIQUE_KEY } as const
    vendorEventSubject.next({ ...pause, needSleepTime: milliseconds })
  }

  /** A wait that the end of the transport cuts short. */
  protected pause(milliseconds: number): Promise<void> {
    return Promise.race([sleep(milliseconds), this.ended])
  }

  /** Colours that the local services send would mix with whatever the device is told, and with its replies. */
  protected stopHostColours(): Promise<void> {
    return IotManagerController.getInstance().stopDeviceLight(this.deviceType.devAddr)
  }

  async checkStatus(): Promise<void> {
    if (this.isDestroyed) return
    if (this.CONNECT === 'bt') await this.exchange(() => this.writeOutput([bluetoothCodes.ONLINE]), false)
    else await this.dongle?.instantlyCheckStatus()
  }

  async instantlyCheckStatus(): Promise<boolean> {
    if (this.CONNECT === 'bt') {
      await this.checkStatus()
      await this.pause(this.READ_TIME)
    }
    return this.isOnline
  }

  /** By Bluetooth a sleeper's answer counts from the next question on, so that nobody waits for one that doesn't come. */
  async isAwake(): Promise<boolean> {
    if (this.CONNECT === '24g') return (await this.dongle?.isAwake(this.target)) ?? false
    if (this.isBtAsleep) void this.checkStatus()
    return !this.isBtAsleep
  }

  forceStartLoopCheckStatus(): void {
    this.forceSwitch = false
    this.dongle?.releasePolls(this)
    this.startLoopCheckStatus()
  }

  forceStopLoopCheckStatus(): void {
    this.stopLoopCheckStatus()
    this.dongle?.holdPolls(this)
    this.forceSwitch = true
  }

  async checkLightSyncSupport(): Promise<boolean | undefined> {
    if (this.CONNECT !== 'usb') return undefined
    const reply = await this.queryId()
    return reply && reply[11] === 1
  }

  /** The reply to the id query, which also tells boot mode, versions and abilities. */
  protected async queryId(): Promise<Uint8Array | undefined> {
    const reply = await this.commonMsg([ID_QUERY], ChecksumMode.Bit7)
    return reply?.[0] === ID_QUERY && reply.length >= 5 ? reply : undefined
  }

  /** Identifies the device and announces it. */
  async whoAmI(): Promise<void> {
    const ask = async () => {
      while (!this.isOnline && !this.isDestroyed) await sleep(100)
      return this.queryId()
    }
    const reply = await askPatiently(ask, () => this.isDestroyed)
    if (reply) await this.announce(readU32(reply, 1))
  }

  private async announce(reportedId: number): Promise<void> {
    // A device that answers with all ones is in boot mode; its interface tells which one it is.
    const id = reportedId === 0xffffffff ? -1 : reportedId
    const { filter, thid } = this.deviceType
    const deviceType = await createDeviceDescriptor(id, this.CONNECT, filter, thid)
    if (this.isDestroyed) return
    if (!deviceType) {
      void IotManagerController.getInstance().controlDeviceLoopCheckStatus(filter.devicePath ?? '', true)
      void this.unlock()
      return reportUnknownDevice()
    }
    announceDevice(`${id}-${filter.devicePath}`, deviceType, this.battery)
  }

  /** Ends the transport for good; whatever waits on it ends at once with nothing. */
  destory(): void {
    this.isDestroyed = true
    this.end()
    this.clearStatusTimers()
    // The receiver goes on for the other devices behind it.
    this.dongle?.releasePolls(this)
    this.gate.open()
    this.btEvents.stop()
    vendorEventSubject.unsubscribe(this.onVendorEvent)
    visibilitySubject.unsubscribe(this.onVisibility)
    this.stopListenToReports()
    this.btReadDatas = []
  }

  /**
   * Runs one exchange with the interface when its turn comes and no vendor event holds it back. Status polling
   * rests meanwhile; a destroyed transport answers nothing, at once.
   */
  private exchange<T>(work: () => Promise<T>, waitsForBlock = true): Promise<T | undefined> {
    if (this.isDestroyed) return Promise.resolve(undefined)
    if (waitsForBlock) this.stopLoopCheckStatus()
    const turn = async () => {
      if (waitsForBlock) await this.gate.passed(() => this.isDestroyed)
      return this.isDestroyed ? undefined : work()
    }
    const run = this.queue.run(turn)
    return Promise.race([run, this.ended]).finally(() => waitsForBlock && this.startLoopCheckStatus())
  }

  /** Devices behind one receiver share its address, and with it the queue. */
  protected get queue(): ExchangeQueue {
    return exchangeQueueOf(this.deviceType.devAddr)
  }

  private get target(): ReceiverTarget {
    return this.deviceType.type === 'keyboard' ? 'keyboard' : 'mouse'
  }

  private async send(command: ArrayLike<number>, mode: ChecksumMode, delay: number): Promise<boolean> {
    const frame = encodeCommand(command, mode)
    if (this.CONNECT === '24g') return this.dongle?.sendTo(this.target, frame, delay) ?? false
    if (delay > 0 && !this.queue.isRested) await sleep(delay)
    if (this.CONNECT === 'usb') {
      const report = featureReportOf(this.reports)
      return report ? this.sendFeature(report.reportId, frame) : false
    }
    if (this.isBtAsleep && !(await this.isAwakeAgain())) return false
    this.btReadDatas = []
    return this.writeOutput([bluetoothCodes.COMMAND, ...frame])
  }

  /** The system takes reports for a sleeping device too, which never hears them. */
  private async isAwakeAgain(): Promise<boolean> {
    await this.writeOutput([bluetoothCodes.ONLINE])
    await sleep(this.READ_TIME)
    return !this.isBtAsleep
  }

  /**
   * By Bluetooth some replies are lost, and others come late. One that answers the first of several equal questions
   * will do; those to the others must not pass for the answer to the next question.
   */
  private async askBluetooth(
    command: ArrayLike<number>,
    mode: ChecksumMode,
    sendDelay: number,
    readDelay: number,
  ): Promise<Uint8Array | undefined> {
    for (let repeats = 0; repeats < BLUETOOTH_TRIES && !this.isDestroyed; repeats++) {
      if (!(await this.send(command, mode, repeats ? 0 : sendDelay))) continue
      const reply = (await this.read(readDelay)) ?? (await this.read(sendDelay))
      if (!reply) continue
      await sleep(repeats * (sendDelay + readDelay))
      return reply
    }
  }

  private async read(delay: number): Promise<Uint8Array | undefined> {
    if (this.CONNECT === '24g') return this.dongle?.readFrom(this.target, delay)
    if (delay > 0) await sleep(delay)
    if (this.CONNECT === 'usb') {
      const report = featureReportOf(this.reports)
      return report && this.getFeature(report.reportId)
    }
    const frame = this.btReadDatas.at(-1)
    this.btReadDatas = []
    return frame
  }

  private async writeOutput(bytes: number[]): Promise<boolean> {
    const report = outputReportOf(this.reports)
    return report ? this.write(report.reportId, Uint8Array.from(bytes)) : false
  }

  private readonly decodeBluetooth = (report: Uint8Array): void => {
    this.queue.noteTraffic()
    const frame = report.subarray(1)
    const [kind, battery] = frame
    if (kind === bluetoothCodes.COMMAND) this.btReadDatas.push(frame.slice(1))
    else if (kind === bluetoothCodes.EVENT) this.btEvents.announce(frame.subarray(1), frame)
    else if (kind === bluetoothCodes.ONLINE || kind === bluetoothCodes.OFFLINE) {
      this.isBtAsleep = kind === bluetoothCodes.OFFLINE
      this.setStatus(!this.isBtAsleep, this.isBtAsleep ? this.battery : battery)
    }
  }

  private setStatus(isOnline: boolean, battery: number): void {
    const isOld = this.isUnheard
    this.isUnheard = false
    if (this.isStatusKnown && isOnline === this.isOnline && battery === this.battery) return
    this.isStatusKnown = true
    this.isOnline = isOnline
    this.battery = battery
    deviceOnlineSubject.next({ type: isOnline ? 'wake' : 'sleep', deviceType: this.deviceType, battery, isOld })
  }

  /** The device is busy with what its user does on it: commands wait until it says that it is done, or a while. */
  private readonly onVendorEvent = (event: VendorEvent): void => {
    if (event.uniqueKey !== this.UNIQUE_KEY) return
    this.queue.noteTraffic()
    if (event.type === '磁轴行程') return
    this.stopLoopCheckStatus()
    if (event.type === '停止') this.gate.open()
    else this.gate.close(event.needSleepTime ?? this.defaultVendorSleepTime)
    this.startLoopCheckStatus()
  }

  private readonly onVisibility = (visible: boolean): void => {
    if (visible) {
      this.isUnheard = true
      void this.checkStatus()
      return this.forceStartLoopCheckStatus()
    }
    this.stopLoopCheckStatus()
    if (this.CONNECT === 'bt') this.setStatus(false, this.battery)
    if (this.CONNECT !== '24g' || !this.dongle) return
    const battery = this.dongle.markOffline(this.target)
    deviceOnlineSubject.next({ type: 'sleep', deviceType: this.deviceType, battery })
  }

  /** Wired devices are always there and are never polled; a receiver is polled once for all devices behind it. */
  private startLoopCheckStatus(): void {
    if (this.forceSwitch || this.isDestroyed) return
    if (this.dongle) return this.dongle.___startLoopGet24GStatus()
    if (this.CONNECT !== 'bt') return
    this.clearStatusTimers()
    this.oneGetStatusTimer = setTimeout(() => {
      this.loopGetStatusTimer = setInterval(() => void this.checkStatus(), BLUETOOTH_POLL_TIME)
    }, POLL_REST)
  }

  private stopLoopCheckStatus(): void {
    if (this.forceSwitch) return
    this.dongle?.___stopLoopGet24GStatus()
    this.clearStatusTimers()
  }

  private clearStatusTimers(): void {
    clearTimeout(this.oneGetStatusTimer)
    clearInterval(this.loopGetStatusTimer)
  }
}
