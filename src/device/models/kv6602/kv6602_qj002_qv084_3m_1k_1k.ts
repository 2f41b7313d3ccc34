import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj018_qv038_1m_8k'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: `
    c0r0:Grave c1r0:F1 c2r0:F2 c3r0:F3 c4r0:F4 c5r0:F5 c6r0:F6 c7r0:F7 c8r0:F8 c9r0:F9 c10r0:F10 c11r0:F11 c12r0:F12
    Home:Del Del:PgUp PgUp:PgDn PgDn:_ RAlt:_
  `,
  fn: `
    Esc:10,2 Back:10,8 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Y:_ U:PrSc I:ScLk O:Pause P:_ Bksl:13,1 PgUp:_ J:Ins K:Home
    L:End Enter:13,5,1 PgDn:_ Z:@B6 X:@CD C:@B5 V:@B7 B:@EA N:@E9 M:@E2 c14r4:_ Space:10,9
  `,
  mac: '3:@29F 4:@221 5:18,0,227,44 6:RWin+LSh+4 Y:_ U:PrSc I:ScLk Z:_ X:_ C:_ V:_ B:_ N:_ M:_',
} satisfies KeyboardVariant
