/*
 * Runs the sync against a simulated magnetic keyboard and checks both directions: an edit of the
 * record must end up in the keyboard's bytes, and a change made on the keyboard must show in the
 * record. A table of cases feeds one shared test; the tests after it cover refused writes, lost
 * replies, unplugging and a reset. Each test starts with a new keyboard, edits `record()` or calls
 * `keyboard.change`, and lets `pass` run the sync before it looks. `keyboard.fault` decides which
 * reports go wrong.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, it } from 'vitest'
import type { DJ } from '@/device/core/device-state-model'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { messages, newKeyboard, pass, plugIn, record, startSessions, unplug } from '../sessions.test-support'

let keyboard: SimulatedMagneticKeyboard

beforeAll(startSessions)

beforeEach(async () => {
  keyboard = newKeyboard()
  await plugIn(keyboard)
})

// The promise is returned so that the runner waits for it before the next keyboard is plugged in.
// One test has unplugged the keyboard by then, so doing it twice must do no harm.
afterEach(() => unplug(keyboard))

/** The setting as the keyboard would tell it, without the command. */
const held = (write: number, from = 1, to = 8) => keyboard.state.settings[write]?.slice(from, to)

/**
 * `bytes` starts with a position, while `ownBytes` begins at byte 1, right after the command: [2,
 * 1] expects a 1 in byte 2, and [0, 4] puts 0 in byte 1 and 4 in byte 2.
 */
interface Case {
  name: string
  command: number
  change(device: DJ): void
  /** What the keyboard then has, from a byte on. */
  bytes: [from: number, ...bytes: number[]]
  /** What its user makes of it on the keyboard, and the event that says so; without one it is read on request. */
  ownBytes: number[]
  event?: [number, number, number]
  shown(device: DJ): unknown
  expected: unknown
}

const cases: Case[] = [
  {
    name: 'the report rate',
    command: commands.SET_REPORT_RATE,
    // The rate is kept as a step, not in hertz: 4000 is 1 here, the keyboard's own 4 is shown as
    // 500, and 8000 is 0 in a later test.
    change: device => (device.其他设置.reportRate = 4000),
    bytes: [2, 1],
    ownBytes: [0, 4],
    event: [0x02, 0, 0],
    shown: device => device.其他设置.reportRate,
    expected: 500,
  },
  {
    name: 'the options',
    command: commands.SET_KBOPTION,
    // Byte 4 counts RTStab_value in steps of 25, so 75 is written as 3 and the keyboard's own 2 is
    // shown as 50. Byte 5 is the swap.
    change: device => Object.assign(device.磁轴, { WASDSwap: true, RTStab_value: 75 }),
    bytes: [1, 0, 0, 0, 3, 1],
    ownBytes: [1, 1, 1, 2, 0],
    event: [0x03, 2, 0],
    shown: ({ KB改键设置: keys, 磁轴 }) => [keys.当前Fn系统, keys.当前Fn按键层, 磁轴.防误触模式, 磁轴.RTStab_value],
    expected: ['mac', 1, true, 50],
  },
  {
    name: 'the preset of the switches',
    command: commands.SET_MAGNETISM_MODE,
    change: device => (device.磁轴.磁轴键盘模式 = 'gaming'),
    bytes: [1, 3],
    ownBytes: [1],
    event: [0x1d, 0, 0],
    shown: device => device.磁轴.磁轴键盘模式,
    expected: 'comfort',
  },
  {
    name: 'the light',
    command: commands.SET_LEDPARAM,
    change: ({ light }) => {
      light.lightType = 'LightBreath'
      // The brightness of 2 lands in byte 3 and the colour in bytes 5 to 7. A speed of 1 is stored
      // as 3 in byte 2, so the record and the keyboard count speed differently.
      Object.assign(light.data.LightBreath, { 亮度_value: 2, 速度_value: 1, color_type: '单色', color_value: 0x102030 })
    },
    bytes: [1, 2, 3, 2, 8, 0x10, 0x20, 0x30],
    ownBytes: [1, 4, 3, 7, 0, 0, 0],
    event: [0x04, 0, 0],
    shown: ({ light }) => [light.lightType, light.data.LightAlwaysOn.亮度_value, light.data.LightAlwaysOn.color_type],
    expected: ['LightAlwaysOn', 3, '炫彩'],
  },
  {
    name: 'the side light',
    command: commands.SET_SLEDPARAM,
    change: ({ sideLight }) => (sideLight.lightType = 'LightNeon'),
    bytes: [1, 3],
    ownBytes: [0, 3, 3, 8, 0, 0, 0],
    event: [0x08, 0, 0],
    // The keyboard tells a brightness of 3 along with mode 0, yet 0 is expected, because
    // `showEffect` clears brightness and speed for a light that is off.
    shown: ({ sideLight }) => [sideLight.lightType, sideLight.data.LightOff.亮度_value],
    expected: ['LightOff', 0],
  },
  {
    name: 'the time until sleep',
    command: commands.SET_SLEEPTIME,
    // Each time takes two bytes, the low one first: 300 is 44 + 1 * 256 in bytes 10 and 11. The
    // 120 before it belongs to time_bt, which was not edited but travels in the same block.
    change: device => (device.其他设置.sleepTime.time_24 = 300),
    bytes: [8, 120, 0, 44, 1],
    ownBytes: [0, 0, 0, 0, 0, 0, 0, 60, 0, 60, 0, 0, 2, 0, 2],
    // Both deep times come from the pair 0, 2, which is 0 + 2 * 256 = 512.
    shown: device => device.其他设置.sleepTime,
    expected: { time_bt: 60, time_24: 60, deepTime_bt: 512, deepTime_24: 512 },
  },
  {
    name: 'the recognition of the host system',
    command: commands.SET_AUTO_OS,
    change: device => (device.其他设置.autoOsen = true),
    bytes: [1, 1],
    ownBytes: [0],
    shown: device => device.其他设置.autoOsen,
    expected: false,
  },
  {
    name: 'the debounce time',
    command: commands.SET_DEBOUNCE,
    change: device => (device.其他设置.debounce = 5),
    bytes: [1, 5],
    ownBytes: [8],
    shown: device => device.其他设置.debounce,
    expected: 8,
  },
  {
    name: 'the colourway',
    command: commands.SET_SKU,
    change: device => (device.sku.skuValue = 2),
    bytes: [1, 2],
    ownBytes: [3],
    shown: device => device.sku.skuValue,
    expected: 3,
  },
  {
    name: "the lights' switch",
    command: commands.SET_LED_OPTION,
    change: device => (device.其他设置.LED.ledOff = true),
    bytes: [11, 1],
    ownBytes: [0, 0, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 1],
    shown: ({ 其他设置: { LED } }) => [LED.ledOff, LED.keyboardFnKeyMatrix, LED.system],
    expected: [false, true, 'mac'],
  },
]

