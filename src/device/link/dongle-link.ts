import { readU16, readU32 } from '@/device/core/bytes'
import type { HidDeviceFilter, PlatformDeviceRef } from '@/device/core/hid-types'
import { ID_QUERY, receiverCodes, type ReceiverTarget, receiverTargets } from '@/device/core/link-codes'
import { dongleStatusPollSuspended, identifiedDevices } from '@/device/core/registry'
import { deviceOnlineSubject } from '@/device/core/subjects'
import { selfIdentifyingDongles } from '@/device/catalog/receivers'
import { sleep } from '@/common/waiting'
import { askPatiently } from './ask-patiently'
import { announceDevice, createDeviceDescriptor, reportUnknownDevice } from './descriptors'
import { ChecksumMode, encodeCommand } from './command-frame'
import { type ExchangeQueue, exchangeQueueOf } from './exchange-queue'
import { HidDeviceHandle } from './hid-device-handle'
import { LateAnswers } from './late-answers'

interface PairedStatus {
  isCanRead: boolean
  battery: number
  isOnline: boolean
  isCanSend: boolean
  isRFBoot: boolean
}

type PairedStatuses = Record<ReceiverTarget, PairedStatus>

/** Every receiver's link, by the path of its interface. */
export const dongleLinks = new Map<string, DongleLink>()

const { STATUS, SELECT, READ_NOTICE, RECEIVER_ID } = receiverCodes
const targets: ReceiverTarget[] = ['keyboard', 'mouse']
const unreachable = { isCanRead: false, isOnline: false, isCanSend: false, isRFBoot: false }
const POLL_TIME = 2000
const FLOW_CYCLES = 5
/** Milliseconds before each of them. */
const FLOW_PAUSE = 100

/**
 * The link to one 2.4 GHz receiver: tells which paired devices are awake, identifies those that appear, and carries
 * the commands of the devices behind it.
 */
export class DongleLink extends HidDeviceHandle {
  /** Milliseconds around receiver commands. */
  private readonly INTERVAL_24G_TIME = 10
  private readonly queue: ExchangeQueue
  private readonly path: string
  private selected?: ReceiverTarget
  private loopGetStatusTimer?: ReturnType<typeof setInterval>
  /** Whoever needs the receiver for a long piece of work and wants no polls in between. */
  private readonly holders = new Set<object>()
  private poll?: Promise<PairedStatuses>
  private identification?: Promise<void>
  private isDestroyed = false
  /** Catalog ids of the paired devices, once identified. */
  private readonly pairedIds: Partial<Record<ReceiverTarget, number>> = {}
  private readonly previous = {
    keyboard: { isOnline: false, battery: 0, isOld: false },
    mouse: { isOnline: false, battery: 0, isOld: false },
  }
  readonly lateAnswers = { keyboard: new LateAnswers(), mouse: new LateAnswers() }
  /** Who was sent a command whose reply nobody has fetched. */
  private readonly unread = new Set<ReceiverTarget>()
  /** Whose status nobody has heard since the window was shown. */
  private readonly unheard = new Set<ReceiverTarget>()
  /** Who sleeps to the pages since their window was hidden, whatever the receiver tells. */
  private readonly hidden = new Set<ReceiverTarget>()
  /** Who was asked for its name between other exchanges since it woke up. */
  private readonly greeted = new Set<ReceiverTarget>()
  /** The receiver's own id, which this program does not know. */
  private unknownId?: number

  constructor(
    private readonly DEVICE_FILTER: HidDeviceFilter,
    private readonly THID: PlatformDeviceRef,
  ) {
    super(DEVICE_FILTER, THID)
    this.path = DEVICE_FILTER.devicePath ?? ''
    this.queue = exchangeQueueOf(this.path)
  }

  /** Hands a framed command to a paired device. Runs within the caller's turn on the receiver. */
  async sendTo(target: ReceiverTarget, frame: Uint8Array, delay: number): Promise<boolean> {
    return (await this.reach(target)) && this.pass(target, frame, delay)
  }

  /** Sends a paired device a question and reads its answer. Runs within the caller's turn on the receiver. */
  async ask(
    target: ReceiverTarget,
    frame: Uint8Array,
    sendDelay: number,
    readDelay: number,
  ): Promise<Uint8Array | undefined> {
    if (!(await this.reach(target))) return undefined
    await this.dropOldReply(target)
    return (await this.pass(target, frame, sendDelay)) ? this.readFrom(target, readDelay) : undefined
  }

  /** Reads a paired device's reply. Runs within the caller's turn on the receiver. */
  async readFrom(target: ReceiverTarget, delay: number): Promise<Uint8Array | undefined> {
    await sleep(delay + FLOW_PAUSE)
    if (!(await this.waitFor(target, 'isCanRead'))) return undefined
    return this.fetchReply(target)
  }

  /** The status poll: reports sleep and wake, and identifies devices that appeared. */
  instantlyCheckStatus(): Promise<PairedStatuses> {
    if (this.isResting) return Promise.resolve(this.lastStatuses)
    // An identification may outlast the time between two polls; a second one at its side would only repeat it.
    return (this.poll ??= this.checkStatus().finally(() => (this.poll = undefined)))
  }

