import { centred, svgTemplate, tag, text } from './markup'
import { colors, radii, weights } from './tokens'

const SIZE = 70

const face = (fill: string) => tag('rect', { width: SIZE, height: SIZE, rx: radii.cell, fill })

/** An arrow head that tells a press from a release; both lie over each other, and code hides one. */
function marks(color: string, y: number): string {
  const look = { fill: color, stroke: color, 'stroke-width': 4, 'stroke-linejoin': 'round' }
  return (
    tag('path', { id: '#dn', d: `M29 ${y + 2}h12l-6 6z`, ...look }) +
    tag('path', { id: '#up', d: `M29 ${y + 7}h12l-6-6z`, ...look })
  )
}

/** Only the marks change under the pointer. */
const underPointer = (draw: (markColor: string) => string) => ({
  default: draw(colors.dark),
  hover: draw(colors.white),
})

export const cell_macro_按键 = svgTemplate(
  SIZE,
  SIZE,
  { title: 'text', dn: 'path', up: 'path' },
  underPointer(color => {
    const title = { id: '#title', 'font-weight': weights.medium, 'font-size': 24, fill: colors.dark }
    return face(colors.mint) + text(title, ['A'], 27.5, 33.5) + marks(color, 47.5)
  }),
)

/** The picture of the button is put into its group. */
export const cell_macro_按键_鼠标 = svgTemplate(
  SIZE,
  SIZE,
  { icon_macro_mouse: 'g', dn: 'path', up: 'path' },
  underPointer(
    color =>
      face(colors.mint) + tag('g', { id: '#icon_macro_mouse', transform: 'translate(19 7)' }) + marks(color, 45.5),
  ),
)

/** One value above another, with a line between them. */
const twoRows = (fill: string, line: string, upper: string, lower: string) =>
  face(fill) + upper + tag('path', { d: 'M6 34.75h58', stroke: line, 'stroke-width': 0.5 }) + lower

const row = (id: string | undefined, content: string, y: number) =>
  text({ ...centred(id ?? '', 16, colors.dark), id }, [content], SIZE / 2, y)

export const cell_macro_延迟 = svgTemplate(
  SIZE,
  SIZE,
  { title: 'text' },
  { default: twoRows(colors.offWhite, colors.line, row('#title', '113', 23.4), row(undefined, 'ms', 59.5)) },
)

export const cell_macro_坐标 = svgTemplate(
  SIZE,
  SIZE,
  { text_x: 'text', text_y: 'text' },
  { default: twoRows(colors.mint, colors.mintDark, row('#text_x', 'X:0', 24.5), row('#text_y', 'Y:0', 59.5)) },
)

/** A mouse from above. What is cut out of it shows the ground. */
const mouse = (cut: string) =>
  tag('path', {
    fill: colors.dark,
    'fill-rule': 'evenodd',
    d: `M16 3a9 9 0 0 1 9 9v8a9 9 0 0 1-18 0v-8a9 9 0 0 1 9-9z${cut}`,
  })

const WHEEL = 'M16 7.5a1 1 0 0 1 1 1V12a1 1 0 0 1-2 0V8.5a1 1 0 0 1 1-1z'

export const icon_macro_mouse = svgTemplate(
  32,
  32,
  {},
  {
    鼠标右键: mouse(`${WHEEL}M18.4 5.4V14H23v-2a7 7 0 0 0-4.6-6.6z`),
    鼠标左键: mouse(`${WHEEL}M13.6 5.4V14H9v-2a7 7 0 0 1 4.6-6.6z`),
    鼠标滚轮点击: mouse(
      'M16 6.5A2.5 2.5 0 0 1 18.5 9v4a2.5 2.5 0 0 1-5 0V9A2.5 2.5 0 0 1 16 6.5zM16 8a1 1 0 0 1 1 1v4a1 1 0 0 1-2 0V9a1 1 0 0 1 1-1z',
    ),
    鼠标前进: mouse('M16 6.5l4.5 5h-3V16h-3v-4.5h-3z'),
    鼠标后退: mouse('M16 21l-4.5-5h3v-5h3v5h3z'),
  },
)
