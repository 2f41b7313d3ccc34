/*
 * Checks the flat view of a key that keyViewOf puts together from its switch, its travels and its
 * legend. The page type decides what is filled in: only 'keyMappingsRt' gives switch and travel
 * texts, and elsewhere the same fields hold empty strings. The tests change the setting or device
 * in place and build the view again, while the table at the end calls legendOf directly.
 */
import { expect, test } from 'vitest'
import type { LayoutEntry } from '@/keys/layout/keyboard-layout'
import { magneticSettingOf } from '@/store/key-layers'
import { storeWithKeyboard } from '@/store/test-store'
import { type KeyboardViewType, keyViewOf, legendOf } from './key-view'

/**
 * Its longer side, 40, is below SMALL_KEY, so it loses its second line when crowded; 98 for `wide`
 * is above it.
 */
const small: LayoutEntry = { x: 0, y: 0, width: 40, height: 40, type: 'key' }
const wide = { ...small, width: 98 }

function travelPage(other = {}) {
  const { store, device } = storeWithKeyboard(other)
  const setting = magneticSettingOf(device, 'KeyW')!
  return {
    store,
    device,
    setting,
    // Builds a new view at each call, by default for the page that shows travels, so that edits
    // made in between are seen.
    view: (type: KeyboardViewType = 'keyMappingsRt') => keyViewOf(store, 'KeyW', small, type),
  }
}

test('travels show on the page that sets them: press and lift, or press and both of rapid trigger', () => {
  const { setting, view } = travelPage()
  expect(view()).toMatchObject({ travelPress: '2.00', travelLift: '2.80', rtPress: '', rtLift: '' })
  Object.assign(setting, { RT: true, rt按下: 0.2, rt抬起: 0.15 })
  expect(view()).toMatchObject({ travelPress: '2.00', travelLift: '', rtPress: '0.20', rtLift: '0.15' })
  // Rapid trigger is still on here: the page type alone empties the texts.
  expect(view('keyMappings')).toMatchObject({ travelPress: '', travelLift: '', rtPress: '', rtLift: '' })
})

test('travels have the decimals of the keyboard, and advanced keys none', () => {
  const { device, view } = travelPage({ travelSetting: { travel: { step: 0.005 } } })
  // A step of 0.005 needs three decimals, and 2 is then written as '2.000'.
  expect(view()).toMatchObject({ travelPress: '2.000', travelDecimals: 3 })
  device.磁轴.snapKeys = [{ key1: 'KeyW', key2: 'KeyA' }]
  // An advanced key gets the empty set of texts, though its setting still holds a travel.
  expect(view().travelPress).toBe('')
})

test('the badge names the switch by its place among those that fit', () => {
  const { setting, view } = travelPage({ isSwitchReplaceable: true, supportedSwitchTypes: ['磁玉', '天王'] })
  // A type that is not in the list has index -1, which gives '0', and the colour is that of
  // UNKNOWN_SWITCH_COLOR.
  expect(view()).toMatchObject({ switchNumber: '0', switchColor: '#ffea29' })
  setting.轴体 = '天王'
  expect(view().switchNumber).toBe('2')
  expect(view('keyMappings').switchNumber).toBe('')
  // On this page the number is empty only when shouldSwitchBeDisplayed says no.
  expect(travelPage({ supportedSwitchTypes: ['磁玉'] }).view().switchNumber).toBe('')
})

// For Backslash keys the layout's own text counts in English languages only: French ignores '#~'
// and takes its table's sign. Other keys prefer the layout's text in every language, as Backspace
// does in German, and look in the table only without one.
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
