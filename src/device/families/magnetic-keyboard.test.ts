/*
 * Drives the magnetic keyboard protocol against a simulated keyboard and checks both ends: what
 * dev reports, and what reached the keyboard. The log holds the reports it received, state holds
 * what it stored, and fault lets a test have commands refused. Each test starts with a new
 * keyboard and a new protocol object, so no record of earlier writes carries over. Tests that
 * count commands empty the log first, after bringing both sides to a known state.
 */
import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest'
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { KeyConfig } from '@/device/core/key-config'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import { connect, run } from '@/device/link/connected-device.test-support'
import { createDeviceObject } from '@/device/models/device-factory'
import { noFlash } from '@/simulator/devices/firmware'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { simulatedDevices } from '@/simulator/devices/simulated-devices'
import type { MagneticKeyboardProtocol } from './magnetic-keyboard'
import { magneticKeyboardCommands as commands, MagnetismOp } from './magnetic-keyboard-commands'

let keyboard: SimulatedMagneticKeyboard
let dev: MagneticKeyboardProtocol & KeyboardProtocol

// Connecting runs on real time, so the fake clock of the previous test has to go first and the new
// one starts only once dev exists.
beforeEach(async () => {
  vi.useRealTimers()
  keyboard = simulatedDevices.keyboard(noFlash)
  dev = (await createDeviceObject(await connect(keyboard, 3096))) as typeof dev
  vi.useFakeTimers()
})

afterAll(() => void vi.useRealTimers())

/**
 * Ordinary settings for one key. At 100 units to the millimetre, its travel of 2 is stored as 200.
 */
const plain = (original: number, more: Partial<MagnetismMode> = {}): MagnetismMode => ({
  original,
  index: 0,
  mode: 'normal',
  option: 'normal',
  fire: false,
  travel: 2,
  liftTravel: 2.8,
  deadZoneTravel: 0.3,
  ...more,
})

const [KEY_A, KEY_S, KEY_W] = [4, 22, 26]
/**
 * Place of KEY_W in the keyboard's tables. A travel takes two bytes, so its low byte is at 28; a
 * key action takes four and starts at 56.
 */
const W_SLOT = 14
const sent = (command: number) => keyboard.log.filter(report => report[0] === command)
/**
 * Commands from 128 up are reads, which some tests allow where they forbid writes.
 */
const writes = () => keyboard.log.filter(([command]) => command < 128)

