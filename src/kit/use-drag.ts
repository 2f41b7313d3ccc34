import { useState, type PointerEvent } from 'react'
import { requestRedraw } from './render-hooks'

export type DragStep = 'press' | 'move' | 'release'

/** Where the pointer stands on the drawing inside the pressed element, from 0 to 1 each way. */
function positionOf(event: PointerEvent<HTMLElement>) {
  const { left, top, width, height } = event.currentTarget.firstElementChild!.getBoundingClientRect()
  return { x: (event.clientX - left) / width, y: (event.clientY - top) / height }
}

/** Whether the element still has the pointer. React hears a little late that it has lost it, and a quick one goes on. */
export const holdsPointer = ({ currentTarget, pointerId }: PointerEvent<HTMLElement>) =>
  currentTarget.hasPointerCapture(pointerId)

/**
 * A drag that starts with a press on the element and lasts until the button is released, wherever the pointer is.
 * `accepts` can refuse the press.
 */
export function useDrag(
  onDrag: (position: { x: number; y: number }, step: DragStep) => void,
  accepts: (event: PointerEvent<HTMLElement>) => boolean = () => true,
) {
  const [isDragging, setDragging] = useState(false)
  const report = (event: PointerEvent<HTMLElement>, step: DragStep) => {
    onDrag(positionOf(event), step)
    requestRedraw()
  }
  const handlers = {
    onPointerDown(event: PointerEvent<HTMLElement>) {
      if (event.button !== 0) return
      event.stopPropagation()
      if (!accepts(event)) return
      event.currentTarget.setPointerCapture(event.pointerId)
      setDragging(true)
      report(event, 'press')
    },
    onPointerMove: (event: PointerEvent<HTMLElement>) => isDragging && holdsPointer(event) && report(event, 'move'),
    onPointerUp: (event: PointerEvent<HTMLElement>) => isDragging && report(event, 'release'),
    onLostPointerCapture: () => setDragging(false),
  }
  return { isDragging, handlers }
}
