/** Where a key stands in the keyboard's matrix. */
export interface GridKey {
  code: string
  column: number
  row: number
}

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

const standardRows = [
  'Escape F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12',
  'Backquote Digit1 Digit2 Digit3 Digit4 Digit5 Digit6 Digit7 Digit8 Digit9 Digit0 Minus Equal IntlYen Backspace',
  'Tab KeyQ KeyW KeyE KeyR KeyT KeyY KeyU KeyI KeyO KeyP BracketLeft BracketRight Backslash',
  'CapsLock KeyA KeyS KeyD KeyF KeyG KeyH KeyJ KeyK KeyL Semicolon Quote R_IntlBackslash Enter',
  'ShiftLeft IntlBackslash KeyZ KeyX KeyC KeyV KeyB KeyN KeyM Comma Period Slash IntlRo ShiftRight',
  'ControlLeft MetaLeft AltLeft NonConvert Space Convert KanaMode AltRight Fn ContextMenu MetaRight ControlRight',
].map(row => row.split(' '))

/** The order in which a column beside the typing keys is filled. */
const sideColumn = ['Insert', 'Home', 'Delete', 'End', 'PageUp', 'PageDown']

const rowStarts = ['Backquote', 'Tab', 'CapsLock', 'ShiftLeft', 'ControlLeft']
const rowEnds = ['Backspace', 'Enter', 'ShiftRight']

export const baseCode = (code: string) => code.replace(/_index1$/, '')
const isCopy = ({ code }: GridKey) => baseCode(code) !== code

export const isFunctionKey = ({ code }: GridKey) => /^F([1-9]|1[0-2])$/.test(code)
const isNumpadKey = ({ code }: GridKey) => code.startsWith('Num')

const typingCodes = new Set(['Escape', ...standardRows.slice(1).flat()])
const isTypingKey = ({ code }: GridKey) => typingCodes.has(baseCode(code))

const inOneRow = (keys: GridKey[], codes: string[]) => {
  const found = codes.flatMap(code => keys.find(key => key.code === code) ?? [])
  return found.every((key, i) => !i || (key.row === found[0].row && key.column > found[i - 1].column))
}

/** A few matrices follow the wiring instead of the rows of keys. */
const isScrambled = (keys: GridKey[]) =>
  !inOneRow(keys, ['KeyQ', 'KeyW', 'KeyE', 'KeyR', 'KeyT']) ||
  !inOneRow(keys, ['Digit1', 'Digit2', 'Digit3', 'Backspace'])

function standardPlace(key: GridKey, hasFunctionRow: boolean): GridKey {
  const code = baseCode(key.code)
  const row = standardRows.findIndex(codes => codes.includes(code))
  if (row < 0) return { ...key, column: 20, row: sideColumn.indexOf(code) + 1 }
  return { ...key, column: standardRows[row].indexOf(code), row: row || hasFunctionRow ? row : 1 }
}

/** Keys of single countries, which keyboards may have at the end of a neighbouring row for want of cells. */
function returnToRow(keys: GridKey[], code: string, end: string): GridKey[] {
  const last = keys.find(key => key.code === end)
  return keys.map(key =>
    key.code === code && last && (key.row !== last.row || key.column > last.column) && key.column > 6
      ? { code, row: last.row, column: last.column - 0.5 }
      : key,
  )
}

function rowsOfKeyboard(keys: GridKey[]): GridKey[] {
  const first = (keys.find(key => key.code === 'KeyQ')?.row ?? 2) - 2
  const rows = isScrambled(keys)
    ? keys.map(key => standardPlace(key, keys.some(isFunctionKey)))
    : keys.map(key => ({ ...key, row: key.row - first }))
  const inPlace = returnToRow(returnToRow(rows, 'IntlYen', 'Backspace'), 'IntlRo', 'ShiftRight')
  return inPlace.toSorted((a, b) => a.row - b.row || a.column - b.column)
}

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
  // A second copy of a key away from the typing keys is what a wheel sends.
  const beside = others.filter(key => !typing.some(row => row.includes(key)) && !isCopy(key))
  const isLead = (key: GridKey) => key.row > 0 && key.column < (typing[key.row - 1]?.[0]?.column ?? 0)
  return {
    typing,
    functions,
    arrows,
    numpad,
    lead: beside.filter(isLead),
    side: beside.filter(key => !isLead(key)),
  }
}
