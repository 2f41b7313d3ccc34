import { widthOf } from '@/keyboards/key-drawing'

interface Room {
  width: number
  height: number
  max: number
}

/** What a text loses at the end of a line that it breaks. */
const FILLED = 0.8
const LINE_HEIGHT = 1.2
const LEAST = 8

/** The largest font size at which a label fits, near enough: measuring would cost a layout with every selected key. */
export function labelSize(label: string, { width, height, max }: Room): number {
  const lines = label.split('\n')
  const longest = Math.max(...lines.map(widthOf), 1)
  const sizes = [1, 2, 3].map(breaks => {
    const room = breaks === 1 ? width : width * breaks * FILLED
    return Math.min(room / longest, height / (lines.length * breaks * LINE_HEIGHT), max)
  })
  return Math.max(...sizes, LEAST)
}
