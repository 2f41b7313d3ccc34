/*
 * Shifts the navigation keys along: Ins's place becomes Del, Del's PgUp, PgUp's PgDn and PgDn's
 * End.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv656_qv657_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Ins:Del Del:PgUp PgUp:PgDn PgDn:End RCtl:_',
  fn: 'Esc:_ Tab:10,5,3 B:10,26 M:@E2 Comma:@EA Dot:@E9 LCtl:10,25 Space:_',
  mac: 'LWin:_',
} satisfies KeyboardVariant
