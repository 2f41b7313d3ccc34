/*
 * Swaps Ins and Home and turns End's cell into Right, where the Fn entry 13,3,2 then applies; the
 * old Right cell goes blank.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj017_qv114_8k_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Ins:Home @EA:_ Home:Ins @E9:_ @E2:_ End:Right RAlt:_ RCtl:Menu Right:_',
  fn: `
    Esc:10,2 F4:@194 F6:PrSc Grave:_ 1:_ Back:_ PgUp:10,12 Caps:_ A:10,5 S:10,5,1 X:_ Right:13,3,2 Space:10,8 c14r5:_
  `,
  mac: 'F4:@2A0 F5:18,0,227,44 F6:RWin+LSh+4',
} satisfies KeyboardVariant
