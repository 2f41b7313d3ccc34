/*
 * Checks when holdsUnsavedWork reports work that would be lost, for light frames, screen drawings
 * and recoil tables. Each test takes one editor through changes and saves on a single store, so
 * its steps build on one another and their order matters.
 */
import { expect, it, vi } from 'vitest'
import type { LightFrame } from '@/device/core/device-state-model'
import { 灯光设置 } from '@/device/core/device-state-model'
import { beginStroke, endStroke } from './lights/light-brush'
import { addFrame, addUndoList, keepFrames, removeCurrentFrame, undo } from './lights/light-editor'
import { takeReadLayer, writeDynamicLightEffects } from './lights/light-writes'
import { editTable, saveTable } from './mouse/recoil-editor'
import { drawingBoardOf } from './screen/drawing-board'
import { storeWithKeyboard } from './store.test-support'
import { holdsUnsavedWork } from './unsaved'

// Vitest hoists this above the imports, so the modules under test get the replacement.
vi.mock('@/device/codec/picture-canvas', () => ({ pictureOf: () => '' }))

it('light frames are unsaved from a change until they are saved or written', () => {
  const { store, device } = storeWithKeyboard()
  device.light = new 灯光设置({ isRgb: true, types: [{ type: 'LightUserColor', options: [] }] } as never)
  const isHeld = () => holdsUnsavedWork(store)
  const editor = store.state_lightCustomizationPage
  const paint = () => {
    beginStroke(store, 'KeyA', undefined)
    endStroke(store)
  }
  // An added frame that nobody has painted is not yet work to lose.
  addFrame(store)
  expect(isHeld()).toBe(false)
  paint()
  expect(isHeld()).toBe(true)
  writeDynamicLightEffects(store)
  // Asking for the write is not enough: the frames count as written once the device's onWritten
  // callback runs, which the test calls itself.
  expect(isHeld()).toBe(true)
  device.灯效编辑.onWritten!()
  expect(isHeld()).toBe(false)

  addFrame(store)
  paint()
  // Keeping only the first frame leaves the painted one unsaved.
  keepFrames(store, editor.totalFrames.slice(0, 1))
  expect(isHeld()).toBe(true)
  keepFrames(store, editor.totalFrames.slice(1))
  expect(isHeld()).toBe(false)
  // Records the state before the removal, so that undo can return to the saved frames.
  addUndoList(store)
  removeCurrentFrame(store)
  expect(isHeld()).toBe(true)
  undo(store)
  expect(isHeld()).toBe(false)
  const read: LightFrame = { allKey: [{ key: 'KeyA', rgb: 5 }], delay: 1 }
  store.awaitsReadLayer = true
  takeReadLayer(store, read)
  expect(isHeld()).toBe(false)
})

it('a drawing is unsaved from a change until all of its frames are saved or written', () => {
  const { store } = storeWithKeyboard({ screen: { size: { w: 2, h: 1 }, mode: '16' } as never })
  const board = drawingBoardOf(store)
  const isHeld = () => holdsUnsavedWork(store)
  board.frameDelay = 70
  expect(isHeld()).toBe(false)
  board.change({ width: 2, colours: [1, 2] })
  expect(isHeld()).toBe(true)
  board.keep([board.currentFrame], 70)
  // With a single frame a new delay leaves nothing unsaved; with two frames, further down, it
  // does.
  board.frameDelay = 80
  expect(isHeld()).toBe(false)
  board.addFrame()
  expect(isHeld()).toBe(true)
  board.keep(board.frames, 80)
  expect(isHeld()).toBe(false)
  board.frameDelay = 90
  expect(isHeld()).toBe(true)
  board.cleanAll()
  expect(isHeld()).toBe(false)
})

it('a recoil table is unsaved until it goes to its mouse', () => {
  const { store, device } = storeWithKeyboard()
  device.鼠标设置.枪械信息 = [{ index: 0, values: [1, 1, 1] }]
  // Chooses the table that editTable and saveTable work on.
  store.state_鼠标改键.压枪键.压枪键索引 = 0
  editTable(store, bullets => [...bullets, { right: 1, down: 1, delay: 1 }])
  expect(holdsUnsavedWork(store)).toBe(true)
  saveTable(store)
  expect(holdsUnsavedWork(store)).toBe(false)
})
