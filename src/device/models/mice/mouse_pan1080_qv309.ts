/*
 * MBack comes before MForward here, and slot 6 holds 10,3.
 */
import type { MouseModel } from '../model'

export default {
  family: 'CommonMsPan1080',
  buttons: 'MLeft MRight MMiddle MBack MForward Dpi 10,3 _ _ _ _ _ WheelUp WheelDown WheelLeft WheelRight',
} satisfies MouseModel
