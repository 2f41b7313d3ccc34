import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  own: { tellsLedPower: true },
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del @E9 19,1,1
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home @EA 19,1
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp 19,1,3
    Caps A S D F G H J K L Semi Quote _ Enter PgDn
    LSh _ Z X C V B N M Comma Dot Slash RSh Up @E2
    LCtl LWin LAlt _ _ _ Space _ _ Fn _ RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+D F4:LWin+Tab F5:LWin+Dot F6:PrSc F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Back:10,8 RBr:10,9 Bksl:13,1 PgUp:PrSc Enter:13,5,1 PgDn:End Z:13,8,1 X:13,8,2
    C:13,8 V:13,8,3 Up:13,2,1 @E2:10,14 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up+_ F4:10,28,2 F5:LCtl+LWin+Space F6:3+LSh+LWin LWin:_',
} satisfies KeyboardModel
