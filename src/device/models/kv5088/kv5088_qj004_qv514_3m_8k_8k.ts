/*
 * Defines a board with a number pad and a column of coded keys, as slots in a grid.
 */
import type { KeyboardModel } from '../model'

/**
 * Number pad keys do not follow their usual order: N6 is at c18r0 and N9 at c17r4. Sorting them
 * would change each key's position, which variants depend on.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ PrSc ScLk @192 NDiv N6 N1
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home @EA NumLk N5 N2
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End @E9 N7 N4 N3
    Caps A S D F G H J K L Semi Quote _ Enter Pause PgUp @E2 N8 NEnt
    LSh _ Z X C V B N M Comma Dot Slash RSh _ Up PgDn NSub N9 NDot
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn Menu RCtl Left Down Right NMul NAdd N0
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:@192 F4:@194 F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Grave:10,5,3
    1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Back:10,8 Ins:13,1 Home:10,12 Del:13,5,1 End:13,1,3,1 Pause:13,8 PgUp:13,8,1,1
    Z:13,6 X:13,6,1 C:13,6,2 V:13,6,128 Up:13,2,1 PgDn:13,8,1,2 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up F4:@2A0 F5:13,2,2 F6:13,2,1 LWin:_',
} satisfies KeyboardModel
