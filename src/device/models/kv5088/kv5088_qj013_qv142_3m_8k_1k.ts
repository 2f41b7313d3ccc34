import type { KeyboardVariant } from '../model'
import like from './kv5088_qj056_qv721_80_8k_8k_3m'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '0,0,2:Ins 0,0,3:Home Home:Del Del:End c8r5:RAlt RAlt:Fn Fn:RCtl RCtl:Left Left:Down Down:Right Right:PrSc',
  fn: `
    Ins:13,6,6 Del:13,8 End:_ C:8,0,4 V:8,0,4,1 B:8,0,4,2 N:8,0,4,3 M:13,6,255 LCtl:13,6,128 Left:13,8,2,2
    Down:13,8,1,2 Right:13,8,2,1 PrSc:_
  `,
  mac: 'LWin:LAlt',
} satisfies KeyboardVariant
