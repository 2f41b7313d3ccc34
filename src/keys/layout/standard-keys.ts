/*
 * Makes up a key matrix from nothing but a number of keys. Each board is a list of strings, one
 * for each matrix row, put together from fragments that several boards share. A code's place among
 * the words of its string becomes its column, and the string's index its row. A dash therefore
 * yields no key but still takes up a column, and a string of one dash leaves its row empty, so
 * that Escape then begins row 1.
 */
import { digits, functions, type GridKey, home, lower, upper } from './grid-key'

const tab = `Tab ${upper} Backslash`
/**
 * With Backslash in the Tab row, this code tells ownKeys that the matrix holds both versions, of
 * which it keeps one.
 */
const caps = `CapsLock ${home} R_IntlBackslash Enter`
const shift = `ShiftLeft IntlBackslash ${lower} ShiftRight`
/**
 * The dashes put Space in column 6 and AltRight in column 9.
 */
const bottom = 'ControlLeft MetaLeft AltLeft - - - Space - - AltRight Fn'
const arrows = 'ControlRight ArrowLeft ArrowDown ArrowRight'
/**
 * The dash keeps KeyZ in column 2; naturalRow opens a gap only where more than one column is
 * lacking.
 */
const leftHand = [
  'Tab KeyQ KeyW KeyE KeyR KeyT',
  'CapsLock KeyA KeyS KeyD KeyF KeyG',
  'ShiftLeft - KeyZ KeyX KeyC KeyV KeyB',
  'ControlLeft Fn AltLeft - - - Space',
]
const leftDigits = 'Digit1 Digit2 Digit3 Digit4 Digit5 Digit6'
const numpad = [
  'NumLock NumpadDivide NumpadMultiply NumpadSubtract',
  'Numpad7 Numpad8 Numpad9 NumpadAdd',
  'Numpad4 Numpad5 Numpad6',
  'Numpad1 Numpad2 Numpad3',
  'Numpad0 NumpadDecimal NumpadEnter',
]

const fullSize = [
  `${functions} - PrintScreen ScrollLock Pause`,
  `Backquote ${digits} Backspace Insert Home PageUp ${numpad[0]}`,
  `${tab} Delete End PageDown ${numpad[1]}`,
  `${caps} - - - ${numpad[2]}`,
  `${shift} - - ArrowUp - ${numpad[3]}`,
  `${bottom} ContextMenu - ${arrows} ${numpad[4]}`,
]

/**
 * The usual keyboards, by the least number of keys that is counted as one of them, with the keys of their American and
 * their European version.
 */
const boards: [least: number, rows: string[]][] = [
  [106, [`${fullSize[0]} LaunchCalculator AudioVolumeMute AudioVolumeDown AudioVolumeUp`, ...fullSize.slice(1)]],
  [103, fullSize],
  [
    95,
    [
      `${functions} Delete Home PageUp PageDown`,
      `Backquote ${digits} Backspace ${numpad[0]}`,
      `${tab} ${numpad[1]}`,
      `${caps} ${numpad[2]}`,
      `${shift} ArrowUp ${numpad[3]}`,
      `${bottom} ${arrows} ${numpad[4]}`,
    ],
  ],
  [
    86,
    [
      `${functions} PrintScreen ScrollLock Pause`,
      `Backquote ${digits} Backspace Insert Home PageUp`,
      `${tab} Delete End PageDown`,
      caps,
      `${shift} - ArrowUp`,
      `${bottom} ContextMenu ${arrows}`,
    ],
  ],
  [
    75,
    [
      `${functions} Delete`,
      `Backquote ${digits} Backspace Home`,
      `${tab} PageUp`,
      `${caps} PageDown`,
      `${shift} ArrowUp`,
      `${bottom} ${arrows}`,
    ],
  ],
  [
    63,
    [
      '-',
      `Escape ${digits} Backspace Home`,
      `${tab} Delete`,
      `${caps} PageUp`,
      `${shift} ArrowUp PageDown`,
      `${bottom} ${arrows}`,
    ],
  ],
  [42, ['-', `Escape ${digits} Backspace`, tab, caps, shift, `${bottom} ContextMenu ControlRight`]],
  [33, ['Escape F1 F2 F3 F4 F5 F6', `Backquote ${leftDigits}`, ...leftHand]],
  [22, ['-', `Escape ${leftDigits}`, ...leftHand]],
  [18, ['Escape Tab Backspace Fn', ...numpad]],
  [0, numpad],
]

/** The keys of the usual keyboard with about so many. */
export function standardKeys(count: number): GridKey[] {
  // Takes the first match, so the boards must go from most keys to fewest: 87 passes over 106, 103
  // and 95 and gets the board of 86. The last entry, 0, catches each smaller count, which the `!`
  // relies on; a negative count would throw.
  const [, rows] = boards.find(([least]) => count >= least)!
  return rows.flatMap((line, row) =>
    line.split(' ').flatMap((code, column) => (code === '-' ? [] : { code, column, row })),
  )
}
