/*
 * Pins down how commands from the AI service change the light of the current device, and what is
 * reported when they can't. Each test starts with a fresh keyboard on LightWave, sends JSON
 * through runLightCommandReply and compares both the reply and the light itself. For refused
 * commands the light is often compared as JSON before and after, so that a partial change would
 * show too.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { platformInfo } from '@/common/platform-info'
import { keyboardLightLayout } from '@/device/catalog/light-layouts'
import { type DJ, 灯光设置 } from '@/device/core/device-state-model'
import type { AppStore } from '@/store/app-store'
import { storeWithKeyboard } from '@/store/store.test-support'
import { argumentForCommand, runLightCommandReply } from './light-commands'

let store: AppStore
let device: DJ

beforeEach(() => {
  ;({ store, device } = storeWithKeyboard())
  // Leaves out LightLaser so that one effect is known to the program but missing on this device.
  // The layout is copied because keyboardLightLayout is shared with other tests.
  device.deviceType.lightLayout = {
    ...keyboardLightLayout,
    types: keyboardLightLayout.types.filter(({ type }) => type !== 'LightLaser'),
  }
  device.light = new 灯光设置(device.deviceType.lightLayout)
  device.light.lightType = 'LightWave'
})

/**
 * JSON.stringify drops an undefined param, so leaving it out tests a command without any value.
 */
const run = (func: string, param?: unknown) => runLightCommandReply(store, JSON.stringify({ funcs: [{ func, param }] }))

/**
 * The effect in use with its own data laid flat beside its type, so that one expectation can cover
 * a switch of effect and a changed value.
 */
const shown = () => ({ type: device.light.lightType, ...device.light.data[device.light.lightType] })

// Percentages land on levels from 0 to 4, the nearest step of 25: 12 / 25 = 0.48 gives 0, 13 / 25
// = 0.52 gives 1, and 50 gives 2. Colours may be a number, '#rrggbb' or '0xRRGGBB'.
it.each<[string, unknown, object]>([
  ['setLightColor', '#00ff00', { type: 'LightWave', color_type: '单色', color_value: 0x00ff00 }],
  ['setLightColor', 255, { color_value: 0x0000ff }],
  ['setLightColor', '0x00FF00', { color_value: 0x00ff00 }],
  ['setLightBrightness', 12, { 亮度_value: 0 }],
  ['setLightBrightness', '13%', { 亮度_value: 1 }],
  ['setLightBrightness', 50, { 亮度_value: 2 }],
  ['setLightSpeed', 100, { 速度_value: 4 }],
  ['toggleLightColorType', '单色', { color_type: '单色' }],
  ['setLightType', 'LightSnake', { type: 'LightSnake' }],
  ['setLightType', 'LightUserPicture', { color_value: 0xff0000, 亮度_value: 4, 速度_value: 0, option_value: 0 }],
])('%s %j changes the light', (func, param, expected) => {
  expect(run(func, param)).toEqual([{ funcName: func, success: true, message: expect.any(String) }])
  expect(shown()).toMatchObject(expected)
})

// In these modes a new colour would not be seen, so the light must change to LightAlwaysOn as
// well.
it.each(['LightOff', 'LightNeon', 'LightMusicFollow2'])('a colour shows although the light was %s', type => {
  device.light.lightType = type
  run('setLightColor', '#0000ff')
  expect(shown()).toMatchObject({ type: 'LightAlwaysOn', color_value: 0x0000ff })
  // The switch that mice have.
  expect(device.light.openLight).toBe(true)
})

it('many colours show although the light has none of its own', () => {
  device.light.lightType = 'LightNeon'
  run('toggleLightColorType', '炫彩')
  expect(shown()).toMatchObject({ type: 'LightAlwaysOn', color_type: '炫彩' })
})

// The refused 5 leaves the 3 chosen before it in place. It is refused for this effect only; a
// number past what the device can hold, such as 16 below, is an invalid parameter.
it('a picture is chosen among those that there are', () => {
  device.light.lightType = 'LightUserPicture'
  expect(run('setLightOption', 3)).toMatchObject([{ success: true }])
  expect(run('setLightOption', 5)).toMatchObject([{ success: false, message: '当前灯效没有此设置' }])
  expect(shown()).toMatchObject({ option_value: 3 })
})

// LightOff is among them: unlike a colour, a speed doesn't switch the light on.
it.each<[string, string, unknown]>([
  ['LightAlwaysOn', 'setLightSpeed', 100],
  ['LightOff', 'setLightSpeed', 0],
  ['LightWave', 'setLightOption', 1],
])('says that %s has nothing for %s', (type, func, param) => {
  device.light.lightType = type
  const before = JSON.stringify(device.light)
  expect(run(func, param)).toMatchObject([{ success: false, message: '当前灯效没有此设置' }])
  expect(JSON.stringify(device.light)).toBe(before)
})

