/*
 * Builds the English labels that the tables of all languages start from. The one-line table comes
 * first, and the one for key caps is derived from it by dropping a few codes and replacing labels
 * that need a line break. The signs of the number pad are kept apart, so that a language can show
 * them without "Num".
 */
import { digitCodes, type KeyLabels, labelRows, letterCodes, withSecondKeys } from './label-table'

const functionKeys = Array.from({ length: 24 }, (_, i) => `F${i + 1}`)

/**
 * Cuts the prefix from each code, so KeyA with "Key" reads A. Without a prefix an empty string is
 * replaced by an empty string, which leaves F1 as it is.
 */
const ownName = (codes: string[], prefix = '') =>
  Object.fromEntries(codes.map(code => [code, code.replace(prefix, '')]))

export const numpadSigns: KeyLabels = {
  ...Object.fromEntries([...'0123456789'].map(digit => [`Numpad${digit}`, digit])),
  ...labelRows(`
    NumpadDivide:/ NumpadMultiply:* NumpadSubtract:- NumpadAdd:+ NumpadDecimal:. NumpadEqual:=
    NumpadParenLeft:( NumpadParenRight:) NumpadComma:,`),
}

/**
 * The gap decides the form: an empty one gives Num7, a line break puts Num above the 7.
 * NumpadEnter has no sign, so it gets its label separately in both tables.
 */
const numpadLabels = (gap: string): KeyLabels =>
  Object.fromEntries(Object.entries(numpadSigns).map(([code, sign]) => [code, `Num${gap}${sign}`]))

/**
 * Blanks and line breaks separate the entries, so a label can't hold a plain blank. Within the
 * template string a double backslash stands for one, and the backquote has to be escaped.
 */
const names = labelRows(`
  Minus:- Equal:= BracketLeft:[ BracketRight:] Backslash:\\ IntlBackslash:\\ Semicolon:; Quote:' Backquote:\`
  Comma:, Period:. Slash:/ R_IntlBackslash:\\ IntlRo:Ro IntlYen:¥
  Fn Sleep WakeUp:Wake Enter Escape:Esc Backspace:BackSpace Tab Space CapsLock:CapsLk
  PrintScreen:PrtSc ScrollLock:ScrLk Pause Insert:Ins Home PageUp:PgUp Delete:Del End PageDown:PgDn
  ArrowRight:→ ArrowLeft:← ArrowDown:↓ ArrowUp:↑ NumLock:NumLk NumpadEnter:NumEnt
  ContextMenu:Menu Power Help Undo Cut Copy Paste SelectAll
  KanaMode:Kana Convert:Conv NonConvert:NConv Lang1 Lang2 Lang3 Lang4
  ControlLeft:L-Ctrl ShiftLeft:L-Shift AltLeft:L-Alt MetaLeft:Win
  ControlRight:R-Ctrl ShiftRight:R-Shift AltRight:R-Alt MetaRight:Win
  AudioVolumeMute:Mute AudioVolumeUp:Vol+ AudioVolumeDown:Vol-
  MediaTrackNext:Next MediaTrackPrevious:Prev MediaStop:Stop Eject MediaPlayPause:Play MediaSelect:Media
  LaunchMail:Mail LaunchApp2:App2 LaunchApp1:App1 LaunchCalculator:Calc
  BrowserSearch:Search BrowserHome:Home BrowserBack:Back BrowserForward:Forward BrowserStop:Stop
  BrowserRefresh:Refresh BrowserFavorites:Fav
  ControlA:Ctrl+A ControlC:Ctrl+C ControlP:Ctrl+P ControlV:Ctrl+V ControlX:Ctrl+X ControlZ:Ctrl+Z MetaSemicolon:Win+;
  KeyboardLight:Light KeyboardFunction1:Func KeyboardFunction2:Func KeyboardFunction3:Func
  LockingCapsLock:LockCaps LockingNumLock:LockNum LockingScrollLock:LockScroll NumpadEqual_2:Num=
  AI Open_website Music Powersave:PwrSave Search Win_l Volume_Brightness:Vol_Bri ledMode1:M1/M3 ledMode2:M2/M4`)

/** The label of every key in one line, for tips, lists and running text. */
export const keyDisplayNamesOneLine: KeyLabels = {
  ...withSecondKeys({
    ...ownName(letterCodes, 'Key'),
    ...ownName(digitCodes, 'Digit'),
    ...ownName(functionKeys),
    ...numpadLabels(''),
    ...names,
  }),
  Backspace_index1: 'Backspace',
}

/**
 * The underscored names only take their codes out of the rest, so the table for key caps starts
 * without them. A language that has SelectAll on its keys must bring its own label.
 */
const { MediaPlayPause_1: _play, ledMode1: _led1, ledMode2: _led2, SelectAll: _all, ...onKeys } = keyDisplayNamesOneLine

/** Labels as they stand on key caps, where a line break splits those that are too long for a key. */
export const keyDisplayNames: KeyLabels = {
  ...onKeys,
  ...numpadLabels('\n'),
  NumpadEnter: 'Num\nEnt',
  NumpadComma: 'Num\n.',
  Backspace: 'Back\nSpace',
  Backspace_index1: 'Back\nSpace',
  CapsLock: 'Caps\nLock',
  ScrollLock: 'Scroll\nLock',
  NumLock: 'Num\nLock',
  LockingCapsLock: 'Lock\nCaps',
  LockingNumLock: 'Lock\nNum',
  LockingScrollLock: 'Lock\nScroll',
}
