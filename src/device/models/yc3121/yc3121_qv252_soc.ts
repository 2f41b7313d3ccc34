import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj003_qv119_8k_machine'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
  keys: 'c12r3:Hash LWin:_ LAlt:LWin c3r5:LAlt c9r5:RAlt RAlt:_',
  fn: `
    Pause:10,12 c17r0:0,0,3 5:14,0,5 6:14,0,6 c17r1:0,0,3 c17r2:0,0,3 A:10,5 Enter:0,0,3 c17r3:0,0,3 LSh:0,0,3 RSh:0,0,3
    c17r4:0,0,3 c1r5:0,0,3 LWin:10,3 LAlt:_ RAlt:_ c10r5:0,0,3 RWin:10,3 Fn:_ RCtl:Menu
  `,
  mac: `
    F1:0,0,3 F2:0,0,3 F3:0,0,3 F4:0,0,3 F5:@E2 F6:@EA F7:@E9 F8:@192 F9:@CD F10:@B7 F11:@B6 F12:@B5 c1r5:0,0,3 RWin:10,3
  `,
} satisfies KeyboardVariant
