/*
 * Sets the fields of a keyboard's screen settings as a page would, lets time go by with pass, and
 * checks what a simulated keyboard then shows, which commands it logged and which messages its
 * user got. Pictures, clearing, clock, weather and language come first, then the figures that a
 * separate program reads from the computer. The keyboard is new for each test, but the store and
 * the sensor list are shared, so a test puts back what it changes there. A test that pulls the
 * keyboard out also plugs it in again, because the cleanup unplugs it.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, it, type MockInstance, vi } from 'vitest'
import { stateChangedSubject } from '@/device/core/subjects'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import { IotManagerController } from '@/services/iot-manager-controller'
import { SystemInfoService } from '@/services/messages/system_info_pb'
import { testProgram } from '@/services/program.test-support'
import { SystemInfoClient } from '@/services/system-info-client'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { systemInfoService } from '@/simulator/services/system-info-service'
import { isUnsaved, isWriting } from '@/store/unsaved'
import { messages, newKeyboard, pass, plugIn, record, startSessions, store, unplug } from '../sessions.test-support'

const GIBIBYTE = 2 ** 30

// Replaces the decoding of images, so that a source in needUploadPic is a JSON list of the places
// of red pixels, or 'broken' for one that cannot be decoded.
vi.mock('@/device/codec/picture-canvas', () => import('./picture-canvas.test-support'))

let keyboard: SimulatedMagneticKeyboard
const screen = () => record().屏幕设置

beforeAll(startSessions)

beforeEach(async () => {
  keyboard = newKeyboard('keyboard-screen')
  await plugIn(keyboard)
})

afterEach(async () => {
  vi.restoreAllMocks()
  store.isUseIotSDK = false
  await unplug(keyboard)
})

/**
 * Pixels are counted row by row from the top left: (3, 2) is place 2 * w + 3.
 */
const at = (x: number, y: number) => y * screen().屏幕尺寸.w + x
const picture = (...pixels: number[]) => JSON.stringify(pixels)
const sent = (command: number) => keyboard.log.filter(report => report[0] === command)

it('shows a picture, of which only the part that is not black is sent', async () => {
  Object.assign(screen(), { needUploadPic: [picture(at(3, 2), at(4, 3))], layer: 1, 写入事件: 'start_开始调用' })
  await pass(3)
  const [red, black] = [
    [0xf8, 0],
    [0, 0],
  ]
  // The box holds left, top, right and bottom, and the last two lie just outside: pixels (3, 2)
  // and (4, 3) give 3, 2, 5, 4.
  expect(keyboard.screen.shown).toMatchObject({ layer: 1, box: [3, 2, 5, 4] })
  expect(keyboard.screen.shown?.frames).toEqual([[red, black, black, red].flat()])
  expect(screen()).toMatchObject({ 写入事件: 'none_调用结束', state: { progress: 1, errMsg: '' } })
})

it('shows an animation in one box around all its frames, and tells how far it is', async () => {
  const frames = [picture(at(3, 2)), picture(at(10, 1)), picture(at(4, 9))]
  Object.assign(screen(), { needUploadPic: frames, frameDelay: 80, 写入事件: 'start_开始调用' })
  const progress: number[] = []
  const note = () => progress.push(screen().state.progress)
  stateChangedSubject.subscribe(note)
  await pass(3)
  stateChangedSubject.unsubscribe(note)
  expect(keyboard.screen.shown).toMatchObject({ box: [3, 1, 11, 10], delay: 80 })
  // Two bytes make a pixel, and the pixels go column by column. The common box is 8 wide and 9
  // high, so (3, 2) is at 0 * 9 + 1 = 1, (10, 1) at 7 * 9 + 0 = 63 and (4, 9) at 1 * 9 + 8 = 17.
  expect(keyboard.screen.shown?.frames.map(frame => frame.findIndex(Boolean) / 2)).toEqual([1, 63, 17])
  expect(progress).toEqual(progress.toSorted((a, b) => a - b))
  expect(new Set(progress).size).toBeGreaterThan(5)
})

it.each([
  ['while it takes a picture', undefined],
  ['just after that has failed', 'refuse'],
] as const)('that is pulled out %s holds nothing of it, and its user hears once what to do', async (_, fault) => {
  const left = record()
  // The far corner at (200, 100) makes the common box large, so that the upload is still going on
  // when the keyboard is pulled out.
  Object.assign(screen(), { needUploadPic: [picture(), picture(at(3, 2), at(200, 100))], 写入事件: 'start_开始调用' })
  await pass(1)
  keyboard.fault = () => fault
  await pass(0.1)
  await unplug(keyboard)
  expect(keyboard.screen.shown).toBeUndefined()
  expect(left.屏幕设置.写入事件).toBe('none_调用结束')
  expect(messages.map(({ message }) => message)).toEqual(['设备已断开，内容未写完，请重新写入'])
  keyboard.fault = () => undefined
  await plugIn(keyboard)
})

