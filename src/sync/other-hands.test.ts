/*
 * Tests one store against a simulated keyboard whose settings also change by other means: its
 * memory is altered while it is unplugged, its profile is switched on the keyboard, or a second
 * one of the same model is plugged in. Edits go in through the store, and `pass` gives them time
 * to reach the device. Then a test looks at `record()`, which is what the pages show, or at
 * `keyboard.state`, which is what the device holds. Each test gets a new keyboard, while the store
 * is shared.
 */
import { beforeAll, beforeEach, expect, it } from 'vitest'
import { MagnetismOp, magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import { readOf } from '@/device/families/reports'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { handleSwitchDevice } from '@/store/connection'
import { removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { codeOf } from '@/store/keys/key-layers'
import type { MacroRecord } from '@/store/macros/macro-events'
import { 禁用按键, 设置改键 } from '@/store/keys/remap'
import { 同步磁轴设置页面数据, 设置RT, 设置rt按下, 设置按下 } from '@/store/keys/travel'
import {
  newKeyboard,
  pass,
  plugIn,
  plugInNewKeyboard,
  ports,
  record,
  startSessions,
  store,
  unplug,
} from './sessions.test-support'

/** Slots of keys: six to a column. */
const [A, W] = [9, 14]

let keyboard: SimulatedMagneticKeyboard

beforeAll(startSessions)
beforeEach(async () => {
  keyboard = await plugInNewKeyboard()
  // Runs after each test and unplugs this keyboard only; a test that plugs in a second one has to
  // unplug that itself.
  return () => unplug(keyboard)
})

/**
 * Each key has two entries here, and values are in hundredths: KeyW starts at 14 * 2 = 28, and 120
 * there reads as 1.2.
 */
const travelOn = ({ state }: SimulatedMagneticKeyboard, profile = 0) =>
  state.magnetism[profile][MagnetismOp.触发行程][W * 2] / 100
const shownTravel = () => record().磁轴.所有按键.find(({ 按键 }) => 按键 === 'KeyW')!.行程设置

async function setTravel(value: number, ...others: string[]): Promise<void> {
  store.当前选中按键_单键 = 'KeyW'
  store.当前选中按键_多键 = ['KeyW', ...others]
  设置按下(store, value)
  await pass()
}

async function setMacro(): Promise<void> {
  const event: MacroRecord['event'] = [{ type: 'keyboard', keyCode: 'KeyB', isDown: true }]
  store.当前选中按键_单键 = 'KeyW'
  store.currentSelectedMacro_键盘设置_宏设置 = { id: 'a', name: '', delay: 1, loopTime: 1, type: '循环次数', event }
  设置改键(store, '宏设置')
  await pass(5)
}

it('a keyboard that was set on another computer shows what it holds now', async () => {
  await setTravel(1.2)
  await unplug(keyboard)
  keyboard.state.magnetism[0][MagnetismOp.触发行程][W * 2] = 50
  await plugIn(keyboard)
  expect(shownTravel()).toMatchObject({ 行程按下: 0.5 })
})

it('a rapid trigger that was off gets its distances when it is switched on, though another computer has left others', async () => {
  const distances = () => keyboard.state.magnetism[0][MagnetismOp.RT触发行程]
  store.当前选中按键_单键 = 'KeyW'
  设置rt按下(store, 0.4)
  await pass()
  设置RT(store, false)
  await pass()
  await unplug(keyboard)
  // The 0.4 chosen above is 40 here. With 90 in its place, the test passes only if switching on
  // writes the distance again, not just the switch.
  distances()[W * 2] = 90
  await plugIn(keyboard)
  同步磁轴设置页面数据(store)
  设置RT(store, true)
  await pass()
  expect(distances()[W * 2]).toBe(40)
})

it.each([2, 2.5, 3])(
  'an Fn key that was set there too, though the profile is switched %f s after an edit',
  async seconds => {
    await unplug(keyboard)
    keyboard.state.fnLayers[0][0].splice(A * 4, 4, 0, 6, 0, 0)
    // Tells the new record from that of the unplugged keyboard. The loop ends as soon as keys are
    // shown, after 10 s at most, and the edits begin right then.
    const before = record()
    ports.plugIn(keyboard)
    const isShown = () => record() !== before && record().KB改键设置.所有改键信息.length > 0
    for (let tenths = 0; tenths < 100 && !isShown(); tenths++) await pass(0.1)
    keyboard.delay = 20
    for (const code of ['KeyS', 'KeyD', 'KeyW']) {
      store.当前选中按键_单键 = code
      禁用按键(store)
    }
    await pass(seconds)
    keyboard.switchProfile(1)
    await pass(60)
    const { configs } = record().KB改键设置.所有Fn改键信息[0]
    expect(configs.find(config => codeOf(config) === 'KeyA')).toMatchObject({ skey: 6 })
  },
)

it('a profile that is chosen on the keyboard gets the travels that follow, also when the light changes with it', async () => {
  await setTravel(1.2, 'KeyA')
  keyboard.switchProfile(1)
  keyboard.report(0x04, 1, 0)
  await pass()
  // The same 1.2 as before: an edit that equals the last one must still reach the second profile.
  await setTravel(1.2, 'KeyA')
  expect([travelOn(keyboard), travelOn(keyboard, 1)]).toEqual([1.2, 1.2])
})

it('two keyboards of one model each keep and show their own settings', async () => {
  await setTravel(1.2)
  const second = newKeyboard()
  await plugIn(second)
  // Counts among online devices only: false becomes 0, the keyboard plugged in first, and true
  // becomes 1, the second.
  const keyOf = (isSecond: boolean) =>
    Object.keys(store.deviceDic).filter(key => store.deviceDic[key].isOnline)[+isSecond]
  handleSwitchDevice(store, keyOf(true))
  await pass(5)
  expect(shownTravel()).toMatchObject({ 行程按下: 2 })
  await setTravel(1.2)
  expect(travelOn(second)).toBe(1.2)
  await setTravel(0.7)
  handleSwitchDevice(store, keyOf(false))
  await pass(5)
  expect(shownTravel()).toMatchObject({ 行程按下: 1.2 })
  expect([travelOn(keyboard), travelOn(second)]).toEqual([1.2, 0.7])
  await unplug(second)
})

it('of two keyboards of one model each shows its own second profile, whichever was looked at before', async () => {
  const second = newKeyboard()
  second.state.layers[1][0].splice(A * 4, 4, 0, 62, 0, 0)
  await plugIn(second)
  const [first, other] = Object.keys(store.deviceDic).filter(key => store.deviceDic[key].isOnline)
  const changes: number[] = []
  // The first keyboard is visited again after the other. Its count must be 0 once more, for only
  // the second has a changed key, slot 9 of profile 1.
  for (const key of [first, other, first]) {
    handleSwitchDevice(store, key)
    store.板载 = 1
    await pass(5)
    changes.push(record().KB改键设置.所有改键信息[0].configs.length)
    store.板载 = 0
    await pass(5)
  }
  expect(changes).toEqual([0, 1, 0])
  await unplug(second)
})

it('a macro gets no place that a profile uses which could not be read at first', async () => {
  const macroOnA = [9, 0, 0, 0]
  keyboard.state.layers[2][0].splice(A * 4, 4, ...macroOnA)
  keyboard.state.isReset = false
  await unplug(keyboard)
  removeKeyConfigCache(3096)
  let isDeaf = true
  // Only reads of profile 2 are refused, and only until `isDeaf` is cleared after plugging in.
  // That profile uses macro place 0, the third byte of KeyA's four, so KeyW must get place 1.
  keyboard.fault = ([command, profile]) =>
    isDeaf && command === readOf(commands.SET_KEYMATRIX) && profile === 2 ? 'refuse' : undefined
  await plugIn(keyboard)
  isDeaf = false
  await setMacro()
  expect(keyboard.state.layers[0][0].slice(W * 4, W * 4 + 3)).toEqual([9, 0, 1])
})

it('a macro that another program has put on two keys stays on one when the other gets a new one', async () => {
  await unplug(keyboard)
  removeKeyConfigCache(3096)
  for (const slot of [A, W]) keyboard.state.layers[0][0].splice(slot * 4, 4, 9, 0, 3, 0)
  await plugIn(keyboard)
  await setMacro()
  // Both keys start with place 3. KeyW moves to 0 while KeyA keeps 3, and setting the macro again
  // must leave both where they are.
  const places = () => [A, W].map(slot => keyboard.state.layers[0][0][slot * 4 + 2])
  expect(places()).toEqual([3, 0])
  await setMacro()
  expect(places()).toEqual([3, 0])
})
