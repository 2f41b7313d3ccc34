/*
 * Defines a full layout whose grid does not follow the usual order of keys: 1 opens the last row,
 * beside S and X.
 */
import type { KeyboardModel } from '../model'

/**
 * Since fn goes by name, 1 to Equal still map to F1 to F12 wherever their cells lie.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc Q Z LAlt T B _ _ _ _ _ J 9 P Quote RSh Down
    Tab A LWin 4 G Space _ _ _ _ _ N O Semi Slash Left Del _ @E9
    Caps _ 3 R V _ _ _ _ _ _ 8 L Dot RCtl Back PgUp _ @EA
    LSh 2 E F 6 _ _ _ _ _ _ I Comma Fn Equal Bksl PgDn _ @CD
    LCtl W D C Y _ _ _ _ _ 7 K RAlt Minus RBr Enter Right
    1 S X 5 H _ _ _ _ _ U M 0 LBr _ Up
  `,
  fn: `
    Esc:Grave Z:@B6 J:Ins 9:F9 Down:13,2,2 Tab:10,13 LWin:10,3 4:F4 O:Pause Left:13,3,1 Del:13,8 3:F3 R:10,2 8:F8
    Back:13,7 PgUp:10,12 2:F2 6:F6 I:ScLk Equal:F12 Bksl:13,1 PgDn:13,5,1 C:@B5 7:F7 K:End Minus:F11 Right:13,3,2 1:F1
    X:@183 5:F5 U:PrSc 0:F10 Up:13,2,1
  `,
} satisfies KeyboardModel
