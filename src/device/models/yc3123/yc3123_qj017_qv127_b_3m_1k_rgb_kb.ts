import type { KeyboardVariant } from '../model'
import like from './yc3123_qv127_soc'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  mac: 'F3:@29F F4:10,25,227,43 F5:LCtl+LWin+Space F6:RWin+LSh+3 LWin:_ LAlt:10,3',
} satisfies KeyboardVariant
