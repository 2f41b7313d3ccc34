/*
 * Samples a picture of four cells through regions covering the whole preview, turned or moved.
 */
import { expect, it } from 'vitest'
import { coloursUnder } from './key-colours'
import { previewArea, type Region } from './region/region'

/** Four cells in a row: red, half transparent green, nothing, blue. */
const picture = {
  width: 4,
  height: 1,
  data: Uint8ClampedArray.from(
    [
      [255, 0, 0, 255],
      [0, 200, 0, 128],
      [0, 0, 0, 0],
      [0, 0, 255, 255],
    ].flat(),
  ),
}
/**
 * No key has slot 1, so its three bytes stay 0. The middles lie at 0.1 and 0.9 of the width:
 * columns 0 and 3.
 */
const keys = [
  { slot: 0, x: -0.4, y: 0 },
  { slot: 2, x: 0.4, y: 0 },
]
const all: Region = { sx: 0, sy: 0, sw: previewArea.width, sh: previewArea.height, rotation: 0 }
const seen = (region: Region) => Array.from(coloursUnder(keys, region, picture)).slice(0, 9)

it('a key takes what is under its middle, turned and moved with its keyboard', () => {
  expect(seen(all)).toEqual([255, 0, 0, 0, 0, 0, 0, 0, 255])
  expect(seen({ ...all, rotation: 180 })).toEqual([0, 0, 255, 0, 0, 0, 255, 0, 0])
  // Now at 0.35 and 1.15: the first sees green, 200 * 128 / 255, about 100; the second lies
  // outside and stays black.
  expect(seen({ ...all, sx: previewArea.width / 4 })).toEqual([0, 100, 0, 0, 0, 0, 0, 0, 0])
  expect(coloursUnder(keys, all, picture)).toHaveLength(378)
})
