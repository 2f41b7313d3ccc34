import type { KeyboardVariant } from '../model'
import like from './kv5088_qj007_tirloweqv015'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '@E9:@EA c16r0:13,2,2 @EA:@E9 c16r1:13,2,1 Del:PgUp c16r2:13,1 PgUp:PgDn PgDn:_ c9r5:RAlt RAlt:Fn Fn:RCtl',
  fn: 'Esc:Grave Back:Del Tab:13,5,1 PgUp:Home Caps:10,24 Enter:10,12 PgDn:End B:10,8 LCtl:_ Space:10,2',
  mac: '3:LCtl+Up 4:@221 5:@CF LWin:10,3',
} satisfies KeyboardVariant
