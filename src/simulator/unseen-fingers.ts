import type { SimulatedMagneticKeyboard } from './magnetic-keyboard'

/** Milliseconds between two reports of a key that is under way, and between two looks whether one is asked for. */
const [PACE, IDLE_PACE] = [10, 500]
/** Reports on a key's way down, and on its way up. */
const WAY = 15

/**
 * Nobody can press the keys of a simulated keyboard. While a program asks how deep they are, it presses them itself, one
 * after another, all the way down and up.
 */
export function pressKeysOf(keyboard: SimulatedMagneticKeyboard): void {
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
