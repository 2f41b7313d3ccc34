/*
 * Defines a full layout without arrow or paging keys, shared with a sibling model. PrSc and Pause
 * have no cell of their own and are reached on Fn, with F10 and F12.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del _ @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back _ @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl _ @E2
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash _ RSh
    LCtl LWin LAlt _ _ _ Space _ _ _ Fn RAlt Menu RCtl
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:@194 F4:@223 F5:@192 F6:@221 F7:@B6 F8:@CD F9:@B5 F10:PrSc F11:10,24 F12:Pause
    LBr:13,3,1 RBr:13,3,2 Bksl:10,23 A:10,5,1 S:10,5 Z:13,1 X:13,5,1 C:10,12 V:13,8 B:10,9 N:13,2,1 M:13,2,2 LWin:10,3
    RAlt:10,10
  `,
  mac: 'F3:LCtl+Up F4:@29F F5:@2A0 LWin:_',
} satisfies KeyboardModel
