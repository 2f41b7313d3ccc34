/*
 * Runs the travel setters and the page's handlers on a store with one keyboard, then reads the
 * outcome from the key settings, the page state or the edits queued for the device. The page state
 * is input as well as output: its dead zone limits release travels, and its distances fill in
 * rapid trigger. Order therefore counts, and a test that needs a key's own values on the page
 * syncs again after selecting it.
 */
import { describe, expect, test } from 'vitest'
import type { CatalogOptions } from '@/device/core/catalog-types'
import type { TravelRecord } from '@/device/core/magnetic-types'
import type { AppStore } from '../app-store'
import { defaultSetting, magneticSettingOf } from './key-layers'
import { 保存轴体设置 } from './switch-choice'
import { select, storeWithKeyboard, takeEdits } from '../store.test-support'
import {
  getIsTravelAndDeadZoneDisabled,
  travelPrecision,
  travelRanges,
  保存死区设置,
  同步磁轴设置页面数据,
  设置RT,
  设置rt按下,
  设置抬起,
  设置按下,
  设置死区,
  设置顶部死区,
  选中按键行程最大值,
} from './travel'
import { changePress, changeRtPress, setIs全程连续快速触发RT, setSeparateRelease } from './travel-page'

function openPage(other?: CatalogOptions, firmware?: number) {
  const { store, device } = storeWithKeyboard(other, firmware)
  同步磁轴设置页面数据(store)
  // Looks the setting up at each call, since turning an advanced key plain builds a new one. The
  // cast holds for plain keys only.
  const travelOf = (code: string) => magneticSettingOf(device, code)!.行程设置 as TravelRecord
  return { store, device, travelOf, settingOf: (code: string) => magneticSettingOf(device, code)! }
}

/**
 * The coarser of model and device step wins, so 1.23456 becomes 12 steps of 0.1, which is 1.2.
 */
const coarse: CatalogOptions = { travelSetting: { travel: { step: 0.1 } } }

describe('a travel value', () => {
  type Case = [string, (store: AppStore) => void, Partial<TravelRecord>, CatalogOptions?]
  // Full travel is 3.3 here. 设置按下 clamps to all of it, while 设置抬起 first takes off the page's dead
  // zone: 3.3 - 0.3 = 3.
  test.each<Case>([
    ['is rounded to the model’s step', store => 设置按下(store, 1.23456), { 行程按下: 1.2 }, coarse],
    ['stays above the shortest travel', store => 设置按下(store, 0), { 行程按下: 0.1 }],
    ['stays within the full travel', store => 设置按下(store, 9), { 行程按下: 3.3 }],
    ['leaves room for the dead zone on release', store => 设置抬起(store, 5), { 行程抬起: 3 }],
    ['limits the bottom dead zone', store => 设置死区(store, 5), { 死区: 1 }],
    ['limits the top dead zone', store => 设置顶部死区(store, -1), { 顶部死区: 0 }],
    ['that is no number is ignored', store => 设置死区(store, NaN), { 死区: 0.3, 行程按下: 2, 行程抬起: 2.8 }],
  ])('%s', (_, change, expected, other) => {
    const { store, travelOf } = openPage(other)
    select(store, 'KeyW')
    change(store)
    expect(travelOf('KeyW')).toMatchObject(expected)
    // KeyA is not selected, so it has to keep the defaults whatever KeyW gets.
    expect(travelOf('KeyA')).toMatchObject({ 行程按下: 2, 行程抬起: 2.8, 死区: 0.3, 顶部死区: 0.3 })
  })

  test('goes to every selected key in one edit, however often a drag repeats it', () => {
    const { store, device, travelOf } = openPage()
    select(store, 'KeyW', 'KeyA')
    for (const value of [1.9, 1.5, 1.2]) 设置按下(store, value)
    expect(['KeyA', 'KeyW', 'CapsLock'].map(code => travelOf(code).行程按下)).toEqual([1.2, 1.2, 2])
    expect(takeEdits(device)).toEqual(['磁轴修改 KeyA KeyW'])
  })

  test('makes an advanced key plain and leaves its switch', () => {
    const { store, device, settingOf } = openPage()
    const tgl = { type: 'TGL' as const, 改键: {} as never, 类型: '长按' as const }
    device.磁轴.所有按键[1] = { ...defaultSetting(device, 'KeyW'), 轴体: '磁玉', 行程设置: tgl }
    select(store, 'KeyW')
    expect(getIsTravelAndDeadZoneDisabled(store)).toBe(true)
    // With no plain key selected, setTravel replaces the setting by a default one, puts 0.5 over
    // its dead zone and carries the switch over.
    设置死区(store, 0.5)
    expect(settingOf('KeyW')).toMatchObject({
      轴体: '磁玉',
      行程设置: { type: '行程设置', 死区: 0.5, 顶部死区: 0.3, 行程按下: 2, 行程抬起: 2.8 },
    })
  })
})

