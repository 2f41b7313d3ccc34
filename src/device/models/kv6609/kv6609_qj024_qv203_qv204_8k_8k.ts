import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back
    Tab Q W E R T Y U I O P LBr RBr Bksl Del
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash _ RSh PgDn Up
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:13,1,3,1 1:@70 2:@6F 3:LWin+Tab 4:LCtl+LAlt+Del 5:LWin+RSh+S 6:LWin+I 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA
    Equal:@E9 Back:10,9 Tab:10,16,1 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:14,0,6 I:Ins P:PrSc LBr:Home RBr:End Bksl:13,1
    Del:@E2 Caps:10,25 F:10,24 L:@223 Enter:13,5,1 PgUp:@E9 LSh:10,32 Comma:10,33 Dot:13,8 Slash:@192 c12r4:@194
    RSh:@194 PgDn:@EA Up:13,2,1 LCtl:13,6 LWin:10,3 Space:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '3:@29F 4:@2A0 5:13,2,2 6:13,2,1 LWin:_',
} satisfies KeyboardModel
