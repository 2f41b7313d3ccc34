/*
 * Holds the legends for the lists of keys to pick from, where the order of an object's properties
 * is the order of the list. English is written out in full, and the other languages are derived
 * from it: their legends are laid over the English ones, then some keys are moved. Since derive
 * spreads the English table, that one must be defined before the others.
 */
import { digitCodes, digitRow, type KeyLabels, labelRows, letterCodes } from './label-table'

/**
 * The keys that a user can pick, in the order of the lists that offer them, with the legend that a keyboard of the
 * language has there. A legend's line break shows as a blank among the basic keys.
 */
interface KeyLegendTable {
  /**
   * Letters, digits and signs, with what Shift types often included in the legend.
   */
  basic: KeyLabels
  /**
   * Keys with names, function keys and the number pad.
   */
  extended: KeyLabels
}

const numpadDigits = [...'0123456789'].map(digit => `Numpad${digit}`)
/**
 * The prefix takes the place of "Numpad": "Num\n" puts Num above the digit, "Num" gives Num7 and
 * an empty one just 7.
 */
const numpadRow = (prefix: string): KeyLabels =>
  Object.fromEntries(numpadDigits.map(code => [code, code.replace('Numpad', prefix)]))

/**
 * The order here is the one that other languages inherit. An entry is cut at its first colon, so
 * "Semicolon::;" gives the legend ":;".
 */
const english: KeyLegendTable = {
  basic: {
    ...Object.fromEntries(letterCodes.map(code => [code, code.slice(-1)])),
    ...digitRow(['1!', '2@', '3#', '4$', '5%', '6^', '7&', '8*', '9(', '0)']),
    ...labelRows(`
      Minus:-_ Equal:=+ BracketLeft:[{ BracketRight:]} Semicolon::; Quote:'" Comma:,< Period:.> Slash:/? Backslash:\\|
      Backquote:\`~`),
  },
  extended: {
    ...labelRows(`
      Escape:Esc Tab:Tab CapsLock:Caps⏎Lock Backspace:Back⏎Space Enter Space ControlLeft:L-Ctrl ControlRight:R-Ctrl
      ShiftLeft:L-Shift ShiftRight:R-Shift AltLeft:L-Alt AltRight:R-Alt MetaLeft:Win ContextMenu:Menu ArrowUp:↑
      ArrowLeft:← ArrowDown:↓ ArrowRight:→ PrintScreen:PrtSc ScrollLock:Scroll⏎Lock Pause Home Insert:Ins End
      Delete:Del PageUp:PgUp PageDown:PgDn F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12`),
    ...numpadRow('Num\n'),
    ...labelRows(`
      NumpadDivide:Num⏎/ NumpadDecimal:Num⏎. NumpadMultiply:Num⏎* NumpadAdd:Num⏎+ NumpadSubtract:Num⏎-
      NumLock:Num⏎Lock`),
  },
}

/** Keys that stand elsewhere than in the English list, or only in this one: each group follows the named key. */
type Order = Record<string, string[]>

/**
 * Takes the moved codes out of their places, then puts each group back right after its named key.
 * The named key must be in the same list as its group and must not be moved itself, or the group
 * is lost.
 */
function inOrder(legends: KeyLabels, order: Order): KeyLabels {
  const moved = Object.values(order).flat()
  const codes = Object.keys(legends)
    .filter(code => !moved.includes(code))
    .flatMap(code => [code, ...(order[code] ?? [])])
  return Object.fromEntries(codes.map(code => [code, legends[code]]))
}

/**
 * A code that English has keeps its place and only changes its legend, while a new one goes to the
 * end unless the order moves it. The same order serves both lists; a group whose named key and
 * members are all missing from a list has no effect there.
 */
const derive = (basic: KeyLabels, extended: KeyLabels = {}, order: Order = {}): KeyLegendTable => ({
  basic: inOrder({ ...english.basic, ...basic }, order),
  extended: inOrder({ ...english.extended, ...extended }, order),
})

/**
 * MetaRight isn't in the English list and would otherwise come after NumLock. The signs of the
 * number pad are there already and change their order.
 */
const germanOrder = {
  MetaLeft: ['MetaRight'],
  Numpad9: ['NumpadDivide', 'NumpadMultiply', 'NumpadSubtract', 'NumpadAdd', 'NumpadDecimal'],
}
/**
 * Moves Backslash before Semicolon and Backquote before Comma. The keys between them are named
 * too, because a group is put back as a whole.
 */
const frenchOrder = {
  BracketLeft: ['BracketRight', 'Backslash', 'Semicolon', 'Quote', 'Backquote', 'Comma', 'Period', 'Slash'],
}
/**
 * Keeps NumpadEnter with the number pad; without this it would follow NumLock.
 */
const japaneseOrder = { NumpadSubtract: ['NumpadEnter'] }

const digitsAlone = digitRow(digitCodes.map(code => code.slice(-1)))

const turkishQ = derive(
  {
    ...digitRow(['1!', "2'", '3^', '4+', '5%', '6&', '7/', '8(', '9)', '0=']),
    ...labelRows(`
      KeyI:ı Minus:?* Equal:-_ BracketLeft:Ğ BracketRight:Ü Semicolon:Ş Quote:i Comma:Ö Period:Ç Backslash:| Slash:.␠:`),
  },
  labelRows(`
    ControlLeft:Ctrl ControlRight:Ctrl ShiftLeft:Shift ShiftRight:Shift AltLeft:Alt AltRight:AltGr PrintScreen:PrtSc`),
)

