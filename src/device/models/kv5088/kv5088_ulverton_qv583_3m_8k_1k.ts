/*
 * Shifts the bottom-row modifiers of its base layout.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv660_qv661_1m_8k'

/**
 * LWin moves to LAlt's place, so fn has to set 10,3 there.
 */
export default {
  family: 'ColourCodeKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8 },
  like,
  keys: 'LWin:_ LAlt:LWin c3r5:LAlt RAlt:_ Menu:RAlt RCtl:Fn Fn:Menu c13r5:RCtl',
  fn: 'Esc:_ E:14,0 R:14,0,1 T:14,0,2 Y:14,0,5 U:14,0,6 A:_ S:_ Z:_ X:_ c1r5:_ LWin:10,3',
  mac: 'LWin:_',
} satisfies KeyboardVariant
