import type { KeyboardModel } from '../model'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ _ @EA 13,2,2
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del @E9 13,2,1
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp @E2 13,1
    Caps A S D F G H J K L Semi Quote _ Enter PgDn
    LSh _ Z X C V B N M Comma Dot Slash RSh Up
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn _ Left Down Right
  `,
  fn: `
    Esc:10,13 F1:@70 F2:@6F F3:LWin+Tab F4:10,25,1 F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 5:14,0,6 Minus:13,3,1 Equal:13,3,2 Del:10,12 Bksl:13,1 PgUp:13,5 PgDn:13,5,1
    LWin:10,3 RAlt:10,8
  `,
  mac: 'F3:LCtl+Up F4:@2A0 LWin:_',
} satisfies KeyboardModel
