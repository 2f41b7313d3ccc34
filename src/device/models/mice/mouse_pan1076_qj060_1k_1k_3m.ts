/*
 * MRight fills slots 6, 10 and 11, so the wheel starts at 12.
 */
import type { MouseModel } from '../model'

export default {
  family: 'CommonMsPan1080',
  buttons: `
    MLeft 10,5 LCtl+C MMiddle MForward LCtl+V MRight MBack LCtl+X Dpi MRight MRight WheelUp WheelDown WheelLeft
    WheelRight
  `,
} satisfies MouseModel
