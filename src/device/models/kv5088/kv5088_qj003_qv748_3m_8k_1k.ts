import type { KeyboardVariant } from '../model'
import like from './kv5088_qj021_qv736_qj041_v1_3m_8k_8k'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: `
    PrSc:_ Ins:_ Bksl:_ c12r3:Hash Z:IsoBksl X:Z C:X V:C B:V N:B M:N Comma:M Dot:Comma Slash:Dot RSh:Slash Up:RSh
    c14r4:Up Space:_ c7r5:Space
  `,
  fn: 'Z:_ X:10,9 Slash:_ RSh:10,24,1 Up:13,2,1 c6r5:_ Space:10,8',
  mac: 'F4:18,0,226,44 F5:LCtl+Down F6:LWin+Space',
} satisfies KeyboardVariant
