/*
 * Checks which files may be decoded or shown, judged only by the size they claim. The files are
 * built by hand with little more than the parts that the size check reads.
 */
import { expect, it } from 'vitest'
import { isDrawable, isShowable } from './picture-size'

const EXTENSION = [0x21, 0xfe]
const FRAME = 0x2c
/** The head says that a table follows, here one of two colours. */
const COLOURS = [0x80, 0, 0, 0, 0, 0, 255, 255, 255]

/** Its comments look like frames. */
function gif(size: number[], firstFrame: number[], comments = 0): Uint8Array {
  const signature = Array.from('GIF89a', letter => letter.charCodeAt(0))
  // Two blocks of 3 and 200 bytes, then the closing 0. A plain search for the frame mark would
  // stop inside them.
  const comment = [...EXTENSION, 3, FRAME, FRAME, FRAME, 200, ...Array(200).fill(FRAME), 0]
  return Uint8Array.from([
    ...signature,
    ...size,
    ...COLOURS,
    ...Array(comments).fill(comment).flat(),
    ...(firstFrame.length ? [FRAME, ...firstFrame, 0, 2, 1, 0, 0] : []),
    0x3b,
  ])
}

/**
 * Signature, chunk length and IHDR, then width and height with the high byte first.
 */
const png = (...size: number[]) =>
  Uint8Array.from([0x89, 0x50, 0x4e, 0x47, 13, 10, 26, 10, 0, 0, 0, 13, 0x49, 0x48, 0x44, 0x52, ...size])

/**
 * GIF sizes have the low byte first, so this is 10 by 10.
 */
const small = [10, 0, 10, 0]
/**
 * Far is 80 * 256 = 20480 in both directions; a frame of 10 there needs 20490 by 20490 pixels.
 */
const [here, far] = [
  [0, 0, 0, 0],
  [0, 80, 0, 80],
]

// 216, 89 stands for 23000, and 0, 1, 0, 0 in a PNG for 65536.
it.each([
  ['a small GIF', gif(small, [...here, ...small]), true],
  ['one with a long comment', gif(small, [...here, ...small], 9), true],
  ['a GIF that claims billions of pixels', gif([255, 255, 255, 255], [...here, ...small]), false],
  ['one whose first frame does', gif(small, [...here, 216, 89, 216, 89]), false],
  ['one whose first frame does behind a comment', gif(small, [...here, 216, 89, 216, 89], 9), false],
  ['one whose first frame lies far outside', gif(small, [...far, ...small]), false],
  ['a GIF without a frame', gif(small, []), false],
  ['a small PNG', png(0, 0, 0, 220, 0, 0, 0, 128), true],
  ['a PNG that claims as many', png(0, 1, 0, 0, 0, 1, 0, 0), false],
  ['a file that is cut off', png(0, 0), false],
  ['something else', Uint8Array.from([1, 2, 3]), false],
])('of pictures from others, %s is drawn: %3$s', (_, file, isDrawn) => {
  expect(isDrawable(file)).toBe(isDrawn)
})

it('what a page would draw again and again has to be smaller', () => {
  // 160 + 15 * 256 = 4000, so 16,000,000 pixels: exactly the limit for drawing, but too many for
  // showing.
  const large = gif([160, 15, 160, 15], [...here, ...small])
  expect([isDrawable(large), isShowable(large), isShowable(gif(small, [...here, ...small]))]).toEqual([
    true,
    false,
    true,
  ])
})
