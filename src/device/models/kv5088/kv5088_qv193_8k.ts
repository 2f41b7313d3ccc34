/*
 * Names no keys: rows is a lone '_', so fn and mac address them by column and row, as in c3r0,
 * which is LWin+D in fn and LCtl+Up in mac.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _
  `,
  fn: `
    c0r0:10,2 c1r0:@70 c2r0:@6F c3r0:LWin+D c4r0:LWin+Tab c5r0:LWin+Dot c6r0:PrSc c7r0:@B6 c8r0:@CD c9r0:@B5 c10r0:@E2
    c11r0:@EA c12r0:@E9 c1r1:14,0 c2r1:14,0,1 c3r1:14,0,2 c4r1:14,0,5 c13r1:10,8 c12r2:10,12 c13r2:13,1 c13r3:13,5,1
    c2r4:13,8,1 c3r4:13,8,2 c4r4:13,8 c5r4:13,8,3 c13r4:13,2,1 c1r5:10,3 c12r5:13,3,1 c13r5:13,2,2 c14r5:13,3,2
  `,
  mac: 'c3r0:LCtl+Up c4r0:10,25,227,43 c5r0:LCtl+LWin+Space c6r0:RWin+LSh+3 c1r5:_',
} satisfies KeyboardModel
