import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 @221 Del @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl End
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl Fn LWin LAlt F1 F2 Space F3 F4 F5 RAlt RWin Left Down Right
  `,
  fn: `
    Esc:10,9 F1:14,0 F2:14,0,1 F3:14,0,2 F4:F4 F5:@E2 F6:@EA F7:@E9 F8:@B6 F9:@CD F10:@B5 F11:LWin+Tab F12:LAlt+Tab
    Del:10,2 Back:10,8 Home:Ins End:PrSc c12r3:LWin+L PgUp:ScLk LSh:13,1 RSh:13,5,1 Up:13,2,1 PgDn:Pause LWin:10,3
    RWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
