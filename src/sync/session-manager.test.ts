/*
 * Runs whole device sessions against a simulated magnetic keyboard and compares three views of an
 * edit: the tables inside the simulator, the record that the pages see, and the messages told to
 * the user. A test edits the shared store or record, lets seconds go by with pass(), then checks.
 * The sessions start once for all tests and the store outlives each of them, while `keyboard` is
 * replaced and plugged in before every test. Faults and delays set on the simulator stand for a
 * device that refuses or answers slowly.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, it } from 'vitest'
import { ID_QUERY } from '@/device/core/link-codes'
import { deviceChangeSubject } from '@/device/core/subjects'
import { magneticKeyboardCommands as commands, MagnetismOp } from '@/device/families/magnetic-keyboard-commands'
import { HidDeviceManager } from '@/device/link/device-manager'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { getIs改键 } from '@/store/keys/key-status'
import { 恢复按键_Fn层设置页, 恢复按键_键盘设置页, 设置改键 } from '@/store/keys/remap'
import { stubStorage } from '@/store/storage.test-support'
import { 设置按下 } from '@/store/keys/travel'
import {
  input,
  messages,
  newDevice,
  newKeyboard,
  pass,
  plugIn,
  record,
  startSessions,
  store,
  unplug,
} from './sessions.test-support'

const ID = 3096
/** Slots of the keys below: six to a column. */
const CAPS = 3
const A = 9
const W = 14

let keyboard: SimulatedMagneticKeyboard

/**
 * Each slot takes four bytes of a layer's table, so slot 9 is read from bytes 36 to 39. A default
 * key has its HID usage in the third byte, [0, 0, 57, 0] for CapsLock; a remapped one starts at
 * the second, [0, 4, 0, 0] for A.
 */
const actionOf = (slot: number, profile = 0) => keyboard.state.layers[profile][0].slice(slot * 4, slot * 4 + 4)
/**
 * Two bytes per slot, low byte first, in hundredths of the value that the store uses: 1.5 is held
 * as 150, and the untouched 2 as 200.
 */
const travelOf = (slot: number, profile = 0) => {
  const table = keyboard.state.magnetism[profile][MagnetismOp.触发行程]
  return table[slot * 2] | (table[slot * 2 + 1] << 8)
}
/**
 * Reading must not count here: the tests expect 0 after plugging in and again after ten idle
 * seconds. The log belongs to the simulator, so a new keyboard starts the count afresh.
 */
const sentWrites = () => keyboard.log.filter(([command]) => command < 128).length

/**
 * Several targets make one combination: ControlLeft with KeyC ends up as [0, 224, 6, 0].
 */
function remap(code: string, ...to: string[]): void {
  store.当前选中按键_单键 = code
  store.改键_组合键列表_全局 = to
  设置改键(store)
}

function setTravel(value: number, ...codes: string[]): void {
  store.当前选中按键_多键 = codes
  store.当前选中按键_单键 = codes.at(-1) ?? null
  设置按下(store, value)
}

beforeAll(startSessions)

beforeEach(async () => {
  // Connecting recalls remembered key configs by this id, so those left by the test before would
  // otherwise show up in the new record.
  removeKeyConfigCache(ID)
  keyboard = newKeyboard()
  await plugIn(keyboard)
})

afterEach(() => unplug(keyboard))

