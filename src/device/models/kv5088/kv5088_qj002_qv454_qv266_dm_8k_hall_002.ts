/*
 * Overrides three Fn bindings, on Del, PgUp and PgDn, of the imported model.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv451_dm_8k_002'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'Del:10,26 PgUp:13,8 PgDn:13,8,3',
} satisfies KeyboardVariant
