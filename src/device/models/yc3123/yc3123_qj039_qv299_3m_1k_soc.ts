import type { KeyboardVariant } from '../model'
import like from './yc3123_qj039_qv126_3m_1k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'c19r3:@EA c19r4:@E9 c19r5:@E2',
} satisfies KeyboardVariant
