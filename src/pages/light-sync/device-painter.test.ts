/*
 * Checks the regions that a DevicePainter gets when none is handed to it.
 */
import { expect, it } from 'vitest'
import { storeWithKeyboard } from '@/store/store.test-support'
import { DevicePainter } from './device-painter'
import { previewArea } from './region/region'

it('all new regions see what grows from the bottom and from the middle, and leave room for the names below them', () => {
  const { device } = storeWithKeyboard()
  const [first, second, third] = [0, 1, 2].map(place => new DevicePainter(device, place).region)
  for (const { sy, sh } of [first, second, third]) expect(sy + sh).toBeGreaterThan(previewArea.height - 10)
  expect(first.sy).toBeLessThan(previewArea.height / 2 - 50)
  // Each further region begins 44 higher and is as much taller, 340, 384, then 428, so the bottom
  // edge stays.
  expect([first.sy - second.sy, second.sy - third.sy]).toEqual([44, 44])
})
