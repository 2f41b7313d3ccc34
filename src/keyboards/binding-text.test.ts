/*
 * Checks the texts that say what a key does, on a store whose keyboard gets its configs by hand.
 * The helper storeWith puts them into the first base or Fn layer and turns the store to the same
 * side, and the tests then ask for a key by its code. Tests that need a pair, a swap or a saved
 * macro change the device or the store before they ask.
 */
import { beforeAll, expect, test } from 'vitest'
import { KeyCode } from '@/device/core/special-key-code'
import { htmlCodeMapHIDCode } from '@/device/core/key-codes'
import type { KeyConfig } from '@/device/core/key-config'
import type { MacroStep } from '@/device/core/macro'
import { showLanguage } from '@/languages/strings'
import { macroStepsToUiEvents } from '@/store/macros/macro-events'
import { partnersOf } from '@/store/keys/key-pairs'
import { noteVersion } from '@/store/macros/played-macros'
import { storeWithKeyboard } from '@/store/store.test-support'
import { bindingTextOf, isFnAssignment } from './binding-text'

beforeAll(() => showLanguage('en'))

const usage = (code: string) => htmlCodeMapHIDCode(code)!
const A = { original: usage('KeyA'), index: 0 }
/**
 * The third key is 0, which adds no part to the expected 'L-Ctrl + Z'.
 */
const combo: KeyConfig = { type: 'combo', ...A, skey: usage('ControlLeft'), key: usage('KeyZ'), key2: 0 }

/**
 * The flag chooses both the list to fill and the layer in view. If the two differed, the configs
 * would sit where the tested functions don't look.
 */
function storeWith(configs: KeyConfig[], isFnLayer = false) {
  const { store, device } = storeWithKeyboard()
  const layers = isFnLayer ? device.KB改键设置.所有Fn改键信息 : device.KB改键设置.所有改键信息
  layers[0].configs = configs
  store.isFnLayer = isFnLayer
  return { store, device }
}

test.each<[string, KeyConfig, string]>([
  ['a combination', combo, 'L-Ctrl + Z'],
  ['no function', { type: 'forbidden', ...A }, 'Disabled'],
  ['a function offered to users', { type: 'ConfigFunction', ...A, key: '静音' }, 'Mute'],
  ['a function known by its bytes only', { type: 'ConfigFunction', ...A, key: '设备功能 13.3.1.0' }, 'Device function'],
  ['a mouse button', { type: 'ConfigMouse', ...A, key: KeyCode.Left }, 'Left button'],
  ['an action of the system', { type: 'ConfigUnknown', ...A, value: [0, 0, 1, 0] }, 'System key'],
])('a key with %s says so', (_, config, text) => {
  expect(bindingTextOf(storeWith([config]).store, 'KeyA')).toBe(text)
})

test('a macro is known by its events', () => {
  const events = (usage: number, ...pauses: number[]): MacroStep[] => [
    { type: 'keyboard', action: 'down', value: usage },
    ...pauses.map((value): MacroStep => ({ type: 'delay', value })),
    { type: 'keyboard', action: 'up', value: usage },
  ]
  const macro = (steps: MacroStep[]): KeyConfig => ({
    type: 'ConfigMacro',
    ...A,
    macro: steps,
    macroType: 'on_off',
    repeatCount: 3,
  })
  // The key has one pause of 30 and the saved macro has 10 and 20, which add up to the same, so
  // the name is still expected.
  const { store } = storeWith([macro(events(4, 30))])
  const saved = { id: 'one', name: 'Reload', delay: 1, loopTime: 1, type: '循环次数' as const }
  store.宏列表 = [{ ...saved, event: macroStepsToUiEvents(events(4, 10, 20)) }]
  expect(bindingTextOf(store, 'KeyA')).toBe('Macro (Reload)')
  // The keyboard goes on playing what it was until then.
  noteVersion(store.getCurrentDevice(), store.宏列表[0])
  store.宏列表 = [{ ...saved, event: macroStepsToUiEvents(events(5, 30)) }]
  expect(bindingTextOf(store, 'KeyA')).toBe('Macro (Reload)')
  // With the list empty, the noted version has no saved macro to take a name from, and only the
  // general word is left.
  store.宏列表 = []
  expect(bindingTextOf(store, 'KeyA')).toBe('Macro')
})

test('names follow the keyboard language', () => {
  const { store } = storeWith([combo])
  store.keyboardLanguage = 'german'
  // Codes stand for places on the keyboard: KeyZ is the key that a German one labels Y.
  expect(bindingTextOf(store, 'KeyA')).toBe('L-Strg + Y')
})

test('a pair names the other key, beside what the key does itself', () => {
  const { store, device } = storeWith([{ type: 'forbidden', ...A }])
  device.磁轴.snapKeys = [{ key1: 'KeyA', key2: 'KeyW' }]
  // KeyW has no config, so its pair stands alone. KeyA is disabled besides, which comes first,
  // with the pair in brackets.
  expect([bindingTextOf(store, 'KeyW'), bindingTextOf(store, 'KeyA')]).toEqual(['SnapKey: A', 'Disabled (SnapKey: W)'])
})

test('a pair kept as key actions names the other keys of its group', () => {
  const snap = (code: string, number: number): KeyConfig => {
    const original = usage(code)
    return { type: 'ConfigSnap', original, index: 0, number, keyCode: original }
  }
  // A, D and W share the number 2 and form a group; S is alone with 1, so it has no partners.
  const configs = [snap('KeyA', 2), snap('KeyD', 2), snap('KeyW', 2), snap('KeyS', 1)]
  const { store, device } = storeWith(configs)
  expect(bindingTextOf(store, 'KeyA')).toBe('SnapKey: D W')
  // A keyboard tells what its keys do long before how they are pressed.
  Object.assign(device.KB改键设置, { 所有改键信息: [], firstLook: configs })
  expect([bindingTextOf(store, 'KeyA'), partnersOf(store, 'KeyS', 'SnapKey')]).toEqual(['SnapKey: D W', undefined])
})

test('swapped letters name their arrows, on the base layer', () => {
  // There are no configs here, because an assignment would be told instead of the swap.
  const { store, device } = storeWith([])
  device.磁轴.WASDSwap = true
  expect(bindingTextOf(store, 'KeyW')).toBe('WASD swap (↑)')
  store.isFnLayer = true
  expect(bindingTextOf(store, 'KeyW')).toBe('')
})

test('the Fn layer marks assignments, leaves disabled keys alone, and keeps the Fn key', () => {
  const { store } = storeWith([combo, { type: 'forbidden', original: usage('KeyW'), index: 0 }], true)
  expect([bindingTextOf(store, 'KeyA'), isFnAssignment(store, 'KeyA')]).toEqual(['L-Ctrl + Z', true])
  expect([bindingTextOf(store, 'KeyW'), isFnAssignment(store, 'KeyW')]).toEqual(['', false])
  expect(bindingTextOf(store, 'Fn')).toBe('System key')
})
