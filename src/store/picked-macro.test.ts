/*
 * Follows one picked macro through a loop change, an edit of the saved macro and its deletion,
 * checking that pick and saved macro stay separate except for events.
 */
import { expect, test } from 'vitest'
import type { MacroRecord } from './macro-events'
import { followSavedMacro, pickedMacro, pickMacro, setPickedLoops } from './picked-macro'
import { storeWithKeyboard } from './store.test-support'

const macro = (changes: Partial<MacroRecord>): MacroRecord => ({
  id: 'one',
  name: 'Reload',
  delay: 1,
  loopTime: 0,
  type: '循环次数',
  event: [],
  ...changes,
})

test('a picked macro follows what is edited or deleted, and leaves the saved one alone', () => {
  const { store } = storeWithKeyboard()
  store.宏列表 = [macro({})]
  pickMacro(store, 'one')
  // Picking clamps the saved 0 to 1, the least a pick may have.
  expect(pickedMacro(store)?.loopTime).toBe(1)
  setPickedLoops(store, 7)
  expect(store.宏列表[0].loopTime).toBe(0)

  const event = [{ type: 'delay' as const, delay: 9 }]
  store.宏列表 = [macro({ event })]
  followSavedMacro(store)
  // Only the events are taken over; the 7 loops stay.
  expect(pickedMacro(store)).toMatchObject({ loopTime: 7, event })

  store.宏列表 = []
  expect(pickedMacro(store)).toBeUndefined()
})
