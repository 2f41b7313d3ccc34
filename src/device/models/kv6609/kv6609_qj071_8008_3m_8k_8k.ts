import type { KeyboardVariant } from '../model'
import { modesWithoutSnake } from '../own-values'
import like from './kv6609_qj044_qv664_8k_8k_3m'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  own: {
    sideLightColours: [0xff0000, 0xff8000, 0xffff00, 0x00ff00, 0x0000ff, 0x00ffff, 0xff00ff, 0xffffff],
    sideLightModes: modesWithoutSnake,
  },
  like,
  keys: 'c18r0:@EA c18r1:@E9 c16r4:@E2',
  fn: `
    Esc:_ F1:@194 F2:@223 F3:@18A F4:@192 F6:@B7 F7:@B6 F9:@B5 PrSc:13,6,128 ScLk:13,1 1:13,6 2:13,6,1 3:13,6,2 Ins:13,8
    Home:13,5,1 PgUp:Pause Tab:_ R:_ P:14,0,5 Bksl:_ Del:13,9 End:_ A:10,5 S:10,5,1 Enter:10,8 Space:10,2 RAlt:_
  `,
  mac: 'F1:@70 F2:@6F F4:LWin+Space F5:13,2,2 F6:13,2,1',
} satisfies KeyboardVariant
