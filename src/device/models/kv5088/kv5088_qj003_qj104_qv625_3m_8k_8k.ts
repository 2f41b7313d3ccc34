import type { KeyboardVariant } from '../model'
import like from './kv5088_qj061_qv442_8k_1m'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '@192:PrSc PrSc:ScLk ScLk:Pause Pause:Ins Ins:Del Del:_ RSh:_ c13r4:RSh',
  fn: '1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Back:10,12 Bksl:13,1 Del:_ A:10,5 S:10,5,1 c14r3:_ RAlt:10,8',
  mac: 'F5:F5 F6:F6',
} satisfies KeyboardVariant
