import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj017_qv127_3m_8k_1k'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
  keys: 'c14r0:@E2 19,3,1:_ 19,3,2:_ @E2:_ 19,3,3:_ c12r3:Hash c1r4:IsoBksl LWin:_ LAlt:LWin c3r5:LAlt c9r5:RAlt',
  fn: 'F3:LCtl+Up F4:@2A0 F5:LCtl+LWin+Space F6:RWin+LSh+3 @E2:19,3 PgDn:End Z:_ X:_ C:_ V:_ c1r5:_',
  mac: 'F6:RWin+LSh+3',
} satisfies KeyboardVariant
