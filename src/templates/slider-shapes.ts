import { svgTemplate, tag, text } from './markup'
import { colors, radii, weights } from './tokens'

export const RAIL = 12
const THUMB = 8.75
const DRAGGED_THUMB = 10.75

interface Look {
  color: string
  radius: number
  /** For a definition of the state's own: one in a hidden drawing paints nothing. */
  definition: string
}

/** Every slider looks alike in its states: a larger thumb while dragged, grey while disabled. */
export const inStates = (color: string, draw: (look: Look) => string) => ({
  default: draw({ color, radius: THUMB, definition: '__id__0' }),
  drag: draw({ color, radius: DRAGGED_THUMB, definition: '__id__1' }),
  disable: draw({ color: colors.grey, radius: THUMB, definition: '__id__2' }),
})

export const rail = (attributes: Record<string, string | number>) => tag('rect', { rx: radii.rail, ...attributes })

export const disc = ({ color, radius }: Look, y = 0) =>
  tag('circle', { cy: y, r: radius, fill: colors.white, stroke: color, 'stroke-width': 2.5 })

interface Upright {
  width: number
  /** Left edge of the rail; labels stand on the wider side of it. */
  railX: number
  color: string
  /** Colour of the pointer where it is not the slider's. */
  ink?: string
  /** What stands beyond the texts; they are to the right of the rail, or with -1 to its left. */
  beside?: (side: 1 | -1) => string
}

/** Thumb, pointer and texts move together; they are drawn around the thumb's centre. */
export function uprightSlider({ width, railX, color, ink, beside }: Upright) {
  const side = railX > width / 2 ? -1 : 1
  const anchor = side < 0 ? 'end' : 'start'
  const lines = {
    id: '#text',
    fill: 'currentColor',
    'font-size': 12,
    'font-weight': weights.medium,
    'text-anchor': anchor,
  }
  return svgTemplate(
    width,
    182,
    { track: 'rect', fill: 'rect', deadzone: 'path', thumb: 'g', pointer: 'g', text: 'text' },
    inStates(color, look =>
      [
        rail({ id: '#track', x: railX, width: RAIL, fill: colors.track }),
        rail({ id: '#fill', x: railX, width: RAIL, fill: look.color }),
        tag('path', { id: '#deadzone', transform: `translate(${railX})`, fill: colors.deadZone }),
        tag(
          'g',
          { id: '#thumb' },
          tag(
            'g',
            { transform: `translate(${railX + RAIL / 2})` },
            disc(look),
            tag(
              'g',
              { id: '#pointer', fill: look.color === color ? (ink ?? color) : look.color },
              tag('path', { d: `M${13 * side} 0l${9 * side} -5v10z` }),
              text(lines, ['', ''], 30 * side, 4),
              beside?.(side) ?? '',
            ),
          ),
        ),
      ].join(''),
    ),
  )
}
