import like from '../kv5088/kv5088_qj013_qv039_pro_b_8k_1m'
import type { KeyboardVariant } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: 'c4r0:F3 c5r0:F4 c6r0:F5 c7r0:F6 c8r0:F7 c9r0:F8 c10r0:F9 c11r0:F10 c12r0:F11 c13r0:F12',
  fn: `
    F8:@B5 c14r1:13,1,4 c15r1:13,1,5 c16r1:13,1,6 Tab:13,8 Q:14,0,5 E:14,0 R:14,0,1 T:14,0,2 c14r2:13,1,7 c15r2:13,1,8
    c16r2:13,1,9 Caps:13,8,1 A:13,8,2 L:10,8 Enter:10,9 LCtl:10,19 LAlt:13,8,3 c14r5:13,5,0,2 c16r5:13,5,0,1
  `,
  mac: 'c1r0:14,0,5 c2r0:@70 c3r0:@6F F3:LCtl+Up F4:18,0,227,44 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 LWin:_',
} satisfies KeyboardVariant
