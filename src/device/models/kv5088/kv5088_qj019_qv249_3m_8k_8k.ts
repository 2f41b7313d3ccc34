/*
 * Names F1 to F12 at c1r0 to c12r0 and puts codes in column 15. On a Mac, A, S, D, F, G and H
 * share 0,0,3.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj019_qv249_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: `
    c1r0:F1 c2r0:F2 c3r0:F3 c4r0:F4 c5r0:F5 c6r0:F6 c7r0:F7 c8r0:F8 c9r0:F9 c10r0:F10 c11r0:F11 c12r0:F12 c15r0:@E9
    c15r1:@EA c15r2:@E2
  `,
  fn: 'Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Quote:End RSh:10,24,1 Space:10,8',
  mac: '4:@2A0 A:0,0,3 S:0,0,3 D:0,0,3 F:0,0,3 G:0,0,3 H:0,0,3',
} satisfies KeyboardVariant
