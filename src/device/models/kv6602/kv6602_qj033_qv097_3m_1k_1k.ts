import type { KeyboardVariant } from '../model'
import like from '../pan1086/pan1086_qv539_soc'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: 'c14r0:PrSc c15r0:ScLk @E2:Pause @EA:_ @E9:_ 19,1:_ 19,1,1:_ RSh:_ c13r4:RSh',
  fn: 'Pause:_ PgUp:10,12 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:_ Y:_ PgDn:_ Caps:_ Z:_ X:_ M:10,5,3 LCtl:_ LAlt:_',
  mac: 'F3:@29F F4:@2A0 F5:13,2,2 F6:13,2,1 LWin:LAlt',
} satisfies KeyboardVariant
