import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back
    Tab Q W E R T Y U I O P LBr RBr Bksl
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh
    LCtl _ LWin LAlt _ _ Space _ _ _ RAlt Fn Menu RCtl
  `,
  fn: `
    Esc:Grave 1:@70 2:@6F 3:LWin+Tab 4:@194 5:@18A 6:@223 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 Back:10,12
    Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 LBr:13,2,2 RBr:13,2,1 Bksl:13,1 Semi:13,3,1 Quote:13,3,2 Enter:13,5,1 M:10,5,3
    LWin:10,3 Space:10,2 RCtl:10,8
  `,
} satisfies KeyboardModel
