import type { KeyboardModel } from '../model'

export default {
  family: 'CommonKbYcBase',
  own: {
    COMMONCOLOR: [0xff0000, 0x00ff00, 0x0000ff, 0xff5000, 0xff00ff, 0xffff00, 0xffffff],
    macroPause: 1000,
  },
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp
    Caps A S D F G H J K L Semi Quote @CD Enter PgDn
    LSh _ Z X C V B N M Comma Dot Slash RSh Up Down
    LCtl LWin LAlt @EA @E9 _ Space _ _ _ RAlt Fn RCtl Left Right
  `,
} satisfies KeyboardModel
