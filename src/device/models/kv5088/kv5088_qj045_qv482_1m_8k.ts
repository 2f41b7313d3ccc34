/*
 * Adds Hash and IsoBksl, moves RSh to c13r4, and gives arrows on Fn with LBr, Semi, Quote and
 * Enter.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj018_qv244_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Bksl:_ c12r3:Hash c1r4:IsoBksl RSh:_ c13r4:RSh Menu:RWin RCtl:Fn Fn:RCtl',
  fn: `
    Back:13,1 Tab:10,2 LBr:Up RBr:_ c13r2:_ K:13,2,1 L:13,2,2 Semi:Left Quote:Down Hash:13,5,1 Enter:Right C:@192
    V:@E2 B:@EA N:@E9 M:13,3,1 Comma:13,5,0,2 Dot:13,5,0,1 Slash:13,3,2 c12r4:_ Space:10,12
  `,
  mac: '3:LCtl+Up+_ 4:18,0,227,44 5:F5 6:F6',
} satisfies KeyboardVariant
