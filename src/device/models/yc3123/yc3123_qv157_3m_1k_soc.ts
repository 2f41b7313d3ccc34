/*
 * Gives the full layout that the 1m and soc variants build on with small changes to fn.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc _ _ _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins _ _ @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl Del _ _ @E2
    Caps A S D F G H J K L Semi Quote Hash Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:@192 F4:@194 F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 PrSc:ScLk
    Grave:10,35 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Minus:13,8,1,2 Equal:13,8,1,1 Ins:10,12 Tab:10,5,3 P:Pause
    Del:13,1,3,1 Enter:13,8 PgUp:Home Z:13,6 X:13,6,1 C:13,6,2 V:13,6,128 M:Menu Slash:13,5 RSh:13,5,1 Up:13,2,1
    PgDn:End LWin:10,3 LAlt:10,8 Space:10,34 RAlt:13,8,3 RCtl:13,1 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:@29F F4:@2A0 F5:13,2,2 F6:13,2,1 LWin:_',
} satisfies KeyboardModel
