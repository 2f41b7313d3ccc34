import type { KeyboardVariant } from '../model'
import like from './kv6609_qj014_qv681_pro_3m_8k'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8 },
  like,
  keys: 'Grave:Esc',
  fn: `
    Esc:_ F1:_ F2:_ F3:_ F4:_ F5:_ F6:_ F7:_ F8:_ Esc#2:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10
    Minus:F11 Equal:F12
  `,
  mac: 'F1:@70 F2:@6F F3:@29F F4:18,0,227,44 F5:0,0,3 F6:0,0,3 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9',
} satisfies KeyboardVariant
