/*
 * Defines a board without a function row, reaching F1 to F12 through Fn, and adds its own list of
 * colourways.
 */
import type { TextKey } from '@/languages/strings'
import type { KeyboardModel } from '../model'

/**
 * Colourway names must be keys of the language strings: satisfies TextKey[] makes the type check
 * fail on an unknown name.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  own: { colourways: ['星耀白', '利刃银', '暮蝶粉'] satisfies TextKey[] },
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins
    Tab Q W E R T Y U I O P LBr RBr Bksl Del
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,12 Tab:8,0,3 Bksl:13,1
    Enter:13,5,1 Up:13,2,1 LCtl:10,5,3 LWin:10,3 Space:10,2 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
