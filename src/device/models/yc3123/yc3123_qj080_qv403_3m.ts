import type { KeyboardModel } from '../model'

/**
 * c9r5 in fn is the blank just before RAlt: LAlt is column 2, Space 6 and RAlt 10. A place that
 * rows leaves blank can thus still carry a fn code.
 */
export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause _ _ _ _ @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp NumLk NDiv NMul @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn N7 N8 N9 @E2
    Caps A S D F G H J K L Semi Quote Hash Enter _ _ N4 N5 N6 NSub
    LSh _ Z X C V B N M Comma Dot Slash _ RSh _ Up N1 N2 N3 NAdd
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Menu RCtl Left Down Right N0 NDot NEnt
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:@221 F5:LWin+H F6:LWin+LSh+S F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    1:14,0 2:14,0,1 3:14,0,5 Back:10,8 Q:10,11 Bksl:13,1 Del:10,9 A:10,5 S:10,5,1 Enter:13,5,1 Z:13,6 X:13,6,1
    C:13,6,2 Up:13,2,1 LWin:10,3 c9r5:13,6,128 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up F5:18,0,227,44 F6:LWin+LSh+4 F:10,13 LWin:_',
} satisfies KeyboardModel
