import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _ _ _ _ _ F5 _ _ _ _ _ _ _ _ _ @E9 @E9
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back _ @EA @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl Del @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh Z X C V B N M Comma Dot Slash RSh _ Up PgDn
    LCtl LWin LAlt _ _ Space _ _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:13,1,3,1 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,9 Tab:10,16 Q:14,0
    W:14,0,1 E:14,0,2 R:14,0,5 T:14,0,6 U:8,0,3 I:Ins P:PrSc LBr:Home RBr:End Bksl:13,1 Del:19,2 Caps:10,17 F:10,19
    L:@223 Enter:13,5,1 PgUp:19,1 LSh:10,26 M:10,5,3 Slash:@192 RSh:@194 Up:13,2,1 PgDn:19,1,1 LCtl:13,1,3,13
    LWin:10,3 Space:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '1:@70 2:@6F 3:@29F 4:@2A0 5:13,2,2 6:13,2,1 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 LWin:_',
} satisfies KeyboardModel
