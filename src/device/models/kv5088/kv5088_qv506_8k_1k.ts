import type { KeyboardVariant } from '../model'
import like from './kv5088_ulverton_qv417_3m_8k_8k'

export default {
  family: 'ColourCodeKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8 },
  like,
  keys: `
    Del:@192 c14r0:PrSc @E9:ScLk 13,2,1:_ Home:Ins @EA:Home 13,2,2:_ PgUp:Del 10,14:End c12r3:Hash PgDn:Pause
    c15r3:PgUp c1r4:IsoBksl End:_ c15r4:PgDn RCtl:Menu Left:RCtl Down:Left Right:Down c15r5:Right
  `,
  fn: `
    @192:LWin+D Ins:13,1,5 Home:13,1,4 P:_ Bksl:_ Del:13,1,7 End:13,1,8 Enter:13,5,1 Pause:_ PgUp:13,1,6 Z:13,8,1
    X:13,8,2 c14r4:_ PgDn:13,1,9 LCtl:13,8 LAlt:13,8,3 Menu:_ RCtl:10,23 Left:13,5,0,2 Down:13,2,2 Right:13,5,0,1
  `,
  mac: 'F4:18,1,227,44',
} satisfies KeyboardVariant
