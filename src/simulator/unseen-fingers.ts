import type { SimulatedMagneticKeyboard } from './magnetic-keyboard'

/** Reports to the second while a key is under way. */
const RATE = 100
const IDLE_PAUSE = 500
/** A key's way down, its rest at the bottom and its way up, in reports. */
const [WAY, REST] = [15, 25]

/**
 * Nobody can press the keys of a simulated keyboard. While a program asks how deep they are, it presses them itself, one
 * after another, all the way down and up.
 */
export function pressKeysOf(keyboard: SimulatedMagneticKeyboard): void {
  const { slots } = keyboard
  const stroke = 2 * WAY + REST
  let step = 0
  const next = () => {
    const { isMeasuring } = keyboard
    if (isMeasuring) {
      const at = step % stroke
      keyboard.sink(slots[Math.floor(step / stroke) % slots.length], Math.min(at, stroke - 1 - at, WAY) / WAY)
      step++
    } else step = 0
    setTimeout(next, isMeasuring ? 1000 / RATE : IDLE_PAUSE)
  }
  next()
}
