/**
 * Key code names and the numbers by which the device side knows them: the HID usage of an ordinary key, and for
 * a key that is no keyboard usage the 4-byte key action packed with its kind first (Fn is [10, 1, 0, 0]).
 */

const letters = Array.from({ length: 26 }, (_, i) => [`Key${String.fromCharCode(65 + i)}`, 4 + i] as const)
const digits = Array.from({ length: 10 }, (_, i) => [`Digit${(i + 1) % 10}`, 30 + i] as const)
const functionKeys = Array.from({ length: 24 }, (_, i) => [`F${i + 1}`, i < 12 ? 58 + i : 92 + i] as const)
const numpadDigits = Array.from({ length: 10 }, (_, i) => [`Numpad${(i + 1) % 10}`, 89 + i] as const)

const consumer = (usage: number) => 0x03000000 + ((usage & 255) << 8) + (usage >> 8)

/**
 * Keys that come with a combination, or with a function of the keyboard itself. On most models the same actions stand in
 * cells of a knob, or in spare ones: the catalog tells which have them on keys.
 */
const builtInActions: Record<string, number> = {
  ControlA: 0xe004,
  ControlC: 0xe006,
  ControlP: 0xe013,
  ControlV: 0xe019,
  ControlX: 0xe01b,
  ControlZ: 0xe01d,
  MetaSemicolon: 0xe333,
  KeyboardLight: 0x0d010000,
  KeyboardFunction1: 0x0a200000,
  KeyboardFunction2: 0x0a240000,
  KeyboardFunction3: 0x12000000,
}

const usages: Record<string, number> = {
  ...builtInActions,
  ...Object.fromEntries([...letters, ...digits, ...functionKeys, ...numpadDigits]),
  Enter: 40,
  Escape: 41,
  Backspace: 42,
  Tab: 43,
  Space: 44,
  Minus: 45,
  Equal: 46,
  BracketLeft: 47,
  BracketRight: 48,
  Backslash: 49,
  R_IntlBackslash: 50,
  Semicolon: 51,
  Quote: 52,
  Backquote: 53,
  Comma: 54,
  Period: 55,
  Slash: 56,
  CapsLock: 57,
  PrintScreen: 70,
  ScrollLock: 71,
  Pause: 72,
  Insert: 73,
  Home: 74,
  PageUp: 75,
  Delete: 76,
  End: 77,
  PageDown: 78,
  ArrowRight: 79,
  ArrowLeft: 80,
  ArrowDown: 81,
  ArrowUp: 82,
  NumLock: 83,
  NumpadDivide: 84,
  NumpadMultiply: 85,
  NumpadSubtract: 86,
  NumpadAdd: 87,
  NumpadEnter: 88,
  NumpadDecimal: 99,
  IntlBackslash: 100,
  ContextMenu: 101,
  Power: 102,
  NumpadEqual: 103,
  Help: 117,
  Undo: 122,
  Cut: 123,
  Copy: 124,
  Paste: 125,
  AudioVolumeMute_2: 127,
  AudioVolumeUp_2: 128,
  AudioVolumeDown_2: 129,
  LockingCapsLock: 130,
  LockingNumLock: 131,
  LockingScrollLock: 132,
  NumpadComma: 133,
  NumpadEqual_2: 134,
  IntlRo: 135,
  KanaMode: 136,
  IntlYen: 137,
  Convert: 138,
  NonConvert: 139,
  Lang1: 144,
  Lang2: 145,
  Lang3: 146,
  Lang4: 147,
  NumpadParenLeft: 182,
  NumpadParenRight: 183,
  ControlLeft: 224,
  ShiftLeft: 225,
  AltLeft: 226,
  MetaLeft: 227,
  ControlRight: 228,
  ShiftRight: 229,
  AltRight: 230,
  MetaRight: 231,
  Fn: 0x0a010000,
  AI: 0x0a180000,
  AudioVolumeMute: consumer(0xe2),
  AudioVolumeUp: consumer(0xe9),
  AudioVolumeDown: consumer(0xea),
  MediaPlayPause: consumer(0xcd),
  MediaTrackNext: consumer(0xb5),
  MediaTrackPrevious: consumer(0xb6),
  MediaStop: consumer(0xb7),
  Eject: consumer(0xb8),
  MediaSelect: consumer(0x183),
  LaunchMail: consumer(0x18a),
  LaunchCalculator: consumer(0x192),
  LaunchApp1: consumer(0x194),
  BrowserSearch: consumer(0x221),
  BrowserHome: consumer(0x223),
  BrowserBack: consumer(0x224),
  BrowserForward: consumer(0x225),
  BrowserStop: consumer(0x226),
  BrowserRefresh: consumer(0x227),
  BrowserFavorites: consumer(0x22a),
}

const codesByUsage = new Map(Object.entries(usages).map(([code, usage]) => [usage, code]))

const SECOND = '_index1'

/** Which of several keys with the same code is meant: the suffix "_index1" names the second one. */
export const occurrenceOf = (code: string) => (code.endsWith(SECOND) ? 1 : 0)

const baseCodeOf = (code: string) => (code.endsWith(SECOND) ? code.slice(0, -SECOND.length) : code)

export const isBuiltInAction = (code: string) => Object.hasOwn(builtInActions, baseCodeOf(code))

export const htmlCodeMapHIDCode = (code: string): number | undefined =>
  Object.hasOwn(usages, baseCodeOf(code)) ? usages[baseCodeOf(code)] : undefined

export function hidCodeMapHtmlCode(usage: number, index = 0): string | undefined {
  const code = codesByUsage.get(usage)
  return code && index === 1 ? code + SECOND : code
}
