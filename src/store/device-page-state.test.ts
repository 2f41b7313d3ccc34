/*
 * Plays through what becomes of the pages when the device in view leaves, is replaced or comes
 * back. The tests edit `deviceDic` or `isOnline` by hand, so `stateChanged` has to follow before
 * the store can be expected to show another device. `beginPages` then starts the pages afresh and
 * restores the places, while selected keys and picks return only with `resumeWork`.
 */
import { describe, expect, it, test } from 'vitest'
import { stateChanged } from '@/device/core/subjects'
import { handleSwitchDevice } from './connection'
import { resumeWork } from './device-page-state'
import { HomePage } from './page-states'
import { storeWithKeyboard, select } from './store.test-support'
import { beginPicks, selectedKeys } from './keys/selection'
import { travelPrecision, travelRanges } from './keys/travel'

test('whoever takes the place of a device finds the pages fresh, and what was painted as it was', () => {
  const { store, device } = storeWithKeyboard()
  const next = storeWithKeyboard({ keyboardLanguageType: 'german' }).device
  store.inView.followUser(new EventTarget())
  stateChanged()
  select(store, 'KeyA')
  store.改键_组合键列表_全局 = ['KeyB']
  store.currentHomePageIndex = HomePage.更多页
  // The colour lies in `keyboardState`, not in `DevicePageState`, so the reset that empties the
  // selection must not touch it.
  store.keyboardState.keys.KeyA.keyColor = 0xff0000
  stateChanged()
  // A change that leaves the same device in view must keep the selection. Without this check, the
  // empty fields further down could have been empty before the device went.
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
  store.inView.followUser(new EventTarget())
  stateChanged()
  const unit = () => [travelPrecision(store), travelRanges(store).travel.step]
  const early = unit()
  // No `stateChanged` follows, so both helpers must read the precision from the device at each
  // call. A unit stored when the pages began would still be 2 decimals and a step of 0.01.
  device.磁轴.precision = '0.005mm'
  expect([early, unit()]).toEqual([
    [2, 0.01],
    [3, 0.005],
  ])
})

test('keyboards go on following the music until their user chooses another device', () => {
  const { store, device } = storeWithKeyboard()
  store.inView.followUser(new EventTarget())
  store.deviceDic['3097_test'] = storeWithKeyboard().device
  stateChanged()
  store.currentHomePageIndex = HomePage.灯光协同页
  const first = store.getCurrentDeviceIdAddr()
  device.isOnline = false
  stateChanged()
  expect(store.getCurrentDeviceIdAddr()).not.toBe(first)
  expect(store.currentHomePageIndex).toBe(HomePage.灯光协同页)
  // The device has to be online again before it is chosen. This time the switch is the user's own,
  // so the music page gives way to the first one, unlike after the loss of connection above.
  device.isOnline = true
  handleSwitchDevice(store, first)
  expect(store.currentHomePageIndex).toBe(HomePage.键盘设置页)
})

