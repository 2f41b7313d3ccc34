/*
 * Sends light values through a stubbed storage and back: one settings object is saved under id 7,
 * then a fresh one is restored from there. Damaged or extreme entries are written to the storage
 * directly, and fake timers drive the delayed save. The storage is emptied before each test.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import type { LightLayout } from '@/device/core/catalog-types'
import { 灯光设置 } from '@/device/core/device-state-model'
import { restoreLightEffectsFromStorage, saveLightEffectsLocal, saveLightEffectsLocalDebounced } from './light-values'
import { stubStorage } from '../storage.test-support'

const layout: LightLayout = {
  isRgb: true,
  types: [
    { type: 'LightWave', rgb: true, maxValue: 4, maxSpeed: 4, options: ['left', 'right'] },
    { type: 'LightBreath', rgb: true, maxValue: 4, maxSpeed: 4 },
    { type: 'LightNeon', maxValue: 4, maxSpeed: 4 },
  ],
}

const { texts: kept } = stubStorage()
beforeEach(() => kept.clear())

/**
 * LightBreath becomes the current mode before restoring, because restoring passes over the mode
 * that is current at that moment.
 */
const restored = () => {
  const light = new 灯光设置(layout)
  light.lightType = 'LightBreath'
  restoreLightEffectsFromStorage(light, 7)
  return light.data
}

it('brings back the values of the modes with a colour, save the one that the device itself tells', () => {
  const light = new 灯光设置(layout)
  for (const mode of Object.values(light.data))
    Object.assign(mode, { 亮度_value: 1, color_value: 5, color_type: '炫彩' })
  saveLightEffectsLocal(light, 7)
  const { LightWave, LightBreath, LightNeon } = restored()
  expect(LightWave).toMatchObject({ 亮度_value: 1, color_value: 5, color_type: '炫彩' })
  // Both stay at the 4 of a fresh object: LightBreath is current, and LightNeon has no colour.
  expect([LightBreath.亮度_value, LightNeon.亮度_value]).toEqual([4, 4])
})

it('keeps stored values within what the mode allows, and ignores what is no value', () => {
  const wave = { color_type: '单色', color_value: 5, 亮度_value: 9, 速度_value: -1, option_value: 1.7 }
  const damaged = { ...wave, 亮度_value: 'bright' }
  kept.set('lightEffects_7', JSON.stringify({ LightWave: wave, Unknown: wave, LightNeon: damaged }))
  // 9 is cut to the maximum 4, -1 rises to 0, and 1.7 is floored to 1, the last index of two
  // options.
  expect(restored().LightWave).toMatchObject({ 亮度_value: 4, 速度_value: 0, option_value: 1 })
  kept.set('lightEffects_7', JSON.stringify({ LightWave: damaged }))
  expect(restored().LightWave.亮度_value).toBe(4)
})

it('saves what a drag ends with, once', () => {
  vi.useFakeTimers()
  const light = new 灯光设置(layout)
  for (const value of [1, 2, 3]) {
    light.data.LightWave.亮度_value = value
    saveLightEffectsLocalDebounced(light, 7)
    // 150 ms is less than the delay of 200, so each change restarts the wait; the 50 ms after the
    // loop complete it for the last one.
    vi.advanceTimersByTime(150)
  }
  expect(kept.size).toBe(0)
  vi.advanceTimersByTime(50)
  expect(restored().LightWave.亮度_value).toBe(3)
  vi.useRealTimers()
})
