/*
 * Reworks a shared yc3123 layout and sets eight colours of its own.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3123_qj003_qv110_qv241_qv242_1m_1k'

/**
 * In keys, PgUp replaces End and PgDn replaces PgUp, so the fn codes for PgUp and PgDn belong to
 * those new places.
 */
export default {
  family: 'Yc3123KeyboardProtocol',
  own: {
    DAZZLE: 8,
    NORMAL: 0,
    COMMONCOLOR: [0xffffff, 0xff0000, 0x00ff00, 0x0000ff, 0xffff00, 0x00ffee, 0xff8000, 0x7700ff],
  },
  like,
  keys: 'End:PgUp 13,1:19,3 PgUp:PgDn 13,2,1:19,1,1 PgDn:_ 13,2,2:19,1',
  fn: `
    F3:@18A F4:@192 F5:@183 F6:@B7 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 @E2:19,3 Back:13,6,128 Ins:13,6
    Tab:13,5,1 W:10,10 O:Pause P:Home Bksl:13,1 PgUp:13,6,1 L:PrSc Enter:13,6,3 PgDn:13,6,2 Space:10,8 RCtl:_
  `,
  mac: 'F3:10,25,2 F4:F11 F:10,13 LWin:10,3',
} satisfies KeyboardVariant
