/*
 * Defines a full layout with a number pad, which the qv299 variant extends in column 19.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ PrSc Home End _ _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del NumLk NDiv NMul NSub @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp N7 N8 N9 NAdd @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgDn N4 N5 N6
    LSh _ Z X C V B N M Comma Dot Slash RSh Up _ N1 N2 N3 NEnt
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn _ Left Down Right _ N0 NDot
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@223 F6:@18A F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    PrSc:Pause Home:Ins End:ScLk @EA:@EA 1:13,1 2:13,5,1 Minus:13,3,1 Equal:13,3,2 Back:10,8 Del:10,9 @E9:@E9 Q:14,0
    W:14,0,1 E:14,0,2 R:14,0,5 T:14,0,6 @E2:19,3 A:10,5 S:10,5,1 Up:13,2,1 LCtl:RCtl LWin:10,3 Left:13,5,0,2
    Down:13,2,2 Right:13,5,0,1
  `,
  mac: 'F3:@29F F4:@2A0 F5:LWin+T F6:LSh+LWin+5 Home:_ End:_ Del:_ LWin:_',
} satisfies KeyboardModel
