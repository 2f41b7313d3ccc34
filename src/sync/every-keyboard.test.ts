/*
 * Takes one model of each keyboard family, and whatever else `modelsBy` adds, through the life of
 * a key: changed, saved as a layer, restored, applied again and, with magnetic switches, given a
 * hold/tap action. After each step the bytes in the simulated keyboard are compared with what the
 * page shows, and after some the keyboard is connected anew to see that the page reads the same
 * back. The Fn layers come first and are restored before the plain layer is touched, because later
 * comparisons cover all of them together. `keyboard`, `plugged` and `works` are shared by the
 * helpers.
 */
import { afterAll, afterEach, beforeAll, expect, it } from 'vitest'
import { hidToMatrix, keysOfMatrix } from '@/device/codec/key-action-codec'
import { sameBytes } from '@/device/core/bytes'
import type { KeyboardFamily } from '@/device/core/device-model'
import { actionAt } from '@/device/core/device-protocol'
import type { KeyAction, KeyLayerEntry } from '@/device/core/key-config'
import { KeyCode } from '@/device/core/special-key-code'
import { canRemap, hasSwitch } from '@/keyboards/key-selection'
import { simulateModel } from '@/simulator/devices/any-model'
import { noFlash } from '@/simulator/devices/firmware'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { 同步到界面_高级键_按住单击, 同步到设备_高级键_按住单击 } from '@/store/keys/advanced-keys'
import { layoutOfDevice } from '@/store/keys/device-layout'
import { fnSystemsOf, setFnSystem } from '@/store/keys/fn-systems'
import { codeOf } from '@/store/keys/key-layers'
import { checkIsSystemKey } from '@/store/keys/key-status'
import {
  canRestoreFnKey,
  isFnKey,
  恢复按键_Fn层设置页,
  恢复按键_键盘设置页,
  禁用按键,
  设置改键,
} from '@/store/keys/remap'
import { selectOnly } from '@/store/keys/selection'
import { startWorksStore } from '@/store/works/works.test-support'
import { differencesFrom } from './held-keys.test-support'
import { connectAnew, failuresUntilSaved, modelsBy, saveLayer } from './models.test-support'
import { linksTo } from './random-settings.test-support'
import { pass, record, startSessions, store, unplug } from './sessions.test-support'

/** Their keys come with actions that most keyboards lack. */
const usual: Record<KeyboardFamily, string> = {
  MagneticKeyboardProtocol: 'kv5088_qv460_3m_8k_8k',
  WangBaResetKeyboardProtocol: 'kv5088_qj018_qv125_1m_8k',
  PrecisionMagneticKeyboardProtocol: 'kv5088_qj003_qv257_3m_8k_8k',
  ColourCodeKeyboardProtocol: 'kv5088_qv506_8k_1k',
  Kv6602KeyboardProtocol: 'kv6602_dm_qv100_3m_1k_1k',
  Kv6609KeyboardProtocol: 'kv6609_qj026_qv493_8k_8k_3m',
  Pan1086KeyboardProtocol: 'pan1086_qj006_qv014_soc',
  Yc3121V300KeyboardProtocol: 'yc3121_qj003_qv098_uk_dm_v300',
  Yc3121V300WangBaResetKeyboardProtocol: 'yc3121_qj004_qv548_1m_1k_v300',
  Yc3121Hall8kKeyboardProtocol: 'yc3121_qv217_dm_hall_8k',
  Yc3123KeyboardProtocol: 'yc3123_qj018_qv161_3m_1k',
  CommonKbYcBase: 'yzw_qv196_qv197_soc',
  CommonKbYc500: 'yc3121_qv221_soc',
}

let keyboard: SimulatedMagneticKeyboard
/**
 * What is in the port, which need not be the keyboard itself: `linksTo` returns it for the kind of
 * link.
 */
let plugged: Parameters<typeof unplug>[0]
let works: Awaited<ReturnType<typeof startWorksStore>>

beforeAll(async () => {
  works = await startWorksStore()
  startSessions()
})
afterAll(() => works.end())
afterEach(() => unplug(plugged))

const connect = () => connectAnew(keyboard.identity.id, plugged, 'keyboard')

