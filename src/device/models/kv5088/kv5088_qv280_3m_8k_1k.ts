/*
 * Keeps the keys of the like table and builds arrows on Fn: Slash is Up, RAlt Left, Menu Down and
 * RCtl Right. For mac, J is '_'.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv494_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: `
    Back:Del Tab:_ Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Y:PrSc U:Pause I:PgUp O:PgDn LBr:13,3,1 RBr:13,3,2 S:@EA D:@E9
    F:@B6 G:@B5 H:@CD J:@B7 L:10,12 Semi:13,2,2 Quote:13,2,1 Z:10,5,1 X:10,5 M:@E2 Slash:Up RAlt:Left Menu:Down
    RCtl:Right
  `,
  mac: 'J:_',
} satisfies KeyboardVariant
