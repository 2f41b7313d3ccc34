import type { KeyboardVariant } from '../model'
import like from '../pan1086/pan1086_qv349_soc'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: '10,9:10,12 c12r3:Hash c1r4:IsoBksl c9r5:RAlt RAlt:Fn Fn:RCtl',
  fn: 'Back:10,8 K:Home Space:10,12',
  mac: 'F4:LWin+Space F5:10,27',
} satisfies KeyboardVariant
