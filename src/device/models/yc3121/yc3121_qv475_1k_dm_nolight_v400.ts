import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Yc3121V300KeyboardProtocol',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home
    Tab Q W E R T Y U I O P LBr RBr Bksl Del
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn _ Left Down Right
  `,
  fn: `
    c1r0:@70 c2r0:@6F c3r0:@192 c4r0:@223 c5r0:@183 c6r0:@B6 c7r0:@B5 c8r0:@CD c9r0:@B7 c10r0:@E2 c11r0:@EA c12r0:@E9
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Tab:8,0,3 Del:Ins Caps:10,2
    PgUp:End RSh:10,13 LWin:10,3
  `,
  mac: 'c3r0:LCtl+Up c4r0:18,0,227,44 c5r0:LCtl+Down c6r0:LWin+Space c7r0:@B6 c9r0:@B5 LWin:_',
} satisfies KeyboardModel
