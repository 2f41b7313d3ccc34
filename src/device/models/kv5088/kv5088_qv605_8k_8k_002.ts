import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del @192 @CD @E2 _ @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back PgUp NumLk NDiv NMul @B5 @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl PgDn N7 N8 N9 @B6
    Caps A S D F G H J K L Semi Quote _ Enter N4 N5 N6 NSub
    LSh _ Z X C V B N M Comma Dot Slash RSh Up N1 N2 N3 NAdd
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right N0 NDot NEnt
  `,
  fn: `
    Esc:13,1,3,1 F1:F1 F2:F2 F3:F3 F4:F4 F5:F5 F6:F6 F7:F7 F8:F8 F9:F9 F10:F10 F11:F11 F12:F12 Del:19,0 @192:19,2
    Grave:13,1,3,13 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 5:14,0,6 0:8,0,3 Back:10,9 PgUp:Home NumLk:10,17,1 Tab:10,16,1
    I:Ins P:PrSc Bksl:13,1 PgDn:End Caps:10,17 F:10,13 L:@223 Enter:13,5,1 NSub:19,4 LSh:14,3 M:10,5,3 Slash:@192
    RSh:@194 Up:13,2,1 NAdd:19,4,1 LWin:10,3 Space:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2 NEnt:0,0,1
  `,
  mac: 'F1:@70 F2:@6F F3:@29F F4:@2A0 F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 LWin:_',
} satisfies KeyboardModel
