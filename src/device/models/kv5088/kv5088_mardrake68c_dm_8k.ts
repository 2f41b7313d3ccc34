/*
 * Moves four navigation legends along. Names on the left mean the base's keys, so Ins becomes Del
 * and stops there instead of cascading on to End.
 */
import type { KeyboardVariant } from '../model'
import like from '../yc3121/yc3121_qv098_qv099_dm_v300'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Ins:Del Del:PgUp PgUp:PgDn PgDn:End',
  fn: `
    Esc:10,2 Del:13,5 I:PrSc O:ScLk P:Pause PgUp:10,12 J:Ins K:Home PgDn:_ Z:13,8,7 X:13,8,8 C:13,8,5 V:13,8,6
    B:13,8,3 N:13,8 End:_ LCtl:10,13 Space:_ Left:13,3,1 Right:13,3,2
  `,
} satisfies KeyboardVariant
