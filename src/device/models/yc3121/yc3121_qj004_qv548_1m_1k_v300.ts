/*
 * Adds three 13,9 actions under Fn to the imported layout, with another family.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3121_qj004_qv095_1m_1k_v300'

export default {
  family: 'Yc3121V300WangBaResetKeyboardProtocol',
  like,
  fn: '0:13,9 Minus:13,9,1,2 Equal:13,9,1,1',
} satisfies KeyboardVariant
