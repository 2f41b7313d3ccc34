/*
 * Checks what reaches a simulated keyboard or mouse when macros are set on keys and when
 * configurations are saved and written back. Each test starts with a new keyboard in the shared
 * variable, after the previous one is unplugged. The tests change the store or the record, let
 * time go by with pass, and then compare the bytes in the device's state and the messages to the
 * user. Many start a save or a write without awaiting it, because time has to go by, or something
 * has to happen, while it runs.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest'
import { realKeysOf } from '@/device/codec/key-action-codec'
import { macroFromBytes } from '@/device/codec/macro-codec'
import { magneticKeyboardCommands as commands, MagnetismOp } from '@/device/families/magnetic-keyboard-commands'
import { ch585MouseCommands as mouseCommands } from '@/device/families/ch585-mouse-commands'
import type { MacroEvent, MacroRecord } from '@/store/macros/macro-events'
import { 恢复出厂设置 } from '@/store/factory-reset'
import { removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { 设置改键 } from '@/store/keys/remap'
import { 设置按下 } from '@/store/keys/travel'
import { stubStorage } from '@/store/storage.test-support'
import type { StoredConfig } from '@/store/works/config-payload'
import { getIotDbConfigById, handleSaveConfig, saveConfig } from '@/store/works/configurations'
import { configTarget, handleWriteConfig, writeConfig } from '@/store/works/config-writer'
import { startWorksStore } from '@/store/works/works.test-support'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import {
  messages,
  newDevice,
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
/**
 * A slot is its column times six plus its row, so A is 1 * 6 + 3 = 9 and S is 2 * 6 + 3 = 15.
 */
const A = 9
const S = 15

let manager: Awaited<ReturnType<typeof startWorksStore>>
let keyboard: SimulatedMagneticKeyboard

beforeAll(async () => {
  manager = await startWorksStore()
  startSessions()
})
afterAll(() => manager.end())

/**
 * There is no keyboard before the first test. Later the old one is unplugged here even if a test
 * has already pulled it out.
 */
async function connectNewKeyboard(): Promise<void> {
  if (keyboard) await unplug(keyboard)
  keyboard = await plugInNewKeyboard()
}

beforeEach(connectNewKeyboard)

/**
 * An action takes four bytes, so slot 3 is read from bytes 12 to 15 of the first profile.
 */
const actionOf = (slot: number, sub = 0) => keyboard.state.layers[0][sub].slice(slot * 4, slot * 4 + 4)

const whatIsHeld = () => {
  const { layers, magnetism, macros } = keyboard.state
  // This table has two places for a slot, so CAPS is read at 6 and A at 18.
  const travels = [CAPS, A].map(slot => magnetism[0][MagnetismOp.触发行程][slot * 2])
  return structuredClone([layers[0][0], travels, macros])
}

const tap: MacroEvent[] = [
  { type: 'keyboard', keyCode: 'KeyB', isDown: true },
  { type: 'delay', delay: 0 },
  { type: 'mouse', keyCode: 'mouse_right', isDown: false },
  { type: 'delay', delay: 300 },
  { type: 'position', x: -5, y: 5 },
  { type: 'delay', delay: 20 },
  { type: 'keyboard', keyCode: 'KeyB', isDown: false },
  { type: 'delay', delay: 1 },
]

/**
 * The given fields replace those of the plain macro, which plays the tap three times. The macro
 * has to be selected in the store before 设置改键 puts it on the key.
 */
function playMacro(code: string, macro: Partial<MacroRecord> = {}): void {
  const plain: MacroRecord = { id: 'a', name: '', delay: 1, loopTime: 3, type: '循环次数', event: tap }
  store.当前选中按键_单键 = code
  store.currentSelectedMacro_键盘设置_宏设置 = { ...plain, ...macro }
  设置改键(store, '宏设置')
}

describe('a macro on a key', () => {
  it('is on the keyboard as it was recorded', async () => {
    playMacro('CapsLock')
    playMacro('KeyA', { type: '使用指派按键切换开/关播放', loopTime: 0 })
    await pass()
    // Both actions begin with 9, which later tests look for to see whether the macro has arrived.
    expect([actionOf(CAPS), actionOf(A)]).toEqual([
      [9, 0, 0, 0],
      [9, 1, 1, 0],
    ])
    // Eight recorded events give seven steps, because the delay of 0 leaves none.
    const steps = [
      { type: 'keyboard', action: 'down', value: 5 },
      { type: 'mouse_button', action: 'up', value: -999 },
      { type: 'delay', value: 300 },
      { type: 'mouse_move', dx: -5, dy: 5 },
      { type: 'delay', value: 20 },
      { type: 'keyboard', action: 'up', value: 5 },
      { type: 'delay', value: 1 },
    ]
    const held = [0, 1].map(slot => macroFromBytes(keyboard.state.macros[slot]))
    // The same events with different ways of playing are kept as two macros: the one that plays
    // three times has a count of 3, the one that is switched on and off has 0.
    expect(held).toEqual([3, 0].map(repeatCount => ({ steps, repeatCount })))
  })
})

