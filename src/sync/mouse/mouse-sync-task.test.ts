/*
 * Runs the sync of a mouse from end to end: simulated mice are plugged in, then either the record
 * is changed as a page would do it, or the bytes of the mouse are changed as its user would do it.
 * After some time has passed, both sides are compared. Faults, delays and reports are set on the
 * simulated mouse to hit certain moments of reading and writing. The tests share the store and the
 * variable that holds the mouse in use, which is unplugged after each test.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, it } from 'vitest'
import { fullDeviceCatalog } from '@/device/catalog/full-catalog'
import type { DJ } from '@/device/core/device-state-model'
import { KeyCode } from '@/device/core/special-key-code'
import { handleSwitchDevice } from '@/store/connection'
import { removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { pickFunction } from '@/store/keys/selection'
import { 恢复改键_鼠标, 设置改键_鼠标 } from '@/store/mouse/mouse-remap'
import { messages, newDevice, pass, plugIn, record, startSessions, store, unplug } from '../sessions.test-support'

type Mouse = ReturnType<typeof newDevice<'mouse-ch585' | 'mouse-nrf54l' | 'mouse-pan1080'>>

const ids = { 'mouse-ch585': 9998, 'mouse-nrf54l': 21137, 'mouse-pan1080': 9997 }
/** Slots of the buttons in the matrix. */
const BACK = 4
const FORWARD = 3

/** Both lines of mice write their options, their buttons and their macros by these numbers. */
const [OPTIONS, MATRIX, MACRO] = [16, 17, 18]

let mouse: Mouse

beforeAll(startSessions)
afterEach(() => unplug(mouse))

/**
 * The buttons remembered for the model are dropped before plugging in, or an edit from an earlier
 * test would be shown here. Tests that need this memory call plugIn themselves. A device can be
 * passed in, so that faults set on it beforehand already meet the first reading.
 */
async function connect(name: keyof typeof ids, device = newDevice(name)): Promise<void> {
  removeKeyConfigCache(ids[name])
  mouse = device
  await plugIn(mouse)
}

const options = () => mouse.state.settings[OPTIONS]
/**
 * A read has the number of its write plus 128, so what is below 128 in the log are the writes.
 */
const written = () => mouse.log.filter(([command]) => command < 128)
/**
 * Each button has four bytes in the matrix of its profile: BACK, slot 4, takes bytes 16 to 19.
 */
const actionOf = (slot: number, profile = 0) => mouse.state.buttons[profile].slice(slot * 4, slot * 4 + 4)

/**
 * The button and the keys must be in the store first, as the last call is told neither of them.
 * The edit belongs to the profile in view.
 */
function remap(button: KeyCode, ...to: string[]): void {
  store.state_鼠标改键.当前选择的鼠标按键 = button
  store.改键_组合键列表_全局 = to
  设置改键_鼠标(store, '组合键')
}

describe('the options of a mouse', () => {
  const common = ({ 其他设置: general, 鼠标设置: own }: DJ) => {
    Object.assign(general, { debounce: 8, reportRate: 4000, sleepTime: { ...general.sleepTime, time_24: 300 } })
    Object.assign(own, { scrollUpTime: 20, 静默高度挡位: 2, 直线修正: true, 波纹修正: true, FPS: true })
  }
  // Bytes by their place in the option block. Numbers above 255 take two places, the low byte
  // first: the sleep time of 300 is 44 and 1, as 44 + 1 * 256 = 300.
  const cases = [
    {
      name: 'mouse-nrf54l',
      change: (device: DJ) =>
        Object.assign(device.鼠标设置, { 运动同步: true, 按键响应: 2, ANGLE: 5, 真8K: true, CountDown: 10 }),
      bytes: { 9: 8, 10: 20, 11: 44, 12: 1, 15: 1, 16: 2, 17: 1, 18: 1, 19: 1, 20: 1, 28: 1, 39: 5, 40: 2, 41: 1 },
    },
    {
      name: 'mouse-pan1080',
      change: (device: DJ) => Object.assign(device.鼠标设置, { XSensitivity: 90, YSensitivity: 110 }),
      bytes: { 9: 1, 10: 8, 12: 5, 15: 20, 42: 44, 43: 1, 50: 90, 51: 110, 52: 2, 53: 1, 54: 1 },
    },
  ] as const

  it.each(cases)('of the kind $name go to it with all else as it was', async ({ name, change, bytes }) => {
    await connect(name)
    // A copy from before the edits, so that later writes cannot change what is expected.
    const before = [...options()]
    common(record())
    change(record())
    await pass(3)
    // A place that the case does not list must still have its old byte, which shows that the block
    // is written back without losing what no page sets. The first eight bytes are not compared.
    const expected = before.map((byte, at) => (bytes as Record<number, number>)[at] ?? byte)
    expect(options().slice(8)).toEqual(expected.slice(8))
    // Once all is written, the mouse must be left in peace: neither a repeated write nor a further
    // read may turn up in the log.
    mouse.log.length = 0
    await pass(5)
    expect(mouse.log).toEqual([])
  })
})

