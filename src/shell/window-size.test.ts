import { expect, test } from 'vitest'
import { acceptWindowSize, checkWindowSize, startState } from './window-size'

const size = (width: number, height: number) => ({ width, height })

test('a small window warns once, again when it shrinks after being accepted, and not when it is large', () => {
  let state = checkWindowSize(startState, size(1280, 720))
  expect(state.warning).toBe('none')
  state = checkWindowSize(state, size(1300, 700))
  expect(state.warning).toBe('first')
  state = checkWindowSize(acceptWindowSize(size(1300, 700)), size(1310, 700))
  expect(state.warning).toBe('none')
  state = checkWindowSize(state, size(1290, 700))
  expect(state.warning).toBe('second')
  state = checkWindowSize(state, size(1290, 710))
  expect(state.warning).toBe('second')
  state = checkWindowSize(state, size(1280, 720))
  expect(state).toEqual(startState)
  expect(checkWindowSize(state, size(1290, 700)).warning).toBe('first')
})
