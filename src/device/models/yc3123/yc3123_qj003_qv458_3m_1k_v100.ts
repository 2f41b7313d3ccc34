import type { KeyboardModel } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ _ _ _ _ @E9 13,2,1
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins _ _ _ @EA 13,2,2
    Tab Q W E R T Y U I O P LBr RBr Bksl Del _ _ _ @E2 13,1
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    F1:@70 F2:@6F F3:LWin+D F4:LWin+Tab F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 1:14,0
    2:14,0,1 3:14,0,2 4:14,0,5 Back:10,8 Ins:LWin+Dot LBr:Home RBr:End Bksl:10,12 Del:LWin+LSh+S Semi:PrSc Quote:Pause
    Dot:ScLk Slash:Menu Up:13,1 PgDn:13,5 LWin:10,3 Space:10,2 Left:13,3,1 Down:13,5,1 Right:13,3,2
  `,
  mac: 'F3:LWin+H F4:@2A0 Ins:LWin+LCtl+Space Del:LWin+LSh+4 LWin:_',
} satisfies KeyboardModel
