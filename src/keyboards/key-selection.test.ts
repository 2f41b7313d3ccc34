import { expect, test } from 'vitest'
import { 键 } from '@/store/page-states'
import { storeWithKeyboard } from '@/store/test-store'
import { canHover, isReachable, toggleKey } from './key-selection'

test('one key at a time: the next one takes its place, a second click ends it', () => {
  const { store } = storeWithKeyboard()
  const selected = () => Object.keys(store.keyboardState.keys).filter(code => store.keyboardState.keys[code].isSelected)
  toggleKey(store, 'KeyA')
  toggleKey(store, 'KeyW')
  expect([selected(), store.当前选中按键_单键, store.当前选中按键_多键]).toEqual([['KeyW'], 'KeyW', []])
  expect(store.改键_显示高亮).toBe(true)
  toggleKey(store, 'KeyW')
  expect([selected(), store.当前选中按键_单键, store.改键_显示高亮]).toEqual([[], null, false])
})

test('no key can be selected before it is known what the keyboard holds', () => {
  const { store, device } = storeWithKeyboard()
  device.KB改键设置.所有改键信息 = []
  toggleKey(store, 'KeyA')
  expect([isReachable(store, 'KeyA'), store.当前选中按键_单键]).toEqual([false, null])
})

test('several keys: each key crossed joins them in order, or leaves them', () => {
  const { store } = storeWithKeyboard()
  store.按键选择方式 = '全选'
  for (const code of ['KeyW', 'KeyA', 'Enter_index1', 'KeyA']) toggleKey(store, code)
  expect([store.当前选中按键_多键, store.当前选中按键_单键]).toEqual([['KeyW', 'Enter_index1'], 'Enter_index1'])
  expect([store.keyboardState.keys.KeyA.isSelected, store.按键选择方式]).toEqual([false, '拖选'])
})

test.each([
  [0x2ff, 'gaming', false],
  [0x2ff, 'custom', true],
  [0x300, 'gaming', true],
  [0, 'gaming', true],
] as const)('travel page, firmware %i in %s mode: single keys can be set is %s', (firmware, mode, expected) => {
  const { store, device } = storeWithKeyboard({}, firmware)
  store.current键盘设置页SubpageIndex = 键.磁轴设置
  device.磁轴.磁轴键盘模式 = mode
  toggleKey(store, 'KeyA')
  expect(store.当前选中按键_单键 === 'KeyA').toBe(expected)
})

test('a knob has no travel and no place on the Fn layer', () => {
  const { store } = storeWithKeyboard({ knobKeyCodes: ['KeyA', 'KeyW'], nonModifiableKnobKeyCodes: ['KeyW'] })
  expect([canHover(store, 'KeyA'), canHover(store, 'KeyW')]).toEqual([true, false])
  store.current键盘设置页SubpageIndex = 键.磁轴设置
  expect([canHover(store, 'KeyA'), isReachable(store, 'KeyA')]).toEqual([false, true])
  store.current键盘设置页SubpageIndex = 键.自定义按键
  store.isFnLayer = true
  toggleKey(store, 'KeyA')
  expect([isReachable(store, 'KeyA'), store.当前选中按键_单键]).toEqual([false, null])
})

test('a key of the system is out of reach on the base layer only, and nothing reacts while a travel is being set', () => {
  const { store } = storeWithKeyboard({ forceSystemKeyCodes: ['CapsLock'] })
  expect(isReachable(store, 'CapsLock')).toBe(false)
  store.state_行程设置.is滚动行程滚轮 = true
  expect(canHover(store, 'KeyA')).toBe(false)
  store.isFnLayer = true
  expect(isReachable(store, 'CapsLock')).toBe(true)
})