/** What a key comes with, by itself and with Fn. That most of them press some letter makes no difference. */
function originOf(code: string): string {
  const { defaultMatrix, defaultFnMatrix = [], defaultFnMacMatrix = [] } = keyboard.model
  const { slot, original, action } = keysOfMatrix(defaultMatrix).find(key => codeOf(key) === code)!
  const isPlain = sameBytes(action, hidToMatrix(original)) && original < 256
  return [isPlain || action, ...[defaultFnMatrix, defaultFnMacMatrix].map(layer => actionAt(layer, slot))].join()
}

/** The keys that the page in view lets its user change: of those that come with the same, the first and the last. */
function openKeys(isOpen = canRemap): string[] {
  const codes = Object.keys(layoutOfDevice(record())!.layout).filter(
    code => isOpen(store, code) && !isFnKey(code) && !checkIsSystemKey(store, code),
  )
  // A map keeps the last code given for an origin, so the codes in order yield the last key of
  // each group and the reversed ones the first. With KeyA, KeyS and KeyD alike, the result is KeyD
  // and KeyA. The outer set drops the repeat when a group has a single key.
  const oneOfEach = (keys: string[]) => new Map(keys.map(code => [originOf(code), code])).values()
  return [...new Set([...oneOfEach(codes), ...oneOfEach(codes.toReversed())])]
}

/**
 * One change of each kind that the page offers: a key, a special function, a mouse button, and
 * none at all. They are dealt out in turn, so the fifth key gets KeyB again. Each works on the
 * selection, which `forEach` sets beforehand.
 */
const functions = [
  () => {
    store.改键_组合键列表_全局 = ['KeyB']
    设置改键(store)
  },
  () => {
    store.改键_选中的特殊按键 = '亮度加'
    设置改键(store, '功能键')
  },
  () => {
    store.改键_选中的鼠标按键 = KeyCode.Right
    设置改键(store, '鼠标按键')
  },
  () => 禁用按键(store),
]

function forEach(codes: string[], change: (at: number) => void): void {
  for (const [at, code] of codes.entries()) {
    selectOnly(store, code)
    change(at)
  }
}

const changeAll = () => forEach(openKeys(), at => functions[at % functions.length]())
const restoreAll = () => forEach(openKeys(), () => 恢复按键_键盘设置页(store))
const restoreFnKeys = () => forEach(openKeys(), () => canRestoreFnKey(store) && 恢复按键_Fn层设置页(store))

/** The device has taken everything, and holds what the page shows. */
async function expectHeld(step: string): Promise<void> {
  // Soft expectations let the run go on, so one failure also shows which of the later steps are
  // wrong. The name of the step tells them apart.
  expect.soft(await failuresUntilSaved(), step).toEqual([])
  expect.soft(differencesFrom(keyboard), step).toEqual([])
}

/**
 * The work runs while this system and its Fn layer are in view. It has to be awaited before the
 * view goes back, or its later parts would act on the plain layer.
 */
async function onFnLayer(system: ReturnType<typeof fnSystemsOf>[number], work: () => Promise<void>): Promise<void> {
  setFnSystem(store, system)
  await pass(5)
  store.isFnLayer = true
  await work()
  store.isFnLayer = false
}

/** What the pages show of each key. Distances of a rapid trigger that is off mean nothing. */
async function shown(): Promise<Record<string, unknown>> {
  const { deviceType, KB改键设置: keys, 磁轴 } = record()
  const strokes = deviceType.magnetism
    ? 磁轴.所有按键.map(({ 按键, 行程设置, RT }) => [`stroke of ${按键}`, { 行程设置, RT }])
    : []
  // The name of the system goes into the label, since the same key appears on several layers and
  // `Object.fromEntries` would keep just one of them.
  const actions = ({ fnSys, configs }: KeyLayerEntry) =>
    configs.map((config): [string, unknown] => [`${fnSys ?? 'plain'} ${codeOf(config) ?? config.original}`, config])
  const fnActions: [string, unknown][] = []
  for (const system of fnSystemsOf(store))
    await onFnLayer(system, async () => void fnActions.push(...keys.所有Fn改键信息.flatMap(actions)))
  // A copy, because the record goes on changing and the result is compared after the keyboard was
  // connected again.
  return structuredClone(Object.fromEntries([...strokes, ...keys.所有改键信息.flatMap(actions), ...fnActions]))
}

