import { after } from '@/common/waiting'

/** What is dragged, scrolled or typed counts as decided once it rests this long, in milliseconds. */
export const REST = 150

/** What decides something. A press doesn't yet: a drag may follow it. */
const decisions = ['pointerup', 'click']
const steps = ['pointerdown', 'wheel', 'keydown', 'input']

/** Paces the session loop: regular passes, one at once after a click, and one as soon as a drag rests. */
export class PassTimer {
  /** Ends the wait; nothing while a pass runs. */
  private begin?: () => void
  private cancel = () => {}
  private due = 0
  private restsAt = 0
  /** Asked for during a pass, which may have left behind what it is for. */
  isWanted = false

  constructor(private readonly now: () => number = () => performance.now()) {}

  get isWaiting(): boolean {
    return this.begin !== undefined
  }

  wait(period: number): Promise<void> {
    return new Promise(done => {
      this.begin = done
      this.due = this.now() + (this.isWanted ? 0 : period)
      this.isWanted = false
      this.schedule()
    })
  }

  /** A decision: the next pass begins at once, or after a delay, unless the regular one comes first. */
  hurry(delay = 0): void {
    if (!delay) this.restsAt = 0
    if (!this.begin) return void (this.isWanted = true)
    if (!delay) return this.end()
    this.due = Math.min(this.due, this.now() + delay)
    this.schedule()
  }

  /** A step of something that goes on: the next pass begins when no other one follows, the regular one too. */
  private step(): void {
    this.restsAt = this.now() + REST
    this.hurry(REST)
  }

  followInput(page: EventTarget): void {
    const listen = (types: string[], callback: (event: Event) => void, capture = true) => {
      for (const type of types) page.addEventListener(type, callback, { capture, passive: true })
    }
    // After all handlers, and before the page is drawn, which takes as long as the device's first pause.
    listen(decisions, () => this.hurry(), false)
    // Some handlers stop the event, and others end a little later.
    listen(decisions, () => after(0, () => this.hurry()))
    listen(steps, () => this.step())
    listen(['pointermove'], event => (event as PointerEvent).buttons && this.step())
  }

  private schedule(): void {
    this.cancel()
    const left = () => Math.max(this.due, this.restsAt) - this.now()
    this.cancel = after(Math.max(left(), 0), () => (left() > 0 ? this.schedule() : this.end()))
  }

  private end(): void {
    this.cancel()
    this.begin?.()
    this.begin = undefined
  }
}
