/*
 * Builds on the imported model and overrides only the Fn layer, where Fn+L gives Ins and Fn+Quote
 * End.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5008_qv033_dm_004'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: `
    Q:14,0 W:14,0,1 E:14,0,2 R:14,0,3 Y:0,0,3 U:0,0,3 I:@192 O:0,0,3 P:10,5,1 LBr:13,10 RBr:13,10,1 H:PrSc J:ScLk
    K:Pause L:Ins Semi:Home Quote:End
  `,
} satisfies KeyboardVariant
