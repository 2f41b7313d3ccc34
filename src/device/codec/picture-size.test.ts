import { expect, it } from 'vitest'
import { isDrawable } from './picture-size'

const gif = (...size: number[]) => Uint8Array.from([...'GIF89a'].map(letter => letter.charCodeAt(0)).concat(size))
const png = (...size: number[]) =>
  Uint8Array.from([0x89, 0x50, 0x4e, 0x47, 13, 10, 26, 10, 0, 0, 0, 13, 0x49, 0x48, 0x44, 0x52, ...size])

it.each([
  ['a small GIF', gif(220, 0, 128, 0), true],
  ['a GIF that claims billions of pixels', gif(255, 255, 255, 255), false],
  ['a small PNG', png(0, 0, 0, 220, 0, 0, 0, 128), true],
  ['a PNG that claims as many', png(0, 1, 0, 0, 0, 1, 0, 0), false],
  ['a file that is cut off', png(0, 0), false],
  ['something else', Uint8Array.from([1, 2, 3]), false],
])('of pictures from others, %s is drawn: %3$s', (_, file, isDrawn) => {
  expect(isDrawable(file)).toBe(isDrawn)
})
