import { baseCode, type GridKey, isCopy, isFunctionKey, isNumpadKey, isTypingKey } from './grid-key'
import { inSideColumn, rowsOfKeyboard } from './key-rows'

/** The keys of a keyboard by the parts that they belong to. Row 0 is the function row, row 2 the row of Q. */
export interface KeyGrid {
  /** By row, from 1 to 5. */
  typing: GridKey[][]
  /** Esc, where it stands in the function row, and F1 to F12. */
  functions: GridKey[]
  /** Up, left, down, right. */
  arrows: (GridKey | undefined)[]
  numpad: GridKey[]
  /** Keys before the first typing key of their row. */
  lead: GridKey[]
  /** All others: they stand to the right of the typing keys, or at the end of the function row. */
  side: GridKey[]
}

const rowStarts = ['Backquote', 'Tab', 'CapsLock', 'ShiftLeft', 'ControlLeft']
const rowEnds = ['Backspace', 'Enter', 'ShiftRight']

/** From a row's first typing key to its last one, whatever stands between them. */
function typingRow(keys: GridKey[]): GridKey[] {
  const typing = keys.filter(isTypingKey)
  const start = typing.find(key => rowStarts.includes(key.code)) ?? typing[0]
  const end = typing.find(key => rowEnds.includes(key.code)) ?? typing.findLast(key => !isCopy(key))
  // The grave accent may also stand beside the typing keys, and Esc begins their first row.
  const first = start && end && start.column > end.column ? typing[0] : start
  return keys.filter(key => first && end && key.column >= first.column && key.column <= end.column)
}

/** Some keyboards have arrows twice; those of the cluster stand around the down arrow. */
function arrowsOf(keys: GridKey[]): KeyGrid['arrows'] {
  const down = keys.find(key => key.code === 'ArrowDown')
  const distance = (key: GridKey) => (down ? Math.abs(key.column - down.column) + Math.abs(key.row - down.row) : 0)
  return ['ArrowUp', 'ArrowLeft', 'ArrowDown', 'ArrowRight'].map(
    name => keys.filter(key => baseCode(key.code) === name).toSorted((a, b) => distance(a) - distance(b))[0],
  )
}

export function gridOf(matrixKeys: GridKey[]): KeyGrid {
  const keys = rowsOfKeyboard(matrixKeys)
  const arrows = arrowsOf(keys)
  const numpadKeys = keys.filter(isNumpadKey)
  // Keyboards without a number pad may still have a cell of one.
  const numpad = numpadKeys.length > 5 ? numpadKeys : []
  const functions = keys.filter(key => key.row === 0 && (isFunctionKey(key) || key.code === 'Escape'))
  const others = keys.filter(key => ![...arrows, ...numpadKeys, ...functions].includes(key))
  const typing = [1, 2, 3, 4, 5].map(row => typingRow(others.filter(key => key.row === row)))
  const outside = others.filter(key => !typing.some(row => row.includes(key)))
  // Second copies of keys are what a wheel sends, unless they stand in the column of edit keys.
  const isOwn = (key: GridKey) =>
    !isCopy(key) || (key.row < 5 && outside.some(other => !isCopy(other) && other.column === key.column))
  const beside = outside.filter(isOwn)
  const isLead = (key: GridKey) => key.row > 0 && key.column < (typing[key.row - 1]?.[0]?.column ?? 0)
  const side = beside.filter(key => !isLead(key))
  const rowsBeside = new Set(side.map(key => key.row)).size
  // More keys than a function row has room for, but hardly one with a cell below it.
  const lacksColumn = functions.length > 1 && !numpad.length && side.length > 2 && rowsBeside < 3
  return {
    typing,
    functions,
    arrows,
    numpad,
    lead: beside.filter(isLead),
    side: lacksColumn ? inSideColumn(side, true) : side,
  }
}
