import type { KeyboardVariant } from '../model'
import { coralPalette } from '../own-values'
import like from './kv6602_qj026_qj027_qv398_3m_1k_1k'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8, COMMONCOLOR: coralPalette },
  like,
  keys: 'Esc:Grave @EA:_ c18r0:@EA Grave:Esc @E9:_ c18r1:@E9 @E2:_ c18r2:@E2 c18r3:25,2 c18r4:25,2,1 c18r5:25,2,2',
  fn: `
    Grave:_ F1:_ F2:_ F3:_ F4:_ F5:_ F6:_ F7:_ F8:_ F9:_ F10:_ F11:_ F12:_ Esc:_ 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8
    9:F9 0:F10 Minus:F11 Equal:F12 Back:10,9 U:_ I:_ O:_ P:PrSc LBr:ScLk RBr:Pause PgUp:13,9 J:_ K:_ L:Ins Semi:Home
    Quote:End PgDn:13,9,3 Comma:25,2,1 Dot:25,2,2 Space:10,2
  `,
  mac: 'F1:_ F2:_ F3:_ F4:_ F5:_ F6:_ 1:@70 2:@6F 3:@29F 4:@2A0 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9',
} satisfies KeyboardVariant
