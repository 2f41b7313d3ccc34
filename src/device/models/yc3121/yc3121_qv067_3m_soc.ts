import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del @E2 @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp
    Caps A S D F G H J K L Semi Quote Hash Enter PgDn
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LCtl+Up F4:@2A0 F5:LCtl+LWin+Space F6:RWin+LSh+3 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA
    F12:@E9 @E2:19,3 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Back:10,8 RBr:10,12 Bksl:13,1 PgUp:PrSc Enter:13,5,1 PgDn:End
    Up:13,2,1 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