describe('magnetic settings', () => {
  it('come back as they were written', async () => {
    // One key for each advanced option, plus one with rapid trigger, so that every conditional
    // table is read at least once.
    const modes = [
      plain(KEY_W, { travel: 0.29, fire: true, firePressTravel: 0.15, fireLiftTravel: 3.3 }),
      plain(KEY_A, { option: 'snap', bindKeyOriginal: 7, bindKeyIndex: 0 }),
      { ...plain(8), option: 'mt', mt_time: 250 } as MagnetismMode,
      { ...plain(9), option: 'dks', dynamicTravel: 0.7, triggerModes: [1, 2, 3, 255] } as MagnetismMode,
    ]
    expect(await run(dev.setMultiMagnetismInfo(modes))).toBe(true)
    const read = (await run(dev.getMultiMagnetismInfo()))!
    const of = (original: number) => read.find(mode => mode.original === original)
    expect(of(KEY_W)).toMatchObject({ travel: 0.29, fire: true, firePressTravel: 0.15, fireLiftTravel: 3.3 })
    expect(of(KEY_A)).toMatchObject({ option: 'snap', bindKeyOriginal: 7 })
    expect(of(8)).toMatchObject({ option: 'mt', mt_time: 250 })
    expect(of(9)).toMatchObject({ option: 'dks', dynamicTravel: 0.7, triggerModes: [1, 2, 3, 255] })
  })

  it('go to the keyboard only as far as they changed, the last write closing the pass', async () => {
    await run(dev.setMultiMagnetismInfo([plain(KEY_W), plain(KEY_A)]))
    keyboard.log.length = 0
    await run(dev.setMultiMagnetismInfo([plain(KEY_W), plain(KEY_A)]))
    // The log is wholly empty: an unchanged bulk write does not even ask the keyboard for
    // anything.
    expect(keyboard.log).toEqual([])
    await run(dev.setMultiMagnetismInfo([plain(KEY_W, { travel: 1 }), plain(KEY_A)]))
    const chunks = sent(commands.SET_MULTI_MAGNETISM)
    // The travel table has 128 slots of two bytes, 256 in all, which takes five chunks. One
    // changed key resends its whole table, but no other table.
    expect(chunks.map(chunk => chunk[1])).toEqual(Array(5).fill(MagnetismOp.触发行程))
    // Byte 4 marks the end of the pass, and only the last chunk may carry it.
    expect(chunks.map(chunk => chunk[4])).toEqual([0, 0, 0, 0, 1])
  })

  it('of all keys know of those of single ones, unless one was refused', async () => {
    const slow = { travel: 1.2, fire: true, firePressTravel: 0.2, fireLiftTravel: 0.2 }
    const bound = (original: number, bindKeyOriginal: number) =>
      plain(original, { option: 'snap', bindKeyOriginal, bindKeyIndex: 0 })
    const quick = plain(KEY_W, { firePressTravel: 0, fireLiftTravel: 0 })
    const pair = [bound(KEY_A, 7), bound(7, KEY_A), plain(KEY_S)]
    // The single writes below are added to the record of a bulk write only when there is one, so
    // this has to come first.
    await run(dev.setMultiMagnetismInfo([quick, bound(KEY_A, KEY_S), plain(7), bound(KEY_S, KEY_A)]))
    await run(dev.setMagnetismInfoSimple(plain(KEY_W, slow), quick))
    // Frees KEY_S from KEY_A, which the next call binds to key 7 instead.
    await run(dev.setMagnetismInfoSimple(plain(KEY_S), bound(KEY_S, KEY_A)))
    await run(dev.setSnapKeySimple(pair[0], pair[1]))
    keyboard.log.length = 0
    await run(dev.setMultiMagnetismInfo([plain(KEY_W, slow), ...pair]))
    // The single writes led to exactly these settings, so nothing is left to write.
    expect(writes()).toEqual([])
    await run(dev.setMultiMagnetismInfo([plain(KEY_W, { ...slow, travel: 1 }), ...pair]))
    // Five chunks are one travel table; the rest is still known from before.
    expect(writes()).toHaveLength(5)
    keyboard.fault = () => 'refuse'
    // A refused write clears the records, since nobody can tell any more what the keyboard holds.
    expect(await run(dev.setMagnetismInfoSimple(plain(KEY_W), plain(KEY_W, slow)))).toBe(false)
    keyboard.fault = () => undefined
    keyboard.log.length = 0
    // With the records gone, each table that these modes say something about is sent again. None
    // of them has a rapid trigger travel, so those tables are absent.
    await run(dev.setMultiMagnetismInfo([plain(KEY_W), ...pair]))
    const tables = sent(commands.SET_MULTI_MAGNETISM).map(([, op]) => op)
    const { 按键模式, 触发行程, 抬起行程, 死区, Snap对号 } = MagnetismOp
    expect(new Set(tables)).toEqual(new Set([按键模式, 触发行程, 抬起行程, 死区, Snap对号]))
  })

  it('of all keys go to each profile, and are no news to the one in use', async () => {
    const all = [plain(KEY_W, { travel: 1 }), plain(KEY_A)]
    const setAll = async () => {
      keyboard.log.length = 0
      await run(dev.setMultiMagnetismInfo(all))
      return keyboard.log.length
    }
    // Makes the profile known before the write. Otherwise the next query would look like a change
    // of profile and clear the record.
    await run(dev.getCurrentProfile())
    await setAll()
    await run(dev.getCurrentProfile())
    // Asking again and getting the same profile keeps the record, so the second write costs
    // nothing.
    expect(await setAll()).toBe(0)
    await run(dev.setCurrentProfile(1))
    await setAll()
    // After the switch the same settings are sent again, and 1 mm stands as 100 in the second
    // profile.
    expect(keyboard.state.magnetism[1][MagnetismOp.触发行程][W_SLOT * 2]).toBe(100)
  })

  it('of one key cost one command for one change', async () => {
    await run(dev.setMagnetismInfoSimple(plain(KEY_W, { travel: 1.2 }), plain(KEY_W)))
    // Bytes 0 to 3 are command, table, slot and closing mark; the value starts at byte 8. 1.2 mm
    // is 120 units, low byte first.
    expect(keyboard.log.map(report => [...report.subarray(0, 4), ...report.subarray(8, 10)])).toEqual([
      [commands.SET_KEY_MAGNETISM, MagnetismOp.触发行程, W_SLOT, 1, 120, 0],
    ])
  })

  it('are not applied by halves', async () => {
    let left = 8
    // Lets eight commands through and refuses those after, which stops the write before its
    // closing mark.
    keyboard.fault = () => (left-- > 0 ? undefined : 'refuse')
    expect(await run(dev.setMultiMagnetismInfo([plain(KEY_W, { travel: 1 })]))).toBe(false)
    const table = keyboard.state.magnetism[0][MagnetismOp.触发行程]
    // Still the 2 mm from before: 200, not the 100 that was being written.
    expect(table[W_SLOT * 2]).toBe(200)
  })

  it('are unknown when a reply is missing', async () => {
    // Three bytes are too short for a reply, and each getter has to give undefined instead of
    // made-up values.
    keyboard.getFeature = async () => new Uint8Array(3)
    expect(await run(dev.getMultiMagnetismInfo())).toBeUndefined()
    expect(await run(dev.getKeyConfig(0, 0))).toBeUndefined()
    expect(await run(dev.getSleepTime())).toBeUndefined()
  })
})

