import type { ElementTags, TemplateEntry } from './template-instance'
import { weights } from './tokens'

type Attributes = Record<string, string | number | undefined>

/** One element of a drawing. Children are markup; text from outside is never passed here. */
export function tag(name: string, attributes: Attributes, ...children: string[]): string {
  const written = Object.entries(attributes).map(([key, value]) => (value === undefined ? '' : ` ${key}="${value}"`))
  return `<${name}${written.join('')}>${children.join('')}</${name}>`
}

/** A text of one line for each given string, `pitch` apart. */
export function text(attributes: Attributes, lines: string[], x: number, y: number, pitch = 17): string {
  return tag('text', attributes, ...lines.map((line, i) => tag('tspan', { x, y: y + i * pitch }, line)))
}

/** A text that stays in the middle, whatever it says. */
export const centred = (id: string, size: number, color: string, weight = weights.regular) => ({
  id,
  'font-size': size,
  'font-weight': weight,
  'text-anchor': 'middle',
  fill: color,
})

type SvgTemplate<State extends string, Roles extends Record<string, keyof ElementTags>> = TemplateEntry<
  State,
  Roles
> & { width: number; height: number }

/** The drawings of all states lie on top of each other, and every state has the same roles. */
export function svgTemplate<State extends string, const Roles extends Record<string, keyof ElementTags>>(
  width: number,
  height: number,
  roles: Roles,
  states: Record<State, string>,
): SvgTemplate<State, Roles> {
  const size = { width, height, overflow: 'visible' }
  const drawings = Object.entries<string>(states).map(([state, drawing]) => tag('svg', { id: state, ...size }, drawing))
  return {
    width,
    height,
    type: 'svg',
    str: tag('svg', { ...size, viewBox: `0 0 ${width} ${height}` }, ...drawings),
    id: Object.fromEntries(Object.keys(states).map(state => [state, roles])) as Record<State, Roles>,
  }
}
