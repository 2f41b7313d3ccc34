/*
 * Uses the imported layout without the Fn action on Back.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3121_qv026_dm'

export default {
  family: 'CommonKbYc500',
  like,
  fn: 'Back:_',
  mac: '',
} satisfies KeyboardVariant
