/*
 * Rearranges the right-hand modifiers of the like table, puts Fn actions on the digits, and
 * supplies its DAZZLE and NORMAL values through own.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv660_qv661_1m_8k'

/**
 * RCtl:Fn and Fn:Menu can stand side by side only if left names mean keys of the like table.
 */
export default {
  family: 'ColourCodeKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8 },
  like,
  keys: 'RAlt:_ Menu:RAlt RCtl:Fn Fn:Menu c13r5:RCtl',
  fn: `
    1:@194 2:@18A 3:@221 4:@223 5:@183 6:@CD 7:@B6 8:@B5 9:8,0,4 0:8,0,4,1 Minus:8,0,4,2 Equal:8,0,4,3 E:14,0 R:14,0,1
    T:14,0,2 Y:14,0,5 O:10,5,3 A:_ S:_ G:13,8 Z:_ X:_ B:10,24 Space:10,8
  `,
  mac: '3:LCtl+Up+_ 5:F5 6:F6 LAlt:LAlt',
} satisfies KeyboardVariant
