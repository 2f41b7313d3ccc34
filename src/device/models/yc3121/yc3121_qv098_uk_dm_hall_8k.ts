import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  own: { COMMONCOLOR: [0xffffff, 0xff0000, 0xff5500, 0xffff00, 0x00ff00, 0x55ffff, 0x0000ff] },
  rows: `
    _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back
    Tab Q W E R T Y U I O P LBr RBr
    Caps A S D F G H J K L Semi Quote Bksl Enter
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh
    LCtl _ LWin LAlt _ _ Space _ _ RAlt _ Menu Fn RCtl
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,2 A:10,5 S:10,5,1
    Bksl:13,1 LWin:10,3 Space:13,5,1
  `,
} satisfies KeyboardModel
