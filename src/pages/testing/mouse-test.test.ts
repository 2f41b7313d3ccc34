/*
 * Checks the pure steps of the mouse test by folding times or wheel deltas over a starting state,
 * with no events or timers.
 */
import { expect, it } from 'vitest'
import {
  type MouseTest,
  newMouseTest,
  newWheelTurn,
  withAllReleased,
  withPress,
  withRelease,
  withTurn,
} from './mouse-test'

const click = (test: MouseTest, time: number) => withRelease(withPress(test, 'left', time), 'left')

// The gaps are 79, 80 and 341, and only 79 is below the limit of 80. The right button, 10 after
// the left, is compared with its own last press, of which there is none.
it('only presses that follow too soon on one of the same button are abnormal', () => {
  const test = [0, 79, 159, 500].reduce(click, newMouseTest)
  expect(test.buttons.left).toMatchObject({ downCount: 4, upCount: 4, abnormalDoubleClick: 1 })
  const { right } = withPress(test, 'right', 510).buttons
  expect(right).toMatchObject({ downCount: 1, isPressed: true, abnormalDoubleClick: 0 })
})

it('a button that is held while the page loses the focus is released once', () => {
  const lost = withAllReleased(withPress(newMouseTest, 'button4', 0))
  expect(withRelease(lost, 'button4').buttons.button4).toMatchObject({ downCount: 1, upCount: 1, isPressed: false })
  expect(withAllReleased(lost)).toBe(lost)
})

// The first turn moves the mark from 0.5 to about 0.43, the second far past the top, where it is
// cut to 0.
it('the mark of the wheel stays on its track, and a turn to the side changes nothing', () => {
  const up = [-100, -1e6].reduce(withTurn, newWheelTurn)
  expect(up).toEqual({ place: 0, highlight: 'up' })
  expect(withTurn(up, 0)).toEqual(up)
  expect(withTurn(up, 1e6)).toEqual({ place: 1, highlight: 'down' })
})
