/*
 * Checks the key-stroke steps as pure functions: each case builds its strokes from noStrokes, so
 * no case depends on another.
 */
import { expect, test } from 'vitest'
import { hideKey, type KeyStrokes, noStrokes, pressKey, releaseKey } from './key-strokes'

/**
 * Each press works on the result of the one before; pressKey ignores the index and array that
 * reduce also passes.
 */
const press = (...codes: string[]) => codes.reduce(pressKey, noStrokes)

test.each<[string, KeyStrokes, string[], string[]]>([
  ['a key that repeats counts once', press('a', 'a'), ['a'], ['a']],
  ['the last three held keys are shown', press('a', 'b', 'c', 'd'), ['b', 'c', 'd'], ['a', 'b', 'c', 'd']],
  ['those still held stay', releaseKey(press('a', 'b', 'c', 'd'), 'd'), ['b', 'c'], ['a', 'b', 'c', 'd']],
  ['a hidden key repeats unseen', pressKey(hideKey(press('a', 'b'), 'a'), 'a'), ['b'], ['a', 'b']],
  ['and returns with the next one', pressKey(hideKey(press('a', 'b'), 'a'), 'c'), ['a', 'b', 'c'], ['a', 'b', 'c']],
])('%s', (_, { shown, history }, expectedKeys, expectedHistory) => {
  expect(shown).toEqual(expectedKeys)
  expect(history).toEqual(expectedHistory)
})

test('the history ends', () => {
  // One code more than the history keeps: "key 0" falls out, and "key 1" to "key 100" remain in
  // order.
  const codes = Array.from({ length: 101 }, (_, i) => `key ${i}`)
  expect(press(...codes).history).toEqual(codes.slice(1))
})
