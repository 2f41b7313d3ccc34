import { clamp } from '@/common/clamp'

/**
 * The four points of a stroke: the key reaches the trigger travel, the bottom, leaves it, and passes the trigger travel
 * again. At each of them a combination does nothing (0), fires (1), is held until the next point (2), or through it (3).
 */
export type StrokePoints = number[]

const LAST = 3
const HELD = 2
const HELD_ON = 3

/** What a pull of so many segments writes, from its first point on. */
const pulls = [[1], [HELD], [HELD_ON, HELD], [HELD_ON, HELD_ON, HELD]]

/** Of the combinations that have keys, says which are ever pressed: those with a point. */
export const pressedOnes = (rows: string[][], strokes: StrokePoints[]): boolean[] =>
  rows.flatMap((codes, row) => (codes.length ? strokes[row].some(Boolean) : []))

/** How many segments the bar of a point covers. */
export function lengthOf(points: StrokePoints, at: number): number {
  const own = points[at] < HELD ? 0 : points[at] === HELD ? 1 : points[at + 1] === HELD_ON ? 3 : 2
  return Math.min(own, LAST - at)
}

/** Without the point, and without those that only carry on what began there. */
function without(points: StrokePoints, at: number): StrokePoints {
  const left = [...points]
  for (let i = at; ; i++) {
    left[i] = 0
    if (points[i] !== HELD_ON || i + 1 >= LAST || points[i + 1] < HELD) return left
  }
}

export const toggled = (points: StrokePoints, at: number): StrokePoints =>
  points[at] ? without(points, at) : points.with(at, 1)

/** The bar of a point was made that long; it ends at the next whole segment. */
export function pulled(points: StrokePoints, at: number, length: number): StrokePoints {
  const changed = without(points, at)
  const values = pulls[clamp(Math.ceil(length), 0, LAST - at)]
  changed.splice(at, values.length, ...values)
  return changed
}
