/*
 * Adapts a kv5088 layout in fn alone, leaving its base keys as they are; several entries take
 * 0,0,3.
 */
import like from '../kv5088/kv5088_qj003_qv119_8k_machine'
import type { KeyboardVariant } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  fn: `
    Esc:10,2 PrSc:0,0,3 ScLk:0,0,3 Pause:0,0,3 4:14,0,5 9:0,0,3 0:0,0,3 Back:10,9 PgUp:13,8,5 LBr:13,8,8 RBr:13,8,7
    Bksl:13,1 Del:10,24 PgDn:13,8,6 A:10,5 S:10,5,1 Enter:13,5,1 RCtl:10,8
  `,
} satisfies KeyboardVariant
