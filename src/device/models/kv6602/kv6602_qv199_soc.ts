import type { KeyboardModel } from '../model'
import { orangePalette } from '../own-values'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8, COMMONCOLOR: orangePalette },
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause @192 @E2 @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp NumLk NDiv @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn NMul NSub NAdd
    Caps A S D F G H J K L Semi Quote _ Enter N4 N5 N6 N7 N8 N9
    LSh _ Z X C V B N M Comma Dot Slash _ RSh _ Up _ N1 N2 N3
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt RWin Fn RCtl Left Down Right N0 NDot NEnt
  `,
  fn: `
    F1:@194 F2:@18A F3:@221 F4:@223 F5:@183 F6:@CD F7:@B6 F8:@B5 F9:8,0,4 F10:8,0,4,1 F11:8,0,4,2 F12:8,0,4,3
    Minus:13,3,1 Equal:13,3,2 Ins:13,1,4 Home:13,1,5 PgUp:13,1,6 W:10,10 E:14,0 R:14,0,1 T:14,0,2 Y:14,0,5 U:14,0,6
    Bksl:13,5,1 Del:13,1,7 End:13,1,8 PgDn:13,1,9 L:10,12 C:@192 M:@E2 Comma:@EA Dot:@E9 Up:13,2,1 LWin:10,3
    Space:10,8 RCtl:10,23 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: `
    F1:@70 F2:@6F F3:LCtl+Up F4:LAlt+Space F5:LCtl+Down+_ F6:LWin+Space F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 LWin:_
  `,
} satisfies KeyboardModel
