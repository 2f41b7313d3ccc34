/*
 * Pins how typed text becomes a number within a range and on a step, and how one step moves the
 * value in a field.
 */
import { expect, test } from 'vitest'
import { committedNumber, steppedNumber } from './whole-number'

const oneToTen = { min: 1, max: 10 }

// Rounding to the step comes before the final clamp, so the range wins: with step 5, 9 rounds to
// 10 and falls back to 9, while 2 rounds to 0 and is raised to 1.
test.each([
  ['25', oneToTen, undefined, 10],
  ['', oneToTen, undefined, undefined],
  ['abc', oneToTen, undefined, undefined],
  ['2.7', undefined, undefined, 2],
  ['1,600,000 dpi', undefined, undefined, 1600000],
  ['３ ２００', undefined, undefined, 3200],
  ['1.600', undefined, undefined, 1600],
  ['٣٢٠٠', undefined, undefined, 3200],
  ['1, 2', undefined, undefined, 1],
  ['7', undefined, 5, 5],
  ['8', undefined, 5, 10],
  ['9', { min: 1, max: 9 }, 5, 9],
  ['2', { min: 1, max: 9 }, 5, 1],
])('%j in %o with step %s is %s', (text, range, step, value) => expect(committedNumber(text, range, step)).toBe(value))

test('the arrows stop at the range and ignore multiples of the step', () => {
  expect(steppedNumber('10', 1, oneToTen)).toBe(10)
  expect(steppedNumber('7', 5)).toBe(12)
  // Empty text counts as 0, so the step down gives -1, which is raised to 1.
  expect(steppedNumber('', -1, oneToTen)).toBe(1)
})
