import type { KeyboardVariant } from '../model'
import like from './yc3121_qv221_soc'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
  keys: '@E2:18,0 @EA:LWin+Semi @E9:10,32 @192:13,1 c20r3:NEnt NEnt:_ c9r5:RAlt RAlt:_',
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:@221 F5:@194 F6:2,2 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 PrSc:_ ScLk:_
    Pause:_ 13,1:10,12 1:13,6 2:13,6,1 3:13,6,2 4:13,6,3 5:13,6,4 7:_ 8:_ 9:_ 0:_ Minus:_ Equal:_ Back:Del W:10,10
    I:14,0 O:14,0,1 P:14,0,2 RBr:ScLk Del:13,5,1 Enter:10,8 LSh:_ RSh:_ c20r4:_ LCtl:_ LAlt:_ c10r5:_ RWin:_ RCtl:_
  `,
} satisfies KeyboardVariant
