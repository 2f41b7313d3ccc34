/*
 * Clears six places, found by the codes the base holds there, and gives c19r2 and c20r2 the same
 * Fn entry.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj017_qv127_3m_8k_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '@EA:_ 19,3,1:_ @E9:_ 19,3,2:_ @E2:_ 19,3,3:_',
  fn: 'Home:19,1,3 PgUp:19,1 c19r2:19,3 c20r2:19,3 PgDn:19,1,1 B:19,4',
  mac: 'F3:@29F F4:10,25,227,43 F6:RWin+LSh+3',
} satisfies KeyboardVariant
