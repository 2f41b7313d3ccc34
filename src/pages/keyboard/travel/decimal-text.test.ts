/*
 * Checks both halves of the travel field's text handling: what stays in the field while typing,
 * and what number it has when left.
 */
import { expect, test } from 'vitest'
import { decimalOf, typedDecimal } from './decimal-text'

const range = { min: 0.1, max: 4, decimals: 2 }

// Refused text leaves the field as it was, as a second point does; 5 is above the maximum and
// becomes 4.00.
test.each([
  ['1', '1.', '1.'],
  ['1.', '1.2', '1.2'],
  ['1', '1,', '1.'],
  ['1.2', '1.2,', '1.2'],
  ['', '１．５', '1.5'],
  ['0', '0。', '0.'],
  ['0', '0、', '0.'],
  ['0', '0٫', '0.'],
  ['', '۰٫۷', '0.7'],
  ['1.2', ' 0.3 ', '0.3'],
  ['1.2', '', ''],
  ['1.2', '1.2x', '1.2'],
  ['1.2', '1.2.', '1.2'],
  ['1', '-1', '1'],
  ['', '5', '4.00'],
])('%j becomes %j: the field shows %j', (before, typed, shown) => {
  expect(typedDecimal(before, typed, range)).toBe(shown)
})

// Rounding comes before the limits, and text without a digit gives no value.
test.each([
  ['.1', 0.1],
  ['', undefined],
  ['.', undefined],
  ['0.05', 0.1],
  ['1.236', 1.24],
  ['9', 4],
])('a field left with %j has the value %s', (text, value) => {
  expect(decimalOf(text, range)).toBe(value)
})
