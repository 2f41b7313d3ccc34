/*
 * Tests generateLayout through matrices written as text, where a line is a matrix row and a word
 * is a cell. The sample boards first pass through general rules: no key may be lost, overlap
 * another or lie outside the picture. The later tests check single rules, with a sample board or a
 * small matrix of their own. Results are in pixels, where neighbouring keys of the usual size are
 * 40 wide and begin 46 apart.
 */
import { expect, test } from 'vitest'
import { generateLayout } from './keyboard-layout'
import { overlapsOf } from './layout.test-support'

const digits = 'Digit1 Digit2 Digit3 Digit4 Digit5 Digit6 Digit7 Digit8 Digit9 Digit0 Minus Equal Backspace'
const tab = 'Tab KeyQ KeyW KeyE KeyR KeyT KeyY KeyU KeyI KeyO KeyP BracketLeft BracketRight'
const caps = 'CapsLock KeyA KeyS KeyD KeyF KeyG KeyH KeyJ KeyK KeyL Semicolon Quote'
const lower = 'KeyZ KeyX KeyC KeyV KeyB KeyN KeyM Comma Period Slash ShiftRight'
const functions = 'Escape F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12'
/**
 * The empty cells keep the matrix columns true: Space lies in column 6, and what a board appends
 * begins in column 9.
 */
const bottom = 'ControlLeft MetaLeft AltLeft - - - Space - -'

/**
 * The place in the list is the matrix row, so an empty first line leaves row 0 without keys and
 * KeyQ still in row 2. A board whose name ends in "knob" is given a knob by layoutOf, so renaming
 * one changes what is tested.
 */
const boards = {
  'a 60 % keyboard': [
    '',
    `Escape ${digits}`,
    `${tab} Backslash`,
    `${caps} - Enter`,
    `ShiftLeft - ${lower}`,
    `${bottom} AltRight Fn ContextMenu ControlRight`,
  ],
  'a keyboard whose edit keys lack a column of the matrix': [
    `${functions} PrintScreen ScrollLock Pause`,
    `Backquote ${digits} Insert Home - AudioVolumeMute`,
    `${tab} Backslash Delete End - AudioVolumeDown`,
    `${caps} - Enter PageDown PageUp - AudioVolumeUp`,
    `ShiftLeft - ${lower} ArrowUp`,
    `${bottom} AltRight Fn ContextMenu ControlRight ArrowLeft ArrowDown ArrowRight`,
  ],
  'a European keyboard with a knob': [
    `${functions} Delete - AudioVolumeDown`,
    `Backquote ${digits} Home - AudioVolumeMute`,
    `${tab} - PageUp - AudioVolumeUp`,
    `${caps} R_IntlBackslash Enter PageDown`,
    `ShiftLeft IntlBackslash ${lower} ArrowUp End`,
    'ControlLeft MetaLeft AltLeft - - - Space Space_index1 - AltRight Fn ControlRight ArrowLeft ArrowDown ArrowRight',
  ],
  'a compact keyboard with a number pad': [
    `${functions} Delete Home End PageUp PageDown`,
    `Backquote ${digits} NumLock NumpadDivide NumpadMultiply NumpadSubtract`,
    `${tab} Backslash Numpad7 Numpad8 Numpad9 NumpadAdd`,
    `${caps} - Enter Numpad4 Numpad5 Numpad6`,
    `ShiftLeft - ${lower} ArrowUp Numpad1 Numpad2 Numpad3`,
    `${bottom} AltRight Fn ControlRight ArrowLeft ArrowDown ArrowRight Numpad0 NumpadDecimal NumpadEnter`,
  ],
  'a number pad': [
    'Escape Tab Backspace Fn Numpad7 Numpad8 Numpad9',
    'NumLock NumpadDivide NumpadMultiply NumpadSubtract Numpad4 Numpad5 Numpad6',
    'NumpadAdd Numpad1 Numpad2 Numpad3 NumpadEnter Numpad0 NumpadDecimal',
  ],
  'a split keyboard with macro keys': [
    '',
    `Escape Backquote ${digits}`,
    `PageUp ${tab} Backslash`,
    `PageDown ${caps} - Enter`,
    'Delete ShiftLeft KeyZ KeyX KeyC KeyV KeyB KeyB_index1 KeyN KeyM Comma Period Slash ArrowUp ShiftRight',
    'ContextMenu ControlLeft MetaLeft AltLeft - - - Space Space_index1 - - Fn ArrowLeft ArrowDown ArrowRight',
  ],
}

