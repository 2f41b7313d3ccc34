import { readU32 } from '@/device/core/bytes'
import type { ConnectionKind, DeviceDescriptor } from '@/device/core/device-descriptor'
import { ID_QUERY } from '@/device/core/link-codes'
import { platformInfo } from '@/common/platform-info'
import { deviceOnlineSubject, type VendorEvent, vendorEventSubject, visibilitySubject } from '@/device/core/subjects'
import { Ending } from '@/common/ending'
import { sleep } from '@/common/waiting'
import { IotManagerController } from '@/services/iot-manager-controller'
import { askPatiently } from './ask-patiently'
import { BluetoothLink } from './bluetooth-link'
import { CableLink } from './cable-link'
import { ChecksumMode, encodeCommand } from './command-frame'
import { announceDevice, createDeviceDescriptor, reportUnknownDevice } from './descriptors'
import type { DeviceLink, LinkOwner } from './device-link'
import { dongleLinks } from './dongle-link'
import { type ExchangeQueue, exchangeQueueOf, linksOfModel, noteUnknownCable } from './exchange-queue'
import { HidDeviceHandle } from './hid-device-handle'
import { ReceiverCableLink, ReceiverLink } from './receiver-link'
import { VendorGate } from './vendor-gate'
import { uniqueKeyOf } from './vendor-report-listener'

/**
 * The base of every device object: turns commands into frames for the device's link, one exchange at a time, and
 * keeps its online state and battery current.
 */
export class DeviceTransport extends HidDeviceHandle implements LinkOwner {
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

  private readonly link: DeviceLink
  private readonly gate = new VendorGate()
  private isDestroyed = false
  /** Comes when the transport is destroyed, for whatever still waits on the device. */
  private readonly end = new Ending(() => undefined)

  constructor(readonly deviceType: DeviceDescriptor) {
    super(deviceType.filter, deviceType.thid)
    const { connect, devAddr, filter, thid } = deviceType
    this.CONNECT = connect
    // But for Bluetooth events come from the interface's neighbour, which a receiver shares with all that is behind it.
    this.UNIQUE_KEY = connect === 'bt' ? devAddr : uniqueKeyOf(filter.vendorId, filter.productId, thid)
    const link = this.findLink()
    this.link = link ?? new CableLink(this)
    this.SEND_TIME = this.link.sendTime
    this.READ_TIME = this.link.readTime
    vendorEventSubject.subscribe(this.onVendorEvent)
    visibilitySubject.subscribe(this.onVisibility)
    if (connect === 'usb') this.setStatus(true, 100)
    if (!link) this.destory()
  }

  /** None when the receiver is gone already. */
  private findLink(): DeviceLink | undefined {
    const { connect, type, isBoot, devAddr } = this.deviceType
    if (connect === 'bt') return new BluetoothLink(this)
    const isReceiver = type === 'dongle' && !isBoot
    if (connect === 'usb' && !isReceiver) return new CableLink(this)
    const dongle = dongleLinks.get(devAddr)
    if (!dongle) return undefined
    return isReceiver ? new ReceiverCableLink(this, dongle) : new ReceiverLink(this, dongle)
  }

  override get refusals(): number {
    return super.refusals + this.link.refusals
  }

  async sendMsg(command: ArrayLike<number>, mode: ChecksumMode, sendDelay = this.SEND_TIME): Promise<boolean> {
    const write = async () => {
      await this.stopHostColours()
      return this.link.send(encodeCommand(command, mode), sendDelay)
    }
    return (await this.exchange(write)) ?? false
  }

  /**
   * For the last moment of a page, which waits for nothing: out of turn, since what is under way ends with the page. A
   * receiver would have to be asked first, and passes nothing on any more.
   */
  protected sendAtOnce(command: ArrayLike<number>, mode: ChecksumMode): void {
    if (!this.isDestroyed) void this.link.send(encodeCommand(command, mode), 0)
  }

  readMsg(readDelay = this.READ_TIME): Promise<Uint8Array | undefined> {
    return this.exchange(() => this.link.read(readDelay))
  }

  /** Sends a command and reads its reply, with nothing between the two. */
  async commonMsg(
    command: ArrayLike<number>,
    mode: ChecksumMode,
    sendDelay = this.SEND_TIME,
    readDelay = this.READ_TIME,
  ): Promise<Uint8Array | undefined> {
    return this.exchange(() => this.link.ask(encodeCommand(command, mode), sendDelay, readDelay))
  }

  /**
   * One command and its reply, which counts only when it echoes the command. Once an answer came late, some keyboards go on
   * answering each question with the reply to the one before.
   */
  protected async ask(...command: number[]): Promise<Uint8Array | undefined> {
    const isOwn = (reply?: Uint8Array) => reply?.[0] === command[0]
    const first = await this.commonMsg(command, ChecksumMode.Bit7)
    const reply = first && !isOwn(first) && this.mixesAnswers ? await this.commonMsg(command, ChecksumMode.Bit7) : first
    return isOwn(reply) ? reply : undefined
  }

