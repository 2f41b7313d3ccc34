import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv656_qv657_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Ins:Home',
  fn: `
    Back:10,2 Home:10,33 Tab:10,24 Del:Ins A:@EA S:@E2 D:@E9 PgUp:Home Z:@B6 X:@CD C:@B5 PgDn:End LCtl:_ Space:10,32
  `,
  mac: 'LWin:_',
} satisfies KeyboardVariant
