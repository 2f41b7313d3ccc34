/*
 * Makes the British key changes on the imported layout, with 13,1 under Fn on Back and 13,5,1 on
 * Enter.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3121_qv098_qv099_dm_v300'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Bksl:_ c12r3:Hash c1r4:IsoBksl',
  fn: 'Back:13,1 RBr:_ c13r2:_ Enter:13,5,1 Left:13,3,1 Right:13,3,2',
  mac: 'LWin:_',
} satisfies KeyboardVariant
