/*
 * Checks when a window too small for the pages is warned of. The tests pass the state on from one
 * resize to the next themselves, and a stubbed storage, made anew for each test, keeps the
 * accepted size from one visit to another.
 */
import { beforeEach, expect, test } from 'vitest'
import { stubStorage } from '@/store/storage.test-support'
import { acceptWindowSize, checkWindowSize, firstWindowSize } from './window-size'

const size = (width: number, height: number) => ({ width, height })

let storage: ReturnType<typeof stubStorage>
beforeEach(() => void (storage = stubStorage()))

test('a small window warns once, again when it shrinks after being accepted, and not when it is large', () => {
  let state = firstWindowSize(size(1280, 720))
  const resize = (width: number, height: number) => (state = checkWindowSize(state, size(width, height))).warning
  expect([state.warning, resize(1300, 700)]).toEqual(['none', 'first'])
  state = acceptWindowSize(size(1300, 700))
  expect([resize(1310, 700), resize(1290, 700), resize(1290, 710)]).toEqual(['none', 'second', 'second'])
  expect(state.size).toEqual(size(1290, 710))
  // At 1300 x 700 the accepted size still holds. The last resize follows a large window, so its
  // warning is a first one again.
  expect([resize(1280, 720), resize(1300, 700), resize(1280, 720), resize(1290, 700)]).toEqual([
    'none',
    'none',
    'none',
    'first',
  ])
})

test('the next visit knows the size that was accepted', () => {
  acceptWindowSize(size(1366, 630))
  const warnings = [size(1366, 630), size(1400, 640), size(1366, 629)].map(size => firstWindowSize(size).warning)
  expect(warnings).toEqual(['none', 'none', 'first'])
  // What is stored no longer has the form of a size, so it counts as nothing accepted.
  storage.texts.set('acceptedWindowSize', '{"width":null}')
  expect(firstWindowSize(size(1366, 630)).warning).toBe('first')
})
