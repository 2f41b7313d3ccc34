import type { KeyboardModel } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause 13,6 13,6,1 _ 13,6,128 @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins PgUp NumLk NDiv NMul _ @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl Del PgDn N7 N8 N9 _ @E2
    Caps A S D F G H J K L Semi Quote Hash Enter Home N4 N5 N6 NSub
    LSh _ Z X C V B N M Comma Dot Slash RSh Up End N1 N2 N3 NAdd
    LCtl LWin LAlt _ _ _ Space _ RAlt Fn 10,36 RCtl Left Down Right N0 NDot NEnt
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:@192 F4:@194 F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 13,6:13,6,2
    13,6,1:13,6,3 Grave:10,35 Ins:10,12 Tab:10,5,1 Del:13,1,3,1 Slash:13,5 RSh:13,5,1 Up:13,2,1 LWin:10,3 RCtl:13,1
    Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:@29F F4:@2A0 F5:13,2,2 F6:13,2,1 LWin:_',
} satisfies KeyboardModel
