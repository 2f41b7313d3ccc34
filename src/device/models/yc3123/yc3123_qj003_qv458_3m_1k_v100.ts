import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj003_qv569_1m_8k_kv1049es'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'Del:_ @EA:_ c18r0:@E9 c19r0:13,2,1 @E9:_ c18r1:@EA c19r1:13,2,2 End:Del @E2:_ c18r2:@E2 c19r2:13,1',
  fn: `
    Esc:_ F1:@70 F2:@6F F3:LWin+D F4:LWin+Tab F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 1:14,0
    2:14,0,1 3:14,0,2 4:14,0,5 Minus:_ Equal:_ Back:10,8 Ins:LWin+Dot O:_ LBr:Home RBr:End Bksl:10,12 Del:LWin+LSh+S A:_
    S:_ Semi:PrSc Quote:Pause Dot:ScLk Slash:Menu Up:13,1 PgDn:13,5 Space:10,2 Left:13,3,1 Down:13,5,1 Right:13,3,2
  `,
  mac: 'F3:LWin+H F4:@2A0 F5:13,2,2 F6:13,2,1 Ins:LWin+LCtl+Space Del:LWin+LSh+4',
} satisfies KeyboardVariant
