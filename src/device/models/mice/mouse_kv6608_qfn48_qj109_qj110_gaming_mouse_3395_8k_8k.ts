/*
 * Function keys fill slots 3 to 7, F8 coming before F7.
 */
import type { MouseModel } from '../model'

export default {
  family: 'CommonMSCH585',
  buttons: 'MLeft MRight MMiddle F8 F7 F9 F5 F6 10,5 Dpi 8,0,3 _ WheelUp WheelDown WheelLeft WheelRight',
} satisfies MouseModel
