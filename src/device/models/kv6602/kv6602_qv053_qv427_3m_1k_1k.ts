import type { KeyboardVariant } from '../model'
import like from './kv6602_qv024_3m_1k_1k'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: 'Menu:_ RCtl:_',
  fn: `
    Esc:_ F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 1:_ 2:_
    3:_ 4:_ 5:_ Back:10,9 Ins:_ Home:_ PgUp:13,1 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:10,2 U:_ LBr:13,3,1 RBr:13,3,2
    Del:_ PgDn:19,5 A:10,5,3 S:_ RSh:13,5,1 Up:19,4,2,1 Left:19,4,2,5 Down:19,4,2,2 Right:19,4,2,4
  `,
  mac: 'F3:@29F F4:@2A0 F5:13,2,2 F6:13,2,1',
} satisfies KeyboardVariant
