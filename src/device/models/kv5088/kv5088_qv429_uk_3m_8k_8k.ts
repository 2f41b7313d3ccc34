import type { KeyboardVariant } from '../model'
import like from './kv5088_qv566_soc_hall_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Bksl:_ c12r3:Hash c1r4:IsoBksl RAlt:_',
  fn: `
    Tab:10,26 T:_ LBr:13,8,3 RBr:13,8 c13r2:_ Del:13,1 Caps:10,5,3 K:Home L:End Semi:13,8,1,1 Quote:13,8,1,2
    PgUp:13,5,1 LSh:13,1,3,1 N:RAlt Slash:_ RSh:10,12 PgDn:10,25 Space:10,8 c9r5:_ RCtl:_
  `,
  mac: '3:@29F 4:@2A0 5:13,2,2 6:13,2,1 LWin:_',
} satisfies KeyboardVariant
