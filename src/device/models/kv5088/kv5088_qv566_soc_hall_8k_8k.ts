import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins
    Tab Q W E R T Y U I O P LBr RBr Bksl Del
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 1:@70 2:@6F 3:@192 4:@194 5:@18A 6:@223 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 Back:10,8 Ins:10,24
    Tab:10,5,3 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:14,0,6 I:PrSc O:ScLk P:Pause Bksl:10,12 Del:13,1,3,1 PgUp:Home
    Z:13,6 X:13,6,1 C:13,6,2 V:13,6,128 M:Menu Slash:13,5 RSh:13,5,1 Up:13,2,1 PgDn:End LWin:10,3 Space:10,25
    RAlt:Menu RCtl:13,1 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
