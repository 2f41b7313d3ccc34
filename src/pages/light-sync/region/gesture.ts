import { keptInside, middleOf, type Region, resized, turned, type Zone } from './region'

export interface Point {
  x: number
  y: number
}

/** What the pointer is doing with a region, from where it was pressed. */
export type Gesture =
  | { kind: 'move' | 'turn'; from: Point; start: Region }
  | { kind: 'resize'; zone: Zone; from: Point; start: Region }

const angleOf = (point: Point, middle: Point) => (Math.atan2(point.y - middle.y, point.x - middle.x) * 180) / Math.PI

/** The region once the pointer is there; the same one where that isn't possible. */
export function regionAfter(gesture: Gesture, to: Point, current: Region): Region {
  const { from, start } = gesture
  const [dx, dy] = [to.x - from.x, to.y - from.y]
  if (gesture.kind === 'resize') return resized(start, gesture.zone, dx, dy)
  if (gesture.kind === 'move') return keptInside({ ...start, sx: start.sx + dx, sy: start.sy + dy })
  const middle = middleOf(start)
  return turned(current, start.rotation + angleOf(to, middle) - angleOf(from, middle)) ?? current
}
