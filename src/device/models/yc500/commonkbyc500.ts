/*
 * Moves LWin onto LAlt's place and LAlt to c3r5 in a kv5088 layout, with 10,3 on LWin.
 */
import like from '../kv5088/kv5088_qv401_qv402_8k_8k_002'
import type { KeyboardVariant } from '../model'

export default {
  family: 'CommonKbYc500',
  like,
  keys: 'LWin:_ LAlt:LWin c3r5:LAlt',
  fn: '@E2:_ 1:10,24 2:10,24,1 3:10,24,2 4:10,24,3 Ins:10,9 @E9:_ @EA:_ Z:8,0,4 X:8,0,4,4 c1r5:_ LWin:10,3',
  mac: '',
} satisfies KeyboardVariant
