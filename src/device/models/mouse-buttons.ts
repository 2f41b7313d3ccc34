/** The buttons of most mice, in the order of their slots. */
export const usualButtons =
  'MLeft MRight MMiddle MForward MBack Dpi 10,5 _ _ _ _ _ WheelUp WheelDown WheelLeft WheelRight'

export const buttonsWithoutLight =
  'MLeft MRight MMiddle MForward MBack Dpi _ _ _ _ _ _ WheelUp WheelDown WheelLeft WheelRight'

export const buttonsWithDpiPair =
  'MLeft MRight MMiddle MForward MBack DpiUp DpiDown 10,5 5,0,3 _ _ _ WheelUp WheelDown WheelLeft WheelRight'
