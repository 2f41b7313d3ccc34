/*
 * Gives the base British keys and a Fn layer with navigation keys on letters. The Mac list blanks
 * T, Y, U, F, G, H, N and M, all of which the Fn list fills.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj026_qv276_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Bksl:_ c12r3:Hash c1r4:IsoBksl',
  fn: `
    T:PrSc Y:ScLk U:Pause I:10,24 O:_ c13r2:_ A:_ S:_ F:Ins G:Home H:PgUp J:_ K:_ L:_ Hash:13,1 Enter:10,12 Z:10,5
    X:10,5,1 N:End M:PgDn Dot:13,5 LCtl:10,25
  `,
  mac: 'T:_ Y:_ U:_ F:_ G:_ H:_ N:_ M:_ LWin:_',
} satisfies KeyboardVariant
