/*
 * Describes a whole keyboard without function or navigation keys of its own.
 */
import type { KeyboardModel } from '../model'

/**
 * Fn supplies Ins, Home and PgUp from L, Semi and Quote, and Del, End and PgDn below them. The Mac
 * list replaces 1 to 6 and LWin.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back
    Tab Q W E R T Y U I O P LBr RBr Bksl
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Menu RCtl Fn
  `,
  fn: `
    Esc:Grave 1:@194 2:@223 3:@18A 4:@192 5:@183 6:@B7 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 Back:10,12 P:PrSc
    LBr:ScLk RBr:Pause Bksl:13,5,1 A:10,5 S:10,5,1 L:Ins Semi:Home Quote:PgUp Enter:13,1 Comma:Del Dot:End Slash:PgDn
    RSh:10,25 LCtl:10,24 LWin:10,3
  `,
  mac: '1:@70 2:@6F 3:@2A0 4:@29F 5:LWin+Space 6:RWin+LSh+4 LWin:LAlt',
} satisfies KeyboardModel
