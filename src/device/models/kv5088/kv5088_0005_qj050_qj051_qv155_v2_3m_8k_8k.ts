/*
 * Lays out a left-hand board that ends at 7, Y, H and N. The lone blank row keeps Esc at r1, and
 * Fn+1 to 7 give F1 to F7.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _
    Esc 1 2 3 4 5 6 7
    Tab Q W E R T Y
    Caps A S D F G H
    LSh _ Z X C V B N
    LCtl Fn LAlt _ _ _ Space
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 Tab:13,1 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:13,3,1 Y:13,3,2 A:10,5,1
    S:10,5 F:13,2,2 G:13,2,1 Z:18,0 X:10,9 C:13,8 V:13,5 B:13,5,1 LCtl:10,24 Space:10,2
  `,
  mac: '',
} satisfies KeyboardModel
