/*
 * Describes a compact keyboard that several variants import as their base, so a change to its keys
 * or Fn layer reaches them too.
 */
import type { KeyboardModel } from '../model'

/**
 * The underscores at c12r3 and c1r4 hold places that this layout leaves empty and the British
 * variant fills with Hash and IsoBksl. Removing them would move Enter and Z out of their columns.
 */
export default {
  family: 'Yc3121V300KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins
    Tab Q W E R T Y U I O P LBr RBr Bksl Del
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:@192 F4:@194 F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 PrSc:10,12
    ScLk:13,8 Grave:10,5,3 Ins:13,1 U:Pause I:Home O:End Del:13,5,1 PgUp:13,8,1,1 M:Menu Up:13,2,1 PgDn:13,8,1,2
    LWin:10,3 Space:13,1,3,1 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:@29F F4:@2A0 F5:F5 F6:F6 LWin:_',
} satisfies KeyboardModel
