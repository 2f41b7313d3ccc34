import { clamp } from '@/common/clamp'

/** How the canvas stands in its frame: enlarged about its corner, which lies at (x, y). */
export interface View {
  scale: number
  x: number
  y: number
}

interface Size {
  width: number
  height: number
}

export const wholeView: View = { scale: 1, x: 0, y: 0 }

const LARGEST = 5

/** Nothing of the frame stays empty. */
const bounded = ({ scale, x, y }: View, { width, height }: Size): View => ({
  scale,
  x: clamp(x, width - width * scale, 0),
  y: clamp(y, height - height * scale, 0),
})

/** One step in or out; what lies under the pointer stays there. The pointer's place is that in the frame. */
export function zoom(view: View, isIn: boolean, pointer: { x: number; y: number }, frame: Size): View {
  const scale = view.scale + (isIn ? 1 : -1)
  if (scale < 1 || scale > LARGEST) return view
  const place = (pointer: number, offset: number) => pointer - Math.floor((pointer - offset) / view.scale) * scale
  const zoomed = { scale, x: place(pointer.x, view.x), y: place(pointer.y, view.y) }
  return isIn ? zoomed : bounded(zoomed, frame)
}

export const pan = (view: View, dx: number, dy: number, frame: Size): View =>
  bounded({ ...view, x: view.x + dx, y: view.y + dy }, frame)
