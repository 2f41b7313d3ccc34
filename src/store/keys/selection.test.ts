/*
 * Checks that selecting everything goes by the layout that is seen, not by the larger matrix.
 */
import { expect, test } from 'vitest'
import tenkeyless from '@/device/models/kv5088/kv5088_qj001_qv645_1m_8k'
import { expandModel } from '@/device/models/model'
import { prepareKeyMarks, selectAll } from './selection'
import { storeWithKeyboard } from '../store.test-support'

test('"All" leaves out keys that only the matrix of the keyboard has', () => {
  const { store, device } = storeWithKeyboard()
  device.defaultMatrix = expandModel(tenkeyless).defaultMatrix
  // selectAll picks from the keys that have marks, so those come first.
  prepareKeyMarks(store)
  selectAll(store)
  expect(store.当前选中按键_多键).toHaveLength(87)
  expect(store.keyboardState.keys.AudioVolumeUp.isSelected).toBe(false)
})
