/*
 * Connects one simulated device in two ways at once, by cable and through a receiver, and checks
 * which edits win when both have some. Both ways end in the same simulated memory, but the app
 * lists them as separate devices, told apart by how they connect. A test typically makes edits
 * while the radio sleeps, makes others by cable, pulls the cable and wakes the radio. What the
 * memory holds then shows which waiting edits were written and which gave way.
 */
import { beforeAll, expect, it } from 'vitest'
import { sessionKeyOf } from '@/device/core/device-descriptor'
import { KeyCode } from '@/device/core/special-key-code'
import { paired, SimulatedReceiver } from '@/simulator/devices/receiver'
import { plainReceiver } from '@/simulator/devices/simulated-receivers'
import { handleSwitchDevice } from '@/store/connection'
import { selectButton, 恢复改键_鼠标, 设置改键_鼠标 } from '@/store/mouse/mouse-remap'
import { removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { 设置改键 } from '@/store/keys/remap'
import { 设置按下 } from '@/store/keys/travel'
import { select } from '@/store/store.test-support'
import { changesBetween, memoryOf } from './device-memory.test-support'
import {
  newDevice,
  newKeyboard,
  pass,
  plugIn,
  ports,
  record,
  startSessions,
  store,
  unplug,
} from './sessions.test-support'

beforeAll(startSessions)

/**
 * Brings the cable or the radio entry of the device into view. It throws if that entry isn't
 * listed, so the link must be plugged in first.
 */
async function choose(way: 'usb' | '24g'): Promise<void> {
  const { deviceType } = store.getCurrentDeviceList().find(device => device.deviceType.connect === way)!
  handleSwitchDevice(store, sessionKeyOf(deviceType))
  await pass()
}

/**
 * Gives both kinds the same handles, so that one test body serves them. setKey edits whatever
 * device is in view, while held reads the simulator's memory directly: the codes of the first and
 * the second key, in that order.
 */
const devices = {
  keyboard() {
    const device = newKeyboard()
    // W is in slot 14 and S in slot 15, with the code in the second of four bytes, so these are
    // bytes 57 and 61.
    const held = () => [14, 15].map(slot => device.state.layers[0][0][slot * 4 + 1])
    const setKey = (key: 'first' | 'second', letter: string) => {
      store.当前选中按键_单键 = key === 'first' ? 'KeyW' : 'KeyS'
      store.改键_组合键列表_全局 = [letter]
      设置改键(store)
    }
    return { device, held, setKey }
  },
  mouse() {
    const device = newDevice('mouse-ch585')
    const held = () => [4, 3].map(slot => device.state.buttons[0][slot * 4 + 1])
    const setKey = (key: 'first' | 'second', letter: string) => {
      store.state_鼠标改键.当前选择的鼠标按键 = key === 'first' ? KeyCode.Back : KeyCode.Forward
      store.改键_组合键列表_全局 = [letter]
      设置改键_鼠标(store, '组合键')
    }
    return { device, held, setKey }
  },
}

it.each([1, 6])('a keyboard opens by its cable within 3 s, %i s after its radio began to be read', async seconds => {
  removeKeyConfigCache(3096)
  const device = newKeyboard()
  const radio = paired(device)
  const receiver = new SimulatedReceiver(plainReceiver, { keyboard: radio })
  ports.plugIn(receiver)
  await pass(seconds)
  ports.plugIn(device)
  // The radio falls silent 0.3 s after the cable went in, so that any reading still going on there
  // gets no more answers.
  setTimeout(() => (radio.isAwake = false), 300)
  await pass(3)
  const byCable = store.getCurrentDeviceList().find(({ deviceType }) => deviceType.connect === 'usb')
  // Optional, so that a missing cable entry fails in the comparison at the end, after both links
  // are unplugged.
  const found = [byCable?.session.isTold(), byCable?.KB改键设置.所有改键信息.length]
  await unplug(device)
  await unplug(receiver)
  expect(found).toEqual([true, 1])
})

it.each(['keyboard', 'mouse'] as const)(
  'what is set by cable counts more than what a sleeping %s was to get by radio, and takes nothing else from it',
  async name => {
    const { device, held, setKey } = devices[name]()
    const radio = paired(device)
    const receiver = new SimulatedReceiver(plainReceiver, { [name]: radio })
    await plugIn(receiver)
    await choose('24g')
    radio.isAwake = false
    await pass(15)
    record().其他设置.debounce = 5
    record().其他设置.sleepTime = { ...record().其他设置.sleepTime, time_24: 300 }
    setKey('first', 'KeyA')
    setKey('second', 'KeyA')
    await pass()

    await plugIn(device)
    await choose('usb')
    // Only the debounce and the first key are set by cable. The sleep time and the second key must
    // still wait for the radio.
    record().其他设置.debounce = 8
    setKey('first', 'KeyB')
    await pass()
    await unplug(device)
    radio.isAwake = true
    await pass(60)
    const { deviceType, 其他设置: general } = record()
    // By now the radio entry is in view. The codes 5 and 4 are B, which was set by cable, and A,
    // which had waited.
    const found = [deviceType.connect, general.debounce, general.sleepTime.time_24, held()]
    await unplug(receiver)
    expect(found).toEqual(['24g', 8, 300, [5, 4]])
  },
)

it.each(['keyboard', 'mouse'] as const)(
  'what waits for a sleeping %s is still written after somebody has looked at it by cable',
  async name => {
    const { device, held, setKey } = devices[name]()
    const radio = paired(device)
    const receiver = new SimulatedReceiver(plainReceiver, { [name]: radio })
    await plugIn(receiver)
    await choose('24g')
    radio.isAwake = false
    await pass(15)
    setKey('first', 'KeyA')
    await pass()
    await plugIn(device)
    for (const way of ['usb', '24g', 'usb'] as const) await choose(way)
    // An edit of another setting by cable must not cancel the key that waits for the radio.
    record().其他设置.debounce = 8
    await pass()
    await unplug(device)
    radio.isAwake = true
    await pass(60)
    await unplug(receiver)
    expect(held()[0]).toBe(4)
  },
)

it.each([0.3, 4, 9, 14])(
  'a keyboard that is plugged in %f s after it was first seen by radio, and still answers there, takes a travel for W A S D alone',
  async moment => {
    removeKeyConfigCache(3096)
    const device = newKeyboard()
    const radio = paired(device)
    const receiver = new SimulatedReceiver(plainReceiver, { keyboard: radio })
    ports.plugIn(receiver)
    await pass(1 + moment)
    // For one more second the keyboard answers both ways, so the two readings overlap.
    setTimeout(() => (radio.isAwake = false), 1000)
    await plugIn(device)
    await choose('usb')
    const before = memoryOf(device)
    select(store, 'KeyW', 'KeyA', 'KeyS', 'KeyD')
    设置按下(store, 1.2)
    await pass(10)
    // Compares the whole memory and not just the four keys, so that a stray write anywhere else
    // shows up too.
    const changes = changesBetween(before, memoryOf(device)).map(([place]) => place)
    await unplug(device)
    await unplug(receiver)
    expect(changes.toSorted()).toEqual(['A', 'D', 'S', 'W'].map(letter => `触发行程 Key${letter}`))
  },
)

it('a button that was restored for a sleeping mouse keeps what it gets by cable', async () => {
  const { device, held, setKey } = devices.mouse()
  const radio = paired(device)
  const receiver = new SimulatedReceiver(plainReceiver, { mouse: radio })
  await plugIn(receiver)
  setKey('first', 'KeyA')
  await pass(15)
  radio.isAwake = false
  await pass(15)
  // Done while the mouse sleeps, so the restoring has to wait. On waking it must not undo the B
  // that came by cable in the meantime.
  selectButton(store, { original: KeyCode.Back, index: 0 })
  恢复改键_鼠标(store)
  await pass()
  await plugIn(device)
  await choose('usb')
  setKey('first', 'KeyB')
  await pass()
  await unplug(device)
  radio.isAwake = true
  await pass(60)
  await unplug(receiver)
  expect(held()[0]).toBe(5)
})
