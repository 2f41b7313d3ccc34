import type { LayoutEntry } from '@/keys/layout/keyboard-layout'
import type { KeyPosition } from './sandbox/sandbox-run'

/** The keys of a keyboard in rows and columns. Rows with fewer keys than the longest end in nulls. */
interface KeyGrid {
  rows: number
  columns: number
  cellKeys: (string | null)[][]
}

/** Far more than any keyboard has, in both directions. */
const MOST_CELLS = 64
const emptyGrid = { rows: 6, columns: 21 }

const USUAL_HEIGHT = 20

/** The keys that the drawing of their keyboard has, where it has them. */
export function buildKeyLayoutFromRects(
  keys: readonly string[],
  rects: Readonly<Record<string, LayoutEntry>>,
): KeyPosition[] {
  const placed = keys
    .filter(key => rects[key]?.type === 'key')
    .map(key => {
      const { x, y, width, height } = rects[key]
      return { key, x, y, width, height, centerX: x + width / 2, centerY: y + height / 2 }
    })
  const scaleOf = (middles: number[]) => {
    const first = Math.min(...middles)
    const length = Math.max(Math.max(...middles) - first, 1)
    return (middle: number) => (middle - first) / length
  }
  const across = scaleOf(placed.map(({ centerX }) => centerX))
  const down = scaleOf(placed.map(({ centerY }) => centerY))
  return placed.map(key => ({ ...key, nx: across(key.centerX), ny: down(key.centerY) }))
}

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length

/** Keys of one row rarely stand at exactly the same height. */
export function groupKeysIntoRows(keys: readonly KeyPosition[]): KeyPosition[][] {
  const heights = keys.map(({ height }) => (height > 0 ? height : USUAL_HEIGHT)).toSorted((a, b) => a - b)
  const tolerance = Math.max(6, 0.45 * heights[Math.floor(heights.length / 2)])
  const rows: KeyPosition[][] = []
  for (const key of keys.toSorted((a, b) => a.centerY - b.centerY)) {
    const row = rows.find(row => Math.abs(mean(row.map(({ centerY }) => centerY)) - key.centerY) < tolerance)
    if (row) row.push(key)
    else rows.push([key])
  }
  return rows.map(row => row.toSorted((a, b) => a.centerX - b.centerX))
}

export function buildKeyGrid(keys: readonly KeyPosition[]): KeyGrid {
  const groups = groupKeysIntoRows(keys).slice(0, MOST_CELLS)
  const rows = groups.length || emptyGrid.rows
  const columns = Math.min(Math.max(0, ...groups.map(row => row.length)), MOST_CELLS) || emptyGrid.columns
  const cellKeys = Array.from({ length: rows }, (_, row) =>
    Array.from({ length: columns }, (_, column) => groups[row]?.[column]?.key ?? null),
  )
  return { rows, columns, cellKeys }
}
