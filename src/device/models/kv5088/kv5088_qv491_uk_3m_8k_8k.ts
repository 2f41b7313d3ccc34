import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _ _ _ _ _ _ _ _ _ _ _ _ _ _ _ _ @E9 19,3,1
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back _ _ @EA 19,3,2
    Tab Q W E R T Y U I O P LBr RBr _ _ _ @E2 19,3,3
    Caps A S D F G H J K L Semi Quote Hash Enter _ PgUp
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh _ Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:Del Tab:10,5,3 Q:14,0
    W:14,0,1 E:14,0,2 R:14,0,5 I:PrSc O:ScLk P:Pause RBr:13,1,3,1 c13r2:10,12 Caps:10,32 J:Ins c14r3:End PgUp:Home
    LSh:10,33 Z:13,6 X:13,6,1 C:13,6,2 V:13,6,128 M:Menu Slash:13,5 RSh:13,5,1 Up:13,2,1 PgDn:End LWin:10,3 LAlt:10,8
    Space:10,25 RCtl:13,1 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '1:@70 2:@6F 3:LCtl+Up 4:@2A0 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 LWin:_',
} satisfies KeyboardModel
