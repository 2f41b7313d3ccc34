import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back
    Tab Q W E R T Y U I O P LBr RBr Bksl
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh
    LCtl LWin LAlt _ _ _ _ Space _ RAlt Menu RCtl Fn
  `,
  fn: `
    c9r0:@B5 Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:Del Tab:13,5,1
    W:14,0,5 E:14,0 R:14,0,1 Y:PrSc U:ScLk I:Pause O:13,3,1 P:13,3,2 LBr:13,2,2 RBr:13,2,1 Bksl:13,1 A:@B6 S:@B5 D:@CD
    F:@EA G:@E9 H:Ins J:Home K:PgUp V:@E2 M:End Comma:PgDn Slash:Up LWin:10,3 c6r5:10,8 Space:10,2 RAlt:Left Menu:Down
    RCtl:Right
  `,
  mac: `
    c2r0:@70 c3r0:@6F c4r0:LCtl+Up c5r0:18,0,227,44 c8r0:@B6 c9r0:@CD c10r0:@B5 c11r0:@E2 c12r0:@EA c13r0:@E9 LWin:_
  `,
} satisfies KeyboardModel
