/*
 * Rearranges the right-hand column and modifiers of the imported layout and brings its own list of
 * eight colours.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj039_qv347_uk_1m_8k_kv1049es'

/**
 * The inherited 10,3 stays at c1r5 when LWin moves to c2r5, so fn clears the first and sets the
 * second.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  own: { COMMONCOLOR: [0xff0000, 0x00ff00, 0x0000ff, 0x00ffff, 0xff8000, 0xffff00, 0xff00ff, 0xffffff] },
  like,
  keys: 'Del:PrSc @E9:@EA c16r0:19,3,2 Home:Del @EA:@E9 c16r1:19,3,1 c16r2:19,3,3 End:_ LWin:_ LAlt:LWin c3r5:LAlt',
  fn: '1:_ Back:10,2 Del:13,6 O:Home P:End c13r2:10,12 @E2:19,2 PgDn:19,2 X:_ c1r5:_ LWin:10,3 Space:_',
  mac: 'Y:0,0,3 U:0,0,3 I:0,0,3 O:0,0,3 P:0,0,3 LWin:_',
} satisfies KeyboardVariant