/**
 * A read has the number of its write plus 128, so what lies below 128 is a write.
 */
const sentWrites = () => keyboard.log.filter(([command]) => command < 128)

describe.each(cases)('$name', ({ command, change, bytes: [from, ...bytes], ownBytes, event, shown, expected }) => {
  it('is written when it is changed, and followed when the keyboard changes it', async () => {
    change(record())
    await pass()
    expect(held(command, from, from + bytes.length)).toEqual(bytes)
    keyboard.change(command, ownBytes, ...(event ?? []))
    // Emptied here because the edit above was rightly written; only what is sent after the
    // keyboard's own change counts.
    keyboard.log.length = 0
    // Without an event nothing tells the sync that the setting changed, so the record has to ask
    // for a read.
    if (!event) record().读取设备状态事件 = 'start_开始调用'
    await pass(30)
    expect(shown(record())).toEqual(expected)
    // A value that came from the keyboard must not be sent back to it.
    expect(sentWrites()).toEqual([])
  })
})

describe('a change', () => {
  it('is written again until the keyboard takes it, and holds up no other', async () => {
    // Only the light is refused, so the report rate arriving below shows that one failing write
    // does not block the rest.
    keyboard.fault = ([command]) => (command === commands.SET_LEDPARAM ? 'refuse' : undefined)
    record().light.lightType = 'LightWave'
    record().其他设置.reportRate = 8000
    await pass(5)
    expect(held(commands.SET_REPORT_RATE, 2, 3)).toEqual([0])
    expect(held(commands.SET_LEDPARAM, 1, 2)).toEqual([4])
    keyboard.fault = () => undefined
    record().light.lightType = 'LightNeon'
    await pass()
    expect(held(commands.SET_LEDPARAM, 1, 2)).toEqual([3])
  })

  it('outlives what the keyboard changes beside it', async () => {
    keyboard.fault = ([command]) => (command === commands.SET_KBOPTION ? 'refuse' : undefined)
    record().磁轴.WASDSwap = true
    await pass()
    // The keyboard changes bytes 1 and 2 of the block while the swap still waits. The result must
    // combine both: [1, 1, 0, 0, 1], with byte 5 from the user.
    keyboard.change(commands.SET_KBOPTION, [1, 1, 0, 0, 0], 0x03, 2, 0)
    await pass(3)
    keyboard.fault = () => undefined
    await pass()
    expect(held(commands.SET_KBOPTION, 1, 6)).toEqual([1, 1, 0, 0, 1])
    expect(record().KB改键设置.当前Fn系统).toBe('mac')
  })

  it('of a block that the keyboard has not told yet changes nothing else in it', async () => {
    await unplug(keyboard)
    keyboard.change(commands.SET_KBOPTION, [1, 1, 1, 4, 0])
    // Reads of the block get lost, so its other bytes are unknown. As the options share one block,
    // writing the swap now would overwrite them; nothing may be sent until a read succeeds.
    keyboard.fault = ([command]) => (command === commands.SET_KBOPTION + 128 ? 'drop' : undefined)
    await plugIn(keyboard)
    record().磁轴.WASDSwap = true
    await pass(5)
    expect(sentWrites()).toEqual([])
    keyboard.fault = () => undefined
    await pass()
    expect(held(commands.SET_KBOPTION, 1, 6)).toEqual([1, 1, 1, 4, 1])
    expect(record().磁轴.RTStab_value).toBe(100)
  })

  it('that never arrived is told once when the keyboard leaves', async () => {
    keyboard.fault = ([command]) => (command === commands.SET_DEBOUNCE ? 'refuse' : undefined)
    record().其他设置.debounce = 6
    await pass()
    // A second edit is pending when the keyboard leaves, and still there may be only one message.
    record().按键修改动作 = { type: '改键', keys: ['KeyA'] }
    await unplug(keyboard)
    expect(messages).toHaveLength(1)
  })
})

