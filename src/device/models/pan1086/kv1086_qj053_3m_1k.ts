import type { KeyboardVariant } from '../model'
import like from '../yc3121/yc3121_qv518_qv519_soc'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'PgUp:@E9 PgDn:@EA @CD:13,1 @E9:NAdd NAdd:_ @EA:NEnt c1r5:LWin LWin:LAlt LAlt:_ c7r5:19,1 c8r5:19,1,1 NEnt:_',
  fn: `
    F10:@E2 F11:@EA F12:@E9 Del:10,9 @E9:_ @EA:_ 13,1:19,3 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 5:14,0,6 Q:_ W:_ E:_ R:_
    LBr:PgUp RBr:PgDn N7:_ N9:_ Enter:13,1 RSh:13,5,1 N1:_ N3:_ LWin:10,3 LAlt:_ N0:_ NDot:_
  `,
  mac: 'F2:LCtl+Up F3:@2A0 F4:13,2,2 F5:13,2,1 F6:@B6 F7:@CD F8:@B5 F9:@E2 F10:@EA F11:@E9 LWin:_',
} satisfies KeyboardVariant
