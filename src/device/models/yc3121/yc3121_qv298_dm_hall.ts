import type { KeyboardVariant } from '../model'
import like from './yc3121_qv329_hall_dm'

export default {
  family: 'CommonKbYc500',
  like,
  keys: `
    c1r0:F1 c2r0:F2 c3r0:F3 c4r0:F4 c5r0:F5 c6r0:F6 c7r0:F7 c8r0:F8 c9r0:F9 c10r0:F10 c11r0:F11 c12r0:F12 c14r0:@E2
    Del:End c1r4:IsoBksl
  `,
  fn: `
    PgUp:10,24 Q:@194 W:@223 E:@18A R:@183 T:@B6 Y:@B5 U:@CD I:@B7 O:@EA P:@E9 LBr:@E2 RBr:@192 PgDn:8,0,3 Semi:Home
    Quote:Del Comma:PrSc Dot:ScLk Slash:Pause
  `,
  mac: '',
} satisfies KeyboardVariant
