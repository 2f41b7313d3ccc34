/*
 * Describes a whole keyboard with a number pad, its Fn layer and its Mac differences.
 */
import type { KeyboardModel } from '../model'

/**
 * Columns 16 to 19 hold the pad in an order that is not its usual shape: column 18 reads N4, N5,
 * N6, N1, N2, N3 downwards. Place numbers come from this order.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause @192 NMul N4 NEnt
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home @E2 NSub N5 N0
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp Del @EA N7 N6 NDot
    Caps A S D F G H J K L Semi Quote _ Enter End PgDn @E9 N8 N1
    LSh _ Z X C V B N M Comma Dot Slash _ RSh Up _ NumLk N9 N2
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn Menu RCtl Left Down Right NDiv NAdd N3
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:@194 F5:@221 F6:LWin+LSh+S F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    Ins:13,1 Home:13,8 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Del:13,5,1 Enter:10,8 LSh:13,8,3 Up:13,2,1 LWin:10,3
    Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up F4:@2A0 F5:LWin+Space F6:LWin+LSh+3 LWin:_',
} satisfies KeyboardModel
