/*
 * Blanks L in fn and adds mac codes for F1 to F12, which the base lacks.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3123_qv270_soc'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  fn: 'L:_',
  mac: 'F1:@70 F2:@6F F3:@2A0 F4:LWin+Space F5:10,24 F6:RWin+LSh+4 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 LWin:_',
} satisfies KeyboardVariant
