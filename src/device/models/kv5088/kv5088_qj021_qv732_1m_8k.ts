/*
 * Sets seven colours, removes several keys, and moves the arrows one place left into RCtl's place.
 * Their Fn entries follow, and c14r5 is blanked.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj021_qv719_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8, COMMONCOLOR: [0xff0000, 0xffff00, 0x00ff00, 0x0000ff, 0x00ffff, 0x7700ff, 0xffffff] },
  like,
  keys: 'Ins:_ Del:_ PgUp:_ PgDn:Del RCtl:Left Left:Down Down:Right Right:_',
  fn: 'A:_ S:_ Left:13,3,1 Down:13,2,2 Right:13,3,2 c14r5:_',
  mac: 'LWin:LAlt',
} satisfies KeyboardVariant
