/*
 * Ten buttons and two empty slots put the wheel at slot 12.
 */
import type { MouseModel } from '../model'

export default {
  family: 'CommonMSCH585',
  buttons: 'MLeft MRight MMiddle MForward MBack 13,1 @194 LWin+D 10,5 Dpi _ _ WheelUp WheelDown WheelLeft WheelRight',
} satisfies MouseModel
