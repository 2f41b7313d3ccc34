import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Ins @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp
    Caps A S D F G H J K L Semi Quote _ Enter PgDn
    LSh _ Z X C V B N M Comma Dot Slash RSh Up @E2
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Left Down Right
  `,
  fn: `
    Esc:10,2 F1:LWin+E F2:@223 F3:LWin+Tab F4:@194 F5:@221 F6:LWin+LSh+S F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    Back:10,9 Del:13,5,1 @EA:13,8 c16r1:13,1,6 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 U:PrSc I:ScLk O:Pause Bksl:13,1
    c15r2:13,8,3 c16r2:13,1,9 J:Home K:Ins L:End Enter:10,8 Z:8,0,4,1 X:8,0,4,2 C:8,0,4,3 M:@E2 Up:13,2,1 LWin:10,3
    Space:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'c1r0:14,0 F3:@29F F4:@2A0 F5:0,0,3 F6:LWin+LSh+4 LWin:_',
} satisfies KeyboardModel
