/*
 * Checks which keys can be edited and what toggling does to the selection. A selection is held in
 * several places at once, the isSelected flag of each key, the single key and the list of several,
 * and the tests compare them after each run of toggles. The other tests change the layer, the
 * firmware, the mode or the knob and system keys, and ask canRemap and canSetTravel again.
 */
import { expect, test } from 'vitest'
import { reset_键盘状态_UI层 } from '@/store/keys/selection'
import { storeWithKeyboard } from '@/store/store.test-support'
import { canRemap, canSetTravel, toggleKey } from './key-selection'

test('one key at a time: the next one takes its place, a second click ends it', () => {
  const { store } = storeWithKeyboard()
  // Read from the flags of the keys, so that a flag left behind on KeyA would show even if the
  // store's other fields were right.
  const selected = () => Object.keys(store.keyboardState.keys).filter(code => store.keyboardState.keys[code].isSelected)
  toggleKey(store, 'KeyA')
  toggleKey(store, 'KeyW')
  expect([selected(), store.当前选中按键_单键, store.当前选中按键_多键]).toEqual([['KeyW'], 'KeyW', []])
  expect(store.改键_显示高亮).toBe(true)
  toggleKey(store, 'KeyW')
  expect([selected(), store.当前选中按键_单键, store.改键_显示高亮]).toEqual([[], null, false])
})

test('what is picked for a key and not applied goes with its selection', () => {
  const { store } = storeWithKeyboard()
  // The picks are set after the toggle, since toggleKey drops them first. Each `leave` ends KeyA's
  // selection, so the next call selects it anew.
  const picksAfter = (leave: () => void) => {
    toggleKey(store, 'KeyA')
    store.改键_组合键列表_全局 = ['Home']
    store.改键_选中的特殊按键 = '静音'
    leave()
    return [store.改键_组合键列表_全局, store.改键_选中的特殊按键]
  }
  expect(picksAfter(() => toggleKey(store, 'KeyW'))).toEqual([[], null])
  expect(picksAfter(() => toggleKey(store, 'KeyA'))).toEqual([[], null])
  expect(picksAfter(() => reset_键盘状态_UI层(store))).toEqual([[], null])
})

test('no key can be selected before it is known what the keyboard holds', () => {
  const { store, device } = storeWithKeyboard()
  // With no assignments read, canRemap is false, and canSetTravel falls with it because it builds
  // on canRemap.
  device.KB改键设置.所有改键信息 = []
  expect([canRemap(store, 'KeyA'), canSetTravel(store, 'KeyA')]).toEqual([false, false])
})

test('several keys: each key crossed joins them in order, or leaves them', () => {
  const { store } = storeWithKeyboard()
  store.按键选择方式 = '全选'
  // The first toggle turns 全选 into 拖选. The list grows to KeyW, KeyA, Enter_index1, then the second
  // KeyA takes itself out; the single key stays Enter_index1, as it was not the one that left.
  for (const code of ['KeyW', 'KeyA', 'Enter_index1', 'KeyA']) toggleKey(store, code)
  expect([store.当前选中按键_多键, store.当前选中按键_单键]).toEqual([['KeyW', 'Enter_index1'], 'Enter_index1'])
  expect([store.keyboardState.keys.KeyA.isSelected, store.按键选择方式]).toEqual([false, '拖选'])
})

// Preset travels block single keys in gaming mode at 0x2ff, but no longer at 0x300. Custom mode
// lifts the block, and 0 does not count as below the bound.
test.each([
  [0x2ff, 'gaming', false],
  [0x2ff, 'custom', true],
  [0x300, 'gaming', true],
  [0, 'gaming', true],
] as const)('firmware %i in %s mode: single keys can get a travel is %s', (firmware, mode, expected) => {
  const { store, device } = storeWithKeyboard({}, firmware)
  device.磁轴.磁轴键盘模式 = mode
  expect(canSetTravel(store, 'KeyA')).toBe(expected)
})

test('a knob has no travel and no place on the Fn layer', () => {
  const { store } = storeWithKeyboard({ knobKeyCodes: ['KeyA', 'KeyW'], nonModifiableKnobKeyCodes: ['KeyW'] })
  // KeyW is a knob key that is also fixed, so it fails even on the base layer.
  expect([canRemap(store, 'KeyA'), canRemap(store, 'KeyW'), canSetTravel(store, 'KeyA')]).toEqual([true, false, false])
  store.isFnLayer = true
  expect(canRemap(store, 'KeyA')).toBe(false)
})

test('a key of the system is out of reach on the base layer only, and no selection changes under a slider', () => {
  const { store } = storeWithKeyboard({ forceSystemKeyCodes: ['CapsLock'] })
  expect(canRemap(store, 'CapsLock')).toBe(false)
  store.isFnLayer = true
  expect(canRemap(store, 'CapsLock')).toBe(true)
  store.state_行程设置.is滚动行程滚轮 = true
  // The toggle returns before it touches anything, so the single key is still null.
  toggleKey(store, 'KeyA')
  expect(store.当前选中按键_单键).toBe(null)
})
