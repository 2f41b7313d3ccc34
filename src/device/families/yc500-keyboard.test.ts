/*
 * Runs the keyboard class against simulated keyboards and checks both sides: what its methods
 * return, and what reached the simulator's log and state. Each test starts with a newly plugged in
 * keyboard, whose device object and slot of W are shared through module variables. Three tests
 * plug in another model first, since they are about what differs between models. Connecting takes
 * place in real time, everything after it on a fake clock.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { fullDeviceCatalog } from '@/device/catalog/full-catalog'
import type { KeyConfig } from '@/device/core/key-config'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import { connect, run } from '@/device/link/connected-device.test-support'
import { createDeviceObject } from '@/device/models/device-factory'
import { noFlash } from '@/simulator/devices/firmware'
import { simulateModel } from '@/simulator/devices/any-model'
import type { SimulatedYc500Keyboard } from '@/simulator/devices/yc500-keyboard'
import type { CommonKbYc500 } from './yc500-keyboard'
import { yc500KeyboardCommands as commands } from './yc500-keyboard-commands'

const KEY_A = 4
const KEY_W = 26

let keyboard: SimulatedYc500Keyboard
let dev: CommonKbYc500
let slotOfW: number

/**
 * Can be called again within a test, when the clock is already a fake one. That is why it first
 * goes back to real timers: the awaited connection would otherwise wait for a clock that nobody
 * moves. A name that the catalog lacks makes it throw.
 */
async function plugIn(name: string) {
  vi.useRealTimers()
  keyboard = (await simulateModel(name, noFlash)) as SimulatedYc500Keyboard
  const { id } = fullDeviceCatalog.find(entry => entry.name === name)!
  dev = (await createDeviceObject(await connect(keyboard, id))) as CommonKbYc500
  // Looked up anew for each model, since the slot comes from the default matrix of the device just
  // made.
  slotOfW = dev.findIndexInDefaultMatrix({ original: KEY_W, index: 0 })!
  vi.useFakeTimers()
}

beforeEach(() => plugIn('yc500_qv192_soc'))

// The device ends while the fake clock still runs, because timers set on that clock can only be
// cleared there.
afterEach(() => {
  dev.destory()
  vi.useRealTimers()
})

/**
 * Byte 0 of a report is its command. The log is filtered at each call, so the result covers what
 * was sent up to then.
 */
const sent = (command: number) => keyboard.log.filter(report => report[0] === command)

const toB: KeyConfig = { type: 'combo', original: KEY_A, index: 0, skey: 0, key: 5, key2: 0 }
const off: KeyConfig = { type: 'forbidden', original: KEY_W, index: 0 }
/**
 * Key A with its own code in all three fields. The tests expect this to bring back the default of
 * a layer, not to count as a binding.
 */
const restored: KeyConfig = { type: 'combo', original: KEY_A, index: 0, skey: KEY_A, key: KEY_A, key2: KEY_A }
/**
 * The values are chosen for the round trip: 300 doesn't fit in one byte, and dx is negative.
 */
const macro: KeyConfig = {
  type: 'ConfigMacro',
  original: KEY_W,
  index: 0,
  macroIndex: 7,
  macroType: 'repeat_times',
  repeatCount: 3,
  macro: [
    { type: 'keyboard', action: 'down', value: 4 },
    { type: 'keyboard', action: 'up', value: 4 },
    { type: 'delay', value: 300 },
    { type: 'mouse_move', dx: -3, dy: 4 },
    { type: 'delay', value: 20 },
  ],
}

const travels = { travel: 1.2, liftTravel: 2, deadZoneTravel: 0.3 }
/**
 * The further settings are spread last, so they win over the shared travels.
 */
const plain = (original: number, more: Partial<MagnetismMode> = {}): MagnetismMode => ({
  original,
  index: 0,
  mode: 'normal',
  option: 'normal',
  fire: false,
  ...travels,
  ...more,
})

