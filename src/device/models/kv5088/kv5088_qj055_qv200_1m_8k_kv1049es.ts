/*
 * Defines a small full layout whose F keys are reached on Fn with the number row; mac replaces
 * those twelve entries.
 */
import type { KeyboardModel } from '../model'

/**
 * The lone underscore keeps row 0 empty, so Esc is at c0r1. LSh has no blank after it, which puts
 * Z at column 1.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back
    Tab Q W E R T Y U I O P LBr RBr Bksl
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh Z X C V B N M Comma Dot Slash RSh Up Del
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn Left Down Right
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Bksl:13,1 J:Ins L:13,8
    Semi:13,8,3 Enter:10,12 Z:10,5,1 X:10,5 RSh:13,5,1 Up:13,2,1 Del:PrSc LWin:10,3 Space:10,2 Left:13,3,2 Down:13,2,2
    Right:13,3,1
  `,
  mac: '1:@70 2:@6F 3:@29F 4:@2A0 5:18,0,227,44 6:LWin+Space 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 LWin:_',
} satisfies KeyboardModel
