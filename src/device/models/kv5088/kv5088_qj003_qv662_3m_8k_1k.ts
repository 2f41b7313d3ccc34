import type { KeyboardVariant } from '../model'
import like from './kv5088_qj021_qv736_qj041_v1_3m_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'PrSc:_ Ins:_ Bksl:Yen c12r3:Hash RSh:Ro Up:RSh c14r4:Up c3r5:NConv Space:_ c7r5:Space c9r5:Conv RAlt:Kana',
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:@192 F4:@223 F6:@B6 F7:@B5 F9:@B7 Minus:_ Equal:_ Back:10,8 Del:10,12 RBr:_ PgUp:13,1
    PgDn:13,5,1 Z:13,5 X:_ Ro:_ RSh:_ Up:13,2,1 c6r5:_
  `,
  mac: 'F3:LCtl+Up F4:18,0,226,44 F5:LCtl+Down F6:LWin+Space F7:@B6 F9:@B5',
} satisfies KeyboardVariant
