/*
 * Describes a full-size keyboard with its plain layout in rows, its Fn layer in fn and the mac
 * entries that replace some of that layer.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Pan1086KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause @E2 _ NSub NAdd @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp NumLk NDiv NMul @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn N7 N8 N9 19,1
    Caps A S D F G H J K L Semi Quote Hash Enter _ _ _ N4 N5 N6 19,1,1
    LSh IsoBksl Z X C V B N M Comma Dot Slash _ RSh _ Up _ N1 N2 N3
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Menu RCtl Left Down Right N0 NDot NEnt
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:@223 F5:@194 F6:@221 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 @E2:10,14
    Minus:13,5,1,2 Equal:13,5,1 Tab:13,1 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:14,0,6 Bksl:10,9 Del:19,2 Hash:10,9
    Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up+_ F4:F11 F5:LWin+LSh+C F6:2,155 LWin:LAlt',
} satisfies KeyboardModel
