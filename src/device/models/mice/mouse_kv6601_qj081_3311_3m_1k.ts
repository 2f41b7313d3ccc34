/*
 * Swaps two usual slots: 10,5 sits in slot 5, Dpi in 6.
 */
import type { MouseModel } from '../model'

export default {
  family: 'CommonMsNRF54L',
  buttons: 'MLeft MRight MMiddle MForward MBack 10,5 Dpi _ _ _ _ _ WheelUp WheelDown WheelLeft WheelRight',
} satisfies MouseModel
