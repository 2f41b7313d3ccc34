/*
 * Maps each function that only mouse buttons take to an icon. Most are glyphs put together from
 * two path strings, a subject above and a sign below, while the others come from the icon set. The
 * record type asks for an entry for every function name.
 */
import Sleep from '~icons/mingcute/moon-line'
import ZoomIn from '~icons/mingcute/zoom-in-line'
import ZoomOut from '~icons/mingcute/zoom-out-line'
import Countdown from '~icons/mingcute/stopwatch-line'
import type { ButtonFunctionName } from '@/device/codec/key-action-tables'
import { glyph, type Icon } from './own-icons'

const DPI =
  'M1.5 2.5h3.6c2.6 0 4.2 1.6 4.2 4.2s-1.6 4.2-4.2 4.2H1.5zm2 1.8v4.8h1.5c1.4 0 2.2-.9 2.2-2.4s-.8-2.4-2.2-2.4z' +
  'M11 2.5h4c1.9 0 3 1 3 2.8S16.9 8.1 15 8.1h-2v2.8h-2zm2 1.7v2.2h1.7c.9 0 1.3-.4 1.3-1.1s-.4-1.1-1.3-1.1z' +
  'M20 2.5h2v8.4h-2z'
const PROFILES = 'M12 1 21 4.7 12 8.4 3 4.7zM3 7.6l9 3.7 9-3.7v2.2l-9 3.7-9-3.7z'
const GUN = 'M2.5 2.5H4V2h2v.5h15v4h-7.5c-.2 1.5-1 2.3-2.5 2.3H9.2L8 12.5H3.5l1.4-4.8L2.5 6.5z'

/**
 * The signs keep to the space from 14 down, below the subjects, so the joined paths do not
 * overlap.
 */
const NEXT = 'M11 15h2v2.5h2.5v2H13V22h-2v-2.5H8.5v-2H11z'
const PREVIOUS = 'M8.5 17.5h7v2h-7z'
const IN_TURN = 'M6 15.5h9.5V14l3.5 2.5-3.5 2.5v-1.5H6zM18 21.5H8.5V23L5 20.5 8.5 18v1.5H18z'

const changes = (subject: string) => ({
  next: glyph(subject + NEXT),
  previous: glyph(subject + PREVIOUS),
  inTurn: glyph(subject + IN_TURN),
})
/**
 * The names on the left must keep the order of the subjects on the right.
 */
const [dpi, profile, gun] = [DPI, PROFILES, GUN].map(changes)

/** Icons of the functions that only buttons of mice take. */
export const buttonFunctionIcons: Record<ButtonFunctionName, Icon> = {
  放大: ZoomIn,
  缩小: ZoomOut,
  'dpi+': dpi.next,
  'dpi-': dpi.previous,
  dpi_loop: dpi.inTurn,
  Profile加: profile.next,
  Profile减: profile.previous,
  profile_loop: profile.inTurn,
  倒计时: Countdown,
  枪械切换加: gun.next,
  枪械切换减: gun.previous,
  '枪械切换(循环)': gun.inTurn,
  系统睡眠: Sleep,
}
