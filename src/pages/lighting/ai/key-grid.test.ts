/*
 * Checks the steps from drawn rectangles to key positions, to rows, to a grid filled up with
 * nulls. The rectangles are 40 wide and, unless told otherwise, 40 high, which sets the row
 * tolerance.
 */
import { expect, it } from 'vitest'
import type { LayoutEntry } from '@/keys/layout/keyboard-layout'
import { buildKeyGrid, buildKeyLayoutFromRects, groupKeysIntoRows } from './key-grid'

const rect = (x: number, y: number, height = 40): LayoutEntry => ({ type: 'key', x, y, width: 40, height })

const rowsOf = (rects: Record<string, LayoutEntry>) =>
  groupKeysIntoRows(buildKeyLayoutFromRects(Object.keys(rects), rects)).map(row => row.map(({ key }) => key))

it('places keys as the drawing has them, in the order of the keyboard', () => {
  const rects = { a: rect(100, 0), b: rect(0, 46), knob: { ...rect(0, 0), type: 'knob' as const } }
  // nx and ny scale the middles: 20 and 120 across become 0 and 1.
  expect(buildKeyLayoutFromRects(['b', 'missing', 'knob', 'a'], rects)).toEqual([
    { key: 'b', x: 0, y: 46, width: 40, height: 40, centerX: 20, centerY: 66, nx: 0, ny: 1 },
    { key: 'a', x: 100, y: 0, width: 40, height: 40, centerX: 120, centerY: 20, nx: 1, ny: 0 },
  ])
})

it('takes keys for a row whose middles are nearly level', () => {
  // The tolerance is 0.45 * 40 = 18. Middles at 20 and 25 share a row with mean 22.5; 45 is 22.5
  // away. For flat keys it is 6, not 0.9.
  expect(rowsOf({ b: rect(46, 5), a: rect(0, 0), c: rect(0, 25) })).toEqual([['a', 'b'], ['c']])
  // However flat they are.
  expect(rowsOf({ a: rect(0, 0, 2), b: rect(46, 5, 2), c: rect(0, 12, 2) })).toHaveLength(2)
})

it('fills short rows of the grid with nothing', () => {
  const rows = [15, 14, 9].flatMap((count, row) =>
    Array.from({ length: count }, (_, i) => [`${row}-${i}`, rect(i * 46, row * 46)] as const),
  )
  const rects = Object.fromEntries(rows)
  const { rows: height, columns, cellKeys } = buildKeyGrid(buildKeyLayoutFromRects(Object.keys(rects), rects))
  expect([height, columns, cellKeys[2].filter(key => key === null)]).toEqual([3, 15, Array(6).fill(null)])
  // Without keys the grid falls back to a fixed size.
  expect(buildKeyGrid([])).toMatchObject({ rows: 6, columns: 21 })
})
