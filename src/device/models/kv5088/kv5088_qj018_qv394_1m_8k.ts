/*
 * Moves RSh to c13r4 and swaps Fn with RCtl. Fn entries name keys as they stand after that swap.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv494_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'RSh:_ c13r4:RSh RCtl:Fn Fn:RCtl',
  fn: `
    Esc:_ Back:10,12 Tab:10,5,3 LBr:13,3,1 RBr:13,3,2 A:_ Semi:13,2,1 Quote:13,2,2 B:10,26 M:@E2 Comma:@EA Dot:@E9
    LCtl:10,25 Space:_
  `,
} satisfies KeyboardVariant