/**
 * Codes name places on the keyboard, not what is typed, so KeyY has the legend Z and KeyZ has Y.
 * The empty prefix leaves bare digits on the number pad.
 */
const german = derive(
  {
    ...digitRow(['1!', '2"', '3§', '4$', '5%', '6&', '7/', '8(', '9)', '0=']),
    ...labelRows(`
      KeyY:Z KeyZ:Y Minus:ß? Equal:´\` BracketLeft:Ü BracketRight:+* Semicolon:Ö Quote:Ä Comma:,; Period:.: Slash:-_
      Backslash:#' Backquote:^°`),
  },
  {
    ...labelRows(`
      CapsLock:Caps Backspace:← Enter:↵ Space:␣ ControlLeft:L-Strg ControlRight:R-Strg AltLeft:Alt AltRight:AltGr
      MetaRight:Meta ContextMenu:Menü PrintScreen:Druck ScrollLock:Rollen Home:Pos1 Insert:Einfg End:Ende Delete:Entf
      PageUp:Bild↑ PageDown:Bild↓ NumpadDivide:/ NumpadDecimal:, NumpadMultiply:* NumpadAdd:+ NumpadSubtract:-
      NumLock:Num`),
    ...numpadRow(''),
  },
  germanOrder,
)

/**
 * The digits are an array because legends such as "8 ( [" hold blanks, at which labelRows would
 * split them. IntlRo and IntlBackslash are new here, which brings the basic keys to 49.
 */
const germanB = derive(
  {
    ...digitRow(['1!', '2 " ²', '3§', '4$', '5%', '6 &', '7 /{', '8 ( [', '9 )]', '0 =}']),
    ...labelRows(`
      KeyE:E€ KeyQ:Q@ KeyY:Z KeyZ:Y BracketLeft:Ü BracketRight:+*~ Semicolon:Ö Quote:Ä Period:.: Backslash:#‘
      Backquote:^° IntlRo:#‘ KeyM:M␠µ Minus:ß␠?\\ Equal:´␠␠\` Comma:,␠; Slash:-␠_ IntlBackslash:<␠|␠>`),
  },
  {
    ...labelRows(`
      CapsLock:Caps ControlLeft:Strg ControlRight:Strg ShiftLeft:Shift ShiftRight:Shift AltLeft:Alt AltRight:AltGr
      MetaRight:Win PrintScreen:PrtSc ScrollLock:ScrLk NumpadDivide:Num/ NumpadDecimal:Num. NumpadMultiply:Num*
      NumpadAdd:Num+ NumpadSubtract:Num- NumLock:NumLk`),
    ...numpadRow('Num'),
  },
  germanOrder,
)

/**
 * Insert and Delete stand without a label to get their full names back in place of Ins and Del.
 */
const japanese = derive(
  {
    ...digitsAlone,
    ...labelRows(`
      Minus:- Equal:^ BracketLeft:@ BracketRight:[ Semicolon:; Quote:: Comma:, Period:. Slash:/ Backslash:]
      Backquote:E/J IntlBackslash:\\ IntlRo:\\ IntlYen:¥`),
  },
  {
    ...labelRows(`
      PrintScreen:Print⏎Screen PageUp:Page⏎Up PageDown:Page⏎Down NumpadEnter:Num⏎Ent Insert Delete KanaMode:Kana
      Convert:変換 NonConvert:無変換`),
  },
  japaneseOrder,
)

/**
 * The line break puts one sign above the other, as in "°" over ")" for Minus. M stands on
 * Semicolon, which leaves KeyM for the comma and question mark.
 */
const french = derive(
  {
    ...digitsAlone,
    ...labelRows(`
      KeyA:Q KeyQ:A KeyW:Z KeyZ:W KeyM:,? Semicolon:M Backquote:² Minus:°⏎) Equal:=⏎+ BracketLeft:¨⏎^ BracketRight:$⏎£
      Backslash:*⏎µ Quote:ù⏎% Comma:,⏎; Period:/⏎: Slash:§⏎!`),
  },
  labelRows(`Escape:Échap Space:Espace PrintScreen:PrtSc Home:Début Insert:Inser Delete:Suppr PageDown:PgSv`),
  frenchOrder,
)

/** What British keyboards have beside Enter and the left Shift. */
const isoKeys = { Backslash: '#~', IntlBackslash: '\\|' }
const englishISO = derive(isoKeys)
/**
 * IntlBackslash is the one key that English lacks, and with no order given it ends the basic list.
 */
const englishUK = derive({ ...isoKeys, Digit2: '2"', Digit3: '3£', Digit4: '4$€', Quote: "@'", Backquote: '`¬ ¦' })

/**
 * The names must match the language names that keyLegendsOf is asked for. A language without an
 * entry, such as frenchA, gets the English table.
 */
const tables: Record<string, KeyLegendTable> = { turkishQ, german, germanB, japanese, french, englishUK, englishISO }

/** The legends of a keyboard language; the English ones for a language without a table. */
export const keyLegendsOf = (language: string): KeyLegendTable =>
  Object.hasOwn(tables, language) ? tables[language] : english
