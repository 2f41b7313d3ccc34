/*
 * Defines the left part of a keyboard, ending at 6, T, G and B, with a few extra keys in columns 7
 * to 9.
 */
import type { KeyboardModel } from '../model'

/**
 * Cells c1r0 to c6r0 are blank in rows, so fn and mac name them by position: F1 to F6 and 1 to 6.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _ _ _ _ _ _ _ PgUp @B6 @EA
    Esc 1 2 3 4 5 6 PgDn @B5 @E9
    Tab Q W E R T _ 10,12 @CD @E2
    Caps A S D F G
    LSh _ Z X C V B
    LCtl Fn LAlt _ _ _ Space
  `,
  fn: `
    c1r0:F1 c2r0:F2 c3r0:F3 c4r0:F4 c5r0:F5 c6r0:F6 Esc:Grave 1:@70 2:@6F 3:LWin+Tab 4:LWin+E 5:@18A 6:@223 Tab:13,3,2
    Q:13,3,1 W:13,2,2 E:13,2,1 R:13,5,1 T:13,1 A:10,12 S:13,8,2 D:13,8,1 F:13,8,3 G:13,8 LSh:13,9,1,2 Z:13,9,1,1
    X:13,9,2,2 C:13,9,2,1 V:13,9,3 B:13,9 LCtl:10,24 LAlt:13,5 Space:10,5,3
  `,
  mac: 'c1r0:1 c2r0:2 c3r0:3 c4r0:4 c5r0:5 c6r0:6 3:LCtl+Up+_ 4:@29F LAlt:_',
} satisfies KeyboardModel
