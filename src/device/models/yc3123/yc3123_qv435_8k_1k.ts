import type { KeyboardVariant } from '../model'
import { orangePalette } from '../own-values'
import like from '../kv5088/kv5088_qj069_qv304_1m_8k'

export default {
  family: 'Yc3123KeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8, COMMONCOLOR: orangePalette },
  like,
  keys: 'c13r0:@192 Pause:_ PgUp:_ PgDn:_ c14r3:PgUp c15r3:Pause Up:PgDn c15r4:Up',
  fn: `
    Esc:_ F2:@18A F3:@221 F4:@223 F5:@183 F6:@CD F7:@B6 F8:@B5 F9:8,0,4 F10:8,0,4 F11:8,0,4 F12:8,0,4 @192:LAlt+Tab
    Grave:10,2 Ins:13,1,4 Home:13,1,5 E:14,0 R:14,0,1 T:14,0,2 Y:14,0,5 Bksl:13,5,1 Del:13,1,7 End:13,1,8 L:10,9
    PgUp:13,1,6 Z:13,8,1 X:13,8,2 M:@E2 Comma:@EA Dot:@E9 PgDn:13,1,9 Up:13,2,1 LCtl:13,8 LAlt:13,8,3 Space:10,8
    RAlt:10,11 Left:13,5,0,2 Right:13,5,0,1 c16r5:_
  `,
} satisfies KeyboardVariant
