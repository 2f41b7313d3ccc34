/*
 * Checks the rules that tie press and release levels together for one or both main buttons. A
 * fresh record is built before each test, with the two buttons at different levels, so an edit to
 * both shows what each keeps of its own. The functions change that shared record in place, and the
 * tests read it back.
 */
import { beforeEach, expect, it } from 'vitest'
import { MouseMagAxisSettings } from '@/device/core/mouse-settings'
import { afterClick, areDifferent, choose, isRapid, setPress, setRelease, shownLevels } from './button-levels'

let axis: MouseMagAxisSettings
beforeEach(() => {
  axis = new MouseMagAxisSettings()
  Object.assign(axis.左键, { 按下行程档位: 5, 释放行程档位: 3 })
  Object.assign(axis.右键, { 按下行程档位: 8, 释放行程档位: 1 })
})

const travels = () => [axis.左键, axis.右键].map(({ 按下行程档位, 释放行程档位 }) => [按下行程档位, 释放行程档位])

// Press 3 caps the release at 2, so left drops from 3 to 2 while right stays at 1. Raising left to
// 5 only lifts its cap to 4; the release isn't restored.
it('a press level that comes down takes the release of each button with it, for good', () => {
  setPress(axis, 'both', 3)
  expect(travels()).toEqual([
    [3, 2],
    [3, 1],
  ])
  setPress(axis, 'left', 5)
  expect(travels()[0]).toEqual([5, 2])
})

it('a button is released above the point where it acts, each above its own', () => {
  setRelease(axis, 'both', 7)
  expect(travels()).toEqual([
    [5, 4],
    [8, 7],
  ])
})

// Choosing both leaves the stored side at right, so the copy takes press 6 and right's own release
// 1.
it('the record follows with its second copy of the button that was last chosen alone', () => {
  choose(axis, 'right')
  choose(axis, 'both')
  setPress(axis, 'both', 6)
  expect(axis).toMatchObject({ 行程按键: 'right', 马达震动按键: 'right', 按下行程档位: 6, 释放行程档位: 1 })
  expect(shownLevels(axis, 'both')).toBe(axis.右键)
})

it('with both chosen, rapid trigger is on when both buttons have it', () => {
  axis.左键.快速触发使能 = 1
  expect([isRapid(axis, 'both'), isRapid(axis, 'left')]).toEqual([false, true])
  expect(areDifferent(axis, 'both', ['快速触发使能'])).toBe(true)
  expect(areDifferent(axis, 'left', ['快速触发使能'])).toBe(false)
})

it.each([
  ['both', 'left', 'right'],
  ['both', 'right', 'left'],
  ['left', 'left', 'left'],
  ['left', 'right', 'both'],
  ['right', 'left', 'both'],
] as const)('with %s chosen, a click on the %s button chooses %s', (choice, clicked, next) => {
  expect(afterClick(choice, clicked)).toBe(next)
})
