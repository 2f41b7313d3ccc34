import type { KeyboardVariant } from '../model'
import like from './yc3121_qj002_qv065_qv066_085_rgb_3m'

export default {
  family: 'CommonKbYc500',
  own: { MAXSPEED: 4 },
  like,
  keys: 'c13r0:Del Del:10,14 @EA:_ @E9:_ PgUp:End PgDn:PgUp 19,3:PgDn c4r5:@E9 c5r5:@EA',
  fn: `
    F1:@70 F2:@6F F3:@221 F4:LWin+LSh+F23 F5:LWin+Dot F6:LWin+G F7:LWin+LSh+S F8:LWin+D F9:@B6 F10:@CD F11:@B5
    F12:LWin+L Del:Ins 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Minus:13,3,1 Equal:13,3,2 Home:_ Q:10,5 W:10,5,1 E:10,5,2
    R:10,5,4 T:10,5,5 U:_ I:_ O:_ A:_ S:_ J:_ K:_ L:_ RCtl:10,8 Left:13,5 Right:13,5,1
  `,
} satisfies KeyboardVariant
