/*
 * Checks factory resets and complete rereads by comparing what the record shows with what the
 * simulated device holds. Each test starts with a new keyboard in view, changes it through the
 * store or directly in its state, lets time run with `pass`, and looks at both sides. Refusals are
 * staged through `fault`, and the keyboard's `log` shows which commands were really sent.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, it } from 'vitest'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import { simulateModel } from '@/simulator/devices/any-model'
import { noFlash } from '@/simulator/devices/firmware'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { handleSwitchDevice } from '@/store/connection'
import { isFnLayerReady } from '@/store/keys/fn-systems'
import { isProfileReady } from '@/store/keys/key-layers'
import { 恢复出厂设置 } from '@/store/factory-reset'
import { keyConfigCacheOf } from '@/store/keys/key-config-cache'
import { 设置改键 } from '@/store/keys/remap'
import {
  messages,
  newDevice,
  newReceiver,
  pass,
  plugIn,
  plugInNewKeyboard,
  ports,
  record,
  startSessions,
  store,
  unplug,
} from './sessions.test-support'

/**
 * The slot of CapsLock: its action is bytes 12 to 15 of a layer.
 */
const CAPS = 3

let keyboard: SimulatedMagneticKeyboard

beforeAll(startSessions)

beforeEach(async () => {
  keyboard = await plugInNewKeyboard()
})

// Some tests have unplugged this keyboard already to make room for another device, so `unplug` is
// then called for one that is gone.
afterEach(() => unplug(keyboard))

/**
 * Leaves one edit on the first layer of the record. It reaches the keyboard, as [0, 4, 0, 0], only
 * after some time has passed.
 */
function remapCaps(): void {
  store.当前选中按键_单键 = 'CapsLock'
  store.改键_组合键列表_全局 = ['KeyA']
  设置改键(store)
}

const remappedKeys = () => record().KB改键设置.所有改键信息[0].configs.length
/**
 * The first byte of a logged message is its command.
 */
const sentResets = () => keyboard.log.filter(([command]) => command === commands.SET_RESET).length

describe('a factory reset', () => {
  beforeEach(async () => {
    remapCaps()
    record().light.lightType = 'LightBreath'
    record().磁轴.WASDSwap = true
    // Lets the edits reach the keyboard, so that the reset has something to undo on both sides.
    await pass(3)
  })

  const shown = () => [remappedKeys(), record().light.lightType, record().磁轴.WASDSwap]

  it('makes the record show what the keyboard then holds, and closes the keys until then', async () => {
    恢复出厂设置(store)
    // The reset is still under way after 2 seconds, so this catches the state in which the keys
    // are closed.
    await pass(2)
    const state = () => [record().恢复默认状态事件, isProfileReady(store), isFnLayerReady(store)]
    expect(state()).toEqual(['ing_调用中', false, false])
    await pass(20)
    expect(state()).toEqual(['none_调用结束', true, true])
    expect(shown()).toEqual([0, 'LightWave', false])
    expect(sentResets()).toBe(1)
    // An edit made afterwards must get through, which shows that the keys are not just marked as
    // open.
    remapCaps()
    await pass()
    expect(keyboard.state.layers[0][0].slice(CAPS * 4, CAPS * 4 + 4)).toEqual([0, 4, 0, 0])
  })

  it('that the keyboard refuses changes nothing, and its user is told', async () => {
    // Just the reset is refused; everything else is answered, so a record that changed could not
    // be blamed on a dead connection.
    keyboard.fault = ([command]) => (command === commands.SET_RESET ? 'refuse' : undefined)
    恢复出厂设置(store)
    await pass(10)
    expect(shown()).toEqual([1, 'LightBreath', true])
    expect(keyboard.state.settings[commands.SET_LEDPARAM][1]).toBe(2)
    expect(messages).toHaveLength(1)
    expect(record().恢复默认状态事件).toBe('none_调用结束')
  })

  it('made on the keyboard itself is followed, and not repeated', async () => {
    keyboard.factoryReset()
    // Its lights change with it.
    keyboard.report(0x04, 1, 0)
    await pass(20)
    expect(shown()).toEqual([0, 'LightWave', false])
    // The keyboard is reset already. Sending the command too would wipe it a second time, along
    // with anything set since.
    expect(sentResets()).toBe(0)
  })
})

it('a factory reset leaves nothing of the settings that the keyboard tells after its user has asked for it', async () => {
  record().其他设置.debounce = 9
  await pass()
  await unplug(keyboard)
  ports.plugIn(keyboard)
  // Small steps stop right after the keyboard is online, so that the reset is asked for while its
  // settings may still be coming in.
  while (!record().isOnline) await pass(0.1)
  恢复出厂设置(store)
  await pass(20)
  expect([record().其他设置.debounce, keyboard.state.settings[commands.SET_DEBOUNCE][1]]).toEqual([1, 1])
})

