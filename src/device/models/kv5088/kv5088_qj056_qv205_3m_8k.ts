/*
 * Defines a full layout with PgUp, PgDn, Del and Menu down the left edge.
 */
import type { KeyboardModel } from '../model'

/**
 * B and Space each fill two cells, so neither name points to a single place.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _
    Esc Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back
    PgUp Tab Q W E R T Y U I O P LBr RBr Bksl
    PgDn Caps A S D F G H J K L Semi Quote _ Enter
    Del LSh Z X C V B B N M Comma Dot Slash Up RSh
    Menu LCtl LWin LAlt _ _ _ Space Space _ _ Fn Left Down Right
  `,
  fn: `
    Esc:10,2 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,8 Q:14,0 W:14,0,1 E:14,0,2
    R:14,0,5 T:14,0,6
  `,
  mac: '',
} satisfies KeyboardModel
