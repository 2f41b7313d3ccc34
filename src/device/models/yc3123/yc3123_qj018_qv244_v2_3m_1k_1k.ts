import like from '../kv5088/kv5088_qj018_qv244_1m_8k'
import type { KeyboardVariant } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'LWin:_ LAlt:LWin c3r5:LAlt c9r5:RAlt RAlt:Menu Menu:RCtl RCtl:Fn Fn:_',
  fn: 'Back:10,8 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Slash:Up RSh:10,9 c1r5:_ LWin:10,3 RAlt:Left Menu:Down RCtl:Right',
  mac: '3:LCtl+Up+_ LWin:_',
} satisfies KeyboardVariant
