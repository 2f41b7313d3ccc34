/*
 * Fills column 15, rows 0 to 4, with codes instead of named keys. Ins loses its own place but
 * stays reachable as Fn with Del; the Mac list replaces R, T and Y.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_1m_8k_kv1049es'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c15r0:@EA Ins:_ c15r1:@E9 c15r2:@CD c15r3:13,2,2 c1r4:IsoBksl c15r4:13,2,1 RCtl:_',
  fn: `
    Esc:10,2 Back:_ Q:@70 W:@6F E:@221 R:LWin+LSh+F23 T:LWin+Dot Y:LWin+LSh+S U:@B6 I:@CD O:@B5 P:@E2 LBr:@EA RBr:@E9
    Bksl:13,1 Del:Ins PgUp:Home PgDn:End Space:10,12
  `,
  mac: 'R:18,0,227,44 T:LWin+LCtl+Space Y:LSh+LWin+5',
} satisfies KeyboardVariant
