/*
 * Gives the imported layout British keys: Bksl goes, Hash takes column 12 of row 3 and IsoBksl
 * column 1 of row 4.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3121_qv098_qv099_dm_v300'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Bksl:_ c12r3:Hash c1r4:IsoBksl',
  fn: 'c13r2:_ Hash:13,1 Left:13,3,1 Right:13,3,2',
  mac: 'LWin:_',
} satisfies KeyboardVariant
