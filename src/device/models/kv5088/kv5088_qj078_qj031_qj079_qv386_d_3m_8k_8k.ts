/*
 * Describes a full keyboard as text: six rows of key names, an Fn layer of key:action pairs, and
 * mac pairs that give F3 to F6 other actions and put '_' on LWin. A sibling variant builds on this
 * table through like.
 */
import type { KeyboardModel } from '../model'

/**
 * Each '_' holds a column: in the fourth row Quote is column 11, '_' 12 and Enter 13, counted from
 * 0, so dropping it would shift Enter.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del Ins End _ _ _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back NumLk NDiv NMul NSub _ @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl N7 N8 N9 NAdd _ @E2
    Caps A S D F G H J K L Semi Quote _ Enter N4 N5 N6
    LSh _ Z X C V B N M Comma Dot Slash RSh Up N1 N2 N3 NEnt
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right N0 NDot
  `,
  fn: `
    Esc:10,128 F1:@70 F2:@6F F3:18,0,226,43 F4:LWin+D F5:@224 F6:@221 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    Del:10,9 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Back:13,1 NDiv:PrSc NMul:ScLk NSub:Pause Tab:10,8 W:10,10 P:19,2
    Bksl:13,5,1 Semi:13,8,1,1 Quote:13,8,1,2 Enter:13,8 C:0,0,3 Up:13,2,1 LWin:10,3 RCtl:10,26 Left:13,3,1 Down:13,2,2
    Right:13,3,2
  `,
  mac: 'F3:@29F F4:@2A0 F5:LCtl+Down F6:LWin+Space LWin:_',
} satisfies KeyboardModel
