import type { KeyboardModel } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  own: { COMMONCOLOR: [0xffffff, 0xff0000, 0xff7f00, 0xffff00, 0x00ff00, 0x00ffff, 0x0000ff, 0x8b00ff] },
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del Home PgUp PgDn Pause @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back NumLk NDiv NMul NSub @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl N7 N8 N9 NAdd
    Caps A S D F G H J K L Semi Quote Hash Enter N4 N5 N6
    LSh _ Z X C V B N M Comma Dot Slash RSh Up N1 N2 N3
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn _ Left Down Right N0 NDot NEnt
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    Home:13,5,1 PgUp:13,5 Pause:13,1 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 5:14,0,6 Back:10,9 A:10,5 S:10,5,1 Z:8,0,4
    X:8,0,4,1 C:8,0,4,2 Up:13,2,1 LWin:10,3 Space:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:RWin+LSh+4 F4:@29F F5:@E2 F6:@EA F7:@E9 F8:@B6 F9:@CD F10:@B5 F11:@221 F12:@223 LWin:_',
} satisfies KeyboardModel