describe('keys', () => {
  it('are written one by one and as a layer, on their sub-layer', async () => {
    expect(await run(dev.setKeyConfigSimple(toB, 1, 2))).toBe(true)
    // The layer's byte follows the command. With four sub-layers to a profile, profile 1 and
    // sub-layer 2 give 1 * 4 + 2 = 6.
    expect([...sent(commands.SET_KEYMATRIX_SIMPLE)[0].subarray(1, 2)]).toEqual([6])
    expect(await run(dev.setKeyConfig([off], 1, 0))).toBe(true)
    // One report for each of the LAYER_PARTS.
    expect(sent(commands.SET_KEYMATRIX)).toHaveLength(9)
    // Only keys that differ from the default are listed. The key written above lies on another
    // sub-layer and must not show up here.
    expect(await run(dev.getKeyConfig(1, 0))).toEqual([off])
    expect(await run(dev.getKeyConfig(0, 0))).toEqual([])
  })

  it('play macros that come back as they were written', async () => {
    expect(await run(dev.setKeyConfigSimple(macro, 0))).toBe(true)
    expect(await run(dev.getKeyConfig(0))).toEqual([macro])
    await run(dev.setFnKeyConfigSimple(macro, 0, 'win'))
    expect(await run(dev.getFnKeyConfig(0, 'win'))).toContainEqual(macro)
    // A layer that is written again by macro places alone must not empty them.
    await run(dev.setKeyConfig([{ ...macro, macro: [], repeatCount: 0 } as KeyConfig], 0))
    // The key still names macro 7, so its five steps and its count of 3 are read back, although
    // the last write carried an empty list and a count of 0.
    expect(await run(dev.getKeyConfig(0))).toEqual([macro])
  })

  it('get their default back on the Fn layer', async () => {
    expect(await run(dev.setFnKeyConfigSimple(toB, 0, 'win'))).toBe(true)
    const slot = dev.findIndexInDefaultMatrix(toB)!
    // A slot takes four bytes. The function slices anew at each call, so it shows the state after
    // the latest write.
    const cell = () => keyboard.state.fnLayers[0][0].slice(slot * 4, slot * 4 + 4)
    expect(cell()).toEqual([0, 0, 5, 0])
    await run(dev.setFnKeyConfigSimple(restored, 0, 'win'))
    expect(cell()).toEqual(dev.fnMatrixOf('win').slice(slot * 4, slot * 4 + 4))
  })

  it('reach the Fn layer of their system, whichever the keyboard is set to', async () => {
    // A deep copy, since comparing the state with a reference to itself would prove nothing.
    const [win] = structuredClone(keyboard.state.fnLayers)
    // If the keyboard is set to the other system, the single key is put into the whole matrix of
    // this one, which is then written as a layer.
    await run(dev.setFnKeyConfigSimple(toB, 0, 'mac'))
    expect(await run(dev.getFnKeyConfig(0, 'mac'))).toContainEqual(toB)
    expect(keyboard.state.fnLayers[0]).toEqual(win)
  })
})