// Goes through three states: without the driver the reply names what is needed, with it a Mac
// still lacks the effect, and elsewhere it is set.
it.each(['LightMusicFollow2', 'LightScreenColor'])('offers %s where something can drive it', type => {
  expect(run('setLightType', type)).toMatchObject([{ success: false, message: '需要启用iot驱动' }])
  expect(shown()).toMatchObject({ type: 'LightWave' })
  store.isUseIotSDK = true
  const platform = vi.spyOn(platformInfo, 'platform', 'get').mockReturnValue('mac')
  expect(run('setLightType', type)).toMatchObject([{ success: false, errorType: 'LIGHT_TYPE_NOT_SUPPORTED' }])
  // Must come before the last call, which would otherwise still see a Mac.
  platform.mockRestore()
  expect(run('setLightType', type)).toMatchObject([{ success: true }])
  expect(shown()).toMatchObject({ type })
})

// 0 leaves a dark light off, while 50 turns it on as LightAlwaysOn at level 2.
it('brightness lights up what was off, but for none at all', () => {
  device.light.lightType = 'LightOff'
  run('setLightBrightness', 0)
  expect([device.light.lightType, device.light.openLight]).toEqual(['LightOff', false])
  run('setLightBrightness', 50)
  expect(shown()).toMatchObject({ type: 'LightAlwaysOn', 亮度_value: 2 })
  expect(device.light.openLight).toBe(true)
})

// 0x1000000 is one more than the largest colour, 0xffffff. 'constructor' is a name that plain
// objects inherit, so looking up commands must not take it for one of them.
it.each<[string, unknown, string]>([
  ['setLightColor', 0x1000000, 'INVALID_PARAMS'],
  ['setLightColor', undefined, 'INVALID_PARAMS'],
  ['setLightBrightness', 101, 'INVALID_PARAMS'],
  ['setLightSpeed', 'fast', 'INVALID_PARAMS'],
  // The device has room for 16, and would take another one.
  ['setLightOption', 16, 'INVALID_PARAMS'],
  ['toggleLightColorType', 'red', 'INVALID_PARAMS'],
  ['setLightType', 'LightDisco', 'INVALID_PARAMS'],
  ['setLightType', 'LightLaser', 'LIGHT_TYPE_NOT_SUPPORTED'],
  ['constructor', 1, 'INVALID_FUNCTION'],
])('%s %j is refused, and what follows is done', (func, param, errorType) => {
  const before = JSON.stringify(device.light)
  expect(run(func, param)).toMatchObject([{ funcName: func, success: false, errorType }])
  expect(JSON.stringify(device.light)).toBe(before)

  const funcs = [
    { func, param },
    { func: 'setLightSpeed', param: 0 },
  ]
  // Replies come one for each command and in their order; a refused command doesn't stop the next.
  expect(runLightCommandReply(store, JSON.stringify({ funcs }))).toMatchObject([{ success: false }, { success: true }])
})

// Broken JSON, no list, an empty list and null each still give one failed result, so a caller that
// reads the first entry finds one.
it.each(['{"funcs":', '{}', '{"funcs":[]}', 'null'])('tells of %j, which names no command', text => {
  expect(runLightCommandReply(store, text)).toMatchObject([{ success: false, errorType: 'UNKNOWN_ERROR' }])
})

// The command itself is valid; it is refused because the state it would change hasn't been read
// from the device yet.
it('changes nothing that the device has not told', () => {
  device.session.isTold = () => false
  const before = JSON.stringify(device.light)
  expect(run('setLightSpeed', 0)).toMatchObject([{ success: false, errorType: 'UNKNOWN_ERROR' }])
  expect(JSON.stringify(device.light)).toBe(before)
})

// Power saving is still on when the device goes offline, so the second reply shows that a missing
// device is reported first.
it('promises nothing for a device that is not there or saves power', () => {
  device.其他设置.省电模式是否开启 = true
  expect(run('setLightSpeed', 0)).toMatchObject([{ success: false, message: '省电模式下无法设置灯效' }])
  device.isOnline = false
  expect(run('setLightSpeed', 0)).toMatchObject([{ success: false, message: 'currentDevice is undefined' }])
})

// For a known command the argument with the expected name wins, even when it isn't first; for an
// unknown one the first value is taken.
it('finds the value of a command among its arguments', () => {
  expect(argumentForCommand('setLightColor', { other: 1, colorValue: 2 })).toBe(2)
  expect(argumentForCommand('unknown', { first: 1, second: 2 })).toBe(1)
})
