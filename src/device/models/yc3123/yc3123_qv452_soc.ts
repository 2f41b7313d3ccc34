/*
 * Describes a five-row keyboard without an F row, so fn puts F1 to F12 on 1 to Equal.
 */
import type { KeyboardModel } from '../model'

/**
 * mac gives those keys other codes and sets 5 and 6 to _, so it withdraws F5 and F6 there.
 */
export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back
    Tab Q W E R T Y U I O P LBr RBr Bksl
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh Up
    LCtl LWin LAlt _ _ _ Space _ RCtl Fn Left Down Right Del
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,8 Q:14,0 W:14,0,1
    E:14,0,2 R:14,0,5 Y:14,0,6 I:PrSc O:ScLk P:Pause Bksl:13,1 A:@CD S:@B6 D:@B5 F:@E2 G:@E9 H:@EA J:Ins K:Home L:PgUp
    V:10,9 M:End Comma:PgDn Slash:13,5,1 Up:13,2,1 LWin:10,3 Space:10,24 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '1:@70 2:@6F 3:LCtl+Up 4:@29F 5:_ 6:_ 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 LWin:_',
} satisfies KeyboardModel