describe('magnetic settings', () => {
  it('have a byte each, and come back as they were written', async () => {
    const modes = [
      plain(KEY_W, { fire: true, firePressTravel: 0.1, fireLiftTravel: 3.3 }),
      plain(KEY_A, { travel: 0, deadZoneTravel: 0 }),
      { ...plain(7), option: 'dks', dynamicTravel: 0.5, triggerModes: [1, 2, 3, 255] } as MagnetismMode,
    ]
    expect(await run(dev.setMultiMagnetismInfo(modes))).toBe(true)
    const read = (await run(dev.getMultiMagnetismInfo()))!
    const of = (original: number) => read.find(mode => mode.original === original)
    expect(of(KEY_W)).toMatchObject({ ...travels, fire: true, firePressTravel: 0.1, fireLiftTravel: 3.3 })
    // The shortest travel that the keyboard knows.
    expect(of(KEY_A)).toMatchObject({ travel: 0.1, deadZoneTravel: 0 })
    expect(of(7)).toMatchObject({ option: 'dks', dynamicTravel: 0.5, triggerModes: [1, 2, 3, 255] })
    // Slots without a key have 0 as their original and are filtered out when the modes are
    // decoded.
    expect(read.every(({ original }) => original !== 0)).toBe(true)
  })

  it('are applied at the first write without dynamic keys too, and sent only when they changed', async () => {
    await run(dev.setMultiMagnetismInfo([plain(KEY_W)]))
    // 1.2 mm are 12 tenths, and the byte is one less, 11. So 0 stands for the shortest travel, 0.1
    // mm, which is what a travel of 0 comes back as in the test above.
    expect(keyboard.state.magnetism[0][0][slotOfW]).toBe(11)
    // Emptied in place, so that the log then holds just what the second, equal write sends.
    keyboard.log.length = 0
    await run(dev.setMultiMagnetismInfo([plain(KEY_W)]))
    expect(keyboard.log).toEqual([])
  })
})

it('tells how far each key is pressed', async () => {
  // The expected 0.5 means that 800 lies 200 away from the key's highest reading, half of the 400
  // that make up a whole press.
  keyboard.readings.current[slotOfW] = 800
  const readings = (await run(dev._getJiaoZhunXinXi()))!
  expect(readings.filter(({ 行程值 }) => 行程值 > 0)).toEqual([{ 磁通量: 0, 行程值: 0.5, original: KEY_W, index: 0 }])
})

it('shows a picture and an animation by key', async () => {
  const picture = [{ hid: KEY_W, index: 0, rgb: 0x010203 }]
  // Three bytes of colour for each slot, here those of W.
  const place = [slotOfW * 3, slotOfW * 3 + 3]
  expect(await run(dev.setLightPic(picture, 0))).toBe(true)
  expect(keyboard.state.pictures[0].slice(...place)).toEqual([1, 2, 3])
  await run(dev.setUserGif({ picArr: picture, currentFrame: 1, frameNum: 2, frameDelay: 300 }))
  expect(keyboard.state.animation[1].slice(...place)).toEqual([1, 2, 3])
  // Byte 4 follows the command, the part, the frame and the number of frames. A delay of 300 is
  // cut to the 255 that one byte can hold.
  expect(sent(commands.SET_USERGIF)[0][4]).toBe(255)
})

it('changes one key of a model that takes only whole layers', async () => {
  await plugIn('yzw_qv196_qv197_soc')
  await run(dev.setKeyConfigSimple(toB, 7))
  // The second change must keep the first one, though the whole layer is written each time.
  await run(dev.setKeyConfigSimple(off, 7))
  expect(await run(dev.getKeyConfig(7))).toEqual([toB, off])
  await run(dev.setKeyConfigSimple(restored, 7))
  expect(await run(dev.getKeyConfig(7))).toEqual([off])
})

it('gives a model that needs it a second after each macro, before the layer that plays it', async () => {
  await plugIn('yzw_qv196_qv197_soc')
  // The fake clock drives Date.now() too, so the pause can be measured without waiting for it.
  const begin = Date.now()
  await run(dev.setKeyConfig([toB, macro], 7))
  expect(Date.now() - begin).toBeGreaterThanOrEqual(1000)
  expect(await run(dev.getKeyConfig(7))).toEqual([toB, macro])
})

it('tells its version in its own way when it is a fast one, and takes no rate that it lacks', async () => {
  await plugIn('yc3121_qv217_dm_hall_8k')
  expect(await run(dev.getUSBVersion())).toBe(0x0210)
  expect(await run(dev.setReportRate(4000))).toBe(true)
  // Refused before anything is sent, so the rate read back next is still 4000.
  expect(await run(dev.setReportRate(250))).toBe(false)
  expect(await run(dev.getReportRate())).toBe(4000)
})
