import type { KeyboardModel } from '../model'

/**
 * A row can hold a numbered action in place of a key name, as 10,14 does at column 14 of row 0.
 * Actions in fn can also be chords joined by plus signs, such as LWin+LSh+F23 on F4.
 */
export default {
  family: 'CommonKbYc500',
  own: { MAXSPEED: 4 },
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del 10,14
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home
    Tab Q W E R T Y U I O P LBr RBr Bksl End
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl _ LWin LAlt @E9 @EA Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:@221 F4:LWin+LSh+F23 F5:LWin+Dot F6:LWin+G F7:LWin+LSh+S F8:LWin+D F9:@B6 F10:@CD
    F11:@B5 F12:LWin+L Del:Ins 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Minus:13,3,1 Equal:13,3,2 Q:10,5 W:10,5,1 E:10,5,2
    R:10,5,4 T:10,5,5 Bksl:13,1 Up:13,2,1 LWin:10,3 Space:10,12 RCtl:10,8 Left:13,5 Down:13,2,2 Right:13,5,1
  `,
  mac: '',
} satisfies KeyboardModel
