/*
 * Follows the lights of a keyboard from the record to the device and back: pictures and
 * animations, a mode chosen while the keyboard is still being read, and lights that lose their
 * power. The tests edit the record or change the simulated keyboard, let the fake clock run, and
 * compare the two sides. They share one keyboard variable, which replug or chooseAtOnce exchanges
 * after unplugging the previous one.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, it, onTestFinished } from 'vitest'
import { fullDeviceCatalog } from '@/device/catalog/full-catalog'
import type { LightModeSettings } from '@/device/core/device-state-model'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import { loadModel } from '@/device/models/model-files'
import { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { changeMode, chooseMode } from '@/store/lights/light-modes'
import { stubStorage } from '@/store/storage.test-support'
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
} from '../sessions.test-support'

/**
 * Slots of KeyA and KeyW, by which their colours are found in a picture.
 */
const A = 9
const W = 14
const RED = 0xff0000
const BLUE = 0x0000ff

let keyboard: SimulatedMagneticKeyboard

beforeAll(startSessions)

async function replug(other: SimulatedMagneticKeyboard): Promise<void> {
  // There is no keyboard yet before the first test.
  if (keyboard) await unplug(keyboard)
  await plugIn((keyboard = other))
}

describe('pictures on the keys', () => {
  beforeEach(() => replug(newKeyboard()))

  const editor = () => record().灯效编辑
  // Three bytes for each slot, so slot 9 has bytes 27 to 29.
  const colourOf = (picture: number[], slot: number) => picture.slice(slot * 3, slot * 3 + 3)

  it('are written to a custom layer and read back from it', async () => {
    // The last key does not exist on the keyboard; it must be passed over without spoiling the
    // others.
    const keys = [
      { key: 'KeyA', rgb: RED },
      { key: 'KeyW', rgb: BLUE },
      { key: 'Unknown', rgb: RED },
    ]
    Object.assign(editor(), { 灯效rgb_frames: [{ allKey: keys, delay: 0 }], 写入自定义层_index: 2 })
    // Setting this starts the job, so the frames and the layer are in place beforehand.
    editor().写入自定义层 = 'start_开始调用'
    await pass()
    expect([A, W].map(slot => colourOf(keyboard.state.pictures[2], slot))).toEqual([
      [255, 0, 0],
      [0, 0, 255],
    ])

    // The frames are emptied first, so that what is found afterwards comes from the keyboard and
    // not from the edit above.
    Object.assign(editor(), { 灯效rgb_frames: [], 读取自定义层_index: 2, 读取自定义层: 'start_开始调用' })
    await pass()
    // Keys without a colour have rgb 0 and are dropped.
    const lit = editor().灯效rgb_frames[0].allKey.filter(({ rgb }) => rgb)
    expect(lit).toEqual(expect.arrayContaining(keys.slice(0, 2)))
    expect(lit).toHaveLength(2)
  })

  it('are written before the same layer is read', async () => {
    const frame = { allKey: [{ key: 'KeyA', rgb: RED }], delay: 0 }
    Object.assign(editor(), { 灯效rgb_frames: [frame], 写入自定义层_index: 1, 读取自定义层_index: 1 })
    // Both jobs start in the same step. Reading first would return the layer as it was before the
    // red key.
    Object.assign(editor(), { 写入自定义层: 'start_开始调用', 读取自定义层: 'start_开始调用' })
    await pass()
    expect(colourOf(keyboard.state.pictures[1], A)).toEqual([255, 0, 0])
    expect(editor().读取到的图层?.allKey).toContainEqual({ key: 'KeyA', rgb: RED })
  })

  it('move as an animation', async () => {
    // The delays differ, 300, 301 and 302, so frames in the wrong order would be noticed.
    const frames = [RED, BLUE, RED].map((rgb, i) => ({ allKey: [{ key: 'KeyA', rgb }], delay: 300 + i }))
    Object.assign(editor(), { 灯效rgb_frames: frames, 写入动态灯效: 'start_开始调用' })
    await pass(3)
    expect(keyboard.state.animation.map(frame => colourOf(frame, A))).toEqual([
      [255, 0, 0],
      [0, 0, 255],
      [255, 0, 0],
    ])
    expect(keyboard.state).toMatchObject({ animationLength: 3, animationTimes: [300, 301, 302] })
    expect(editor()).toMatchObject({ 写入动态灯效: 'none_调用结束', state: { progress: 1, errMsg: '' } })
  })

  it.each([
    ['falls asleep before the last one', 10],
    ['sleeps for a while in between', 2],
  ])('as an animation are not called written when the keyboard %s', async (_, seconds) => {
    const wireless = newDevice('bluetooth-keyboard')
    await unplug(keyboard)
    await plugIn(wireless)
    onTestFinished(() => unplug(wireless))
    const frames = Array.from({ length: 60 }, () => ({ allKey: [{ key: 'KeyA', rgb: RED }], delay: 100 }))
    Object.assign(editor(), { 灯效rgb_frames: frames, 写入动态灯效: 'start_开始调用' })
    // Small steps catch the job about a quarter of the way through, with most of the sixty frames
    // still to go.
    while (editor().state.progress < 0.25) await pass(0.01)
    wireless.sleep(true, false)
    await pass(seconds)
    wireless.sleep(false)
    await pass(10)
    // Even a sleep of two seconds has to end the job with an error, since frames may be missing
    // although the keyboard is back.
    expect(editor()).toMatchObject({ 写入动态灯效: 'none_调用结束', state: { errMsg: '写入失败' } })
  })

  it.each([
    ['写入动态灯效', commands.SET_USERGIF],
    ['写入动态灯效', commands.SET_USERGIF_START],
    ['写入自定义层', commands.SET_USERPIC],
  ] as const)('%s says so when the keyboard refuses command %i', async (job, refused) => {
    keyboard.fault = ([command]) => (command === refused ? 'refuse' : undefined)
    Object.assign(editor(), { 灯效rgb_frames: [{ allKey: [{ key: 'KeyA', rgb: RED }], delay: 0 }] })
    editor()[job] = 'start_开始调用'
    await pass(3)
    // The job ends after a refusal too; only the message tells failure from success.
    expect(editor()[job]).toBe('none_调用结束')
    expect(editor().state.errMsg).toBe('写入失败')
  })
})

