/*
 * Checks the wording and rounding of relative times at the edges of their units, in three
 * languages.
 */
import { expect, it } from 'vitest'
import { relativeTime } from './relative-time'

const DAY = 86_400

it.each([
  ['en', 0, 'now'],
  ['en', -60, 'now'],
  ['en', 59, 'now'],
  ['en', DAY - 1, '23 hours ago'],
  ['en', 29 * DAY, '29 days ago'],
  ['en', 730 * DAY, '2 years ago'],
  ['fr', 3 * DAY, 'il y a 3 jours'],
  ['fa', 3 * DAY, '3 روز پیش'],
])('in %s, what was shared %i s ago is shown as "%s"', (language, seconds, text) => {
  // Now is day 1000, so even 730 days ago is a positive time.
  expect(relativeTime(1000 * DAY - seconds, 1000 * DAY, language)).toBe(text)
})
