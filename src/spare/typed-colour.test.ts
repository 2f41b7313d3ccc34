/*
 * Checks short and broken input: "f0a8" loses its fourth digit, and "10203" ends in a lone 3.
 */
import { expect, it } from 'vitest'
import { hexToRgb } from './typed-colour'

it.each([
  ['f0a', [255, 0, 170]],
  ['f0a8', [255, 0, 170]],
  ['102030', [16, 32, 48]],
  ['xx20-5', [0, 32, 0]],
  ['10203', [16, 32, 3]],
  ['', [0, 0, 0]],
])('reads "%s" as a colour', (text, [r, g, b]) => {
  expect(hexToRgb(text)).toEqual({ r, g, b })
})
