import type { MouseModel } from '../model'

export default {
  family: 'CommonMsPan1080',
  buttons: 'MLeft 10,5 MForward MMiddle 5,0,3 20,0,2 MRight MBack 20,0,1 _ _ _ WheelUp WheelDown WheelLeft WheelRight',
} satisfies MouseModel
