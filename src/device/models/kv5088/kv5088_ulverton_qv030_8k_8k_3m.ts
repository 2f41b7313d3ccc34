import type { KeyboardVariant } from '../model'
import like from './kv5088_qj018_qv038_1m_8k'

export default {
  family: 'ColourCodeKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8 },
  like,
  fn: `
    Back:10,2 W:10,10 E:14,0 R:14,0,1 T:14,0,2 Y:14,0,5 U:14,0,6 I:Ins O:10,5,3 P:PrSc LBr:13,3,1 RBr:13,3,2
    Bksl:13,5,1 Del:13,1 L:10,12 PgUp:_ C:@192 M:@E2 Comma:@EA Dot:@E9 Slash:13,5 PgDn:_ Space:10,8 RAlt:10,11
    RCtl:10,23 Left:13,5,0,2 Right:13,5,0,1
  `,
  mac: '3:LCtl+Up Y:14,0,5 U:14,0,6 I:Ins',
} satisfies KeyboardVariant
