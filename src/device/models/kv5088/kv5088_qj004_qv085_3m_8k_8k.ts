/*
 * Swaps PgUp with PgDn and moves RSh to c12r4 and Up to c15r4; Fn+Up is set again under the moved
 * legend.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv331_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'PgDn:PgUp PgUp:PgDn c12r4:RSh RSh:_ Up:_ c15r4:Up',
  fn: 'Ins:10,12 Home:_ Tab:_ Del:13,1,3,1 End:_ Slash:13,5 RSh:13,5,1 c14r4:_ Up:13,2,1 Space:10,24 RCtl:13,1',
  mac: 'F3:@2A0 F4:@29F F5:F5 F6:F6 LWin:_',
} satisfies KeyboardVariant
