import { clamp } from '@/common/clamp'
import { SimulatedNrf54lMouse } from './ch585-mouse'
import { SimulatedMagneticKeyboard } from './magnetic-keyboard'
import type { SimulatedDevice } from './simulated-device'

/** Milliseconds between two reports of a key that is under way, and between two looks whether one is asked for. */
const [PACE, IDLE_PACE] = [10, 500]
/** Reports on a key's way down, and on its way up. */
const WAY = 15

/**
 * Nobody can press the keys of a simulated keyboard. While a program asks how deep they are, it presses them itself, one
 * after another, all the way down and up.
 */
function pressKeysOf(keyboard: SimulatedMagneticKeyboard): void {
  const { slots } = keyboard
  let [slot, step, arrived, due] = [0, 0, 0, 0]
  const press = () => {
    keyboard.sink(slots[slot], 1 - Math.abs(1 - step / WAY))
    if (step < WAY) arrived = keyboard.log.length
    // A calibration sees the keys that are down when it looks, and has begun its present look too early.
    if (step === WAY && keyboard.isCalibrating && keyboard.log.length < arrived + 2 * keyboard.reading) return
    step = (step + 1) % (2 * WAY + 1)
    if (step === 0) slot = (slot + 1) % slots.length
  }
  const next = () => {
    const { isMeasuring } = keyboard
    if (isMeasuring) press()
    else slot = step = 0
    due = Math.max(due, performance.now()) + (isMeasuring ? PACE : IDLE_PACE)
    setTimeout(next, due - performance.now())
  }
  next()
}

/** Milliseconds that a mouse's buttons are pressed by themselves after their user has begun to test them. */
const TEST_TIME = 10_000
/** Milliseconds between two looks at the buttons. */
const BUTTON_PACE = 30
/** Milliseconds of a press: on the way down and up again, at the bottom, and all of it with the rest after it. */
const [BUTTON_WAY, HELD, PRESS] = [700, 700, 2700]
/** Milliseconds that the right button is behind the left one. */
const LAG = 400
const FULL_TRAVEL = 9

function travelAt(time: number): number {
  const since = time % PRESS
  const way = Math.min(since, 2 * BUTTON_WAY + HELD - since) / BUTTON_WAY
  return Math.round(FULL_TRAVEL * clamp(way, 0, 1))
}

/** Presses the magnetic buttons of a mouse while it is calibrated, and for a while after their test was switched on. */
function pressButtonsOf(mouse: SimulatedNrf54lMouse): void {
  let begun: number | undefined
  const next = () => {
    const now = performance.now()
    const { calibration, testedSince } = mouse
    const isWanted = calibration ? calibration === 'bottom' : now - testedSince < TEST_TIME
    begun = isWanted ? (begun ?? now) : undefined
    const time = begun === undefined ? 0 : now - begun
    mouse.travel = { left: travelAt(time), right: travelAt(Math.max(0, time - LAG)) }
    setTimeout(next, isWanted ? BUTTON_PACE : IDLE_PACE)
  }
  next()
}

/** For devices that are plugged in where nobody can touch them. */
export function pressByItself(device: SimulatedDevice): void {
  if (device instanceof SimulatedMagneticKeyboard) pressKeysOf(device)
  if (device instanceof SimulatedNrf54lMouse) pressButtonsOf(device)
}
