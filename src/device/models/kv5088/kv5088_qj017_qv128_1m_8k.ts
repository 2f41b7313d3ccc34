/*
 * Rearranges the base's keys. Names on the left are the base's, so Down:Left and Right:Down do not
 * chain: each arrow moves one place, and Fn then uses the new names.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv390_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: `
    Ins:Pause Del:PgUp c15r0:PgDn c17r0:@EA Home:PrSc c15r1:ScLk c17r1:@E9 PgUp:Ins c15r2:Home c17r2:@E2 PgDn:Del
    c15r3:End c9r5:RAlt RCtl:Menu Left:RCtl Down:Left Right:Down c15r5:Right
  `,
  fn: 'F4:10,24,227,43 Ins:PrSc Del:End Left:13,3,1 Down:13,2,2 Right:13,3,2',
  mac: 'F4:10,24,227,43 F5:LWin+LCtl+Space F6:LWin+LSh+3',
} satisfies KeyboardVariant
