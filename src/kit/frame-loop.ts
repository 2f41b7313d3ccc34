import { stateChangedSubject } from '@/device/core/subjects'

/** The browser's frames and timers; tests hand in their own. */
export interface FrameClock {
  now(): number
  requestFrame(callback: () => void): number
  cancelFrame(handle: number): void
  setTimer(callback: () => void, milliseconds: number): number
  clearTimer(handle: number): void
}

export const browserClock: FrameClock = {
  now: () => performance.now(),
  requestFrame: callback => requestAnimationFrame(callback),
  cancelFrame: handle => cancelAnimationFrame(handle),
  setTimer: (callback, milliseconds) => window.setTimeout(callback, milliseconds),
  clearTimer: handle => window.clearTimeout(handle),
}

type Listener = () => void

/**
 * Paces every redraw of the application. The pages read plain store fields, so something must tell them to look
 * again: handled input asks for the next frame, everything else wakes the loop, which then redraws at the current
 * rate. When nothing asks, nothing runs.
 */
export class FrameLoop {
  /** Redraws so far; what hosts compare to know that they are due. */
  ticks = 0
  /** Redraws so far at full rate, for hosts that never slow down. */
  frames = 0

  private readonly paced = new Set<Listener>()
  private readonly forced = new Set<Listener>()
  private frame = 0
  private liveFrame = 0
  private timer = 0
  private lastTick = -Infinity

  /** `slow` tells whether the loop may redraw only once a second. */
  constructor(
    private readonly clock: FrameClock,
    private readonly slow: () => boolean,
  ) {}

  subscribe(listener: Listener, force = false): () => void {
    const listeners = force ? this.forced : this.paced
    listeners.add(listener)
    return () => listeners.delete(listener)
  }

  /** State has changed without input: redraw in the next frame that the rate allows. */
  wake(): void {
    if (this.frame) return
    const wait = this.slow() ? this.lastTick + 1000 - this.clock.now() : 0
    if (wait <= 0) return this.redrawNow()
    this.wakeLive()
    this.timer ||= this.clock.setTimer(() => this.redrawNow(), wait)
  }

  /** Redraws only the hosts that never slow down. */
  wakeLive(): void {
    if (!this.forced.size || this.frame || this.liveFrame) return
    this.liveFrame = this.clock.requestFrame(() => {
      this.liveFrame = 0
      this.draw(this.forced)
    })
  }

  /** Handled input: redraw in the next frame, whatever the rate, so that a drag stays smooth. */
  redrawNow(): void {
    this.cancel()
    this.frame = this.clock.requestFrame(() => this.drawAll())
  }

  /** For a press: drawn before its frame begins, it leaves that frame little to do. */
  redrawAtOnce(): void {
    this.cancel()
    this.drawAll()
  }

  private cancel(): void {
    this.clock.clearTimer(this.timer)
    this.timer = 0
    this.clock.cancelFrame(this.frame)
    this.clock.cancelFrame(this.liveFrame)
    this.frame = this.liveFrame = 0
  }

  private drawAll(): void {
    this.frame = 0
    this.lastTick = this.clock.now()
    this.ticks++
    this.draw(this.forced, this.paced)
  }

  private draw(...groups: Set<Listener>[]): void {
    this.frames++
    for (const listeners of groups) for (const listener of listeners) listener()
  }
}

const pressEvents = ['pointerdown', 'click']
const inputEvents = [...pressEvents, 'pointerup', 'keydown', 'keyup', 'wheel', 'input', 'change', 'resize']

/** Lets handled input, devices and tasks wake the loop; answers the operation that undoes it. */
export function connectFrameLoop(loop: FrameLoop, page: Window): () => void {
  const redraw = () => loop.redrawNow()
  const wakes = { soon: () => loop.wake(), 'at once': redraw, live: () => loop.wakeLive() }
  const wake = (when: keyof typeof wakes) => wakes[when]()
  const redrawAtOnce = () => loop.redrawAtOnce()
  // What was typed counts from here on, also for the press that left the field.
  const leaveField = ({ target }: Event) => target instanceof HTMLInputElement && redrawAtOnce()
  for (const type of inputEvents) page.addEventListener(type, redraw, { capture: true, passive: true })
  // These come after all handlers, unless one stops the event: then there is still the redraw above.
  for (const type of pressEvents) page.addEventListener(type, redrawAtOnce, { passive: true })
  page.addEventListener('focusout', leaveField, { passive: true })
  stateChangedSubject.subscribe(wake)
  return () => {
    for (const type of inputEvents) page.removeEventListener(type, redraw, { capture: true })
    for (const type of pressEvents) page.removeEventListener(type, redrawAtOnce)
    page.removeEventListener('focusout', leaveField)
    stateChangedSubject.unsubscribe(wake)
  }
}
