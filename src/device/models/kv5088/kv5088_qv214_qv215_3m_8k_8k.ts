import type { KeyboardVariant } from '../model'
import like from './kv5088_qv331_8k_8k'

// A part of the Fn layer is taken from a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c16r0:19,3,1 c16r1:19,3,2 c16r2:19,3,3',
  fn: `
    F1:_ F2:_ F3:_ F4:_ F5:_ F6:_ F7:_ F8:_ F9:@E2 F10:@EA F11:@E9 F12:10,7 19,3,1:144,0,0,255 Grave:_ Home:13,5,1
    19,3,2:6,0,0,106 Tab:_ Del:13,8 End:13,8,3 A:10,5,1 S:10,5 PgUp:10,12 Z:_ X:_ C:_ V:_
  `,
  mac: `
    F1:@70 F2:@6F F3:LCtl+Up F4:@2A0 F5:0,0,3 F6:0,0,3 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 19,3,1:19,3,1
    19,3,2:19,3,2 19,3,3:19,3,3
  `,
} satisfies KeyboardVariant
