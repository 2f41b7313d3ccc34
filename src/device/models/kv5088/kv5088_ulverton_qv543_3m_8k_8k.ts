/*
 * Rearranges the right-hand keys of its base layout.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_ulverton_qv417_3m_8k_8k'

/**
 * keys finds places by the base's names, fn by the new ones: Up moves to End's place, so fn sets
 * Up there and clears its old place as c13r4.
 */
export default {
  family: 'ColourCodeKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8 },
  like,
  keys: `
    Del:_ c14r0:PrSc @E9:ScLk 13,2,1:_ Home:Ins @EA:Home 13,2,2:_ PgUp:Del 10,14:End PgDn:Pause c15r3:PgUp Up:_ End:Up
    c15r4:PgDn Fn:RWin RCtl:Fn Left:RCtl Down:Left Right:Down c15r5:Right
  `,
  fn: `
    Home:13,1,5 P:_ Del:13,1,7 End:13,1,8 Pause:_ PgUp:13,1,6 c13r4:_ Up:13,2,1 PgDn:13,1,9 Fn:_ RCtl:10,23
    Left:13,5,0,2 Down:13,2,2 Right:13,5,0,1
  `,
  mac: 'F3:LCtl+Up+_ F4:LWin+Space',
} satisfies KeyboardVariant
