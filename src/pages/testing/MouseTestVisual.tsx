/*
 * Turns the state of the buttons and the wheel into data attributes on an SVG and on the track
 * beside it, which leaves the look to the stylesheet. It keeps no state: records, wheel and ref
 * come from the parent, which also measures the track through that ref.
 */
import type { RefObject } from 'react'
import IconDown from '~icons/mingcute/down-line'
import IconUp from '~icons/mingcute/up-line'
import { type ButtonKey, type ButtonRecord, buttonKeys, type WheelTurn } from './mouse-test'
import css from './mouse-testing.module.css'

const BODY =
  'M150 6C236 6 268 50 270 150C272 214 262 250 266 310C270 398 226 434 150 434S30 398 34 310C38 250 28 214 30 150C32 50 64 6 150 6Z'

const shapes: Record<ButtonKey, string> = {
  left: 'M142 14V186Q90 186 40 200Q36 176 37 150C39 60 68 16 142 14Z',
  right: 'M158 14V186Q210 186 260 200Q264 176 263 150C261 60 232 16 158 14Z',
  button5: 'M30 206q12-4 16 4l4 42q0 8-8 8h-8q-6 0-6-8Z',
  button4: 'M34 268h8q8 0 8 8l-2 44q-2 10-14 6q-6-2-5-12l3-38q1-8 2-8Z',
  // In front of the two that it stands between.
  middle: 'M150 62a18 18 0 0 1 18 18v52a18 18 0 0 1-36 0v-52a18 18 0 0 1 18-18Z',
}

/**
 * String keys keep the order in which they are written, and SVG paints later paths over earlier
 * ones. So this order, unlike that of buttonKeys, puts the middle button on top of left and right.
 */
const drawn = Object.keys(shapes) as ButtonKey[]

interface MouseTestVisualProps {
  buttons: Record<ButtonKey, ButtonRecord>
  /**
   * Undefined until the first press, when no path is marked as the last.
   */
  last?: ButtonKey
  wheel: WheelTurn
  /** On which the wheel's mark moves. */
  track: RefObject<HTMLDivElement | null>
}

/** The mouse, with the buttons that are pressed and those that have bounced, and a mark that goes with its wheel. */
export function MouseTestVisual({ buttons, last, wheel, track }: MouseTestVisualProps) {
  const hasAnomaly = buttonKeys.some(key => buttons[key].abnormalDoubleClick > 0)
  return (
    <div className={css.visual} data-anomaly={hasAnomaly}>
      <svg viewBox="0 0 300 440" aria-hidden>
        <path className={css.body} d={BODY} />
        {drawn.map(key => (
          <path
            key={key}
            d={shapes[key]}
            data-button={key}
            data-pressed={buttons[key].isPressed}
            data-last={key === last}
            data-anomaly={buttons[key].abnormalDoubleClick > 0}
          />
        ))}
      </svg>
      <div className={css.arena} data-turn={wheel.highlight}>
        <IconUp />
        <div ref={track}>
          <i style={{ top: `${wheel.place * 100}%` }} />
        </div>
        <IconDown />
      </div>
    </div>
  )
}
