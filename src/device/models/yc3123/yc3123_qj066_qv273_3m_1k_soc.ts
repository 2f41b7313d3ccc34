/*
 * Describes a full-size keyboard with a number pad and one more column at its right edge.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 @E2 LCtl+P ScLk Pause NSub NAdd NEnt @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp NumLk NDiv NMul @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn N1 N2 N3 13,2,2
    Caps A S D F G H J K L Semi Quote _ Enter _ _ _ N4 N5 N6 13,2,1
    LSh _ Z X C V B N M Comma Dot Slash _ RSh _ Up _ N7 N8 N9 Left
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt RWin Fn RCtl Left Down Right _ N0 NDot Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:@221 F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Q:14,0
    W:14,0,1 E:14,0,2 R:14,0,5 LWin:10,3 Space:10,9
  `,
  mac: 'F3:@29F F4:@2A0 LWin:_',
} satisfies KeyboardModel
