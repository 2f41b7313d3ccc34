/*
 * Defines a full layout that other models build on, so a moved key or a changed Fn entry here
 * reaches them too.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _ _ _ _ _ _ _ _ _ _ _ _ _ _ _ @E9
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl Del @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    1:@194 2:@223 3:@221 4:@192 5:@183 6:@B6 7:@B5 8:@CD 9:@B7 0:@E2 Minus:@EA Equal:@E9 Back:10,12 Bksl:13,1 A:10,5
    S:10,5,1 Enter:13,5,1 Up:13,2,1 LCtl:10,13 LWin:10,3 Space:10,2 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '1:@70 2:@6F 3:@29F 4:@2A0 5:0,0,3 6:0,0,3 7:@B6 9:@B5 LWin:_',
} satisfies KeyboardModel
