/*
 * Adapts a base layout with a number pad.
 */
import type { KeyboardVariant } from '../model'
import like from './kv6602_qv686_3m'

export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: '@192:Tab',
  fn: `
    Esc:10,2 Tab:@192 Back:Del N7:10,5 N8:13,2,1 N9:10,5,1 NumLk:_ NDiv:_ NMul:_ NSub:13,5,1 N4:13,3,1 N5:13,2,2
    N6:13,3,2 NAdd:13,1 NEnt:10,12 N0:14,0,5 NDot:14,0,6
  `,
  mac: 'Tab:14,0',
} satisfies KeyboardVariant
