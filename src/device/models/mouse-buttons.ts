/** The buttons of most mice, in the order of their slots. */
export const usualButtons =
  'MLeft MRight MMiddle MForward MBack Dpi 10,5 _ _ _ _ _ WheelUp WheelDown WheelLeft WheelRight'

export const buttonsWithoutLight =
  'MLeft MRight MMiddle MForward MBack Dpi _ _ _ _ _ _ WheelUp WheelDown WheelLeft WheelRight'

export const buttonsBackFirst =
  'MLeft MRight MMiddle MForward MBack 20,0,1 20,0,2 10,5 5,0,3 _ _ _ WheelUp WheelDown WheelLeft WheelRight'
