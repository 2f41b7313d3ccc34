/*
 * Puts 10,5 in slot 5 and Dpi in 6, reversing usualButtons.
 */
import type { MouseModel } from '../model'

export default {
  family: 'CommonMs8KPan1080',
  buttons: 'MLeft MRight MMiddle MForward MBack 10,5 Dpi _ _ _ _ _ WheelUp WheelDown WheelLeft WheelRight',
} satisfies MouseModel