type Board = keyof typeof boards
const knob = ['AudioVolumeDown', 'AudioVolumeMute', 'AudioVolumeUp']

const gridKeys = (lines: string[]) =>
  lines.flatMap((line, row) =>
    line.split(' ').flatMap((code, column) => (code && code !== '-' ? { code, column, row } : [])),
  )

const keysOf = (board: Board) => gridKeys(boards[board])

const layoutOf = (board: Board) =>
  generateLayout(keysOf(board), { knob: board.endsWith('knob') ? knob : [], european: true })

test.each(Object.keys(boards) as Board[])('%s shows each of its keys in a place of its own', board => {
  const table = layoutOf(board)
  // Volume cells are expected only on the board with a knob; the board whose edit keys lack a
  // column has them too, but there they must not appear.
  const drawn = keysOf(board)
    .map(key => key.code)
    .filter(code => board.endsWith('knob') || !knob.includes(code))
  expect(Object.keys(table.layout).toSorted()).toEqual(drawn.toSorted())
  expect(overlapsOf(table)).toEqual([])
  const entries = Object.values(table.layout)
  // boardBoxes puts keys before the typing keys at x = -1.25, as on the split keyboard, so the
  // finished picture has to be shifted to begin at 0.
  expect([Math.min(...entries.map(({ x }) => x)), Math.min(...entries.map(({ y }) => y))]).toEqual([0, 0])
  expect(Math.max(...entries.map(({ x, width }) => x + width))).toBe(table.width)
})

test('typing keys have the widths of their kind', () => {
  const { layout, width, height } = layoutOf('a 60 % keyboard')
  const widths = ['Escape', 'Tab', 'CapsLock', 'ShiftLeft', 'Space', 'Backspace', 'Backslash', 'Enter', 'ShiftRight']
  // With 46 pixels to a unit and a gap of 6, Tab at 1.5 units is 69 - 6 = 63 wide. ShiftLeft and
  // Enter both come to 97.5 pixels, yet give 98 and 97, because the edges are rounded and not the
  // width: Enter runs from 586.5, rounded to 587, to 684.
  expect(widths.map(code => layout[code].width)).toEqual([40, 63, 75, 98, 281, 86, 63, 97, 120])
  // Fifteen units less one gap are 15 × 46 - 6 = 684, and five rows are 5 × 46 - 6 = 224.
  expect([width, height]).toEqual([684, 224])
})

test('edit keys and arrows stand in their usual block, whichever cells they have', () => {
  const { layout } = layoutOf('a keyboard whose edit keys lack a column of the matrix')
  // Measured from Insert, two columns to the right are 92 and three rows down are 138. The
  // function row lies 55 above instead of 46, which leaves 9 pixels of extra space.
  const place = (code: string) => [layout[code].x - layout.Insert.x, layout[code].y - layout.Insert.y]
  expect([place('Pause'), place('PageUp'), place('PageDown'), place('ArrowUp'), place('ArrowRight')]).toEqual([
    [92, -55],
    [92, 0],
    [92, 46],
    [46, 138],
    [92, 184],
  ])
})

test('Enter spans two rows on European keyboards, and the knob ends the function row', () => {
  const { layout, width } = layoutOf('a European keyboard with a knob')
  const { Enter, Space, Space_index1, AudioVolumeDown, AudioVolumeUp } = layout
  expect([Enter.height, Enter.y]).toEqual([86, layout.Tab.y])
  expect(layout.R_IntlBackslash.displayText).toEqual(['#~'])
  expect(Math.abs(Space.width - Space_index1.width)).toBeLessThan(2)
  expect(knob.map(code => layout[code].type)).toEqual(['knob', 'knob', 'knob'])
  expect(AudioVolumeDown.x).toBeGreaterThan(layout.Delete.x + 40)
  expect(AudioVolumeUp.x + AudioVolumeUp.width).toBe(width)
})

test('a second knob stands beside the first, closed where pressing it sends nothing', () => {
  const second = ['AudioVolumeDown_index1', '', 'AudioVolumeUp_index1']
  const table = generateLayout(keysOf('a European keyboard with a knob'), { knob: [...knob, ...second] })
  const [left, none, right] = second.map(code => table.layout[code])
  expect(none).toBeUndefined()
  expect(left.x).toBeGreaterThan(table.layout.AudioVolumeUp.x)
  // A knob takes 58 pixels including its gap, which leaves 52; without a middle part the two sides
  // share them, 26 each.
  expect([left.width, right.x]).toEqual([26, left.x + 26])
  expect(overlapsOf(table)).toEqual([])
})

