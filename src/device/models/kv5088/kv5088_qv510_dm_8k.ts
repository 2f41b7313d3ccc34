import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back
    Tab Q W E R T Y U I O P LBr RBr Bksl
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh
    LCtl _ LWin LAlt _ _ Space _ _ _ RAlt Fn Menu RCtl
  `,
  fn: `
    Esc:Grave 1:@70 2:@6F 3:@192 4:@194 5:@18A 6:@223 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 Tab:10,24 W:Up
    U:PrSc I:Ins O:Home P:PgUp Bksl:10,12 A:Left S:Down D:Right J:ScLk K:Del L:End Semi:PgDn LSh:10,10 Z:13,6 X:13,6,1
    C:13,6,2 V:13,6,128 N:10,5 M:10,5,1 Comma:13,3 Dot:13,2 Slash:13,5 RSh:13,5,1 LWin:10,3 Menu:13,1,3,1 RCtl:13,1
  `,
} satisfies KeyboardModel
