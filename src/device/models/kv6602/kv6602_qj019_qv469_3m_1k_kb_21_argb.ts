/*
 * Adapts a base layout with a number pad.
 */
import type { KeyboardVariant } from '../model'
import like from './kv6602_qv686_3m'

/**
 * Back and Fn trade places, so the left-hand names in keys mean the base's keys, not those already
 * changed.
 */
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: '@192:Tab Back:Fn Fn:Back c15r0:@EA c15r1:@E9 c15r2:Back',
  fn: `
    Esc:10,2 Tab:_ Fn:_ Back:10,12 N7:13,5,1 N8:@192 NumLk:_ NDiv:13,3,1 NMul:13,3,2 NSub:13,2,2 N5:14,0,6 N6:13,1
    NAdd:13,2,1 N0:8,0,3 NDot:10,8
  `,
  mac: 'Tab:14,0',
} satisfies KeyboardVariant
