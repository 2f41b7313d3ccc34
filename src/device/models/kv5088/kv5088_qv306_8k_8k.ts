import type { KeyboardVariant } from '../model'
import like from './kv5088_qv190_8k_dm'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '@EA:_ Ins:Del @E9:_ Del:PgUp @E2:_ PgUp:PgDn IsoBksl:_ PgDn:End RAlt:Fn Fn:RCtl RCtl:_',
  fn: `
    Esc:13,1,3,1 F1:_ F2:_ F3:_ F4:_ F5:_ F6:_ F7:_ F8:_ F9:_ F11:_ F12:_ Grave:13,6 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5
    5:14,0,6 0:8,0,3 Minus:@EA Equal:@E9 Back:10,12 Del:10,27 Tab:10,16,1 I:Ins O:_ P:PrSc Bksl:13,1 PgUp:13,5,1
    Caps:10,17 L:@223 Enter:13,5,1 PgDn:10,9 LSh:10,26 Z:_ X:_ C:_ V:_ M:_ Slash:@192 RSh:@194 End:Home Space:10,8 Fn:_
  `,
} satisfies KeyboardVariant
