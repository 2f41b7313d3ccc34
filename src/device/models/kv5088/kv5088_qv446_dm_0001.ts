import type { KeyboardVariant } from '../model'
import like from './kv5088_qj039_qv446_soc'

export default {
  family: 'PrecisionMagneticKeyboardProtocol',
  like,
  keys: 'Del:Grave Home:Del',
  fn: 'Grave:_ Q:_ W:_ E:_ R:_ T:_',
  mac: 'P:RWin+LSh+3',
} satisfies KeyboardVariant
