/*
 * Defines a full layout with the Yen, Ro and Kana keys of Japanese keyboards.
 */
import type { KeyboardModel } from '../model'

/**
 * Yen takes column 13 and pushes Back to column 14, and Bksl sits at c12r3. Fn entries stay with
 * those cells when a variant renames them, so it must clear them by position.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _ _ _ _ _ _ _ _ _ _ _ _ _ _ _ @EA
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Yen Back @E9
    Tab Q W E R T Y U I O P LBr RBr _ Del @E2
    Caps A S D F G H J K L Semi Quote Bksl Enter PgUp
    LSh Ro Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ _ Kana Fn Left Down Right
  `,
  fn: `
    Esc:Grave 1:@70 2:@6F 3:LWin+Tab 4:LWin+E 5:13,2,2 6:13,2,1 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 Back:10,2
    Tab:13,1 Y:ScLk U:Pause I:Ins O:Home P:PrSc LBr:End A:10,5 S:10,5,1 Bksl:10,12 Up:13,3,2 LCtl:10,13 LWin:10,3
    Left:13,5 Down:13,3,1 Right:13,5,1
  `,
  mac: '3:LCtl+Up+_ 4:@2A0',
} satisfies KeyboardModel
