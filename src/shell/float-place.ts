import { clamp } from '@/common/clamp'

export interface Place {
  x: number
  y: number
}

export interface Size {
  width: number
  height: number
}

/** Of the round button, with the room that its hint takes above it. */
export const floatSize = { width: 116, height: 160 }
/** Where it is held while it is dragged: in the middle of the round part. */
const HOLD = { x: 58, y: 100 }

export const inside = ({ x, y }: Place, { width, height }: Size, scale: number): Place => ({
  x: clamp(x, 0, width - floatSize.width * scale),
  y: clamp(y, 0, height - floatSize.height * scale),
})

/** The button under the pointer that drags it. */
export const draggedTo = (pointer: Place, window: Size, scale: number) =>
  inside({ x: pointer.x - HOLD.x * scale, y: pointer.y - HOLD.y * scale }, window, scale)

/** It keeps its share of a window that changes its size. */
export const movedWith = ({ x, y }: Place, before: Size, after: Size, scale: number) =>
  inside({ x: (x * after.width) / before.width, y: (y * after.height) / before.height }, after, scale)

/** Where its hint starts, which may be wider than the button: at the window's edge it would be cut off. */
export function hintSide({ x }: Place, { width }: Size, scale: number) {
  const room = floatSize.width / 3
  if (x < room) return 'flex-start'
  return x + floatSize.width * scale > width - room ? 'flex-end' : 'center'
}
