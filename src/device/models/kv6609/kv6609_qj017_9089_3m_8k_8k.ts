import type { KeyboardVariant } from '../model'
import like from '../yc3123/yc3123_qj004_qv378_soc'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: 'c18r0:25,2,1 c18r1:25,2,2 RAlt:_ Fn:RAlt Menu:Fn RCtl:Menu Left:RCtl Down:Left Right:Down c16r5:Right',
  fn: `
    Esc:_ F3:LWin+Tab F4:LAlt+Tab F5:@221 F6:LWin+Space Grave:_ 5:_ Ins:_ Bksl:13,1 Del:_ Caps:13,9 A:13,9,3
    Enter:13,5,1 Z:_ X:10,9 C:_ V:_ Slash:_ RSh:_ Space:10,2 Menu:_ RCtl:_ Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up F4:10,26,227,43 F5:LWin+Space F6:10,27,224,44',
} satisfies KeyboardVariant
