/*
 * Blanks L in fn on a yc3121 layout, under another family.
 */
import type { KeyboardVariant } from '../model'
import like from '../yc3121/yc3121_qj054_qv192_pro_c_3m'

export default {
  family: 'CommonKbYc500',
  like,
  fn: 'L:_',
} satisfies KeyboardVariant
