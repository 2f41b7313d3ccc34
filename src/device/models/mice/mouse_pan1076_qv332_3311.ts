/*
 * The order differs from the usual list: MRight comes in slot 6.
 */
import type { MouseModel } from '../model'

export default {
  family: 'CommonMsPan1080',
  buttons: 'MLeft 10,5 MForward MMiddle 5,0,3 DpiDown MRight MBack DpiUp _ _ _ WheelUp WheelDown WheelLeft WheelRight',
} satisfies MouseModel
