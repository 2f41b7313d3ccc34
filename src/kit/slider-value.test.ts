/*
 * Covers the way from a value to its place on the rail, the way back, and the moves by key. The
 * logarithmic cases chain all three, as rounding to steps must not undo a move.
 */
import { expect, test } from 'vitest'
import { fractionOf, keyedValue, valueAt } from './slider-value'

const travel = { min: 0.1, max: 3.3, step: 0.01 }

test.each([
  [1.7, travel, 0.5],
  [-1, travel, 0],
  [9, travel, 1],
  [2, { min: 2, max: 2 }, 0],
])('the thumb for %s in %o stands at %s', (value, range, fraction) => {
  expect(fractionOf(value, range)).toBeCloseTo(fraction, 9)
})

test.each([
  [0.15, { min: 0, max: 2, step: 0.1 }, 0.3],
  [0.4, { min: 25, max: 100, step: 25 }, 50],
  [-0.2, { min: 1, max: 10, step: 1 }, 1],
  [1, { min: 1, max: 10, step: 4 }, 10],
])('the pointer at %s of %o gives %s', (position, range, value) => expect(valueAt(position, range)).toBe(value))

test('values that grow by doubling share the rail evenly, in their own steps from end to end', () => {
  // The step doubles at 10000, so the cases around that value show which side's step counts.
  const dpi = { min: 50, max: 40000, step: (value: number) => (value < 10000 ? 50 : 100), isLogarithmic: true }
  expect([50, 1200, 3200, 40000].map(value => Math.round(fractionOf(value, dpi) * 100))).toEqual([0, 48, 62, 100])
  // Halfway lies 50 * √800, about 1414, which goes to 1400 in steps of 50.
  expect([-1, 0, 0.5, 0.9, 1].map(place => valueAt(place, dpi))).toEqual([50, 50, 1400, 20500, 40000])
  const keyed = (key: string, value: number) => valueAt(fractionOf(keyedValue(key, value, dpi)!, dpi), dpi)
  expect([keyed('Home', 40000), keyed('End', 50)]).toEqual([50, 40000])
  // From 10000 the step is looked up one unit ahead: 9999 gives 50 and 10001 gives 100.
  expect([keyed('ArrowLeft', 10000), keyed('ArrowRight', 9950), keyed('ArrowRight', 10000)]).toEqual([
    9950, 10000, 10100,
  ])
  // No value may round back to itself, or the key would be stuck there.
  for (let value = 50; value < 40000; value = keyed('ArrowRight', value))
    expect(keyed('ArrowRight', value)).toBeGreaterThan(value)
})

test.each([
  ['ArrowUp', 0.2, 0.3],
  ['ArrowLeft', 0.05, 0],
  ['PageUp', 0.2, 1.2],
  ['End', 0.2, 2],
  ['a', 0.2, undefined],
])('%s moves a slider from %s to %s', (key, value, moved) =>
  expect(keyedValue(key, value, { min: 0, max: 2, step: 0.1 })).toBe(moved),
)
