/*
 * Checks the colour conversions against fixed results; hue, saturation and value are also led back
 * from the rounded bytes.
 */
import { expect, it } from 'vitest'
import { hsvToRgb, numToHex, numToRgb565Num, numToUiColor, rgbToHsv, u8ToHex } from './colours'

it('writes colours as texts and in 16 bits', () => {
  // 300 does not fit into a byte and ends as FF.
  expect([u8ToHex(5), u8ToHex(300), numToHex(255), numToUiColor(255)]).toEqual(['05', 'FF', '0000FF', '#0000ff'])
  expect([0xffffff, 0xff0000, 0x00ff00, 0x0000ff].map(numToRgb565Num)).toEqual([0xffff, 0xf800, 0x07e0, 0x001f])
})

it.each([
  [
    [360, 1, 1],
    [255, 0, 0],
  ],
  [
    [120, 1, 1],
    [0, 255, 0],
  ],
  [
    [200, 0, 0.5],
    [128, 128, 128],
  ],
  [
    [60, 1, 1],
    [255, 255, 0],
  ],
  [
    [210, 0.5, 0.8],
    [102, 153, 204],
  ],
])('turns hue, saturation and value %j into a colour', ([h, s, v], [r, g, b]) => {
  expect(hsvToRgb(h, s, v)).toEqual({ r, g, b })
  const back = rgbToHsv(r, g, b)
  expect(back.v).toBeCloseTo(v, 2)
  expect(back.s).toBeCloseTo(s, 2)
  // A grey has no hue, so 200 comes back as 0; 360 comes back as 0 too.
  expect(back.h).toBeCloseTo(s ? h % 360 : 0, 0)
})
