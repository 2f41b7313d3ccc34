/*
 * Puts a simulated keyboard through seeded random edits over different links and expects that no
 * setting is lost or overwritten. editsOf changes the record and tells how to read the same value
 * from the keyboard's bytes. incidentsOf holds changes that the keyboard makes itself, and
 * elsewhereOn alters its state without any report. editAtRandom receives all three together with a
 * snapshot function, and its result is judged at the end.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import type { DJ } from '@/device/core/device-state-model'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import { firstLightModes } from '@/device/families/keyboard-lighting'
import { readOf } from '@/device/families/reports'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import type { randomFrom } from './random-edits.test-support'
import {
  editAtRandom,
  type ForeignSetting,
  linkNames,
  type LinkName,
  printFigures,
  resetsOf,
  seeds,
  setting,
} from './random-settings.test-support'
import { newKeyboard, record, startSessions } from './sessions.test-support'

/** The slot of a key. */
const A = 9
/**
 * The index is the byte the keyboard holds: 1 stands for 4000, 3 for 1000 and 4 for 500, which are
 * the rates picked below.
 */
const rates = [8000, 4000, 2000, 1000, 500, 125, 250]

beforeAll(startSessions)
afterAll(printFigures)

/**
 * Cloned, so that a snapshot keeps its values when the record changes later.
 */
const shownBy = ({ 其他设置: general, 磁轴, light, sideLight, sku }: DJ) =>
  structuredClone({
    general: [general.reportRate, general.debounce, general.autoOsen, general.sleepTime, general.LED.ledOff],
    switches: [磁轴.RTStab_value, 磁轴.WASDSwap, 磁轴.防误触模式, 磁轴.磁轴键盘模式],
    lights: [light.lightType, light.data[light.lightType], sideLight.lightType, sku.skuValue],
  })

const editsOf =
  (keyboard: SimulatedMagneticKeyboard) =>
  ({ below, pick }: ReturnType<typeof randomFrom>) => {
    // Returns a reader, not a value, so the state is looked at whenever the reader is called.
    // Settings the keyboard does not hold yet count as 0.
    const byte = (write: number, at: number) => () => keyboard.state.settings[write]?.[at] ?? 0
    // Low byte first: 44 followed by 1 is 44 + 256 = 300.
    const word = (write: number, at: number) => () => byte(write, at)() + 256 * byte(write, at + 1)()
    const flag = (write: number, at: number) => () => byte(write, at)() === 1
    const general = () => record().其他设置
    /** The record has other objects for these whenever the keyboard has told them. */
    const lights = {
      // setting is handed one object and a property name, so these accessors look the current
      // object up on each access. Passing general().LED itself would leave later accesses with an
      // outdated object.
      get ledOff() {
        return general().LED.ledOff
      },
      set ledOff(isOff) {
        general().LED.ledOff = isOff
      },
    }
    const sleepTime = {
      get time_24() {
        return general().sleepTime.time_24
      },
      set time_24(seconds) {
        general().sleepTime.time_24 = seconds
      },
      get time_bt() {
        return general().sleepTime.time_bt
      },
      set time_bt(seconds) {
        general().sleepTime.time_bt = seconds
      },
    }
    const switches = () => record().磁轴
    const isOn = () => below(2) === 1
    // Each entry pairs a new value for the record with a reader that turns the keyboard's bytes
    // into the same unit. A stability byte of 3, for instance, reads as 75.
    return [
      () => setting(general(), 'reportRate', pick([500, 1000, 4000]), () => rates[byte(commands.SET_REPORT_RATE, 2)()]),
      () => setting(general(), 'debounce', 1 + below(9), byte(commands.SET_DEBOUNCE, 1)),
      () => setting(general(), 'autoOsen', isOn(), flag(commands.SET_AUTO_OS, 1)),
      () => setting(sleepTime, 'time_24', 60 * (1 + below(9)), word(commands.SET_SLEEPTIME, 10)),
      () => setting(sleepTime, 'time_bt', 60 * (1 + below(9)), word(commands.SET_SLEEPTIME, 8)),
      () => setting(lights, 'ledOff', isOn(), flag(commands.SET_LED_OPTION, 11)),
      () => setting(switches(), 'RTStab_value', 25 * below(5), () => 25 * byte(commands.SET_KBOPTION, 4)()),
      () => setting(switches(), 'WASDSwap', isOn(), flag(commands.SET_KBOPTION, 5)),
      () => setting(switches(), '防误触模式', isOn(), flag(commands.SET_KBOPTION, 3)),
      () => {
        const system = () => (['win', 'mac'] as const)[byte(commands.SET_KBOPTION, 1)()]
        return setting(record().KB改键设置, '当前Fn系统', pick(['win', 'mac']), system)
      },
      () => {
        const { 灯效编辑: editor } = record()
        // A picture still being written must not have its frames exchanged, so there is no edit
        // this time.
        if (editor.写入自定义层 !== 'none_调用结束') return
        const rgb = below(2 ** 24)
        editor.灯效rgb_frames = [{ allKey: [{ key: 'KeyA', rgb }], delay: 100 }]
        // Starts the job, which is why the frames are set first.
        editor.写入自定义层 = 'start_开始调用'
        // Slot 9 has bytes 27 to 29, joined into one number with the highest part first: 1, 2, 3
        // gives 66051.
        const held = () => keyboard.state.pictures[0].slice(A * 3, A * 3 + 3).reduce((all, part) => all * 256 + part, 0)
        return { name: 'picture', value: rgb, held }
      },
      () => setting(record().sku, 'skuValue', 1 + below(3), byte(commands.SET_SKU, 1)),
      () => {
        const { light } = record()
        const type = pick(['LightAlwaysOn', 'LightBreath', 'LightNeon'])
        return setting(light, 'lightType', type, () => firstLightModes[byte(commands.SET_LEDPARAM, 1)()])
      },
    ]
  }

