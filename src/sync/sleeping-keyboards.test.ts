/*
 * Sets the travel of one key while the keyboard sleeps, behind a receiver and by Bluetooth, and
 * expects the edit to wait until it wakes. Both makers return the same three members, so one test
 * body serves either link.
 */
import { beforeAll, beforeEach, expect, it } from 'vitest'
import { MagnetismOp } from '@/device/families/magnetic-keyboard-commands'
import { removeKeyConfigCache } from '@/store/key-config-cache'
import { 设置按下 } from '@/store/travel'
import { messages, newDevice, newReceiver, pass, plugIn, startSessions, store, unplug } from './sessions.test-support'

const KEYBOARD = 20127
/** Slot of the key below: six to a column. */
const W = 14

const behindReceiver = () => {
  const receiver = newReceiver()
  const { keyboard } = receiver.paired
  return { plugged: receiver, keyboard: keyboard.device, sleep: (on: boolean) => void (keyboard.isAwake = !on) }
}

const byBluetooth = () => {
  const wireless = newDevice('bluetooth-keyboard')
  const { device: keyboard } = wireless
  return { plugged: Object.assign(wireless, { log: [] }), keyboard, sleep: (on: boolean) => wireless.sleep(on) }
}

beforeAll(startSessions)
beforeEach(() => removeKeyConfigCache(KEYBOARD))

it.each([
  ['behind a receiver', behindReceiver],
  ['by Bluetooth', byBluetooth],
])('what is set on a keyboard %s while it sleeps is on it when it wakes', async (_, make) => {
  const { plugged, keyboard, sleep } = make()
  await plugIn(plugged)
  const { deviceType, edits } = store.getCurrentDeviceList().find(device => device.deviceType.id === KEYBOARD)!
  // Each key takes two bytes, so W is read at 28. The value is in hundredths: 1.2 arrives as 120.
  const travel = () => keyboard.state.magnetism[0][MagnetismOp.触发行程][W * 2]
  sleep(true)
  store.setCurrentDeviceIdAddr(deviceType.id, deviceType.devAddr)
  store.当前选中按键_单键 = 'KeyW'
  store.当前选中按键_多键 = ['KeyW']
  设置按下(store, 1.2)
  await pass(120)
  // Two minutes are not enough to drop the edit or to count it as written: the keyboard has its
  // old 200, and holdsChanges stays true.
  expect([travel(), edits.holdsChanges]).toEqual([200, true])
  sleep(false)
  await pass(5)
  expect([travel(), edits.holdsChanges, messages]).toEqual([120, false, []])
  await unplug(plugged)
})
