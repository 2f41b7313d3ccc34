/*
 * Checks the functions that delete, insert and lengthen events, above all that two pauses never
 * end up side by side where an edit was made. Events are written as short texts, before and after,
 * and compared as lists.
 */
import { expect, it } from 'vitest'
import type { MacroEvent } from '@/store/macros/macro-events'
import { placeAfter, spliced, withDelay, without } from './event-edits'

/** Numbers are pauses; a letter is a key that goes down, with "'" up. */
const eventsOf = (text: string): MacroEvent[] =>
  text.split(' ').map(word => {
    // A 0 can't be written as a pause: Number('0') is falsy, so the word would be read as a key.
    if (Number(word)) return { type: 'delay', delay: Number(word) }
    return { type: 'keyboard', keyCode: `Key${word[0]}`, isDown: !word.endsWith("'") }
  })

const change = (events: string, edit: (events: MacroEvent[]) => MacroEvent[]) => edit(eventsOf(events))

it.each([
  ['an event and its pause', "A 1 A' 2", 0, "A' 2"],
  ['an event and another one behind it', "A B 1 A' 2", 0, "1 A' 2"],
  ['a pause and its event', "A 1 A' 2", 3, 'A 1'],
  ['a pause at the beginning', "1 A 2 A' 3", 0, "A 2 A' 3"],
])('deleting takes away %s', (_, before, at, after) => {
  expect(change(before, events => without(events, at))).toEqual(eventsOf(after))
})

// In the last case 65000 and 60000 make 125000, which is cut to 65535.
it.each([
  ['the one before it', 'A 5 7 B 1', 2, 10, 'A 15 B 1'],
  ['the one behind it', 'A 5 7 B 1', 1, 10, 'A 17 B 1'],
  ['no longer one than there can be', 'A 65000 7 B 1', 2, 60000, 'A 65535 B 1'],
])('a changed pause makes one with %s', (_, before, at, delay, after) => {
  expect(change(before, events => withDelay(events, at, delay))).toEqual(eventsOf(after))
})

it('something new goes behind an event with its pause, and takes in the pause that it is put before', () => {
  const events = eventsOf("A 1 A' 2")
  expect([0, 1, 2, 3].map(at => placeAfter(events, at))).toEqual([2, 2, 4, 4])
  // Only A is replaced, so its pause of 1 stays behind and joins the new 4 to make 5.
  expect(spliced(events, 0, 1, eventsOf("B 3 B' 4"))).toEqual(eventsOf("B 3 B' 5 A' 2"))
})