  protected get mixesAnswers(): boolean {
    return (this.link.lateAnswers?.isLastDoubtful ?? true) || linksOfModel(this.deviceType.id).mixesAnswers
  }

  /** Leaves the device in peace until no late answer can come any more. False once nobody waits for that. */
  protected async outlastLateAnswers(isWanted: () => boolean): Promise<boolean> {
    while (this.link.lateAnswers?.mayCome) {
      if (this.isDestroyed || !isWanted()) return false
      await this.pause(50)
    }
    return true
  }

  /** Gives the device time after a write. On Windows the pause holds back the next command instead of the caller. */
  async vendorSleep(milliseconds = this.defaultVendorSleepTime): Promise<void> {
    if (!platformInfo.isWindows) return this.pause(milliseconds)
    const pause = { type: '开始', value: new Uint8Array(), uniqueKey: this.UNIQUE_KEY } as const
    vendorEventSubject.next({ ...pause, needSleepTime: milliseconds })
  }

  /** A wait that the end of the transport cuts short. */
  protected pause(milliseconds: number): Promise<void> {
    return this.end.cutShort(sleep(milliseconds))
  }

  /** Colours that the local services send would mix with whatever the device is told, and with its replies. */
  protected stopHostColours(): Promise<void> {
    return IotManagerController.getInstance().stopDeviceLight(this.deviceType.devAddr)
  }

  async checkStatus(): Promise<void> {
    if (!this.isDestroyed) await this.end.cutShort(this.link.checkStatus())
  }

  async instantlyCheckStatus(): Promise<boolean> {
    await this.checkStatus()
    return this.isOnline
  }

  async isAwake(): Promise<boolean> {
    return !this.isDestroyed && this.link.isAwake()
  }

  forceStartLoopCheckStatus(): void {
    this.link.releasePolls()
  }

  forceStopLoopCheckStatus(): void {
    this.link.holdPolls()
  }

  async checkLightSyncSupport(): Promise<boolean | undefined> {
    if (this.CONNECT !== 'usb') return undefined
    const reply = await this.queryId()
    return reply && reply[11] === 1
  }

  /** The reply to the id query, which also tells boot mode, versions and abilities. */
  protected async queryId(): Promise<Uint8Array | undefined> {
    const reply = await this.ask(ID_QUERY)
    return reply && reply.length >= 5 ? reply : undefined
  }

  /** Identifies the device and announces it. */
  async whoAmI(): Promise<void> {
    const untilOnline = async () => {
      while (!this.isOnline && !this.isDestroyed) await sleep(100)
    }
    const ask = async () => {
      await untilOnline()
      const reply = await this.queryId()
      // One that still waits for the rest of its firmware takes the question for it, and names no model.
      return reply && readU32(reply, 1) ? reply : undefined
    }
    // Nobody expects an answer from one that sleeps.
    await untilOnline()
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
    this.end.come()
    this.link.end()
    this.gate.open()
    vendorEventSubject.unsubscribe(this.onVendorEvent)
    visibilitySubject.unsubscribe(this.onVisibility)
  }

  /**
   * Runs one exchange with the interface when its turn comes and no vendor event holds it back. Status polling
   * rests meanwhile; a destroyed transport answers nothing, at once.
   */
  private exchange<T>(work: () => Promise<T>): Promise<T | undefined> {
    if (this.isDestroyed) return Promise.resolve(undefined)
    this.link.stopPolls()
    const turn = async () => {
      await this.gate.passed(() => this.isDestroyed)
      return this.isDestroyed ? undefined : work()
    }
    // One that hangs after it was pulled out holds up nobody.
    const inTurn = () => this.end.cutShort(this.queue.run(turn))
    return this.end.cutShort(this.amongLinks(inTurn)).finally(() => this.startPolls())
  }

  private amongLinks<T>(work: () => Promise<T>): Promise<T> {
    const { id, connect } = this.deviceType
    if (!id) {
      if (connect === 'usb') noteUnknownCable()
      return work()
    }
    return connect === 'usb' ? linksOfModel(id).askByCable(work) : linksOfModel(id).askByRadio(work)
  }

  /** Devices behind one receiver share its address, and with it the queue. */
  get queue(): ExchangeQueue {
    return exchangeQueueOf(this.deviceType.devAddr)
  }

  setStatus(isOnline: boolean, battery = this.battery): void {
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
    this.link.stopPolls()
    if (event.type === '停止') this.gate.open()
    else this.gate.close(event.needSleepTime ?? this.defaultVendorSleepTime)
    this.startPolls()
  }

  private readonly onVisibility = (visible: boolean): void => {
    if (visible) {
      this.isUnheard = true
      this.link.show()
      void this.checkStatus()
      return this.link.releasePolls()
    }
    this.link.stopPolls()
    this.link.hide()
  }

  private startPolls(): void {
    if (!this.isDestroyed) this.link.startPolls()
  }
}
