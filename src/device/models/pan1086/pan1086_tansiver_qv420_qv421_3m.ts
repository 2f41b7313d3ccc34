/*
 * Rearranges the right-hand keys of the imported layout.
 */
import type { KeyboardVariant } from '../model'
import like from './pan1086_qv349_soc'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'Del:_ @EA:@E9 Home:Del @E9:@EA PgUp:Home PgDn:PgUp c14r4:PgDn c9r5:RAlt RAlt:Fn Fn:RCtl',
  fn: 'Back:10,8 Del:_ Home:13,5,1 Enter:10,9',
  mac: 'F3:@29F F:10,13 LWin:10,3',
} satisfies KeyboardVariant
