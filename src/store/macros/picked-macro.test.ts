/*
 * Checks that a picked macro is a copy of its own, which takes over events from the list or the
 * editor but keeps the repetitions chosen for it. The tests fill the list directly.
 */
import { expect, test } from 'vitest'
import type { MacroEvent, MacroRecord } from './macro-events'
import { selectMacro } from './macros'
import { followSavedMacro, pickedMacro, pickMacro, setPickedLoops } from './picked-macro'
import { storeWithKeyboard } from '../store.test-support'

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
  // The saved 0 can't be played and shows as 1 in the copy.
  expect(pickedMacro(store)?.loopTime).toBe(1)
  setPickedLoops(store, 7)
  expect(store.宏列表[0].loopTime).toBe(0)

  const event = [{ type: 'delay' as const, delay: 9 }]
  store.宏列表 = [macro({ event })]
  followSavedMacro(store)
  // The events are the new ones; the 7 outlives the update.
  expect(pickedMacro(store)).toMatchObject({ loopTime: 7, event })

  // Needs no followSavedMacro: a deleted macro is gone at once.
  store.宏列表 = []
  expect(pickedMacro(store)).toBeUndefined()
})

test('a picked macro gets what the editor shows of it, unless that can’t be saved', () => {
  const { store } = storeWithKeyboard()
  const key = (isDown: boolean): MacroEvent => ({ type: 'keyboard', keyCode: 'KeyA', isDown })
  store.宏列表 = [macro({ loopTime: 1, event: [key(true), key(false), { type: 'delay', delay: 9 }] })]
  selectMacro(store, 'one')
  pickMacro(store, 'one')
  const events = [key(true), key(false)]
  store.currentSelectMacro!.event = events
  // Following saves the editor's macro first, so the list changes too.
  expect([followSavedMacro(store), pickedMacro(store)?.event, store.宏列表[0].event]).toEqual([true, events, events])
  // A press without release is refused, and the former events stay picked.
  store.currentSelectMacro!.event = [key(true)]
  expect([followSavedMacro(store), pickedMacro(store)?.event]).toEqual([false, events])
})