  /**
   * Asks for a paired device alone: nothing is identified on the way, and it counts while the polls rest. Something waits
   * for that device, so it may be awake to the pages also while their window is hidden.
   */
  async isAwake(target: ReceiverTarget): Promise<boolean> {
    this.hidden.delete(target)
    return (await this.queryInTurn())[target].isOnline
  }

  private async checkStatus(): Promise<PairedStatuses> {
    const status = await this.queryInTurn()
    if (status.keyboard.isRFBoot || status.mouse.isRFBoot) {
      void this.dongleWhoAmI()
      return status
    }
    for (const target of targets) {
      if (status[target].isOnline && this.pairedIds[target] === undefined) await this.identify(target, status[target])
    }
    return status
  }

  /** Starts the polling, and identifies the receiver itself, for the models that are devices of their own. */
  async dongleWhoAmI(): Promise<void> {
    const { vendorId, productId } = this.DEVICE_FILTER
    // The devices behind a receiver that says nothing of itself may still wake up.
    this.___startLoopGet24GStatus()
    if (!selfIdentifyingDongles.some(model => model.vendorId === vendorId && model.productId === productId)) return
    await (this.identification ??= this.identifyReceiver().finally(() => (this.identification = undefined)))
  }

  private async identifyReceiver(): Promise<void> {
    const query = encodeCommand([RECEIVER_ID], ChecksumMode.Bit7)
    const ask = async () => {
      const reply = await this.queue.run(() => this.exchange(query))
      return reply?.[0] === RECEIVER_ID ? readU16(reply, 1) : undefined
    }
    const id = await askPatiently(ask, () => this.isDestroyed, false)
    if (id !== undefined) await this.announceReceiver(id)
  }

  ___startLoopGet24GStatus(): void {
    this.___stopLoopGet24GStatus()
    if (this.isDestroyed || this.isResting) return
    this.loopGetStatusTimer = setInterval(() => void this.instantlyCheckStatus(), POLL_TIME)
  }

  ___stopLoopGet24GStatus(): void {
    clearInterval(this.loopGetStatusTimer)
  }

  private get isResting(): boolean {
    return dongleStatusPollSuspended || this.holders.size > 0
  }

  /** Rests the polls for all devices behind the receiver, until each holder has released them. */
  holdPolls(holder: object): void {
    this.holders.add(holder)
    this.___stopLoopGet24GStatus()
  }

  releasePolls(holder: object): void {
    this.holders.delete(holder)
    this.___startLoopGet24GStatus()
  }

  /**
   * The window hides. Until it is shown no reply wakes the device, also none that is on its way; the first one after that
   * sees it as woken. Answers its last battery.
   */
  markOffline(target: ReceiverTarget): number {
    this.hidden.add(target)
    this.previous[target].isOnline = false
    return this.previous[target].battery
  }

  /** The window is shown. */
  heed(target: ReceiverTarget): void {
    this.hidden.delete(target)
  }

  /** The window is shown: what the next status tells may be old. */
  expectOldNews(): void {
    for (const target of targets) this.unheard.add(target)
  }

  destory(): void {
    this.isDestroyed = true
    this.___stopLoopGet24GStatus()
    this.selected = undefined
  }

  /** Receivers answer only on plain feature reports. */
  private get reportId(): number | undefined {
    return this.reports.find(({ type }) => type === 'feature')?.reportId
  }

  private async sendRaw(bytes: ArrayLike<number>): Promise<boolean> {
    return this.reportId === undefined || this.isDestroyed
      ? false
      : this.sendFeature(this.reportId, Uint8Array.from(bytes))
  }

  private async readRaw(): Promise<Uint8Array | undefined> {
    return this.reportId === undefined || this.isDestroyed ? undefined : this.getFeature(this.reportId)
  }

  private async exchange(bytes: ArrayLike<number>): Promise<Uint8Array | undefined> {
    await sleep(this.INTERVAL_24G_TIME)
    if (!(await this.sendRaw(bytes))) return undefined
    await sleep(this.INTERVAL_24G_TIME)
    return this.readRaw()
  }

  private queryInTurn(): Promise<PairedStatuses> {
    return this.queue.run(() => this.queryStatus(), false)
  }

  private async queryStatus(): Promise<PairedStatuses> {
    const reply = await this.exchange([STATUS])
    const isStatus = reply !== undefined && reply.length > 8
    const read = (target: ReceiverTarget, at: number): PairedStatus => {
      if (!isStatus || !(reply[6] & (at + 1))) return { ...unreachable, battery: this.previous[target].battery }
      const isOnline = reply[3 + at] === 0
      return {
        isCanRead: reply[0] === 1,
        battery: reply[1 + at],
        isOnline,
        // The receiver takes commands for a sleeping device too, which never hears them.
        isCanSend: isOnline && reply[5] === 1,
        isRFBoot: reply[8] === 1,
      }
    }
    const status = { keyboard: read('keyboard', 0), mouse: read('mouse', 1) }
    if (this.selected && status[this.selected].isCanRead) this.lateAnswers[this.selected].noteAnswered()
    if (isStatus) for (const target of targets) this.publishChange(target, status[target])
    if (isStatus) this.greet(status)
    return status
  }

