/*
 * Checks a key's calibration share at several travels, on measuring and non-measuring firmware,
 * while a calibration runs and after it ends.
 */
import { expect, test } from 'vitest'
import { keepCalibratedKeys } from './calibration'
import { calibrationOf } from './calibration-share'
import { storeWithKeyboard } from '../store.test-support'

test.each([
  ['half way', 0x400, 150, 0.5],
  ['past the end', 0x400, 450, 1],
  ['not at all', 0x400, 0, 0],
  ['on a keyboard that does not measure', 0x2ff, 1, 1],
])('a key pressed %s', (_, firmware, 行程值, share) => {
  const { store, device } = storeWithKeyboard({}, firmware)
  Object.assign(device.磁轴, { 磁轴按键校准事件: 'ing_调用中', 磁轴按键校准数组: [{ code: 'KeyA', 行程值 }] })
  keepCalibratedKeys(store, device)
  expect(calibrationOf(store, 'KeyA')).toBe(share)
  expect(store.calibratedKeyCodeSet.has('KeyA')).toBe(share === 1)
  // Ending is checked before the calibrated set, so even a key kept there gives 0.
  device.磁轴.磁轴按键校准事件 = 'none_调用结束'
  expect(calibrationOf(store, 'KeyA')).toBe(0)
})
