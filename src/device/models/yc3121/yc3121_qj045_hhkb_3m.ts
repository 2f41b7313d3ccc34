import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj064_qv039_1m_8k'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
  keys: 'Back:Bksl Bksl:Back c12r3:Enter Enter:Grave c13r4:Fn LCtl:_ LWin:LCtl c9r5:RAlt RAlt:_ Menu:RCtl RCtl:_ Fn:_',
  fn: `
    Esc:10,2 Bksl:Ins Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:14,0,6 I:PrSc O:ScLk P:Pause LBr:Up RBr:13,5,1 Back:10,9 A:@EA
    S:@E9 D:@E2 H:NMul J:NDiv K:Home L:PgUp Semi:Left Quote:Right Enter:13,1 Grave:Del X:_ B:10,8 N:NAdd M:NSub
    Comma:End Dot:PgDn Slash:Down c0r5:_ LCtl:_ Space:_ c10r5:_ RCtl:_ c12r5:_
  `,
} satisfies KeyboardVariant
