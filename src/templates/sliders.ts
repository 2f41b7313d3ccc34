import { svgTemplate, tag, text } from './markup'
import { colors, radii, weights } from './tokens'

const RAIL = 12
const THUMB = 8.75
const DRAGGED_THUMB = 10.75

interface Look {
  color: string
  radius: number
  /** For a definition of the state's own: one in a hidden drawing paints nothing. */
  definition: string
}

/** Every slider looks alike in its states: a larger thumb while dragged, grey while disabled. */
const inStates = (color: string, draw: (look: Look) => string) => ({
  default: draw({ color, radius: THUMB, definition: '__id__0' }),
  drag: draw({ color, radius: DRAGGED_THUMB, definition: '__id__1' }),
  disable: draw({ color: colors.grey, radius: THUMB, definition: '__id__2' }),
})

const rail = (attributes: Record<string, string | number>) => tag('rect', { rx: radii.rail, ...attributes })

const disc = ({ color, radius }: Look, y = 0) =>
  tag('circle', { cy: y, r: radius, fill: colors.white, stroke: color, 'stroke-width': 2.5 })

const WIDTH = 360
const HEIGHT = 60
const lying = { y: 23, height: RAIL }

const horizontalSlider = (color: string) =>
  svgTemplate(
    WIDTH,
    HEIGHT,
    { track: 'rect', fill: 'rect', thumb: 'g', thumb_text: 'text' },
    inStates(color, look =>
      [
        rail({ id: '#track', ...lying, width: WIDTH, fill: colors.track }),
        rail({ id: '#fill', ...lying, width: 0, fill: look.color }),
        tag(
          'g',
          { id: '#thumb' },
          disc(look, 29),
          text({ id: '#thumb_text', 'font-size': 16, 'text-anchor': 'middle', fill: 'currentColor' }, [''], 0, 12),
        ),
      ].join(''),
    ),
  )

export const slider = horizontalSlider(colors.mint)
export const slider2 = horizontalSlider(colors.blue)

/** The rail's gradient has a hard edge where its second colour begins. */
export const quantized_slider = svgTemplate(
  WIDTH,
  HEIGHT,
  { ticks: 'g', track: 'rect', fill: 'rect', thumb: 'g', below: 'stop', above: 'stop' },
  inStates(colors.mint, look =>
    [
      tag('linearGradient', { id: look.definition }, tag('stop', { id: '#below' }), tag('stop', { id: '#above' })),
      tag('g', { id: '#ticks' }),
      rail({ id: '#track', ...lying, width: WIDTH, fill: `url(#${look.definition})` }),
      rail({ id: '#fill', ...lying, width: 0, fill: look.color }),
      tag('g', { id: '#thumb' }, disc(look, 29)),
    ].join(''),
  ),
)

interface Upright {
  width: number
  /** Left edge of the rail; labels stand on the wider side of it. */
  railX: number
  color: string
  /** Colour of the pointer where it is not the slider's. */
  ink?: string
  hasButtons?: boolean
}

const button = (id: string, x: number, y: number, sign: string) =>
  tag(
    'g',
    { id, class: 'slider-button', transform: `translate(${x}, ${y})` },
    tag('rect', { x: -10, y: -10, width: 20, height: 20, fill: 'transparent' }),
    tag('path', {
      d: `M-3-6h6a3 3 0 0 1 3 3v6a3 3 0 0 1-3 3h-6a3 3 0 0 1-3-3v-6a3 3 0 0 1 3-3z${sign}`,
      'fill-rule': 'evenodd',
    }),
  )

const MINUS = 'M-3.5-.75v1.5h7v-1.5z'
const PLUS = 'M-.75-3.5v2.75h-2.75v1.5h2.75v2.75h1.5v-2.75h2.75v-1.5h-2.75v-2.75z'

/** Thumb, pointer, texts and buttons move together; they are drawn around the thumb's centre. */
function uprightSlider({ width, railX, color, ink, hasButtons }: Upright) {
  const side = railX > width / 2 ? -1 : 1
  const anchor = side < 0 ? 'end' : 'start'
  const buttons = hasButtons
    ? button('#button_decrease', 94 * side, -11, MINUS) + button('#button_increase', 94 * side, 11, PLUS)
    : ''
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
              buttons,
            ),
          ),
        ),
      ].join(''),
    ),
  )
}

/** Names say which way the value grows and what the slider sets. */
export const Slider_上下 = uprightSlider({ width: 90, railX: 67, color: colors.mint })
export const Slider_TopDeadzone = uprightSlider({ width: 90, railX: 67, color: colors.deadZone, ink: 'currentColor' })
export const Slider_死区 = uprightSlider({ width: 90, railX: 12, color: colors.deadZone, ink: 'currentColor' })
export const Slider_按下 = uprightSlider({ width: 115, railX: 97, color: colors.mint, hasButtons: true })
export const Slider_抬起 = uprightSlider({ width: 115, railX: 6, color: colors.blue, hasButtons: true })
