/*
 * Checks how colours streamed from the computer share a keyboard with its own light and with
 * ordinary edits. A stream sends one picture over and over until it is stopped; after that the
 * light returns through end(), a page event or the next connection. The keyboard's hostColours
 * show whether a picture is still on the keys, and SET_LEDPARAM in its log is the write that
 * brings its own light back. Sessions start once for the file, while each test plugs in a fresh
 * keyboard.
 */
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { sleep } from '@/common/waiting'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { 设置按下 } from '@/store/keys/travel'
import { stubStorage } from '@/store/storage.test-support'
import {
  departures,
  input,
  messages,
  newKeyboard,
  pass,
  plugIn,
  ports,
  record,
  startSessions,
  store,
  unplug,
} from '../sessions.test-support'

let keyboard: SimulatedMagneticKeyboard

beforeAll(startSessions)

beforeEach(async () => {
  // Comes before the keyboard, because the stored list of driven models is consulted when a
  // keyboard's host light is created.
  stubStorage()
  keyboard = newKeyboard()
  await plugIn(keyboard)
})

afterEach(() => unplug(keyboard))

const picture = Array.from({ length: 378 }, (_, i) => i % 256)

/** Colours as fast as the keyboard takes them. Answers how to end them. */
function streamColours(): () => void {
  let isOn = true
  const send = async () => {
    // A refused picture is answered at once, so without the pause this loop would spin without
    // letting the clock or the test go on.
    while (isOn) if (!(await record().hostLight!.sendSyncColor(picture))) await sleep(30)
  }
  void send()
  return () => (isOn = false)
}

/** Milliseconds until the first report of an edit. */
async function delayOf(edit: () => void): Promise<number> {
  const start = performance.now()
  let arrival: number | undefined
  // Sees each report and lets it pass by answering undefined. The first counted command below 128
  // fixes the time; the colours themselves are left out.
  keyboard.fault = ([command]) => {
    if (command < 128 && command !== commands.SET_SYNC_COLOR) arrival ??= performance.now()
    return undefined
  }
  edit()
  input('click')
  await pass()
  // If no report came, this is NaN, and the comparison with a limit fails.
  return arrival! - start
}

const darken = () => void record().light.data[record().light.lightType].亮度_value--

function setTravels(value: number): void {
  // All keys are selected, so that the edit takes several reports between which a picture could
  // slip.
  store.当前选中按键_多键 = Object.keys(store.keyboardState.keys)
  设置按下(store, value)
}

it('colours of the computer reach the keys, and make way for edits', async () => {
  const alone = await delayOf(darken)
  const stop = streamColours()
  await pass(1)
  expect(keyboard.state.hostColours).toEqual(picture)
  // As many as the pauses of the link allow.
  expect(keyboard.hostPictures).toBeGreaterThanOrEqual(13)
  expect(await delayOf(darken)).toBeLessThanOrEqual(alone + 100)
  keyboard.log.length = 0
  setTravels(1.2)
  input('click')
  await pass()
  const all = keyboard.log.map(([command]) => command)
  const isTravel = (command: number) => command === commands.SET_MULTI_MAGNETISM
  // Runs from the first travel report up to the last, with whatever was sent in between.
  const writes = all.slice(all.findIndex(isTravel), all.findLastIndex(isTravel))
  expect(writes.length).toBeGreaterThan(3)
  expect(writes).not.toContain(commands.SET_SYNC_COLOR)
  stop()
})

it('when the colours end, the keyboard is told its own light', async () => {
  const stop = streamColours()
  await pass(1)
  stop()
  record().hostLight!.end()
  await pass()
  expect(keyboard.state.hostColours).toBeUndefined()
  // The light has returned by now; a further write would mean that it is told again and again.
  keyboard.log.length = 0
  await pass()
  expect(keyboard.log.filter(([command]) => command === commands.SET_LEDPARAM)).toEqual([])
})

it('a keyboard that leaves before it has its own light again has lost nothing', async () => {
  const stop = streamColours()
  await pass(1)
  stop()
  departures.length = 0
  // The light cannot be written before the keyboard goes, yet only the departure may be announced,
  // not a lost setting.
  keyboard.fault = () => 'refuse'
  record().hostLight!.end()
  await pass(1)
  await unplug(keyboard)
  expect([messages, departures.length]).toEqual([[], 1])
})

it('a page that is about to go gives the keyboard its own light at once, and goes on if it stays', async () => {
  const page = new EventTarget()
  vi.stubGlobal('addEventListener', page.addEventListener.bind(page))
  const stop = streamColours()
  await pass(1)
  page.dispatchEvent(new Event('beforeunload'))
  // No time passes, so the light cannot have waited for the next regular write.
  await pass(0)
  expect(keyboard.state.hostColours).toBeUndefined()
  await pass(1)
  expect(keyboard.state.hostColours).toBeUndefined()
  await pass(5)
  expect(keyboard.state.hostColours).toEqual(picture)
  page.dispatchEvent(new Event('pagehide'))
  await pass(0)
  expect(keyboard.state.hostColours).toBeUndefined()
  stop()
})

it('its own light returns though it was refused at first, and read in between', async () => {
  const stop = streamColours()
  await pass(1)
  stop()
  keyboard.fault = ([command]) => (command === commands.SET_LEDPARAM ? 'refuse' : undefined)
  record().hostLight!.end()
  await pass()
  // This reading finds the light setting unchanged, so a mere comparison would see nothing left to
  // write.
  record().读取设备状态事件 = 'start_开始调用'
  await pass(5)
  keyboard.fault = () => undefined
  await pass(5)
  expect(keyboard.state.hostColours).toBeUndefined()
})

it('a keyboard whose page was closed meanwhile is told its own light by the next one', async () => {
  const stop = streamColours()
  await pass(1)
  stop()
  await unplug(keyboard)
  keyboard.log.length = 0
  // The helper plugIn would empty the log that is examined here.
  ports.plugIn(keyboard)
  await pass(30)
  const lights = keyboard.log.filter(([command]) => command === commands.SET_LEDPARAM)
  expect(lights.map(([, mode]) => mode)).toEqual([4])
  // Once is enough.
  await unplug(keyboard)
  keyboard.log.length = 0
  ports.plugIn(keyboard)
  await pass(30)
  expect(keyboard.log.filter(([command]) => command === commands.SET_LEDPARAM)).toEqual([])
})

it('a twin that comes meanwhile leaves a driven keyboard its place among those that the next page looks after', async () => {
  const stop = streamColours()
  await pass(1)
  const twin = newKeyboard()
  ports.plugIn(twin)
  await pass(30)
  // The list knows models, not single keyboards: the twin uses up the entry, and the stream that
  // is still running has to add it again.
  expect(twin.log.some(([command]) => command === commands.SET_LEDPARAM)).toBe(true)
  stop()
  await unplug(twin)
  await unplug(keyboard)
  keyboard.log.length = 0
  ports.plugIn(keyboard)
  await pass(30)
  expect(keyboard.log.some(([command]) => command === commands.SET_LEDPARAM)).toBe(true)
})