describe('lights', () => {
  const light = { type: 'LightWave', option: 2, bright: 4, speed: 1, rgb: 0xffffff, dazzle: true }

  it('come back as they were written, white too', async () => {
    // The second setting differs in effect, colour and dazzle, so neither pass can succeed on
    // leftovers of the other.
    for (const setting of [light, { ...light, type: 'LightMusicFollow2', dazzle: false, rgb: 0x123456 }]) {
      await run(dev.setLightSetting(setting))
      expect(await run(dev.getLightSetting())).toEqual(setting)
      await run(dev.setSideLightSetting(setting))
      expect(await run(dev.getSideLightSetting())).toEqual(setting)
    }
  })

  it('of the side are neon without an option', async () => {
    await run(dev.setSideLightSetting({ ...light, type: 'LightNeon' }))
    // Byte 4 has to be 8 although the setting passed in has option 2.
    expect(sent(commands.SET_SLEDPARAM)[0][4]).toBe(8)
  })
})

it('sends the clock with the year high byte first', async () => {
  await run(dev.setOLEDClock(new Date(2025, 2, 9, 10, 5, 7)))
  // 2025 is 0x07e9, sent as 0x07 and 0xe9. Date counts months from 0, so the 2 above arrives as 3.
  expect([...keyboard.log[0].subarray(8, 15)]).toEqual([0x07, 0xe9, 3, 9, 10, 5, 7])
})

it('writes a whole layer and an Fn layer with every slot', async () => {
  const off = { type: 'forbidden', original: 0x0300e200, index: 0 } as const
  expect(await run(dev.setKeyConfig([off], 1, 0))).toBe(true)
  // Only the key that was passed comes back, so the slots filled in around it do not read as
  // settings.
  expect(await run(dev.getKeyConfig(1, 0))).toEqual([off])
  expect(await run(dev.setFnKeyConfig([off], 0, 'mac'))).toBe(true)
  expect(await run(dev.getFnKeyConfig(0, 'mac'))).toEqual([off])
})

it('writes a macro before the key that plays it, and no key for a macro that does not fit', async () => {
  const step = { type: 'keyboard', action: 'down', value: KEY_A } as const
  const playing = (steps: number): KeyConfig => ({
    type: 'ConfigMacro',
    original: KEY_W,
    index: 0,
    macro: Array(steps).fill(step),
    macroType: 'on_off',
    repeatCount: 1,
    macroIndex: 5,
  })
  const action = () => keyboard.state.layers[0][0].slice(W_SLOT * 4, W_SLOT * 4 + 4)
  // The macro is too long, so the call fails and the key keeps its former action, as the next
  // check shows.
  expect(await run(dev.setKeyConfigSimple(playing(100), 0))).toBe(false)
  expect(action()).toEqual([0, 0, KEY_W, 0])
  expect(await run(dev.setKeyConfigSimple(playing(1), 0))).toBe(true)
  // The third byte is the macroIndex of 5, the place where the next line finds the stored steps.
  expect(action()).toEqual([9, 1, 5, 0])
  expect(keyboard.state.macros[5].slice(0, 6)).toEqual([1, 0, KEY_A, 0x80, 0, 0])
  // Read back, the key names only the macro's place; writing that again leaves the macro as it is.
  await run(dev.setKeyConfig((await run(dev.getKeyConfig(0, 0)))!, 0, 0))
  expect(keyboard.state.macros[5][2]).toBe(KEY_A)
})
