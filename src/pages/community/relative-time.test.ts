import { expect, it } from 'vitest'
import { relativeTime } from './relative-time'

const DAY = 86_400

it.each([
  [0, 'now'],
  [-60, 'now'],
  [59, 'now'],
  [DAY - 1, '23h ago'],
  [29 * DAY, '29d ago'],
  [730 * DAY, '2y ago'],
])('what was shared %i s ago is shown as "%s"', (seconds, text) => {
  expect(relativeTime(1000 * DAY - seconds, 1000 * DAY, 'en')).toBe(text)
})
