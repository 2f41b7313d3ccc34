export interface Box {
  x: number
  y: number
  width: number
  height: number
}

export type Direction = 'left' | 'right' | 'up' | 'down'

/** Where the arrow keys point. */
export const directions: Record<string, Direction | undefined> = {
  ArrowLeft: 'left',
  ArrowRight: 'right',
  ArrowUp: 'up',
  ArrowDown: 'down',
}

/** A box as seen by somebody who looks that way: how far it begins and ends ahead, and to the side. */
function seen({ x, y, width, height }: Box, direction: Direction) {
  const across = { from: x, to: x + width }
  const down = { from: y, to: y + height }
  const [ahead, aside] = direction === 'left' || direction === 'right' ? [across, down] : [down, across]
  const isBack = direction === 'left' || direction === 'up'
  return { ahead: isBack ? { from: -ahead.to, to: -ahead.from } : ahead, aside }
}

interface Span {
  from: number
  to: number
}

const middle = ({ from, to }: Span) => (from + to) / 2

/** How far another span lies from one, in lengths of that. */
const steps = (own: Span, other: Span) => (middle(other) - middle(own)) / (own.to - own.from)

/** What lies next that way: in the same row or column, or else far more ahead than aside. */
export function nextBox<Place extends Box>(from: Box, places: Place[], direction: Direction): Place | undefined {
  const here = seen(from, direction)
  const ahead = places
    .map(place => ({ place, ...seen(place, direction) }))
    .map(({ place, ahead, aside }) => ({
      place,
      far: steps(here.ahead, ahead),
      gap: ahead.from - here.ahead.to,
      beside: Math.abs(steps(here.aside, aside)),
      isInLine: aside.from < here.aside.to && aside.to > here.aside.from,
    }))
    .filter(({ far, beside, isInLine }) => far > 0 && (isInLine || far > 1.5 * beside))
    .toSorted((a, b) => Number(b.isInLine) - Number(a.isInLine) || a.gap - b.gap || a.beside - b.beside)
  return ahead[0]?.place
}
