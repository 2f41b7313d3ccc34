import { after, sleep } from '@/common/waiting'

/** Holds back a device's commands while its user works on the device itself, or while it needs a pause. */
export class VendorGate {
  isClosed = false
  private longest = 0
  private cancel = () => {}

  /** Closes for the time asked; of a burst of requests the longest counts, from the last one on. */
  close(milliseconds: number): void {
    this.isClosed = true
    this.longest = Math.max(this.longest, milliseconds)
    this.cancel()
    this.cancel = after(this.longest, () => this.open())
  }

  open(): void {
    this.cancel()
    this.isClosed = false
    this.longest = 0
  }

  async passed(isGone: () => boolean): Promise<void> {
    while (this.isClosed && !isGone()) await sleep(100)
  }
}
