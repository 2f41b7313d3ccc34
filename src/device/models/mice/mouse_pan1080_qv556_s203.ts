/*
 * Dpi is in slot 1; MLeft returns in 9, MRight in 10 and 11.
 */
import type { MouseModel } from '../model'

export default {
  family: 'CommonMsPan1080',
  buttons: `
    MLeft Dpi LWin+LSh+F23 MMiddle MForward PrSc MRight MBack LWin+D MLeft MRight MRight WheelUp WheelDown WheelLeft
    WheelRight
  `,
} satisfies MouseModel
