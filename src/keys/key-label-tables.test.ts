/*
 * Checks the finished label tables against samples from the languages, in one line and as they
 * stand on the keys. Only the labels named in a row are compared, so a change to another label
 * goes unnoticed here.
 */
import { expect, test } from 'vitest'
import { keyDisplayNames, keyDisplayNamesOneLine } from './key-labels'
import { keyLegendTableForLanguage } from './key-label-tables'

test('the base tables differ where a label breaks on a key', () => {
  expect([keyDisplayNamesOneLine.NumpadComma, keyDisplayNames.NumpadComma]).toEqual(['Num,', 'Num\n.'])
  // The second Backspace is set after the second keys are filled in, so it doesn't copy the first
  // one's spelling.
  expect([keyDisplayNamesOneLine.Backspace, keyDisplayNamesOneLine.Backspace_index1]).toEqual([
    'BackSpace',
    'Backspace',
  ])
})

// The flag asks for labels as on the keys. For frenchA it changes nothing, hence NumLk without a
// line break.
test.each([
  ['turkishQ', false, { KeyI: 'ı', KeyQ: 'Q@', Digit5: '5%½', Semicolon: 'Ş ,,', BracketLeft_index1: 'Ğ⋅⋅' }],
  ['turkishQ', true, { KeyI: 'ı', KeyQ: 'Q', Digit5: '5 %', PageUp: 'Pg\nUp', NumLock: 'Num\nLock' }],
  ['french', true, { KeyA: 'Q', KeyM: ',?', Space: 'Espace', End: 'End', Numpad1: 'Num\n1' }],
  ['frenchQ', true, { Digit2: 'é\n2', Enter: 'Entrée', ShiftLeft: 'Maj G', Powersave: 'Éco' }],
  ['frenchW', false, { Slash: '! §', ShiftLeft: 'L-Shift', PageUp: 'PgPr' }],
  ['frenchA', true, { Minus: '？*\\', NumLock: 'NumLk', AltRight: 'AltGr' }],
  ['german', true, { KeyZ: 'Y', Backspace: 'Rück\nTast', NumpadDivide: '/', Undo: 'Rückg.' }],
  ['germanB', false, { Digit2: '2 " ²', ControlRight: 'Strg', Backslash: '#‘' }],
  ['japanese', false, { Quote: ':', IntlRo: '\\', Convert: '変換', Lang3: '' }],
  ['Russian', false, { KeyA: 'AФ', Semicolon: ';:Ж', ControlLeft: 'CTRL', Home: 'HM' }],
  ['englishQV787', true, { Undo: 'M1', Cut: 'M2', Copy: 'M5', Paste: 'M4', SelectAll: 'M3' }],
])('%s keyboards read as they are printed', (language, wrapped, labels) => {
  expect(keyLegendTableForLanguage(language, wrapped)).toMatchObject(labels)
})

test('an unknown language reads as English', () => {
  expect(keyLegendTableForLanguage('klingon', true)).toBe(keyLegendTableForLanguage('english', true))
  // Every plain object inherits a "constructor", so this name would pass for a language if
  // inherited properties counted. Comparing with toBe also shows that the cached table itself is
  // returned.
  expect(keyLegendTableForLanguage('constructor')).toBe(keyLegendTableForLanguage())
})
