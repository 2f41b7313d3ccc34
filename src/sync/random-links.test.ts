import { afterAll, afterEach, beforeAll, expect, it, onTestFailed } from 'vitest'
import { configToMatrix, keysOfMatrix } from '@/device/codec/key-action-codec'
import { macroToBytes } from '@/device/codec/macro-codec'
import type { KeyConfig } from '@/device/core/key-config'
import { sessionKeyOf } from '@/device/core/device-descriptor'
import type { DJ } from '@/device/core/device-state-model'
import { magneticKeyboardCommands as commands, MagnetismOp } from '@/device/families/magnetic-keyboard-commands'
import { readOf } from '@/device/families/reports'
import { widthOf } from '@/simulator/devices/magnetic-keyboard-state'
import { SimulatedYc500Keyboard } from '@/simulator/devices/yc500-keyboard'
import { handleSwitchDevice } from '@/store/connection'
import { 恢复出厂设置 } from '@/store/factory-reset'
import { setFnSystem } from '@/store/keys/fn-systems'
import { forgetKeyConfigs, removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { codeOf, magneticSettingOf } from '@/store/keys/key-layers'
import { 恢复按键_键盘设置页 } from '@/store/keys/remap'
import { stubStorage } from '@/store/storage.test-support'
import { untilSaved } from '@/store/unsaved'
import { handleSaveConfig } from '@/store/works/configurations'
import { writeConfig } from '@/store/works/config-writer'
import { startWorksStore } from '@/store/works/works.test-support'
import { changesBetween, memoryOf } from './device-memory.test-support'
import { differencesFrom } from './held-keys.test-support'
import { type KeyboardLink, type KeyboardLinkKind, plugInBy } from './keyboard-links.test-support'
import { editedKeys, LAST_WITHOUT_HASTE, randomEdits, randomFrom, stepsOf } from './random-edits.test-support'
import { messages, pass, ports, record, startSessions, store, unplug } from './sessions.test-support'
import { showWindow } from './window.test-support'
import { LAST_WITH_TRUE_ANSWERS, wrongAnswers } from './wrong-answers.test-support'

type Texts = Record<string, string | undefined>

let link: KeyboardLink
/** The last are keys that still have at the end of a run what another computer has set. */
const figures = { runs: 0, edits: 0, faults: 0, texts: 0, foreign: 0 }

/** What happened in a run, for whoever wants to know why it has failed. */
let steps: string[] = []
let begun = 0
const trace = (step: string) => void steps.push(`${((performance.now() - begun) / 1000).toFixed(2)} s: ${step}`)

const storage = stubStorage()
let works: Awaited<ReturnType<typeof startWorksStore>>

beforeAll(async () => {
  works = await startWorksStore()
  startSessions()
})
afterAll(() => works.end())
afterEach(() => unplug(link.plugged))

const tellsMacros = () => link.keyboard instanceof SimulatedYc500Keyboard

function bytesOf(config: KeyConfig | undefined): string | undefined {
  if (config?.type !== 'ConfigMacro') return config && configToMatrix(config).join()
  return [config.macroType, tellsMacros() && macroToBytes(config.macro, config.repeatCount)].join()
}

const actionIn = (configs: KeyConfig[] | undefined, code: string) =>
  bytesOf(configs?.find(config => codeOf(config) === code))

const plainActionOf = (code: string) => actionIn(record().KB改键设置.所有改键信息[0]?.configs, code)

/** Distances of a rapid trigger that is off mean nothing. */
function rapidOf(code: string): string {
  const { RT, rt按下, rt抬起 } = magneticSettingOf(record(), code) ?? {}
  return String(RT && [rt按下, rt抬起])
}

function strokeOf(code: string): string {
  const { 行程设置: stroke } = magneticSettingOf(record(), code) ?? {}
  const pair = record().磁轴.snapKeys.find(({ key1, key2 }) => key1 === code || key2 === code)
  const travels = JSON.stringify(stroke, (_, value) => (value?.type === 'combo' ? bytesOf(value) : value))
  return [travels, pair && [pair.key1, pair.key2].toSorted()].join(' ')
}

const fnActionOf = (code: string) => actionIn(record().KB改键设置.所有Fn改键信息[0]?.configs, code)
const fnSystems = ['win', 'mac'] as const
/** A restored key stands in the record again once the keyboard has told its default function. */
let fnDefaults: Texts = {}

/** What the pages show of the keys, by profile or Fn layer, key, and what it is of the key. */
function shown(): Texts {
  const { 显示按键层: profile, 显示Fn系统: system } = record().KB改键设置
  const entries = editedKeys.flatMap(code => [
    [`${profile} ${code} action`, String(plainActionOf(code))],
    ...(record().deviceType.magnetism
      ? [
          [`${profile} ${code} travel`, strokeOf(code)],
          [`${profile} ${code} rapid`, rapidOf(code)],
        ]
      : []),
    [`${system} ${code} action`, fnActionOf(code) ?? fnDefaults[`${system} ${code}`]],
  ])
  return Object.fromEntries(entries)
}

/** What another computer has made of a key: one thing that it does, or how it is pressed. */
interface ForeignKey {
  place: string
  code: string
  kind: 'action' | 'travel'
  held(): string
}

/** What its user wants of each key, as far as no text has said that it is lost, and what was set at another computer. */
class Wishes {
  private wanted: Texts = {}
  private texts = 0
  private foreign: (ForeignKey & { value: string })[] = []

  clear(): void {
    this.wanted = {}
  }

  /** The keyboard forgets everything. */
  clearAll(): void {
    this.clear()
    this.foreign = []
  }

  setElsewhere(key: ForeignKey): void {
    // An advanced key has its actions among its travels.
    for (const kind of ['action', 'travel', 'rapid']) delete this.wanted[`${key.place} ${key.code} ${kind}`]
    const isSame = ({ place, code, kind }: ForeignKey) => place === key.place && code === key.code && kind === key.kind
    this.foreign = this.foreign.filter(other => !isSame(other))
    this.foreign.push({ ...key, value: key.held() })
  }

  get foreignKeys(): number {
    return this.foreign.length
  }

  /** No text is an excuse for these: nobody here has asked for anything else. */
  get overwritten(): string[] {
    const isLost = ({ held, value }: (typeof this.foreign)[number]) => held() !== value
    return this.foreign
      .filter(isLost)
      .map(key => `${key.kind} of ${key.place} ${key.code}: ${key.value}, ${key.held()}`)
  }

  /** Runs an edit, and forgets what that has set otherwise than the other computer did. */
  private replaceForeign(work: () => unknown): void {
    const { 显示按键层: profile, 显示Fn系统: system } = record().KB改键设置
    const shownIn = ({ place, code, kind }: ForeignKey) => {
      if (place === system) return fnActionOf(code)
      return kind === 'action' ? plainActionOf(code) : strokeOf(code)
    }
    const before = this.foreign.map(shownIn)
    // A key that gets an advanced function, or loses it, gives up what it did.
    const isAdvanced = ({ code }: ForeignKey) => {
      const { type = '行程设置' } = magneticSettingOf(record(), code)?.行程设置 ?? {}
      return type !== '行程设置'
    }
    const wereAdvanced = this.foreign.map(isAdvanced)
    work()
    const { type, keys = [] } = record().edits.all.at(-1) ?? {}
    const isOther = (kind: ForeignKey['kind']) => type === (kind === 'action' ? '磁轴修改' : '改键')
    this.foreign = this.foreign.filter((key, at) => {
      if (key.place !== system && key.place !== `${profile}`) return true
      const isLeft = isOther(key.kind) && !wereAdvanced[at] && !isAdvanced(key)
      return shownIn(key) === before[at] && (!keys.some(code => code === key.code) || isLeft)
    })
  }

  /** Texts that tell of a loss don't say which edits they mean. */
  heed(): void {
    const texts = messages.filter(({ type }) => type !== 'success').length
    if (texts > this.texts) {
      trace(`told: ${messages.at(-1)?.message}`)
      this.clear()
    }
    figures.texts += texts - this.texts
    this.texts = texts
  }

  /** By cable another record is edited, which shows nothing of what waits for the radio. */
  edit(work: () => unknown, isByCable = false): void {
    if (!record().isOnline) return
    figures.edits++
    const before = shown()
    this.replaceForeign(work)
    const { type, keys: edited = [] } = record().edits.all.at(-1) ?? {}
    const changes = Object.entries(shown()).filter(([key, state]) => state !== before[key])
    trace(
      `${isByCable ? 'by cable ' : ''}${edited.join()} is edited: ${changes.map(change => change.join(' = ')).join('; ')}`,
    )
    for (const [key, state] of Object.entries(shown())) {
      const isEdited = edited.includes(key.split(' ')[1])
      const hasChanged = state !== before[key]
      // A key that another one sets free was not edited itself, and a function in place of an advanced one brings back travels
      // that nobody has chosen. What was set of them by radio may still wait, or be gone, rapid trigger with the rest.
      const isAside = isEdited !== hasChanged || (type === '改键' && !key.endsWith('action'))
      if (isByCable && isAside) for (const gone of [key, key.replace('travel', 'rapid')]) delete this.wanted[gone]
      else if ((key in this.wanted || isEdited) && hasChanged) this.wanted[key] = state
    }
    // Whoever edits one key of a pair may not see yet that it is one, and sets the other free. By cable it may be one still that
    // the radio is to part.
    const { 显示按键层: profile } = record().KB改键设置
    const now = shown()
    for (const [key, state = ''] of Object.entries(this.on(profile))) {
      const pairs = [state, (isByCable && now[key]) || ''].flatMap(text => text.split(' ').at(-1)!.split(','))
      if (key.endsWith('travel') && edited.some(code => pairs.includes(String(code))) && now[key] !== state)
        delete this.wanted[key]
    }
  }

  /** A saved configuration has taken the place of a whole profile. */
  replace(profile: number): void {
    figures.edits++
    const isOnProfile = ([key]: [string, unknown]) => key.startsWith(`${profile} `)
    this.foreign = this.foreign.filter(({ place }) => place !== `${profile}`)
    Object.assign(this.wanted, Object.fromEntries(Object.entries(shown()).filter(isOnProfile)))
  }

  on(place: string | number): Texts {
    return Object.fromEntries(Object.entries(this.wanted).filter(([key]) => key.startsWith(`${place} `)))
  }
}

async function begin(kind: KeyboardLinkKind): Promise<void> {
  link = await plugInBy(kind)
  fnDefaults = {}
  for (const system of fnSystems.toReversed()) {
    setFnSystem(store, system)
    await pass(10)
    for (const code of editedKeys) fnDefaults[`${system} ${code}`] = fnActionOf(code)
  }
}

/** Saves the profile in view, with something on its keys. */
async function saveProfile(random: ReturnType<typeof randomFrom>): Promise<string> {
  const edits = randomEdits(random)
  for (let count = 0; count < 5; count++) random.pick(edits)()
  const saving = handleSaveConfig(store, 'Mine', false)
  await pass(30)
  await saving
  messages.length = 0
  return store.localConfigId!
}

/** What a key does on a keyboard, with the macro that it plays. */
function heldAction(layer: number[], slot: number): string {
  const action = layer.slice(slot * 4, slot * 4 + 4)
  return [...action, ...(action[0] === 9 ? (link.keyboard.state.macros[action[2]] ?? []) : [])].join()
}

/** Another computer gives a key a macro, in a place that no other key uses. */
function playElsewhere(layer: number[], slot: number, usage: number): void {
  const { state } = link.keyboard
  const layers = [...state.layers, ...state.fnLayers].flat()
  const isPlayed = (place: number) =>
    layers.some(other => other.some((kind, at) => at % 4 === 0 && kind === 9 && other[at + 2] === place))
  const place = Array.from({ length: 50 }, (_, i) => i).find(i => !isPlayed(i))!
  const steps = (['down', 'up'] as const).map(action => ({ type: 'keyboard' as const, action, value: usage }))
  const bytes = macroToBytes(steps, 1)!
  state.macros[place] = [...bytes, ...Array(256 - bytes.length).fill(0)]
  layer.splice(slot * 4, 4, 9, 0, place, 0)
}

/** Another computer has something to say about the keyboard, too. */
function setElsewhere({ below, pick }: ReturnType<typeof randomFrom>, wishes: Wishes, hasMacros: boolean): void {
  const { state, model } = link.keyboard
  for (let count = below(4); count >= 0; count--) {
    const code = pick(editedKeys)
    const { slot } = keysOfMatrix(model.defaultMatrix).find(other => codeOf(other) === code)!
    const profile = below(3)
    const layer = () => link.keyboard.state.layers[profile][0]
    const fnLayer = () => link.keyboard.state.fnLayers[0][0]
    const travels = () => link.keyboard.state.magnetism[profile][MagnetismOp.触发行程]
    const width = widthOf(MagnetismOp.触发行程, model)
    const action = (place: string, held: () => number[]) =>
      wishes.setElsewhere({ place, code, kind: 'action', held: () => heldAction(held(), slot) })
    pick([
      () => {
        state.layers[profile][0].splice(slot * 4, 4, 0, pick([5, 6, 27]), 0, 0)
        action(`${profile}`, layer)
      },
      () => {
        state.fnLayers[0][0].splice(slot * 4, 4, 0, pick([5, 6, 27]), 0, 0)
        action('win', fnLayer)
      },
      () => {
        travels().splice(slot * width, 1, pick([10, 20, 30]))
        wishes.setElsewhere({ place: `${profile}`, code, kind: 'travel', held: () => `${travels()[slot * width]}` })
      },
      ...(hasMacros
        ? [
            () => {
              playElsewhere(layer(), slot, pick([5, 6, 27]))
              action(`${profile}`, layer)
            },
          ]
        : []),
    ])()
  }
}

/** What the edits and incidents below change. */
const namedPlaces = new RegExp(
  `${editedKeys.join('|')}|^(profile|macro .*|SET_(REPORT_RATE|SLEEPTIME|KBOPTION|LEDPARAM|PROFILE) .*)$`,
)

const STEPS = 30
/** The first seeds have found faults, too, and must stay the runs that they are. */
const LAST_WITHOUT_RELOAD = 4
const LAST_AT_HOME = 20
const waits = [0, 0, 0.05, 0.2, 0.5, 1, 3]

async function editAtRandom(seed: number, wishes: Wishes): Promise<void> {
  const random = randomFrom(seed)
  const [canReload, canTravel] = [seed > LAST_WITHOUT_RELOAD, seed > LAST_AT_HOME]
  const isHasty = seed > LAST_WITHOUT_HASTE
  // Texts excuse what was lost before them, so every other run gives little reason for any.
  const isQuiet = isHasty && seed % 2 === 1
  const { below, pick } = random
  const { plugged, keyboard, fault } = link
  const sleep =
    link.sleep &&
    ((isAsleep: boolean) => {
      trace(isAsleep ? 'asleep' : 'awake')
      link.sleep!(isAsleep)
    })
  const edits = randomEdits(random)
  const edit = (isByCable?: boolean) => wishes.edit(pick(edits), isByCable)
  const saved = await saveProfile(random)
  /** How many answers to a question get lost in a row. */
  const silent = new Map<number, number>()
  let share = 0
  /** How many writes still get through. */
  let passing = Infinity
  /** What is otherwise reached by radio hangs on its cable, where no write gets lost without a word. */
  let isCharging = false
  // What gets lost depends on what is sent, and what people do must not depend on that.
  const luck = isHasty ? randomFrom(-seed) : random
  const wrongAnswer = wrongAnswers(seed, link.delayAnswer)
  keyboard.fault = data => {
    const [command] = data
    const left = silent.get(command) ?? 0
    silent.set(command, left - 1)
    const isCut = command < 128 && passing-- <= 0
    if (!isCut && left <= 0 && luck.next() >= share) return wrongAnswer(data, isCharging || !sleep)
    figures.faults++
    trace(`lost: ${data.slice(0, 12).join()}`)
    // A read that is lost has no reply.
    return command < 128 && !isCharging ? fault : 'refuse'
  }
  const lose = (newShare: number) => void (share = newShare)
  const reread = () => void (record().读取设备状态事件 = 'start_开始调用')
  /** It may end within a write, and be gone for so long that its devices count as unplugged. */
  const endService = async () => {
    edit()
    await pass(pick([0, 0.01, 0.03, 0.1, 1]))
    link.service!.end()
    await pass(pick([0.2, 1, 5]))
    edit()
    link.service!.start()
    await pass(pick([0, 1, 5]))
  }
  /** An edit of several reports breaks off between two of them, and its user goes on with the same key. */
  const cutShort = async () => {
    const code = pick(editedKeys)
    const oneKey = randomEdits(random, [code])
    const restore = () => {
      store.当前选中按键_单键 = code
      store.当前选中按键_多键 = pick([[], [code], [code, pick(editedKeys)]])
      恢复按键_键盘设置页(store)
    }
    passing = below(6)
    wishes.edit(pick(oneKey))
    await pass(pick([0.1, 0.5, 2]))
    wishes.edit(pick([restore, pick(oneKey)]))
    await pass(pick([0, 0.1, 1]))
    passing = Infinity
  }
  /** Nobody ends what the page has begun: the keyboard keeps half a write, and of all else only the storage is left. */
  const reload = async () => {
    if (below(3)) edit()
    await pass(pick([0, 0.01, 0.03, 0.1, 0.3, 1, 5]))
    // A browser asks before that.
    if (record().session.isUnsaved()) wishes.clear()
    const stored = new Map(storage.texts)
    const { dropParts } = keyboard
    keyboard.dropParts = () => {}
    await unplug(plugged)
    storage.texts = stored
    forgetKeyConfigs(true)
    wishes.heed()
    const before = record()
    ports.plugIn(plugged)
    keyboard.dropParts = dropParts
    for (let tenths = 0; record() === before && tenths < 100; tenths++) await pass(0.1)
    await pass(pick([0, 0.1, 0.3, 1]))
  }
  /** What is edited in the first seconds after it returns counts like any other edit. */
  const replug = async (work: () => void) => {
    await unplug(plugged)
    wishes.heed()
    lose(0)
    work()
    const before = record()
    ports.plugIn(plugged)
    for (let tenths = 0; record() === before && tenths < 100; tenths++) await pass(0.1)
    lose(pick([0, 0.05]))
    await pass(pick([0, 0.1, 0.3, 1]))
  }
  const visitAnother = () =>
    replug(() => {
      keyboard.state.profile = below(3)
      setElsewhere(random, wishes, true)
    })
  /** Another computer only uses another profile while the keyboard is out of reach here. */
  const stayAway = async () => {
    if (!sleep) return
    sleep(true)
    await pass(pick([8, 20]))
    keyboard.state.profile = below(3)
    if (below(2)) edit()
    await pass(pick([0.2, 3]))
    sleep(false)
  }
  /** Its user goes on by cable, and comes back. */
  const charge = async (ownEdits = edits) => {
    if (!sleep) return
    const show = async (isWired: boolean) => {
      const isMeant = ({ deviceType: { id, connect } }: DJ) =>
        id === keyboard.identity.id && (connect === 'usb') === isWired
      const device = store.getCurrentDeviceList().find(isMeant)
      if (device) handleSwitchDevice(store, sessionKeyOf(device.deviceType))
      await pass(pick([0, 1]))
    }
    // For a moment it still answers by radio.
    if (seed > LAST_WITH_TRUE_ANSWERS) setTimeout(() => sleep(true), 1000)
    else sleep(true)
    isCharging = true
    ports.plugIn(keyboard)
    await pass(pick([2, 5, 20]))
    await show(true)
    for (let count = below(4); count >= 0; count--) {
      wishes.edit(pick(ownEdits), true)
      await pass(pick(waits))
    }
    if (isQuiet || below(2)) await pass(10)
    await unplug(keyboard)
    isCharging = false
    wishes.heed()
    if (below(2)) await show(false)
    sleep(false)
    await pass(pick([0, 1, 5]))
    await show(false)
  }
  const editsOfOneKey = () => randomEdits(random, [pick(editedKeys)])
  /** What was just set by radio is set otherwise by cable. */
  const chargeAtOnce = async () => {
    const oneKey = editsOfOneKey()
    wishes.edit(pick(oneKey))
    await pass(pick([0.1, 0.5, 1, 3]))
    await charge(oneKey)
  }
  /** Chooses another profile, here or on the keyboard, and returns before that was read, or after. */
  const lookAtAnother = async () => {
    if (below(2)) {
      // This computer has never seen it. Whoever takes it there waits for the last one.
      for (let waited = 0; waited < 60 && record().session.isUnsaved(); waited++) await pass(1)
      await replug(() => removeKeyConfigCache(keyboard.identity.id))
      await pass(pick([1, 3, 10]))
    }
    const { 显示按键层: profile, 所有改键信息 } = record().KB改键设置
    if (!所有改键信息.length) return
    const choose = (other: number) => (below(3) ? void (store.板载 = other) : keyboard.switchProfile(other))
    choose(below(3))
    await pass(pick([0, 0.05, 0.2, 1]))
    choose(profile)
    for (let count = below(3); count >= 0; count--) {
      await pass(pick([0, 0, 0.05, 0.2, 1]))
      edit()
    }
  }
  const readAndEdit = async () => {
    const oneKey = editsOfOneKey()
    reread()
    for (let count = below(3); count >= 0; count--) {
      await pass(pick([0, 0, 0.05, 0.5]))
      wishes.edit(pick(oneKey))
    }
  }
  /** Meanwhile another computer may use the keyboard on another profile. */
  const hide = async () => {
    if (below(2)) edit()
    await pass(pick([0, 0.02, 0.05, 0.2, 1]))
    showWindow(false)
    await pass(pick([0, 0.2, 3]))
    if (sleep && below(2)) {
      sleep(true)
      await pass(pick([3, 8]))
      keyboard.state.profile = below(3)
      sleep(false)
    }
    await pass(pick([0, 1]))
    showWindow(true)
    await pass(pick([0, 0.2, 1]))
  }
  /** The link loses the rest of an edit, and is pulled. Its user makes the same edit once more. */
  const pullAndRepeat = async () => {
    const [code, same] = [pick(editedKeys), below(1000)]
    const repeat = () => {
      const choices = randomFrom(same)
      wishes.edit(choices.pick(randomEdits(choices, [code])))
    }
    passing = below(6)
    repeat()
    await pass(pick([0.1, 0.5, 2]))
    await replug(() => (passing = Infinity))
    if (below(2)) edit()
    repeat()
  }
  const doze = async () => {
    sleep?.(true)
    edit()
    await pass(pick([1, 5]))
    sleep?.(false)
  }
  const quiet = [chargeAtOnce, lookAtAnother, readAndEdit, hide]
  const rough = [
    ...(isHasty ? [...quiet, pullAndRepeat].flatMap(incident => [incident, incident, incident]) : []),
    ...(canReload ? [reload, reload, reload] : []),
    ...(canTravel ? [visitAnother, stayAway, () => charge()].flatMap(incident => [incident, incident, incident]) : []),
    cutShort,
    cutShort,
    cutShort,
    () => lose(0.05),
    () => lose(0.3),
    () => lose(0),
    () => void (store.板载 = below(3)),
    () => void (store.板载 = below(3)),
    reread,
    () => {
      silent.set(readOf(commands.SET_PROFILE), 1 + below(2))
      pick([reread, () => keyboard.switchProfile(below(3))])()
    },
    () => keyboard.switchProfile(below(3)),
    () => setFnSystem(store, pick(fnSystems)),
    () => void (keyboard.delay = pick([0, 0, 20, 100])),
    () => void untilSaved(store),
    async () => {
      // It may wait until its profile is shown, for longer than anybody waits here. A factory reset brings another one into use.
      void writeConfig(store, saved).then(({ errCode }) => !errCode && wishes.replace(record().KB改键设置.显示按键层))
      // Nothing else may happen meanwhile, or a seed would not give the same run each time.
      await pass(5)
    },
    () => {
      wishes.clearAll()
      恢复出厂设置(store)
    },
    () => {
      wishes.clearAll()
      keyboard.factoryReset()
    },
    () => replug(() => void (below(2) && setElsewhere(random, wishes, canTravel))),
    doze,
  ]
  if (link.service) rough.push(endService, endService)
  const incidents = isQuiet ? [...quiet, ...quiet, doze, () => lose(0.05), () => lose(0)] : rough
  for (const step of stepsOf(random, seed, STEPS)) {
    trace(`step ${step}`)
    if (below(4)) edit()
    else {
      const incident = pick(incidents)
      trace(incident.name || String(incident))
      await incident()
    }
    await pass(pick(waits))
    wishes.heed()
  }
  lose(0)
  keyboard.delay = 0
  await pass(10)
  if (record().isOnline) return
  // Its user was told to plug it in again.
  await unplug(plugged)
  ports.plugIn(plugged)
  await pass(60)
}

async function settle(wishes: Wishes): Promise<void> {
  const isBusy = () => {
    const { 按键层切换事件, 读取设备状态事件 } = record()
    const isNew = store.初始化设备列表.size > 0
    return (
      isNew ||
      record().session.isUnsaved() ||
      [按键层切换事件, 读取设备状态事件].some(event => event !== 'none_调用结束')
    )
  }
  await pass(5)
  for (let waited = 0; waited < 40 && isBusy(); waited++) await pass(5)
  expect([record().session.isUnsaved(), record().KB改键设置.当前按键层]).toEqual([false, link.keyboard.state.profile])
  await pass(30)
  wishes.heed()
}

/** Keys that nobody has touched, and settings that no edit names. A reset leaves them as they came. */
const changesOfOthers = (before: ReturnType<typeof memoryOf>) =>
  changesBetween(before, memoryOf(link.keyboard)).filter(([place]) => !namedPlaces.test(place))

// More of them with, for instance, SEEDS=1-300 LINKS=receiver.
const [first, last] = (process.env.SEEDS ?? '1-4').split('-').map(Number)
const all: KeyboardLinkKind[] = [
  ...(['cable', 'another cable', 'plain cable', 'service'] as const),
  ...(['receiver', 'another receiver', 'plain receiver'] as const),
  ...(['bluetooth', 'plain bluetooth'] as const),
]
const kinds = all.filter(kind => (process.env.LINKS ?? kind).split(',').includes(kind))
const seeds = Array.from({ length: last - first + 1 }, (_, i) => first + i)
const runs = kinds.flatMap(kind => seeds.map((seed): [typeof kind, number] => [kind, seed]))
// They once found a pair that a reload had cut in half, travels that were gone from the page after a charge, a restored
// key that was shown as changed, and one that had its former function again after it was to have two others.
if (!process.env.SEEDS) {
  runs.push(['bluetooth', 17], ['cable', 21], ['receiver', 21], ['bluetooth', 22], ['bluetooth', 30])
  runs.push(['bluetooth', 647], ['cable', 659])
}

afterAll(() => void (process.env.SEEDS && console.info(kinds.join(), JSON.stringify(figures))))

// In a hurry.
if (!process.env.SEEDS) runs.push(['cable', 60_001], ['receiver', 60_002], ['receiver', 60_003], ['bluetooth', 60_007])

// With answers that are late, or belong to another question.
if (!process.env.SEEDS) {
  runs.push(['cable', 720_006], ['receiver', 720_004], ['bluetooth', 720_002])
  runs.push(['another receiver', 720_005], ['plain receiver', 720_003])
  // Several late answers in a row put one part of a layer in the place of another.
  runs.push(['plain receiver', 800_003], ['plain receiver', 840_012], ['plain receiver', 840_017])
}

it.each(runs)(
  'by %s no edit is lost without a word, and the pages show what the keyboard holds (%i)',
  async (kind, seed) => {
    figures.runs++
    steps = []
    onTestFailed(() => console.info(steps.join('\n')))
    await begin(kind)
    begun = performance.now()
    const asItCame = memoryOf(link.keyboard)
    const wishes = new Wishes()
    await editAtRandom(seed, wishes)
    await settle(wishes)
    expect(differencesFrom(link.keyboard)).toEqual([])
    for (const profile of [0, 1, 2]) {
      store.板载 = profile
      await settle(wishes)
      expect([shown(), differencesFrom(link.keyboard)]).toMatchObject([wishes.on(profile), []])
    }
    for (const system of fnSystems) {
      setFnSystem(store, system)
      await settle(wishes)
      expect([shown(), differencesFrom(link.keyboard)]).toMatchObject([wishes.on(system), []])
    }
    figures.foreign += wishes.foreignKeys
    expect(wishes.overwritten).toEqual([])
    expect(changesOfOthers(asItCame)).toEqual([])
  },
  60_000,
)
