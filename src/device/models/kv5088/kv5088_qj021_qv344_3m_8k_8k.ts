/*
 * Describes a whole keyboard that several variants name as their base, so a change to its keys or
 * layers reaches them too.
 */
import type { KeyboardModel } from '../model'
import { modesWithoutMusic, steadyColours } from '../own-values'

export default {
  family: 'MagneticKeyboardProtocol',
  own: { sideLightColours: steadyColours, sideLightModes: modesWithoutMusic },
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc Del @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgDn
    LSh _ Z X C V B N M Comma Dot Slash RSh Up
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@223 F3:@18A F4:@192 F5:@183 F6:@B7 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 1:14,0
    2:14,0,1 3:14,0,2 4:14,0,5 Minus:13,1 Equal:13,5,1 RBr:13,8 A:10,5 S:10,5,1 X:10,12 Up:13,2,1 LWin:10,3 Space:10,8
    Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:LCtl+Up+_ F4:@2A0 LWin:_',
} satisfies KeyboardModel
