/*
 * Checks what the different pictures make of one key, with the same box passed in for every code
 * since only the state of the key matters here. Each test takes a store of its own, as some of
 * them change its keys.
 */
import { expect, test } from 'vitest'
import type { LayoutEntry } from '@/keys/layout/keyboard-layout'
import { storeWithKeyboard } from '@/store/test-store'
import { keyViewOf } from './key-view'
import { calibratedKeyViewOf, lightKeyViewOf, paintedKeyViewOf, stillKeyViewOf } from './plain-key-view'

const entry: LayoutEntry = { x: 0, y: 0, width: 40, height: 40, type: 'key' }

test('every picture draws a key that the keyboard lacks as disabled', () => {
  const { store } = storeWithKeyboard()
  const views = [lightKeyViewOf, paintedKeyViewOf, stillKeyViewOf, calibratedKeyViewOf]
  expect(views.map(viewOf => viewOf(store, 'KeyZ', entry).status)).toEqual(Array(4).fill('invalid'))
  expect(keyViewOf(store, 'KeyZ', entry, 'keyMappings')).toMatchObject({ status: 'invalid', isReachable: false })
})

test('a painted key has its colour in six digits, and a legend that can be read on it', () => {
  const { store } = storeWithKeyboard()
  store.keyboardState.keys.KeyA.keyColor = 0x0000ff
  store.keyboardState.keys.KeyW.keyColor = 0xffff00
  const [blue, yellow] = ['KeyA', 'KeyW'].map(code => paintedKeyViewOf(store, code, entry))
  expect([blue.color, yellow.color]).toEqual(['#0000ff', '#ffff00'])
  // Blue has a brightness of 0.114 * 255, about 29, and yellow of 0.886 * 255, about 226. The
  // limit of 128 lies between them, so one legend is white and the other dark.
  expect(blue.contrast).not.toBe(yellow.contrast)
})

test('a keyboard that is worked on shows neither selection nor assignments', () => {
  const { store } = storeWithKeyboard()
  store.keyboardState.keys.KeyA.isSelected = true
  expect(stillKeyViewOf(store, 'KeyA', entry)).toMatchObject({ status: 'default', switchNumber: '', travelPress: '' })
})
