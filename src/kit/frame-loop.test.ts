/*
 * Runs a FrameLoop against a clock that moves only when a test lets time pass. One listener counts
 * the paced redraws and another the forced ones, while a flag stands in for the busy device. Each
 * test wakes the loop, passes some time and compares the two counts.
 */
import { beforeEach, expect, it } from 'vitest'
import { type FrameClock, FrameLoop } from './frame-loop'

/** Sixty frames a second and timers that run when time is let by. */
class TestClock implements FrameClock {
  time = 0
  private last = 0
  private readonly due = new Map<number, { at: number; run: () => void }>()

  now = () => this.time
  requestFrame = (run: () => void) => this.setTimer(run, 16)
  cancelFrame = (handle: number) => this.clearTimer(handle)
  clearTimer = (handle: number) => void this.due.delete(handle)
  setTimer = (run: () => void, wait: number) => {
    // Handles count from 1, since the loop takes 0 to mean that nothing is pending.
    this.due.set(++this.last, { at: this.time + wait, run })
    return this.last
  }

  get isIdle() {
    return this.due.size === 0
  }

  pass(milliseconds: number): void {
    // The end itself is not reached: what is due then runs in the next pass.
    for (const end = this.time + milliseconds; this.time < end; this.time++) {
      for (const [handle, { at, run }] of this.due) {
        if (at > this.time) continue
        this.due.delete(handle)
        run()
      }
    }
  }
}

let clock: TestClock
let slow: boolean
let loop: FrameLoop
let drawn: number
let forced: number

beforeEach(() => {
  clock = new TestClock()
  slow = false
  loop = new FrameLoop(clock, () => slow)
  drawn = forced = 0
  loop.subscribe(() => drawn++)
  loop.subscribe(() => forced++, true)
})

it('redraws once for all that changes within a frame, then sleeps', () => {
  loop.wake()
  loop.wake()
  clock.pass(1000)
  expect(drawn).toBe(1)
  expect(clock.isIdle).toBe(true)
})

it('redraws once a second while a device is busy, but for input at once', () => {
  loop.wake()
  clock.pass(100)
  slow = true
  // The first redraw came at 16, so the next is due at 1016, and these wakes end at 1000.
  for (let i = 0; i < 90; i++) {
    loop.wake()
    clock.pass(10)
  }
  expect(drawn).toBe(1)
  expect(forced).toBeGreaterThan(30)
  loop.redrawNow()
  clock.pass(20)
  expect(drawn).toBe(2)
})

it('never drops a change that came while it waited', () => {
  loop.wake()
  clock.pass(100)
  slow = true
  loop.wake()
  // The timer fires at 1016 and asks for a frame, which comes at 1032.
  clock.pass(1100)
  expect(drawn).toBe(2)
  expect(clock.isIdle).toBe(true)
})

it('lets figures that stream in redraw only what never slows down', () => {
  for (let i = 0; i < 90; i++) {
    loop.wakeLive()
    clock.pass(10)
  }
  expect(drawn).toBe(0)
  expect(forced).toBeGreaterThan(30)
  loop.wakeLive()
  loop.wake()
  clock.pass(20)
  expect(drawn).toBe(1)
})
