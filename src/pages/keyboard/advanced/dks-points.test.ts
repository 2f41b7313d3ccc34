/*
 * Checks how clicks and pulls rewrite the four points of a stroke, and how long the bars drawn
 * from them are.
 */
import { expect, test } from 'vitest'
import { lengthOf, pulled, toggled } from './dks-points'

test.each([
  ['fires where it was pressed', [0, 0, 0, 0], 3, [0, 0, 0, 1]],
  ['ends with all that it held', [3, 3, 2, 0], 0, [0, 0, 0, 0]],
  ['leaves what begins after it', [3, 2, 1, 1], 0, [0, 0, 1, 1]],
  ['leaves what holds before it', [2, 3, 2, 0], 1, [2, 0, 0, 0]],
])('a pressed point %s', (_, points, at, result) => expect(toggled(points, at)).toEqual(result))

// A length is rounded up to whole segments: 1.2 becomes two and writes 3, 2, while the third
// point, which only carried on, falls to 0.
test.each([
  ['to nothing', [3, 3, 2, 1], 0, 0, [1, 0, 0, 1]],
  ['a little', [1, 0, 0, 1], 0, 0.1, [2, 0, 0, 1]],
  ['over other points', [1, 1, 1, 1], 0, 2.4, [3, 3, 2, 1]],
  ['shorter, which frees what it covered', [3, 3, 2, 1], 0, 1.2, [3, 2, 0, 1]],
  ['no further than the last point', [0, 1, 0, 0], 1, 3, [0, 3, 2, 0]],
])('a bar is pulled %s', (_, points, at, length, result) => expect(pulled(points, at, length)).toEqual(result))

test('bars are drawn for all that a keyboard may hold', () => {
  const lengths = (...points: number[]) => points.map((_, at) => lengthOf(points, at))
  expect(lengths(3, 3, 2, 1)).toEqual([3, 2, 1, 0])
  // The third point would reach three segments, but only one is left after it.
  expect(lengths(3, 0, 3, 3)).toEqual([2, 0, 1, 0])
  expect(lengths(2, 3, 0, 2)).toEqual([1, 2, 0, 0])
})
