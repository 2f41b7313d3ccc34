import type { KeyboardVariant } from '../model'
import { violetPalette } from '../own-values'
import like from '../kv5088/kv5088_qv055_dm_8k_002'

export default {
  family: 'Yc3123KeyboardProtocol',
  own: { DAZZLE: 8, NORMAL: 7, COMMONCOLOR: violetPalette },
  like,
  keys: 'Ins:@E2 c15r0:@E9 c16r0:@E2 c15r1:@EA c12r2:Hash c1r3:IsoBksl c1r4:LWin LWin:LAlt LAlt:_ N#2:_ c11r4:RCtl',
  fn: `
    Back:_ W:10,10 U:PrSc I:ScLk O:Pause LBr:13,3,1 RBr:13,3,2 Bksl:_ Del:Ins A:10,5,1 S:10,5 H:@70 J:@6F K:LWin+Tab
    L:@194 PgUp:End X:10,12 V:@CD B:@B6 N:@B5 M:@E2 Comma:@EA Dot:@E9 PgDn:13,1 LWin:10,3 LAlt:_ Left:13,5 Right:13,5,1
  `,
  mac: 'K:LCtl+Up L:@2A0 LWin:_',
} satisfies KeyboardVariant
