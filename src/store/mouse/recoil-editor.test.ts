/*
 * Checks the recoil table editor together with the drafts that keep unsaved tables, on a real
 * store with made-up mice. Each test starts with one mouse whose gun 3 is chosen; edits then pass
 * through the editor's functions, and the expectations read the editor's byte list, the mouse's
 * record or the remap layer. The later tests let mice leave, return or change their connection, to
 * see which of them a draft goes to.
 */
import { beforeEach, expect, it } from 'vitest'
import { DJ } from '@/device/core/device-state-model'
import { KeyCode } from '@/device/core/special-key-code'
import { RECOIL_BYTES } from '@/device/families/mouse-buttons'
import { AppStore } from '../app-store'
import { resetAllPageState } from '../device-page-state'
import { 恢复出厂设置 } from '../factory-reset'
import { applyPicks } from './mouse-picks'
import { currentLayer, selectButton } from './mouse-remap'
import { inheritRecoilDraft } from './recoil-drafts'
import {
  bulletsOf,
  bytesOf,
  chooseGun,
  discardTable,
  editTable,
  followTable,
  forgetGun,
  resumeTable,
  saveTable,
} from './recoil-editor'

let store: AppStore
/**
 * Looked up on each call, because the tests replace the store and switch the current mouse.
 */
const mouse = () => store.getCurrentDevice().鼠标设置
const shown = () => store.state_鼠标改键.压枪键.当前Ui子弹列表
const bullet = { right: -3, down: 5, delay: 20 }

/** Each is of the same model. */
function plugIn(devAddr: string, connect = 'usb'): void {
  const deviceType = { id: 1, type: 'mouse', devAddr, connect } as DJ['deviceType']
  const device = new DJ({ isOnline: true, name: 'Mouse', deviceType })
  device.KB改键设置.所有改键信息 = [{ profile: 0, sonProfile: 0, configs: [] }]
  // Gun 3 thus starts with [3, 1, 1], and no two guns have equal tables.
  device.鼠标设置.枪械信息 = Array.from({ length: 16 }, (_, index) => ({ index, values: [index, 1, 1] }))
  store.deviceDic[`1_${devAddr}`] = device
  // Runs once the mouse is online in deviceDic, as new arrivals do: it may take the draft of any
  // offline mouse with the same id.
  inheritRecoilDraft(store, device, true)
}

const unplug = (devAddr: string) => void (store.deviceDic[`1_${devAddr}`].isOnline = false)

/** Answers what the editor of that mouse holds. */
function open(devAddr: string): number[] {
  store.setCurrentDeviceIdAddr(1, devAddr)
  // The reset has to come before resumeTable, or it would clear the draft just put back into the
  // editor.
  resetAllPageState(store)
  resumeTable(store)
  return shown()
}

beforeEach(() => {
  store = new AppStore()
  plugIn('first')
  store.state_鼠标改键.当前选择鼠标功能 = '压枪'
  chooseGun(store, 3)
})

it('a table keeps its pulls to the left and up, and shows what is left of a bullet that lost its end', () => {
  expect(bytesOf([bullet])).toEqual([253, 5, 20])
  // Four bytes round up to two bullets; the second has only 129, which reads as 129 - 256 = -127.
  expect(bulletsOf([253, 5, 20, 129])).toEqual([bullet, { right: -127, down: 0, delay: 0 }])
})

it('a table that fills the mouse to its last byte still fits there once it was edited', () => {
  // The cap of 85 bullets gives at most 255 bytes, where rounding up to a whole bullet could pass
  // the limit.
  const full = bulletsOf(Array(RECOIL_BYTES).fill(1))
  expect(bytesOf(full).length).toBeLessThanOrEqual(RECOIL_BYTES)
})

it('a button takes a gun only once its table is saved', () => {
  selectButton(store, { original: KeyCode.Back, index: 0 })
  editTable(store, () => [bullet])
  expect([applyPicks(store), currentLayer(store)!.configs]).toEqual([false, []])
  saveTable(store)
  expect([mouse().枪械信息[3].values, mouse().state_同步枪械信息到设备]).toEqual([
    [253, 5, 20],
    { gunIndex: 3, 事件: 'start_开始调用' },
  ])
  expect([applyPicks(store), currentLayer(store)!.configs]).toMatchObject([true, [{ gunIndex: 3, method: 'normal' }]])
})

it('a gun is chosen no more once its button is restored, unless its table has changes', () => {
  editTable(store, () => [bullet])
  forgetGun(store)
  expect([store.state_鼠标改键.压枪键.压枪键索引, shown()]).toEqual([3, [253, 5, 20]])
  // With [3, 1, 1] back in the editor nothing counts as edited, so forgetGun may set the index to
  // -1, which has no stored table.
  discardTable(store)
  forgetGun(store)
  expect([store.state_鼠标改键.压枪键.压枪键索引, shown()]).toEqual([-1, []])
})

it('the editor follows what is read from the mouse until something is changed in it', () => {
  mouse().枪械信息[3].values = [1, 1, 1]
  followTable(store)
  expect(shown()).toEqual([1, 1, 1])
  editTable(store, () => [bullet])
  mouse().枪械信息[3].values = [2, 2, 2]
  followTable(store)
  expect([shown(), chooseGun(store, 4)]).toEqual([[253, 5, 20], false])
})

it('changes that were not saved are still there when the mouse is back', () => {
  editTable(store, () => [bullet])
  // The draft is the very object the editor held, so it survives only because the reset puts
  // another in its place.
  resetAllPageState(store)
  // The page is still open when its mouse leaves.
  followTable(store)
  expect(shown()).toEqual([])
  resumeTable(store)
  expect([store.state_鼠标改键.压枪键.压枪键索引, shown()]).toEqual([3, [253, 5, 20]])
})

it('each of two mice has its own changes, and those of one that left go to the next that comes', () => {
  plugIn('second')
  editTable(store, () => [bullet])
  expect([open('second'), open('first')]).toEqual([[], [253, 5, 20]])

  unplug('first')
  // The second mouse was there all along and has the same connection, so it may not take the
  // draft.
  expect(open('second')).toEqual([])
  plugIn('first, at another address')
  expect([open('second'), open('first, at another address')]).toEqual([[], [253, 5, 20]])

  open('second')
  恢复出厂设置(store)
  expect(open('first, at another address')).toEqual([253, 5, 20])
})

it('changes go on when the cable of their mouse is pulled out, and when it is put in', () => {
  plugIn('by radio', '24g')
  editTable(store, () => [bullet])
  unplug('first')
  expect(open('by radio')).toEqual([253, 5, 20])
  plugIn('by cable again')
  // Both are online now; only sleep, along with the other kind of connection, lets the draft move.
  store.deviceDic['1_by radio'].isSleep = true
  expect(open('by cable again')).toEqual([253, 5, 20])
})
