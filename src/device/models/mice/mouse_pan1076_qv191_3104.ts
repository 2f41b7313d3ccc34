/*
 * Slot 6 holds 13,1 where the usual list has 10,5.
 */
import type { MouseModel } from '../model'

export default {
  family: 'CommonMsPan1080',
  buttons: 'MLeft MRight MMiddle MForward MBack Dpi 13,1 _ _ _ _ _ WheelUp WheelDown WheelLeft WheelRight',
} satisfies MouseModel
