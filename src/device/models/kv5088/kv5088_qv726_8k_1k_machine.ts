import type { KeyboardVariant } from '../model'
import like from '../yc3123/yc3123_qj004_qv378_soc'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c16r3:14,0,255 c12r4:RSh RSh:_ c14r4:Up Up:_ LWin:_ LAlt:LWin c3r5:LAlt',
  fn: '5:_ Del:13,1,4 RSh:13,5,1 c13r4:_ Up:13,2,1 c15r4:_ c1r5:_ LWin:10,3 LAlt:13,5 Space:10,16',
  mac: 'LWin:_',
} satisfies KeyboardVariant
