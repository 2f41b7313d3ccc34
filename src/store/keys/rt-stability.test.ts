/*
 * Checks that switching off stores the level and switching on restores it, the stored one standing
 * in whenever the keyboard holds 0.
 */
import { expect, test } from 'vitest'
import { getRTStabValue, isRTStabOn, toggleRTStab, 设置RTStab } from './rt-stability'
import { stubStorage } from '../storage.test-support'
import { storeWithKeyboard } from '../store.test-support'

test('rapid trigger’s stability comes back on the level that it had, on the keyboard or here', () => {
  stubStorage()
  const { store, device } = storeWithKeyboard()
  const toggled = () => {
    toggleRTStab(store)
    return [device.磁轴.RTStab_value, isRTStabOn(store), getRTStabValue(store)]
  }
  expect(toggled()).toEqual([25, true, 25])
  设置RTStab(store, 75)
  expect(toggled()).toEqual([0, false, 75])
  expect(toggled()).toEqual([75, true, 75])
  device.磁轴.RTStab_value = 125
  // 125 is capped to 100 for display alone: the two toggles below store and restore 125.
  expect(getRTStabValue(store)).toBe(100)
  toggled()
  expect(toggled()).toEqual([125, true, 100])
})
