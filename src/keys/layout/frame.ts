import { placeIn } from './boxes'
import type { GridKey } from './grid-key'
import type { KeyGrid } from './key-grid'
import { typingWidth } from './typing-keys'

/** Between the typing keys, the block beside them and the number pad. */
export const GAP = 0.25

export const blockRows = ['PrintScreen ScrollLock Pause', 'Insert Home PageUp', 'Delete End PageDown']

/** Where the parts around the typing keys stand, in units of one key. */
export interface Frame {
  /** Columns of keys beside the typing keys; three of them are the block of a full keyboard. */
  columns: 0 | 1 | 2 | 3
  /** Where the typing keys end. */
  edge: number
  side: number
  up: number
  right: number
  numpad: number
}

export function frameOf({ typing, side, numpad, arrows }: KeyGrid, beside: GridKey[][]): Frame {
  const rowsWith = (count: number) => beside.filter(keys => keys.length >= count).length
  const block = side.filter(key => placeIn(blockRows, key)?.row)
  const hasMenuKey = typing[4].some(key => key.code === 'ContextMenu')
  const edge = typingWidth(typing)
  const start = edge + GAP
  // Wide keyboards have a menu key; some keep a part of the block in the cells above it.
  if (block.length === 6 && (hasMenuKey || block.every(key => key.row > 0)))
    return { columns: 3, edge, side: start, up: start + 1, right: start + 3, numpad: start + 3 + GAP }
  if (rowsWith(2) > 1) return { columns: 2, edge, side: start, up: start, right: start + 2, numpad: start + 2 + GAP }
  const up = arrows[2] ? edge - 1 : edge
  if (rowsWith(1) > 1) return { columns: 1, edge, side: edge, up, right: edge + 1, numpad: edge + 1 + GAP }
  if (numpad.length) return { columns: 0, edge, side: edge, up, right: edge, numpad: edge }
  return { columns: 0, edge, side: edge - 1, up: arrows[2] ? edge - 2 : edge, right: edge, numpad: edge }
}
