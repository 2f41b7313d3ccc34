import { baseCode, type GridKey, isBackslash, isFunctionKey, isTypingKey, standardRows } from './grid-key'

/** The order in which a column beside the typing keys is filled. */
const sideColumn = ['Backquote', 'Insert', 'Home', 'Delete', 'End', 'PageUp', 'PageDown']

/** Right of everything else in its row. */
const LAST = 20

/** Fills the column beside the typing keys: from the top below a function row, else down to the arrows. */
export function inSideColumn(keys: GridKey[], hasFunctionRow: boolean): GridKey[] {
  const column = sideColumn.filter(code => keys.some(key => key.code === code)).slice(-4)
  const top = hasFunctionRow ? 1 : 5 - column.length
  const rowOf = (code: string) => (column.includes(code) ? top + column.indexOf(code) : 0)
  return keys.map(({ code }) => ({ code, column: LAST, row: rowOf(code) }))
}

const inOneRow = (keys: GridKey[], codes: string[]) => {
  const found = codes.flatMap(code => keys.find(key => key.code === code) ?? [])
  return found.every((key, i) => !i || (key.row === found[0].row && key.column > found[i - 1].column))
}

/** A few matrices follow the wiring instead of the rows of keys. */
const isScrambled = (keys: GridKey[]) =>
  !inOneRow(keys, ['KeyQ', 'KeyW', 'KeyE', 'KeyR', 'KeyT']) ||
  !inOneRow(keys, ['Digit1', 'Digit2', 'Digit3', 'Backspace'])

function standardPlaces(keys: GridKey[]): GridKey[] {
  const hasFunctionRow = keys.some(isFunctionKey)
  const others: GridKey[] = []
  const placed = keys.flatMap(({ code }) => {
    // Without a function row Esc has the place of the grave accent.
    const isDisplaced = code === 'Backquote' && !hasFunctionRow
    const row = isDisplaced ? -1 : standardRows.findIndex(codes => codes.includes(baseCode(code)))
    if (row < 0) others.push({ code, column: LAST, row: 0 })
    return row < 0
      ? []
      : { code, column: standardRows[row].indexOf(baseCode(code)), row: row || Number(!hasFunctionRow) }
  })
  return [...placed, ...inSideColumn(others, hasFunctionRow)]
}

/** Puts a key that has a cell elsewhere, for want of one in its place, beside its neighbour. */
function returnToRow(keys: GridKey[], code: string, neighbour: string, step = -0.5): GridKey[] {
  const beside = keys.find(key => key.code === neighbour)
  return keys.map(key =>
    key.code === code && beside && (key.row !== beside.row || (key.column - beside.column) * step < 0)
      ? { code, row: beside.row, column: beside.column + step }
      : key,
  )
}

/** The backslash stands beside Enter, but above it on American keyboards, which lack a key beside the left Shift. */
function returnBackslash(keys: GridKey[]): GridKey[] {
  const find = (code: string) => keys.find(key => key.code === code)
  if (find('IntlYen')) return returnToRow(keys, 'Backslash', 'Enter')
  const backslash = keys.find(key => isBackslash(key.code))
  const isAmerican = !find('IntlBackslash')
  return isAmerican && backslash && backslash.row === find('Enter')?.row
    ? returnToRow(keys, backslash.code, 'BracketRight', 0.5)
    : keys
}

/** The edit key beside Backspace may have its cell in the function row, above the others of its column. */
function returnEditKey(keys: GridKey[]): GridKey[] {
  const backspace = keys.find(key => key.code === 'Backspace')
  const isLast = !keys.some(key => key.row === backspace?.row && key.column > backspace.column)
  const below = keys.find(key => key.row === 2 && !isTypingKey(key))
  const above = keys.find(key => key.row === 0 && key.column === below?.column)
  return isLast && above ? returnToRow(keys, above.code, 'Backspace', 0.5) : keys
}

/** Delete among the keys beside the space bar belongs to the function row, which had no cell left. */
const returnDelete = (keys: GridKey[]): GridKey[] =>
  keys.map(key => (key.code === 'Delete' && key.row === 5 ? { ...key, row: 0, column: LAST } : key))

/** The keys as the rows of the keyboard have them, from left to right. Row 0 is the function row, row 2 that of Q. */
export function rowsOfKeyboard(keys: GridKey[]): GridKey[] {
  const first = (keys.find(key => key.code === 'KeyQ')?.row ?? 2) - 2
  const rows = isScrambled(keys) ? standardPlaces(keys) : keys.map(key => ({ ...key, row: key.row - first }))
  const inPlace = returnToRow(returnToRow(rows, 'IntlYen', 'Backspace'), 'IntlRo', 'Slash', 0.5)
  return returnDelete(returnEditKey(returnBackslash(inPlace))).toSorted((a, b) => a.row - b.row || a.column - b.column)
}
