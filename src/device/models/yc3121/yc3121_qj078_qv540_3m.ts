import type { KeyboardVariant } from '../model'
import like from './yc3121_qv098_qv099_dm_v300'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
  keys: 'Ins:Home c12r3:Hash c1r4:IsoBksl RAlt:_',
  fn: `
    Back:10,8 Home:Ins Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:13,6 Y:13,6,1 U:13,6,2 I:13,6,128 LBr:13,3,1 RBr:13,3,2
    Enter:10,12 Z:@B6 X:@CD C:@B5 V:@E9 B:@EA N:@E2 PgDn:ScLk LCtl:10,13 Left:13,5 Right:13,5,1
  `,
  mac: '',
} satisfies KeyboardVariant
