/*
 * Checks when a session may say that its record holds the device's own settings, and that this
 * survives refusals, resets, sleep and late replies. Simulated devices are plugged into the shared
 * ports, and their `fault` decides for each command whether it is refused. `pass` lets time go by,
 * and toldDuring records second by second whether the settings count as told. Tests unplug what
 * they plugged in, because store and ports are shared by them all.
 */
import { beforeAll, beforeEach, expect, it } from 'vitest'
import { sessionKeyOf } from '@/device/core/device-descriptor'
import { ch585MouseCommands as mouseCommands } from '@/device/families/ch585-mouse-commands'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import { readOf } from '@/device/families/reports'
import { paired, SimulatedReceiver } from '@/simulator/devices/receiver'
import { plainReceiver } from '@/simulator/devices/simulated-receivers'
import { handleSwitchDevice } from '@/store/connection'
import { 恢复出厂设置 } from '@/store/factory-reset'
import { removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { 设置按下 } from '@/store/keys/travel'
import { select } from '@/store/store.test-support'
import { stubStorage } from '@/store/storage.test-support'
import { changesBetween, memoryOf } from './device-memory.test-support'
import { randomEdits, randomFrom } from './random-edits.test-support'
import {
  input,
  messages,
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

beforeAll(startSessions)
beforeEach(() => {
  stubStorage()
  messages.length = 0
})

/** Whether the settings counted as told, a second at a time. */
async function toldDuring(seconds: number): Promise<string> {
  // One sign a second, so '---++' means told from the fourth second on. A pattern that ends in +
  // asks only for the last second; one from ^ to $ also rules out falling back.
  let told = ''
  for (let second = 0; second < seconds; second++) {
    await pass(1)
    told += record()?.isOnline && record().session.isTold() ? '+' : '-'
  }
  return told
}

it('a keyboard that refuses everything for a moment after its first answer is asked again until it tells', async () => {
  removeKeyConfigCache(3096)
  const keyboard = newKeyboard()
  keyboard.state.settings[commands.SET_REPORT_RATE] = [readOf(commands.SET_REPORT_RATE), 0, 3]
  let refusesUntil = 0
  // The first question for SET_LEDPARAM is still answered, and starts 5 s of refusals.
  // refusesUntil keeps its value afterwards, so they do not start again.
  keyboard.fault = ([command]) => {
    if (refusesUntil) return performance.now() < refusesUntil ? 'refuse' : undefined
    if (command === readOf(commands.SET_LEDPARAM)) refusesUntil = performance.now() + 5000
    return undefined
  }
  ports.plugIn(keyboard)
  // Each click of an impatient user begins a pass.
  for (let click = 0; click < 50; click++) {
    input('click')
    await pass(0.1)
    expect(record()?.isOnline && record().session.isTold()).toBeFalsy()
  }
  expect(await toldDuring(5)).toMatch(/\+$/)
  expect(record().其他设置.reportRate).toBe(1000)
  await unplug(keyboard)
})

it('a keyboard that refuses everything for seconds once it has said its name need not be plugged in again', async () => {
  const keyboard = newKeyboard()
  keyboard.fault = () => (keyboard.log.length > 2 ? 'refuse' : undefined)
  ports.plugIn(keyboard)
  await pass(5)
  keyboard.fault = () => undefined
  expect(await toldDuring(10)).toMatch(/\+$/)
  expect(messages).toEqual([])
  await unplug(keyboard)
})

it('a setting that a keyboard never tells is given up, and holds up the others for seconds only', async () => {
  const keyboard = newKeyboard()
  keyboard.fault = ([command]) => (command === readOf(commands.SET_DEBOUNCE) ? 'refuse' : undefined)
  ports.plugIn(keyboard)
  // The whole string must match: 8 to 15 seconds of waiting, then told without a break. Of 25
  // signs, 12 minus and 13 plus would do.
  expect(await toldDuring(25)).toMatch(/^-{8,15}\+{10,}$/)
  const asked = keyboard.log.length
  await pass(20)
  // What was given up must not be asked for again on later passes, where each refusal would cost
  // time.
  expect(keyboard.log.slice(asked).some(([command]) => command === readOf(commands.SET_DEBOUNCE))).toBe(false)
  await unplug(keyboard)
})

it('a factory reset makes the settings unknown until they were read, or the keyboard has refused it', async () => {
  const keyboard = newKeyboard()
  await plugIn(keyboard)
  expect(record().session.isTold()).toBe(true)
  恢复出厂设置(store)
  // Checked before any time passes: the settings must be unknown from the moment the reset is
  // asked for, or an edit could be made on values about to vanish.
  expect(record().session.isTold()).toBe(false)
  expect(await toldDuring(12)).toMatch(/\+$/)
  keyboard.factoryReset()
  expect(record().session.isTold()).toBe(false)
  // Unlike the pattern above, this one needs at least one minus, since the keyboard was reset
  // without the application asking.
  expect(await toldDuring(12)).toMatch(/^-+\++$/)
  // A refused reset leaves the settings as they were, so they count again within 3 s.
  keyboard.fault = ([command]) => (command === commands.SET_RESET ? 'refuse' : undefined)
  恢复出厂设置(store)
  expect(record().session.isTold()).toBe(false)
  expect(await toldDuring(3)).toMatch(/\+$/)
  await unplug(keyboard)
})

it('a mouse has told its settings once it has told its options, however much it told before', async () => {
  const mouse = newDevice('mouse-ch585')
  const options = mouse.state.settings[mouseCommands.Set_设置所有参数0]
  // Byte 8 of the options is the chosen profile. It is set to 2 so that the end of the test can
  // tell whether the mouse's own choice was kept.
  options[8] = 2
  let refuses = true
  mouse.fault = ([command]) => (refuses && command === readOf(mouseCommands.Set_设置所有参数0) ? 'refuse' : undefined)
  ports.plugIn(mouse)
  expect(await toldDuring(30)).toMatch(/^-+$/)
  expect([record().isSilent, messages.map(({ message }) => message)]).toEqual([
    true,
    [expect.stringMatching('没有响应')],
  ])
  refuses = false
  expect(await toldDuring(3)).toMatch(/\+$/)
  await pass(5)
  expect(record().isSilent).toBe(false)
  // The record has taken over the mouse's 2, and no other profile was written to the mouse while
  // its options were unknown.
  expect([mouse.state.settings[mouseCommands.Set_设置所有参数0][8], record().KB改键设置.当前按键层]).toEqual([2, 2])
  await unplug(mouse)
})

it.each(['keyboard', 'mouse-ch585'] as const)(
  '%s: a profile that is chosen after a factory reset counts',
  async name => {
    const device = newDevice(name)
    await plugIn(device)
    store.板载 = 1
    await pass(5)
    恢复出厂设置(store)
    await pass(1)
    // The choice goes from 1 to 2 and back to 1, the profile from before the reset. Compared with
    // what was known then, it would look unchanged and never be written.
    store.板载 = 2
    await pass(0.2)
    // The device has forgotten that it was there before.
    store.板载 = 1
    await pass(15)
    expect(record().KB改键设置.显示按键层).toBe(1)
    const { state } = device
    expect('profile' in state ? state.profile : state.settings[mouseCommands.Set_设置所有参数0][8]).toBe(1)
    await unplug(device)
  },
)

it('a keyboard that takes edits by radio while it is read is called silent only once it is', async () => {
  const receiver = newReceiver()
  const { device } = receiver.paired.keyboard
  removeKeyConfigCache(device.identity.id)
  Reflect.deleteProperty(receiver.paired, 'mouse')
  const random = randomFrom(0)
  // The click follows the edit because it begins a pass, so the keyboard is given the edit while
  // it is still being read.
  const edit = () => {
    random.pick(randomEdits(random))()
    input('click')
  }
  ports.plugIn(receiver)
  await pass(10)
  for (let edits = 0; edits < 10; edits++) {
    edit()
    await pass(2)
  }
  await pass(20)
  expect([record().session.isTold(), messages]).toEqual([true, []])
  await unplug(receiver)

  removeKeyConfigCache(device.identity.id)
  ports.plugIn(receiver)
  await pass(10)
  // From here everything is refused, with an edit still to be written. Now the keyboard must be
  // called silent, which the first half rules out for one that is merely busy.
  device.fault = () => 'refuse'
  edit()
  await pass(60)
  expect(record().isSilent).toBe(true)
  await unplug(receiver)
})

it('a mouse that falls asleep before it was read, and is chosen then, keeps its settings when it wakes', async () => {
  const keyboard = newKeyboard()
  await plugIn(keyboard)
  const radio = paired(newDevice('mouse-ch585'))
  const { state, identity } = radio.device
  removeKeyConfigCache(identity.id)
  // 4000 Hz, where mice begin with 1000.
  state.settings[16][15] = 1
  // A copy, because the simulated mouse changes its state in place and would otherwise be compared
  // with itself.
  const before = structuredClone(state)
  const receiver = new SimulatedReceiver(plainReceiver, { mouse: radio })
  ports.plugIn(receiver)
  const mouse = () => store.getCurrentDeviceList().find(({ deviceType }) => deviceType.type === 'mouse')
  // Waits up to 10 s for the mouse to be listed, in steps of 0.1 s, so that it can be put to sleep
  // right after it appears and before it is read.
  for (let tenths = 0; !mouse() && tenths < 100; tenths++) await pass(0.1)
  await pass(0.1)
  radio.isAwake = false
  await pass(1)
  handleSwitchDevice(store, sessionKeyOf(mouse()!.deviceType))
  await pass(10)
  // Taken while the mouse sleeps. Values it never told must not count as edits, or they would be
  // written over its 4000 Hz when it wakes.
  const isUnsaved = record().session.isUnsaved()
  radio.isAwake = true
  await pass(20)
  expect([isUnsaved, state]).toEqual([false, before])
  await unplug(receiver)
  await unplug(keyboard)
})

it('a keyboard that answers each question with its reply to the one before is read, and edited, all the same', async () => {
  removeKeyConfigCache(3096)
  const keyboard = newKeyboard()
  keyboard.isBehind = true
  // Taken before the keyboard is plugged in, so that anything written while it is merely read
  // would show up as a change too.
  const asItCame = memoryOf(keyboard)
  await plugIn(keyboard)
  expect(record().session.isTold()).toBe(true)
  select(store, 'KeyW', 'KeyA', 'KeyS', 'KeyD')
  设置按下(store, 1.2)
  await pass(5)
  const changes = changesBetween(asItCame, memoryOf(keyboard)).map(([place]) => place)
  await unplug(keyboard)
  expect(changes.toSorted()).toEqual(['A', 'D', 'S', 'W'].map(letter => `触发行程 Key${letter}`))
})

it.each([1, 2, 3])('a keyboard opens within 5 s though its cable refuses one report in twenty (%i)', async seed => {
  removeKeyConfigCache(3096)
  const keyboard = newKeyboard()
  const { next } = randomFrom(seed)
  keyboard.fault = () => (next() < 0.05 ? 'refuse' : undefined)
  ports.plugIn(keyboard)
  await pass(5)
  // Kept until the keyboard is unplugged: were the check to fail before that, the keyboard would
  // still be there for the next seed.
  const layers = record().KB改键设置.所有改键信息.length
  await unplug(keyboard)
  expect(layers).toBe(1)
})
