/*
 * Links for devices that are reached through a wireless receiver. ReceiverLink passes its requests
 * on to a shared DongleLink and adds the target, which says whether the keyboard or the mouse
 * behind the receiver is meant. ReceiverCableLink inherits the handling of the polls, but sends
 * commands, reads answers and checks for waking through a CableLink of its own. Since the dongle
 * is shared, a link that ends gives back just its own hold on the polls.
 */
import type { ReceiverTarget } from '@/device/core/link-codes'
import { deviceOnlineSubject } from '@/device/core/subjects'
import { CableLink } from './cable-link'
import type { DeviceLink, LinkOwner } from './device-link'
import type { DongleLink } from './dongle-link'
import type { LateAnswers } from './late-answers'

/** A device behind a receiver, which carries its reports, and is polled once for all that are behind it. */
export class ReceiverLink implements DeviceLink {
  readonly sendTime = 10
  readonly readTime = 10
  private readonly target: ReceiverTarget

  constructor(
    protected readonly owner: LinkOwner,
    private readonly dongle: DongleLink,
  ) {
    // Whatever type is not 'keyboard' is addressed as the mouse.
    this.target = owner.deviceType.type === 'keyboard' ? 'keyboard' : 'mouse'
  }

  get refusals(): number {
    return this.dongle.refusals
  }

  get lateAnswers(): LateAnswers | undefined {
    return this.dongle.lateAnswers[this.target]
  }

  send(frame: Uint8Array, delay: number): Promise<boolean> {
    return this.dongle.sendTo(this.target, frame, delay)
  }

  read(delay: number): Promise<Uint8Array | undefined> {
    return this.dongle.readFrom(this.target, delay)
  }

  ask(frame: Uint8Array, sendDelay: number, readDelay: number): Promise<Uint8Array | undefined> {
    return this.dongle.ask(this.target, frame, sendDelay, readDelay)
  }

  async checkStatus(): Promise<void> {
    await this.dongle.instantlyCheckStatus()
  }

  isAwake(): Promise<boolean> {
    return this.dongle.isAwake(this.target)
  }

  startPolls(): void {
    this.dongle.___startLoopGet24GStatus()
  }

  stopPolls(): void {
    this.dongle.___stopLoopGet24GStatus()
  }

  holdPolls(): void {
    // The link names itself as the holder, and releasePolls hands over the same object, so one
    // link's hold can be told from another's.
    this.dongle.holdPolls(this)
  }

  releasePolls(): void {
    this.dongle.releasePolls(this)
  }

  hide(): void {
    // Marking the target offline also yields the battery value that goes out with the sleep event,
    // so it has to come first.
    const battery = this.dongle.markOffline(this.target)
    deviceOnlineSubject.next({ type: 'sleep', deviceType: this.owner.deviceType, battery })
  }

  show(): void {
    this.dongle.heed(this.target)
  }

  /** The receiver goes on for the other devices behind it. */
  end(): void {
    this.releasePolls()
  }
}

/** A receiver that is a device itself takes its own commands by cable, between the polls for what is behind it. */
export class ReceiverCableLink extends ReceiverLink {
  /**
   * Field initialisers of a subclass run after super(), so owner is already set when the cable
   * link takes it.
   */
  private readonly cable = new CableLink(this.owner)

  override get lateAnswers(): undefined {
    return undefined
  }

  override send(frame: Uint8Array, delay: number): Promise<boolean> {
    return this.cable.send(frame, delay)
  }

  override read(delay: number): Promise<Uint8Array | undefined> {
    return this.cable.read(delay)
  }

  override ask(frame: Uint8Array, sendDelay: number, readDelay: number): Promise<Uint8Array | undefined> {
    return this.cable.ask(frame, sendDelay, readDelay)
  }

  override isAwake(): Promise<boolean> {
    return this.cable.isAwake()
  }

  /**
   * Empty on purpose of the override: the inherited version would mark the target offline at the
   * dongle and announce a sleep.
   */
  override hide(): void {}
  override show(): void {}
}
