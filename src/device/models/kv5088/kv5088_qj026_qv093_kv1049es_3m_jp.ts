/*
 * Gives the base Japanese keys. Enter takes Bksl's place and Hash takes Enter's, so their Fn
 * entries, 10,8 and 13,5,1, change places as well.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj026_qv093_rt001_3m_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Bksl:Enter Enter:Hash c14r3:Yen RSh:Ro c13r4:RSh c1r5:LWin LWin:LAlt LAlt:NConv c9r5:Conv RAlt:Kana',
  fn: 'Enter:10,8 End:_ Hash:13,5,1 Z:8,0,4 X:8,0,4,1 C:8,0,4,2 V:8,0,4,3 LWin:10,3 LAlt:_',
  mac: 'F3:@29F F4:@2A0 F5:18,0,227,44 F6:RWin+LSh+4 LWin:_',
} satisfies KeyboardVariant
