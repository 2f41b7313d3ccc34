/*
 * Carries commands to a wired device and fetches its replies, both as HID feature reports. A
 * question is a send followed by a read, and nothing is read if sending failed. The caller gets
 * false or undefined when the device has no feature report.
 */
import { sleep } from '@/common/waiting'
import type { DeviceLink, LinkOwner } from './device-link'
import { featureReportOf } from './hid-transports'

/** A device on a cable has an interface of its own. It is always there and awake, and never polled. */
export class CableLink implements DeviceLink {
  readonly sendTime = 10
  readonly readTime = 10
  readonly refusals = 0

  constructor(private readonly owner: LinkOwner) {}

  async send(frame: Uint8Array, delay: number): Promise<boolean> {
    await this.owner.queue.rest(delay)
    const report = featureReportOf(this.owner.reports)
    return report ? this.owner.sendFeature(report.reportId, frame) : false
  }

  async read(delay: number): Promise<Uint8Array | undefined> {
    // Gives the device time to put its reply in place of the previous one.
    if (delay > 0) await sleep(delay)
    const report = featureReportOf(this.owner.reports)
    return report && this.owner.getFeature(report.reportId)
  }

  async ask(frame: Uint8Array, sendDelay: number, readDelay: number): Promise<Uint8Array | undefined> {
    return (await this.send(frame, sendDelay)) ? this.read(readDelay) : undefined
  }

  async isAwake(): Promise<boolean> {
    return true
  }

  /**
   * The rest is there for the interface alone: without polls there is nothing to start, hold or
   * end.
   */
  async checkStatus(): Promise<void> {}
  startPolls(): void {}
  stopPolls(): void {}
  holdPolls(): void {}
  releasePolls(): void {}
  hide(): void {}
  show(): void {}
  end(): void {}
}
