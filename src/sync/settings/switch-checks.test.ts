/*
 * Drives a simulated magnetic keyboard through the travel test and the calibration, from the
 * record's fields to the keyboard's own settings and back. Each test edits the record or handles
 * the keyboard, lets `pass` run the synchronisation, and then compares both sides. A new keyboard
 * is plugged in before every test and unplugged after it. The lists of messages and departures are
 * shared, so tests that compare them empty them first.
 */
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { isHostLightingHeld } from '@/device/core/host-lighting'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { stubStorage } from '@/store/storage.test-support'
import {
  departures,
  messages,
  newKeyboard,
  pass,
  plugIn,
  record,
  startSessions,
  store,
  unplug,
} from '../sessions.test-support'

/**
 * The index that `press` takes; the calibration readings carry the same key under the code `KeyW`.
 */
const W = 14

let keyboard: SimulatedMagneticKeyboard

beforeAll(startSessions)

beforeEach(async () => {
  keyboard = newKeyboard()
  await plugIn(keyboard)
})

afterEach(() => unplug(keyboard))

it('shows how far a key is pressed while its travel is tested', async () => {
  const shown = async (travel: number) => {
    keyboard.press(W, travel)
    await pass()
    return record().磁轴.模拟测试数值
  }
  // `showTestedTravel` drops reports while no test is on, so a press of 120 leaves the value at 0.
  expect(await shown(120)).toBe(0)
  record().磁轴.模拟测试_是否开始 = true
  await pass()
  // The report is divided by the keyboard's steps: 300 / 100 = 3.
  expect(await shown(300)).toBe(3)
  record().磁轴.模拟测试_是否开始 = false
  await pass()
  // Ending the test does not clear the last value, and the press of 80 is no longer shown.
  expect(await shown(80)).toBe(3)
})

it('calibrates from the page that begins it until the page ends it, with the lights left alone', async () => {
  const { 磁轴, deviceType } = record()
  const travelOfW = () => 磁轴.磁轴按键校准数组.find(({ code }) => code === 'KeyW')?.行程值
  // The page's flag makes `follow` hold the lights; the event makes it begin the calibration.
  Object.assign(磁轴, { 磁轴按键校准页面是否开启: true, 磁轴按键校准事件: 'start_开始调用' })
  await pass()
  expect(磁轴.磁轴按键校准事件).toBe('ing_调用中')
  expect(isHostLightingHeld(deviceType.devAddr)).toBe(true)
  keyboard.press(W, 280)
  await pass(0.5)
  expect(travelOfW()).toBe(280)
  expect(store.calibratedKeyCodeSet).not.toContain('KeyW')
  // A press to 280 did not count as calibrated. Each travel gets its own pass, so that the fall
  // from 310 to 120 is seen as two readings.
  for (const travel of [310, 120]) {
    keyboard.press(W, travel)
    await pass(0.5)
  }
  expect(store.calibratedKeyCodeSet).toContain('KeyW')

  // Once the keyboard has accepted the end, `end` clears the page's flag, and the same `follow`
  // then releases the lights.
  磁轴.磁轴按键校准事件 = 'none_调用结束'
  await pass()
  expect(keyboard.state.settings[commands.SET_CALIBRATION][1]).toBe(0)
  expect(磁轴.磁轴按键校准页面是否开启).toBe(false)
  expect(isHostLightingHeld(deviceType.devAddr)).toBe(false)
  keyboard.press(W, 100)
  await pass()
  // 120 is the last reading from before the end; the press of 100 must not replace it.
  expect(travelOfW()).toBe(120)
})

it.each([
  ['travel test', commands.SET_MAGNETISM_REPORT, { 模拟测试_是否开始: true }],
  ['calibration', commands.SET_CALIBRATION, { 磁轴按键校准页面是否开启: true, 磁轴按键校准事件: 'start_开始调用' }],
] as const)('a %s goes on after its keyboard was reset by hand', async (_, command, open) => {
  const isRunning = () => keyboard.state.settings[command]?.[1]
  Object.assign(record().磁轴, open)
  await pass()
  keyboard.factoryReset()
  expect(isRunning()).toBeUndefined()
  await pass(10)
  expect(isRunning()).toBe(1)
})

it('ends a calibration that was given up while it began', async () => {
  const { 磁轴 } = record()
  磁轴.磁轴按键校准事件 = 'start_开始调用'
  // Short steps catch the keyboard when it is already calibrating but `begin` still sleeps for
  // `CALIBRATION_START`. Ending it now must not be overwritten with the running state.
  await vi.waitFor(async () => {
    await pass(0.05)
    expect(keyboard.state.settings[commands.SET_CALIBRATION]?.[1]).toBe(1)
  })
  磁轴.磁轴按键校准事件 = 'none_调用结束'
  await pass(3)
  expect(keyboard.state.settings[commands.SET_CALIBRATION][1]).toBe(0)
})

