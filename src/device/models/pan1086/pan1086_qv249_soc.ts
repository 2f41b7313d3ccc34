/*
 * Adds Hash at slot 75 and IsoBksl at 10. On macOS, A:A puts the plain letter over any Fn action.
 */
import like from '../kv5088/kv5088_qj019_qv249_1m_8k'
import type { KeyboardVariant } from '../model'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'Esc:Grave c15r1:@CD c15r2:@EA c12r3:Hash c15r3:@E9 c1r4:IsoBksl',
  fn: 'Back:10,9 Tab:10,24 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:14,0,6 Space:10,8',
  mac: '4:LCtl+Up+_ Minus:LWin+Space A:A S:S D:D F:F G:G H:H LWin:LAlt',
} satisfies KeyboardVariant
