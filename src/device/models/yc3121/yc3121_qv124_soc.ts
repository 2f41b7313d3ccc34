import type { KeyboardVariant } from '../model'
import like from './yc3121_qj003_qv181_uk_3m'

export default {
  family: 'CommonKbYc500',
  own: { MAXSPEED: 7, lightPause: 100 },
  like,
  keys: 'ScLk:10,32 Bksl:_ Hash:Bksl Pause:13,1',
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:@221 F5:@194 F6:2,2 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 PrSc:_
    10,32:_ 1:13,6 2:13,6,1 3:13,6,2 4:13,6,3 5:13,6,4 9:_ 0:_ Back:_ Home:ScLk W:10,10 I:14,0 O:14,0,1 P:14,0,2
    Del:13,5,1 Enter:10,8 RWin:_ RCtl:_
  `,
} satisfies KeyboardVariant
