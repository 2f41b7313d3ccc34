import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  rows: `
    _
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Back Ins
    Tab Q W E R T Y U I O P LBr RBr Bksl Del
    Caps A S D F G H J K L Semi Quote Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh PgDn Up
    LCtl LWin LAlt _ _ _ Space _ RAlt Fn RCtl _ Left Down Right
  `,
  fn: `
    F1:1 F2:2 F3:3 F4:4 F5:5 F6:6 F7:7 F8:8 F9:9 F10:0 F11:Minus F12:Equal Back:10,2 Ins:PrSc LBr:13,1,1 RBr:13,1,2
    Bksl:13,5,1 A:10,5 S:10,5,1 H:10,33 PgUp:Home Z:14,0 X:14,0,1 C:14,0,2 V:14,0,5 B:14,0,6 N:10,27 M:10,12 PgDn:End
    Up:13,2,1 LWin:10,3 Space:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:LCtl+Up F4:@2A0 F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9',
} satisfies KeyboardModel
