import type { KeyboardVariant } from '../model'
import like from './kv5088_qj005_qv011_8k_dm'

export default {
  family: 'ColourCodeKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8 },
  like,
  keys: 'Ins:_ c15r0:@EA c15r1:@E9 Bksl:_ c15r2:@E2',
  fn: `
    Esc:_ F11:8,0,4,2 F12:8,0,4,3 Back:_ E:14,0 R:14,0,1 T:14,0,2 Y:14,0,5 U:14,0,6 c13r2:_ G:_ H:_ J:_ K:_
    Hash:13,5,1 Space:10,8
  `,
  mac: '',
} satisfies KeyboardVariant
