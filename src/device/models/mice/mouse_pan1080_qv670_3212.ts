/*
 * Slot 1 holds 10,5, no slot holds Dpi, and MRight comes in slot 6.
 */
import type { MouseModel } from '../model'

export default {
  family: 'CommonMsPan1080',
  buttons: `
    MLeft 10,5 LWin+LSh+F23 MMiddle MForward PrSc MRight MBack LWin+D MLeft MRight MRight WheelUp WheelDown WheelLeft
    WheelRight
  `,
} satisfies MouseModel
