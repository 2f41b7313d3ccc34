import type { KeyboardVariant } from '../model'
import like from './kv5088_qv474_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'RAlt:_',
  fn: `
    c1r0:@194 c2r0:@223 c3r0:@18A c4r0:@192 c5r0:@183 c6r0:@B7 c7r0:@B6 c8r0:@CD c9r0:@B5 c10r0:@E2 c11r0:@EA
    c12r0:@E9 Del:13,5 Tab:10,5,3 I:PrSc O:ScLk P:Pause RBr:13,5,1 Bksl:13,1 PgUp:10,12 J:Ins K:Home PgDn:_ Z:13,8,5
    X:13,8,1 C:13,8,6 V:13,8,2 B:13,8,3 N:13,8 LCtl:10,13 Space:10,2
  `,
  mac: 'c1r0:@70 c2r0:@6F c3r0:@29F c4r0:@2A0 c5r0:_ c6r0:_ LWin:_',
} satisfies KeyboardVariant
