/*
 * Describes a compact keyboard with an extra right-hand column of actions;
 * yc3121_qv217_qv314_dm_hall builds on it.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Yc3121Hall8kKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del 10,14 13,2,2
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home 13,2,1
    Tab Q W E R T Y U I O P LBr RBr Bksl End 13,1
    Caps A S D F G H J K L Semi Quote _ Enter PgUp @E2
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl _ LWin LAlt _ _ Space @EA @E9 RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@223 F3:@192 F4:@183 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@E2 F10:@EA F11:@E9 F12:@18A 10,14:10,14
    Minus:13,3,1 Equal:13,3,2 Home:10,9 Bksl:13,1 13,1:10,14 A:10,5 S:ScLk PgUp:10,24 M:10,5,1 Up:13,2,1 PgDn:8,0,3
    LWin:10,3 @EA:@EA @E9:@E9 Left:13,5 Down:13,2,2 Right:13,5,1
  `,
} satisfies KeyboardModel
