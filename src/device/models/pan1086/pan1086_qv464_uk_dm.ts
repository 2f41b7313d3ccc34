/*
 * Describes a keyboard without a function row in full. The lone "_" holds row 0: without it Esc
 * would move from slot 1 to 0.
 */
import type { KeyboardModel } from '../model'

/**
 * On macOS, Y:Y puts the plain key back over the Fn action ScLk.
 */
export default {
  family: 'Pan1086KeyboardProtocol',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back
    Tab Q W E R T Y U I O P LBr RBr
    Caps A S D F G H J K L Semi Quote Hash Enter
    LSh IsoBksl Z X C V B N M Comma Dot Slash _ RSh
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Menu RCtl
  `,
  fn: `
    Esc:Grave 1:@70 2:@6F 3:LWin+Tab 4:LWin+E 5:13,2,2 6:13,2,1 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 Back:10,2
    Tab:13,1 Y:ScLk U:Pause I:Ins O:Home P:PrSc LBr:13,3,1 RBr:13,3,2 A:10,5 S:10,5,1 J:13,6,6 K:End L:Del Semi:PgUp
    Quote:PgDn Hash:10,9 Slash:10,10 LCtl:10,19 LWin:10,3 RCtl:13,5,1
  `,
  mac: '3:@29F 4:@2A0 Y:Y U:U I:I O:O P:P K:K L:L Semi:Semi Quote:Quote',
} satisfies KeyboardModel
