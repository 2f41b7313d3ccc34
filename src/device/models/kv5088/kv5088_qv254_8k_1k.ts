/*
 * Standalone table with a numpad, which lists Bksl as well as Hash and IsoBksl, so both ANSI and
 * ISO keys have a place in it.
 */
import type { KeyboardModel } from '../model'

/**
 * The '_' after Up keeps N1, N2 and N3 in columns 15 to 17, under N4, N5 and N6, and the one
 * before Left keeps Down in column 13 under Up.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del PrSc ScLk Pause Home End
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp N7 N8 N9 NAdd
    Caps A S D F G H J K L Semi Quote Hash Enter PgDn N4 N5 N6
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up _ N1 N2 N3
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn _ Left Down Right _ N0 NDot NEnt
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    Grave:10,5,3 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 P:10,12 PgUp:13,1 PgDn:13,5,1 Up:13,2,1 N2:10,8 LWin:10,3
    Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
