import type { KeyboardVariant } from '../model'
import like from './yc3123_qj075_qv353_3m_1k_3364'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'c12r3:RSh RSh:Up c8r4:RCtl c9r4:Fn RAlt:Left Menu:Down RCtl:Right Fn:Del',
  fn: `
    Back:10,8 Tab:_ Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Y:14,0,6 U:_ I:PrSc O:ScLk P:Pause LBr:_ RBr:_ A:@CD S:@B6 D:@B5
    F:@E2 H:@EA J:Ins K:Home L:PgUp V:10,9 Slash:13,5,1 Up:13,2,1 Space:10,24 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '1:@70 2:@6F 3:LCtl+Up 4:@29F 5:_ 6:_ 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9',
} satisfies KeyboardVariant