describe('a saved configuration', () => {
  // The save is awaited after pass, so that time goes by while it runs. Its id is then read from
  // the store.
  async function saveCurrentLayer(): Promise<string> {
    const saving = handleSaveConfig(store, 'Mine', false)
    await pass()
    await saving
    return store.localConfigId!
  }

  it('makes another keyboard of the kind like the one that it was taken from', async () => {
    playMacro('CapsLock')
    store.当前选中按键_多键 = ['KeyA']
    设置按下(store, 1.2)
    const id = await saveCurrentLayer()
    const held = whatIsHeld()

    await connectNewKeyboard()
    // The new keyboard has CapsLock as itself, so the macro found at the end can have come from
    // the write alone.
    expect(actionOf(CAPS)).toEqual([0, 0, 57, 0])
    await handleWriteConfig(store, id)
    // handleWriteConfig returns before the keyboard has taken everything, so success is not told
    // until more time has passed.
    expect(messages).toEqual([])
    await pass()
    expect(messages).toEqual([{ type: 'success', message: ['写入成功', '：', '板载', ' ', '1'] }])
    expect(whatIsHeld()).toEqual(held)
  })

  it('is for the profile of the click, though another is chosen on the keyboard while it is fetched', async () => {
    playMacro('CapsLock')
    const id = await saveCurrentLayer()
    for (const seconds of [0, 0.1, 0.3, 2]) {
      await connectNewKeyboard()
      const before = structuredClone(keyboard.state.layers[1])
      // The target is fixed before the keyboard changes its profile, as at a click. Depending on
      // how far that change has got, the write may be applied or refused: CapsLock then begins
      // with 9 or 0, and profile 1 stays as it was in both cases.
      const target = configTarget(store)
      keyboard.switchProfile(1)
      await pass(seconds)
      const { errCode } = await writeConfig(store, id, target)
      await pass(10)
      const isApplied = errCode === 0
      expect(actionOf(CAPS)[0]).toBe(isApplied ? 9 : 0)
      expect([keyboard.state.layers[1], keyboard.state.profile, store.板载]).toEqual([before, 1, 1])
    }
  })

  it('is for the profile that a keyboard uses, though it is applied before that is told', async () => {
    playMacro('CapsLock')
    const id = await saveCurrentLayer()
    await unplug(keyboard)
    keyboard = newDevice('keyboard')
    keyboard.state.profile = 1
    ports.plugIn(keyboard)
    // Short steps let the write start as soon as the keyboard is online, before it has told that
    // it uses profile 1.
    while (!record().isOnline) await pass(0.01)
    const written = writeConfig(store, id)
    await pass(10)
    expect([(await written).errCode, keyboard.state.layers[1][0][CAPS * 4]]).toEqual([0, 9])
  })

  it('of a profile that a mouse does not use has the report rate of that profile', async () => {
    await unplug(keyboard)
    const mouse = newDevice('mouse-ch585')
    await plugIn(mouse)
    store.板载 = 1
    await pass(5)
    record().其他设置.reportRate = 500
    await pass(5)
    store.板载 = 0
    await pass(5)
    // The mouse is back on profile 0 here, and the save is asked for profile 1, which was given
    // 500 above.
    store.layerToShare = 1
    await handleSaveConfig(store, 'Slow', false)
    await unplug(mouse)
    expect((await getIotDbConfigById(store.localConfigId!))?.reportRate).toBe(500)
  })

  it('leaves a slow keyboard the polling rate that is chosen after it', async () => {
    const id = await saveCurrentLayer()
    keyboard.delay = 100
    store.板载 = 1
    await pass(0.2)
    // Not awaited, so that the rate of 4000 is chosen while the slow keyboard is still taking the
    // configuration. The later choice has to win.
    const written = writeConfig(store, id)
    await pass(0.5)
    record().其他设置.reportRate = 4000
    await pass(60)
    expect(await written).toMatchObject({ errCode: 0 })
    const [, , code] = keyboard.state.settings[commands.SET_REPORT_RATE]
    expect([code, record().其他设置.reportRate]).toEqual([1, 4000])
  })

  // The command whose settings hold the report rate, and the place of the rate in them.
  const rateOf = {
    keyboard: [commands.SET_REPORT_RATE, 2],
    'mouse-ch585': [mouseCommands.Set_设置所有参数0, 3],
  } as const

  it.each(['keyboard', 'mouse-ch585'] as const)(
    'gives a %s that is just being reset its report rate, though that had the same before',
    async name => {
      await unplug(keyboard)
      const device = newDevice(name)
      await plugIn(device)
      const [command, place] = rateOf[name]
      const heldRate = () => device.state.settings[command][place]
      record().其他设置.reportRate = 4000
      await pass(5)
      const [id, held] = [await saveCurrentLayer(), heldRate()]
      // The entries are pairs of index and value: profile 0 is written to at once after its reset,
      // profile 1 after 1 second and profile 2 after 3.
      for (const [profile, seconds] of [0, 1, 3].entries()) {
        store.板载 = profile
        await pass(10)
        恢复出厂设置(store)
        await pass(seconds)
        const written = writeConfig(store, id)
        await pass(20)
        expect([await written, record().其他设置.reportRate, heldRate()]).toMatchObject([{ errCode: 0 }, 4000, held])
      }
      await unplug(device)
    },
  )

  it.each([
    ['is pulled out', () => ports.unplug(keyboard), '请先连接设备'],
    ['gets an edit', () => playMacro('KeyA'), '设备尚未读取完成'],
    ['goes to another profile', () => (store.板载 = 2), '设备尚未读取完成'],
  ])('that waits for a keyboard that is being reset is given up with a word if that %s', async (_, happen, word) => {
    playMacro('CapsLock')
    const id = await saveCurrentLayer()
    恢复出厂设置(store)
    await pass(1)
    // Left running, because the event has to come while the write still waits for the reset to
    // end.
    const isApplied = handleWriteConfig(store, id)
    await pass(1)
    happen()
    await pass(20)
    await isApplied
    expect(messages.map(({ message }) => message)).toContain(word)
    expect(actionOf(CAPS)[0]).toBe(0)
  })

  it('has what another program has given to keys, though this one does not know it', async () => {
    const foreign = [1, 0, 248, 5, 21, 3, 99, 1]
    await unplug(keyboard)
    removeKeyConfigCache(3096)
    // The first four bytes go to A and the last four to S.
    for (const [at, slot] of [A, S].entries()) {
      keyboard.state.layers[0][0].splice(slot * 4, 4, ...foreign.slice(at * 4, at * 4 + 4))
    }
    await plugIn(keyboard)
    const id = await saveCurrentLayer()
    await connectNewKeyboard()
    await handleWriteConfig(store, id)
    await pass()
    expect([A, S].flatMap(slot => actionOf(slot))).toEqual(foreign)
  })

  it('has keys that are themselves while they are held', async () => {
    await unplug(keyboard)
    removeKeyConfigCache(3096)
    keyboard.state.layers[0][1].splice(A * 4, 4, 0, 0, 5, 0)
    // This table has one place for a slot, unlike that of the travels, so A is at 9 itself.
    keyboard.state.magnetism[0][MagnetismOp.按键模式][A] = 3
    await plugIn(keyboard)
    const id = await saveCurrentLayer()
    await connectNewKeyboard()
    await handleWriteConfig(store, id)
    await pass()
    // The write has to give back both actions of A: code 4, the key itself, and code 5, which is
    // KeyB.
    expect([0, 1].map(sub => actionOf(A, sub))).toEqual([
      [0, 0, 4, 0],
      [0, 0, 5, 0],
    ])
  })

  it('is none where the keyboard does not tell all that it holds', async () => {
    store.layerToShare = 1
    await saveCurrentLayer()
    expect(messages).toEqual([{ type: 'error', message: '请先切换到此板载配置，再保存' }])
    playMacro('CapsLock')
    await pass()
    await unplug(keyboard)
    // Without the cache the macro's content is unknown after the next plugging in, though its
    // action is still on the key, so the save is refused.
    removeKeyConfigCache(3096)
    await plugIn(keyboard)
    await saveCurrentLayer()
    expect(messages).toEqual([{ type: 'error', message: '设备上有一个宏的内容未知，请重新设置该宏后再保存' }])
  })

  it('is none of an earlier visit, when the keyboard leaves before it has told what it holds now', async () => {
    const { texts } = stubStorage()
    playMacro('CapsLock')
    await pass()
    await unplug(keyboard)
    // With answers this slow the keyboard has not told its settings after one second. What is
    // known from the earlier visit must not be saved in their place.
    keyboard.delay = 100
    ports.plugIn(keyboard)
    await pass(1)
    messages.length = 0
    const saving = handleSaveConfig(store, 'Mine', false)
    ports.unplug(keyboard)
    await pass(12)
    await saving
    keyboard.delay = 0
    texts.clear()
    expect(messages.map(({ message }) => message)).toEqual(['正在保存', '保存失败'])
  })

  it('that has more macros than a keyboard can keep is refused, and nothing changes', async () => {
    const config = (await getIotDbConfigById(await saveCurrentLayer())) as StoredConfig
    const macro = { type: 'ConfigMacro' as const, macro: [], macroType: 'repeat_times' as const, repeatCount: 1 }
    const keys = realKeysOf(record().defaultMatrix!)
    // The macros are empty and alike, yet 51 keys with one each are more than the keyboard can
    // keep.
    config.value = keys.slice(0, 51).map(({ original, index }) => ({ ...macro, original, index }))
    await saveConfig(store, config)
    const before = structuredClone(keyboard.state)
    // An errCode of 0 does not mean that the keyboard took the configuration: the refusal follows
    // as a message.
    expect(await writeConfig(store, config.localId)).toMatchObject({ errCode: 0 })
    await pass()
    expect(messages.map(({ type }) => type)).toEqual(['success', 'error'])
    // The whole state is compared, so a write that stopped halfway would show as well.
    expect(keyboard.state).toEqual(before)
    expect(record().KB改键设置.所有改键信息[0].configs).toEqual([])
  })
})
