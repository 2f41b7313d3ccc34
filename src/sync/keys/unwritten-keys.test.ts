/*
 * Makes key edits at awkward moments, during a factory reset, a reading, a write or a change of
 * profile, and checks that the later choice wins both on the keyboard and on the page. An edit
 * goes through the store, as the page would make it, while `heldOn` looks into the simulated
 * keyboard's memory and `shown` into the record. The `delay` and `fault` of the simulated keyboard
 * stretch or interrupt its answers, so that an edit falls into the gap that a test is about.
 */
import { beforeAll, beforeEach, describe, expect, it } from 'vitest'
import { magneticKeyboardCommands as commands, MagnetismOp } from '@/device/families/magnetic-keyboard-commands'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { 同步到设备_高级键_长按连点_TGL } from '@/store/keys/advanced-keys'
import { removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { configOf } from '@/store/keys/key-layers'
import { 恢复出厂设置 } from '@/store/factory-reset'
import { 同步到设备_高级键_SnapKey } from '@/store/keys/key-pairs'
import { 读取设备配置 } from '@/store/read-settings'
import { 设置改键 } from '@/store/keys/remap'
import { 设置按下 } from '@/store/keys/travel'
import {
  messages,
  pass,
  plugInNewKeyboard,
  ports,
  record,
  startSessions,
  store,
  unplug,
} from '../sessions.test-support'

/** Slots of the keys below: six to a column. */
const CAPS = 3
/**
 * Column 1, row 3, counted from zero: 1 * 6 + 3.
 */
const A = 9
const W = 14

let keyboard: SimulatedMagneticKeyboard

beforeAll(startSessions)
beforeEach(async () => {
  // A fresh keyboard for each test. The function returned here is run by vitest as the cleanup
  // after the test.
  keyboard = await plugInNewKeyboard()
  return () => unplug(keyboard)
})

function remap(code: string, to: string): void {
  store.当前选中按键_单键 = code
  store.改键_组合键列表_全局 = [to]
  设置改键(store)
}

/**
 * The flag decides which layer an edit is for and is shared through the store, so it must be put
 * back, or the next plain remap would land on the Fn layer.
 */
function remapFn(code: string, to: string): void {
  store.isFnLayer = true
  remap(code, to)
  store.isFnLayer = false
}

function setTravel(value: number): void {
  store.当前选中按键_单键 = 'KeyW'
  store.当前选中按键_多键 = ['KeyW']
  设置按下(store, value)
}

/** The three kinds of key edits. */
function edit(): void {
  remap('CapsLock', 'KeyA')
  setTravel(1.2)
  remapFn('KeyA', 'KeyB')
}

/**
 * Four bytes for each slot: slot 9 has bytes 36 to 39.
 */
const actionIn = (matrix: number[], slot: number) => matrix.slice(slot * 4, slot * 4 + 4)

/**
 * Travels take two bytes with the low one first, so W is at 28. The low byte is enough for 120.
 * The Fn layer is the same one whatever `profile` is.
 */
const heldOn = (profile: number) => [
  actionIn(keyboard.state.layers[profile][0], CAPS),
  keyboard.state.magnetism[profile][MagnetismOp.触发行程][W * 2],
  actionIn(keyboard.state.fnLayers[0][0], A),
]

/**
 * Keys are held as HID usages, 4 for A and 5 for B, and a travel of 1.2 as 120 hundredths.
 */
const edited = [[0, 4, 0, 0], 120, [0, 5, 0, 0]]

/**
 * Finds the same three edits in the record. The numbers are HID usages of the physical keys: 57 is
 * Caps Lock, 4 is A.
 */
function shown(): unknown {
  const { 所有改键信息: layers, 所有Fn改键信息: fnLayers } = record().KB改键设置
  const travel = record().磁轴.所有按键.find(({ 按键 }) => 按键 === 'KeyW')?.行程设置
  const actionOf = (original: number) => (config: { original: number }) => config.original === original
  return [layers[0]?.configs.find(actionOf(57)), travel, fnLayers[0]?.configs.find(actionOf(4))]
}

const shownEdited = [{ skey: 4 }, { 行程按下: 1.2 }, { skey: 5 }]

describe('edits that a keyboard has not taken yet outlive', () => {
  it.each([0.5, 3])('a factory reset that was asked for before (%f s)', async seconds => {
    // Differs from what `edit` gives this key later: if the older edit came back, usage 5 would
    // stand where 4 is expected.
    remap('CapsLock', 'KeyB')
    恢复出厂设置(store)
    await pass(seconds)
    edit()
    await pass(20)
    expect([heldOn(0), shown()]).toMatchObject([edited, shownEdited])
    expect(messages).toEqual([])
  })

  it('a new reading, and so does a profile that is chosen just before', async () => {
    keyboard.delay = 20
    store.板载 = 1
    record().读取设备状态事件 = 'start_开始调用'
    await pass(1.5)
    edit()
    // Noted at the time of the edits, since they belong to the profile that the page shows just
    // then.
    const profile = record().KB改键设置.显示按键层
    await pass(60)
    expect(heldOn(profile)).toEqual(edited)
    expect([keyboard.state.profile, record().KB改键设置.当前按键层]).toEqual([1, 1])
    expect(messages).toEqual([])
  })

  it('a first reading that has to begin again', async () => {
    await unplug(keyboard)
    const before = record()
    let isRefused = false
    keyboard.fault = ([command]) => {
      // Travels are compared last.
      if (command !== commands.SET_MULTI_MAGNETISM + 128 || isRefused) return undefined
      // Set before the edits, so that one reading is refused and the repeated one goes through.
      isRefused = true
      edit()
      return 'refuse'
    }
    ports.plugIn(keyboard)
    await pass(60)
    // Without `isRefused` the test could pass although nothing was interrupted. The record must be
    // another one, which shows that the edits were carried over.
    expect([isRefused, record() === before]).toEqual([true, false])
    expect([heldOn(0), shown()]).toMatchObject([edited, shownEdited])
    expect(messages).toEqual([])
  })
})

it('what keys do shows before their travels are read, but can only be changed afterwards', async () => {
  remap('CapsLock', 'KeyB')
  await pass()
  await unplug(keyboard)
  // With the cache gone, the keyboard has to be read anew when it comes back.
  removeKeyConfigCache(keyboard.identity.id)
  const seen: unknown[] = []
  keyboard.fault = ([command, op]) => {
    if (command !== commands.SET_MULTI_MAGNETISM + 128 || op !== MagnetismOp.触发行程 || seen.length) return undefined
    remap('CapsLock', 'KeyA')
    // Taken in the middle of the reading: Caps Lock already shows B, and the attempt to make it A
    // has left no edit behind.
    seen.push(configOf(store, 'CapsLock'), record().edits.size)
  }
  ports.plugIn(keyboard)
  await pass(20)
  expect(seen).toMatchObject([{ type: 'combo', skey: 5 }, 0])
  expect(heldOn(0)[0]).toEqual([0, 5, 0, 0])
})

it('a profile that is chosen while the keyboard is first read is used', async () => {
  await unplug(keyboard)
  keyboard.delay = 20
  ports.plugIn(keyboard)
  await pass(0.1)
  // Waits for the first reading to begin, so that the choice below falls into it.
  while (!store.isInitializingDevice) await pass(0.05)
  store.板载 = 2
  await pass(60)
  expect([keyboard.state.profile, record().KB改键设置.显示按键层]).toEqual([2, 2])
})

it('an Fn key that is changed again while it is written keeps the later function', async () => {
  keyboard.delay = 50
  remapFn('KeyA', 'KeyC')
  // Long enough for the first write to begin, but with this delay not for it to end.
  await pass(0.2)
  remapFn('KeyA', 'KeyB')
  await pass(5)
  expect(heldOn(0)[2]).toEqual([0, 5, 0, 0])
  expect(shown()).toMatchObject([undefined, {}, { skey: 5 }])
})

it('a key that gets an advanced function and loses it while it is read again gives up what it did before', async () => {
  remap('KeyW', 'KeyB')
  await pass()
  keyboard.delay = 5
  读取设备配置(store)
  // The reading is under way now, and what it brings still has B on this key.
  await pass(0.3)
  store.当前选中按键_单键 = 'KeyW'
  store.state_高级键_切换开关 = { 类型: '长按', 组合键: ['KeyC'] }
  同步到设备_高级键_长按连点_TGL(store)
  store.state_高级键_SnapKey = { 按键1: 'KeyW', 按键2: 'KeyA', 选中类型: '按键1' }
  同步到设备_高级键_SnapKey(store)
  await pass(20)
  const [pair] = record().磁轴.snapKeys
  // 26 is the usage of W itself, so neither B nor the long press is left on the key that is now in
  // a pair.
  expect([actionIn(keyboard.state.layers[0][0], W), pair]).toEqual([[0, 0, 26, 0], { key1: 'KeyW', key2: 'KeyA' }])
})
