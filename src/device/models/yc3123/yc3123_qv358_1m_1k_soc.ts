import type { KeyboardVariant } from '../model'
import like from './yc3123_qv750_us_dm'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: '@EA:_ c18r0:@E9 @E9:_ c18r1:@EA @E2:_ c18r2:@E2',
  fn: 'Enter:13,8 Comma:13,8,6 Dot:13,8,5',
} satisfies KeyboardVariant