describe('what a mouse keeps for its pages', () => {
  it.each(['mouse-ch585', 'mouse-nrf54l', 'mouse-pan1080'] as const)(
    'is there at the next visit to a %s, the countdown of its screen too',
    async name => {
      const entry = fullDeviceCatalog.find(({ id }) => id === ids[name])!
      // The catalog is shared by the cases, so the flag is set on the entry before the mouse
      // connects and taken away at the end.
      entry.other!.isCountDown = true
      await connect(name)
      // A mouse that lacks the angle gets none set and must show 0. The others must bring back -5,
      // which also checks that the sign survives.
      const isTurned = !record().鼠标设置.lacks.includes('ANGLE')
      record().鼠标设置.CountDown = 42
      if (isTurned) record().鼠标设置.ANGLE = -5
      await pass(5)
      await unplug(mouse)
      await plugIn(mouse)
      expect([record().鼠标设置.CountDown, record().鼠标设置.ANGLE]).toEqual([42, isTurned ? -5 : 0])
      delete entry.other!.isCountDown
    },
  )

  it('says whether the light of a PAN1080 mouse is on, and turns it off', async () => {
    await connect('mouse-pan1080')
    // Bit 0 of byte 12 is set while the light is on. The other bits are masked out.
    const isLit = () => (options()[12] & 1) === 1
    expect([record().light.openLight, isLit()]).toEqual([true, true])
    record().light.openLight = false
    await pass()
    expect(isLit()).toBe(false)
  })
})

it('what a mouse accepted stays in view, though it refuses to tell it', async () => {
  await connect('mouse-nrf54l')
  record().鼠标设置.ANGLE = 5
  await pass()
  // Only reads of the options lower the count, so the first one is refused and the next is
  // answered. That the count fell below 1 proves that the report did lead to a read; otherwise the
  // angle would stay at 5 without any test of the refusal.
  let refusals = 1
  mouse.fault = ([command]) => (command === OPTIONS + 128 && refusals-- > 0 ? 'refuse' : undefined)
  mouse.report(0x02, 0, 0)
  await pass(1.5)
  expect([refusals < 1, record().鼠标设置.ANGLE]).toEqual([true, 5])
})

