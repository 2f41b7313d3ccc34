/*
 * Pins down how typed text becomes numbers and colours, above all for unfinished or out-of-range
 * input.
 */
import { expect, it } from 'vitest'
import { colourOf, colourOfDigits, pickedFrom } from './picked-colour'
import { decimalsOf, isNumberBegun, steppedNumberIn, wholeNumberIn } from './typed-number'

it.each([
  ['0.333', { min: 0, max: 5, step: 0.05 }, 0.35],
  ['+7', { min: 0, max: 5, step: 0.05 }, 5],
  // The nearest step lies outside.
  ['10', { min: 0, max: 10, step: 4 }, 10],
  ['-', { min: 0, max: 5, step: 1 }, undefined],
  ['.', { min: 0, max: 5, step: 1 }, undefined],
])('"%s" within %j becomes %s', (text, range, number) => {
  // A lone sign or point must pass here though it yields no number yet, or nobody could type -3 or
  // .5.
  expect(isNumberBegun(text)).toBe(true)
  expect(steppedNumberIn(text, range)).toBe(number)
})

it('whole numbers are rounded, then bounded', () => {
  // 12.6 rounds to 13, then the bound makes it 10.
  expect(wholeNumberIn('12.6', undefined, 10)).toBe(10)
  expect(wholeNumberIn('-3.4')).toBe(-3)
  expect(wholeNumberIn('')).toBeUndefined()
  expect(isNumberBegun('1e3')).toBe(false)
  expect([1, 0.05, 0.5].map(decimalsOf)).toEqual([0, 2, 1])
})

it('a colour is filled up from what is typed, and a grey keeps the hue last picked', () => {
  expect(colourOfDigits('F0')).toBe(0xf00000)
  expect(colourOfDigits('')).toBeUndefined()
  const blue = pickedFrom(0x0000ff)
  expect(pickedFrom(0x808080, blue).hue).toBe(240)
  // Black has kept the hue 240 from blue, so full saturation and brightness lead back to blue.
  expect(colourOf({ ...pickedFrom(0x000000, blue), saturation: 1, brightness: 1 })).toBe(0x0000ff)
})
