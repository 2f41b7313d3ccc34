/*
 * The inherited macOS changes go over this Fn layer, additions included.
 */
import type { KeyboardVariant } from '../model'
import like from './pan1086_qv464_uk_dm'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  fn: 'Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:14,0,6 Enter:10,8',
} satisfies KeyboardVariant
