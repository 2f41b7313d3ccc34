import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qv372_qv140_8k_dm'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: 'c15r0:@E9 c15r1:@EA Hash:_ IsoBksl:_ End:@E2 c1r5:LWin LWin:LAlt LAlt:_ Fn:_ RCtl:RAlt c11r5:Fn',
  fn: `
    F1:LWin+E F2:@223 F4:@194 F5:@221 F6:LWin+LSh+S c16r0:_ c18r0:_ c19r0:_ c20r0:_ Back:10,9 @EA:13,8 c16r1:13,1,6
    Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 U:PrSc I:ScLk O:Pause P:_ LBr:_ RBr:_ Bksl:13,1 c15r2:13,8,3 c16r2:13,1,9 J:Home
    K:Ins L:End Semi:_ Quote:_ Enter:10,8 Z:8,0,4,1 X:8,0,4,2 C:8,0,4,3 M:@E2 LWin:10,3 LAlt:_ Space:10,8 c18r5:_
  `,
  mac: 'c1r0:14,0 F3:@29F F4:@2A0 F5:0,0,3 F6:LWin+LSh+4 LWin:_',
} satisfies KeyboardVariant
