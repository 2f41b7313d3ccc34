import type { ElementTags, TemplateEntry } from './template-instance'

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

type Drawings<State extends string> = Record<State, string>

const rolesOfStates = <State extends string, Roles>(states: Drawings<State>, roles: Roles) =>
  Object.fromEntries(Object.keys(states).map(state => [state, roles])) as Record<State, Roles>

export type SvgTemplate<State extends string, Roles extends Record<string, keyof ElementTags>> = TemplateEntry<
  State,
  Roles
> & { width: number; height: number }

/** The drawings of all states lie on top of each other, and every state has the same roles. */
export function svgTemplate<State extends string, const Roles extends Record<string, keyof ElementTags>>(
  width: number,
  height: number,
  roles: Roles,
  states: Drawings<State>,
): SvgTemplate<State, Roles> {
  const size = { width, height, overflow: 'visible' }
  const drawings = Object.entries<string>(states).map(([state, drawing]) => tag('svg', { id: state, ...size }, drawing))
  return {
    width,
    height,
    type: 'svg',
    str: tag('svg', { ...size, viewBox: `0 0 ${width} ${height}` }, ...drawings),
    id: rolesOfStates(states, roles),
  }
}

/** An HTML template: one block for each state, with its style. */
export function htmlTemplate<State extends string, const Roles extends Record<string, 'div'>>(
  roles: Roles,
  states: Record<State, { style: string; content: string }>,
): TemplateEntry<State, Roles> {
  const blocks = Object.entries<{ style: string; content: string }>(states)
  return {
    type: 'html',
    str: tag(
      'div',
      { style: 'display:flex' },
      ...blocks.map(([id, b]) => tag('div', { id, style: b.style }, b.content)),
    ),
    id: rolesOfStates(states as Record<State, never>, roles),
  }
}
