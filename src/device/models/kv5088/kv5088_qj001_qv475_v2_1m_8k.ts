/*
 * Defines a board with F1 to F12 above the number row, which has Esc where Grave would be, so
 * Fn+Esc gives Grave.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home
    Tab Q W E R T Y U I O P LBr RBr Bksl Del
    Caps A S D F G H J K L Semi Quote Hash Enter PgUp
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Left Down Right
  `,
  fn: `
    Esc:Grave 1:@70 2:@6F 3:@192 4:@223 5:@183 6:@B6 7:@B5 8:@CD 9:@B7 0:@E2 Minus:@EA Equal:@E9 Back:10,12 Tab:10,4
    Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Bksl:13,1 Del:Ins Caps:10,2 A:10,5 S:10,5,1 Enter:13,5,1 PgUp:End RSh:10,13
    Up:13,2,1 LWin:10,3 RAlt:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: `
    F1:@70 F2:@6F F3:@192 F4:@223 F5:@183 F6:@B6 F7:@B5 F8:@CD F9:@B7 F10:@E2 F11:@EA F12:@E9 3:LCtl+Up 4:18,0,226,44
    5:LCtl+Down 6:LWin+Space 7:@B6 9:@B5 LWin:_
  `,
} satisfies KeyboardModel
