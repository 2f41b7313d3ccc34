/*
 * Extends the imported model with columns 19 and 20. Home becomes a further Del, so Fn addresses
 * the two separately: Del is cleared while Del#2 gives Ins.
 */
import like from '../kv6602/kv6602_qj001_qv697_3m_1k_1k'
import type { KeyboardVariant } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: `
    c19r0:@EA c20r0:19,1 Home:Del @E9:_ c19r1:@E9 c20r1:19,1,1 @EA:_ c19r2:@E2 13,2,1:_ 13,2,2:_ @E2:_ RAlt:Fn Fn:RCtl
  `,
  fn: `
    Del:_ 0:10,27 Del#2:Ins LBr:13,8,5 RBr:13,8,6 End:Home @E2:19,3 A:10,5 S:10,5,1 Enter:13,5,1 PgUp:19,4,2,1
    PgDn:19,4,2,2 c9r5:_
  `,
  mac: 'F4:10,25,227,44',
} satisfies KeyboardVariant
