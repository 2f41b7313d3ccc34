/*
 * Checks how the modes of a keyboard's lights are chosen, changed, listed and stored. Each test
 * starts with empty storage, no messages and new settings built from the catalogue's layouts, so
 * values that turn up later come from the test's own calls.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { keyboardLightLayout, keyboardSideLightLayout } from '@/device/catalog/light-layouts'
import { type DJ, 灯光设置, 灯带设置 } from '@/device/core/device-state-model'
import { platformInfo } from '@/common/platform-info'
import { messageSubject } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import { changeMode, chooseMode, currentMode, modesOf, switchLight } from './light-modes'
import { restoreLightEffectsFromStorage } from './light-values'
import { stubStorage } from '../storage.test-support'
import { storeWithKeyboard } from '../store.test-support'

const { texts: kept } = stubStorage()
const messages: unknown[] = []
// Subscribed once for all tests, hence the list is emptied before each of them.
messageSubject.subscribe(({ message }) => messages.push(message))

let store: AppStore
let device: DJ

beforeEach(() => {
  kept.clear()
  messages.length = 0
  ;({ store, device } = storeWithKeyboard())
  device.light = new 灯光设置(keyboardLightLayout)
  device.sideLight = new 灯带设置(keyboardSideLightLayout)
})

it('a mode comes back with its own values, after a restart too', () => {
  vi.useFakeTimers()
  chooseMode(store, 'light', 'LightWave')
  changeMode(store, 'light', { 速度_value: 1, color_value: 0xff0000 })
  // `changeMode` saves with a delay; the save has to run before the real timers return, or it
  // would be dropped with the fake ones.
  vi.runAllTimers()
  vi.useRealTimers()
  chooseMode(store, 'light', 'LightBreath')
  // The other mode still has its first values, so the change stayed with LightWave.
  expect(currentMode(store, 'light')).toMatchObject({ 速度_value: 2, color_value: 0xffffff })
  chooseMode(store, 'light', 'LightWave')
  expect(currentMode(store, 'light')).toMatchObject({ 速度_value: 1, color_value: 0xff0000 })

  // New settings know nothing of the change; it can reach them only through storage, under the
  // same model id.
  const restarted = new 灯光设置(keyboardLightLayout)
  restoreLightEffectsFromStorage(restarted, device.deviceType.id)
  expect(restarted.data.LightWave).toMatchObject({ 速度_value: 1, color_value: 0xff0000 })
})

it('no light changes while the keyboard saves power', () => {
  device.其他设置.省电模式是否开启 = true
  chooseMode(store, 'light', 'LightWave')
  chooseMode(store, 'sideLight', 'LightWave')
  expect([device.light.lightType, device.sideLight.lightType]).toEqual(['LightOff', 'LightOff'])
  // One message for each refused call.
  expect(messages).toEqual(Array(2).fill('省电模式下无法设置灯效'))
})

it('one model begins each mode at full speed, where the mode has any', () => {
  device.deviceType.id = 3103
  // LightWave is raised to its highest speed, 4. LightAlwaysOn has no highest speed, so its 0
  // stays.
  for (const [mode, speed] of [
    ['LightWave', 4],
    ['LightAlwaysOn', 0],
  ] as const) {
    chooseMode(store, 'light', mode)
    expect(currentMode(store, 'light')?.速度_value).toBe(speed)
  }
})

it('modes that need more than the keyboard are listed last, and not on macOS', () => {
  const last = () => modesOf(device, 'light').slice(-3)
  expect(last()).toEqual(['LightUserPicture', 'LightMusicFollow2', 'LightScreenColor'])
  vi.spyOn(platformInfo, 'platform', 'get').mockReturnValue('mac')
  // Without the two modes that follow the computer, two ordinary ones move up into the last three.
  expect(last()).toEqual(['LightDazzing', 'LightUserColor', 'LightUserPicture'])
  vi.restoreAllMocks()
})

it('the switch of a mouse and its mode tell the same', () => {
  const { light } = device
  chooseMode(store, 'light', 'LightBreath')
  expect(light.openLight).toBe(true)
  switchLight(store, false)
  // Switching off leaves the mode alone, so the light can return to it.
  expect([light.openLight, light.lightType]).toEqual([false, 'LightBreath'])
  chooseMode(store, 'light', 'LightWave')
  expect(light.openLight).toBe(true)
  chooseMode(store, 'light', 'LightOff')
  expect(light.openLight).toBe(false)
  switchLight(store, true)
  // From LightOff there is no mode to return to, so the first shining one in the list is chosen.
  expect([light.openLight, light.lightType]).toEqual([true, modesOf(device, 'light').find(mode => mode !== 'LightOff')])
})
