import { svgTemplate, tag, text } from './markup'
import { colors, radii, weights } from './tokens'

/** A key cap seen from above: its foot, its top face, and the edges between them. */
function keyCap(x: number, y: number, size: number): string {
  const inset = size / 6
  const face = { x: x + inset, y: y + inset / 2, width: size - 2 * inset, height: size - 2 * inset, rx: radii.small }
  const edge = (fromX: number, fromY: number, toX: number, toY: number) => `M${fromX} ${fromY}L${toX} ${toY}`
  const [right, bottom] = [face.x + face.width, face.y + face.height]
  const corner = 1.5
  return tag(
    'g',
    { fill: 'none', stroke: colors.dark, 'stroke-width': 1.5 },
    tag('rect', { x, y, width: size, height: size, rx: radii.button }),
    tag('rect', face),
    tag('path', {
      d: [
        edge(x + corner, y + corner, face.x + corner, face.y + corner),
        edge(x + size - corner, y + corner, right - corner, face.y + corner),
        edge(x + corner, y + size - corner, face.x + corner, bottom - corner),
        edge(x + size - corner, y + size - corner, right - corner, bottom - corner),
      ].join(''),
    }),
  )
}

const centred = (id: string, size: number, color: string, weight = weights.regular) => ({
  id,
  'font-size': size,
  'font-weight': weight,
  'text-anchor': 'middle',
  fill: color,
})

/** The key rises from its foot to the bar; the value under it can be edited. */
const liftedKey = (color: string) =>
  keyCap(22, 12, 36) +
  tag('path', { d: 'M32 17h16M40 45V20m-4 4 4-4 4 4', fill: 'none', stroke: colors.mint, 'stroke-width': 2 }) +
  text({ ...centred('#text', 14, color, weights.medium), 'text-decoration': 'underline' }, [''], 40, 66)

export const cell_磁轴_抬起_自定义值 = svgTemplate(
  80,
  80,
  { text: 'text' },
  { default: liftedKey(colors.dark), hover: liftedKey(colors.mint), press: liftedKey(colors.dark) },
)

const switchType = (nameColor: string, square: Record<string, number | string>) =>
  tag('g', { id: '#fill' }, tag('rect', { width: 80, height: 80, rx: radii.cell, fill: colors.track, ...square })) +
  text(centred('#number', 32, colors.dark, weights.semibold), [''], 40, 51) +
  text(centred('#name', 16, nameColor), [''], 40, 106)

const pressed = { x: 1.5, y: 1.5, width: 77, height: 77, stroke: colors.mintDark, 'stroke-width': 3 }

export const cell_磁轴轴体 = svgTemplate(
  81,
  110,
  { fill: 'g', number: 'text', name: 'text' },
  { default: switchType(colors.dark, {}), press: switchType(colors.dark, pressed), hover: switchType(colors.mint, {}) },
)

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

export const cell_高级键_按住 = svgTemplate(
  80,
  80,
  { title: 'text' },
  { default: keyCap(17, 15, 45) + text(centred('#title', 14, colors.mint), [''], 40, 38) },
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
