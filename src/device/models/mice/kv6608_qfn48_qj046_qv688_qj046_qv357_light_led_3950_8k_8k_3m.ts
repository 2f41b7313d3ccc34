/*
 * Pair takes slot 6, and five empty slots precede the wheel.
 */
import type { MouseModel } from '../model'

export default {
  family: 'CommonMSCH585',
  buttons: 'MLeft MRight MMiddle MForward MBack Dpi Pair _ _ _ _ _ WheelUp WheelDown WheelLeft WheelRight',
} satisfies MouseModel
