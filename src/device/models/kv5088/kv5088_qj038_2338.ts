import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _ _ _ _ _ _ _ _ _ _ _ _ _ _ _ @E9
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back _ @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl Del @CD
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
} satisfies KeyboardModel
