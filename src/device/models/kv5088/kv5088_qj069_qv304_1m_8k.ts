/*
 * Defines a full layout with Fn entries and no mac ones, and carries constants of its own.
 * COMMONCOLOR has nine entries; white appears twice, and black comes last.
 */
import type { KeyboardModel } from '../model'

/**
 * The blank at c13r0 keeps PrSc, ScLk and Pause above Ins, Home and PgUp, and the one before Up
 * puts it above Down in column 14.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  own: {
    DAZZLE: 7,
    NORMAL: 1,
    COMMONCOLOR: [0xff0000, 0xffffff, 0xffff00, 0x00ff00, 0x00ffff, 0x0000ff, 0xff00ff, 0xffffff, 0x000000],
  },
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ PrSc ScLk Pause
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh _ Up
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn Menu RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@223 F3:@192 F4:@183 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@E2 F10:@EA F11:@E9 F12:@18A Minus:13,3,1
    Equal:13,3,2 Ins:13,1 Home:13,8 W:10,10 Del:10,12 End:13,8,3 Up:13,2,1 LWin:10,3 Left:13,5 Down:13,2,2
    Right:13,5,1 c16r5:13,3,2
  `,
} satisfies KeyboardModel
