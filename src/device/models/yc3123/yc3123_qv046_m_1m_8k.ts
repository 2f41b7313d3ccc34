/*
 * Describes a compact keyboard coloured from violetPalette. It has no F row, so fn puts F1 to F12
 * on 1 to Equal.
 */
import type { KeyboardModel } from '../model'
import { violetPalette } from '../own-values'

export default {
  family: 'Yc3123KeyboardProtocol',
  own: { DAZZLE: 8, NORMAL: 7, COMMONCOLOR: violetPalette },
  rows: `
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back @E2 @E9 @E2
    Tab Q W E R T Y U I O P LBr RBr Bksl Del @EA
    Caps A S D F G H J K L Semi Quote Hash Enter PgUp
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 W:10,10 U:PrSc I:ScLk O:Pause
    LBr:13,3,1 RBr:13,3,2 Del:Ins A:10,5,1 S:10,5 H:@70 J:@6F K:LWin+Tab L:@194 PgUp:End X:10,12 V:@CD B:@B6 N:@B5
    M:@E2 Comma:@EA Dot:@E9 Up:13,2,1 PgDn:13,1 LWin:10,3 Space:10,2 Left:13,5 Down:13,2,2 Right:13,5,1
  `,
  mac: 'K:LCtl+Up L:@2A0 LWin:_',
} satisfies KeyboardModel
