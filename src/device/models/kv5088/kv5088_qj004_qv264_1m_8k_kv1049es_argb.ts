/*
 * Takes the imported layout, adds side light colours from a shared list and gives mac many
 * bindings of its own.
 */
import type { KeyboardVariant } from '../model'
import { steadyColours } from '../own-values'
import like from './kv5088_qj004_qv514_3m_8k_8k'

/**
 * Mac number keys count up in the last value: 1 is 10,24,0,1 and 0 is 10,24,0,10.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  own: { sideLightColours: steadyColours },
  like,
  fn: '1:_ 2:_ 3:_ 4:_ Back:_',
  mac: `
    F3:@29F F5:F5 F6:F6 c13r0:10,12 1:10,24,0,1 2:10,24,0,2 3:10,24,0,3 4:10,24,0,4 5:10,24,0,5 6:10,24,0,6
    7:10,24,0,7 8:10,24,0,8 9:10,24,0,9 0:10,24,0,10 Ins:_ Home:_ I:PrSc O:ScLk P:Pause Del:13,1,4 End:_ J:Ins Pause:_
    PgUp:_ M:Menu Slash:13,5 RSh:13,5,1 c13r4:13,2,1 Up:_ PgDn:_ RAlt:0,0,3 Menu:13,1 RCtl:13,3,1 Left:13,2,2
    Down:13,3,2 Right:_
  `,
} satisfies KeyboardVariant