describe('rapid trigger', () => {
  test('is switched on with the page’s distances, by a distance too, and keeps them when switched off', () => {
    const { store, settingOf } = openPage()
    select(store, 'KeyW')
    设置RT(store, true)
    expect(settingOf('KeyW')).toMatchObject({ RT: true, rt按下: 0.3, rt抬起: 0.3 })
    设置RT(store, false)
    // Setting a distance turns rapid trigger on by itself, which is why it is switched off again
    // below. Switching off writes the flag alone, so 0.46 and 0.3 stay.
    设置rt按下(store, 0.456)
    设置RT(store, false)
    expect(settingOf('KeyW')).toMatchObject({ RT: false, rt按下: 0.46, rt抬起: 0.3 })
  })

  test('of a key that never had it starts with a distance at which the key can rest', () => {
    const { store, settingOf } = openPage()
    select(store, 'KeyW')
    // The key carries 0 for both distances. Syncing shows 0.3 in their place, and switching on
    // writes what the page shows.
    同步磁轴设置页面数据(store)
    setIs全程连续快速触发RT(store, true)
    expect(settingOf('KeyW')).toMatchObject({ RT: true, rt按下: 0.3, rt抬起: 0.3 })
  })

  test('comes with both distances to a key that joins one whose distances differ', () => {
    const { store, settingOf } = openPage()
    Object.assign(settingOf('KeyA'), { RT: true, rt按下: 0.2, rt抬起: 0.6 })
    select(store, 'KeyW', 'KeyA')
    同步磁轴设置页面数据(store)
    // The page shows KeyA, selected last, whose 0.2 and 0.6 differ, so the release distance
    // doesn't follow the press. KeyW has no release distance yet and takes the page's 0.6.
    changeRtPress(store, 0.4)
    for (const code of ['KeyA', 'KeyW']) expect(settingOf(code)).toMatchObject({ RT: true, rt按下: 0.4, rt抬起: 0.6 })
  })
})

test('an advanced key shows its rapid trigger, leaves it and gets it like any other', () => {
  const { store, settingOf } = openPage()
  Object.assign(settingOf('KeyW'), { RT: true, rt按下: 0.2, rt抬起: 0.6 })
  const stroke = { type: 'DKS' as const, 触发点行程: 0.7, 修改按键: [] }
  for (const code of ['KeyW', 'Enter']) settingOf(code).行程设置 = stroke
  // Without a plain key in the selection, the page falls back to the last selected one, here an
  // advanced key.
  select(store, 'KeyW')
  同步磁轴设置页面数据(store)
  expect(store.state_行程设置).toMatchObject({ RT开启: true, RT按下_当前值: 0.2, RT抬起_当前值: 0.6 })
  setIs全程连续快速触发RT(store, false)
  expect(settingOf('KeyW').RT).toBe(false)
  select(store, 'KeyW', 'KeyA', 'Enter')
  setIs全程连续快速触发RT(store, true)
  changeRtPress(store, 0.4)
  for (const code of ['KeyW', 'KeyA', 'Enter']) expect(settingOf(code)).toMatchObject({ RT: true, rt按下: 0.4 })
  // Rapid trigger edits bypass setTravel, so they never turn an advanced key plain.
  expect(settingOf('Enter').行程设置).toEqual(stroke)
})

