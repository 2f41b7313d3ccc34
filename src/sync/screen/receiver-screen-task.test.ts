/*
 * Sets what a page would ask of a receiver's small screen and checks what a simulated receiver was
 * told and shows. Both kinds of receiver get the same picture, to show that each has its own order
 * of pixels. The other tests cover failed jobs, the return of the polling, and a receiver pulled
 * out during an upload.
 */
import { afterEach, beforeAll, expect, it, vi } from 'vitest'
import type { 屏幕设置 } from '@/device/core/device-state-model'
import { receiverCommands as commands } from '@/device/families/receiver-commands'
import { messages, newDevice, pass, plugIn, startSessions, store, unplug } from '../sessions.test-support'

vi.mock('@/device/codec/picture-canvas', () => import('./picture-canvas.test-support'))

type Name = 'receiver-screen' | 'receiver-ch585'

let receiver: ReturnType<typeof newDevice<Name>>
let screen: 屏幕设置

beforeAll(startSessions)
afterEach(() => unplug(receiver))

async function connect(name: Name): Promise<void> {
  receiver = newDevice(name)
  await plugIn(receiver)
  screen = store.getCurrentDeviceList().find(({ deviceType }) => deviceType.type === 'dongle')!.屏幕设置
}

const polls = () => receiver.log.filter(([command]) => command === commands.GET_BOOT_STATE).length

/** Three pixels of a picture that is two wide. */
const lit = { col: [0, 2, 4], row: [0, 3, 4] }

// The box is 2 wide and 3 high. Pixel (4, 3) lies in its second column and second row: by columns
// that is 1 * 3 + 1 = 4, by rows 1 * 2 + 1 = 3.
it.each([
  ['receiver-screen', lit.col],
  ['receiver-ch585', lit.row],
] as const)('a %s gets the pixels of a picture in its own order', async (name, places) => {
  await connect(name)
  const at = (x: number, y: number) => y * screen.屏幕尺寸.w + x
  const picture = JSON.stringify([at(3, 2), at(4, 3), at(3, 4)])
  Object.assign(screen, { needUploadPic: [picture], layer: 2, 写入事件: 'start_开始调用' })
  await pass(3)
  expect(screen).toMatchObject({ 写入事件: 'none_调用结束', state: { progress: 1, errMsg: '' } })
  expect(receiver.screen.shown).toMatchObject({ layer: 2, box: [3, 2, 5, 5] })
  // Red has its bits in the first of a pixel's two bytes, so that one is enough to tell whether
  // the pixel is lit.
  const pixels = receiver.screen.shown!.frames[0].filter((_, i) => i % 2 === 0)
  expect(pixels.flatMap((pixel, place) => (pixel ? place : []))).toEqual(places)
})

it('a receiver takes its clock and its menu, clears its screen, and is asked about its devices again', async () => {
  await connect('receiver-screen')
  screen.screenMenu = { menu: true, time: 7 }
  Object.assign(screen, { 同步时间事件: 'start_开始调用', 写入屏幕播放事件: 'start_开始调用' })
  await pass(3)
  expect(receiver.told[commands.SET_MENU].slice(0, 3)).toEqual([commands.SET_MENU, 1, 7])
  expect(receiver.told[commands.SET_OLEDCLOCK]).toBeDefined()
  receiver.fault = ([command]) => (command === commands.SET_FLASH_ERASE ? 'refuse' : undefined)
  screen.清除屏幕事件 = 'start_开始调用'
  await pass(3)
  expect(screen).toMatchObject({ 清除屏幕事件: 'none_调用结束', state: { errMsg: '清除屏幕失败' } })
  Object.assign(screen, { needUploadPic: [], 写入事件: 'start_开始调用' })
  await pass(3)
  expect(screen).toMatchObject({ 写入事件: 'none_调用结束', state: { errMsg: '图片数据为空' } })
  // Polling stops while jobs are served, so a growing count shows that it was started again, also
  // after jobs that failed.
  const before = polls()
  await pass(10)
  expect(polls()).toBeGreaterThan(before)
})

it('a receiver that is pulled out while it takes a picture has its user send that again, and says no more', async () => {
  await connect('receiver-screen')
  Object.assign(screen, { needUploadPic: ['[]', '[5]'], 写入事件: 'start_开始调用' })
  await pass(0.5)
  expect(screen.写入事件).toBe('ing_调用中')
  await unplug(receiver)
  expect(messages.map(({ message }) => message)).toEqual(['设备已断开，内容未写完，请重新写入'])
})