const incidentsOf =
  (keyboard: SimulatedMagneticKeyboard) =>
  ({ pick }: ReturnType<typeof randomFrom>) => {
    // The pattern that an incident returns matches the name of the setting it has touched.
    return [
      () => {
        keyboard.change(commands.SET_REPORT_RATE, [0, pick([1, 3, 4])], 0x02, 0, 0)
        return /reportRate/
      },
      () => {
        keyboard.change(commands.SET_LEDPARAM, [pick([1, 4]), 3, 3, 7, 0, 0, 0], 0x04, 0, 0)
        return /lightType/
      },
      ...resetsOf(keyboard),
    ]
  }

const elsewhereOn =
  (keyboard: SimulatedMagneticKeyboard) =>
  ({ below, pick }: ReturnType<typeof randomFrom>, hasLeft: boolean): (() => ForeignSetting)[] => {
    const setting = (name: string, write: number, at: number, value: () => number) => () => {
      const { settings } = keyboard.state
      // A setting the keyboard never held gets the first byte from readOf and sixteen zeros,
      // enough for each index used below.
      settings[write] ??= [readOf(write), ...Array(16).fill(0)]
      settings[write][at] = value()
      // Goes through keyboard.state once more, so it reads the current bytes even if the state was
      // replaced meanwhile.
      return { name, held: () => keyboard.state.settings[write]?.[at] }
    }
    const options = [
      setting('RTStab_value', commands.SET_KBOPTION, 4, () => below(5)),
      setting('WASDSwap', commands.SET_KBOPTION, 5, () => below(2)),
      setting('防误触模式', commands.SET_KBOPTION, 3, () => below(2)),
      setting('当前Fn系统', commands.SET_KBOPTION, 1, () => below(2)),
    ]
    // Without hasLeft, only bytes of SET_KBOPTION are open to change.
    if (!hasLeft) return options
    // Only the low byte of time_24 is written, so its values end at 240 instead of the 540 that an
    // edit can reach.
    return [
      ...options,
      setting('reportRate', commands.SET_REPORT_RATE, 2, () => pick([1, 3, 4])),
      setting('debounce', commands.SET_DEBOUNCE, 1, () => 1 + below(9)),
      setting('time_24', commands.SET_SLEEPTIME, 10, () => 60 * (1 + below(4))),
      setting('ledOff', commands.SET_LED_OPTION, 11, () => below(2)),
      setting('skuValue', commands.SET_SKU, 1, () => 1 + below(3)),
    ]
  }

/**
 * Setting SEEDS leaves out the three fixed runs added below.
 */
const runs = linkNames.flatMap(link => seeds('1-4').map((seed): [LinkName, number] => [link, seed]))
// It once lost what was chosen after a sleep, because the keyboard was believed to hold that.
if (!process.env.SEEDS) runs.push(['receiver', 661])
// In a hurry.
if (!process.env.SEEDS) runs.push(['receiver', 60_001], ['bluetooth', 60_002])

it.each(runs)('a keyboard by %s takes every setting, or its user hears that it did not (%i)', async (link, seed) => {
  const keyboard = newKeyboard()
  const { lost, overwritten, settled, found } = await editAtRandom({
    device: keyboard,
    type: 'keyboard',
    link,
    seed,
    edits: editsOf(keyboard),
    incidents: incidentsOf(keyboard),
    elsewhere: elsewhereOn(keyboard),
    shown: () => shownBy(record()),
  })
  expect([lost, overwritten]).toEqual([[], []])
  expect(settled).toEqual(found)
})
