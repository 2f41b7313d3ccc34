import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import type { ReceiverTarget } from '@/device/core/link-codes'
import { deviceOnlineSubject } from '@/device/core/subjects'
import type { CableLink } from './cable-link'
import type { DeviceLink } from './device-link'
import type { DongleLink } from './dongle-link'

/** A device behind a receiver, which carries its reports, and is polled once for all that are behind it. */
export class ReceiverLink implements DeviceLink {
  readonly sendTime = 10
  readonly readTime = 10
  private readonly target: ReceiverTarget

  constructor(
    private readonly receiver: DongleLink,
    private readonly deviceType: DeviceDescriptor,
  ) {
    this.target = deviceType.type === 'keyboard' ? 'keyboard' : 'mouse'
  }

  get refusals(): number {
    return this.receiver.refusals
  }

  send(frame: Uint8Array, delay: number): Promise<boolean> {
    return this.receiver.sendTo(this.target, frame, delay)
  }

  read(delay: number): Promise<Uint8Array | undefined> {
    return this.receiver.readFrom(this.target, delay)
  }

  async ask(frame: Uint8Array, sendDelay: number, readDelay: number): Promise<Uint8Array | undefined> {
    return (await this.send(frame, sendDelay)) ? this.read(readDelay) : undefined
  }

  async checkStatus(): Promise<void> {
    await this.receiver.instantlyCheckStatus()
  }

  isAwake(): Promise<boolean> {
    return this.receiver.isAwake(this.target)
  }

  startPolls(): void {
    this.receiver.___startLoopGet24GStatus()
  }

  stopPolls(): void {
    this.receiver.___stopLoopGet24GStatus()
  }

  holdPolls(): void {
    this.receiver.holdPolls(this)
  }

  releasePolls(): void {
    this.receiver.releasePolls(this)
  }

  hide(): void {
    const battery = this.receiver.markOffline(this.target)
    deviceOnlineSubject.next({ type: 'sleep', deviceType: this.deviceType, battery })
  }

  /** The receiver goes on for the other devices behind it. */
  end(): void {
    this.releasePolls()
  }
}

/** A receiver that is a device itself takes its own commands by cable, between the polls for what is behind it. */
export class ReceiverCableLink extends ReceiverLink {
  constructor(
    receiver: DongleLink,
    deviceType: DeviceDescriptor,
    private readonly cable: CableLink,
  ) {
    super(receiver, deviceType)
  }

  override get refusals(): number {
    return super.refusals + this.cable.refusals
  }

  override send(frame: Uint8Array, delay: number): Promise<boolean> {
    return this.cable.send(frame, delay)
  }

  override read(delay: number): Promise<Uint8Array | undefined> {
    return this.cable.read(delay)
  }

  override isAwake(): Promise<boolean> {
    return this.cable.isAwake()
  }

  override hide(): void {}
}
