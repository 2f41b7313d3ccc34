/*
 * Describes a full-size keyboard with a number pad, where the order of tokens in rows sets each
 * key's place.
 */
import type { KeyboardModel } from '../model'

/**
 * RAlt stands at both c9r5 and c10r5, so its name alone fits two keys; no entry in fn or mac uses
 * it.
 */
export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause NSub NAdd NEnt
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp NumLk NDiv NMul
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn N7 N8 N9
    Caps A S D F G H J K L Semi Quote _ Enter _ _ _ N4 N5 N6
    LSh _ Z X C V B N M Comma Dot Slash _ RSh _ Up _ N1 N2 N3
    LCtl LWin LAlt _ _ _ Space _ _ RAlt RAlt Fn Menu RCtl Left Down Right _ N0 NDot
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Ins:13,1
    Home:13,5,1 RSh:13,2,1 Up:13,2,1 LWin:10,3 RCtl:13,2,2 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up+_ F4:@2A0 F5:@70 F6:@6F F:10,13 LWin:_',
} satisfies KeyboardModel