describe.each(['mouse-nrf54l', 'mouse-pan1080'] as const)('a %s', name => {
  // The place of the report rate in the option block, which differs between the two kinds. The
  // values used below are 1 for 4000, 3 for 1000 and 4 for 500.
  const rateAt = name === 'mouse-nrf54l' ? 15 : 9
  // The low and the high byte of the first DPI stage: 450 is [194, 1], as 194 + 256 = 450. Byte 2
  // of the same data is the index of the stage in use.
  const dpiOf = (profile: number) => mouse.state.stages[profile].slice(8, 10)

  beforeEach(() => connect(name))

  it('is followed when its user changes something on it, and still gets what was changed here', async () => {
    // Refused writes keep the debounce waiting while the report rate changes on the mouse. Writing
    // the block as it was known before would undo that rate, so the new block must be read and
    // only the debounce put into it.
    mouse.fault = ([command]) => (command === OPTIONS ? 'refuse' : undefined)
    record().其他设置.debounce = 8
    await pass()
    options()[rateAt] = 1
    // The tests send 0x01 for the profile, 0x02 for the report rate and 0x0c for the DPI stage.
    // The state is changed by hand, so without a report nothing announces it.
    mouse.report(0x02, 0, 0)
    mouse.state.stages[0][2] = 1
    await pass()
    mouse.report(0x0c, 0, 0)
    await pass(3)
    expect([record().其他设置.reportRate, record().鼠标设置.currentDpiIndex]).toEqual([4000, 1])
    mouse.fault = () => undefined
    await pass()
    expect([options()[rateAt], record().其他设置.debounce]).toEqual([1, 8])
  })

  it('is followed to another profile, whatever else changes with it or is set here at once', async () => {
    // No time passes between these changes, so the reports and the edit all wait together. The
    // stage is that of profile 1, and the debounce must survive the switch.
    options()[8] = 1
    mouse.report(0x01, 1, 0)
    options()[rateAt] = 1
    mouse.report(0x02, 0, 0)
    mouse.state.stages[1][2] = 2
    mouse.report(0x0c, 0, 0)
    record().其他设置.debounce = 9
    await pass(5)
    const { KB改键设置, 鼠标设置, 其他设置 } = record()
    expect([KB改键设置.显示按键层, 鼠标设置.currentDpiIndex, options()[8], 其他设置.debounce]).toEqual([1, 2, 1, 9])
  })

  it('is followed to the last of two profiles that are chosen on it, the second while it tells the first', async () => {
    mouse.delay = 100
    mouse.switchProfile(1)
    // The first read of the options sets off the second switch and is not refused itself. The hook
    // replaces itself at once, so this happens once, and 50 falls within the delay of 100: the
    // answer to the first switch is still on its way.
    mouse.fault = ([command]) => {
      if (command !== OPTIONS + 128) return undefined
      mouse.fault = () => undefined
      setTimeout(() => mouse.switchProfile(2), 50)
    }
    await pass(10)
    expect([options()[8], record().KB改键设置.显示按键层]).toEqual([2, 2])
  })

  it('has buttons, DPI stages and a report rate of its own on each profile', async () => {
    remap(KeyCode.Back, 'KeyA')
    record().鼠标设置.dpiList[0].x = 450
    record().其他设置.reportRate = 4000
    // The profile is changed before the edits above had time to be written. They still belong to
    // profile 0, which is why profile 1 must keep its own Back button, [1, 0, 243, 0], its own
    // stages and the rate of 1000.
    store.板载 = 1
    await pass(5)
    expect([actionOf(BACK), actionOf(BACK, 1)]).toEqual([
      [0, 4, 0, 0],
      [1, 0, 243, 0],
    ])
    expect(dpiOf(0)).toEqual([194, 1])
    expect(dpiOf(1)).not.toEqual([194, 1])
    expect([options()[8], options()[rateAt]]).toEqual([1, 3])
    expect(record().按键层切换事件).toBe('none_调用结束')
    record().鼠标设置.dpiList[0].x = 500
    await pass()
    expect([dpiOf(0), dpiOf(1)]).toEqual([
      [194, 1],
      [244, 1],
    ])

    // Now the profile is changed on the mouse itself. The rate byte still has the 3 of profile 1,
    // and the sync must put back the 1 that was set on profile 0.
    options()[8] = 0
    mouse.report(0x01, 0, 0)
    await pass(5)
    expect(record().KB改键设置.所有改键信息).toMatchObject([{ profile: 0, configs: [{ type: 'combo', skey: 4 }] }])
    expect([record().鼠标设置.dpiList[0].x, options()[8], options()[rateAt]]).toEqual([450, 0, 1])
  })

  it('keeps the DPI stages of a profile whose buttons it does not tell', async () => {
    // A mark in the first stage of profile 1. It would be overwritten if the stages of profile 0
    // were written there.
    const own = (mouse.state.stages[1][8] = 77)
    const isUntold = () => mouse.state.settings[OPTIONS][8] === 0
    removeKeyConfigCache(ids[name])
    // The buttons of profile 1 are refused only as long as the mouse itself uses profile 0. The
    // memory was dropped above, so they cannot be taken from there either.
    mouse.fault = ([command, profile]) =>
      command === MATRIX + 128 && profile === 1 && isUntold() ? 'refuse' : undefined
    store.板载 = 1
    await pass(1.1)
    const [, stage] = record().鼠标设置.dpiList
    // The list can be empty while the stages of the profile are not known, and then there is
    // nothing to edit.
    if (stage) stage.x = 2200
    await pass(5)
    expect(dpiOf(1)[0]).toBe(own)
  })

  it('is shown as it is on all profiles, though it tells its options late', async () => {
    // The mouse was connected before the test and has been read. It must be unplugged and
    // connected again for the refusals to meet its first reading.
    const device = mouse
    await unplug(device)
    let refusals = 6
    device.fault = ([command]) => (command === OPTIONS + 128 && refusals-- > 0 ? 'refuse' : undefined)
    await connect(name, device)
    expect([record().其他设置.reportRate, record().其他设置.debounce]).toEqual([1000, 4])
    store.板载 = 1
    await pass(5)
    expect([record().其他设置.reportRate, options()[rateAt], options()[8]]).toEqual([1000, 3, 1])
  })

  it('shows the report rate that its user chooses on it while it is read', async () => {
    const device = mouse
    await unplug(device)
    device.delay = 100
    // The buttons are read after the options, so the new rate comes too late for the block that
    // was already told. The hook is removed before the report and thus acts once. The record must
    // be right as soon as connecting ends, with no further time given.
    device.fault = ([command]) => {
      if (command !== MATRIX + 128) return undefined
      device.fault = () => undefined
      options()[rateAt] = 1
      device.report(0x02, 0, 0)
    }
    await connect(name, device)
    expect(record().其他设置.reportRate).toBe(4000)
  })

  it('follows its user who chooses another profile while everything is read', async () => {
    mouse.delay = 100
    record().读取设备状态事件 = 'start_开始调用'
    // Time goes on in tiny steps until the reading has begun, as one large step could pass over
    // it. The delay then keeps the reading open while the profile is changed.
    while (record().读取设备状态事件 !== 'ing_调用中') await pass(0.01)
    store.板载 = 1
    mouse.delay = 0
    await pass(5)
    expect([options()[8], record().KB改键设置.显示按键层]).toEqual([1, 1])
  })

  it('gets its report rate back when its user returns to it, who sees which DPI stage is in use', async () => {
    // Neither change is reported, so they are found only because choosing the device again has it
    // read. The rate goes back to that of the record, 1000, while the stage is taken over from the
    // mouse.
    options()[rateAt] = 1
    mouse.state.stages[0][2] = 1
    record().按键修改动作 = { type: '切换设备', keys: [] }
    await pass(3)
    expect([options()[rateAt], record().其他设置.reportRate, record().鼠标设置.currentDpiIndex]).toEqual([3, 1000, 1])
  })

  it('keeps the report rate that was chosen on it when its user looks at another profile, but not after a reset', async () => {
    // Shows a profile, lets the switch finish and returns the rate twice: the byte in the mouse
    // and the value in the record, as [4, 500].
    const rateOn = async (profile: number) => {
      store.板载 = profile
      await pass(5)
      return [options()[rateAt], record().其他设置.reportRate]
    }
    const choose500 = async () => {
      options()[rateAt] = 4
      mouse.report(0x02, 0, 0)
      await pass()
    }
    const usual = await rateOn(1)
    await choose500()
    mouse.factoryReset()
    await pass(15)
    // The 500 was chosen on profile 1 before the reset. If it were still remembered for that
    // profile, it would be written back here.
    expect(await rateOn(1)).toEqual(usual)
    await choose500()
    expect(await rateOn(0)).toEqual(usual)
    expect(await rateOn(1)).toEqual([4, 500])
  })

  it('keeps the report rate that its user sets as soon as they return to it', async () => {
    mouse.delay = 100
    mouse.log.length = 0
    record().按键修改动作 = { type: '切换设备', keys: [] }
    // The first command in the emptied log shows that the reading has begun. The rate set now is
    // newer than the one to be restored and must win.
    while (!mouse.log.length) await pass(0.01)
    record().其他设置.reportRate = 500
    await pass(5)
    expect([options()[rateAt], record().其他设置.reportRate]).toEqual([4, 500])
  })

  it('shows another profile only when the last one has taken everything, and keeps asking for it', async () => {
    // Any command counts, reads as well as writes. Sixteen refusals hold up the button long enough
    // for the switch to wait for it, and then the mouse accepts everything.
    let refusals = 16
    mouse.fault = () => (refusals-- > 0 ? 'refuse' : undefined)
    remap(KeyCode.Back, 'KeyA')
    await pass(0.2)
    store.板载 = 1
    await pass(1)
    expect(record().KB改键设置.显示按键层).toBe(0)
    await pass(10)
    expect([options()[8], actionOf(BACK), actionOf(BACK, 1)]).toEqual([1, [0, 4, 0, 0], [1, 0, 243, 0]])
  })

  it('gets macros in free places, before the buttons that play them', async () => {
    const play = (button: KeyCode, usage: string, profile = 0) => {
      // An edit goes to the profile in view, so the macro would land on the wrong one if the
      // switch had not finished.
      expect(record().KB改键设置.显示按键层).toBe(profile)
      const event = [{ type: 'keyboard' as const, keyCode: usage, isDown: true }]
      store.currentSelectedMacro_键盘设置_宏设置 = { id: 'a', name: '', delay: 1, loopTime: 1, type: '循环次数', event }
      store.state_鼠标改键.当前选择的鼠标按键 = button
      设置改键_鼠标(store, '宏设置')
    }
    play(KeyCode.Back, 'KeyA')
    play(KeyCode.Forward, 'KeyB')
    await pass()
    store.板载 = 1
    await pass(3)
    play(KeyCode.Back, 'KeyC', 1)
    await pass()
    play(KeyCode.Back, 'KeyD', 1)
    await pass()
    // The third byte of a button that plays a macro is the place of that macro. Profiles share the
    // places: two macros of profile 0 take 0 and 1, so that of profile 1 gets 2.
    expect([actionOf(BACK), actionOf(FORWARD), actionOf(BACK, 1)].map(([, , place]) => place)).toEqual([0, 1, 2])
    // The usages of KeyA, KeyB and KeyD. That of KeyC, 6, is gone, as KeyD replaced it on the same
    // button.
    expect([0, 1, 2].map(place => mouse.state.macros[place][2])).toEqual([4, 5, 7])
    // A button written first would for a moment play whatever its place held before.
    const order = written().map(([command]) => command)
    expect(order.indexOf(MACRO)).toBeLessThan(order.indexOf(MATRIX))
  })

  it('has its button unchanged once that is given its own function', async () => {
    const configs = () => record().KB改键设置.所有改键信息[0].configs
    remap(KeyCode.Back, 'KeyA')
    await pass()
    store.state_鼠标改键.当前选择的鼠标按键 = KeyCode.Back
    pickFunction(store, null, KeyCode.Back)
    设置改键_鼠标(store, '鼠标按键')
    // Checked before any time passes: the record drops the entry at once and does not wait for the
    // mouse.
    expect(configs()).toEqual([])
    await pass()
    expect([actionOf(BACK), configs()]).toEqual([[1, 0, 243, 0], []])
  })

  it('gives a button its own function back', async () => {
    remap(KeyCode.Back, 'KeyA')
    await pass()
    store.state_鼠标改键.当前选择的鼠标按键 = KeyCode.Back
    恢复改键_鼠标(store)
    await pass()
    expect(actionOf(BACK)).toEqual([1, 0, 243, 0])
    expect(record().KB改键设置.所有改键信息[0].configs).toEqual([])
  })

  it('shows its own buttons beside another of its model', async () => {
    const configs = async (i: number) => {
      // Only devices that are online count, in the order in which the store has them: 0 is the
      // mouse of the test, 1 the one plugged in later.
      handleSwitchDevice(store, Object.keys(store.deviceDic).filter(key => store.deviceDic[key].isOnline)[i])
      await pass(3)
      return record().KB改键设置.所有改键信息[0].configs
    }
    remap(KeyCode.Back, 'KeyA')
    await pass()
    const other = newDevice(name)
    await plugIn(other)
    expect(await configs(1)).toEqual([])
    expect(await configs(0)).toMatchObject([{ skey: 4 }])
    // With two mice of one model, neither may take the buttons of the other for a change of its
    // own and keep reading or writing.
    for (const device of [mouse, other]) device.log.length = 0
    await pass(10)
    expect([mouse.log, other.log]).toEqual([[], []])
    // The clean-up after each test knows only the first mouse.
    await unplug(other)
  })

  it('keeps the buttons that are edited while everything is read anew', async () => {
    mouse.delay = 100
    record().读取设备状态事件 = 'start_开始调用'
    while (record().读取设备状态事件 !== 'ing_调用中') await pass(0.01)
    await pass(0.3)
    remap(KeyCode.Back, 'KeyA')
    await pass(10)
    expect(actionOf(BACK)).toEqual([0, 4, 0, 0])
    expect(record().KB改键设置.所有改键信息[0].configs).toMatchObject([{ skey: 4 }])
  })

  it('keeps the report rate that is chosen while a button is given up', async () => {
    let refusals = 1
    // Writes of buttons are refused throughout, those of the options once. The count goes down
    // only for the options, so it proves at the end that the rate was refused and then sent again.
    mouse.fault = ([command]) => (command === MATRIX || (command === OPTIONS && refusals-- > 0) ? 'refuse' : undefined)
    remap(KeyCode.Back, 'KeyA')
    // The first message marks the moment at which the button is given up, when the record is about
    // to be set back to what the mouse holds.
    while (!messages.length) await pass(0.1)
    record().其他设置.reportRate = 4000
    await pass(5)
    expect([refusals < 1, record().其他设置.reportRate, options()[rateAt]]).toEqual([true, 4000, 1])
  })

  it('shows what it holds once it has refused an edit for good', async () => {
    mouse.fault = ([command]) => (command === MATRIX ? 'refuse' : undefined)
    remap(KeyCode.Back, 'KeyA')
    await pass(15)
    expect(record().KB改键设置.所有改键信息[0].configs).toEqual([])
    // However often the write was tried, the user is told once.
    expect(messages).toHaveLength(1)
  })

  it('is shown at once as it was left, and then as it was changed elsewhere', async () => {
    remap(KeyCode.Back, 'KeyA')
    await pass()
    await unplug(mouse)
    // Changed while unplugged, so nothing is reported. The third byte is the key that the record
    // shows, here 5. For KeyA it is 0, as its 4 is in the second byte.
    mouse.state.buttons[0].splice(BACK * 4, 4, 0, 0, 5, 0)
    const usages: unknown[] = []
    const shown = () => record().KB改键设置.所有改键信息[0]?.configs.map(config => 'key' in config && config.key)
    // Notes what the record shows at each read of the buttons. The void makes the hook return
    // undefined, so no read is refused. The first note is thus the remembered button, before the
    // mouse has told anything.
    mouse.fault = ([command]) => void (command === MATRIX + 128 && usages.push(shown()))
    await plugIn(mouse)
    expect([usages[0], shown()]).toEqual([[0], [5]])
  })
})
