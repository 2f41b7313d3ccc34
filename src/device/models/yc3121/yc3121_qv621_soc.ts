import type { KeyboardVariant } from '../model'
import like from './yc3121_qv387_soc'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
  keys: 'PrSc:Del Del:_ Ins:Home',
  fn: `
    Del:10,2 c14r0:_ 5:14,0,5 O:PrSc P:ScLk LBr:Pause RBr:Ins PgUp:10,12 Enter:Enter PgDn:_ LSh:LSh RSh:RSh End:13,5,1
    LCtl:LCtl LAlt:LAlt RAlt:RAlt
  `,
} satisfies KeyboardVariant
