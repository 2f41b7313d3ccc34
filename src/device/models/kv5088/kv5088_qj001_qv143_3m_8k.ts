/*
 * Defines a board with a number pad whose navigation keys sit in the top row, from Del at c13r0 to
 * PgDn at c17r0.
 */
import type { KeyboardModel } from '../model'

/**
 * The blanks at c12r3 and c1r4 hold the columns steady; they put Enter at c13r3 and Z at c2r4.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del Home End PgUp PgDn
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr Bksl N7 N8 N9 NAdd
    Caps A S D F G H J K L Semi Quote _ Enter N4 N5 N6
    LSh _ Z X C V B N M Comma Dot Slash RSh Up N1 N2 N3
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right N0 NDot NEnt
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:@192 F4:@223 F5:@183 F6:@B6 F7:@B5 F8:@CD F9:@B7 F10:@E2 F11:@EA F12:@E9 Del:13,5,1
    Home:ScLk End:Ins PgUp:PrSc PgDn:Pause Back:10,12 Tab:10,4 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Bksl:13,1 Up:13,2,1
    LWin:10,3 RAlt:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up F4:18,0,227,44 F5:LCtl+Down F6:LWin+Space F7:@B6 F9:@B5 LWin:_',
} satisfies KeyboardModel
