/** A key of the drawing, in pixels. */
interface TesterKey {
  /**
   * Compared with the code of key events to light up the key, and used as its React key, so it
   * must be unique in the drawing.
   */
  code: string
  label: string
  x: number
  y: number
  w: number
  h: number
}

const SIZE = 48
const GAP = 4

/**
 * Has to match the outer edges of the keys placed below: the last numpad column ends at 1112 + 48
 * = 1160, the bottom row at 278 + 48 = 326.
 */
export const drawingSize = { width: 1160, height: 326 }

/** Each row's place, and the places in it at which neighbouring keys begin. */
const rows: [y: number, blocks: [x: number, codes: string][]][] = [
  [
    0,
    [
      [0, 'Escape'],
      [86, 'F1 F2 F3 F4'],
      [329, 'F5 F6 F7 F8'],
      [572, 'F9 F10 F11 F12'],
      [790, 'PrintScreen ScrollLock Pause'],
    ],
  ],
  [
    70,
    [
      [0, 'Backquote Digit1 Digit2 Digit3 Digit4 Digit5 Digit6 Digit7 Digit8 Digit9 Digit0 Minus Equal Backspace'],
      [790, 'Insert Home PageUp'],
      [956, 'NumLock NumpadDivide NumpadMultiply NumpadSubtract'],
    ],
  ],
  [
    122,
    [
      [0, 'Tab KeyQ KeyW KeyE KeyR KeyT KeyY KeyU KeyI KeyO KeyP BracketLeft BracketRight Backslash'],
      [790, 'Delete End PageDown'],
      [956, 'Numpad7 Numpad8 Numpad9 NumpadAdd'],
    ],
  ],
  [
    174,
    [
      [0, 'CapsLock KeyA KeyS KeyD KeyF KeyG KeyH KeyJ KeyK KeyL Semicolon Quote Enter'],
      [956, 'Numpad4 Numpad5 Numpad6'],
    ],
  ],
  [
    226,
    [
      [0, 'ShiftLeft KeyZ KeyX KeyC KeyV KeyB KeyN KeyM Comma Period Slash ShiftRight'],
      [842, 'ArrowUp'],
      [956, 'Numpad1 Numpad2 Numpad3 NumpadEnter'],
    ],
  ],
  [
    278,
    [
      [0, 'ControlLeft MetaLeft AltLeft Space AltRight MetaRight ContextMenu ControlRight'],
      [790, 'ArrowLeft ArrowDown ArrowRight'],
      [956, 'Numpad0 NumpadDecimal'],
    ],
  ],
]

/**
 * Keys that are not SIZE wide. In each row the widths and gaps add up so that the main block ends
 * at 776: the digits take 13 * 52 + 100, the row of Tab 78 + 12 * 52 + 74. Whoever changes one
 * width has to make up for it in the same row. Numpad0 spans two columns and the gap between them,
 * 2 * 48 + 4.
 */
const widths: Record<string, number> = {
  Backspace: 100,
  Tab: 74,
  Backslash: 74,
  CapsLock: 80,
  Quote: 52,
  Enter: 116,
  ShiftLeft: 101,
  ShiftRight: 151,
  ControlLeft: 56,
  MetaLeft: 56,
  AltLeft: 56,
  Space: 356,
  AltRight: 56,
  MetaRight: 56,
  ContextMenu: 56,
  ControlRight: 56,
  Numpad0: 100,
}

/**
 * A code without an entry goes through labelOf, which cuts Key or Numpad off when a single
 * character follows: KeyA gives A, Numpad7 gives 7. Others, such as Home or F1, are shown as they
 * are.
 */
const labels: Record<string, string> = {
  Escape: 'Esc',
  PrintScreen: 'Print',
  ScrollLock: 'Scroll',
  Backquote: '`~',
  Digit1: '1!',
  Digit2: '2@',
  Digit3: '3#',
  Digit4: '4$',
  Digit5: '5%',
  Digit6: '6^',
  Digit7: '7&',
  Digit8: '8*',
  Digit9: '9(',
  Digit0: '0)',
  Minus: '-_',
  Equal: '=+',
  PageUp: 'PgUp',
  PageDown: 'PgDn',
  NumLock: 'Num\nLock',
  NumpadDivide: '/',
  NumpadMultiply: '*',
  NumpadSubtract: '-',
  NumpadAdd: '+',
  NumpadEnter: 'N.Ent',
  NumpadDecimal: '.',
  BracketLeft: '[{',
  BracketRight: ']}',
  Backslash: '\\|',
  CapsLock: 'Caps',
  Semicolon: ';:',
  Quote: '\'"',
  ShiftLeft: 'Left Shift',
  ShiftRight: 'Right Shift',
  Comma: ',<',
  Period: '.>',
  Slash: '/?',
  ControlLeft: 'LCtrl',
  MetaLeft: 'LWin',
  AltLeft: 'LAlt',
  AltRight: 'RAlt',
  MetaRight: 'RWin',
  ContextMenu: 'Menu',
  ControlRight: 'RCtrl',
  ArrowUp: '↑',
  ArrowLeft: '←',
  ArrowDown: '↓',
  ArrowRight: '→',
}

/** Letters and digits are called by the end of their code, all others by their code unless they have a label. */
const labelOf = (code: string) => labels[code] ?? code.replace(/^(Key|Numpad)(?=.$)/, '')

/**
 * These reach over two rows and the gap between them, 2 * 48 + 4 = 100. NumpadAdd thus covers 122
 * to 222, and the rows at 174 and 278 leave the last column empty.
 */
const isHigh = (code: string) => code === 'NumpadAdd' || code === 'NumpadEnter'

/**
 * Walks from left to right, and each key moves the start of the next by its own width and the gap:
 * F5 to F8 from 329 land at 329, 381, 433 and 485. The codes must be parted by single spaces,
 * since two in a row would yield a key with an empty code.
 */
function placeBlock(y: number, x: number, codes: string): TesterKey[] {
  let left = x
  return codes.split(' ').map(code => {
    const w = widths[code] ?? SIZE
    const key = { code, label: labelOf(code), x: left, y, w, h: isHigh(code) ? 2 * SIZE + GAP : SIZE }
    left += w + GAP
    return key
  })
}

/**
 * Computed once, when the module loads. KeyTester draws from this list and also counts the tested
 * keys by it, so a key that is missing here doesn't count.
 */
export const keyTesterKeyPositions = rows.flatMap(([y, blocks]) =>
  blocks.flatMap(([x, codes]) => placeBlock(y, x, codes)),
)
