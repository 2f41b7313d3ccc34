import { centred, svgTemplate, tag, text } from './markup'
import { colors, radii, weights } from './tokens'

/** A key cap seen from the front: its top face, the wider front below it, and the edges between them. */
function keyCap(x: number, y: number, width: number, height: number): string {
  const inset = width / 7
  const face = { x: x + inset, y, width: width - 2 * inset, height: height * 0.68, rx: radii.small }
  const [right, bottom, faceBottom] = [x + width, y + height, y + face.height]
  return tag(
    'g',
    { fill: 'none', stroke: colors.dark, 'stroke-width': 1.5, 'stroke-linejoin': 'round' },
    tag('rect', face),
    tag('path', {
      d:
        `M${face.x + 1} ${y + 2}L${x} ${bottom - 4}q0 4 4 4h${width - 8}q4 0 4-4L${right - inset - 1} ${y + 2}` +
        `M${face.x + 1} ${faceBottom - 1}L${x + 2} ${bottom - 2}M${right - inset - 1} ${faceBottom - 1}L${right - 2} ${bottom - 2}`,
    }),
  )
}

/** Where a travel ends, and the way there: up or down on the middle of the cell. */
function way(line: number, from: number, to: number, color: string): string {
  const back = to > from ? -5 : 5
  const arrow = `M40 ${from}V${to}m-5 ${back} 5 ${-back} 5 ${back}`
  const stroke = { fill: 'none', stroke: color, 'stroke-linecap': 'round', 'stroke-linejoin': 'round' }
  return (
    tag('path', { ...stroke, d: `M32 ${line}h16`, 'stroke-width': 2 }) +
    tag('path', { ...stroke, d: arrow, 'stroke-width': 2.5 })
  )
}

const travelCap = keyCap(16.5, 11.7, 47, 36.2)

const value = (color: string, more = {}) =>
  text({ ...centred('#text', 14, color, weights.medium), ...more }, [''], 40, 66.1)

/** A travel that is what it is. */
const fullTravel = (mark: string) =>
  svgTemplate(80, 80, { text: 'text' }, { default: travelCap + mark + value(colors.dark) })

/** A travel that can be set. */
function ownTravel(mark: string) {
  const draw = (color: string) => travelCap + mark + value(color, { 'text-decoration': 'underline' })
  const [rest, hover] = [draw(colors.dark), draw(colors.mint)]
  return svgTemplate(80, 80, { text: 'text' }, { default: rest, hover, press: rest })
}

export const cell_磁轴_下压_自定义值 = ownTravel(way(17, 17, 46, colors.mint))
export const cell_磁轴_下压_最大值 = fullTravel(way(43, 15, 42, colors.blue))
export const cell_磁轴_抬起_最大值 = fullTravel(way(43, 43, 14, colors.blue))
export const cell_磁轴_抬起_自定义值 = ownTravel(way(17, 46, 18, colors.mint))

/** A key with a word on its top face. */
const namedKey = (title: string, color: string) =>
  svgTemplate(
    80,
    80,
    { title: 'text' },
    { default: keyCap(11.5, 15.5, 57, 44.8) + text(centred('#title', 14, color), [title], 40, 35.1) },
  )

export const cell_高级键_按住 = namedKey('', colors.mint)
export const cell_高级键_单击 = namedKey('', colors.blue)
export const cell_高级键_SnapKey_按键1 = namedKey('1', colors.mint)
export const cell_高级键_SnapKey_按键2 = namedKey('2', colors.blue)

/** A card that the chosen key's name is laid over. */
const card = (face: string, outline: string) =>
  tag('rect', { x: 1, y: 1, width: 116, height: 120, rx: 11, fill: face, stroke: outline, 'stroke-width': 2 })

export const cell_高级键 = svgTemplate(
  118,
  122,
  {},
  {
    default: card(colors.white, colors.line),
    press: card(colors.white, colors.line),
    hover: card(colors.line, colors.grey),
  },
)

/** A frame that the name of the chosen key is laid over, in the title's colour. */
const choice = (height: number, color: string) =>
  tag('rect', { x: 1, y: 1, width: 118, height, rx: 5, fill: colors.white, stroke: color, 'stroke-width': 2 }) +
  text(centred('#title', 14, color), [''], 60, 25)

export const cell_动态键程功能按键 = svgTemplate(
  120,
  38,
  { title: 'text' },
  { unselected: choice(36, colors.line), selected: choice(37, colors.mint) },
)
