import type { KeyboardVariant } from '../model'
import like from './kv5088_qv190_8k_dm'

// A part of the Fn layer is taken from a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Bksl:_ c12r3:Hash RCtl:_',
  fn: `
    F3:LWin+Tab F4:LWin+E Grave:_ 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Ins:_ I:_ O:_ P:_ A:10,5 S:10,5,1 PgUp:10,12 Z:_ X:_
    C:_ V:_ M:_ Slash:_ RSh:_ Up:13,8,1,1 PgDn:13,8,3 Space:10,16 Left:13,8,2,2 Down:13,8,1,2 Right:13,8,2,1
  `,
} satisfies KeyboardVariant