test('of a matrix for two versions of a keyboard, only the keys of the own version are drawn', () => {
  // Column 13 of row 2 is empty on that board, so the added Backslash shares its cell with no
  // other key.
  const keys = [...keysOf('a European keyboard with a knob'), { code: 'Backslash', column: 13, row: 2 }]
  const american = Object.keys(generateLayout(keys).layout)
  const european = Object.keys(generateLayout(keys, { european: true }).layout)
  expect(american).toContain('Backslash')
  expect(american).not.toContain('IntlBackslash')
  expect(european).toContain('IntlBackslash')
  expect(european).not.toContain('Backslash')
})

test('keys that follow the wiring are drawn in the usual order', () => {
  const keys = keysOf('a 60 % keyboard')
  // The steps scatter the keys without putting two of them into one cell. KeyQ, at index 15, gets
  // row 75 % 6 = 3 and KeyW row 80 % 6 = 2, which is enough for isScrambled to hold and for the
  // standard places to replace the cells.
  const wired = keys.map((key, i) => ({ code: key.code, column: (i * 7) % 13, row: (i * 5) % 6 }))
  expect(generateLayout(wired).layout).toEqual(generateLayout(keys).layout)
})

test('keys that only the matrix has are left out: a row above Esc, half a number pad, second arrows of a wheel', () => {
  const keys = gridKeys([
    '- F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 - PrintScreen',
    `Escape ${digits} - NumpadDivide NumpadMultiply NumpadSubtract`,
    `${tab} Backslash Insert Numpad8 Numpad9 ArrowLeft_index1`,
    `${caps} - Enter PageUp Numpad5 Numpad6 ArrowRight_index1`,
    `ShiftLeft - ${lower} ArrowUp PageDown Numpad2 Numpad3`,
    `${bottom} AltRight Fn ControlRight ArrowLeft ArrowDown ArrowRight Numpad0`,
  ])
  const codes = Object.keys(generateLayout(keys).layout)
  expect(codes.filter(code => /^(F\d|Numpad|.*_index1)/.test(code))).toEqual([])
  // These are 67 keys from rows 1 to 5 and PrintScreen, which is kept although the function keys
  // of its row are not.
  expect(codes).toHaveLength(68)
})

test('a second copy of an edit key that stands in their column is a key', () => {
  const lines = [
    `${functions} - Delete`,
    `Backquote ${digits} Delete_index1`,
    `${tab} Backslash End`,
    `${caps} - Enter PageUp`,
  ]
  const { Delete_index1: second, End } = generateLayout(gridKeys(lines)).layout
  // gridOf keeps the copy because Delete and End, which are no copies, have cells in the same
  // column 14.
  expect([second?.x, second?.y]).toEqual([End.x, End.y - 46])
})

const functionRow = `${functions} PrintScreen ScrollLock PageUp`

// Each case gives a matrix and the codes that have to share one height. In the first, Backslash
// lies in the row of Enter, and returnBackslash moves it to row 2, column 12.5, just after
// BracketRight. In the third, Home lies in row 0 above End, both in column 14, so returnEditKey
// moves it to row 1, column 13.5, just after Backspace.
test.each([
  ['a backslash beside Enter', ['', `Escape ${digits}`, tab, `${caps} Enter Backslash`], 'Backslash BracketRight'],
  [
    'the European backslash of a keyboard without a key beside the left Shift',
    ['', `Escape ${digits}`, tab, `${caps} R_IntlBackslash Enter`, `ShiftLeft - ${lower}`],
    'R_IntlBackslash BracketRight',
  ],
  [
    'the edit key beside Backspace, with a cell in the function row',
    [
      `${functions} Delete Home`,
      `Backquote ${digits}`,
      `${tab} Backslash End`,
      `${caps} - Enter PageUp`,
      lower,
      'Space',
    ],
    'Home Backspace',
  ],
  [
    'Delete beside the space bar',
    [functions, `Backquote ${digits}`, tab, caps, lower, 'Space Delete Fn'],
    'Delete F12',
  ],
  [
    'edit keys in the function row of a wide keyboard',
    [
      functionRow,
      `Backquote ${digits} Insert Home`,
      `${tab} Delete End`,
      `${caps} PageDown`,
      lower,
      'Space ContextMenu',
    ],
    'PageUp Home Digit1',
  ],
  [
    'the side keys of a matrix that follows the wiring',
    ['KeyQ Escape PageUp Delete', 'KeyW Tab PageDown Insert', 'KeyJ CapsLock ShiftLeft', 'Space ArrowUp'],
    'Insert Escape',
  ],
])('%s: drawn in their usual row', (_, lines, row) => {
  const { layout } = generateLayout(gridKeys(lines))
  // A code that wasn't drawn makes this throw, so a lost key fails the case as well.
  expect(new Set(row.split(' ').map(code => layout[code].y)).size).toBe(1)
})

