/*
 * Checks the figures without a canvas, by the numbers they hand to a pen that records them, and
 * checks the average frame time of a GIF.
 */
import { expect, it } from 'vitest'
import { encodeGif } from '@/device/codec/gif-writer'
import { figures, type Pen } from './figures'
import { frameTimeOf } from './gif-times'

const region = { dx: 10, dy: 20, dw: 600, dh: 100 }

function outline(figure: keyof typeof figures, spectrum: number[]) {
  const drawn: number[][] = []
  const note = (...numbers: unknown[]) =>
    void drawn.push(numbers.filter(value => typeof value === 'number').map(Math.round))
  // Calls to moveTo and closePath leave no trace, so of a triangle the tip and the right corner
  // are noted.
  const pen: Pen = { rect: note, arc: note, lineTo: note, moveTo: () => {}, closePath: () => {} }
  figures[figure](pen, spectrum, region)
  return drawn
}

const loud = (bands: Record<number, number>) => Array.from({ length: 64 }, (_, band) => bands[band] ?? 0)

it('bars stand in their order, however few bands there are', () => {
  // Each level is its band / 100 and the region is 100 high, so the height of a bar tells its
  // band.
  const places = (count: number) =>
    outline(
      'spectrum',
      Array.from({ length: count }, (_, band) => band / 100),
    ).map(([, , , height]) => height)
  expect(places(64)).toEqual([
    32,
    31,
    30,
    29,
    ...Array.from({ length: 29 }, (_, band) => band),
    ...Array.from({ length: 27 }, (_, band) => 37 + band),
    36,
    35,
    34,
    33,
  ])
  expect(places(3)).toEqual([0, 1, 2])
})

// The middle of the region is at 10 + 300 and 20 + 50, and 6 is a full turn, rounded. For the
// circle the mean of 0.2 and 0.4 is 0.3, times 600 makes 180. The high disc would grow to 1.5 but
// stops at 1, a radius of 100. The triangle tip is at 120 - 1.3 * 100 = -10.
it.each([
  ['circle', loud({ 3: 0.2, 50: 0.4 }), [[310, 70, 180, 0, 6]]],
  [
    'tri-cicle',
    loud({ 0: 0.5, 38: 1 }),
    [
      [310, 70, 75, 0, 6],
      [510, 70, 100, 0, 6],
    ],
  ],
  ['matrix', loud({ 0: 0.1 }), [[10, 20, 150, 100]]],
  ['matrix', loud({ 0: 0.9 }), [[10, 20, 600, 100]]],
  [
    'triangle',
    loud({ 9: 1 }),
    [
      [310, -10],
      [410, 120],
    ],
  ],
] as const)('the %s shows how loud the tones are', (figure, spectrum, drawn) => {
  expect(outline(figure, spectrum)).toEqual(drawn)
})

it.each(['circle', 'tri-cicle', 'matrix', 'triangle'] as const)('in silence the %s is gone', figure => {
  expect(outline(figure, loud({}))).toEqual([])
})

it('all frames of a GIF last as long as they do on average', async () => {
  const pixels = new Uint32Array(4)
  const frame = (delay: number) => ({ pixels, delay })
  expect(frameTimeOf(await encodeGif(2, 2, [frame(20), frame(100)]))).toBe(60)
  // No frame can be read from three bytes, so the usual delay remains.
  expect(frameTimeOf(Uint8Array.of(1, 2, 3))).toBe(100)
})
