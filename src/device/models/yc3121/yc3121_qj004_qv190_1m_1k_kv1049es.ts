import type { KeyboardModel } from '../model'

/**
 * Row 0 keeps two empty places after F12, c13r0 and c14r0. The variant fills them with Del and Ins
 * by those positions, so adding or dropping a token before them would break its entries as well.
 */
export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl Del @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:@192 F4:@194 F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Grave:10,5,3
    Ins:10,12 I:PrSc O:ScLk P:Pause K:Home L:End M:Menu RSh:13,5,1 Up:13,2,1 LWin:10,3 Space:13,1,3,1 RCtl:13,1
    Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:@29F F4:@2A0 F5:0,0,3 F6:0,0,3 LWin:_',
} satisfies KeyboardModel
