/*
 * Keeps the keys of the like table and lays editing keys over letters on Fn, such as Ins on J and
 * Home on K. Another model file re-exports this object, so an edit here changes both.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj013_qv039_pro_b_8k_1m'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: `
    Back:10,12 Y:10,9 U:PrSc I:ScLk O:Pause P:13,2,2 LBr:13,2,1 RBr:13,5,1 Caps:Dpi A:10,5 S:10,5,1 H:_ J:Ins K:Home
    L:PgUp Enter:_ Z:10,15 X:_ C:13,8 V:13,8,3 B:_ N:19,0 M:Del Comma:End Dot:PgDn
  `,
  mac: 'LWin:_',
} satisfies KeyboardVariant
