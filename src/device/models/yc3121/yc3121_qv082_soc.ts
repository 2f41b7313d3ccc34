/*
 * Describes a keyboard whose mac entries form nearly a second Fn layer of their own, instead of a
 * few replacements.
 */
import type { KeyboardModel } from '../model'

/**
 * Row 0 has no named keys, so mac reaches its places by position, from c0r0 to c16r0. Keys 1 to 4
 * change from F1 to F4 into 14,0 actions, while 5 to Equal are cleared with underscores. An action
 * added to fn also needs an entry in mac if it should not apply there.
 */
export default {
  family: 'CommonKbYc500',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Grave
    Tab Q W E R T Y U I O P LBr RBr Hash Del
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,2 W:10,10 E:14,0 R:14,0,1 T:14,0,2
    Y:14,0,5 U:14,0,6 I:Ins P:PrSc LBr:13,3,1 RBr:13,3,2 Del:13,1 L:10,12 Enter:13,5,1 PgUp:Home C:@192 M:@E2
    Comma:@EA Dot:@E9 Up:13,2,1 PgDn:End LWin:10,3 Space:10,8 RAlt:10,11 RCtl:10,23 Left:13,5,0,2 Down:13,2,2
    Right:13,5,0,1
  `,
  mac: `
    c0r0:10,2 c2r0:@70 c3r0:@6F c4r0:LWin+D c5r0:LWin+Tab c6r0:LWin+Dot c7r0:PrSc c8r0:@B6 c9r0:@CD c10r0:@B5
    c11r0:@E2 c12r0:@EA c13r0:@E9 c16r0:19,3 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 5:_ 6:_ 7:_ 8:_ 9:_ 0:_ Minus:_ Equal:_
    Back:10,8 W:_ E:_ R:_ T:_ Y:_ U:_ I:_ P:_ LBr:_ RBr:10,12 Hash:13,1 Del:_ L:_ PgUp:_ C:_ M:_ Comma:_ Dot:_ PgDn:_
    Space:_ RAlt:_ RCtl:_ Left:13,3,1 Right:13,3,2
  `,
} satisfies KeyboardModel
