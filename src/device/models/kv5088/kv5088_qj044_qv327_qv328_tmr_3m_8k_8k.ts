/*
 * Fn entries go by the new names: Home's 13,8,3 applies to the old PgUp cell, and Del's 13,5,1 to
 * the old End cell.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj026_qv247_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Del:PrSc PrSc:ScLk Home:Ins PgUp:Home End:Del PgDn:End c15r3:PgUp c15r4:PgDn c9r5:RAlt RAlt:Fn Fn:Menu',
  fn: 'Esc:10,2 Home:13,8,3 Tab:10,24 Del:13,5,1 End:13,8 Caps:_ A:_ S:_ Enter:_ RAlt:10,8 Fn:_',
  mac: '',
} satisfies KeyboardVariant
