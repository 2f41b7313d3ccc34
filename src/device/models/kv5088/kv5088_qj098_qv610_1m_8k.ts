/*
 * Standalone Japanese layout, with Yen, Ro, NConv, Conv and Kana in the rows and PgUp, PgDn, Home
 * and End on Fn with the arrows.
 */
import type { KeyboardModel } from '../model'

/**
 * Three '_' after Space bring Conv to column 8 and Down to 13, under Up. 10,24 stands in the rows
 * as a key in its own right.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Yen Back
    Tab Q W E R T Y U I O P LBr RBr
    Caps A S D F G H J K L Semi Quote Hash Enter
    LSh _ Z X C V B N M Comma Dot Slash Ro Up RSh
    LCtl LWin LAlt NConv Space _ _ _ Conv Kana 10,24 Fn Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@E2 F2:@EA F3:@E9 F4:0,0,3 F5:@B6 F6:@CD F7:@B5 F8:0,0,3 F9:10,3 F10:13,2,2 F11:13,2,1 F12:10,9 0:PrSc
    Minus:ScLk Equal:Pause Yen:Ins Up:PgUp Left:Home Down:PgDn Right:End
  `,
  mac: '',
} satisfies KeyboardModel