test('the Japanese key that has the cell beside the left Shift stands beside the right one', () => {
  // IntlRo has column 1 here, left of KeyZ; rowsOfKeyboard moves it to 11.5, between Slash and
  // ShiftRight.
  const lines = ['', `Escape ${digits}`, tab, `${caps} Backslash Enter`, `ShiftLeft IntlRo ${lower}`, bottom]
  const { layout } = generateLayout(gridKeys(lines))
  const codes = ['ShiftLeft', 'KeyZ', 'Slash', 'IntlRo', 'ShiftRight']
  expect(codes.toSorted((a, b) => layout[a].x - layout[b].x)).toEqual(codes)
})

test('a keyboard for one hand lacks what its matrix has from a larger one', () => {
  const keys = gridKeys([
    '- - - - - - - PageUp',
    'Escape Digit1 Digit2 Digit3 - - - - - - Digit0 Backspace',
    'Tab KeyQ KeyW KeyE - - - - - - KeyP Backslash',
    'ControlLeft Fn AltLeft - - Space - - - - AltRight ControlRight',
  ])
  const codes = Object.keys(generateLayout(keys).layout)
  // Joined into one string, the codes are checked for their order too. Seven cells have to go:
  // PageUp and the six at the right ends of the rows.
  expect(codes.join(' ')).toBe('Escape Digit1 Digit2 Digit3 Tab KeyQ KeyW KeyE ControlLeft Fn AltLeft Space')
})

test('on a keyboard in two halves, the space bar ends with the left one', () => {
  const keys = gridKeys([
    '',
    'Escape Digit1 Digit2 Digit3 Digit4 - - - - - Digit0 Minus Equal Backspace',
    'Tab KeyQ KeyW KeyE KeyR KeyT - - - - KeyP BracketLeft BracketRight Backslash',
    'CapsLock KeyA KeyS KeyD KeyF KeyG - - - - Semicolon Quote - Enter',
    'ShiftLeft - KeyZ KeyX KeyC KeyV KeyB - - - - Slash ShiftRight',
    'ControlLeft MetaLeft AltLeft - - - Space - - - AltRight Fn ContextMenu ControlRight',
  ])
  const { layout } = generateLayout(keys)
  const endOf = (code: string) => layout[code].x + layout[code].width
  expect(Object.keys(layout)).toHaveLength(keys.length)
  expect(endOf('Space')).toBe(endOf('KeyB'))
  // The four empty cells between KeyT and KeyP have to remain visible as a gap of more than two
  // keys.
  expect(layout.KeyP.x - endOf('KeyT')).toBeGreaterThan(2 * 46)
})

test('cells that belong to a knob on most keyboards are keys where the keyboard is known to have them', () => {
  const lines = [
    `${functions} PrintScreen KeyboardFunction1 - - KeyI_index1`,
    `Backquote ${digits} Insert Home PageUp`,
    `${tab} Backslash Delete End PageDown`,
    `${caps} - Enter KeyboardLight`,
    `ShiftLeft - ${lower} - ArrowUp`,
    `${bottom} AltRight Fn ControlRight - ArrowLeft ArrowDown ArrowRight`,
  ]
  const further = ['KeyboardFunction1', 'KeyboardLight']
  const usual = generateLayout(gridKeys(lines)).layout
  const { layout, width } = generateLayout(gridKeys(lines), { further, outer: ['KeyI_index1'] })
  expect([...further, 'KeyI_index1'].filter(code => code in usual)).toEqual([])
  // The two take the places of ScrollLock and Pause, which this matrix lacks, whatever row their
  // own cells are in: that of KeyboardLight is in row 3.
  expect(further.map(code => [layout[code].x, layout[code].y])).toEqual([
    [layout.Home.x, layout.PrintScreen.y],
    [layout.PageUp.x, layout.PrintScreen.y],
  ])
  // An outer key ends the picture at the right, in the first row below the function keys.
  expect([layout.KeyI_index1.x + 40, layout.KeyI_index1.y]).toEqual([width, layout.Insert.y])
})
