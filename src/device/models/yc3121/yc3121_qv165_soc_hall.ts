/*
 * Reworks the right side of the imported layout, where RAlt takes the place of Fn and Fn that of
 * RCtl, and adds British keys.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3121_qj054_qv192_pro_c_3m'

export default {
  family: 'CommonKbYc500',
  like,
  keys: 'Del:Home c14r0:Del 13,1:@E2 c18r0:@EA @EA:@E9 @E9:_ c12r3:Hash c1r4:IsoBksl RAlt:_ Fn:RAlt RCtl:Fn',
  fn: 'F3:LWin+D F4:LWin+Tab Home:_ Bksl:10,12 A:10,5 S:10,5,1 L:_ Enter:_ RSh:_ Up:_ Down:13,5,1',
} satisfies KeyboardVariant
