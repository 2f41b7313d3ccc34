import type { KeyboardModel } from '../model'

export default {
  family: 'CommonKbYc500',
  own: { MAXSPEED: 7, lightPause: 100 },
  rows: `
    _ _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 18,0 PrSc LWin+LAlt+M 13,1
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back 13,1 NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr _ Ins N8 N9 NAdd
    Caps A S D F G H J K L Semi Quote Bksl Enter PgUp N5 N6
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn N2 N3 NEnt
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right N0 NDot
  `,
  fn: `
    LWin+LAlt+M:LWin+H 13,1#2:10,12 Esc:Grave 1:@70 2:@6F 3:LWin+Tab 4:@221 5:@194 6:2,2 7:@B6 8:@CD 9:@B5 0:@E2
    Minus:@EA Equal:@E9 Back:Del 13,1:10,12 Tab:10,2 W:10,10 I:14,0 O:14,0,1 P:14,0,2 LBr:13,5,1 Ins:ScLk Enter:10,8
    PgUp:Home Z:13,6 X:13,6,1 C:13,6,2 V:13,6,3 B:13,6,4 Up:13,2,1 PgDn:End LWin:10,3 Left:13,3,1 Down:13,2,2
    Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
