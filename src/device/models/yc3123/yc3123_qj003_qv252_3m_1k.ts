import type { KeyboardVariant } from '../model'
import like from './yc3123_qj004_qv378_soc'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'c12r3:Enter Enter:_ RAlt:_ Fn:RAlt Menu:RWin RCtl:Fn Left:RCtl Down:Left Right:Down c16r5:Right',
  fn: `
    Esc:_ F1:_ F2:_ F3:_ F4:_ F5:@E2 F6:@EA F7:@E9 F8:@192 F9:@CD F10:@B7 F11:@B6 F12:@B5 PrSc:13,1 ScLk:13,5,1
    Pause:10,9 Grave:_ 4:14,0,3 5:14,0,5 9:10,5 0:10,5,1 Minus:13,8 Equal:13,8,3 Back:_ Ins:_ Del:10,2 Z:_ X:_ C:_ V:_
    Slash:_ RSh:_ Space:10,8 RWin:10,24 Fn:_ RCtl:Menu Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@6F F2:@70 F3:LCtl+Up F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9',
} satisfies KeyboardVariant
