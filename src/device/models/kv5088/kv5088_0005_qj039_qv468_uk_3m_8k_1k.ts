/*
 * Reworks the imported model's bottom row, moving LWin to LAlt's place and LAlt to c3r5. Fn then
 * clears vacated c1r5 by position, as no legend remains there.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj018_qv244_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Bksl:_ c12r3:Hash c1r4:IsoBksl LWin:_ LAlt:LWin c3r5:LAlt c8r5:RAlt c9r5:Fn RAlt:Menu Menu:_ Fn:_',
  fn: `
    Back:10,2 Tab:13,1 Y:ScLk U:Pause I:Ins O:Home P:PrSc LBr:13,3,1 RBr:13,3,2 c13r2:_ K:End L:Del Semi:PgUp
    Quote:PgDn Hash:10,9 Enter:_ Slash:10,26 RSh:_ LCtl:10,19 c1r5:_ LWin:10,3 Space:_ RCtl:13,5,1
  `,
  mac: 'LWin:_',
} satisfies KeyboardVariant
