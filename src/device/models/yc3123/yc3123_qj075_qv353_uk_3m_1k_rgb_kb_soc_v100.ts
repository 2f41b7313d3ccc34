/*
 * Describes a five-row keyboard with its own colours. It has no F row or arrow keys, so fn puts F1
 * to F12 on 1 to Equal and the arrows on Slash, RAlt, Menu and RCtl.
 */
import type { KeyboardModel } from '../model'

/**
 * COMMONCOLOR lists seven colours as hex numbers, from 0xff0000 to 0xffffff.
 */
export default {
  family: 'Yc3123KeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8, COMMONCOLOR: [0xff0000, 0x00ff00, 0x0000ff, 0x7700ff, 0xffff00, 0x00ffee, 0xffffff] },
  rows: `
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back
    Tab Q W E R T Y U I O P LBr RBr
    Caps A S D F G H J K L Semi Quote Hash Enter
    LSh IsoBksl Z X C V B N M Comma Dot Slash _ RSh
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Menu RCtl Fn
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:Del Tab:13,5,1 W:14,0,5
    E:14,0 R:14,0,1 Y:PrSc U:ScLk I:Pause O:13,3,1 P:13,3,2 LBr:13,2,2 RBr:13,2,1 A:@B6 S:@B5 D:@CD F:@EA G:@E9 H:Ins
    J:Home K:PgUp Enter:13,1 V:@E2 M:End Comma:PgDn Slash:Up LWin:10,3 Space:10,2 RAlt:Left Menu:Down RCtl:Right
  `,
  mac: 'LWin:_',
} satisfies KeyboardModel