it('takes no picture while it is being emptied', async () => {
  screen().清除屏幕事件 = 'start_开始调用'
  await pass(1)
  Object.assign(screen(), { needUploadPic: [picture(at(3, 2))], 写入事件: 'start_开始调用' })
  await pass(1)
  // The request stays open and is not refused: serve returns early while the screen is being
  // cleared, and a later pass takes the picture up.
  expect([screen().写入事件, keyboard.screen.shown]).toEqual(['start_开始调用', undefined])
  await pass(6)
  expect(keyboard.screen.shown).toMatchObject({ box: [3, 2, 4, 3] })
})

it('is black all over for a black picture', async () => {
  Object.assign(screen(), { needUploadPic: [picture()], 写入事件: 'start_开始调用' })
  await pass(300)
  const { w, h } = screen().屏幕尺寸
  expect(keyboard.screen.shown).toMatchObject({ box: [0, 0, 0, 0] })
  // A black picture has an empty box and yields no bytes, so dataOf sends a whole screen of zeros
  // instead, two bytes for each pixel. That much data is why the test lets 300 seconds go by.
  expect(keyboard.screen.shown?.frames[0]).toHaveLength(w * h * 2)
})

// The last column is the command that the keyboard refuses. Rows with 0 fail before anything is
// sent: there is no picture, it cannot be decoded, or no weather was given.
it.each([
  ['图片数据为空', '写入事件', { needUploadPic: [] }, 0],
  ['静态图传输失败', '写入事件', { needUploadPic: ['broken'] }, 0],
  ['静态图传输失败', '写入事件', { needUploadPic: ['[5]'] }, commands.SETTFTLCDDATA],
  ['同步时间失败', '同步时间事件', {}, commands.SET_OLEDCLOCK],
  ['同步天气失败', '同步天气事件', {}, 0],
  ['切换语言失败', '中英切换开关事件', {}, commands.SET_OLEDLANGUAGE],
  ['清除屏幕失败', '清除屏幕事件', {}, commands.SET_FLASH_ERASE],
] as const)('says "%s" for a failed %s, and goes on', async (errMsg, event, given, refused) => {
  keyboard.fault = ([command]) => (command === refused ? 'refuse' : undefined)
  Object.assign(screen(), given, { [event]: 'start_开始调用' })
  await pass(3)
  expect(screen()).toMatchObject({ [event]: 'none_调用结束', state: { progress: 0, errMsg } })
  // A failed job must not hold up the pass: an ordinary edit made afterwards still reaches the
  // keyboard, and just once.
  record().其他设置.reportRate = 2000
  await pass()
  expect(sent(commands.SET_REPORT_RATE)).toHaveLength(1)
})

it('shows the weather', async () => {
  const weatherInfo = [{ temp: -4, status: 4 }]
  Object.assign(screen(), { weatherSyncParams: { weatherInfo, unit: 'celsius' }, 同步天气事件: 'start_开始调用' })
  await pass()
  // The status 4 comes first, then the temperature as a signed 16-bit number with its low byte
  // first: -4 is 0xfffc, sent as 0xfc, 0xff.
  expect([...sent(commands.SET_OLEDWEATHER)[0].subarray(8, 11)]).toEqual([4, 0xfc, 0xff])
  expect(screen()).toMatchObject({ weatherSyncParams: undefined, state: { errMsg: '' } })
})

it('is empty when the keyboard says so, and not before', async () => {
  screen().清除屏幕事件 = 'start_开始调用'
  await pass(3)
  expect(screen().清除屏幕事件).toBe('ing_调用中')
  // Progress is only an estimate from elapsed time, 0.01 for each step of 550 ms, so after three
  // seconds it is a few hundredths. The end comes from the keyboard's own word.
  expect(screen().state.progress).toBeGreaterThan(0)
  // Another page would write pictures that are lost with the others.
  expect([isUnsaved(store), isWriting(store)]).toEqual([true, true])
  await pass(3)
  expect(screen()).toMatchObject({ 清除屏幕事件: 'none_调用结束', state: { progress: 0, errMsg: '' } })
  expect([isUnsaved(store), isWriting(store)]).toEqual([false, false])
})

it('tells of a screen that was not emptied to the end', async () => {
  screen().清除屏幕事件 = 'start_开始调用'
  await pass(2)
  await unplug(keyboard)
  expect(messages.map(({ message }) => message)).toEqual(['设备已断开，最后的修改未写入设备'])
  await plugIn(keyboard)
})

