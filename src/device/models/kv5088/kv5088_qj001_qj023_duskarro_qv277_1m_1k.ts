/*
 * Turns the imported model's Home key into Ins, with Home kept on Fn+Ins.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj001_qj015_qv031_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Home:Ins',
  fn: 'Ins:Home Del:_',
} satisfies KeyboardVariant
