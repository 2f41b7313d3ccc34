/*
 * Defines a full board with a separate navigation block, and gives function keys second roles on
 * the Fn layer.
 */
import type { KeyboardModel } from '../model'

/**
 * Two blanks after RSh put Up at c15r4, directly above Down at c15r5; without them it would land
 * at c13.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn
    Caps A S D F G H J K L Semi Quote Hash Enter
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh _ _ Up
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Menu RCtl Left Down Right
  `,
  fn: `
    Esc:18,0 F1:@E2 F2:@EA F3:@E9 F4:10,12 F5:13,2,1 F6:13,2,2 F7:13,3,1 F8:13,3,2 F9:10,3 F10:@223 F11:@194 F12:13,1
    Pause:10,2 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Enter:10,5,3 Space:13,5,1 RAlt:Lang1 RCtl:Lang2
  `,
  mac: 'Esc:_ F9:_ F10:LWin+Space F11:@2A0',
} satisfies KeyboardModel
