/** A page to choose, or the pages between two others that the pager has no room for. */
export type PagerItem = { type: 'page'; page: number } | { type: 'ellipsis'; range: [first: number, last: number] }

/** So many pages are all shown. */
const MOST_SHOWN = 9
/** As many stand side by side at either end of more. */
const AT_END = 7

const pagesFrom = (first: number, last: number): PagerItem[] =>
  Array.from({ length: last - first + 1 }, (_, i) => ({ type: 'page', page: first + i }))

const gap = (first: number, last: number): PagerItem[] =>
  first > last ? [] : [{ type: 'ellipsis', range: [first, last] }]

function windowAround(current: number, count: number): [first: number, last: number] {
  if (current <= 5) return [1, AT_END]
  if (current >= count - 4) return [count - AT_END + 1, count]
  return [current - 2, current + 2]
}

/** The first page, the last one, and those around the current one; pages count from 1. */
export function buildPageItems(count: number, current: number): PagerItem[] {
  if (count <= MOST_SHOWN) return pagesFrom(1, count)
  const [first, last] = windowAround(current, count)
  return [
    ...(first > 1 ? [...pagesFrom(1, 1), ...gap(2, first - 1)] : []),
    ...pagesFrom(first, last),
    ...(last < count ? [...gap(last + 1, count - 1), ...pagesFrom(count, count)] : []),
  ]
}
