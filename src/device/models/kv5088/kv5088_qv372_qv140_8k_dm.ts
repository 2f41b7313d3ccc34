import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Ins
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp
    Caps A S D F G H J K L Semi Quote Hash Enter PgDn
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up End
    LCtl _ LWin LAlt _ _ Space _ _ Fn RCtl _ Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    c16r0:10,2 c18r0:@70 c19r0:@6F c20r0:LWin+Tab Back:13,1 Del:13,5,1 P:PrSc LBr:ScLk RBr:Pause Semi:Ins Quote:End
    Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2 c18r5:10,3
  `,
} satisfies KeyboardModel
