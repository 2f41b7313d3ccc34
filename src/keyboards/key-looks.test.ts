/*
 * Checks how a key's travels, switch badge, status, mark and legend follow from the store and the
 * keyboard's layout. The travel and badge tests change the device or one key's setting in place
 * and then ask for the look again, so a look has to be worked out from the current state at each
 * call. The two tables at the end cover which of several competing statuses wins and where a
 * legend comes from.
 */
import { expect, test } from 'vitest'
import type { LayoutEntry } from '@/keys/layout/keyboard-layout'
import { magneticSettingOf } from '@/store/keys/key-layers'
import { markOf } from '@/store/keys/key-status'
import { storeWithKeyboard } from '@/store/store.test-support'
import { drawnKeyOf, legendOf } from './key-look'
import { switchLook, travelLook } from './key-looks'

/**
 * At 40 its longer side is under the 60 of SMALL_KEY, so a crowded legend gets one line; `wide`,
 * at 98, keeps two.
 */
const small: LayoutEntry = { x: 0, y: 0, width: 40, height: 40, type: 'key' }
const wide = { ...small, width: 98 }

function travelPage(other = {}) {
  const { store, device } = storeWithKeyboard(other)
  return {
    device,
    setting: magneticSettingOf(device, 'KeyW')!,
    // A function, so that a change to `setting` or `device` after the page is made still shows.
    travels: () => travelLook(store, 'KeyW').travels,
    badge: () => switchLook(store, 'KeyW').badge,
  }
}

test('travels are press and lift, or press and both of rapid trigger', () => {
  const { setting, travels } = travelPage()
  expect(travels()).toEqual({ travelPress: '2.00', travelLift: '2.80' })
  Object.assign(setting, { RT: true, rt按下: 0.2, rt抬起: 0.15 })
  expect(travels()).toEqual({ travelPress: '2.00', rtPress: '0.20', rtLift: '0.15' })
})

test('travels have the decimals of the keyboard, and advanced keys none', () => {
  const { device, travels } = travelPage()
  device.磁轴.precision = '0.005mm'
  expect(travels()?.travelPress).toBe('2.000')
  // A key in a pair counts as advanced, which ends travelsOf before it reads the setting.
  device.磁轴.snapKeys = [{ key1: 'KeyW', key2: 'KeyA' }]
  expect(travels()).toBeUndefined()
})

test('the badge names the switch by its place among those that fit, and no other switch', () => {
  const { setting, badge } = travelPage({ isSwitchReplaceable: true, supportedSwitchTypes: ['磁玉', '天王'] })
  expect(badge()).toBeUndefined()
  setting.轴体 = '天王'
  // 天王 is at index 1 of the types that fit, and the badge counts from 1.
  expect(badge()?.number).toBe(2)
  expect(travelPage({ supportedSwitchTypes: ['高特'] }).badge()).toBeUndefined()
})

// An invalid mark beats the status of the look, which in turn beats the selection. The third row
// shows why both fields exist: the key keeps 'changed' as its status while its mark still says
// 'selected'.
test.each([
  ['KeyZ', { status: 'changed' }, { status: 'invalid', mark: 'invalid' }],
  ['KeyA', {}, { status: 'selected', mark: 'selected' }],
  ['KeyA', { status: 'changed' }, { status: 'changed', mark: 'selected' }],
  ['KeyW', {}, { status: 'hovered', mark: 'hovered' }],
  ['KeyW', { isSelected: true }, { status: 'selected_hovered' }],
  ['Enter', { isSelected: true, legend: 'OK' }, { status: 'selected', legend: 'OK' }],
] as const)('%s with %o is drawn as %o', (code, look, expected) => {
  const { store } = storeWithKeyboard()
  store.keyboardState.keys.KeyA.isSelected = true
  store.keyboardState.keys.KeyW.isHover = true
  expect(drawnKeyOf(store, code, small, look, markOf(store, code))).toMatchObject(expected)
})

// A numpad name is split only above 8 characters: "Numeric 1x" has 10 and breaks after 5, "Number
// 1" has exactly 8 and stays whole. A code with a suffix falls back to its base code, and an
// unknown one is shown as it is.
test.each([
  ['CapsLock', small, 'english', false, 'Caps\nLock'],
  ['CapsLock', small, 'english', true, 'CapsLk'],
  ['CapsLock', wide, 'english', true, 'Caps\nLock'],
  ['KeyZ', small, 'german', false, 'Y'],
  ['R_IntlBackslash', { ...small, displayText: ['#~'] }, 'french', false, 'µ *'],
  ['Backslash', { ...small, displayText: ['#~'] }, 'englishUK', false, '#~'],
  ['R_IntlBackslash', wide, 'english', false, '\\'],
  ['AltRight_index1', small, 'english', false, 'R-Alt'],
  ['Numpad1', { ...small, displayText: ['Numeric 1x'] }, 'english', false, 'Numer\nic 1x'],
  ['Numpad1', { ...small, displayText: ['Number 1'] }, 'english', false, 'Number 1'],
  ['KeyA', { ...small, displayText: ['Numeric 1x'] }, 'english', false, 'Numeric 1x'],
  ['Backspace', { ...small, displayText: ['Back', 'Space'] }, 'german', false, 'Back\nSpace'],
  ['NoSuchKey', small, 'english', false, 'NoSuchKey'],
])('%s reads as its table or its language says', (code, entry, language, isCrowded, legend) => {
  expect(legendOf(code, entry, language, isCrowded)).toBe(legend)
})
