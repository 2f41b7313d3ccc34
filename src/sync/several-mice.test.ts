/*
 * Puts one to three simulated mice of one kind through forty random steps of editing, plugging,
 * unplugging and sleep, drawn from a seed. Each mouse can be reached by its cable and through its
 * own receiver, and both lead to the same simulated memory. Edits go through the store and leave a
 * wish: the value asked for, and a function that reads the memory later. At the end each mouse
 * gets exactly one link and time to catch up, and then wishes, marks and shown pages are checked
 * against the memories.
 */
import { afterAll, afterEach, beforeAll, expect, it, onTestFailed } from 'vitest'
import { readU16, u16ToBytes } from '@/device/core/bytes'
import { sessionKeyOf } from '@/device/core/device-descriptor'
import type { DJ } from '@/device/core/device-state-model'
import { KeyCode } from '@/device/core/special-key-code'
import { paired, SimulatedReceiver } from '@/simulator/devices/receiver'
import { plainReceiver } from '@/simulator/devices/simulated-receivers'
import type { SimulatedDevice } from '@/simulator/devices/simulated-device'
import { handleSwitchDevice } from '@/store/connection'
import { removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { selectButton, 恢复改键_鼠标, 设置改键_鼠标 } from '@/store/mouse/mouse-remap'
import { canEditTables, saveTable } from '@/store/mouse/recoil-editor'
import { stubStorage } from '@/store/storage.test-support'
import { randomFrom } from './random-edits.test-support'
import { seeds, setting, type Wish } from './random-settings.test-support'
import { messages, newDevice, pass, ports, record, startSessions, store } from './sessions.test-support'

/**
 * Where each kind has its options. The time to sleep by Bluetooth is changed by nobody here: it tells the mice apart, and
 * whether one got what is another's.
 */
const ofCh585 = { mark: 13, debounce: 9, sleep: 11, scroll: 10, fps: 28 }
/**
 * Offsets into the options. Sleep and mark take two bytes each: for mouse-ch585 the time to sleep
 * fills 11 and 12, the mark 13 and 14. The others are read as single bytes.
 */
const places = {
  'mouse-ch585': ofCh585,
  'mouse-nrf54l': ofCh585,
  'mouse-pan1080': { mark: 40, debounce: 10, sleep: 42, scroll: 15, fps: 54 },
}
const kinds = Object.keys(places) as (keyof typeof places)[]
const OPTIONS = 16
const FIRST_MARK = 601

/**
 * The marks are 601, 602 and 603, set before anything is plugged in. Two bytes replace two, so the
 * offsets behind them stay right.
 */
function newMouse(kind: (typeof kinds)[number], number: number) {
  const device = newDevice(kind)
  const place = places[kind]
  const mark = FIRST_MARK + number
  device.state.settings[OPTIONS].splice(place.mark, 2, ...u16ToBytes(mark))
  const radio = paired<SimulatedDevice>(device)
  const receiver = new SimulatedReceiver(plainReceiver, { mouse: radio })
  return { device, place, mark, radio, receiver, plugged: new Set<SimulatedDevice>() }
}
type Mouse = ReturnType<typeof newMouse>

let mice: Mouse[] = []
let trace: string[] = []
const figures = { runs: 0, edits: 0, texts: 0 }

beforeAll(startSessions)
afterAll(() => void (process.env.SEEDS && console.info(JSON.stringify(figures))))
// Runs after a failed test too, so that no mouse of one seed is still plugged in during the next.
// It relies on `plugged`, which toggle keeps in step with the ports.
afterEach(async () => {
  for (const { plugged } of mice) for (const device of plugged) ports.unplug(device)
  await pass(5)
})

const texts = () => messages.filter(({ type }) => type !== 'success').length
const markOf = ({ 其他设置: general }: DJ) => general.sleepTime.time_bt
const optionsOf = ({ device }: Mouse) => device.state.settings[OPTIONS]

/**
 * Pulls what is plugged in and plugs in what is not; delete both tells which it was and takes it
 * out of the set.
 */
function toggle({ mark, plugged, device, radio }: Mouse, plug: SimulatedDevice): void {
  const isThere = plugged.delete(plug)
  trace.push(`${mark} ${plug === device ? 'cable' : 'receiver'} ${isThere ? 'leaves' : 'comes'}`)
  if (isThere) ports.unplug(plug)
  else ports.plugIn(plug)
  if (!isThere) plugged.add(plug)
  // It is off the air while it hangs on a cable.
  if (plug === device) radio.isAwake = isThere
}

/**
 * Usage 0 restores the button, 1 to 3 give it KeyA to KeyC. Slot 4 with usage 2 expects [0, 5, 0,
 * 0] in bytes 16 to 19 of the profile. While the record has no layers there is no wish.
 */
function remap({ device }: Mouse, { below, pick }: ReturnType<typeof randomFrom>): Wish | undefined {
  const [button, slot] = pick([
    [KeyCode.Back, 4],
    [KeyCode.Forward, 3],
  ])
  const { 显示按键层: profile, 所有改键信息: layers } = record().KB改键设置
  if (!layers.length) return
  selectButton(store, { original: button, index: 0 })
  const usage = below(4)
  store.改键_组合键列表_全局 = [['KeyA', 'KeyB', 'KeyC'][usage - 1]]
  if (usage) 设置改键_鼠标(store, '组合键')
  else 恢复改键_鼠标(store)
  const value = usage ? [0, 3 + usage, 0, 0] : [1, 0, button === KeyCode.Back ? 243 : 244, 0]
  // Stays with the profile that was shown at the edit: this is called at the end of the run, when
  // the page may show another.
  const held = () => device.state.buttons[profile].slice(slot * 4, slot * 4 + 4)
  return { name: `button ${slot} of ${profile}`, value, held }
}

function saveRecoil({ device }: Mouse, { below }: ReturnType<typeof randomFrom>): Wish | undefined {
  const index = below(3)
  if (!record().鼠标设置.枪械信息[index] || !canEditTables(store)) return
  const value = [1 + below(200), 2, 3]
  Object.assign(store.state_鼠标改键.压枪键, { 压枪键索引: index, 当前Ui子弹列表: value })
  saveTable(store)
  return { name: `recoil ${index}`, value, held: () => device.state.guns[index]?.slice(0, 3) }
}

/**
 * Hands back functions, so that only the one that is picked changes anything. time_24 is drawn
 * from 60 to 249, which fits the single byte that `held` reads.
 */
function editsOf(mouse: Mouse, random: ReturnType<typeof randomFrom>): (() => Wish | undefined)[] {
  const { below } = random
  const { 其他设置: general, 鼠标设置: own } = record()
  const { debounce, sleep, scroll, fps } = mouse.place
  const held = (at: number) => () => optionsOf(mouse)[at]
  return [
    () => setting(general, 'debounce', 1 + below(9), held(debounce)),
    () => setting(general.sleepTime, 'time_24', 60 + below(190), held(sleep)),
    () => setting(own, 'scrollUpTime', 1 + below(200), held(scroll)),
    () => setting(own, 'FPS', below(2) === 1, () => optionsOf(mouse)[fps] === 1),
    () => remap(mouse, random),
    () => saveRecoil(mouse, random),
  ]
}

/** What a page shows, and what its mouse has. */
function compared(device: DJ) {
  const { 其他设置: general, 鼠标设置: own } = device
  const shown = [general.debounce, general.sleepTime.time_24, own.scrollUpTime, own.FPS]
  // A page whose mark belongs to none of the mice gets an empty list here. That can't equal the
  // four values shown, so a wrong mark fails the comparison as well.
  const held = mice
    .filter(({ mark }) => mark === markOf(device))
    .flatMap(mouse => {
      const { debounce, sleep, scroll, fps } = mouse.place
      const options = optionsOf(mouse)
      return [options[debounce], readU16(options, sleep), options[scroll], options[fps] === 1]
    })
  return { shown, held }
}

/**
 * The seed chooses the kind too: seed 4 gives kinds[1], which is mouse-nrf54l.
 */
const runs = seeds('1-6').map((seed): [(typeof kinds)[number], number] => [kinds[seed % 3], seed])

it.each(runs)('each %s of several takes its own edits, or its user hears that it did not (%i)', async (kind, seed) => {
  const random = randomFrom(seed)
  const { below, pick } = random
  // One entry for each mouse and setting. A later edit replaces the earlier one, so only the last
  // value has to arrive.
  const wishes = new Map<string, Wish & { heard: number }>()
  mice = Array.from({ length: 1 + below(3) }, (_, number) => newMouse(kind, number))
  trace = []
  onTestFailed(() => console.info(trace.join('\n')))
  stubStorage()
  removeKeyConfigCache(mice[0].device.identity.id)
  messages.length = 0

  const edit = () => {
    const devices = store.getCurrentDeviceList()
    if (below(2) && devices.length) handleSwitchDevice(store, sessionKeyOf(pick(devices).deviceType))
    const { isOnline, isSleep, deviceType } = record()
    const mouse = mice.find(({ mark }) => mark === markOf(record()))
    // Nobody looks for a mouse that hangs on a cable among those that sleep.
    const isElsewhere = mouse?.plugged.has(mouse.device) && deviceType.connect !== 'usb'
    // Before isTold the record need not hold the mouse's own settings, and an edit would start
    // from values that are not its own.
    if (!isOnline || !record().session.isTold() || !mouse || isElsewhere) return
    const wish = pick(editsOf(mouse, random))()
    if (!wish) return
    figures.edits++
    trace.push(`${mouse.mark} ${deviceType.connect}${isSleep ? ' asleep' : ''}: ${wish.name} = ${wish.value}`)
    // Counted after the edit, so that only a text that comes later can excuse its loss.
    wishes.set(`${mouse.mark} ${wish.name}`, { ...wish, heard: texts() })
  }
  // Six of the nine entries edit, so about two steps in three do, with one to three attempts each.
  const happen = [
    ...Array<() => void>(6).fill(() => {
      for (let count = below(3); count >= 0; count--) edit()
    }),
    () => {
      const mouse = pick(mice)
      toggle(mouse, pick([mouse.device, mouse.receiver]))
    },
    () => {
      const { plugged, device, radio, mark } = pick(mice)
      radio.isAwake = !plugged.has(device) && !radio.isAwake
      trace.push(`${mark} ${radio.isAwake ? 'wakes' : 'sleeps'}`)
    },
    /** A hub takes all along. */
    () => {
      // toggle deletes from the set that is being walked. A Set allows that, and nothing is added
      // back, since toggle adds only what was not there.
      if (!below(3)) for (const mouse of mice) for (const plug of mouse.plugged) toggle(mouse, plug)
    },
  ]
  for (const mouse of mice) toggle(mouse, pick([mouse.device, mouse.receiver]))
  await pass(60)
  for (let step = 0; step < 40; step++) {
    pick(happen)()
    const seconds = pick([0.05, 0.5, 3, 15, 40])
    trace.push(`  ${seconds} s, ${texts()} texts`)
    await pass(seconds)
  }
  // What waits for one that sleeps gets there when that is used again.
  for (const mouse of mice) {
    const { plugged, device, receiver, radio } = mouse
    // With both links or none, toggling the cable leaves exactly one: the receiver if both were
    // in, the cable if neither was.
    if (plugged.has(receiver) === plugged.has(device)) toggle(mouse, device)
    radio.isAwake = !plugged.has(device)
  }
  await pass(120)
  figures.runs++
  figures.texts += texts()

  // A wish is lost when the memory differs and no text came after it, whichever mouse that text
  // was about. JSON compares numbers, booleans and arrays alike.
  const lost = [...wishes].flatMap(([name, { value, held, heard }]) =>
    JSON.stringify(held()) === JSON.stringify(value) || texts() > heard ? [] : [[name, value, held()]],
  )
  expect(lost).toEqual([])
  // No edit here touches a mark, so a changed one means that a mouse was given options that are
  // not its own.
  const marks = mice.map(mouse => readU16(optionsOf(mouse), mouse.place.mark))
  expect(marks).toEqual(mice.map(({ mark }) => mark))
  const devices = store.getCurrentDeviceList().filter(({ deviceType }) => deviceType.type === 'mouse')
  const pages = devices.map(compared)
  expect(pages.map(({ shown }) => shown)).toEqual(pages.map(({ held }) => held))
})
