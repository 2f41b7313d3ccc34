/*
 * Checks the geometry of the board on plain numbers, without rendering anything: the cells along a
 * stroke, the cell under a point, and zooming and panning.
 */
import { expect, it } from 'vitest'
import { cellAt, lineTo } from './cells'
import { pan, type View, wholeView, zoom } from './view'

const pairs = (cells: { x: number; y: number }[]) => cells.map(({ x, y }) => [x, y])

it('a fast pointer leaves no gaps', () => {
  const from = { x: 0, y: 0 }
  expect(pairs(lineTo(undefined, { x: 5, y: 5 }))).toEqual([[5, 5]])
  expect(pairs(lineTo(from, { x: 1, y: 1 }))).toEqual([[1, 1]])
  // Each step adds half a row, and Math.round takes halves up: 0.5 gives row 1, 1.5 gives row 2.
  expect(pairs(lineTo(from, { x: 4, y: 2 }))).toEqual([
    [0, 0],
    [1, 1],
    [2, 1],
    [3, 2],
    [4, 2],
  ])
  expect(pairs(lineTo({ x: 2, y: 3 }, { x: 2, y: 0 }))).toEqual([
    [2, 3],
    [2, 2],
    [2, 1],
    [2, 0],
  ])
})

it('a place between two cells belongs to the one before', () => {
  // The pitch is 15, so 29.5 lies 14.5 into its cell, beyond the 14 pixels.
  const size = { kbW: 8, kbH: 8, pxSize: 14, space: 1, isCircle: false, rgb: '16' } as const
  expect(cellAt(29.5, 16, size)).toEqual({ x: 1, y: 1, isGap: true })
  expect(cellAt(30, 16, size)).toEqual({ x: 2, y: 1, isGap: false })
})

it('the wheel zooms around the pointer, and the board fills its frame', () => {
  const frame = { width: 400, height: 200 }
  const at = { x: 100, y: 50 }
  const turn = (view: View, ...steps: boolean[]) => steps.reduce((view, isIn) => zoom(view, isIn, at, frame), view)
  expect(turn(wholeView, true)).toEqual({ scale: 2, x: -100, y: -50 })
  // The fifth step would exceed the largest scale and changes nothing.
  expect(turn(wholeView, true, true, true, true, true)).toEqual({ scale: 5, x: -400, y: -200 })
  const moved = pan(turn(wholeView, true), -9999, 9999, frame)
  expect(moved).toEqual({ scale: 2, x: -400, y: 0 })
  // At scale 1 both bounds are 0, which brings the moved picture back.
  expect(turn(moved, false)).toEqual({ scale: 1, x: 0, y: 0 })
  expect(turn(wholeView, false)).toBe(wholeView)
})
