import type { KeyboardVariant } from '../model'
import { modesWithoutMusic } from '../own-values'
import like from './kv6609_qj044_qv664_8k_8k_3m'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  own: {
    sideLightColours: [0xff0000, 0x00ff00, 0x0000ff, 0xffff00, 0xff00ff, 0x00ffff, 0xffffff],
    sideLightModes: modesWithoutMusic,
  },
  like,
  keys: 'c16r4:@E2 Fn:RWin Menu:Fn',
  fn: `
    F3:LWin+Tab F4:@194 F5:@221 F6:LWin+LSh+S F7:@B6 F9:@B5 Back:_ Ins:13,1 Home:_ Tab:_ Q:14,0,5 W:14,0 E:14,0,1
    R:14,0,2 Bksl:_ Enter:10,8 RAlt:_
  `,
  mac: 'c1r0:14,0,5 F3:@2A0 F4:@29F F5:10,24 F6:LWin+LSh+4',
} satisfies KeyboardVariant
