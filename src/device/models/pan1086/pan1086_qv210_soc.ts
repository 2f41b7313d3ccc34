import type { KeyboardVariant } from '../model'
import like from './pan1086_qv354_soc'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'Del:_ PgUp:Ins PgDn:Del c16r0:PgUp 10,9:PgDn c18r2:19,1 c18r3:19,1,1 @E9:_ @EA:_',
  fn: `
    F1:@183 F2:@EA F3:@E9 F4:@E2 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@18A F10:@223 F11:@194 F12:@192 Ins:13,1 Del:13,5,1
    PgUp:10,9 PgDn:19,1,1 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 5:14,0,6 Back:10,8 Tab:19,1 Q:_ W:_ E:_ R:_ U:_ I:_ O:_
    LBr:Home RBr:End Bksl:Pause J:_ K:_ L:_ Enter:_
  `,
} satisfies KeyboardVariant
