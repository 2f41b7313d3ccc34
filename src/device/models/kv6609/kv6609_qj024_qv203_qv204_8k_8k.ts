import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qv451_dm_8k_002'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: 'Home:_ RSh:_ Up:RSh c15r4:Up c1r5:LWin LWin:LAlt LAlt:_',
  fn: `
    Esc:13,1,3,1 4:LCtl+LAlt+Del 5:LWin+RSh+S 6:LWin+I Back:10,9 Tab:10,16,1 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:14,0,6
    I:Ins P:PrSc LBr:Home RBr:End Bksl:13,1 Del:@E2 Caps:10,25 A:_ F:10,24 L:@223 Enter:13,5,1 PgUp:@E9 LSh:10,32 X:_
    C:_ Comma:10,33 Dot:13,8 Slash:@192 c12r4:@194 RSh:@194 PgDn:@EA Up:13,2,1 LCtl:13,6 LWin:10,3 LAlt:_ Space:10,8
  `,
  mac: '3:@29F 4:@2A0 5:13,2,2 6:13,2,1 LWin:_',
} satisfies KeyboardVariant
