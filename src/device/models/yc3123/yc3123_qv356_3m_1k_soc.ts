/*
 * Removes Del from the base keys and gives it on LBr in fn; K to Quote take 13,6 codes.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3123_qv750_us_dm'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'Del:_',
  fn: `
    Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 LBr:Del @E2:19,3 K:13,6 L:13,6,1 Semi:13,6,2 Quote:13,6,128 LSh:_ Z:_ X:_ C:_
    V:_ B:Home PgDn:13,1,3,1 LCtl:_ LAlt:10,8
  `,
} satisfies KeyboardVariant
