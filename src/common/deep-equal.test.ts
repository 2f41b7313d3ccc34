/*
 * Pins down which values `deepEqual` takes for the same, and that `deepCopy` shares no nested
 * record with its source.
 */
import { expect, it } from 'vitest'
import { deepCopy, deepEqual } from './deep-equal'

it.each([
  [{ a: 1, b: [1, 2] }, { b: [1, 2], a: 1 }, true],
  [[1, 2], [2, 1], false],
  [NaN, NaN, true],
  [0, -0, true],
  [null, undefined, false],
  [1, '1', false],
  [{ a: undefined }, {}, false],
  [[], {}, false],
  [new Set([1]), new Set([2]), false],
  [new Set([1, 2]), new Set([2, 1]), true],
])('%j and %j: %s', (a, b, equal) => expect(deepEqual(a, b)).toBe(equal))

it('copies a record so that a later change of it shows', () => {
  // The function compares equal because the copy keeps the very same one; the frame must be a
  // separate object.
  const record = { keys: new Set(['KeyA']), frames: [{ delay: 1 }], nameOf: () => 'light' }
  const copy = deepCopy(record)
  expect(deepEqual(copy, record)).toBe(true)
  record.frames[0].delay = 2
  expect(deepEqual(copy, record)).toBe(false)
})
