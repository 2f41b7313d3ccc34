/*
 * Checks travelAt at its edges: 0.1 + 0.95 × 3.2 gives 3.14, which a limit of 2.8 cuts to 2.8.
 */
import { expect, test } from 'vitest'
import { travelAt } from './travel-at'

const travel = { min: 0.1, max: 3.3, step: 0.01 }

test('a travel stops at the dead zone and reaches a maximum that is no whole step', () => {
  expect(travelAt(0.95, travel)).toBe(3.14)
  expect(travelAt(0.95, travel, 2.8)).toBe(2.8)
  expect(travelAt(1, { min: 0.1, max: 3.35, step: 0.1 })).toBe(3.35)
  expect(travelAt(0, travel)).toBe(0.1)
})
