/*
 * Checks that presets of older firmware change what the key and the page show while the stored
 * record stays as it was, and that firmware 0x300 ignores them.
 */
import { expect, test } from 'vitest'
import { travelLook } from '@/keyboards/key-looks'
import { magneticSettingOf } from './key-layers'
import { storeWithKeyboard, takeEdits } from '../store.test-support'
import { 同步磁轴设置页面数据 } from './travel'

test('a preset is shown on all keys and on the page, and leaves the keys their own travels', () => {
  const { store, device } = storeWithKeyboard({}, 0x2ff)
  const shown = () => {
    // The page state is refreshed only by this call, so it must precede the reading.
    同步磁轴设置页面数据(store)
    const { 按下行程, RT开启, RT按下_当前值 } = store.state_行程设置
    return [travelLook(store, 'KeyA').travels?.travelPress, 按下行程, RT开启, RT按下_当前值]
  }
  // A copy is needed, or a change made in place would alter both sides of the comparison.
  const own = structuredClone(magneticSettingOf(device, 'KeyA'))
  device.磁轴.磁轴键盘模式 = 'gaming'
  expect(shown()).toEqual(['0.5', 0.5, true, 0.5])
  device.磁轴.磁轴键盘模式 = 'comfort'
  expect(shown()).toEqual(['2.0', 2, false, 0.3])
  device.磁轴.磁轴键盘模式 = 'custom'
  expect(magneticSettingOf(device, 'KeyA')).toEqual(own)
  expect(takeEdits(device)).toEqual([])
})

test('newer keyboards have no presets', () => {
  const { store, device } = storeWithKeyboard({}, 0x300)
  device.磁轴.磁轴键盘模式 = 'gaming'
  expect(travelLook(store, 'KeyA')).toMatchObject({ isSelected: false, travels: { travelPress: '2.00' } })
})
