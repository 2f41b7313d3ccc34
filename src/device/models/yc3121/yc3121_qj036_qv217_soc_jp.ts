/*
 * Gives the imported layout Japanese keys.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3121_qj003_qv008_qv009_3m'

/**
 * The left side in fn uses names after the changes in keys: 10,24 is the key that was 10,14.
 */
export default {
  family: 'CommonKbYc500',
  like,
  keys: '10,14:10,24 Bksl:Yen c12r3:Bksl c1r5:@E9 @E9:NConv c7r5:Ro c8r5:Conv RAlt:Kana',
  fn: '10,24:10,14 9:10,5 0:10,5,1 O:ScLk P:Pause LBr:Home',
} satisfies KeyboardVariant
