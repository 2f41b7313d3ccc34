import type { KeyboardModel } from '../model'

export default {
  family: 'Pan1086KeyboardProtocol',
  rows: `
    13,2,2 13,2,1
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back
    Tab Q W E R T Y U I O P LBr RBr Bksl Del
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn _ Left Down Right
  `,
  fn: `
    Esc:10,10 1:@70 2:@6F 3:@192 4:@194 5:@183 6:@B6 7:@B5 8:@CD 9:@B7 0:@E2 Minus:@EA Equal:@E9 Back:10,9 Tab:10,26
    Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Bksl:13,1 Del:Ins Caps:10,24 Enter:13,5,1 Up:13,2,1 PgDn:10,25 LWin:10,3
    Space:13,8 RAlt:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '3:LCtl+Up 4:10,27 5:LCtl+Down 6:LWin+Space 7:@B6 8:@B5 9:@CD LWin:_',
} satisfies KeyboardModel
