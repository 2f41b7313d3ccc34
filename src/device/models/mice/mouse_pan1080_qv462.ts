/*
 * Slot 5 holds 10,3, which moves Dpi on to slot 6.
 */
import type { MouseModel } from '../model'

export default {
  family: 'CommonMsPan1080',
  buttons: 'MLeft MRight MMiddle MForward MBack 10,3 Dpi _ _ _ _ _ WheelUp WheelDown WheelLeft WheelRight',
} satisfies MouseModel