it('a calibration that the keyboard refuses holds up nothing else, and is given up after a while', async () => {
  keyboard.fault = ([command]) => (command === commands.SET_CALIBRATION ? 'refuse' : undefined)
  Object.assign(record().磁轴, { 磁轴按键校准页面是否开启: true, 磁轴按键校准事件: 'start_开始调用' })
  record().屏幕设置.同步时间事件 = 'start_开始调用'
  // Four seconds stay below `PATIENCE`, so the refused start is still being repeated; the two
  // seconds that follow go beyond it.
  await pass(4)
  expect(record().屏幕设置.同步时间事件).toBe('none_调用结束')
  expect(record().磁轴.磁轴按键校准事件).toBe('start_开始调用')
  messages.length = 0
  await pass(2)
  expect(messages.map(({ message }) => message)).toEqual(['行程校准启动失败，请重试'])
  expect(record().磁轴).toMatchObject({ 磁轴按键校准事件: 'none_调用结束', 磁轴按键校准页面是否开启: false })
})

it.each([
  ['travel test', '{name}已断开', commands.SET_MAGNETISM_REPORT, { 模拟测试_是否开始: true }],
  [
    'calibration',
    '设备已断开，行程校准已结束',
    commands.SET_CALIBRATION,
    { 磁轴按键校准页面是否开启: true, 磁轴按键校准事件: 'start_开始调用' },
  ],
] as const)('a keyboard that leaves during a %s closes it, and is taken out of it when it is back', async (...args) => {
  const [, message, command, open] = args
  stubStorage()
  departures.length = 0
  const { 磁轴 } = record()
  Object.assign(磁轴, open)
  await pass()
  const settings = () => keyboard.state.settings[command]?.[1]
  expect(settings()).toBe(1)
  await unplug(keyboard)
  expect([磁轴.模拟测试_是否开始, 磁轴.磁轴按键校准事件]).toEqual([false, 'none_调用结束'])
  // One message in all: a calibration has its own warning, and the general notice of departure
  // must not come on top of it.
  expect([...messages, ...departures.splice(0)].map(told => told.message)).toEqual([message])

  // With a battery it goes on as it was.
  keyboard.powerOn = () => {}
  await plugIn(keyboard)
  expect(settings()).toBe(0)
  // Emptied so that a further command to stop would show: the check was already ended at the last
  // plugging in, so nothing may be sent again.
  keyboard.state.settings[command] = []
  await unplug(keyboard)
  await plugIn(keyboard)
  expect(settings()).toBe(undefined)
})

it('a second keyboard of the model leaves alone what the next page has to end on the first', async () => {
  const { texts } = stubStorage()
  record().磁轴.磁轴按键校准事件 = 'start_开始调用'
  await pass()
  const noted = [...texts.keys()]
  const second = newKeyboard()
  await plugIn(second)
  // Undefined rather than 0: the second keyboard was not even told to stop.
  expect(second.state.settings[commands.SET_CALIBRATION]).toBeUndefined()
  expect([...texts.keys()]).toEqual(expect.arrayContaining(noted))
  await unplug(second)
})

it.each([
  ['travel test', commands.SET_MAGNETISM_REPORT, { 模拟测试_是否开始: true }],
  ['calibration', commands.SET_CALIBRATION, { 磁轴按键校准事件: 'start_开始调用' }],
] as const)('a page that closes during a %s ends it at once, and nothing when it is over', async (_, command, open) => {
  const page = new EventTarget()
  // Stubbed before the check opens, so that listeners added from then on hear the events sent to
  // `page`.
  vi.stubGlobal('addEventListener', page.addEventListener.bind(page))
  vi.stubGlobal('removeEventListener', page.removeEventListener.bind(page))
  const isRunning = () => keyboard.state.settings[command]?.[1]
  Object.assign(record().磁轴, open)
  await pass()
  expect(isRunning()).toBe(1)
  page.dispatchEvent(new Event('beforeunload'))
  await pass(0)
  expect(isRunning()).toBe(0)
  // Its user was asked, and stays.
  await pass(5)
  expect(isRunning()).toBe(1)
  page.dispatchEvent(new Event('pagehide'))
  await pass(0)
  expect(isRunning()).toBe(0)

  Object.assign(record().磁轴, { 模拟测试_是否开始: false, 磁轴按键校准事件: 'none_调用结束' })
  await pass()
  // With the log emptied, whatever the closing page still sends would be the only entry.
  keyboard.log.length = 0
  page.dispatchEvent(new Event('pagehide'))
  await pass(0)
  expect(keyboard.log).toEqual([])
})
