/*
 * Puts a simulated keyboard behind a receiver through sleep, lost reports, edits during reading
 * and changes between radio and cable, then compares what the store shows with what the keyboard
 * holds. Each test gets a new receiver, but the store is shared, so the cached key configuration
 * is removed before each test and both devices are unplugged after it. The fault hook drops
 * answers or counts reports, and the log tells which reports went out and in what order.
 */
import { afterEach, beforeAll, beforeEach, expect, it } from 'vitest'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import { magneticKeyboardCommands as commands, MagnetismOp } from '@/device/families/magnetic-keyboard-commands'
import { readOf } from '@/device/families/reports'
import { keyConfigCacheOf, removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { 设置按下 } from '@/store/keys/travel'
import { input, newReceiver, pass, plugIn, ports, startSessions, store, unplug } from './sessions.test-support'

const KEYBOARD = 20127

let receiver: ReturnType<typeof newReceiver>

/**
 * A function, since the receiver is only there once beforeEach has run. Note the turn of meaning:
 * sleep(true) sets isAwake to false.
 */
const behindReceiver = () => {
  const { keyboard } = receiver.paired
  return { keyboard: keyboard.device, sleep: (on: boolean) => void (keyboard.isAwake = !on) }
}

/**
 * The setter gets no device and no key, only the store, so both must be chosen first. The device
 * stays in view and KeyW stays selected afterwards.
 */
function setTravel({ id, devAddr }: DeviceDescriptor, millimetres: number): void {
  store.setCurrentDeviceIdAddr(id, devAddr)
  store.当前选中按键_单键 = 'KeyW'
  store.当前选中按键_多键 = ['KeyW']
  设置按下(store, millimetres)
}

beforeAll(startSessions)
beforeEach(() => {
  removeKeyConfigCache(KEYBOARD)
  receiver = newReceiver()
})

/** Here, since a test that fails may have left the keyboard's cable plugged in, too. */
afterEach(async () => {
  await unplug(receiver.paired.keyboard.device)
  await unplug(receiver)
})

it('a keyboard that falls asleep while it is read shows what it holds once it wakes', async () => {
  const { keyboard, sleep } = behindReceiver()
  let reports = 0
  // Sends the keyboard to sleep at its tenth report, so in the middle of being read. Nothing is
  // returned, so the hook itself spoils no answer.
  keyboard.fault = () => {
    if (++reports === 10) sleep(true)
  }
  await plugIn(receiver)
  sleep(false)
  await pass(60)
  const { light, 其他设置 } = store.getCurrentDeviceList().find(({ deviceType }) => deviceType.id === KEYBOARD)!
  expect([light.lightType, 其他设置.reportRate]).toEqual(['LightWave', 1000])
})

it.each([
  ['the first', commands.SET_LEDPARAM],
  ['another', commands.SET_REPORT_RATE],
])('a keyboard that is out of reach from %s question for its settings on is asked again', async (_, question) => {
  const { keyboard } = behindReceiver()
  ports.plugIn(receiver)
  const find = () => store.getCurrentDeviceList().find(({ deviceType }) => deviceType.id === KEYBOARD)
  while (!find()?.磁轴.所有按键.length) await pass(0.1)
  const { deviceType, light, 其他设置: general, session } = find()!
  setTravel(deviceType, 1.2)
  let isAway = false
  // Once the question has been seen, isAway stays true, so that question and all reports after it
  // are dropped until the hook is replaced below.
  keyboard.fault = ([command]) => {
    isAway ||= command === readOf(question)
    return isAway ? 'drop' : undefined
  }
  while (!isAway) await pass(0.01)
  await pass(30)
  keyboard.fault = () => undefined
  await pass(20)
  // The light and the general settings were taken from the record before the loss, so this also
  // shows that the later answers fill the same objects.
  expect([light.lightType, general.reportRate, session.isTold()]).toEqual(['LightWave', 1000, true])
})

it('a keyboard in view is read before the mouse behind the same receiver', async () => {
  ports.plugIn(receiver)
  const find = (type: string) => store.getCurrentDeviceList().find(({ deviceType }) => deviceType.type === type)
  while (!find('keyboard')) await pass(0.1)
  const { deviceType, session } = find('keyboard')!
  store.setCurrentDeviceIdAddr(deviceType.id, deviceType.devAddr)
  while (!session.isTold()) await pass(0.1)
  // Must be looked at without another pass in between: it is the moment at which the keyboard has
  // just been read that shows the order.
  expect(find('mouse')!.session.isTold()).toBe(false)
  await pass(20)
  expect(find('mouse')!.session.isTold()).toBe(true)
})

it('the first edit waits for no layer that only advanced keys use', async () => {
  const { keyboard } = behindReceiver()
  const travels = keyboard.state.magnetism[0][MagnetismOp.触发行程]
  ports.plugIn(receiver)
  const find = () => store.getCurrentDeviceList().find(({ deviceType }) => deviceType.id === KEYBOARD)
  while (!find()?.磁轴.所有按键.length) await pass(0.1)
  const { deviceType } = find()!
  setTravel(deviceType, 1.2)
  // The keyboard holds travels in hundredths of a millimetre, so 1.2 arrives as 120.
  while (!travels.includes(120)) await pass(0.1)
  // Only layer 0 is in the cache when the edit arrives, so the edit did not wait for the others.
  expect(keyConfigCacheOf(deviceType).configs.map(({ sonProfile }) => sonProfile)).toEqual([0])
})

it('whatever is set or chosen waits for one answer at most while settings or layers are read, or the edit before is read back', async () => {
  const { keyboard } = behindReceiver()
  const travels = keyboard.state.magnetism[0][MagnetismOp.触发行程]
  const find = () => store.getCurrentDeviceList().find(({ deviceType }) => deviceType.id === KEYBOARD)!
  const { SET_DEBOUNCE, SET_KEYMATRIX, SET_MULTI_MAGNETISM, SET_PROFILE, SET_REPORT_RATE } = commands
  /** Which reports go out from the next question of a kind until what is asked for then is done. */
  const reportsUntil = async (isDone: () => boolean, act: () => void, question: number = SET_KEYMATRIX) => {
    // Emptied twice. Without the first time, an old question at the end of the log would end the
    // wait at once; the second time takes the awaited question itself out of the result.
    keyboard.log.length = 0
    while (keyboard.log.at(-1)?.[0] !== readOf(question)) await pass(0.01)
    keyboard.log.length = 0
    act()
    while (!isDone()) await pass(0.01)
    return keyboard.log.map(([command]) => command)
  }
  // The act is followed by a click event, as when a person makes the choice with the mouse.
  const clicked = (act: () => void) => () => {
    act()
    input('click')
  }
  const reportsUntilSet = (millimetres: number, question: number) => {
    const set = clicked(() => setTravel(find().deviceType, millimetres))
    return reportsUntil(() => travels.includes(millimetres * 100), set, question)
  }
  const saved = async () => {
    while (find().session.isUnsaved()) await pass(0.1)
  }
  ports.plugIn(receiver)
  // The wait ends when the keyboard holds the travel, so a single report can only be the write
  // itself. The three travels differ, since a value that is already there would end the wait
  // before anything was sent.
  expect(await reportsUntilSet(1, SET_DEBOUNCE)).toHaveLength(1)
  while (!find().session.isTold()) await pass(0.1)
  expect(await reportsUntilSet(1.2, SET_KEYMATRIX)).toHaveLength(1)
  expect(await reportsUntilSet(1.5, SET_MULTI_MAGNETISM)).toHaveLength(1)

  // Lets the edit before come to its end, so that its reports are not counted with the next one.
  await saved()
  const rate = () => keyboard.state.settings[SET_REPORT_RATE].join()
  const before = rate()
  const setRate = clicked(() => (find().其他设置.reportRate = 500))
  expect(await reportsUntil(() => rate() !== before, setRate)).toEqual([SET_REPORT_RATE])

  await saved()
  const reportsUntilUsed = (profile: number) =>
    reportsUntil(
      () => keyboard.state.profile === profile,
      clicked(() => (store.板载 = profile)),
    )
  expect(await reportsUntilUsed(1)).toEqual([SET_PROFILE])
  // Profile 1 is still being read.
  expect(await reportsUntilUsed(2)).toEqual([SET_PROFILE])
  while (keyConfigCacheOf(find().deviceType).磁轴.length < 2) await pass(0.1)
  const isFollowed = () => find().KB改键设置.当前按键层 === 0
  // This time the change starts on the keyboard, so the one report expected is the question for
  // the profile and not a write.
  expect(await reportsUntil(isFollowed, () => keyboard.switchProfile(0))).toEqual([readOf(SET_PROFILE)])
})

it('a keyboard that was set by cable shows it when it goes on by radio, and gets nothing by that', async () => {
  await plugIn(receiver)
  const { keyboard } = receiver.paired
  const recordOf = (connect: string) =>
    store.getCurrentDeviceList().find(({ deviceType }) => deviceType.connect === connect)!
  // The keyboard is out of reach by radio while its cable is in. The log is emptied after
  // unplugging, so it then holds only what goes out by radio.
  const useCable = async (work: () => void) => {
    keyboard.isAwake = false
    await plugIn(keyboard.device)
    work()
    await pass(5)
    await unplug(keyboard.device)
    keyboard.device.log.length = 0
    keyboard.isAwake = true
    await pass(60)
  }
  await useCable(() => {})
  expect(keyboard.device.log.filter(([command]) => command < 128)).toEqual([])
  // The record for the cable exists only while it is plugged in, so it is looked up inside the
  // work and not before.
  await useCable(() => setTravel(recordOf('usb').deviceType, 1.2))
  const { 行程设置 } = recordOf('24g').磁轴.所有按键.find(({ 按键 }) => 按键 === 'KeyW')!
  expect(行程设置).toMatchObject({ 行程按下: 1.2 })
})

it('what was set by cable on a profile out of view is shown by radio too', async () => {
  await plugIn(receiver)
  const { keyboard } = receiver.paired
  const wireless = store.getCurrentDeviceList().find(({ deviceType }) => deviceType.id === KEYBOARD)!
  const turnTo = async ({ deviceType }: typeof wireless, profile: number) => {
    store.setCurrentDeviceIdAddr(deviceType.id, deviceType.devAddr)
    store.板载 = profile
    await pass(30)
  }
  // Both profiles are first read by radio, so the radio record already knows profile 1 with its
  // old travel. Profile 0 comes last and stays in view.
  for (const profile of [1, 0]) await turnTo(wireless, profile)
  keyboard.isAwake = false
  await plugIn(keyboard.device)
  const wired = store.getCurrentDeviceList().find(({ deviceType }) => deviceType.connect === 'usb')!
  await turnTo(wired, 1)
  setTravel(wired.deviceType, 1.2)
  await pass(5)
  // Turns back before the cable is pulled, so that the changed profile is out of view when the
  // radio takes over.
  await turnTo(wired, 0)
  await unplug(keyboard.device)
  keyboard.isAwake = true
  await pass(60)
  await turnTo(wireless, 1)
  const { 行程设置 } = wireless.磁轴.所有按键.find(({ 按键 }) => 按键 === 'KeyW')!
  expect(行程设置).toMatchObject({ 行程按下: 1.2 })
})
