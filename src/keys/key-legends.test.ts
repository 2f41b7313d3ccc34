/*
 * Checks the lists of keys that a user can pick: how long they are, that no key is offered twice,
 * and in what order the keys come. The order is read from Object.keys, since the tables have no
 * other record of it.
 */
import { expect, test } from 'vitest'
import { keyLegendsOf } from './key-legends'

/**
 * Both ends are included, hence the + 1 for slice.
 */
const between = (codes: string[], first: string, last: string) =>
  codes.slice(codes.indexOf(first), codes.indexOf(last) + 1).join(' ')

// English has 26 letters, 10 digits and 11 signs, which makes 47. Languages with more have keys of
// their own, and frenchA has no table and so counts as English.
test.each([
  ['english', 47, 55],
  ['frenchA', 47, 55],
  ['turkishQ', 47, 55],
  ['german', 47, 56],
  ['germanB', 49, 56],
  ['japanese', 50, 59],
  ['french', 47, 55],
  ['englishUK', 48, 55],
  ['englishISO', 48, 55],
])('the lists of %s offer %i basic and %i further keys, none twice', (language, basic, extended) => {
  const table = keyLegendsOf(language)
  const codes = [...Object.keys(table.basic), ...Object.keys(table.extended)]
  expect([Object.keys(table.basic).length, Object.keys(table.extended).length]).toEqual([basic, extended])
  // A code in both lists would be counted once in the set and make it smaller.
  expect(new Set(codes).size).toBe(codes.length)
})

test('languages list some keys in an order of their own', () => {
  const [german, japanese] = ['german', 'japanese'].map(language => Object.keys(keyLegendsOf(language).extended))
  expect(between(german, 'MetaLeft', 'ContextMenu')).toBe('MetaLeft MetaRight ContextMenu')
  expect(between(german, 'Numpad9', 'NumLock')).toBe(
    'Numpad9 NumpadDivide NumpadMultiply NumpadSubtract NumpadAdd NumpadDecimal NumLock',
  )
  expect(between(japanese, 'NumpadSubtract', 'NonConvert')).toBe(
    'NumpadSubtract NumpadEnter NumLock KanaMode Convert NonConvert',
  )
  expect(between(Object.keys(keyLegendsOf('french').basic), 'BracketLeft', 'Slash')).toBe(
    'BracketLeft BracketRight Backslash Semicolon Quote Backquote Comma Period Slash',
  )
  // Codes that English lacks come last, in the order in which the Japanese table writes them.
  expect(Object.keys(keyLegendsOf('japanese').basic).slice(-4)).toEqual([
    'Backquote',
    'IntlBackslash',
    'IntlRo',
    'IntlYen',
  ])
})

test('with a key beside Enter, the backslash is another one', () => {
  expect(keyLegendsOf('englishUK').basic).toMatchObject({ Backslash: '#~', IntlBackslash: '\\|' })
  expect(keyLegendsOf('english').basic).toMatchObject({ Backslash: '\\|' })
})
