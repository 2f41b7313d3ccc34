/*
 * Defines a full layout for the PrecisionMagneticKeyboardProtocol family, which also serves as a
 * base. On Fn, 1 to Equal give F1 to F12, and mac puts other entries on the same twelve keys.
 */
import type { KeyboardModel } from '../model'

/**
 * The mac underscores drop Fn entries such as ScLk on Y and Pause on U, and LWin gives LAlt there
 * instead of 10,3.
 */
export default {
  family: 'PrecisionMagneticKeyboardProtocol',
  rows: `
    _ _ _ _ _ _ _ _ _ _ _ _ _ _ _ @EA
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl Home @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,2 Del:10,8 Tab:13,1
    Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:14,0,6 Y:ScLk U:Pause I:Ins O:Home P:PrSc LBr:End Bksl:10,12 Home:13,6,4
    A:10,5 S:10,5,1 Up:13,3,2 LCtl:10,25 LWin:10,3 Left:13,5 Down:13,3,1 Right:13,5,1
  `,
  mac: `
    1:@70 2:@6F 3:@29F 4:@2A0 5:13,2,2 6:13,2,1 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 Y:_ U:_ I:_ O:_ P:_ LBr:_
    LWin:LAlt
  `,
} satisfies KeyboardModel
