/*
 * Checks that the limit of three keys keeps a fourth out, yet lets a picked one be dropped.
 */
import { expect, test } from 'vitest'
import { canPick, togglePick } from './picks'

test.each([
  [['KeyA'], 'KeyB', ['KeyA', 'KeyB']],
  [['KeyA', 'KeyB', 'KeyC'], 'KeyD', ['KeyA', 'KeyB', 'KeyC']],
  [['KeyA', 'KeyB', 'KeyC'], 'KeyB', ['KeyA', 'KeyC']],
])('%j and a click on %s give %j', (picked, code, result) => {
  expect(togglePick(picked, code)).toEqual(result)
})

test('with three keys picked only those can be clicked', () => {
  // KeyD is refused because the list is full and doesn't hold it.
  const picked = ['KeyA', 'KeyB', 'KeyC']
  expect(['KeyA', 'KeyD'].map(code => canPick(picked, code))).toEqual([true, false])
})
