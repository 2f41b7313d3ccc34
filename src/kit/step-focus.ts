import type { FocusEvent } from 'react'
import { directions, nextBox } from './next-box'

/** For the `onBlur` of a box: whether the focus goes on to something outside. */
export const isFocusLeaving = ({ currentTarget, relatedTarget }: FocusEvent) =>
  relatedTarget !== null && !currentTarget.contains(relatedTarget as Node)

/** Where a key leads within a list; the same place if there is nothing that way. */
type Step = (at: number, elements: HTMLElement[]) => number

const toFirst: Step = () => 0
const toLast: Step = (_, { length }) => length - 1
const toNext: Step = (at, { length }) => (at + 1) % length
const toPrevious: Step = (at, { length }) => (at < 1 ? length : at) - 1

/** One after the other, and from the last on to the first. */
const inOrder: Record<string, Step> = {
  ArrowDown: toNext,
  ArrowRight: toNext,
  ArrowUp: toPrevious,
  ArrowLeft: toPrevious,
  Home: toFirst,
  End: toLast,
}

function boxOf(element: HTMLElement, at: number) {
  const { x, y, width, height } = element.getBoundingClientRect()
  return { x, y, width, height, at }
}

const toNeighbour =
  (key: string): Step =>
  (at, elements) => {
    const boxes = elements.map(boxOf)
    return nextBox(boxes[at], boxes, directions[key]!)?.at ?? at
  }

/** As the elements lie on the page. */
export const whereKeysPoint: Record<string, Step> = {
  ...Object.fromEntries(Object.keys(directions).map(key => [key, toNeighbour(key)])),
  Home: toFirst,
  End: toLast,
}

/** Moves the focus within a list or a row of tabs as the pressed key asks; answers what has it then. */
export function stepFocus(
  event: { key: string; preventDefault(): void },
  elements: HTMLElement[],
  steps = inOrder,
): HTMLElement | undefined {
  const step = steps[event.key]
  if (!step || !elements.length) return undefined
  event.preventDefault()
  const next = elements[step(elements.indexOf(document.activeElement as HTMLElement), elements)]
  next.focus()
  return next
}