describe('a mode that is chosen before the keyboard has told its own', () => {
  const [STEADY, WAVE] = [1, 4]
  /** Mode, speed, which counts from the fastest, and brightness. */
  const lightOf = () => keyboard.state.settings[commands.SET_LEDPARAM].slice(1, 4)

  async function chooseAtOnce(mode: string, values: Partial<LightModeSettings> = {}): Promise<void> {
    await unplug(keyboard)
    const before = record()
    ports.plugIn((keyboard = newKeyboard()))
    // Steps of a millisecond stop as soon as the new keyboard has a record and is online, before
    // its light is read. The helper plugIn would wait until everything is known.
    while (record() === before || !record().isOnline) await pass(0.001)
    // Proves that the choice below comes early enough: the keyboard's own mode is not shown yet.
    expect(record().light.lightType).toBe('LightOff')
    chooseMode(store, 'light', mode)
    changeMode(store, 'light', values)
    await pass(30)
  }

  it('leaves the values of that mode as they are, but for those that were changed too', async () => {
    await chooseAtOnce('LightWave')
    expect(lightOf()).toEqual([WAVE, 1, 4])
    // The speed byte 1 on the keyboard appears as 3 in the record, because the two count in
    // opposite directions.
    expect(record().light.data.LightWave.速度_value).toBe(3)
    // Only the brightness changes, from 4 to 1; mode and speed stay.
    await chooseAtOnce('LightWave', { 亮度_value: 1 })
    expect(lightOf()).toEqual([WAVE, 1, 1])
  })

  it('counts more than another one, and leaves what is remembered of the others', async () => {
    const { texts } = stubStorage()
    const breath = { color_type: '单色', color_value: RED, 亮度_value: 1, 速度_value: 1, option_value: 0 }
    // Stored before the keyboard is plugged in, so it is there to be remembered.
    texts.set('lightEffects_3096', JSON.stringify({ LightBreath: breath }))
    await chooseAtOnce('LightAlwaysOn')
    expect(lightOf()[0]).toBe(STEADY)
    // The early choice must not replace the remembered values of another mode with defaults.
    expect(record().light.data.LightBreath).toMatchObject(breath)
  })
})

describe('lights without power', () => {
  beforeEach(async () => {
    const name = 'kv6602_qj017_qv127_c_3m_1k_rgb_kb'
    const entry = fullDeviceCatalog.find(device => device.name === name)!
    await replug(new SimulatedMagneticKeyboard(entry, (await loadModel(name))!))
  })

  it('are shown as off until they have power again, and nothing is written for it', async () => {
    expect(record().light.lightType).toBe('LightWave')
    // The last byte tells the state: 1 takes the power away and 0 gives it back.
    keyboard.change(commands.SET_LEDONOFF, [0, 0, 1])
    await pass(3)
    expect(record().light.lightType).toBe('LightOff')
    keyboard.change(commands.SET_LEDONOFF, [0, 0, 0])
    await pass(3)
    expect(record().light.lightType).toBe('LightWave')
    // Commands below 128 are the writes. plugIn emptied the log, so only what followed the loss of
    // power counts.
    expect(keyboard.log.filter(([command]) => command < 128)).toEqual([])
  })
})

// Applies to each group in the file, so a refusal set by one test does not reach into the next.
afterEach(() => void (keyboard.fault = () => undefined))
