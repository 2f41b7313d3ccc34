import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del @192 NSub NAdd NEnt @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back End NumLk NDiv NMul @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp N7 N8 N9
    Caps A S D F G H J K L Semi Quote _ Enter PgDn N4 N5 N6
    LSh _ Z X C V B N M Comma Dot Slash RSh @E2 Up N1 N2 N3
    LCtl LWin LAlt _ _ _ Space _ _ _ _ Fn RCtl Left Down Right N0 NDot
  `,
  fn: `
    Esc:13,1,3,1 Del:19,0 @192:19,2 NSub:19,4,1 NAdd:19,4 NEnt:0,0,1 Grave:13,1,3,13 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5
    5:14,0,6 Back:10,12 NumLk:10,17,1 I:Ins P:PrSc Bksl:13,1 Caps:10,17 L:@223 Enter:13,5,1 RSh:@194 Up:13,2,1
    LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:@29F F4:@2A0 F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 LWin:_',
} satisfies KeyboardModel
