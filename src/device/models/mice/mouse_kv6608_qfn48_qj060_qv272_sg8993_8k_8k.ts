/*
 * Has thirty-two slots: the wheel keeps 12 to 15, number keys follow it.
 */
import type { MouseModel } from '../model'

export default {
  family: 'CommonMSCH585',
  buttons: `
    MLeft MRight MMiddle Dpi 10,5 MForward MBack 1 2 3 4 5 WheelUp WheelDown WheelLeft WheelRight 1 2 3 4 5 6 7 8 9 0
    Minus Equal 6 _ _ _
  `,
} satisfies MouseModel
