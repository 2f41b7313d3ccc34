/*
 * Edits a simulated keyboard at random and checks that what the pages show is still there once the
 * keyboard has been read anew. `editAtRandom` plugs it in, mixes edits with whatever `other` does
 * and notes the last view of each profile; the tests then let things settle and compare `shown()`
 * before and after `readAgain`. Edits, waits and incidents draw from one generator per run, so one
 * draw more or less turns a listed seed into a different run.
 */
import { afterEach, beforeAll, expect, it } from 'vitest'
import { configToMatrix } from '@/device/codec/key-action-codec'
import type { KeyConfig } from '@/device/core/key-config'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { 恢复出厂设置 } from '@/store/factory-reset'
import { codeOf, magneticSettingOf } from '@/store/keys/key-layers'
import { editedKeys, randomEdits, randomFrom } from './random-edits.test-support'
import { seeds } from './random-settings.test-support'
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
import { wrongAnswers } from './wrong-answers.test-support'

let keyboard: SimulatedMagneticKeyboard

beforeAll(startSessions)
afterEach(() => unplug(keyboard))

/**
 * Of a macro only its play type counts, so two macros with different events compare as equal.
 * Everything else compares by its encoded bytes.
 */
const bytesOf = (config: KeyConfig) =>
  config.type === 'ConfigMacro' ? config.macroType : configToMatrix(config).join()

const actionsOf = (configs: KeyConfig[] = []) =>
  new Map(configs.map(config => [codeOf(config) ?? config.original, bytesOf(config)]))

/** How a key is pressed. Distances of a rapid trigger that is off mean nothing. */
function strokeOf(code: string) {
  // With `RT` off the first entry is just that value, so leftover distances can't make two strokes
  // differ. Combos become bytes because equal ones may be built differently.
  const { 行程设置: stroke, RT, rt按下, rt抬起 } = magneticSettingOf(record(), code) ?? {}
  return [
    RT && [rt按下, rt抬起],
    JSON.stringify(stroke, (_, value) => (value?.type === 'combo' ? bytesOf(value) : value)),
  ]
}

/** What the pages show of the keyboard, in a form that does not depend on how it came about. */
function shown() {
  const { KB改键设置: keys, 磁轴, 其他设置, light } = record()
  const fn = keys.所有Fn改键信息.find(
    ({ profile, fnSys }) => profile === keys.当前Fn按键层 && fnSys === keys.当前Fn系统,
  )
  // `sleepTime` is copied because edits change it in place, and a snapshot must not change with
  // it. Pairs are sorted, so KeyS with KeyA equals KeyA with KeyS.
  return {
    layer: {
      actions: actionsOf(keys.所有改键信息[0]?.configs),
      strokes: editedKeys.map(strokeOf),
      pairs: new Set(磁轴.snapKeys.map(({ key1, key2 }) => [key1, key2].toSorted().join())),
    },
    profile: keys.当前按键层,
    fn: actionsOf(fn?.configs),
    options: [其他设置.reportRate, { ...其他设置.sleepTime }, 磁轴.RTStab_value, light.lightType],
  }
}

/** What may come between a user and the keyboard. */
const incidents: ((random: ReturnType<typeof randomFrom>) => Promise<void> | void)[] = [
  ({ next }) => void (keyboard.fault = () => (next() < 0.02 ? 'refuse' : undefined)),
  () => void (keyboard.fault = () => 'refuse'),
  () => void (keyboard.fault = () => undefined),
  async ({ below }) => {
    if (record().edits.size) return
    keyboard.switchProfile(below(3))
    await pass(0.4)
  },
  async () => {
    await unplug(keyboard)
    keyboard.fault = () => undefined
    await plugIn(keyboard)
  },
  () => void (record().读取设备状态事件 = 'start_开始调用'),
  () => {
    恢复出厂设置(store)
    return pass(3)
  },
  () => {
    keyboard.factoryReset()
    return pass(3)
  },
]

async function begin(seed: number): Promise<void> {
  keyboard = await plugInNewKeyboard()
  // Set only after plugging in, so the first connection is not disturbed by it.
  keyboard.fault = wrongAnswers(seed)
}

async function readAgain(): Promise<void> {
  record().读取设备状态事件 = 'start_开始调用'
  await pass(40)
}

const STEPS = 25
const waits = [0, 0, 0.05, 0.2, 1, 3]

/** Edits a new keyboard; at times something else happens. Answers what its user last saw of each profile. */
async function editAtRandom(seed: number, random: ReturnType<typeof randomFrom>, most: number, other: () => unknown) {
  await begin(seed)
  const edits = randomEdits(random)
  const seen = new Map<number, unknown>()
  for (let step = 0; step < STEPS; step++) {
    // Zero stands for something else: a `most` of 6 gives an edit in five of six steps on average,
    // 4 in three of four.
    if (random.below(most)) random.pick(edits)()
    else await other()
    // Looked at before the wait below, so an edit counts as the page shows it at once, not as the
    // keyboard has confirmed it.
    const { 显示按键层, 所有改键信息 } = record().KB改键设置
    // There is nothing to see while a profile is read again.
    if (所有改键信息.length) seen.set(显示按键层, shown().layer)
    await pass(random.pick(waits))
  }
  return seen
}

/** Each of these once found a fault. `SEEDS=1-300` makes others. */
const runs = (...usual: number[]) => (process.env.SEEDS ? seeds('') : usual)

it.each(runs(2, 14, 18, 27, 43, 46, 50))(
  'the keyboard holds what its user last saw, whatever was edited (%i)',
  async seed => {
    const random = randomFrom(seed)
    const seen = await editAtRandom(seed, random, 6, () => (store.板载 = random.below(3)))
    await pass(40)
    const settled = shown()
    await readAgain()
    expect(shown()).toEqual(settled)
    // Nobody saw a profile that was chosen last.
    expect(settled.layer).toEqual(seen.get(settled.profile) ?? settled.layer)
    expect(messages).toEqual([])
  },
)

it.each(runs(26, 45, 86, 106))('every edit stays on its profile, wherever another is chosen (%i)', async seed => {
  const random = randomFrom(seed)
  const seen = await editAtRandom(seed, random, 4, () => {
    if (random.below(2)) store.板载 = random.below(3)
    else keyboard.switchProfile(random.below(3))
  })
  // Each profile is checked twice: as the record has it after 40 s, and again after the keyboard
  // was read anew.
  for (const settle of [() => pass(40), readAgain]) {
    await settle()
    for (const [profile, layer] of seen) {
      store.板载 = profile
      await pass(5)
      expect(shown()).toMatchObject({ profile, layer })
    }
  }
  expect(messages).toEqual([])
})

it.each(runs(6, 27, 44, 54))('the pages show what the keyboard holds, whatever came between (%i)', async seed => {
  const random = randomFrom(seed)
  // What was seen is ignored here, since refusals and resets may take edits away; only the pages
  // and the keyboard have to agree.
  await editAtRandom(seed, random, 4, () =>
    random.below(2) ? (store.板载 = random.below(3)) : random.pick(incidents)(random),
  )
  // Ends refusals and wrong answers alike, so that the last edits and the reading below can get
  // through.
  keyboard.fault = () => undefined
  await pass(60)
  const settled = shown()
  await readAgain()
  expect(shown()).toEqual(settled)
})
