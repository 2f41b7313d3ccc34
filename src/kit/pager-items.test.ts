/*
 * Writes the pager's items as one line of text, in which a bare number is a page and a pair in
 * brackets is the first and last of the pages left out.
 */
import { expect, it } from 'vitest'
import { buildPageItems, type PagerItem } from './pager-items'

const shown = (item: PagerItem) => (item.type === 'page' ? `${item.page}` : `(${item.range.join('-')})`)

it.each([
  [0, 1, ''],
  [9, 5, '1 2 3 4 5 6 7 8 9'],
  [10, 1, '1 2 3 4 5 6 7 (8-9) 10'],
  [10, 6, '1 (2-3) 4 5 6 7 8 9 10'],
  [20, 1, '1 2 3 4 5 6 7 (8-19) 20'],
  [20, 6, '1 (2-3) 4 5 6 7 8 (9-19) 20'],
  [20, 10, '1 (2-7) 8 9 10 11 12 (13-19) 20'],
  [20, 16, '1 (2-13) 14 15 16 17 18 19 20'],
])('of %i pages, page %i is shown among %s', (count, current, expected) => {
  expect(buildPageItems(count, current).map(shown).join(' ')).toBe(expected)
})
