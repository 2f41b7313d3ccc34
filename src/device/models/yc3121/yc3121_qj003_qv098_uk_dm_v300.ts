/*
 * Cuts the imported layout down to fewer keys and gives it British ones.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3121_qv098_qv099_dm_v300'

/**
 * In fn, places such as c13r4 are cleared by column and row, because a name can reach just a place
 * that still has a key.
 */
export default {
  family: 'Yc3121V300KeyboardProtocol',
  like,
  keys: 'Ins:_ Bksl:_ Del:_ c12r3:Hash PgUp:_ c1r4:IsoBksl Up:_ PgDn:_ RCtl:Menu Left:RCtl Down:_ Right:_',
  fn: `
    Back:10,2 LBr:13,2,2 RBr:13,2,1 c13r2:_ Semi:13,3,1 Quote:13,3,2 Hash:13,1 c13r4:_ Space:13,5,1 RCtl:_ c13r5:_
    c14r5:_
  `,
  mac: 'LWin:_',
} satisfies KeyboardVariant
