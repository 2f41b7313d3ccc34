import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj003_1m_8k_kv1049es'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: 'Ins:_ Del:_ PgUp:_ Up:_ PgDn:_ Space:_ c7r5:Space Fn:Menu Left:Fn Down:_ Right:_',
  fn: `
    c9r0:@B5 Back:Del Tab:13,5,1 Q:_ W:14,0,5 E:14,0 R:14,0,1 Y:PrSc U:ScLk I:Pause O:13,3,1 P:13,3,2 LBr:13,2,2
    RBr:13,2,1 Bksl:13,1 c14r2:_ A:@B6 S:@B5 D:@CD F:@EA G:@E9 H:Ins J:Home K:PgUp c14r3:_ V:@E2 M:End Comma:PgDn
    Slash:Up c13r4:_ c14r4:_ c6r5:10,8 Space:10,2 RAlt:Left Menu:Down RCtl:Right Fn:_ c13r5:_ c14r5:_
  `,
  mac: 'c2r0:@70 c3r0:@6F c4r0:LCtl+Up c5r0:18,0,227,44 c8r0:@B6 c9r0:@CD c10r0:@B5 c11r0:@E2 c12r0:@EA c13r0:@E9',
} satisfies KeyboardVariant
