/*
 * Checks the key test as a pure fold: made-up events run through withKeyEvent, starting from
 * newKeyTest, and the final state is compared. The rate and the geometry of the drawing are
 * checked on their own, without a browser.
 */
import { expect, it } from 'vitest'
import { type KeyInput, newKeyTest, strokesPerMinute, withKeyEvent } from './key-test'
import { drawingSize, keyTesterKeyPositions } from './tester-keys'

const event = (type: KeyInput['type'], code: string, time = 0, key = code): KeyInput => ({
  type,
  code,
  key,
  time,
  at: time,
})
const after = (...events: KeyInput[]) => events.reduce(withKeyEvent, newKeyTest)

// The keydown at 600 finds KeyA held and adds no row, so the release counts from 100: 640.4 - 100
// = 540.4, rounded to 540. The first row has nothing before it, hence no interval.
it('a held key that repeats is one press', () => {
  const test = after(event('keydown', 'KeyA', 100), event('keydown', 'KeyA', 600), event('keyup', 'KeyA', 640.4))
  expect(test).toMatchObject({ held: [], tested: ['KeyA'], pressCount: 1 })
  expect(test.events.map(({ type, interval }) => [type, interval])).toEqual([
    ['keyup', 540],
    ['keydown', undefined],
  ])
})

// KeyC gets no keyup here; the release of Meta has to empty the whole list.
it('a Mac that keeps the release of other keys to itself leaves none held', () => {
  const meta = (type: KeyInput['type']) => event(type, 'MetaLeft', 0, 'Meta')
  const test = after(meta('keydown'), event('keydown', 'KeyC'), meta('keyup'))
  expect(test.held).toEqual([])
})

// Even indices press, so 500 events make 250 presses, though only the latest 100 rows stay,
// beginning with time 499.
it('the list of events ends', () => {
  const presses = Array.from({ length: 500 }, (_, i) => event(i % 2 ? 'keyup' : 'keydown', 'KeyA', i))
  const test = after(...presses)
  expect([test.events.length, test.events[0].time, test.pressCount]).toEqual([100, 499, 250])
})

it.each([
  [0, 9, 0],
  [1, 1, 1],
  [1, 2, 60],
  [3, 3, 180],
])('%i presses in the last second, of %i, make %i a minute', (lastSecond, all, rate) => {
  expect(strokesPerMinute(lastSecond, all)).toBe(rate)
})

it('the drawing has its 104 keys, each in a place of its own', () => {
  expect(new Set(keyTesterKeyPositions.map(({ code }) => code)).size).toBe(104)
  // The comparisons are strict, so keys whose edges merely touch would pass.
  const overlaps = keyTesterKeyPositions.filter(a =>
    keyTesterKeyPositions.some(
      b => a !== b && a.x < b.x + b.w && b.x < a.x + a.w && a.y < b.y + b.h && b.y < a.y + a.h,
    ),
  )
  expect(overlaps).toEqual([])
  expect(Math.max(...keyTesterKeyPositions.map(({ x, w }) => x + w))).toBe(drawingSize.width)
  expect(Math.max(...keyTesterKeyPositions.map(({ y, h }) => y + h))).toBe(drawingSize.height)
})
