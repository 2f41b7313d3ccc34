/*
 * Checks the drawing board's frames and its two levels of undo: steps painted on one frame, and
 * whole drawings that were replaced at once. The screen has two pixels, and the mocked picture is
 * their colours joined, so '10' means colour 1 beside colour 0, and '00' is a black frame. Every
 * test starts with a new board, since steps pile up on it.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import type { PixelGrid } from '@/device/codec/screen-pictures'
import { boardSizeOf, createDrawingBoard, type DrawingBoard } from './drawing-board'

vi.mock('@/device/codec/picture-canvas', () => ({
  pictureOf: ({ colours }: PixelGrid) => Array.from(colours).join(''),
}))

const screen = { mode: '16', size: { w: 2, h: 1 } } as const
let board: DrawingBoard
beforeEach(() => (board = createDrawingBoard({ id: 1, other: { screen } })))

const paint = (...colours: number[]) => board.change({ width: 2, colours })
const undone = (times: number) => {
  for (let i = 0; i < times; i++) board.undo()
  return [...board.totalFrames]
}

// Above a width of 200 a cell takes 1 pixel, otherwise 2. A given size wins but is raised to at
// least 1, and is ignored where a side is 10 or less, as in the last row.
it.each([
  [{ w: 160, h: 80 }, 2, 0],
  [{ w: 220, h: 128 }, 1, 0],
  [{ w: 220, h: 128, size: 0.5 }, 1, 0],
  [{ w: 64, h: 64, size: 5 }, 5, 0],
  [{ w: 128, h: 8, size: 2 }, 14, 1],
])('a screen of %o has cells of %d pixels, %d apart', (size, pxSize, space) => {
  expect(boardSizeOf({ mode: '16', size })).toMatchObject({ kbW: size.w, kbH: size.h, pxSize, space })
})

it('each frame goes back ten steps by itself, and its steps follow it', () => {
  for (let colour = 1; colour <= 11; colour++) paint(colour, 0)
  // The eleventh step pushed out the oldest, the black frame, so ten undos end at colour 1 and two
  // more do nothing.
  expect(undone(12)).toEqual(['10'])
  board.redo()
  paint(5, 5)
  // Does nothing, because painting dropped the steps that this frame could redo.
  board.redo()
  expect(board.totalFrames).toEqual(['55'])

  board.addFrame()
  paint(7, 7)
  board.selectFrame(0)
  board.addFrame()
  // The new frame went in at 1 and moved '77' to 2, together with its undo step.
  expect(board.totalFrames).toEqual(['55', '00', '77'])
  board.selectFrame(2)
  expect(undone(2)).toEqual(['55', '00', '00'])
  board.selectFrame(0)
  expect(undone(1)).toEqual(['20', '00', '00'])
})

it('what a file, an opened work or the removal of frames replaces comes back, steps and all', () => {
  paint(1, 1)
  board.addFrame()
  paint(2, 2)
  board.reduceFrame()
  board.cleanAll()
  board.replace(board.frames, { frameDelay: 7, work: { id: 'opened' } })
  paint(3, 3)
  // The first undo takes back the painting, the second the replacement, and with it the old delay
  // and work.
  expect([undone(2), board.frameDelay, board.work.id]).toEqual([['00'], 50, undefined])
  expect(undone(1)).toEqual(['11'])
  expect(undone(1)).toEqual(['11', '22'])
  expect(undone(1)).toEqual(['11', '00'])
  // One redo for painting '22', three for the replaced drawings and one for painting '33'.
  for (let i = 0; i < 5; i++) board.redo()
  expect([board.totalFrames, board.frameDelay, board.work.id]).toEqual([['33'], 7, 'opened'])
})

it('an earlier drawing comes back once nothing is left that was painted since, on any frame', () => {
  paint(1, 1)
  board.cleanAll()
  board.addFrame()
  paint(2, 2)
  board.selectFrame(0)
  // Frame 0 has no step of its own, and the one on frame 1 blocks the return of the earlier
  // drawing.
  expect(board.canUndo).toBe(false)
  expect(undone(1)).toEqual(['00', '22'])
  board.selectFrame(1)
  expect(undone(2)).toEqual(['11'])
})

it('only what is left of an opened work belongs to it', () => {
  board.replace(board.frames, { work: { id: 'opened' } })
  board.addFrame()
  board.reduceFrame()
  expect(board.work.id).toBe('opened')
  board.cleanAll()
  expect(board.work.id).toBeUndefined()
  board.undo()
  expect(board.work.id).toBe('opened')
})

it('there is always a frame to paint on, and never one too many', () => {
  // Removing the only frame leaves a black one in its place, and copyPrevious has none before it
  // to copy.
  board.reduceFrame()
  board.copyPrevious()
  expect([board.totalFrames, board.currentIndex]).toEqual([['00'], 0])
  while (board.frames.length < board.maxFrameCount) expect(board.addFrame()).toBe(true)
  expect([board.addFrame(), board.frames.length]).toEqual([false, 255])
  board.reduceFrame()
  // The last frame, 254, was in view. With 254 frames left, the highest index is 253.
  expect(board.currentIndex).toBe(253)
})