async function expectSameAnew(step: string): Promise<void> {
  const before = await shown()
  await unplug(plugged)
  await connect()
  expect.soft(await shown(), step).toEqual(before)
}

/** What each key does on the first profile and its Fn layers, by its place. */
function actionsHeld(): Record<string, string> {
  const { layers, fnLayers } = keyboard.state
  // Place 0 is the plain layer and the ones after it are Fn layers, each by its first table. Slot
  // 9 of a layer gives bytes 36 to 39, joined to one string under a label such as `0 9`.
  const cells = [layers[0][0], ...fnLayers.map(([first]) => first)].flatMap((layer, at) =>
    keyboard.slots.map(slot => [`${at} ${slot}`, layer.slice(slot * 4, slot * 4 + 4).join()]),
  )
  return Object.fromEntries(cells)
}

it.each(modelsBy('keyboard', Object.values(usual)))(
  'keys of %s by %s are what was set, restored or applied, and the pages say so',
  async (name, link) => {
    keyboard = (await simulateModel(name, noFlash)) as SimulatedMagneticKeyboard
    plugged = linksTo[link](keyboard, 'keyboard').plugged
    await connect()
    // Nobody knows the keys of one model. It offers none, and takes no whole layers.
    if (!keyboard.slots.length) return
    // Taken before the first edit, as the measure for both restorations.
    const factory = actionsHeld()
    const fnConfigs: (() => Promise<void>)[] = []
    for (const system of fnSystemsOf(store)) {
      await onFnLayer(system, async () => {
        changeAll()
        await expectHeld(`changed for ${system}`)
        const apply = await saveLayer(true)
        // Applying goes by what is in view, so the function is wrapped to bring its own system
        // back when it is called near the end.
        fnConfigs.push(() => onFnLayer(system, apply))
        restoreFnKeys()
        await expectHeld(`restored for ${system}`)
      })
    }
    // Covers the plain layer too, so this also fails if a change made for Fn ended up there.
    expect.soft(actionsHeld(), 'Fn restored').toEqual(factory)

    changeAll()
    await expectHeld('changed')
    const apply = await saveLayer()
    // The Fn layers are at their origin in this snapshot. That is why the plain layer is applied
    // and compared below before any saved Fn layer is.
    const changed = actionsHeld()
    await expectSameAnew('changed')

    restoreAll()
    await expectHeld('restored')
    expect.soft(actionsHeld(), 'restored').toEqual(factory)
    await expectSameAnew('restored')

    await apply()
    await expectHeld('applied')
    expect.soft(actionsHeld(), 'applied').toEqual(changed)
    for (const applyFn of fnConfigs) {
      await applyFn()
      await expectHeld('applied Fn')
    }
    if (!record().deviceType.magnetism) return

    const withSwitch = openKeys(hasSwitch)
    forEach(withSwitch, () => {
      // An empty tap list stands for the action that the key came with, which the last check
      // confirms. The hold part is left Shift.
      store.state_高级键_按住单击 = { 按住组合键: ['ShiftLeft'], 单击组合键: [], 按键时间: 200 }
      同步到设备_高级键_按住单击(store)
      // Whoever looks at it again, and confirms what the page shows, changes nothing.
      同步到界面_高级键_按住单击(store)
      同步到设备_高级键_按住单击(store)
    })
    await expectHeld('hold/tap')
    // The second table of the layer holds what a tap does, apart from the first one, which
    // `actionsHeld` reads.
    const tapped = keyboard.state.layers[0][1]
    const keys = keysOfMatrix(keyboard.model.defaultMatrix).filter(key => withSwitch.includes(codeOf(key)!))
    // Several places in an action mean the same.
    const pressedIn = (action: KeyAction) => action.filter(Boolean).join()
    const pressed = keys.map(({ slot }) => pressedIn(actionAt(tapped, slot)))
    expect.soft(pressed, 'tapped').toEqual(keys.map(({ action }) => pressedIn(action)))
  },
)
