/*
 * Describes a nineteen-column keyboard in full, without a macOS layer. The 19,1 and 19,1,1 keys in
 * the last column take slots 110 and 111.
 */
import type { KeyboardModel } from '../model'

/**
 * Tab and PgDn give the same two actions on the Fn layer.
 */
export default {
  family: 'Pan1086KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ Ins Del PgUp PgDn
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr Bksl N7 N8 N9 NAdd 19,1
    Caps A S D F G H J K L Semi Quote _ Enter N4 N5 N6 _ 19,1,1
    LSh _ Z X C V B N M Comma Dot Slash RSh Up N1 N2 N3 NEnt
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right N0 NDot
  `,
  fn: `
    Esc:10,2 F1:@183 F2:@EA F3:@E9 F4:@E2 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@18A F10:@223 F11:@194 F12:@192 Ins:13,1
    Del:13,5,1 PgUp:10,9 PgDn:19,1,1 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 5:14,0,6 Back:10,8 Tab:19,1 LBr:Home RBr:End
    Bksl:Pause Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
