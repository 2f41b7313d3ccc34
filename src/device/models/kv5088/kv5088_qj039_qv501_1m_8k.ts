/*
 * Fn entries left behind at the old Back and Bksl cells are cleared by position, as c14r1 and
 * c12r3.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj039_qv416_a_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Yen:Back Back:_ c13r2:Bksl Bksl:_ Ro:_ Kana:Fn Fn:RCtl',
  fn: '1:@6F 2:@70 c14r1:_ Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:14,0,6 Del:10,8 c12r3:_',
  mac: '3:LCtl+Up RCtl:18,0,227,44',
} satisfies KeyboardVariant
