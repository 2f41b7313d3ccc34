/*
 * Describes one keyboard as text: its keys row by row, and what they do together with Fn. In rows,
 * "_" marks a place without a key. In fn, each pair names a place, then a colon and the action,
 * written as a key name, a media usage or plain bytes.
 */
import type { KeyboardModel } from '../model'

/**
 * Places without a key name are given by column and row, both from zero, with the lone "_" as row
 * 0. So c12r3 is the "_" between Quote and Enter, and c15r1 comes right after Del.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp
    Caps A S D F G H J K L Semi Quote _ Enter PgDn
    LSh _ Z X C V B N M Comma Dot Slash RSh Up
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    c0r0:0,0,3 c1r0:0,0,3 c2r0:0,0,3 c3r0:0,0,3 c4r0:0,0,3 c5r0:@E2 c6r0:0,0,3 c7r0:0,0,3 c8r0:0,0,3 c9r0:0,0,3
    c10r0:0,0,3 c11r0:0,0,3 c12r0:0,0,3 c13r0:0,0,3 c14r0:0,0,3 c15r0:0,0,3 c16r0:0,0,3 c17r0:0,0,3 c18r0:0,0,3
    c19r0:0,0,3 c20r0:0,0,3 Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:Del
    Del:13,1 c15r1:0,0,3 c16r1:0,0,3 c17r1:0,0,3 c18r1:0,0,3 c19r1:0,0,3 c20r1:0,0,3 Tab:0,0,3 Q:0,0,3 W:0,0,3 E:0,0,3
    R:0,0,3 T:0,0,3 Y:@192 U:10,5 I:10,5,1 O:13,9 P:13,9,3 LBr:13,8 RBr:13,8,3 Bksl:10,2 PgUp:13,5,1 c15r2:0,0,3
    c16r2:0,0,3 c17r2:0,0,3 c18r2:0,0,3 c19r2:0,0,3 c20r2:0,0,3 Caps:0,0,3 A:0,0,3 S:0,0,3 D:0,0,3 F:0,0,3 G:0,0,3
    H:0,0,3 J:0,0,3 K:0,0,3 L:0,0,3 Semi:0,0,3 Quote:0,0,3 c12r3:0,0,3 PgDn:10,9 c15r3:0,0,3 c16r3:0,0,3 c17r3:0,0,3
    c18r3:0,0,3 c19r3:0,0,3 c20r3:0,0,3 c1r4:0,0,3 Z:0,0,3 X:0,0,3 C:0,0,3 V:0,0,3 B:@B6 N:@CD M:@B5 Comma:@E2 Dot:@EA
    Slash:@E9 Up:13,2,1 c14r4:0,0,3 c15r4:0,0,3 c16r4:0,0,3 c17r4:0,0,3 c18r4:0,0,3 c19r4:0,0,3 c20r4:0,0,3 c1r5:0,0,3
    LWin:10,3 c4r5:0,0,3 c5r5:0,0,3 Space:10,8 c7r5:0,0,3 c8r5:0,0,3 RCtl:Menu Left:13,3,1 Down:13,2,2 Right:13,3,2
    c15r5:0,0,3 c16r5:0,0,3 c17r5:0,0,3 c18r5:0,0,3 c19r5:0,0,3 c20r5:0,0,3
  `,
  mac: '',
} satisfies KeyboardModel