describe('a connected keyboard', () => {
  it('is read into its record', () => {
    expect(record().isOnline).toBe(true)
    expect(record().deviceType.version.usb).toBe(0x400)
    expect(record().磁轴.所有按键.find(setting => setting.按键 === 'KeyW')?.行程设置).toMatchObject({ 行程按下: 2 })
    expect(store.isInitializingDevice).toBe(false)
  })

  it('takes remaps and travels, and keeps what is set while it is written', async () => {
    remap('CapsLock', 'KeyA')
    setTravel(1.2, 'KeyW')
    remap('KeyA', 'ControlLeft', 'KeyC')
    await pass(0.2)
    // KeyW gets a second value while the first edits may still be on their way; 150 below proves
    // that the later one wins over 120.
    setTravel(1.5, 'KeyW')
    await pass()
    expect(actionOf(CAPS)).toEqual([0, 4, 0, 0])
    expect(actionOf(A)).toEqual([0, 224, 6, 0])
    expect(travelOf(W)).toBe(150)
    expect(record().按键修改动作).toBeUndefined()
  })

  it('gets an edit again that it refused, without losing those behind it', async () => {
    let refusals = 2
    // The counter only falls for key matrix writes, because && stops before it for other commands.
    // With 2 to begin with, the first two such writes are refused and the third passes.
    keyboard.fault = ([command]) => (command === commands.SET_KEYMATRIX && refusals-- > 0 ? 'refuse' : undefined)
    remap('CapsLock', 'KeyA')
    setTravel(1.2, 'KeyW')
    await pass(5)
    expect(actionOf(CAPS)).toEqual([0, 4, 0, 0])
    expect(travelOf(W)).toBe(120)
    expect(messages).toEqual([])
  })

  it('shows what it holds once an edit was refused for good', async () => {
    keyboard.fault = ([command]) => (command === commands.SET_KEYMATRIX ? 'refuse' : undefined)
    remap('CapsLock', 'KeyA')
    await pass(30)
    expect(record().按键修改动作).toBeUndefined()
    // With no remap left in the list, the record is back at what the keyboard holds instead of
    // showing the refused edit.
    expect(record().KB改键设置.所有改键信息[0].configs).toEqual([])
    expect(messages).toHaveLength(1)
  })

  it('keeps every travel of repeated changes to all keys and to one', async () => {
    const all = ['KeyW', 'KeyA', 'KeyS']
    // The third round repeats the first value after KeyW was set to 1.7 on its own, so a write
    // left out because its value seemed known already would fail here.
    for (const value of [1, 2, 1]) {
      setTravel(value, ...all)
      await pass()
      expect(travelOf(W)).toBe(value * 100)
      setTravel(1.7, 'KeyW')
      await pass()
    }
    expect(travelOf(A)).toBe(100)
    expect(travelOf(W)).toBe(170)
  })

  it('restores keys to their defaults', async () => {
    remap('CapsLock', 'KeyA')
    remap('KeyA', 'KeyB')
    await pass()
    store.当前选中按键_单键 = 'CapsLock'
    store.当前选中按键_多键 = ['CapsLock', 'KeyA']
    恢复按键_键盘设置页(store)
    await pass()
    expect(actionOf(CAPS)).toEqual([0, 0, 57, 0])
    expect(actionOf(A)).toEqual([0, 0, 4, 0])
  })

  it('keeps the Fn function that a key got right after its default one', async () => {
    store.isFnLayer = true
    remap('KeyA', 'KeyB')
    await pass()
    store.当前选中按键_单键 = 'KeyA'
    恢复按键_Fn层设置页(store)
    // No time passes between the restore and this remap, so both wait together. The later one has
    // to win: 6 is the usage of C, neither B nor the default.
    remap('KeyA', 'KeyC')
    store.isFnLayer = false
    await pass()
    expect(keyboard.state.fnLayers[0][0].slice(A * 4, A * 4 + 4)).toEqual([0, 6, 0, 0])
  })

  it('has no Fn function to show for a restored key that does the same without Fn', async () => {
    await unplug(keyboard)
    // The shared variable has to point to the new device, since afterEach() unplugs whatever it
    // holds.
    keyboard = newDevice('keyboard-split')
    await plugIn(keyboard)
    record().KB改键设置.当前Fn系统 = 'mac'
    await pass()
    store.isFnLayer = true
    remap('F5', 'KeyB')
    await pass()
    store.当前选中按键_单键 = 'F5'
    恢复按键_Fn层设置页(store)
    await pass()
    // Asked while the Fn layer is still selected; the flag is put back only afterwards, for the
    // tests that follow.
    expect(getIs改键(store, 'F5')).toBe(false)
    store.isFnLayer = false
  })

  it('shows another profile only when the last one has taken all its edits', async () => {
    let refusals = 3
    keyboard.fault = ([command]) => (command === commands.SET_KEYMATRIX && refusals-- > 0 ? 'refuse' : undefined)
    remap('CapsLock', 'KeyA')
    await pass(0.2)
    // The profile changes while the remap is still being refused. The edit must nevertheless land
    // in profile 0, where it was made, and leave CapsLock in profile 1 at its default 57.
    store.板载 = 1
    await pass(8)
    expect(keyboard.state.profile).toBe(1)
    expect(actionOf(CAPS, 0)).toEqual([0, 4, 0, 0])
    expect(actionOf(CAPS, 1)).toEqual([0, 0, 57, 0])
    setTravel(0.8, 'KeyW')
    await pass()
    expect([travelOf(W, 0), travelOf(W, 1)]).toEqual([200, 80])
  })

  it('is not believed to play a former macro by a page that is opened after one that was closed within a write', async () => {
    const { texts: stored } = stubStorage()
    const play = async (keyCode: string) => {
      const event = [{ type: 'keyboard' as const, keyCode, isDown: true }]
      store.当前选中按键_单键 = 'CapsLock'
      store.currentSelectedMacro_键盘设置_宏设置 = { id: 'a', name: '', delay: 1, loopTime: 1, type: '循环次数', event }
      设置改键(store, '宏设置')
      await pass(5)
    }
    // Gives the usage of the first macro key in the stored configs. The inner group is optional,
    // so an empty macro list gives undefined rather than no match.
    const typed = () =>
      /"macro":\[(?:\{"type":"keyboard","action":"down","value":(\d+))?/.exec(stored.get(`keyConfig_${ID}`)!)![1]
    await play('KeyA')
    expect(typed()).toBe('4')
    const typedWhileWriting = new Set<string | undefined>()
    // A probe, not a fault: void makes it return undefined, so nothing is refused. It notes what
    // storage says at each macro report.
    keyboard.fault = ([command]) => void (command === commands.SET_MACRO && typedWhileWriting.add(typed()))
    await play('KeyB')
    // The set folds repeated reports into one undefined: during the write storage names no macro,
    // neither the former 4 nor the coming 5. A page closed at that moment leaves nothing wrong to
    // believe.
    expect([...typedWhileWriting, typed()]).toEqual([undefined, '5'])
  })

  it.each<[string, () => void]>([
    ['a key', () => remap('CapsLock', 'KeyA')],
    ['a brightness', () => void (record().light.data[record().light.lightType].亮度_value = 1)],
    ['a report rate', () => void (record().其他设置.reportRate = 500)],
    ['another profile', () => void (store.板载 = 1)],
    ['the factory settings', () => void (record().恢复默认状态事件 = 'start_开始调用')],
  ])('gets %s as soon as its user has clicked', async (_, edit) => {
    edit()
    input('click')
    // 15 milliseconds are enough after a click, whereas the drag further below has to rest before
    // anything is sent.
    await pass(0.015)
    expect(sentWrites()).toBe(1)
  })

  it('gets at once what its user sets during a write', async () => {
    remap('CapsLock', 'KeyA')
    input('click')
    await pass(0.015)
    remap('KeyA', 'KeyB')
    input('click')
    await pass(0.5)
    expect([actionOf(CAPS), actionOf(A)]).toEqual([
      [0, 4, 0, 0],
      [0, 5, 0, 0],
    ])
  })

  it('gets what is dragged once it rests, however long the drag takes', async () => {
    // Thirty steps of 0.1 seconds make a drag of three seconds, from 1.01 to 1.30. Nothing may be
    // sent before it rests, and then the last value, 130, arrives.
    for (let step = 1; step <= 30; step++) {
      setTravel(1 + step / 100, 'KeyW')
      input('input')
      await pass(0.1)
    }
    expect(sentWrites()).toBe(0)
    await pass(1)
    expect(travelOf(W)).toBe(130)
  })

  it('says that it refuses an edit once that lasts, and takes it when it can', async () => {
    const progress = () => [record().session.isUnsaved(), record().isRefusing]
    keyboard.fault = () => 'refuse'
    record().其他设置.debounce = 7
    input('click')
    await pass(1)
    expect(progress()).toEqual([true, false])
    // Clicking on must not put off the notice: one second of refusal counts as merely unsaved,
    // five in all as refusing.
    for (let second = 0; second < 4; second++) {
      input('click')
      await pass(1)
    }
    expect(progress()).toEqual([true, true])
    keyboard.fault = () => undefined
    await pass(2)
    expect(progress()).toEqual([false, false])
  })

  it('sends nothing while nothing changes', async () => {
    await pass(10)
    expect(sentWrites()).toBe(0)
  })
})

describe('a keyboard that leaves and returns', () => {
  it('tells its user of edits that never arrived, and shows what it holds', async () => {
    remap('CapsLock', 'KeyA')
    await pass()
    // An answer now takes a second, so the write is still open when the plug is pulled half a
    // second later.
    keyboard.delay = 1000
    setTravel(1.2, 'KeyW')
    await pass(0.5)
    await unplug(keyboard)
    expect(record().isOnline).toBe(false)
    expect(messages).toHaveLength(1)

    keyboard.delay = 0
    await plugIn(keyboard)
    const { configs } = record().KB改键设置.所有改键信息[0]
    expect(configs).toMatchObject([{ type: 'combo', original: 57, skey: 4 }])
    const shown = record().磁轴.所有按键.find(setting => setting.按键 === 'KeyW')!.行程设置
    // Compared with the simulator instead of a fixed number, as the interrupted write may or may
    // not have reached it.
    expect(shown).toMatchObject({ 行程按下: travelOf(W) / 100 })
  })

  it('loses no edit in silence while its other profiles are still read', async () => {
    const before = record()
    const { deviceType } = before
    deviceChangeSubject.next({ type: 'remove', deviceType })
    await pass()
    removeKeyConfigCache(ID)
    keyboard.delay = 20
    deviceChangeSubject.next({ type: 'add', deviceType })
    // Stops in the gap where the new record already has key configs but initialising goes on. The
    // delay of 20 makes that gap wide enough to hit.
    while (record() === before || !record().KB改键设置.所有改键信息.length) await pass(0.05)
    expect(store.isInitializingDevice).toBe(true)
    remap('CapsLock', 'KeyA')
    // Setup is still running, so the manager queues this removal and destroys the device object.
    // If setup then fails, fail() tells of the lost edit but skips its own error because a removal
    // is queued, and the queued end() finds no session left to report. Hence one message.
    deviceChangeSubject.next({ type: 'remove', deviceType })
    await pass(30)
    expect(messages).toHaveLength(1)
  })

  it('is read again when it refuses a report in its first moments', async () => {
    await unplug(keyboard)
    removeKeyConfigCache(ID)
    const refused = [20, 60, 150]
    let reports = 0
    // Counts every report of the connection and refuses the 20th, 60th and 150th once each, so
    // that a repeated attempt gets past them.
    keyboard.fault = () => (refused.includes(++reports) ? 'refuse' : undefined)
    await plugIn(keyboard)
    expect(record().isOnline).toBe(true)
    expect(record().磁轴.所有按键.length).toBeGreaterThan(0)
  })

  it('that could not be read gets another try when it is chosen again', async () => {
    await unplug(keyboard)
    // The keyboard still answers who it is, so it is identified and a session is tried, but
    // reading it fails.
    keyboard.fault = ([command]) => (command === ID_QUERY ? undefined : 'refuse')
    await plugIn(keyboard)
    expect(record().isOnline).toBe(false)
    keyboard.fault = () => undefined
    await HidDeviceManager.getInstance().requireDevices()
    await pass(5)
    expect(record().isOnline).toBe(true)
  })

  it('leaves one record, however often it comes at another address', async () => {
    for (let visit = 0; visit < 3; visit++) {
      await unplug(keyboard)
      await plugIn(keyboard)
    }
    // Earlier records are dropped when a device leaves, so the count is taken after the last
    // removal.
    await unplug(keyboard)
    expect(Object.values(store.deviceDic).filter(({ deviceType }) => deviceType.id === ID)).toHaveLength(1)
  })

  it('connects again when it is pulled out while it is read', async () => {
    const { deviceType } = record()
    const replug = () => {
      deviceChangeSubject.next({ type: 'remove', deviceType })
      deviceChangeSubject.next({ type: 'add', deviceType })
    }
    replug()
    await pass(0.05)
    // This pair arrives during setup and is queued. The removal cuts the reading short; afterwards
    // both are handled in order, and the second one connects anew.
    replug()
    await pass(30)
    expect(record().isOnline).toBe(true)
    remap('CapsLock', 'KeyA')
    await pass()
    expect(actionOf(CAPS)).toEqual([0, 4, 0, 0])
  })
})
