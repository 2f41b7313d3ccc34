import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj018_qv511_qj092_qv512_3m_8k_8k'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: `
    c15r0:1,0,247,249 1,0,247,249:19,1,1 @EA:_ c15r1:1,0,247,7 1,0,247,7:19,1 @E9:_ c14r2:MLeft c15r2:1,0,246,249
    1,0,246,249:19,1,3 10,14:_ c15r3:1,0,246,7 1,0,246,7:@EA 19,3,2:_ MLeft:@E9 19,3,1:_ RAlt:_ Fn:_ RCtl:RAlt Left:Fn
    Down:RCtl Right:Left c13r5:Down c14r5:Right 19,3,3:_
  `,
  fn: 'MLeft:10,14 X:8,0,4,1 Left:13,3,1 Down:13,2,2 Right:13,3,2',
} satisfies KeyboardVariant