it('a factory reset leaves the Fn keys alone of a keyboard that has no Fn layer', async () => {
  await unplug(keyboard)
  const other = (await simulateModel('kv5088_qj038_2338', noFlash))!
  await plugIn(other)
  await pass(3)
  恢复出厂设置(store)
  await pass(20)
  expect(record().恢复默认状态事件).toBe('none_调用结束')
  const fnLayers = record().KB改键设置.所有Fn改键信息
  // The record keeps one Fn layer without configs, and the cache below must agree with it.
  expect(fnLayers.map(({ configs }) => configs)).toEqual([[]])
  expect(keyConfigCacheOf(record().deviceType).fnConfigs.map(({ configs }) => configs)).toEqual([[]])
  await unplug(other)
})

it('reads everything anew without losing the edits that wait', async () => {
  // Changed behind the application's back and without a report, so just a reread can bring the 9
  // into the record.
  keyboard.state.settings[commands.SET_DEBOUNCE] = [commands.SET_DEBOUNCE + 128, 9]
  remapCaps()
  // Asked for before the remapped key had time to be written. Had the reread come first, the
  // record would show the old key and the edit would be lost.
  record().读取设备状态事件 = 'start_开始调用'
  await pass(20)
  expect(record().其他设置.debounce).toBe(9)
  expect(remappedKeys()).toBe(1)
  expect(keyboard.state.layers[0][0].slice(CAPS * 4, CAPS * 4 + 4)).toEqual([0, 4, 0, 0])
  expect(record().读取设备状态事件).toBe('none_调用结束')
})

it('reads everything anew although a report is refused', async () => {
  keyboard.switchProfile(1)
  await pass(0.5)
  let refusals = 1
  // The first request for the profile finds `refusals` at 1 and is refused; the next finds 0 and
  // passes. Below 1 at the end, it proves that the refusal took place.
  keyboard.fault = ([command]) => (command === commands.SET_PROFILE + 128 && refusals-- > 0 ? 'refuse' : undefined)
  remapCaps()
  keyboard.state.settings[commands.SET_DEBOUNCE] = [commands.SET_DEBOUNCE + 128, 9]
  record().读取设备状态事件 = 'start_开始调用'
  await pass(20)
  expect([refusals < 1, record().其他设置.debounce]).toEqual([true, 9])
})

it('tells whoever asked for it that a device answers nothing, and shows what it holds once it does', async () => {
  const mouse = newDevice('mouse-nrf54l')
  await unplug(keyboard)
  await plugIn(mouse)
  mouse.state.settings[16][9] = 9
  mouse.fault = () => 'refuse'
  record().读取设备状态事件 = 'start_开始调用'
  await pass(5)
  // The request ends although nothing was read, so nobody waits for it for ever, and a single
  // error tells why.
  expect([record().读取设备状态事件, messages.map(({ type }) => type)]).toEqual(['none_调用结束', ['error']])
  mouse.fault = () => undefined
  // Nobody asks again here: the value must arrive by itself once the mouse answers.
  await pass(5)
  expect(record().其他设置.debounce).toBe(9)
  await unplug(mouse)
})

it('looks at a keyboard behind a receiver when it wakes, not when it is chosen again, and follows what it reports', async () => {
  const receiver = newReceiver()
  await plugIn(receiver)
  const wireless = receiver.paired.keyboard.device
  const { settings } = wireless.state
  settings[commands.SET_LEDPARAM] = [commands.SET_LEDPARAM + 128, 3, 1, 4, 7]
  settings[commands.SET_DEBOUNCE] = [commands.SET_DEBOUNCE + 128, 9]
  const keyOf = (connect: string) =>
    Object.entries(store.deviceDic).find(([, one]) => one.isOnline && one.deviceType.connect === connect)![0]
  const key = keyOf('24g')
  // It has to be asleep before it is chosen, so that the waking further down is what leads to the
  // reading.
  receiver.paired.keyboard.isAwake = false
  await pass(3)
  handleSwitchDevice(store, key)
  await pass(5)
  receiver.paired.keyboard.isAwake = true
  await pass(5)
  expect(record().deviceType.connect).toBe('24g')
  expect([record().light.lightType, record().其他设置.debounce]).toEqual(['LightNeon', 9])
  await pass(60)
  // Empties the log after a quiet minute, so that whatever stands there later was caused by the
  // switching.
  wireless.log.splice(0)
  for (const next of [keyOf('usb'), key]) {
    handleSwitchDevice(store, next)
    await pass(5)
  }
  expect(wireless.log).toEqual([])
  // Unlike the settings written straight into the state above, this change is reported, and the
  // record must follow it without a reread.
  wireless.change(commands.SET_REPORT_RATE, [0, 4], 0x02, 0, 0)
  await pass(5)
  expect(record().其他设置.reportRate).toBe(500)
  await unplug(receiver)
})
