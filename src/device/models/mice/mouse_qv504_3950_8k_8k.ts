/*
 * Slot 1 holds 5,0,3 and slot 4 holds 10,5; MRight is sixth.
 */
import type { MouseModel } from '../model'

export default {
  family: 'CommonMs8KPan1080',
  buttons: 'MLeft 5,0,3 MForward MMiddle 10,5 DpiDown MRight MBack DpiUp _ _ _ WheelUp WheelDown WheelLeft WheelRight',
} satisfies MouseModel
