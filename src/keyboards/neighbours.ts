import type { LayoutEntry } from '@/keys/layout/keyboard-layout'
import { type Direction, nextBox } from '@/kit/next-box'

type Layout = Record<string, LayoutEntry>

/** The one on the left of the top row. */
export const firstOf = (layout: Layout, codes: string[]): string | undefined =>
  codes.toSorted((a, b) => layout[a].y - layout[b].y || layout[a].x - layout[b].x)[0]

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
