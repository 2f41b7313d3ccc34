/*
 * Drives the store's sync functions for advanced keys against a simulated keyboard and checks the
 * tables the simulator ends up with. Most tests fill a piece of store state, choose a key, call a
 * sync function and await pass() before they look at the keyboard. Others go the opposite way:
 * they alter the simulator while it is unplugged, drop the cached configuration and plug it in
 * again, so that the store has to read the change. The store is shared by the tests, while each
 * one starts with a newly plugged-in keyboard.
 */
import { beforeAll, beforeEach, expect, it } from 'vitest'
import { MagnetismOp, magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import { simulateModel } from '@/simulator/devices/any-model'
import { noFlash } from '@/simulator/devices/firmware'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { createState_高级键_动态键程 } from '@/store/keys/advanced-key-states'
import {
  同步到设备_高级键_dks_组合键,
  同步到设备_高级键_按住单击,
  同步到设备_高级键_长按连点_TGL,
} from '@/store/keys/advanced-keys'
import { removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { configOf } from '@/store/keys/key-layers'
import { getIsSnapKey, partnersOf, 同步到设备_高级键_SnapKey } from '@/store/keys/key-pairs'
import { 恢复按键_键盘设置页, 禁用按键 } from '@/store/keys/remap'
import { selectAll, selectOnly } from '@/store/keys/selection'
import { 保存死区设置, 同步磁轴设置页面数据 } from '@/store/keys/travel'
import { changePress, setIs全程连续快速触发RT } from '@/store/keys/travel-page'
import {
  messages,
  pass,
  plugIn,
  plugInNewKeyboard,
  record,
  startSessions,
  store,
  unplug,
} from './sessions.test-support'

/** Slots: six to a column. */
const slots = { KeyA: 9, KeyS: 15, KeyD: 21 }
const [CAPS_LOCK, Q] = [3, 8]

let keyboard: SimulatedMagneticKeyboard

beforeAll(startSessions)
beforeEach(async () => {
  keyboard = await plugInNewKeyboard()
  // Vitest runs a function returned from beforeEach as cleanup after the test.
  return () => unplug(keyboard)
})

/**
 * The mode table has one entry per slot, unlike the travel and dead zone tables below, which are
 * indexed by slot * 2.
 */
const modeOf = (code: keyof typeof slots) => keyboard.state.magnetism[0][MagnetismOp.按键模式][slots[code]]
/**
 * An action takes four bytes per slot, so KeyA in slot 9 is bytes 36 to 39. The slice is a copy,
 * which lets a result serve as a snapshot.
 */
const actionOf = (slot: number, sub: number) => keyboard.state.layers[0][sub].slice(slot * 4, slot * 4 + 4)

async function pair(...[按键1, 按键2]: (keyof typeof slots)[]): Promise<void> {
  store.state_高级键_SnapKey = { 按键1, 按键2, 选中类型: '按键1' }
  同步到设备_高级键_SnapKey(store)
  await pass()
}

it('a dynamic stroke comes back from the keyboard as it was set', async () => {
  const rows = [['KeyB'], [], ['ControlLeft', 'KeyC'], []]
  store.state_高级键_动态键程 = { ...createState_高级键_动态键程(), array_组合键: rows, 触发行程: 0.9 }
  store.state_高级键_动态键程.array_动态行程[2] = [0, 1, 2, 3]
  store.当前选中按键_单键 = 'KeyA'
  同步到设备_高级键_dks_组合键(store)
  await pass()
  // Row n of the combinations lands in sub n, so rows 0 and 2 are looked up. The bytes are HID
  // usages: KeyB is 5, ControlLeft 224 and KeyC 6.
  expect([0, 2].map(sub => actionOf(slots.KeyA, sub))).toEqual([
    [0, 5, 0, 0],
    [0, 224, 6, 0],
  ])
  const setting = () => record().磁轴.所有按键.find(({ 按键 }) => 按键 === 'KeyA')
  // Cloned, so that the later comparison can't be between one object and itself.
  const before = structuredClone(setting())
  // With the cache gone, the setting has to come from the keyboard when it is plugged in again.
  removeKeyConfigCache(3096)
  await unplug(keyboard)
  await plugIn(keyboard)
  expect(setting()).toEqual(before)
})

function selectEveryKey(): void {
  selectAll(store)
  同步磁轴设置页面数据(store)
}

it('a travel and a dead zone for all keys leave the advanced ones as they are', async () => {
  const kept = () => Object.values(slots).map(slot => [0, 1, 2, 3].map(sub => actionOf(slot, sub)))
  const modes = () => (['KeyA', 'KeyS', 'KeyD'] as const).map(modeOf)
  store.state_高级键_按住单击 = { 按住组合键: ['KeyB'], 单击组合键: ['KeyC'], 按键时间: 200 }
  store.state_高级键_切换开关 = { 类型: '长按', 组合键: ['KeyB'] }
  store.state_高级键_动态键程.array_组合键[0] = ['KeyB']
  store.state_高级键_动态键程.array_动态行程[0] = [1, 0, 0, 0]
  // Matched by index with the keys of slots: KeyA becomes hold/tap, KeyS the toggle and KeyD the
  // dynamic stroke. Reordering either list changes which key gets what.
  const setters = [同步到设备_高级键_按住单击, 同步到设备_高级键_长按连点_TGL, 同步到设备_高级键_dks_组合键]
  for (const [i, code] of Object.keys(slots).entries()) {
    selectOnly(store, code)
    setters[i](store)
  }
  await pass()
  const before = [kept(), modes()]

  selectEveryKey()
  changePress(store, 1.5)
  保存死区设置(store, 0.5, 0.2)
  await pass()
  expect([kept(), modes()]).toEqual(before)
  // Two ordinary keys show that the settings did go out; without them the test would also pass if
  // nothing were written. Values are stored in hundredths: 1.5 becomes 150 and 0.5 becomes 50.
  const heldFor = (op: MagnetismOp) => [CAPS_LOCK, Q].map(slot => keyboard.state.magnetism[0][op][slot * 2])
  expect([heldFor(MagnetismOp.触发行程), heldFor(MagnetismOp.死区)]).toEqual([
    [150, 150],
    [50, 50],
  ])
})

it('a hold/tap key gets rapid trigger, and stays what it is', async () => {
  store.state_高级键_按住单击 = { 按住组合键: ['KeyB'], 单击组合键: ['KeyC'], 按键时间: 200 }
  selectOnly(store, 'KeyA')
  同步到设备_高级键_按住单击(store)
  await pass()
  const actions = () => [0, 1].map(sub => actionOf(slots.KeyA, sub))
  const before = actions()
  // Once with the key selected alone and once among all keys. Each round ends with rapid trigger
  // off, so the second starts from mode 3 again.
  for (const select of [() => selectOnly(store, 'KeyA'), selectEveryKey]) {
    select()
    同步磁轴设置页面数据(store)
    setIs全程连续快速触发RT(store, true)
    await pass()
    const distance = keyboard.state.magnetism[0][MagnetismOp.RT触发行程][slots.KeyA * 2]
    // Rapid trigger adds 0x80 to the key's mode: 3 becomes 0x83, and turning it off gives 3 back.
    expect([modeOf('KeyA'), distance, actions()]).toEqual([0x83, 30, before])
    setIs全程连续快速触发RT(store, false)
    await pass()
    expect(modeOf('KeyA')).toBe(3)
  }
})

it('of all keys that are restored, only those with another function are written', async () => {
  const before = structuredClone(keyboard.state.layers[0])
  for (const [code, change] of [
    ['KeyA', 禁用按键],
    ['KeyS', 同步到设备_高级键_长按连点_TGL],
  ] as const) {
    selectOnly(store, code)
    change(store)
  }
  await pass()
  // Makes sure the two changes arrived, as otherwise the comparison after restoring would prove
  // nothing.
  expect(keyboard.state.layers[0]).not.toEqual(before)
  // Emptied here so that only the writes made by restoring are counted.
  keyboard.log.length = 0
  selectEveryKey()
  恢复按键_键盘设置页(store)
  await pass()
  expect([keyboard.state.layers[0], modeOf('KeyS')]).toEqual([before, modeOf('KeyD')])
  // Every key is selected, yet only KeyA and KeyS differ from their defaults, hence two writes.
  expect(keyboard.log.filter(([command]) => command === commands.SET_KEYMATRIX)).toHaveLength(2)
})

/** What another program, or a write that broke off, has left on the keyboard. */
async function readAnew(change: () => void): Promise<void> {
  await unplug(keyboard)
  removeKeyConfigCache(3096)
  // Has to happen between unplugging and plugging in, with the cache already dropped, so that the
  // store meets the altered tables on its next read.
  change()
  await plugIn(keyboard)
}

it('a key that is itself while it is held stays so, whatever else is set', async () => {
  const modes = keyboard.state.magnetism[0][MagnetismOp.按键模式]
  await readAnew(() => {
    // Replaces exactly four bytes, which keeps the slots after KeyA in place.
    keyboard.state.layers[0][1].splice(slots.KeyA * 4, 4, 0, 0, 5, 0)
    modes[slots.KeyA] = 3
  })
  selectOnly(store, 'KeyA')
  同步磁轴设置页面数据(store)
  setIs全程连续快速触发RT(store, true)
  await pass()
  selectEveryKey()
  changePress(store, 1.6)
  await pass()
  // Usage 4 is KeyA itself and 5 is KeyB; neither rapid trigger nor the new travel may touch them.
  expect([0, 1].map(sub => actionOf(slots.KeyA, sub))).toEqual([
    [0, 0, 4, 0],
    [0, 0, 5, 0],
  ])
})

it('a key with a dynamic stroke no longer does what it did before', async () => {
  await readAnew(() => keyboard.state.layers[0][0].splice(slots.KeyA * 4, 4, 3, 0, 181, 0))
  // Row 0 is left empty on purpose: it must clear the action just planted in sub 0, while KeyB
  // goes to sub 1.
  store.state_高级键_动态键程 = { ...createState_高级键_动态键程(), array_组合键: [[], ['KeyB'], [], []] }
  selectOnly(store, 'KeyA')
  同步到设备_高级键_dks_组合键(store)
  await pass()
  expect([0, 1].map(sub => actionOf(slots.KeyA, sub))).toEqual([
    [0, 0, 0, 0],
    [0, 5, 0, 0],
  ])
})

it.each(['KeyA', 'KeyS'])('half a pair is gone once %s is restored', async code => {
  const tables = keyboard.state.magnetism[0]
  await readAnew(() => {
    // Only KeyA carries the pair mode and points at KeyS; KeyS has no entry pointing back.
    // Restoring either end must still dissolve the pair.
    tables[MagnetismOp.按键模式][slots.KeyA] = 7
    tables[MagnetismOp.Snap对号] = Array(128).fill(0).with(slots.KeyA, slots.KeyS)
  })
  expect(record().磁轴.snapKeys).toHaveLength(1)
  selectOnly(store, code)
  恢复按键_键盘设置页(store)
  await pass()
  expect([modeOf('KeyA'), record().磁轴.snapKeys]).toEqual([0, []])
})

it('a key that joins another pair frees its former partner', async () => {
  const plain = modeOf('KeyA')
  await pair('KeyA', 'KeyS')
  const paired = modeOf('KeyA')
  // The modes are compared with each other instead of with fixed numbers, so first they must be
  // shown to differ.
  expect([paired === plain, modeOf('KeyS')]).toEqual([false, paired])
  await pair('KeyA', 'KeyD')
  expect([modeOf('KeyA'), modeOf('KeyD'), modeOf('KeyS')]).toEqual([paired, paired, plain])
  expect(messages).toEqual([])
})

it('without magnetic switches five pairs come back from the keyboard, and one that loses a key is gone', async () => {
  await unplug(keyboard)
  removeKeyConfigCache(4037)
  const plain = (await simulateModel('yzw_qv196_qv197_soc', noFlash))!
  await plugIn(plain)
  const pairs = ['QW', 'ER', 'TY', 'UI', 'OP'].map(letters => Array.from(letters, letter => `Key${letter}`))
  for (const [按键1, 按键2] of pairs) {
    store.state_高级键_SnapKey = { 按键1, 按键2, 选中类型: '按键1' }
    同步到设备_高级键_SnapKey(store)
  }
  await pass(10)
  // Shadows the outer helper, which is tied to the magnetic keyboard and its cache entry.
  const readAnew = async () => {
    await unplug(plain)
    removeKeyConfigCache(4037)
    await plugIn(plain)
  }
  await readAnew()
  // The partners include the key itself, in pair order: KeyQ gives KeyQ and KeyW.
  expect(pairs.map(([first]) => partnersOf(store, first, 'SnapKey'))).toEqual(pairs)

  store.当前选中按键_单键 = 'KeyO'
  禁用按键(store)
  await pass()
  await readAnew()
  // Disabling KeyO alone also frees KeyP, while the other eight keys stay paired.
  expect(pairs.flat().filter(code => !getIsSnapKey(store, code))).toEqual(['KeyO', 'KeyP'])
  expect(configOf(store, 'KeyP')).toBeUndefined()
  // The shared cleanup knows only the magnetic keyboard, so this one is unplugged here.
  await unplug(plain)
})
