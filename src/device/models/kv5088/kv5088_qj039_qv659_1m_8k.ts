import type { KeyboardVariant } from '../model'
import like from './kv5088_qj001_qj015_qv031_1m_8k'

/**
 * RAlt's cell becomes Fn and Fn's becomes RCtl, so the RCtl entries apply to the old Fn cell.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c14r0:@E2 Home:_ Hash:_ IsoBksl:_ c5r5:@EA c7r5:@E9 RAlt:Fn Fn:RCtl',
  fn: `
    Tab:10,2 W:10,10 P:PrSc LBr:ScLk RBr:Pause Caps:_ A:10,5 S:10,5,1 PgUp:Home Z:@70 X:@6F C:LWin+Tab V:@223 B:@194
    N:@221 M:@B6 Comma:@CD Dot:@B5 RSh:_ PgDn:End RCtl:LWin+LSh+F23
  `,
  mac: 'P:RWin+LSh+3 LBr:_ RBr:_ C:LCtl+Up+_ V:F11 B:18,227,225,6 LWin:LAlt RCtl:10,24',
} satisfies KeyboardVariant
