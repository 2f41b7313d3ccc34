import type { KeyboardVariant } from '../model'
import like from './kv5088_ulverton_qv417_3m_8k_8k'

export default {
  family: 'ColourCodeKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8 },
  like,
  keys: '@E9:@EA 13,2,1:_ @EA:@E9 13,2,2:_ 10,14:@E2 LWin:_ LAlt:LWin c3r5:LAlt',
  fn: 'O:10,5,3 c1r5:_ LWin:10,3',
  mac: 'F5:_ F6:_ LWin:_',
} satisfies KeyboardVariant
