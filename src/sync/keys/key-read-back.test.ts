/*
 * Runs key edits against a simulated keyboard whose link can drop chosen commands, and checks that
 * lost writes are noticed, sent again or given up. A test plugs a keyboard in, sets keys through
 * the store as the pages do, and lets time pass so that reading back can happen. It then compares
 * what the keyboard's own state holds, what the record shows and which messages were told. The
 * helpers work on one shared link, so a keyboard has to be plugged in before they are used.
 */
import { beforeAll, beforeEach, describe, expect, it } from 'vitest'
import { MagnetismOp, magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import { yc500KeyboardCommands } from '@/device/families/yc500-keyboard-commands'
import { readOf } from '@/device/families/reports'
import { 恢复出厂设置 } from '@/store/factory-reset'
import type { MacroRecord } from '@/store/macros/macro-events'
import { 设置改键 } from '@/store/keys/remap'
import { 设置RT, 设置按下 } from '@/store/keys/travel'
import { handleSaveConfig } from '@/store/works/configurations'
import { writeConfig } from '@/store/works/config-writer'
import { startWorksStore } from '@/store/works/works.test-support'
import { type KeyboardLink, plugInBy } from '../keyboard-links.test-support'
import { messages, pass, plugIn, ports, record, startSessions, store, unplug } from '../sessions.test-support'

let link: KeyboardLink

beforeAll(startSessions)

/**
 * The layer flag is put back afterwards, so that a later edit in the same test goes to the normal
 * layer again.
 */
function remap(to: string, isFn = false): void {
  store.isFnLayer = isFn
  store.当前选中按键_单键 = 'KeyA'
  store.改键_组合键列表_全局 = [to]
  设置改键(store)
  store.isFnLayer = false
}

/**
 * Takes millimetres, while the keyboard's state counts in hundredths: 1.2 ends up there as 120.
 */
function setTravel(value: number, key = 'KeyA'): void {
  store.当前选中按键_单键 = key
  store.当前选中按键_多键 = [key]
  设置按下(store, value)
}

/** Slot of the key above on the keyboards below. */
const A = 9

/**
 * Reads the first profile and layer directly from the keyboard's state, past the link, so faults
 * can't distort it. An action takes four entries per slot: those of slot 9 are 36 to 39. Travels
 * take two per slot, of which the first, entry 18, is read.
 */
const held = () => {
  const { layers, fnLayers, magnetism } = link.keyboard.state
  const actionIn = (matrix: number[]) => matrix.slice(A * 4, A * 4 + 4)
  const travel = magnetism[0][MagnetismOp.触发行程][A * 2]
  return { action: actionIn(layers[0][0]), travel, onFn: actionIn(fnLayers[0][0]) }
}

/**
 * Hands out the record's own objects, which later edits may alter. Whoever compares with an
 * earlier state has to clone it first.
 */
const shown = () => [
  record().KB改键设置.所有改键信息[0].configs,
  record().磁轴.所有按键.find(({ 按键 }) => 按键 === 'KeyA')!.行程设置,
]

it.each(['receiver', 'another receiver'] as const)('a new function needs no look at travels by %s', async kind => {
  link = await plugInBy(kind)
  // What was sent while plugging in must not count, as travels may have been read then.
  link.keyboard.log.length = 0
  remap('KeyB')
  await pass(5)
  const commandsSent = link.keyboard.log.map(([command]) => command)
  // Shows that the function was looked at, so the missing read of travels below doesn't just mean
  // that nothing was compared.
  expect(commandsSent).toContain(readOf(commands.SET_KEYMATRIX))
  expect(commandsSent).not.toContain(readOf(commands.SET_MULTI_MAGNETISM))
  await unplug(link.plugged)
})

describe.each(['receiver', 'bluetooth'] as const)('by %s', kind => {
  beforeEach(async () => {
    link = await plugInBy(kind)
    // Vitest runs the returned function after each test, so the keyboard is unplugged even when a
    // test fails.
    return () => unplug(link.plugged)
  })

  /** Loses so many of the writes to come. */
  function lose(count: number): void {
    // Only commands below 128, the writes, use up the count; reads always get through. With a
    // count of 1 the first write is dropped and the second finds 0. Infinity never runs out.
    link.keyboard.fault = ([command]) => (command < 128 && count-- > 0 ? 'drop' : undefined)
  }

  it.each([
    ['a function', () => remap('KeyB'), { action: [0, 5, 0, 0] }],
    ['a travel', () => setTravel(1.2), { travel: 120 }],
    ['an Fn function', () => remap('KeyB', true), { onFn: [0, 5, 0, 0] }],
  ])('%s that got lost is written again', async (_, edit, wanted) => {
    lose(1)
    edit()
    await pass(0.5)
    // The loss has not been made good yet, so the edit must still count as unsaved.
    expect(record().session.isUnsaved()).toBe(true)
    await pass(10)
    expect(held()).toMatchObject(wanted)
    expect([record().session.isUnsaved(), messages]).toEqual([false, []])
  })

  it('so is one from before its user chose another profile on the keyboard itself', async () => {
    let isSwitched = false
    // Function writes are dropped until the first travel write, which gets through but finds the
    // keyboard on another profile. From then on nothing is lost.
    link.keyboard.fault = ([command]) => {
      if (isSwitched) return undefined
      isSwitched = command === commands.SET_KEY_MAGNETISM
      if (isSwitched) link.keyboard.switchProfile(1)
      return command === commands.SET_KEYMATRIX ? 'drop' : undefined
    }
    remap('KeyB')
    setTravel(1.2, 'KeyS')
    await pass(30)
    // Doubts about a profile that is out of view are not compared, so the lost function can only
    // come to light once its profile is shown again.
    link.keyboard.switchProfile(0)
    await pass(60)
    expect([held().action, messages]).toEqual([[0, 5, 0, 0], []])
  })

  it.each([false, true])(
    'a key is plain again where a saved configuration has it so, though another computer has remapped it and a report gets lost (Fn: %s)',
    async isFn => {
      const works = await startWorksStore()
      await Promise.all([handleSaveConfig(store, 'Mine', isFn), pass(5)])
      const before = held()
      await unplug(link.plugged)
      const { layers, fnLayers } = link.keyboard.state
      const matrix = isFn ? fnLayers[0][0] : layers[0][0]
      // Changes the state in place while unplugged, so nothing on this side hears of it and the
      // plain key is still remembered.
      matrix.splice(A * 4, 4, 0, 6, 0, 0)
      ports.plugIn(link.plugged)
      // Goes on in small steps, so that the configuration is written soon after the keys are told,
      // while what is remembered may still be in doubt.
      while (!record().isOnline || !record().session.isTold()) await pass(0.1)
      const write = isFn ? commands.SET_FN : commands.SET_KEYMATRIX
      let losses = 1
      link.keyboard.fault = ([command]) => (command === write && losses-- > 0 ? 'drop' : undefined)
      await Promise.all([writeConfig(store, store.localConfigId!), pass(60)])
      works.end()
      // The count shows that a write was really dropped; without that the test would pass without
      // trying a loss.
      expect([losses < 1, held()]).toEqual([true, before])
    },
  )

  it('what always gets lost is given up with a text, and the pages show what the keyboard holds', async () => {
    const before = structuredClone(shown())
    // Repeats get lost as well, so the values reach the limit of losses, and the record goes back
    // to what the keyboard tells.
    lose(Infinity)
    remap('KeyB')
    setTravel(1.2)
    await pass(30)
    expect(shown()).toEqual(before)
    expect(messages.length).toBeGreaterThan(0)
    expect(record().session.isUnsaved()).toBe(false)
  })

  it('what another computer has set since is shown, and stays', async () => {
    setTravel(1.2)
    await pass(10)
    await unplug(link.plugged)
    link.keyboard.state.layers[0][0].splice(A * 4, 4, 0, 6, 0, 0)
    // Raw 50 is to be shown as 0.5. Both values were only remembered here, so the keyboard's count
    // and nothing is written back.
    link.keyboard.state.magnetism[0][MagnetismOp.触发行程][A * 2] = 50
    await plugIn(link.plugged)
    expect(shown()).toMatchObject([[{ skey: 6 }], { 行程按下: 0.5 }])
    expect([held(), messages]).toMatchObject([{ action: [0, 6, 0, 0], travel: 50 }, []])
  })

  it.each([
    ['a function', () => remap('KeyB')],
    ['an Fn function', () => remap('KeyB', true)],
    ['rapid trigger', () => 设置RT(store, true)],
    [
      'a function on another profile',
      async () => {
        // Leaves the only edit on a profile that is out of view again when the reset gets lost.
        store.板载 = 1
        await pass(20)
        remap('KeyB')
        await pass(20)
        store.板载 = 0
      },
    ],
  ])('a lost factory reset is told where all that was set is %s', async (_, set) => {
    store.当前选中按键_单键 = 'KeyA'
    await set()
    await pass(10)
    const before = structuredClone(shown())
    // Drops each reset, not just the first, so trying again can't help.
    link.keyboard.fault = ([command]) => (command === commands.SET_RESET ? 'drop' : undefined)
    record().恢复默认状态事件 = 'start_开始调用'
    await pass(90)
    expect(shown()).toEqual(before)
    expect(messages).toHaveLength(1)
  })

  it('a lost function is written again that was set after a factory reset by hand and another one here', async () => {
    let losses = 1
    link.keyboard.fault = ([command]) => (command === commands.SET_KEYMATRIX && losses-- > 0 ? 'drop' : undefined)
    link.keyboard.factoryReset()
    await pass(1)
    恢复出厂设置(store)
    await pass(3)
    remap('KeyB')
    await pass(60)
    expect([losses < 1, held().action, messages]).toEqual([true, [0, 5, 0, 0], []])
  })
})

const kinds = ['receiver', 'another receiver', 'bluetooth'] as const

it.each(kinds.flatMap(kind => [false, true].map(isFn => [kind, isFn] as const)))(
  'by %s a macro arrives though a part gets lost (on an Fn layer: %s)',
  async (kind, isFn) => {
    link = await plugInBy(kind)
    // The other receiver's keyboard has its own command set; with the wrong number the fault would
    // never strike.
    const write = kind === 'another receiver' ? yc500KeyboardCommands.SET_MACRO : commands.SET_MACRO
    let losses = 1
    link.keyboard.fault = ([command]) => (command === write && losses-- > 0 ? 'drop' : undefined)
    const event: MacroRecord['event'] = [{ type: 'keyboard', keyCode: 'KeyB', isDown: true }]
    store.isFnLayer = isFn
    store.当前选中按键_单键 = 'KeyA'
    store.currentSelectedMacro_键盘设置_宏设置 = { id: 'a', name: '', delay: 1, loopTime: 1, type: '循环次数', event }
    设置改键(store, '宏设置')
    store.isFnLayer = false
    await pass(20)
    // The third entry, 5, is the number KeyB also has when a key is remapped to it.
    expect([losses < 1, link.keyboard.state.macros[0]?.slice(0, 3), messages]).toEqual([true, [1, 0, 5], []])
    await unplug(link.plugged)
  },
)