it('everything that changes on a keyboard at once is followed', async () => {
  // All three changes come before a single pass, so following one must not make the sync lose
  // another.
  keyboard.change(commands.SET_REPORT_RATE, [0, 4], 0x02, 0, 0)
  keyboard.change(commands.SET_MAGNETISM_MODE, [1], 0x1d, 0, 0)
  keyboard.change(commands.SET_SLEDPARAM, [0, 3, 3, 8, 0, 0, 0], 0x08, 0, 0)
  await pass()
  const { 其他设置, 磁轴, sideLight } = record()
  expect([其他设置.reportRate, 磁轴.磁轴键盘模式, sideLight.lightType]).toEqual([500, 'comfort', 'LightOff'])
})

it.each([
  ['one reply is lost', 1],
  ['it answers nothing at first', 400],
])('a keyboard is shown as it is, though %s', async (_, lost) => {
  keyboard.change(commands.SET_SLEEPTIME, [0, 0, 0, 0, 0, 0, 0, 60, 0, 60, 0, 0, 2, 0, 2])
  keyboard.change(commands.SET_DEBOUNCE, [9])
  await unplug(keyboard)
  let losses = lost
  // With one loss, just the first request for the sleep time is dropped; with 400, requests of
  // every kind are, apart from GET_ID.
  const isSetting = ([command]: Uint8Array) => lost > 1 || command === commands.SET_SLEEPTIME + 128
  // `losses` goes down only if the conditions before it hold, so a GET_ID uses up none of them.
  keyboard.fault = report => (report[0] !== commands.GET_ID && isSetting(report) && losses-- > 0 ? 'drop' : undefined)
  await plugIn(keyboard)
  expect([record().其他设置.sleepTime.deepTime_bt, record().其他设置.debounce]).toEqual([512, 9])
})

it('one that was reset is asked until it tells its settings, though it is silent for a while', async () => {
  record().其他设置.debounce = 6
  await pass()
  const isAsked = ([command]: Uint8Array) => command === commands.SET_DEBOUNCE + 128
  keyboard.fault = report => (isAsked(report) ? 'drop' : undefined)
  keyboard.factoryReset()
  // Thirty passes go by without an answer, so a failed read must not end the asking.
  await pass(30)
  keyboard.fault = () => undefined
  await pass(5)
  expect([record().其他设置.debounce]).toEqual(held(commands.SET_DEBOUNCE, 1, 2))
})
