import { tag } from '@/templates/markup'

/** What tells one mouse from another on its picture, in pixels at zoom 1. */
export interface MouseBody {
  width: number
  height: number
  /** How much wider than usual it is where the thumb lies; negative for a slim one. */
  waist: number
  thumb: 'left' | 'right'
  /** Two buttons for the thumb, a whole plate of keys, or none. */
  sideKeys: number
  hasDpiButton: boolean
}

const colours = {
  light: '#3a3a3a',
  dark: '#242424',
  button: '#353535',
  part: '#292929',
  edge: '#6a6a6a',
  gap: '#1a1a1a',
  wheel: '#74ebd5',
}

/** The right half of the outline, from the front to the back, and the left half back again. */
function outlineOf({ width, height, waist }: MouseBody): string {
  const half = width / 2 - 2
  const halfOutline = (sign: 1 | -1) => {
    const at = (x: number, y: number) => `${width / 2 + sign * x} ${height * y}`
    const middle = half * 0.91 + waist
    const curves = [
      [at(half * 0.55, 0.005), at(half * 0.9, 0.02), at(half * 0.94, 0.17)],
      [at(half * 0.96, 0.28), at(middle, 0.36), at(middle, 0.47)],
      [at(middle, 0.58), at(half, 0.63), at(half, 0.74)],
      [at(half, 0.91), at(half * 0.54, 0.995), at(0, 0.995)],
    ]
    return `M${at(0, 0.005)}${curves.map(points => `C${points.join(' ')}`).join('')}`
  }
  return halfOutline(1) + halfOutline(-1)
}

const part = (x: number, y: number, width: number, height: number, radius: number) =>
  tag('rect', { x, y, width, height, rx: radius, fill: colours.part, stroke: colours.edge, 'stroke-width': 1 })

/** Both main buttons, with the gaps around them. */
function mainButtons({ width, height }: MouseBody): string {
  const [half, end] = [width / 2, height * 0.41]
  const edge = `V${end}Q${half} ${end + 34} 0 ${end}`
  return (
    tag('path', { d: `M0 0H${width}${edge}z`, fill: colours.button, stroke: colours.gap, 'stroke-width': 4 }) +
    tag('path', { d: `M${half} 0V${end + 17}`, stroke: colours.gap, 'stroke-width': 4 })
  )
}

function thumbButtons({ width, height, thumb, sideKeys }: MouseBody): string {
  if (!sideKeys) return ''
  if (sideKeys > 2) return part(10, height * 0.43, 96, height * 0.33, 14)
  const length = height * 0.125
  const x = thumb === 'left' ? 6 : width - 22
  return [0, 1].map(place => part(x, height * 0.387 + place * (length + 4), 16, length, 8)).join('')
}

function wheel({ width, height }: MouseBody): string {
  const half = width / 2
  const size = { x: half - 8, y: height * 0.165, width: 16, height: height * 0.12, rx: 8 }
  return part(half - 20, height * 0.09, 40, height * 0.27, 20) + tag('rect', { ...size, fill: colours.wheel })
}

/** A mouse from above, as the address of a picture. */
export function mouseDrawing(body: MouseBody): string {
  const { width, height, hasDpiButton } = body
  const outline = outlineOf(body)
  const stop = (offset: number, colour: string) => tag('stop', { offset, 'stop-color': colour })
  const drawing = tag(
    'svg',
    { xmlns: 'http://www.w3.org/2000/svg', viewBox: `0 0 ${width} ${height}`, width, height },
    tag('clipPath', { id: 'body' }, tag('path', { d: outline })),
    tag('linearGradient', { id: 'shell', x2: 0, y2: 1 }, stop(0, colours.light), stop(1, colours.dark)),
    tag('path', { d: outline, fill: 'url(#shell)' }),
    tag('g', { 'clip-path': 'url(#body)' }, mainButtons(body)),
    tag('path', { d: outline, fill: 'none', stroke: colours.edge, 'stroke-width': 2 }),
    wheel(body),
    hasDpiButton ? part(width / 2 - 13, height * 0.385, 26, height * 0.07, 8) : '',
    thumbButtons(body),
  )
  return `data:image/svg+xml,${encodeURIComponent(drawing)}`
}
