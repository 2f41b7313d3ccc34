import like from '../kv5088/kv5088_qj001_qv143_3m_8k'
import type { KeyboardVariant } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  fn: `
    Esc:_ F3:LWin+Tab F4:@192 F5:@223 F6:@221 F7:@B6 F9:@B5 Del:_ Home:PrSc End:ScLk PgUp:Ins Minus:13,8,5
    Equal:13,8,6 Tab:13,5,1,2 LBr:13,8 RBr:13,8,3 Caps:10,2 Enter:13,5,1
  `,
  mac: 'F4:LAlt+Space',
} satisfies KeyboardVariant
