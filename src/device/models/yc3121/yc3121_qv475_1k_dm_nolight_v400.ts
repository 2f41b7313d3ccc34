import type { KeyboardVariant } from '../model'
import like from './yc3121_qv098_qv099_dm_v300'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Yc3121V300KeyboardProtocol',
  like,
  keys: 'Ins:Home RCtl:_',
  fn: `
    c1r0:@70 c2r0:@6F c3r0:@192 c4r0:@223 c5r0:@183 c6r0:@B6 c7r0:@B5 c8r0:@CD c9r0:@B7 c10r0:@E2 c11r0:@EA c12r0:@E9
    Home:_ Tab:8,0,3 RBr:_ Bksl:_ Del:Ins Caps:10,2 A:_ S:_ PgUp:End RSh:10,13 Up:_ PgDn:_ Space:_ Left:_ Down:_ Right:_
  `,
  mac: 'c3r0:LCtl+Up c4r0:18,0,227,44 c5r0:LCtl+Down c6r0:LWin+Space c7r0:@B6 c9r0:@B5 LWin:_',
} satisfies KeyboardVariant
