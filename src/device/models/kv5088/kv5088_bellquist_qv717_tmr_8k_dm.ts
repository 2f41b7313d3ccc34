/*
 * Spells out a whole board with its Fn and mac layers, and uses no base model. Rows have no Grave
 * key, so Fn+Esc supplies it.
 */
import type { KeyboardModel } from '../model'

/**
 * Each token in a row takes one column, blanks included: three blanks after LAlt put Space at
 * c6r5, and dropping one would shift all keys to its right.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _ _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp
    Caps A S D F G H J K L Semi Quote Hash Enter PgDn
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,2 Del:18,0 Tab:@192
    Q:WheelLeft W:1,0,247,249 E:WheelRight Y:@B7 U:@B6 I:@CD O:@B5 P:Pause LBr:Ins RBr:PrSc PgUp:Home Caps:10,12
    A:1,0,246,249 S:1,0,247,7 D:1,0,246,7 F:13,2,1 G:13,2,2 J:13,1 Enter:@E2 PgDn:End LSh:13,3,2 Z:MLeft X:MMiddle
    C:MRight V:19,0 RSh:Menu Up:@E9 LCtl:13,3,1 LWin:10,3 LAlt:10,19 Space:13,5,1 RAlt:Lang1 Fn:10,19 RCtl:Lang2
    Down:@EA
  `,
  mac: 'F10:LWin+Space F11:LWin+N LWin:_',
} satisfies KeyboardModel
