/*
 * Lays out a keyboard with two Space keys below an empty first row, which makes Esc's row number
 * 1.
 */
import type { KeyboardModel } from '../model'

/**
 * c13r3 is the blank before Enter, with columns and rows counted from 0. Space#2 picks the second
 * Space, as the name stands twice.
 */
export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    _
    Esc Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back
    Fn Tab Q W E R T Y U I O P LBr RBr Bksl
    _ Caps A S D F G H J K L Semi Quote _ Enter
    _ LSh Z X C V B B N M Comma Dot Slash Up RSh
    _ LCtl LWin LAlt _ _ Space Space _ _ RAlt _ Left Down Right
  `,
  fn: `
    Esc:10,2 Grave:19,1 1:@194 2:@223 3:@18A 4:@192 5:@183 6:@B7 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 Back:13,1
    Tab:10,5,3 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:14,0,6 LBr:13,8 RBr:13,8,3 Bksl:13,5,1 c13r3:10,9 Up:13,2,1
    LWin:10,3 Space:10,24 Space#2:10,24 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '1:@70 2:@6F 3:LCtl+Up 4:@2A0 5:0,0,3 6:0,0,3 LWin:_',
} satisfies KeyboardModel
