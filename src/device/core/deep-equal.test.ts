/*
 * Pins down edge cases of deepEqual: NaN equals itself, but a key holding undefined differs from a
 * missing one.
 */
import { expect, it } from 'vitest'
import { deepEqual } from './deep-equal'

it.each([
  [{ a: 1, b: [1, 2] }, { b: [1, 2], a: 1 }, true],
  [[1, 2], [2, 1], false],
  [NaN, NaN, true],
  [0, -0, true],
  [null, undefined, false],
  [1, '1', false],
  [{ a: undefined }, {}, false],
  [[], {}, false],
])('%j and %j: %s', (a, b, equal) => expect(deepEqual(a, b)).toBe(equal))