describe('a device that comes back', () => {
  /** Two keyboards of one model and one of another, all away; `see` has the given ones there, the first of them in view. */
  function away() {
    const { store } = storeWithKeyboard()
    const other = storeWithKeyboard().device
    // `leftPages` is kept by model id. The two keyboards of model 3096 therefore share one entry,
    // and this one has its own.
    other.deviceType.id = 1
    const devices = { '3096_test': store.getCurrentDevice(), '3096_twin': storeWithKeyboard().device, '1_other': other }
    for (const [key, { deviceType }] of Object.entries(devices)) deviceType.devAddr = key.split('_')[1]
    Object.assign(store.deviceDic, devices)
    const see = (...keys: (keyof typeof devices)[]) => {
      for (const [key, device] of Object.entries(devices)) device.isOnline = keys.some(there => there === key)
      stateChanged()
      // `beginPages` only leaves the work waiting in `store.resumed`; this call puts it back if
      // the keys were read.
      resumeWork(store)
    }
    const page = new EventTarget()
    store.inView.followUser(page)
    const press = () => page.dispatchEvent(new Event('pointerdown'))
    const seen = () => [store.currentHomePageIndex, store.openTabs, selectedKeys(store), store.改键_组合键列表_全局]
    return { store, see, press, seen }
  }

  // `order` lists the devices that come into view one after another, each alone; `keys` and
  // `picks` are what the last of them should show. In the last row the twin has another key but
  // the same `connect`, so `isSameDevice` says no and only the places return.
  it.each([
    ['with all that was begun', ['3096_test'], ['KeyA', 'KeyW'], ['KeyB']],
    ['with that though another one was in view', ['1_other', '3096_test'], ['KeyA', 'KeyW'], ['KeyB']],
    ['with that though its twin was in view', ['3096_twin', '3096_test'], ['KeyA', 'KeyW'], ['KeyB']],
    ['with its page and tabs alone if it may be its twin', ['3096_twin'], [], []],
  ] as const)('finds the pages as they were, %s', (_, order, keys, picks) => {
    const { store, see, press, seen } = away()
    see('3096_test')
    store.openTabs = { functions: 2 }
    select(store, 'KeyA', 'KeyW')
    store.改键_组合键列表_全局 = ['KeyB']
    press()
    see()
    expect(seen()).toEqual([HomePage.键盘设置页, {}, [], []])
    for (const key of order) see(key)
    expect(seen()).toEqual([HomePage.键盘设置页, { functions: 2 }, keys, picks])
  })

  it('finds them as they were, too, when its user has turned to another device and back', () => {
    const { store, see, press, seen } = away()
    see('3096_test', '1_other')
    press()
    store.openTabs = { functions: 2 }
    select(store, 'KeyA')
    handleSwitchDevice(store, '1_other')
    expect(seen()).toEqual([HomePage.键盘设置页, {}, [], []])
    handleSwitchDevice(store, '3096_test')
    // The tabs are places and come back with the switch. The selected key is work and needs this
    // call, which `see` makes in the other tests.
    resumeWork(store)
    expect(seen()).toEqual([HomePage.键盘设置页, { functions: 2 }, ['KeyA'], []])
  })

  it('is the same one by its cable, and finds what was begun by radio', () => {
    const { store, see, press, seen } = away()
    // With the same model and another `connect`, `isSameDevice` accepts the pages left under
    // `3096_twin` for `3096_test`.
    store.deviceDic['3096_twin'].deviceType.connect = '24g'
    see('3096_twin')
    select(store, 'KeyA')
    press()
    see('3096_test')
    expect(seen()).toEqual([HomePage.键盘设置页, {}, ['KeyA'], []])
  })

  it('leaves alone whoever has gone to another page before it was read', () => {
    const { store, see, press, seen } = away()
    see('3096_test')
    const { KB改键设置: keys } = store.getCurrentDevice()
    const layers = keys.所有改键信息
    select(store, 'KeyA')
    press()
    see()
    // Without these records the keys count as unread, so `resumeWork` returns early and the kept
    // work goes on waiting.
    keys.所有改键信息 = []
    see('3096_test')
    // The open page now differs from the one in `resumed.places`, so `resumeWork` drops the work,
    // and KeyA stays unselected once the keys are read.
    store.currentHomePageIndex = HomePage.更多页
    keys.所有改键信息 = layers
    see('3096_test')
    expect(seen()).toEqual([HomePage.更多页, {}, [], []])
  })
})

test('what is picked for a key begins anew if the key was changed elsewhere meanwhile, and only then', () => {
  const { store } = storeWithKeyboard()
  const show = (does: string) => beginPicks(store, { does }, () => (store.改键_组合键列表_全局 = [does]))
  show('KeyA')
  store.改键_组合键列表_全局 = ['KeyB']
  // `show` makes a new `{ does }` each time, so `beginPicks` has to compare by content. By
  // identity it would start over here and replace KeyB.
  show('KeyA')
  const own = store.改键_组合键列表_全局
  show('KeyC')
  expect([own, store.改键_组合键列表_全局]).toEqual([['KeyB'], ['KeyC']])
})
