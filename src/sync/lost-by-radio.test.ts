/*
 * Loses single reports on their way to or from a simulated device and checks that the setting
 * still arrives, or that its user hears of the failure. A `fault` function sees each command
 * first: 'drop' loses it, 'refuse' turns it down, and undefined lets it through. The tests make an
 * edit through the store, give the sync time to notice and repeat it, and unplug the device before
 * they compare, so that a failed comparison leaves nothing connected for the next test.
 */
import { beforeAll, describe, expect, it } from 'vitest'
import { tell } from '@/device/core/subjects'
import { ch585MouseCommands as commands } from '@/device/families/ch585-mouse-commands'
import { magneticKeyboardCommands as keyboardCommands, MagnetismOp } from '@/device/families/magnetic-keyboard-commands'
import { readOf } from '@/device/families/reports'
import { simulateModel } from '@/simulator/devices/any-model'
import { SimulatedBluetoothDevice } from '@/simulator/devices/bluetooth-device'
import { noFlash } from '@/simulator/devices/firmware'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { beginCalibration, endCalibration } from '@/store/keys/calibration'
import { 恢复出厂设置 } from '@/store/factory-reset'
import type { MacroRecord } from '@/store/macros/macro-events'
import { saveTable } from '@/store/mouse/recoil-editor'
import { 设置改键 } from '@/store/keys/remap'
import { 设置按下 } from '@/store/keys/travel'
import { plugInBy } from './keyboard-links.test-support'
import { linksTo } from './random-settings.test-support'
import { messages, newDevice, pass, plugIn, record, startSessions, store, unplug } from './sessions.test-support'

beforeAll(startSessions)

it('a recoil table that gets lost on its way to a mouse is written again', async () => {
  const mouse = newDevice('mouse-ch585')
  const link = new SimulatedBluetoothDevice(mouse, 0x5027)
  await plugIn(link)
  // The first attempt alone is lost. If all were, no repetition could succeed.
  let isLost = false
  mouse.fault = ([command]) => {
    if (isLost || command !== commands.Set_设置压枪宏) return undefined
    isLost = true
    return 'drop'
  }
  Object.assign(store.state_鼠标改键.压枪键, { 压枪键索引: 1, 当前Ui子弹列表: [5, 6, 7] })
  saveTable(store)
  await pass(60)
  await unplug(link)
  expect(mouse.state.guns[1]?.slice(0, 3)).toEqual([5, 6, 7])
})

it.each(['bluetooth', 'receiver'] as const)(
  'a macro in the place of another is written again when a keyboard by %s has not heard of it',
  async kind => {
    const { keyboard, plugged } = await plugInBy(kind)
    // The key code serves as the id too, so A and B are two different macros on the same key. The
    // macro presses its key and lets it go.
    const play = (keyCode: string) => {
      const event = [true, false].map(isDown => ({ type: 'keyboard' as const, keyCode, isDown }))
      const macro: MacroRecord = { id: keyCode, name: '', delay: 1, loopTime: 1, type: '循环次数', event }
      store.当前选中按键_单键 = 'KeyW'
      store.currentSelectedMacro_键盘设置_宏设置 = macro
      设置改键(store, '宏设置')
    }
    play('KeyA')
    await pass(10)
    // Everything is lost for two seconds, not just the macro, so that questions about it stay
    // unanswered too.
    keyboard.fault = () => 'drop'
    setTimeout(() => (keyboard.fault = () => undefined), 2000)
    play('KeyB')
    await pass(60)
    await unplug(plugged)
    // The third byte of a macro is the usage of its first key. A single 5 means that B has taken
    // the place of A instead of a second one.
    const usages = Object.values(keyboard.state.macros).map(macro => macro[2])
    expect([usages, messages.filter(({ type }) => type !== 'success')]).toEqual([[5], []])
  },
)

it.each(['bluetooth', 'receiver'] as const)(
  'a travel is written again that a keyboard by %s has not heard, though it then uses another profile, and its page a third one',
  async kind => {
    const { keyboard, plugged } = await plugInBy(kind)
    let isLost = false
    keyboard.fault = ([command]) => {
      if (isLost || command !== keyboardCommands.SET_KEY_MAGNETISM) return undefined
      isLost = true
      return 'drop'
    }
    store.当前选中按键_单键 = 'KeyW'
    设置按下(store, 1.2)
    // Small steps, so that the profile changes right after the loss and before the travel is sent
    // again.
    while (!isLost) await pass(0.01)
    keyboard.switchProfile(1)
    await pass(0.02)
    store.板载 = 2
    await pass(60)
    const W = 14
    const travels = keyboard.state.magnetism.map(tables => tables[MagnetismOp.触发行程][W * 2])
    const { profile } = keyboard.state
    await unplug(plugged)
    // The travel was meant for profile 0: 1.2 is held there as 120, while profiles 1 and 2 keep
    // their 200. The keyboard ends on the profile that the page chose last.
    expect([profile, travels.slice(0, 3)]).toEqual([2, [120, 200, 200]])
  },
)

