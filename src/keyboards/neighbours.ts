import type { LayoutEntry } from '@/keys/layout/keyboard-layout'
import { type Direction, nextBox } from '@/kit/next-box'

type Layout = Record<string, LayoutEntry>

const isKnob = ({ type }: LayoutEntry) => Number(type === 'knob')

/** The key on the left of the top row, over which a knob stands out. */
export const firstOf = (layout: Layout, codes: string[]): string | undefined =>
  codes.toSorted((one, other) => {
    const [a, b] = [layout[one], layout[other]]
    return isKnob(a) - isKnob(b) || a.y - b.y || a.x - b.x
  })[0]

/** The next key that way, as it lies on the keyboard; the same one at the edge. */
export function neighbourOf(
  layout: Layout,
  code: string,
  direction: Direction,
  isWanted: (code: string) => boolean,
): string {
  const others = Object.keys(layout)
    .filter(isWanted)
    .map(code => ({ ...layout[code], code }))
  return nextBox(layout[code], others, direction)?.code ?? code
}
