import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  rows: `
    _
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back PrSc Pause
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp Del
    Caps A S D F G H J K L Semi Quote Hash Enter PgDn Home
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up End
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Grave:10,2 1:@70 2:@6F 3:LWin+Tab 4:LWin+E 5:@18A 6:@223 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 Back:10,8
    PrSc:13,1 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 PgUp:13,5,1 PgDn:10,12 M:10,5,3 Up:13,2,1 LCtl:10,24 LWin:10,3
    Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '3:@29F 4:@2A0 5:13,2,2 6:13,2,1 LWin:LAlt',
} satisfies KeyboardModel
