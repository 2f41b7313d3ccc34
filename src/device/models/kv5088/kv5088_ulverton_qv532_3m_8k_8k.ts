/*
 * Adapts its base layout by swapping two pairs of entries.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_ulverton_qv417_3m_8k_8k'

/**
 * mac puts 10,3 back on LWin, which the base's mac clears.
 */
export default {
  family: 'ColourCodeKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8 },
  like,
  keys: '@E9:@EA 13,2,1:13,2,2 @EA:@E9 13,2,2:13,2,1',
  fn: 'F9:8,0,3 F10:8,0,3 F11:8,0,3 F12:8,0,3',
  mac: 'LWin:10,3',
} satisfies KeyboardVariant