describe('both dead zones', () => {
  test('are saved together, and only travels that reach into the bottom one are shortened', () => {
    const { store, device, travelOf } = openPage()
    select(store, 'KeyW')
    设置按下(store, 0.5)
    select(store, 'KeyW', 'KeyA')
    设置抬起(store, 3)
    // Empties the list, so that the check below sees just the one write of the save.
    takeEdits(device)
    // The new edge is 3.3 - 0.8 = 2.5. Both release travels of 3 are cut to it, while presses of
    // 0.5 and 2 lie above it and stay.
    保存死区设置(store, 0.8, 0.1)
    expect(travelOf('KeyW')).toMatchObject({ 死区: 0.8, 顶部死区: 0.1, 行程按下: 0.5, 行程抬起: 2.5 })
    expect(travelOf('KeyA')).toMatchObject({ 死区: 0.8, 顶部死区: 0.1, 行程按下: 2, 行程抬起: 2.5 })
    expect(takeEdits(device)).toEqual(['磁轴修改 KeyA KeyW'])
    expect(store.state_行程设置).toMatchObject({ 死区: 0.8, topDeadZone: 0.1, 按下行程: 2 })
  })

  test('shrink to the bottom one on firmware without a top one, where it may fill the whole stroke', () => {
    const { store, travelOf } = openPage({}, 0x2ff)
    select(store, 'KeyW')
    保存死区设置(store, 0.8, 0.1)
    expect(travelOf('KeyW')).toMatchObject({ 死区: 0.8, 顶部死区: 0.3 })
    // Full travel is 4 on this firmware, so nothing is left above the dead zone and both travels
    // stop at the minimum of 0.1. The page's own limit is then 0.1 too, which holds back the press
    // of 2 below.
    保存死区设置(store, 4, 0.1)
    expect(travelOf('KeyW')).toMatchObject({ 死区: 4, 行程按下: 0.1, 行程抬起: 0.1 })
    changePress(store, 2)
    expect(travelOf('KeyW')).toMatchObject({ 行程按下: 0.1, 行程抬起: 0.1 })
  })
})

describe('the travel page', () => {
  test('shows the plain key selected last', () => {
    const { store, settingOf } = openPage()
    settingOf('Enter').行程设置 = { type: 'DKS', 触发点行程: 0.7, 修改按键: [] }
    select(store, 'KeyA')
    设置按下(store, 1)
    // Enter is selected last but has no plain travel, so the page shows KeyA. Its 1 and 2.8
    // differ, which sets the release apart.
    select(store, 'KeyW', 'KeyA', 'Enter')
    同步磁轴设置页面数据(store)
    expect(store.state_行程设置).toMatchObject({ 按下行程: 1, 抬起键程: 2.8, is单独设置按下抬起行程_非RT: true })
  })

  test('moves the release point with the actuation point until they are set apart', () => {
    const { store, travelOf } = openPage()
    select(store, 'KeyW')
    setSeparateRelease(store, false)
    // The page's limit leaves room for the dead zone, unlike 设置按下: 3.2 becomes 3, and the release
    // follows.
    changePress(store, 3.2)
    expect(travelOf('KeyW')).toMatchObject({ 行程按下: 3, 行程抬起: 3 })
    setSeparateRelease(store, true)
    changePress(store, 1)
    expect(travelOf('KeyW')).toMatchObject({ 行程按下: 1, 行程抬起: 3 })
  })
})

// A precision that the device tells outranks the firmware's step. Firmware below 0x300 also brings
// the longer full travel.
test.each([
  { firmware: 0x2ff, precision: undefined, step: 0.1, decimals: 1, full: 4 },
  { firmware: 0x300, precision: undefined, step: 0.01, decimals: 2, full: 3.3 },
  { firmware: 0x500, precision: '0.005mm' as const, step: 0.005, decimals: 3, full: 3.3 },
  { firmware: 0x300, precision: '0.001mm' as const, step: 0.001, decimals: 3, full: 3.3 },
])('firmware $firmware with $precision switches tells $step mm apart', ({ firmware, precision, ...expected }) => {
  const { store, device } = openPage({}, firmware)
  // Set after the page was opened: ranges are worked out at each request, so a late unit still
  // counts.
  device.磁轴.precision = precision
  同步磁轴设置页面数据(store)
  const full = 选中按键行程最大值(store)
  expect({ step: travelRanges(store).travel.step, decimals: travelPrecision(store), full }).toEqual(expected)
})

test('only a switch that fits the keyboard can be chosen for its keys', () => {
  const { store, device, settingOf } = openPage({ supportedSwitchTypes: ['高特', '磁玉'] })
  select(store, 'KeyW')
  store.轴体设置_当前选中轴体 = '天王'
  保存轴体设置(store)
  // An unsupported switch returns before any edit begins, so nothing is queued.
  expect(takeEdits(device)).toEqual([])
  store.轴体设置_当前选中轴体 = '磁玉'
  保存轴体设置(store)
  expect([settingOf('KeyW').轴体, settingOf('KeyA').轴体]).toEqual(['磁玉', '高特'])
})
