/*
 * Slots 5 and 6 both hold 10,5; no slot holds Dpi.
 */
import type { MouseModel } from '../model'

export default {
  family: 'CommonMSCH585',
  buttons: 'MLeft MRight MMiddle MForward MBack 10,5 10,5 _ _ _ _ _ WheelUp WheelDown WheelLeft WheelRight',
} satisfies MouseModel
