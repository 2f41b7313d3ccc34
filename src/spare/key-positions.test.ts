/*
 * Checks which layout a device name leads to and where certain keys stand in it. Expected numbers
 * are in layout units.
 */
import { expect, test } from 'vitest'
import {
  compactKeyLayout,
  fullSizeKeyLayout,
  getDeviceLayout,
  type KeyPosition,
  tenkeylessKeyLayout,
} from './key-positions'

const rightOf = (keys: readonly KeyPosition[]) => Math.max(...keys.map(({ x, w }) => x + w))

// The last two rows hold the fallback: a 19-key name and an unknown one both get the full-size
// layout.
test.each([
  ['Common104', fullSizeKeyLayout, 104, 1019],
  ['Common87_QV023', tenkeylessKeyLayout, 87, 824],
  ['Common67_QV125', compactKeyLayout, 67, 724],
  ['Common19_QV040', fullSizeKeyLayout, 104, 1019],
  ['Unknown', fullSizeKeyLayout, 104, 1019],
])('%s is shown on the usual keyboard of its size', (name, layout, count, width) => {
  // `toBe` demands the very same array, not an equal copy.
  expect(getDeviceLayout(name)).toBe(layout)
  expect([layout.length, rightOf(layout)]).toEqual([count, width])
  // The negated comparison also catches a missing value, which `value >= 256` would let through.
  expect(layout.filter(({ value }) => !(value < 256)).map(({ code, value }) => [code, value])).toEqual([
    ['Fn', 0x0a010000],
  ])
})

test('keys after wide ones stand where the next row expects them', () => {
  const place = (layout: readonly KeyPosition[], code: string) => {
    const { x, y, w, h } = layout.find(key => key.code === code)!
    return [x, y, w, h]
  }
  // The right edge, 975 + 44, is the full width of 1019 expected above.
  expect(place(fullSizeKeyLayout, 'NumpadEnter')).toEqual([975, 195, 44, 87])
  expect(place(fullSizeKeyLayout, 'Enter')).toEqual([570, 150, 102, 44])
  expect(place(compactKeyLayout, 'ArrowRight')).toEqual([673, 180, 44, 44])
})
