/*
 * Scales a key layout to fit the measured room and offers the helpers that turn key positions into
 * a total size and CSS boxes. Children are placed in unscaled layout units; one CSS scale from the
 * top left corner shrinks them together, while the wrapper gets the scaled size because a CSS
 * scale doesn't change the room an element takes.
 */
import { type CSSProperties, type ReactNode, useRef } from 'react'
import { useElementSize } from '@/kit/use-element-size'
import type { KeyPosition } from '../key-positions'
import css from './key-grids.module.css'

/** Twice the room that stays free on each side. */
const MARGIN = 40

interface ScaledLayoutBoxProps {
  width: number
  height: number
  style?: CSSProperties
  backgroundStyle?: CSSProperties
  contentStyle?: CSSProperties
  children: ReactNode
}

/** Draws a layout in the middle of the room that there is: smaller where it must be, never larger. */
export function ScaledLayoutBox({ width, height, style, children, ...styles }: ScaledLayoutBoxProps) {
  const box = useRef<HTMLDivElement>(null)
  const room = useElementSize(box)
  // A layout of 1000 by 250 in a room of 540 by 290 gives 0.5 and 1, so it is drawn at half size.
  const fitting = Math.min((room.width - MARGIN) / width, (room.height - MARGIN) / height, 1)
  // A width of 0 means not measured yet, and draws at full size. Room narrower than the margin
  // would give a negative scale, hence the floor at 0.
  const scale = room.width ? Math.max(fitting, 0) : 1
  const background = { width: width * scale + MARGIN, height: height * scale + MARGIN, ...styles.backgroundStyle }
  return (
    <div ref={box} className={css.box} style={style}>
      <div className={css.background} style={background} />
      <div className={css.content} style={{ width: width * scale, height: height * scale, ...styles.contentStyle }}>
        <div style={{ width, height, scale: `${scale}`, transformOrigin: '0 0' }}>{children}</div>
      </div>
    </div>
  )
}

/**
 * The leading 0 keeps an empty layout at size 0, where `Math.max` of nothing would be -Infinity.
 */
export const extentOf = (layouts: readonly KeyPosition[]) => ({
  width: Math.max(0, ...layouts.map(({ x, w }) => x + w)),
  height: Math.max(0, ...layouts.map(({ y, h }) => y + h)),
})

export const placeOf = ({ x, y, w, h }: KeyPosition) => ({ left: x, top: y, width: w, height: h })
