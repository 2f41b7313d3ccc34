import type { KeyboardModel } from '../model'

export default {
  family: 'CommonKbYc500',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc Pause
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home Del
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp
    Caps A S D F G H J K L Semi Quote Hash Enter PgDn
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up End
    LCtl _ LWin LAlt _ _ Space _ _ RAlt RCtl Fn Left Down Right
  `,
  fn: `
    F1:@194 F2:@223 F3:@18A F4:@221 F5:@192 F6:@183 F7:@CD F8:@B6 F9:@B5 F10:@EA F11:@E9 F12:@E2 Back:10,8 Q:14,0
    W:14,0,1 E:14,0,2 R:14,0,5 T:14,0,6 O:ScLk P:Ins Bksl:13,1 A:10,5 S:10,5,1 Enter:10,12 Slash:13,5,1 RSh:10,2
    Up:13,2,1 LWin:10,3 RAlt:Menu Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