describe("the computer's figures", () => {
  const services = IotManagerController.getInstance()
  // The simulated service looks this list up through a function, so a test can add or remove
  // hardware while the program runs.
  const list = [{ HardwareType: 3, Sensors: [{ SensorType: 12, SensorName: 'Memory Used', Value: 12 }] }]
  const program = testProgram(SystemInfoService, () => systemInfoService(() => list))
  const client = new SystemInfoClient(program.client)
  let start: MockInstance<typeof services.startService>
  let stop: MockInstance<typeof services.stopService>

  beforeEach(() => {
    program.start()
    start = vi.spyOn(services, 'startService').mockResolvedValue(7)
    stop = vi.spyOn(services, 'stopService').mockResolvedValue(true)
    // The reader gets its client through getInstance, so this leads it to the test program.
    vi.spyOn(SystemInfoClient, 'getInstance').mockReturnValue(client)
    store.isUseIotSDK = true
    screen().是否开启系统信息同步 = true
  })

  const texts = () => messages.map(({ message }) => message)

  it('are shown until the host drives the lights', async () => {
    store.isUseIotSDK = false
    await pass(3)
    expect(start).not.toHaveBeenCalled()

    store.isUseIotSDK = true
    await pass(8)
    expect(start).toHaveBeenCalledOnce()
    expect(client.current_内存信息.已用容量).toBe(12 * GIBIBYTE)
    // Figures are read every three seconds, which makes three reports in eight seconds.
    expect(sent(commands.SET_OLEDOPTION)).toHaveLength(3)
    expect(sent(commands.SET_OLEDOPTION)[0][12]).toBe(12)

    record().light.lightType = 'LightMusicFollow2'
    await pass(5)
    // The reader notices that it is no longer wanted only after its pause of up to three seconds,
    // so the program is stopped a little later than the reports end.
    expect(stop).toHaveBeenCalledExactlyOnceWith(7)
    expect(texts()).toEqual(['系统信息同步已开启', '系统信息已停止上传'])
    expect(sent(commands.SET_OLEDOPTION)).toHaveLength(3)
  })

  it('have of the network what went through it since they were turned on', async () => {
    const speed = (SensorName: string, Value: number) => ({ SensorType: 14, SensorName, Value })
    const [memory] = list
    // A quarter of a GiB a second goes up and one GiB a second comes down. Over 18 seconds that is
    // 4.5, shown as 5, and 18.
    list.push({ HardwareType: 8, Sensors: [speed('Upload Speed', 2 ** 28), speed('Download Speed', 2 ** 30)] })
    const shown = () => {
      const report = sent(commands.SET_OLEDOPTION).at(-1)!
      return [report[18], report[20]]
    }
    await pass(21)
    const first = shown()
    // The adapter is gone for a while.
    const [adapter] = list.splice(1)
    // Without a network the sum stands still while its clock moves on, so the minute without an
    // adapter is not added when a network returns.
    await pass(60)
    const later = shown()
    list.push(adapter)
    screen().是否开启系统信息同步 = false
    // A pass has to see the switch turned off. Only then does the reader drop its run, and the
    // next one begins with a new sum: three seconds give 0.75, shown as 1, and 3.
    await pass(3)
    screen().是否开启系统信息同步 = true
    await pass(6)
    const anew = shown()
    list.splice(0, 2, memory)
    // GiB that went up and down; the last read was 18 s after the first.
    expect([first, later, anew]).toEqual([
      [5, 18],
      [5, 18],
      [1, 3],
    ])
  })

  it('are not called shown when their user turns them off as the first ones arrive', async () => {
    keyboard.fault = ([command]) => {
      // This runs while the first report is on its way, after follow has looked at the switch. The
      // second look, after sending, keeps the message back.
      if (command === commands.SET_OLEDOPTION) screen().是否开启系统信息同步 = false
      return undefined
    }
    await pass(8)
    expect([sent(commands.SET_OLEDOPTION).length, texts()]).toEqual([1, []])
  })

  it('go on when their program has died, and was started anew', async () => {
    await pass(5)
    messages.length = 0
    program.end()
    start.mockImplementation(async () => {
      program.start()
      return 8
    })
    // Leaves room for the rest of a pause, the five seconds in which the dead program may answer,
    // and three more before the new start. No message comes, because the figures still count as
    // shown.
    await pass(15)
    keyboard.log.length = 0
    await pass(9)
    expect([start.mock.calls.length, sent(commands.SET_OLEDOPTION).length, texts()]).toEqual([2, 3, []])
  })

  it.each(['is missing', 'does not answer'])(
    'end after three tries when their program %s; no edit waits',
    async how => {
      if (how === 'is missing') start.mockResolvedValue(undefined)
      else vi.spyOn(client, 'getSystemInfo').mockReturnValue(new Promise(() => {}))
      await pass(4)
      record().其他设置.debounce = 5
      await pass(1)
      expect(sent(commands.SET_DEBOUNCE)).toHaveLength(1)
      // A missing program is given up after two pauses, about 6 seconds. A silent one takes 5
      // seconds in each of three tries as well, about 21 in all.
      await pass(30)
      expect(start).toHaveBeenCalledTimes(3)
      expect([screen().是否开启系统信息同步, texts()]).toEqual([false, ['无法读取系统信息，已停止显示']])
    },
  )
})
