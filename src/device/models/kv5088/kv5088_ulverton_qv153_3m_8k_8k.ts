/*
 * Describes one keyboard by its differences from the base layout in like.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_ulverton_qj076_qv153_8k_8k'

/**
 * N0 and NDot take the places of Down and Right, so fn clears both there and sets the arrows
 * again.
 */
export default {
  family: 'ColourCodeKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8 },
  like,
  keys: `
    Hash:_ IsoBksl:_ c17r4:NEnt c8r5:RAlt c9r5:Fn RAlt:Left Fn:Down Left:Right Down:N0 Right:NDot N0:_ NDot:_ NEnt:_
  `,
  fn: 'End:13,1,7 PgDn:13,1,6 RBr:13,8,6 RAlt:10,11 Left:13,5,0,2 Down:13,2,2 Right:13,5,0,1 N0:_ NDot:_',
  mac: 'F1:@70 F2:@6F F3:LCtl+Up F4:18,0,227,44 F5:F5 F6:F6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 LWin:_',
} satisfies KeyboardVariant
