/*
 * Gives the whole F row new Fn entries and clears those of Minus, Ins and Del; mac touches just F3
 * and LWin.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj061_qv442_8k_1m'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: `
    F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 PrSc:13,1
    ScLk:13,8 Minus:_ Equal:13,5,1 Tab:10,12 Ins:_ Del:_ Left:13,3,1 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up+_ LWin:LAlt',
} satisfies KeyboardVariant
