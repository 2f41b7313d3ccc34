/*
 * Drives the light editor as a user would, with strokes, frame actions, undo and redo, and
 * compares which keys are lit in each frame. Strokes paint the store's keyboard drawing first, and
 * the colours reach the current frame when the stroke ends or an automatic frame follows. The last
 * test adds a second keyboard and a layer that arrives late.
 */
import { beforeEach, expect, it } from 'vitest'
import { keyboardLightLayout } from '@/device/catalog/light-layouts'
import { type LightFrame, 灯光设置 } from '@/device/core/device-state-model'
import { messageSubject } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import { handleSwitchDevice } from '../connection'
import { beginStroke, continueStroke, endStroke, type AutomaticFrames } from './light-brush'
import {
  addFrame,
  addUndoList,
  clearAllFrames,
  copyPreviousFrame,
  openFrames,
  redo,
  removeCurrentFrame,
  selectFrame,
  undo,
} from './light-editor'
import { readSeletedCustomizationLayer, takeReadLayer } from './light-writes'
import { storeWithKeyboard } from '../store.test-support'

const [RED, BLUE] = [0xff0000, 0x0000ff]

let store: AppStore
// Undo lists and frames live in the store, so each test needs a new one for its counts to hold.
beforeEach(() => ({ store } = storeWithKeyboard()))

/**
 * Looked up at each call, because the store is replaced before each test.
 */
const editor = () => store.state_lightCustomizationPage

/** The keys that are lit in each frame. */
const lit = () => editor().totalFrames.map(({ allKey }) => allKey.flatMap(({ key, rgb }) => (rgb ? key : [])).join(' '))

function stroke(automatic: AutomaticFrames, first: string, ...others: string[]): void {
  beginStroke(store, first, automatic)
  for (const code of others) continueStroke(store, code, automatic)
  endStroke(store)
}

// Automatic strokes on an empty drawing begin with a dark frame: one is added because there is
// none, another for the first key. Three keys thus give four frames.
it.each<[AutomaticFrames, string[]]>([
  [undefined, ['KeyA KeyW Enter']],
  ['movingDot', ['', 'KeyA', 'KeyW', 'Enter']],
  ['growingTrail', ['', 'KeyA', 'KeyA KeyW', 'KeyA KeyW Enter']],
])('a stroke with %s makes its frames, and one step takes them back', (automatic, frames) => {
  stroke(automatic, 'KeyA', 'KeyW', 'Enter')
  expect(lit()).toEqual(frames)
  expect(editor().currentIndex).toBe(frames.length - 1)
  undo(store)
  expect(editor()).toMatchObject({ totalFrames: [], currentIndex: 0 })
  redo(store)
  expect(lit()).toEqual(frames)
})

it('the picker only takes the colour of a key', () => {
  editor().penColor = RED
  stroke(undefined, 'KeyA')
  Object.assign(editor(), { penColor: BLUE, penColorPickerOn: true })
  expect(beginStroke(store, 'KeyA', undefined)).toBe('picking')
  // One step in the list is that of the stroke before; picking a colour adds none.
  expect(editor()).toMatchObject({ penColor: RED, penColorPickerOn: false, undoList: [{}] })
})

it('frames come behind the current one, which stays in the list', () => {
  for (let i = 0; i < 3; i++) addFrame(store)
  selectFrame(store, 1)
  stroke(undefined, 'KeyA')
  addFrame(store)
  expect(lit()).toEqual(['', 'KeyA', '', ''])
  // The new frame stands at 2 and takes the colours of frame 1; the dark one behind it stays.
  copyPreviousFrame(store)
  expect([lit(), editor().currentIndex]).toEqual([['', 'KeyA', 'KeyA', ''], 2])
  selectFrame(store, 3)
  // Removing the last of four frames leaves the index at 3, which is clamped to 2.
  removeCurrentFrame(store)
  expect(editor().currentIndex).toBe(2)
  openFrames(store, editor().totalFrames.slice(0, 1))
  expect(editor().currentIndex).toBe(0)
  clearAllFrames(store)
  removeCurrentFrame(store)
  expect(editor()).toMatchObject({ totalFrames: [], currentIndex: 0 })
})

it('ten steps go back, each with the frames as they were, and a new one ends the way forward', () => {
  for (let i = 0; i < 12; i++) stroke(undefined, i % 2 ? 'KeyA' : 'KeyW')
  const last = editor().totalFrames
  for (let i = 0; i < 12; i++) undo(store)
  // Twelve strokes leave the ten latest steps, so undo stops at the picture after the second
  // stroke. KeyW was painted first, yet the names follow the order of the keyboard's keys.
  expect([lit(), editor().redoList.length]).toEqual([['KeyA KeyW'], 10])
  for (let i = 0; i < 12; i++) redo(store)
  // The very same array comes back, as steps share their frames instead of copying them.
  expect(editor().totalFrames).toBe(last)
  undo(store)
  addUndoList(store)
  expect(editor().redoList).toEqual([])
})

it('keys of another keyboard keep their colours while this one is painted', () => {
  const foreign = { key: 'KeyQ', rgb: BLUE }
  // As a property name of a plain object `__proto__` would get lost; the colours are gathered in a
  // Map, which keeps it.
  openFrames(store, [{ allKey: [foreign, { key: '__proto__', rgb: RED }], delay: 50 }])
  stroke(undefined, 'KeyA')
  expect(editor().totalFrames[0].allKey).toContainEqual(foreign)
  expect(lit()).toEqual(['KeyQ __proto__ KeyA'])
})

it('no animation gets more frames than a keyboard counts', () => {
  const messages: unknown[] = []
  const listener = ({ message }: { message: unknown }) => messages.push(message)
  messageSubject.subscribe(listener)
  // The last of these calls is refused, which gives the single message.
  for (let i = 0; i < 256; i++) addFrame(store)
  messageSubject.unsubscribe(listener)
  expect(editor().totalFrames).toHaveLength(255)
  expect(messages).toEqual(['帧数超过最大帧数,最多只能添加{count}帧'])
})

it('a picture that a keyboard sends after another one was in view leaves the editor as it is', () => {
  const { device: other } = storeWithKeyboard()
  store.deviceDic['3096_other'] = other
  for (const [key, { light, deviceType }] of Object.entries(store.deviceDic)) {
    light.data = new 灯光设置(keyboardLightLayout).data
    // Both keys begin with the same number, so the address has to tell the two keyboards apart.
    deviceType.devAddr = key.split('_')[1]
  }
  const read: LightFrame = { allKey: [{ key: 'KeyW', rgb: RED }], delay: 100 }
  readSeletedCustomizationLayer(store)
  handleSwitchDevice(store, '3096_other')
  stroke(undefined, 'KeyA')
  // Coming back to the first keyboard doesn't revive its request: the late picture is dropped, and
  // KeyA stays.
  handleSwitchDevice(store, '3096_test')
  takeReadLayer(store, read)
  expect(lit()).toEqual(['KeyA'])
  // Asked again with no switch in between, the same picture is taken.
  readSeletedCustomizationLayer(store)
  takeReadLayer(store, read)
  expect(lit()).toEqual(['KeyW'])
})
