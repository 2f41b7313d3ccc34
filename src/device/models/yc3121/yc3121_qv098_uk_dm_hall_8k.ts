import type { KeyboardVariant } from '../model'
import like from './yc3121_qv098_qv099_dm_v300'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'CommonKbYc500',
  own: { COMMONCOLOR: [0xffffff, 0xff0000, 0xff5500, 0xffff00, 0x00ff00, 0x55ffff, 0x0000ff] },
  like,
  keys: `
    c1r0:F1 c2r0:F2 c3r0:F3 c4r0:F4 c5r0:F5 c6r0:F6 c7r0:F7 c8r0:F8 c9r0:F9 c10r0:F10 c11r0:F11 c12r0:F12 Ins:_ Bksl:_
    Del:_ c12r3:Bksl PgUp:_ c1r4:IsoBksl Up:_ PgDn:_ Fn:_ RCtl:Menu Left:Fn Down:RCtl Right:_
  `,
  fn: 'Back:10,2 c14r1:_ RBr:_ c13r2:_ c14r2:_ Bksl:13,1 c14r3:_ c13r4:_ c14r4:_ Space:13,5,1 Fn:_ RCtl:_ c14r5:_',
} satisfies KeyboardVariant
