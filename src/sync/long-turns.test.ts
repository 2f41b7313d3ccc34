/*
 * Checks who has to wait while a device takes an animation for its screen, which can last minutes.
 * Each test slows a device down, starts an animation through its record, changes the debounce time
 * as a small everyday edit, and asks `isUnsaved` whose edit is still waiting. Setting the delay
 * back to 0 or unplugging the device ends the wait.
 */
import { beforeAll, beforeEach, expect, it, onTestFinished, vi } from 'vitest'
import type { DJ } from '@/device/core/device-state-model'
import type { SimulatedDevice } from '@/simulator/devices/simulated-device'
import { type SimulatedDeviceName } from '@/simulator/devices/simulated-devices'
import { 恢复出厂设置 } from '@/store/factory-reset'
import { messages, newDevice, pass, plugIn, startSessions, store, unplug } from './sessions.test-support'

vi.mock('@/device/codec/picture-canvas', () => import('./screen/picture-canvas.test-support'))

beforeAll(startSessions)
// Emptied in place, because the array is shared with the module that fills it.
beforeEach(() => void (messages.length = 0))

/** Answers the device, and the records that it has brought. */
async function connect<Name extends SimulatedDeviceName>(name: Name) {
  // One device can bring several records, as a receiver does for its screen and its mouse, so the
  // new ones are found by comparison with those from before.
  const before = Object.values(store.deviceDic)
  const device = newDevice(name)
  await plugIn(device as SimulatedDevice)
  // Registered at once, so that the device is unplugged even if an expectation fails later.
  onTestFinished(() => unplug(device as SimulatedDevice))
  return { device, records: store.getCurrentDeviceList().filter(record => !before.includes(record)) }
}

/** Two frames, each as large as the screen: some minutes by a slow link. */
function sendAnimation({ 屏幕设置: screen }: DJ): void {
  const { w, h } = screen.屏幕尺寸
  // The last pixel has the number w * h - 1, so a screen of 4 by 2 gives "[0,7]".
  const frame = JSON.stringify([0, w * h - 1])
  Object.assign(screen, { needUploadPic: [frame, frame], 写入事件: 'start_开始调用' })
}

const set = ({ 其他设置 }: DJ, debounce: number) => void (其他设置.debounce = debounce)

it('a device that takes pictures holds up its like, and nobody else', async () => {
  const {
    device: keyboard,
    records: [writing],
  } = await connect('keyboard-screen')
  const {
    records: [twin],
  } = await connect('keyboard-screen')
  const {
    records: [mouse],
  } = await connect('mouse-ch585')
  keyboard.delay = 20
  sendAnimation(writing)
  await pass(2)
  for (const record of [writing, twin, mouse]) set(record, 9)
  await pass(2)
  const unsaved = () => [writing, twin, mouse].map(record => record.session.isUnsaved())
  // The twin waits along with the device that is writing, while the mouse has saved its edit
  // within the two seconds.
  expect([writing.屏幕设置.写入事件, ...unsaved()]).toEqual(['ing_调用中', true, true, false])

  keyboard.delay = 0
  await pass(60)
  expect([writing.屏幕设置.写入事件, ...unsaved()]).toEqual(['none_调用结束', false, false, false])
})

it('what is behind a receiver waits for the pictures of its screen, and no longer than the receiver is there', async () => {
  const { device: receiver, records } = await connect('receiver-screen')
  const [screen, mouse] = ['dongle', 'mouse'].map(kind => records.find(({ deviceType }) => deviceType.type === kind)!)
  const {
    records: [keyboard],
  } = await connect('keyboard')
  receiver.delay = 20
  sendAnimation(screen)
  await pass(2)
  for (const record of [mouse, keyboard]) set(record, 9)
  await pass(2)
  expect([mouse, keyboard].map(record => record.session.isUnsaved())).toEqual([true, false])

  // Pulled out in mid-transfer: the event must end all the same, or the page would wait for
  // pictures that nobody takes.
  await unplug(receiver as SimulatedDevice)
  expect(screen.屏幕设置.写入事件).toBe('none_调用结束')
  set(keyboard, 5)
  await pass()
  expect(keyboard.session.isUnsaved()).toBe(false)
})

it('a device that is reset while it takes pictures has both in the end', async () => {
  const { device, records } = await connect('keyboard-screen')
  const [keyboard] = records
  // Saved before the reset, so that the debounce of 1 at the end can only come from the reset.
  set(keyboard, 9)
  await pass()
  device.delay = 20
  sendAnimation(keyboard)
  await pass(2)
  恢复出厂设置(store)
  device.delay = 0
  await pass(60)
  expect(keyboard).toMatchObject({ 恢复默认状态事件: 'none_调用结束', 屏幕设置: { 写入事件: 'none_调用结束' } })
  // Both frames must arrive although the reset came between them.
  expect([device.screen.shown?.frames.length, keyboard.其他设置.debounce]).toEqual([2, 1])
})
