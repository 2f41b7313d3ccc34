/*
 * Pairs the turquoise palette with a changed layout. Home sits at c14r1 and gives Ins with Fn, but
 * the Mac list blanks that entry; LBr, RBr, Del, Comma and Dot lose theirs.
 */
import type { KeyboardVariant } from '../model'
import { turquoisePalette } from '../own-values'
import like from './kv5088_qv046_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8, COMMONCOLOR: turquoisePalette },
  like,
  keys: 'c14r1:Home c1r4:IsoBksl RCtl:_',
  fn: `
    Back:10,8 Home:Ins Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 LBr:_ RBr:_ Del:_ Semi:@18A Quote:@223 PgUp:13,1 Comma:_
    Dot:_ PgDn:13,5,1 LCtl:10,13 Left:13,3,1 Right:13,3,2
  `,
  mac: 'Home:_',
} satisfies KeyboardVariant
