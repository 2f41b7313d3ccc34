/*
 * Checks that an edit ends up on the profile, Fn system or device it was made for, even when the
 * simulated device refuses, answers slowly, is reset or is unplugged meanwhile. The tests act as a
 * user would, through the shared store and its record, let time run with `pass`, and then compare
 * the bytes held in the simulated device. Trouble is injected through the `fault` and `delay` of
 * that device, mostly after it has connected undisturbed. Since the store is shared by all tests,
 * each one registers the unplugging of its device with `onTestFinished`.
 */
import { beforeAll, describe, expect, it, onTestFinished } from 'vitest'
import type { DJ } from '@/device/core/device-state-model'
import { SwitchType } from '@/device/core/switch-type'
import { magneticKeyboardCommands as commands, MagnetismOp } from '@/device/families/magnetic-keyboard-commands'
import { yc500KeyboardCommands } from '@/device/families/yc500-keyboard-commands'
import { readOf } from '@/device/families/reports'
import { handleSwitchDevice } from '@/store/connection'
import { 恢复出厂设置 } from '@/store/factory-reset'
import { removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { 设置改键 } from '@/store/keys/remap'
import { 设置按下 } from '@/store/keys/travel'
import { untilSaved } from '@/store/unsaved'
import { type KeyboardLinkKind, plugInBy } from './keyboard-links.test-support'
import {
  newDevice,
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

/** Slots of the keys below: six to a column. */
const CAPS = 3
const A = 9
const W = 14

beforeAll(startSessions)

function remap(code: string, to: string): void {
  store.当前选中按键_单键 = code
  store.改键_组合键列表_全局 = [to]
  设置改键(store)
}

/**
 * The first code becomes the single selection and the whole list the multiple one. A value of 1.2
 * is later read back from the device as 120, so the tables count in hundredths.
 */
function setTravel(value: number, ...codes: string[]): void {
  store.当前选中按键_单键 = codes[0]
  store.当前选中按键_多键 = codes
  设置按下(store, value)
}

/**
 * A slot takes four bytes, and the second one holds the usage of a plain key: for slot 9 that is
 * byte 37, which reads 5 after a remap to KeyB and 6 after one to KeyC.
 */
const usageIn = (matrix: number[], slot: number) => matrix[slot * 4 + 1]

describe('a keyboard of which the question for its profile is lost', () => {
  // Refuses the first `count` reads of the profile and lets other reports pass. The counter goes
  // down only when the command matches, as `&&` stops before it otherwise. With `Infinity` it
  // never runs out, so the question is refused for good.
  const lose = (count: number) => {
    let left = count
    return ([command]: Uint8Array) => (command === readOf(commands.SET_PROFILE) && left-- > 0 ? 'refuse' : undefined)
  }

  it.each<[string, KeyboardLinkKind, number, boolean]>([
    ['is read again', 'cable', 1, true],
    ['is read again', 'cable', 2, true],
    ['is read again', 'receiver', 2, true],
    ['connects', 'cable', 9, false],
    ['connects', 'receiver', 2, false],
  ])('when it %s by %s (%i times) stays on its profile, and gets edits there', async (_, kind, count, isReread) => {
    const { plugged, keyboard } = await plugInBy(kind)
    onTestFinished(() => unplug(plugged))
    store.板载 = 2
    await pass(30)
    if (isReread) record().读取设备状态事件 = 'start_开始调用'
    else await unplug(plugged)
    const used: number[] = []
    const fault = lose(count)
    keyboard.fault = report => {
      // Collects each profile that is written to the keyboard. The list must stay empty: a session
      // that did not get its answer must not push a profile of its own choice.
      if (report[0] === commands.SET_PROFILE) used.push(report[1])
      return fault(report)
    }
    if (!isReread) ports.plugIn(plugged)
    await pass(60)
    expect([record().KB改键设置.显示按键层, keyboard.state.profile, used]).toEqual([2, 2, []])
    setTravel(1.2, 'KeyW')
    await pass(5)
    // Profile 0 still has its 200 while profile 2 has taken the 120, so the edit followed the
    // profile that the keyboard is really on.
    expect([0, 2].map(profile => keyboard.state.magnetism[profile][MagnetismOp.触发行程][W * 2])).toEqual([200, 120])
  })

  it('has none selected until it tells one, and uses the one that is chosen meanwhile', async () => {
    const keyboard = await plugInNewKeyboard()
    onTestFinished(() => unplug(keyboard))
    store.板载 = 2
    await pass(5)
    await unplug(keyboard)
    keyboard.fault = lose(Infinity)
    ports.plugIn(keyboard)
    await pass(20)
    // Without an answer the store shows -1, and that must not count as a change that waits to be
    // saved.
    expect([store.板载, record().session.isUnsaved()]).toEqual([-1, false])
    store.板载 = 0
    await pass(5)
    expect([keyboard.state.profile, record().KB改键设置.所有改键信息]).toMatchObject([0, [{ profile: 0 }]])
  })
})

describe('what is set after a factory reset was asked for', () => {
  it('goes to a slow keyboard after the reset', async () => {
    const keyboard = await plugInNewKeyboard()
    onTestFinished(() => unplug(keyboard))
    // Slow answers keep the first two remaps on their way when the reset is asked for. The one of
    // KeyA and the picture come after it and have to survive it.
    keyboard.delay = 300
    remap('CapsLock', 'KeyB')
    remap('KeyS', 'KeyB')
    await pass(0.5)
    恢复出厂设置(store)
    remap('KeyA', 'KeyC')
    const { 灯效编辑: editor } = record()
    Object.assign(editor, { 灯效rgb_frames: [{ allKey: [{ key: 'KeyA', rgb: 255 }], delay: 100 }] })
    editor.写入自定义层 = 'start_开始调用'
    await pass(60)
    const [layer] = keyboard.state.layers[0]
    // CapsLock is back at 0, so its remap went with the reset, while KeyA holds 6 for KeyC, which
    // was set afterwards.
    expect([CAPS, A].map(slot => usageIn(layer, slot))).toEqual([0, 6])
    expect(keyboard.state.pictures[0].some(Boolean)).toBe(true)
  })
})

it('a travel that is set after a factory reset leaves its key the switch that is in it', async () => {
  const keyboard = newKeyboard()
  const switches = () => keyboard.state.magnetism.map(tables => tables[MagnetismOp.轴体类型])
  const fit = () => switches().forEach(table => table.fill(SwitchType.天王))
  // Bound before the method is replaced, so that the replacement calls the former one with the
  // right `this` instead of itself. The switch tables are filled again after each reset, as the
  // switches in the keyboard stay the same.
  const reset = keyboard.factoryReset.bind(keyboard)
  keyboard.factoryReset = () => {
    reset()
    fit()
  }
  fit()
  removeKeyConfigCache(keyboard.identity.id)
  await plugIn(keyboard)
  onTestFinished(() => unplug(keyboard))
  恢复出厂设置(store)
  await pass(30)
  setTravel(1.2, 'KeyW')
  await pass(5)
  expect(keyboard.state.magnetism[0][MagnetismOp.触发行程][W * 2]).toBe(120)
  // Flattening the tables of all profiles into one set leaves a single member only if no key
  // anywhere got another switch type along with the travel.
  expect(new Set(switches().flat())).toEqual(new Set([SwitchType.天王]))
})

it.each(['mouse-nrf54l', 'mouse-pan1080'] as const)(
  'a %s that refuses for a moment uses the profile that was chosen last',
  async name => {
    const mouse = newDevice(name)
    removeKeyConfigCache(mouse.identity.id)
    await plugIn(mouse)
    onTestFinished(() => unplug(mouse))
    mouse.fault = ([command]) => (command === 16 ? 'refuse' : undefined)
    store.板载 = 2
    await pass(1.5)
    // Chosen while the mouse still refuses the command for profile 2. Once the refusals end, only
    // the later choice may arrive, in the mouse as well as on the page.
    store.板载 = 0
    mouse.report(0x02, 0, 0)
    await pass(3)
    mouse.fault = () => undefined
    await pass(10)
    expect([mouse.state.settings[16][8], store.板载, record().KB改键设置.显示按键层]).toEqual([0, 0, 0])
  },
)

it('an Fn key of a busy keyboard stays on the system that it was set for', async () => {
  const { plugged, keyboard } = await plugInBy('another receiver')
  onTestFinished(() => unplug(plugged))
  let refusals = 2
  keyboard.fault = ([command]) =>
    command === yc500KeyboardCommands.SET_FN_SIMPLE && refusals-- > 0 ? 'refuse' : undefined
  store.isFnLayer = true
  remap('KeyA', 'KeyB')
  // The edit of KeyA may still be refused at this point, yet the view leaves the Fn layer and
  // turns to the other system. The write must therefore go by what the edit was made for and not
  // by what is in view when it succeeds.
  store.isFnLayer = false
  record().KB改键设置.当前Fn系统 = 'mac'
  await pass(20)
  // The first Fn layer has 5 for KeyB and the second one 0. The next check shows that the change
  // to mac reached the keyboard too, so the edit was not kept in place by a lost switch.
  expect(keyboard.state.fnLayers.slice(0, 2).map(([layer]) => usageIn(layer, A))).toEqual([5, 0])
  expect(keyboard.state.settings[commands.SET_KBOPTION][1]).toBe(1)
})

it('on the way out a slow device holds up no other one', async () => {
  const [slow, quick] = [newDevice('mouse-nrf54l'), await plugInNewKeyboard()]
  await plugIn(slow)
  for (const device of [slow, quick]) onTestFinished(() => unplug(device))
  const show = (type: DJ['deviceType']['type']) => {
    const isMeant = ([, device]: [string, DJ]) => device.isOnline && device.deviceType.type === type
    handleSwitchDevice(store, Object.entries(store.deviceDic).find(isMeant)![0])
  }
  show('mouse')
  await pass(5)
  slow.delay = 2000
  // Gives the slow mouse something to save, which is still under way when the view changes to the
  // keyboard.
  record().其他设置.debounce = 7
  await pass(1.5)
  show('keyboard')
  setTravel(1.2, 'KeyW', 'KeyA')
  // Only started here and awaited further down, so that time can pass while both devices are being
  // saved.
  const leaving = untilSaved(store)
  await pass(5.2)
  await leaving
  expect(quick.state.magnetism[0][MagnetismOp.触发行程][W * 2]).toBe(120)
})
