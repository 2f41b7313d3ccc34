import { tell } from '@/device/core/subjects'
import type { MacroRecord } from './macro-events'

export const MOST_LOOPS = 65535

/** Corrects a number of repetitions that no device can count. False when that was necessary. */
export function correctLoops(macro: MacroRecord): boolean {
  if (macro.type !== '循环次数' || (macro.loopTime >= 1 && macro.loopTime <= MOST_LOOPS)) return true
  const isTooLarge = macro.loopTime > MOST_LOOPS
  tell('error', isTooLarge ? '宏循环次数超过最大限值65535' : '宏循环次数不能小于1')
  macro.loopTime = isTooLarge ? MOST_LOOPS : 1
  return false
}
