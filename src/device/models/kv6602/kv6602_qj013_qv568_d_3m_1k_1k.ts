import type { KeyboardVariant } from '../model'
import like from './kv6602_qj010_qv021_a_3m_1k_1k'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: '@E2:Ins @E9:ScLk @EA:_ End:Home c8r5:RAlt c9r5:RCtl RAlt:Fn Fn:_ c15r5:End',
  fn: 'Esc:_ Ins:13,1 Minus:_ Back:_ Del:10,12 Tab:13,5,1 T:14,0,6 PgUp:_ A:_ S:_ PgDn:_ B:10,8 M:10,5,3 Home:10,2',
  mac: 'F3:LCtl+Up+_ F4:LWin+Space F5:@CF F6:Q+LWin+LCtl',
} satisfies KeyboardVariant
