import type { KeyboardVariant } from '../model'
import like from './kv5088_qv113_dm_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '@EA:_ @E9:_ @E2:_ Hash:_ 13,8:_ IsoBksl:_',
  fn: 'Back:10,9 Ins:13,8,3 Del:13,8 PgUp:13,8,1,1 PgDn:13,8,1,2 Space:10,8',
} satisfies KeyboardVariant