it('a keyboard that measures finer than others shows its travels right when it tells nothing at first', async () => {
  const keyboard = (await simulateModel('kv5088_qj021_qv453_3m_8k_8k', noFlash)) as SimulatedMagneticKeyboard
  const { plugged } = linksTo.receiver(keyboard, 'keyboard')
  // What the keyboard can do and which profile it uses stay untold for five seconds. The timer
  // starts before `plugIn`, so it runs out while the connection is being made or repeated.
  const questions: number[] = [keyboardCommands.GET_FEATURE_LIST, readOf(keyboardCommands.SET_PROFILE)]
  keyboard.fault = ([command]) => (questions.includes(command) ? 'refuse' : undefined)
  setTimeout(() => (keyboard.fault = () => undefined), 5000)
  await plugIn(plugged)
  const { 行程设置: stroke } = record().磁轴.所有按键.find(({ 按键 }) => 按键 === 'KeyW')!
  await unplug(plugged)
  // A travel that is read in the wrong unit would show as another number than 2.
  expect(stroke).toMatchObject({ 行程按下: 2 })
})

it('a keyboard keeps its fine travels when an answer gets lost that tells its version', async () => {
  const keyboard = newDevice('keyboard')
  // Goes up for this question alone, as the comparison before it stops other commands. The second
  // time it is asked gets refused.
  let questions = 0
  // The first one is who it is.
  keyboard.fault = ([command]) => (command === keyboardCommands.GET_ID && ++questions === 2 ? 'refuse' : undefined)
  const { plugged } = linksTo.receiver(keyboard, 'keyboard')
  await plugIn(plugged)
  store.当前选中按键_单键 = 'KeyW'
  // Needs hundredths: in steps of 0.1 the 5 at the end would be lost, and 125 could not come out
  // below.
  设置按下(store, 1.25)
  await pass(10)
  const [low] = keyboard.state.magnetism[0][MagnetismOp.触发行程].slice(2 * 14)
  await unplug(plugged)
  expect(low).toBe(125)
})

describe.each(['bluetooth', 'receiver'] as const)('a reset that a keyboard by %s has not heard', kind => {
  const reset = async (losses: number) => {
    const { keyboard, plugged } = await plugInBy(kind)
    store.当前选中按键_单键 = 'KeyW'
    store.改键_组合键列表_全局 = ['KeyB']
    设置改键(store)
    // Differs from the 1 that a reset brings, and has 30 seconds to be saved before the reset is
    // asked for.
    record().其他设置.debounce = 9
    await pass(30)
    // With 1, the first reset is dropped and the second one passes. Infinity less one is still
    // Infinity, so then none ever passes.
    let left = losses
    keyboard.fault = ([command]) => (command === keyboardCommands.SET_RESET && left-- > 0 ? 'drop' : undefined)
    恢复出厂设置(store, () => tell('success', '设备已恢复出厂设置'))
    await pass(60)
    await unplug(plugged)
    return [messages.map(({ message }) => message), record().其他设置.debounce]
  }

  it('is sent once more', async () => expect(await reset(1)).toEqual([['设备已恢复出厂设置'], 1]))

  // Only the messages count here: the success that the callback would tell must be missing, and
  // the failure must be told once.
  it('at all is no success', async () => expect((await reset(Infinity))[0]).toEqual(['设备未恢复出厂设置，请重试']))
})

describe.each(['bluetooth', 'receiver'] as const)('a keyboard by %s that misses one report', kind => {
  const { SET_CALIBRATION, SET_MAGNETISM_REPORT } = keyboardCommands
  // Answers a function, because the table below is built before any keyboard is connected:
  // `record()` must be asked when the step runs.
  const test = (isOn: boolean) => () => void (record().磁轴.模拟测试_是否开始 = isOn)

  it.each([
    ['calibrated', SET_CALIBRATION, () => beginCalibration(record()), () => endCalibration(record())],
    ['tested', SET_MAGNETISM_REPORT, test(true), test(false)],
  ] as const)('is %s for as long as its page wants', async (_, command, begin, end) => {
    const { keyboard, plugged } = await plugInBy(kind)
    // Loses the first report of this one change. Beginning and ending are each tried this way,
    // since a lost ending would leave the keyboard measuring.
    const afterLoss = async (change: () => void) => {
      let isLost = false
      keyboard.fault = ([sent]) => {
        if (isLost || sent !== command) return undefined
        isLost = true
        return 'drop'
      }
      change()
      await pass(4)
      // `isLost` proves that the report was really sent and dropped, and did not just stay away.
      return [isLost, keyboard.isMeasuring]
    }
    const states = [await afterLoss(begin), await afterLoss(end)]
    await unplug(plugged)
    expect(states).toEqual([
      [true, true],
      [true, false],
    ])
  })
})
