/*
 * Checks how pictures are placed on a screen, cut to their box and turned into bytes.
 */
import { expect, it } from 'vitest'
import { calculateAutoSize, calculateDataPos, cImageDataToScreenData, type PixelGrid } from './screen-pictures'

const RED = 0xff0000
const GREEN = 0x00ff00
const BLUE = 0x0000ff
const WHITE = 0xffffff

it.each([
  [
    { width: 200, height: 100 },
    { x: 0, y: 0, w: 160, h: 80 },
  ],
  [
    { width: 100, height: 100 },
    { x: 40, y: 0, w: 80, h: 80 },
  ],
  [
    { width: 300, height: 50 },
    { x: 0, y: 27, w: 160, h: 27 },
  ],
])('fits %j into a screen', (picture, place) => {
  // For 300 by 50 the height is 160 * 50 / 300, rounded up to 27, and the top is 26.5, rounded to
  // 27.
  expect(calculateAutoSize(picture, 160, 80)).toEqual(place)
})

it('sends only the box around what is not black, in the order and form of the screen', () => {
  // Three rows of four: red and green stand above blue and white, with black around them.
  const picture: PixelGrid = { width: 4, colours: [0, 0, 0, 0, 0, RED, GREEN, 0, 0, BLUE, WHITE, 0] }
  const box = calculateDataPos(picture)
  expect(box).toEqual({ left: 1, top: 1, right: 3, bottom: 3 })
  const bytes = (...rest: ['16' | '24' | 'single', ('row' | 'col')?]) => [
    ...cImageDataToScreenData(picture, box, ...rest),
  ]
  // Columns come first by default: red, blue, green, white.
  expect(bytes('24')).toEqual([255, 0, 0, 0, 0, 255, 0, 255, 0, 255, 255, 255])
  expect(bytes('24', 'row')).toEqual([255, 0, 0, 0, 255, 0, 0, 0, 255, 255, 255, 255])
  // Two bytes for each pixel, high byte first, in the same column order.
  expect(bytes('16')).toEqual([0xf8, 0, 0, 0x1f, 0x07, 0xe0, 0xff, 0xff])
  expect(bytes('single')).toEqual([])
})

it('finds nothing in a black picture', () => {
  // Without a coloured pixel, left and top would otherwise stay at Infinity.
  expect(calculateDataPos({ width: 2, colours: [0, 0] })).toEqual({ left: 0, top: 0, right: 0, bottom: 0 })
})
