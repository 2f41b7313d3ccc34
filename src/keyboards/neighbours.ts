import type { LayoutEntry } from '@/keys/layout/keyboard-layout'

export type Direction = 'left' | 'right' | 'up' | 'down'

/** A key as seen by somebody who looks that way: how far it begins and ends ahead, and to the side. */
function seen({ x, y, width, height }: LayoutEntry, direction: Direction) {
  const across = { from: x, to: x + width }
  const down = { from: y, to: y + height }
  const [ahead, aside] = direction === 'left' || direction === 'right' ? [across, down] : [down, across]
  const isBack = direction === 'left' || direction === 'up'
  return { ahead: isBack ? { from: -ahead.to, to: -ahead.from } : ahead, aside }
}

const middle = ({ from, to }: { from: number; to: number }) => (from + to) / 2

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
  const here = seen(layout[code], direction)
  const [next] = Object.keys(layout)
    .filter(isWanted)
    .map(other => ({ other, ...seen(layout[other], direction) }))
    .filter(
      ({ ahead, aside }) => ahead.from >= here.ahead.to && aside.from < here.aside.to && aside.to > here.aside.from,
    )
    .map(({ other, ahead, aside }) => ({
      other,
      far: ahead.from - here.ahead.to,
      beside: Math.abs(middle(aside) - middle(here.aside)),
    }))
    .toSorted((a, b) => a.far - b.far || a.beside - b.beside)
  return next?.other ?? code
}
