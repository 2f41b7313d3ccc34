/*
 * Runs confirmPair against a store that already holds one pair of each kind, and checks what it
 * says and whether it edits the device. A second test checks that confirming takes back the
 * requests for keys.
 */
import { expect, test } from 'vitest'
import { messageSubject, type UserMessage } from '@/device/core/subjects'
import { 同步到设备_高级键_SnapKey } from '@/store/keys/key-pairs'
import { storeWithKeyboard } from '@/store/store.test-support'
import { confirmKey, confirmPair } from './confirm'

// The rows rely on the pairs set up below: KeyA with CapsLock as SnapKey, Enter with KeyS as MDS.
// The last row passes because Enter_index1 is another code than the bound Enter.
test.each([
  ['SnapKey', null, 'KeyW', '请选择按键1'],
  ['SnapKey', 'KeyW', null, '请选择按键2'],
  ['SnapKey', 'KeyW', 'KeyW', '请选择不同的按键'],
  ['SnapKey', 'KeyW', 'Fn', 'Fn按键无法修改'],
  ['SnapKey', 'KeyW', 'KeyA', '请先恢复按键2'],
  ['MDS', 'KeyA', 'KeyW', '当前按键已绑定SnapKey'],
  ['SnapKey', 'Enter', 'KeyA', '当前按键已绑定MDS'],
  ['MDS', 'Enter', 'KeyW', '请先恢复按键1'],
  ['MDS', 'KeyW', 'Enter_index1', undefined],
] as const)('%s of %s and %s: %s', (kind, first, second, refusal) => {
  const { store, device } = storeWithKeyboard({ noMagneticSwitch: true })
  const messages: UserMessage['message'][] = []
  const note = ({ message }: UserMessage) => void messages.push(message)
  const show = (按键1: string | null, 按键2: string | null) =>
    (store.state_高级键_SnapKey = { 按键1, 按键2, 选中类型: '按键1' })
  show('KeyA', 'CapsLock')
  同步到设备_高级键_SnapKey(store)
  show('Enter', 'KeyS')
  同步到设备_高级键_SnapKey(store, 'MDS')
  // Counted after the setup, whose own edits would otherwise add to the difference.
  const before = device.edits.size
  show(first, second)
  messageSubject.subscribe(note)
  confirmPair(store, kind)
  messageSubject.unsubscribe(note)
  // A refusal means exactly one message and no new edit; a success means silence and one edit.
  expect([messages, device.edits.size - before]).toEqual(refusal ? [[refusal], 0] : [[], 1])
})

test('once something is confirmed, the page asks for no more keys', () => {
  const { store } = storeWithKeyboard()
  Object.assign(store, { 当前选中按键_单键: 'KeyA', isHighlightKeyCells: true, isHighlightKeyboard: true })
  // The stand-alone writer reports success, so no real advanced key is needed here.
  confirmKey(store, () => true)
  store.state_高级键_SnapKey = { 按键1: 'KeyA', 按键2: 'KeyW', 选中类型: '按键1' }
  confirmPair(store, 'SnapKey')
  expect([store.isHighlightKeyCells, store.isHighlightKeyboard]).toEqual([false, false])
})
