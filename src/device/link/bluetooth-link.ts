import { sleep } from '@/common/waiting'
import { sameBytes } from '@/device/core/bytes'
import { bluetoothCodes } from '@/device/core/link-codes'
import { vendorEventSubject } from '@/device/core/subjects'
import type { DeviceLink, LinkOwner } from './device-link'
import { outputReportOf } from './hid-transports'
import { LateAnswers } from './late-answers'
import { VendorEventAnnouncer } from './vendor-reports'

const TRIES = 4
const POLL_TIME = 5000
/** How long after the last command the polling begins. */
const POLL_REST = 2000

/**
 * By Bluetooth a device has a single interface: replies, events and its state come as input reports, each marked by its
 * first byte.
 */
export class BluetoothLink implements DeviceLink {
  readonly sendTime = 100
  readonly readTime = 200
  readonly refusals = 0
  private btReadDatas: Uint8Array[] = []
  readonly lateAnswers = new LateAnswers()
  /** Told by the device itself; to the pages one also sleeps while their window is hidden. */
  private isAsleep = false
  private isHidden = false
  private readonly events: VendorEventAnnouncer
  private oneGetStatusTimer?: ReturnType<typeof setTimeout>
  private loopGetStatusTimer?: ReturnType<typeof setInterval>
  private forceSwitch = false
  private isEnded = false

  constructor(private readonly owner: LinkOwner) {
    this.events = new VendorEventAnnouncer(owner.UNIQUE_KEY, event => vendorEventSubject.next(event))
    owner.addOnRecvCallback(this.receive)
    owner.listenToReports()
  }

  async send(frame: Uint8Array, delay: number): Promise<boolean> {
    await this.owner.queue.rest(delay)
    if (this.isAsleep && !(await this.isAwakeAgain())) return false
    this.btReadDatas = []
    this.lateAnswers.noteSent()
    return this.write([bluetoothCodes.COMMAND, ...frame])
  }

  /** Of several that differ nobody knows which is right. */
  async read(delay: number): Promise<Uint8Array | undefined> {
    if (delay > 0) await sleep(delay)
    const [reply, ...others] = this.btReadDatas
    this.btReadDatas = []
    return others.every(other => sameBytes(other, reply)) ? reply : undefined
  }

  /**
   * Some replies are lost, and others come late. One that answers the first of several equal questions will do; those to
   * the others must not pass for the answer to the next question.
   */
  async ask(frame: Uint8Array, sendDelay: number, readDelay: number): Promise<Uint8Array | undefined> {
    for (let repeats = 0; repeats < TRIES && !this.isEnded; repeats++) {
      if (!(await this.send(frame, repeats ? 0 : sendDelay))) continue
      const reply = (await this.read(readDelay)) ?? (await this.read(sendDelay))
      if (!reply) continue
      await sleep(repeats * (sendDelay + readDelay))
      return reply
    }
  }

  async checkStatus(): Promise<void> {
    await this.owner.queue.run(async () => !this.isEnded && this.askStatus())
    await sleep(this.readTime)
  }

  /** A sleeper's answer counts from the next question on, so that nobody waits for one that doesn't come. */
  async isAwake(): Promise<boolean> {
    if (this.isAsleep || this.isHidden) void this.checkStatus()
    this.show()
    return !this.isAsleep
  }

  startPolls(): void {
    if (this.forceSwitch || this.isHidden || this.isEnded) return
    this.stopPolls()
    this.oneGetStatusTimer = setTimeout(() => {
      this.loopGetStatusTimer = setInterval(() => void this.checkStatus(), POLL_TIME)
    }, POLL_REST)
  }

  stopPolls(): void {
    clearTimeout(this.oneGetStatusTimer)
    clearInterval(this.loopGetStatusTimer)
  }

  holdPolls(): void {
    this.stopPolls()
    this.forceSwitch = true
  }

  releasePolls(): void {
    this.forceSwitch = false
    this.startPolls()
  }

  hide(): void {
    // Nobody sees one yet that has not said what it is.
    if (!this.owner.deviceType.id) return
    this.isHidden = true
    this.owner.setStatus(false)
  }

  show(): void {
    this.isHidden = false
  }

  end(): void {
    this.isEnded = true
    this.stopPolls()
    this.events.stop()
    this.owner.stopListenToReports()
    this.btReadDatas = []
  }

  /** The system takes reports for a sleeping device too, which never hears them. */
  private async isAwakeAgain(): Promise<boolean> {
    await this.askStatus()
    await sleep(this.readTime)
    return !this.isAsleep
  }

  private askStatus(): Promise<boolean> {
    return this.write([bluetoothCodes.ONLINE])
  }

  private async write(bytes: number[]): Promise<boolean> {
    const report = outputReportOf(this.owner.reports)
    return report ? this.owner.write(report.reportId, Uint8Array.from(bytes)) : false
  }

  private readonly receive = (report: Uint8Array): void => {
    this.owner.queue.noteTraffic()
    const frame = report.subarray(1)
    const [kind, battery] = frame
    if (kind === bluetoothCodes.COMMAND) {
      this.lateAnswers.noteAnswered()
      this.btReadDatas.push(frame.slice(1))
    } else if (kind === bluetoothCodes.EVENT) this.events.announce(frame.subarray(1), frame)
    else if (kind === bluetoothCodes.ONLINE || kind === bluetoothCodes.OFFLINE) {
      this.isAsleep = kind === bluetoothCodes.OFFLINE
      if (!this.isHidden) this.owner.setStatus(!this.isAsleep, this.isAsleep ? undefined : battery)
    }
  }
}
