import like from '../kv5088/kv5088_qj007_tirloweqv015'
import type { KeyboardVariant } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: '@E9:_ @EA:_ Del:_ @E2:_ PgUp:_ PgDn:_ c8r5:RCtl c9r5:Fn RAlt:_ Fn:_ c15r5:Del',
  fn: `
    Esc:Grave Back:10,8 Y:14,0,6 I:PrSc O:ScLk P:Pause A:@CD S:@B6 D:@B5 F:@E2 G:@E9 H:@EA J:Ins K:Home L:PgUp Enter:_
    Z:10,5 X:10,5,1 V:10,12 M:End Comma:PgDn Slash:13,5,1 LCtl:_ Space:10,24
  `,
  mac: 'c1r0:14,0 3:LCtl+Up+_',
} satisfies KeyboardVariant