  /**
   * While one device is read, each exchange puts off the next poll, but tells who else is awake. Whoever has woken up is
   * asked for its name at once. If it doesn't answer, that is left to the polls: the other device is in use.
   */
  private greet(status: PairedStatuses): void {
    for (const target of targets) {
      if (!status[target].isOnline) this.greeted.delete(target)
      else if (this.pairedIds[target] === undefined && !this.poll && !this.isResting && !this.greeted.has(target)) {
        this.greeted.add(target)
        void this.instantlyCheckStatus()
      }
    }
  }

  private get lastStatuses(): PairedStatuses {
    const { keyboard, mouse } = this.previous
    return { keyboard: { ...unreachable, ...keyboard }, mouse: { ...unreachable, ...mouse } }
  }

  private publishChange(target: ReceiverTarget, { isOnline, battery }: PairedStatus): void {
    if (this.hidden.has(target)) return
    const last = this.previous[target]
    const isOld = this.unheard.delete(target) || (last.isOld && last.isOnline === isOnline)
    this.previous[target] = { isOnline, battery, isOld }
    if (last.isOnline === isOnline && last.battery === battery) return
    const deviceType = identifiedDevices.get(`${this.pairedIds[target]}-${this.path}`)
    if (deviceType) deviceOnlineSubject.next({ type: isOnline ? 'wake' : 'sleep', deviceType, battery, isOld })
  }

  private async waitFor(target: ReceiverTarget, ready: 'isCanSend' | 'isCanRead'): Promise<boolean> {
    for (let cycle = 0; cycle < FLOW_CYCLES && !this.isDestroyed; cycle++) {
      if (cycle) await sleep(FLOW_PAUSE)
      if ((await this.queryStatus())[target][ready]) return true
    }
    return false
  }

  /** False when the receiver did not take it: what follows would reach the other device. */
  private async select(target: ReceiverTarget): Promise<boolean> {
    if (this.selected === target) return true
    this.selected = undefined
    await sleep(this.INTERVAL_24G_TIME)
    if (!(await this.sendRaw([SELECT, receiverTargets[target]]))) return false
    this.selected = target
    return true
  }

  private async reach(target: ReceiverTarget): Promise<boolean> {
    await this.queue.rest(FLOW_PAUSE)
    return (await this.waitFor(target, 'isCanSend')) && this.select(target)
  }

  private async pass(target: ReceiverTarget, frame: Uint8Array, delay: number): Promise<boolean> {
    await sleep(this.INTERVAL_24G_TIME + delay)
    this.unread.add(target)
    this.lateAnswers[target].noteSent()
    return this.sendRaw(frame)
  }

  private async fetchReply(target: ReceiverTarget): Promise<Uint8Array | undefined> {
    const reply = await this.exchange([READ_NOTICE])
    if (reply) this.unread.delete(target)
    return reply
  }

  /**
   * The receiver keeps a reply until it is fetched or the device hears the next command. One that falls asleep before
   * the next question would seem to answer that with what it said to a write, or too late to another question.
   */
  private async dropOldReply(target: ReceiverTarget): Promise<void> {
    if (this.unread.has(target) && (await this.queryStatus())[target].isCanRead) await this.fetchReply(target)
  }

  private async identify(target: ReceiverTarget, { battery }: PairedStatus): Promise<void> {
    const id = await this.askId(target)
    if (id === undefined || this.isDestroyed) return
    this.pairedIds[target] = id
    const deviceType = await createDeviceDescriptor(id, '24g', this.DEVICE_FILTER, this.THID)
    if (this.isDestroyed) return
    if (deviceType) announceDevice(`${id}-${this.path}`, deviceType, battery, this.previous[target].isOld)
    // The receiver is still polled: a known device may wake up beside this one.
    else reportUnknownDevice()
  }

  private async askId(target: ReceiverTarget): Promise<number | undefined> {
    const query = encodeCommand([ID_QUERY], ChecksumMode.Bit7)
    for (let tries = 0; tries < 3 && !this.isDestroyed; tries++) {
      const exchange = () => this.ask(target, query, this.INTERVAL_24G_TIME, this.INTERVAL_24G_TIME)
      const reply = await this.queue.run(exchange)
      if (reply?.[0] === ID_QUERY) return readU32(reply, 1)
      await sleep(500)
    }
  }

  private async announceReceiver(id: number): Promise<void> {
    const deviceType = await createDeviceDescriptor(id, 'usb', this.DEVICE_FILTER, this.THID)
    if (this.isDestroyed || identifiedDevices.has(`${id}-${this.path}`)) return
    if (!deviceType) {
      // It is asked again whenever a device behind it waits for its firmware.
      if (this.unknownId !== id) reportUnknownDevice()
      this.unknownId = id
      return
    }
    announceDevice(`${id}-${this.path}`, deviceType)
    this.___startLoopGet24GStatus()
  }
}
