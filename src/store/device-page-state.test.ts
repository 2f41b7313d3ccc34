import { expect, test } from 'vitest'
import { stateChanged } from '@/device/core/subjects'
import { handleSwitchDevice } from './connection'
import { startFollowingDevices } from './device-page-state'
import { HomePage } from './page-states'
import { storeWithKeyboard, select } from './store.test-support'
import { travelPrecision, travelRanges } from './keys/travel'

test('whoever takes the place of a device finds the pages fresh, and what was painted as it was', () => {
  const { store, device } = storeWithKeyboard()
  const next = storeWithKeyboard({ keyboardLanguageType: 'german' }).device
  startFollowingDevices(store, new EventTarget())
  stateChanged()
  select(store, 'KeyA')
  store.改键_组合键列表_全局 = ['KeyB']
  store.currentHomePageIndex = HomePage.更多页
  store.keyboardState.keys.KeyA.keyColor = 0xff0000
  stateChanged()
  expect([store.当前选中按键_单键, store.改键_组合键列表_全局]).toEqual(['KeyA', ['KeyB']])

  device.isOnline = false
  stateChanged()
  store.deviceDic['3097_test'] = next
  stateChanged()
  expect(store).toMatchObject({
    当前选中按键_单键: null,
    当前选中按键_多键: [],
    改键_组合键列表_全局: [],
    currentHomePageIndex: HomePage.键盘设置页,
    keyboardLanguage: 'german',
  })
  expect(store.keyboardState.keys.KeyA).toEqual({ isHover: false, isSelected: false, keyColor: 0xff0000 })
})

test('travels are set in the unit of the keyboard, although it tells that after its pages show', () => {
  const { store, device } = storeWithKeyboard()
  device.磁轴.precision = undefined
  startFollowingDevices(store, new EventTarget())
  stateChanged()
  const unit = () => [travelPrecision(store), travelRanges(store).travel.step]
  const early = unit()
  device.磁轴.precision = '0.005mm'
  expect([early, unit()]).toEqual([
    [2, 0.01],
    [3, 0.005],
  ])
})

test('keyboards go on following the music until their user chooses another device', () => {
  const { store, device } = storeWithKeyboard()
  startFollowingDevices(store, new EventTarget())
  store.deviceDic['3097_test'] = storeWithKeyboard().device
  stateChanged()
  store.currentHomePageIndex = HomePage.灯光协同页
  const first = store.getCurrentDeviceIdAddr()
  device.isOnline = false
  stateChanged()
  expect(store.getCurrentDeviceIdAddr()).not.toBe(first)
  expect(store.currentHomePageIndex).toBe(HomePage.灯光协同页)
  device.isOnline = true
  handleSwitchDevice(store, first)
  expect(store.currentHomePageIndex).toBe(HomePage.键盘设置页)
})
