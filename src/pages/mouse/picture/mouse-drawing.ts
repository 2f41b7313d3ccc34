import { tag } from '@/templates/markup'

/** What tells one mouse from another on its picture, in pixels at zoom 1. */
export interface MouseBody {
  width: number
  height: number
  /** How far the hand's side bulges out at the waist; negative for a slim one. */
  waist: number
  /** Where the side buttons stand; a plate of keys takes their place on mice with many. */
  thumb: 'left' | 'right'
  sideKeys: number
}

const SHELL = '#2b2b2b'
const PART = '#3a3a3a'
const SEAM = '#555555'
const WHEEL = '#74ebd5'

/** Half of the outline from the front to the back, as the control points of curves; the other half mirrors it. */
function outlineOf({ width, height, waist }: MouseBody): string {
  const half = width / 2
  const [front, middle, back] = [half - 6, half - 14 + waist, half - 2]
  const side = (sign: 1 | -1) => {
    const x = (distance: number) => half + sign * distance
    const curves = [
      [x(half * 0.62), 2, x(front), 12, x(front), height * 0.2],
      [x(front), height * 0.34, x(middle), height * 0.38, x(middle), height * 0.5],
      [x(middle), height * 0.62, x(back), height * 0.66, x(back), height * 0.76],
      [x(back), height * 0.93, x(half * 0.5), height - 2, half, height - 2],
    ]
    return `M${half} 2${curves.map(points => `C${points.join(' ')}`).join('')}`
  }
  return `${side(1)}${side(-1)}`
}

const part = (x: number, y: number, width: number, height: number, radius: number, fill = PART) =>
  tag('rect', { x, y, width, height, rx: radius, fill, stroke: SEAM, 'stroke-width': 1.5 })

function sideButtons({ width, height, thumb, sideKeys }: MouseBody): string {
  const length = height * 0.125
  const x = thumb === 'left' ? 5 : width - 19
  if (sideKeys > 2) return part(12, height * 0.42, 92, height * 0.33, 14)
  return [0, 1].map(place => part(x, height * 0.385 + place * (length + 4), 14, length, 7)).join('')
}

/** A mouse from above, as the address of a picture. */
export function mouseDrawing(body: MouseBody): string {
  const { width, height } = body
  const half = width / 2
  const buttonEnd = height * 0.4
  const outline = outlineOf(body)
  const seams = `M${half} 2V${height * 0.12}M${half} ${height * 0.34}V${buttonEnd}M14 ${buttonEnd + 4}Q${half} ${buttonEnd + 30} ${width - 14} ${buttonEnd + 4}`
  const drawing = tag(
    'svg',
    { xmlns: 'http://www.w3.org/2000/svg', viewBox: `0 0 ${width} ${height}`, width, height },
    tag('path', { d: outline, fill: SHELL, stroke: SEAM, 'stroke-width': 2 }),
    tag('path', { d: seams, fill: 'none', stroke: SEAM, 'stroke-width': 1.5 }),
    part(half - 20, height * 0.1, 40, height * 0.25, 20),
    tag('rect', { x: half - 7, y: height * 0.165, width: 14, height: height * 0.12, rx: 7, fill: WHEEL }),
    part(half - 13, height * 0.375, 26, height * 0.07, 8),
    sideButtons(body),
  )
  return `data:image/svg+xml,${encodeURIComponent(drawing)}`
}
