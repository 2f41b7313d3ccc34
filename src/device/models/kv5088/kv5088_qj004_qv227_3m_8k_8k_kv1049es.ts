import type { KeyboardModel } from '../model'

/**
 * Row 0 leaves c13 blank, so its Fn entry is written c13r0. A variant that puts a key there
 * inherits ScLk unless it clears it by the new legend.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ _ _ @E9 19,3,1
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins _ @EA 19,3,2
    Tab Q W E R T Y U I O P LBr RBr Bksl Del _ @E2 19,3,3
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:@192 F4:@194 F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 c13r0:ScLk
    Grave:10,5,3 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Back:10,8 I:PrSc O:ScLk P:Pause Del:13,1,3,1 Semi:13,6,2 PgUp:Home
    Z:13,6 X:13,6,1 C:13,6,2 V:13,6,128 M:Menu Slash:13,5 RSh:13,5,1 Up:13,2,1 PgDn:End LWin:10,3 Space:10,25
    RCtl:13,1 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up F4:@2A0 F5:F5 F6:F6 LWin:_',
} satisfies KeyboardModel
