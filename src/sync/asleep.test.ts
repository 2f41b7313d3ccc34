/*
 * Runs simulated keyboards and mice, behind a receiver or over Bluetooth, through sleep and
 * waking. Edits made during sleep must stay unsaved without an error and reach the device's own
 * memory once it wakes, while other devices are served without delay. Each test plugs a link in,
 * changes the simulator's sleep state, lets time run with pass, then compares the app's record
 * with the simulator's state. The tests share one store, so each unplugs what it plugged in.
 */
import { beforeAll, beforeEach, describe, expect, it } from 'vitest'
import type { DJ } from '@/device/core/device-state-model'
import { visibilitySubject } from '@/device/core/subjects'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { handleSwitchDevice } from '@/store/connection'
import { removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { 设置改键 } from '@/store/keys/remap'
import {
  messages,
  input,
  newDevice,
  newKeyboard,
  newReceiver,
  pass,
  plugIn,
  ports,
  record,
  startSessions,
  store,
  unplug,
} from './sessions.test-support'

/**
 * Slot of CapsLock in a layer. A slot takes four bytes, so held reads bytes 12 to 15.
 */
const CAPS = 3

beforeAll(startSessions)

const held = ({ state }: SimulatedMagneticKeyboard) => [
  state.settings[commands.SET_DEBOUNCE][1],
  state.layers[0][0].slice(CAPS * 4, CAPS * 4 + 4),
]

/**
 * Takes the first online device of that type, and throws if there is none.
 */
function choose(type: 'keyboard' | 'mouse'): void {
  const isMeant = ([, { isOnline, deviceType }]: [string, DJ]) => isOnline && deviceType.type === type
  const [key] = Object.entries(store.deviceDic).find(isMeant)!
  handleSwitchDevice(store, key)
}

/** Longer than an awake keyboard may refuse an edit before that is given up. */
async function editInItsSleep(): Promise<void> {
  await pass(5)
  // An awake device may have taken the sleeper's place in view by now, and the edits below go to
  // whatever is in view.
  choose('keyboard')
  await pass(3)
  record().其他设置.debounce = 7
  store.当前选中按键_单键 = 'CapsLock'
  store.改键_组合键列表_全局 = ['KeyA']
  设置改键(store)
  await pass(40)
  expect([record().isSleep, messages]).toEqual([true, []])
}

it('a mouse that is chosen in its sleep is shown as it was, and read when it wakes', async () => {
  const receiver = newReceiver()
  await plugIn(receiver)
  const { mouse } = receiver.paired
  const dpi = () => [record().鼠标设置.dpiList.length, record().鼠标设置.currentDpiIndex]
  // With the keyboard in view, the mouse falls asleep unseen, so that choosing it later meets a
  // device that can't answer.
  choose('keyboard')
  mouse.isAwake = false
  await pass(5)
  // Changed in the simulator alone: the record can learn of index 3 only by reading the mouse
  // again.
  mouse.device.state.stages[0][2] = 3
  choose('mouse')
  await pass(10)
  expect(dpi()).toEqual([6, 1])
  mouse.isAwake = true
  await pass(10)
  expect(dpi()).toEqual([6, 3])
  await unplug(receiver)
})

it.each([
  ['mouse', 'keyboard'],
  ['keyboard', 'mouse'],
] as const)(
  'while a %s is read on, a %s that wakes behind its receiver is found, and read first',
  async (one, other) => {
    const receiver = newReceiver()
    const devices = receiver.paired
    for (const { device } of [devices.keyboard, devices.mouse]) removeKeyConfigCache(device.identity.id)
    devices[other].isAwake = false
    ports.plugIn(receiver)
    const isThere = (type: string) => store.getCurrentDeviceList().some(({ deviceType }) => deviceType.type === type)
    const until = async (isSo: () => boolean) => {
      while (!isSo()) await pass(0.1)
    }
    await until(() => isThere(one) && !store.isInitializingDevice)
    devices[other].isAwake = true
    await until(() => isThere(other))
    const reports = () => devices[one].device.log.length
    const before = reports()
    await until(() => !store.isInitializingDevice)
    const meanwhile = reports() - before
    await pass(60)
    // Counts only what came after the other device was done. With 100 reports before, 110 at that
    // point and 200 at the end, meanwhile is 10 and afterwards 90, and 10 is below 90 / 4.
    const afterwards = reports() - before - meanwhile
    await unplug(receiver)
    // What is under way ends first.
    expect(meanwhile).toBeLessThan(afterwards / 4)
  },
)

describe('a keyboard that sleeps gets the edits when it wakes', () => {
  it('behind its receiver', async () => {
    const receiver = newReceiver()
    await plugIn(receiver)
    const { keyboard } = receiver.paired
    keyboard.isAwake = false
    await editInItsSleep()
    keyboard.isAwake = true
    await pass(20)
    // 7 is the debounce, and 4 is the HID code of the letter A.
    expect(held(keyboard.device)).toEqual([7, [0, 4, 0, 0]])
    await unplug(receiver)
  })

  describe('over Bluetooth', () => {
    let link: ReturnType<typeof newDevice<'bluetooth-keyboard'>>
    beforeEach(async () => {
      link = newDevice('bluetooth-keyboard')
      await plugIn(link)
      // Vitest runs a function returned from beforeEach as the cleanup after each test.
      return () => unplug(link)
    })

    it.each([true, false])('and says so: %s', async isTold => {
      link.sleep(true)
      await editInItsSleep()
      link.sleep(false, isTold)
      await pass(20)
      expect(held(link.device)).toEqual([7, [0, 4, 0, 0]])
    })
  })
})

const sleepers = [
  ['receiver', 'keyboard'],
  ['receiver', 'mouse'],
  ['bluetooth-keyboard', 'keyboard'],
] as const

it.each(sleepers)('a hidden window is no reason for an edit to wait: %s, %s', async (name, type) => {
  const link = newDevice(name)
  await plugIn(link)
  choose(type)
  visibilitySubject.next(false)
  const device = record()
  // Hiding the window marks the record as asleep although the device itself still answers, so the
  // edit below must be written all the same.
  expect(device.isSleep).toBe(true)
  device.其他设置.debounce = 7
  await pass(10)
  expect([device.其他设置.debounce, device.session.isUnsaved()]).toEqual([7, false])
  visibilitySubject.next(true)
  await unplug(link)
})

it.each(sleepers)('edits that wait for a sleeper hold up no other device: %s, %s', async (name, type) => {
  const link = newDevice(name)
  await plugIn(link)
  choose(type)
  const sleeper = record()
  const sleep = (on: boolean) => ('paired' in link ? void (link.paired[type].isAwake = !on) : link.sleep(on))
  sleep(true)
  await pass(5)
  sleeper.其他设置.debounce = 7
  const wired = newKeyboard()
  await plugIn(wired)
  const { 其他设置: settings } = store
    .getCurrentDeviceList()
    .find(({ deviceType }) => deviceType.id === wired.identity.id)!
  const taken: number[] = []
  for (let value = 1; value <= 9; value++) {
    // The pauses grow from 0.5 s to 1.54 s, so that the edits fall at different moments of
    // whatever is still being tried for the sleeper.
    await pass(0.37 + value * 0.13)
    settings.debounce = value
    input('click')
    // A tenth of a second is all that an edit gets. One that had to queue behind the sleeper would
    // leave the former value in taken.
    await pass(0.1)
    taken.push(wired.state.settings[commands.SET_DEBOUNCE][1])
  }
  expect(taken).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9])
  // Whoever asks for a reset waits for its end.
  sleeper.恢复默认状态事件 = 'start_开始调用'
  await pass(10)
  expect(messages).toMatchObject([{ type: 'error', message: expect.stringContaining('设备未恢复出厂设置') }])
  sleep(false)
  await pass(20)
  // The reset that failed must not have dropped the edit that was waiting: 7 is still there, and
  // is now saved.
  expect([sleeper.其他设置.debounce, sleeper.session.isUnsaved()]).toEqual([7, false])
  for (const device of [wired, link]) await unplug(device)
})
