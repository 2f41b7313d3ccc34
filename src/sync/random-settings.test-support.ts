import { onTestFailed } from 'vitest'
import { sessionKeyOf } from '@/device/core/device-descriptor'
import { SimulatedBluetoothDevice } from '@/simulator/devices/bluetooth-device'
import type { SimulatedFirmware } from '@/simulator/devices/firmware'
import { paired, SimulatedReceiver } from '@/simulator/devices/receiver'
import { plainReceiver } from '@/simulator/devices/simulated-receivers'
import type { SimulatedDevice } from '@/simulator/devices/simulated-device'
import { 恢复出厂设置 } from '@/store/factory-reset'
import { handleSwitchDevice } from '@/store/connection'
import { removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { stubStorage } from '@/store/storage.test-support'
import { untilSaved } from '@/store/unsaved'
import { LAST_WITHOUT_HASTE, randomFrom, stepsOf } from './random-edits.test-support'
import { messages, pass, plugIn, ports, record, store, unplug } from './sessions.test-support'
import { showWindow } from './window.test-support'
import { type DelayAnswer, LAST_WITH_TRUE_ANSWERS, wrongAnswers } from './wrong-answers.test-support'

type Firmware = SimulatedFirmware<any>

/** Something that a user sets, and how to see in the device's own tables that it is there. */
export interface Wish {
  name: string
  value: unknown
  before?: unknown
  held(): unknown
  /** Another wish that no longer counts. */
  ends?: string
  /** Sets it back to what it was. */
  undo?(): Wish | undefined
}

/** Something that was set at another computer, by the name of the wish that would set it here. */
export type ForeignSetting = Pick<Wish, 'name' | 'held' | 'ends'>

/**
 * Sets a field of the record, unless the pages keep it closed because nobody knows what the device has. Whoever chooses
 * what is there already has changed nothing.
 */
export function setting<Part, Name extends keyof Part>(
  part: Part,
  name: Name,
  value: Part[Name],
  held: () => unknown,
): Wish | undefined {
  if (part[name] === value || ((part as unknown) !== store && !record().session.isTold())) return undefined
  const before = part[name]
  part[name] = value
  return { name: String(name), value, before, held, undo: () => setting(part, name, before, held) }
}

/** Milliseconds in which a device restarts. */
const RESTART = 20_000

/** By hand and on the page. Nobody resets a device again before it was read. */
export function resetsOf(device: { factoryReset(): void }): (() => RegExp)[] {
  let resetAt = -Infinity
  return [() => device.factoryReset(), () => 恢复出厂设置(store)].map(reset => () => {
    const isResting = performance.now() - resetAt < RESTART || record()?.恢复默认状态事件 !== 'none_调用结束'
    if (isResting) return /^$/
    resetAt = performance.now()
    reset()
    return /./
  })
}

/** How a device is reached. One that is asleep hears nothing. */
interface Link {
  plugged: SimulatedDevice
  sleep?(isAsleep: boolean): void
  delayAnswer?: DelayAnswer
  receiver?: SimulatedReceiver
}

export const linksTo = {
  cable: (device: Firmware): Link => ({ plugged: device }),
  receiver(device: Firmware, type: 'mouse' | 'keyboard'): Link {
    const pair = paired(device)
    const plugged = new SimulatedReceiver(plainReceiver, { [type]: pair })
    const delayAnswer = (milliseconds: number) => void (pair.replyTime = milliseconds)
    return { plugged, receiver: plugged, sleep: on => void (pair.isAwake = !on), delayAnswer }
  },
  bluetooth(device: Firmware): Link {
    const plugged = new SimulatedBluetoothDevice(device, 0x5027)
    const { replyTime = 0 } = plugged
    const delayAnswer = (milliseconds: number) => void (plugged.replyTime = replyTime + milliseconds)
    return { plugged, sleep: on => plugged.sleep(on), delayAnswer }
  },
}

export type LinkName = keyof typeof linksTo
export const linkNames = Object.keys(linksTo) as LinkName[]

/** What all runs together have done. The last are settings that nobody has changed since another computer has. */
const figures = { runs: 0, edits: 0, faults: 0, lost: 0, foreign: 0 }

const { SEEDS } = process.env

/** Everyday tests make few random runs. `SEEDS=1-300` makes those for each kind of device and link. */
export function seeds(usual: string): number[] {
  const [first, last] = (SEEDS ?? usual).split('-').map(Number)
  return Array.from({ length: last - first + 1 }, (_, i) => first + i)
}

export const printFigures = () => void (SEEDS && console.info(JSON.stringify(figures)))

interface RandomRun<Shown> {
  device: Firmware
  type: 'mouse' | 'keyboard'
  link: LinkName
  seed: number
  edits(random: ReturnType<typeof randomFrom>): (() => Wish | Wish[] | undefined)[]
  /** What happens on the device itself. Answers which wishes it concerns, by their names. */
  incidents(random: ReturnType<typeof randomFrom>): (() => RegExp)[]
  /** Sets something on the device as another computer does. After a sleep the program asks for little by itself. */
  elsewhere(random: ReturnType<typeof randomFrom>, hasLeft: boolean): (() => ForeignSetting)[]
  /** What the pages show. */
  shown(): Shown
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other)

/**
 * Edits a device at random, while reports fail or come late, everything is read anew, and its user does something on
 * it, lets it sleep, unplugs it or takes it to another computer. Answers what was lost without a word, what was set at
 * the other computer and overwritten by nobody's wish, and what the pages show wrongly.
 */
export async function editAtRandom<Shown>(run: RandomRun<Shown>) {
  const { device, type, link, seed, edits, incidents, elsewhere, shown } = run
  const random = randomFrom(seed)
  const steps: string[] = []
  onTestFailed(() => console.info(steps.join('\n')))
  const begun = performance.now()
  const trace = (step: string) => void steps.push(`${((performance.now() - begun) / 1000).toFixed(2)} s: ${step}`)
  const { below, pick } = random
  const isHasty = seed > LAST_WITHOUT_HASTE
  // What gets lost depends on what is sent, and what people do must not depend on that.
  const { next } = isHasty ? randomFrom(-seed) : random
  const { plugged, receiver, ...radio } = linksTo[link](device, type)
  const sleep =
    radio.sleep &&
    ((isAsleep: boolean) => {
      trace(isAsleep ? 'asleep' : 'awake')
      radio.sleep!(isAsleep)
    })
  const wishes = new Map<string, Wish & { heard: number }>()
  const foreign = new Map<string, ForeignSetting & { value: unknown }>()
  /** What was set here, and may still be on its way. */
  const unsaved = new Set<string>()
  /** What the record had when the device was last changed by hand, or plugged in. */
  const seen = new Map<string, unknown>()

  let rate = 0
  let answersToLose = 0
  let takesNothing = false
  let isCharging = false
  const wrongAnswer = wrongAnswers(seed, radio.delayAnswer)
  device.fault = report => {
    const isMeant = report[0] < 128 ? takesNothing : answersToLose-- > 0
    if (!isMeant && next() >= rate) return wrongAnswer(report, isCharging || link === 'cable')
    figures.faults++
    return 'refuse'
  }
  const fail = (newRate: number) => void (rate = newRate)
  const takeNothing = (seconds: number) => {
    takesNothing = true
    setTimeout(() => (takesNothing = false), seconds * 1000)
  }
  /** A success is no excuse. */
  const texts = () => messages.filter(({ type }) => type !== 'success').length
  const connect = async () => {
    stubStorage()
    removeKeyConfigCache(device.identity.id)
    await plugIn(plugged)
  }
  const replug = async () => {
    trace('plugged in anew')
    await unplug(plugged)
    fail(pick([0, 0.02]))
    seen.clear()
    ports.plugIn(plugged)
    // The first edits come while it is read.
    for (let wait = 0; wait < 100 && !record()?.isOnline; wait++) await pass(0.1)
  }
  /** Its user goes on with the pages while it sleeps. */
  const doze = async () => {
    sleep?.(true)
    for (let count = below(4); count >= 0; count--) {
      await pass(pick([0.2, 1, 5, 15]))
      edit()
    }
    sleep?.(false)
  }
  /** Nothing gets through to a device behind a receiver that has something else to do. */
  const occupy = async () => {
    if (!receiver) return
    if (below(2)) receiver.isReady = false
    else receiver.fault = () => (next() < 0.5 ? 'refuse' : undefined)
    edit()
    await pass(pick([0.3, 1, 4]))
    edit()
    receiver.isReady = true
    receiver.fault = () => undefined
  }
  /** Whoever tries something and doesn't like it. */
  const tryOut = async () => {
    const wish = edit()
    await pass(pick([0, 0.02, 0.05, 0.2, 0.5, 1]))
    const back = record()?.isOnline ? wish?.undo?.() : undefined
    note(wish && back && { ...back, name: wish.name })
  }
  const forget = (name: string) => {
    for (const names of [wishes, seen, foreign]) names.delete(name)
  }
  const setElsewhere = (hasLeft: boolean) => {
    const changes = elsewhere(random, hasLeft)
    const open = new Set(unsaved)
    for (let count = below(4); count >= 0; count--) {
      const change = pick(changes)()
      const { name, held, ends } = change
      trace(`${name} = ${held()} elsewhere`)
      if (ends) {
        forget(ends)
        open.add(ends)
      }
      const first = open.has(name) ? seen.get(name) : undefined
      forget(name)
      // What is still on its way from here leaves no trace either, if its user goes back on it.
      if (first !== undefined) seen.set(name, first)
      // Nobody can tell which of the two came later, and a factory reset that was asked for here undoes it.
      const isReset = record()?.isOnline && record().恢复默认状态事件 !== 'none_调用结束'
      if (!open.has(name) && !isReset) foreign.set(name, { ...change, value: structuredClone(held()) })
    }
  }
  /** Nobody uses another computer for less than some seconds. */
  const visitAnother = async (hasLeft: boolean) => {
    if (!hasLeft && !sleep) return
    if (hasLeft) {
      trace('unplugged')
      await unplug(plugged)
    } else sleep!(true)
    await pass(pick([8, 20]))
    setElsewhere(hasLeft)
    if (below(2)) edit()
    await pass(pick([0.2, 5]))
    if (hasLeft) ports.plugIn(plugged)
    else sleep!(false)
  }
  const readAndEdit = async () => {
    record().读取设备状态事件 = 'start_开始调用'
    for (let count = below(3); count >= 0; count--) {
      await pass(pick([0, 0, 0.05, 0.5]))
      edit()
    }
  }
  /** Meanwhile it may be used at another computer. */
  const hide = async () => {
    if (below(2)) edit()
    await pass(pick([0, 0.02, 0.05, 0.2, 1]))
    trace('hidden')
    showWindow(false)
    await pass(pick([0, 0.2, 3]))
    if (sleep && below(2)) {
      sleep(true)
      await pass(pick([3, 8]))
      setElsewhere(false)
      sleep(false)
    }
    await pass(pick([0, 1]))
    trace('shown')
    showWindow(true)
    await pass(pick([0, 0.2, 1]))
  }
  /** Plugs in the cable soon after an edit by radio, goes on there, and pulls it again. */
  const charge = async () => {
    if (!sleep) return
    edit()
    await pass(pick([0.1, 0.5, 1, 3]))
    const { 显示按键层: shownBefore } = record().KB改键设置
    // For a moment it still answers by radio.
    if (seed > LAST_WITH_TRUE_ANSWERS) setTimeout(() => sleep(true), 1000)
    else sleep(true)
    isCharging = true
    ports.plugIn(device)
    await pass(pick([2, 5]))
    const wired = store.getCurrentDeviceList().find(({ deviceType }) => deviceType.connect === 'usb')
    if (wired) handleSwitchDevice(store, sessionKeyOf(wired.deviceType))
    trace('by cable')
    // Whoever sees there that it is on a third profile, and goes on, leaves it on that.
    const choice = wishes.get('板载')
    const isOnThird = ![shownBefore, choice?.value].includes(record().KB改键设置.显示按键层)
    if (isOnThird) wishes.delete('板载')
    seen.clear()
    for (let count = below(4); count >= 0; count--) {
      edit()
      await pass(pick([0, 0.2, 1, 3]))
    }
    await unplug(device)
    isCharging = false
    sleep(false)
    seen.clear()
    await pass(pick([0, 1, 5]))
  }
  const hasty = isHasty ? [readAndEdit, hide, charge] : []
  const gentle = [
    ...hasty,
    ...hasty,
    () => fail(link === 'cable' ? 0.1 : 0.03),
    () => fail(0),
    () => void (device.delay = pick([0, 0, 20, 100])),
    () => void (record().读取设备状态事件 = 'start_开始调用'),
    () => void (answersToLose = 2),
    () => takeNothing(pick([0.5, 2])),
    () => void untilSaved(store),
    tryOut,
    tryOut,
    doze,
    occupy,
    () => visitAnother(false),
    () => visitAnother(false),
  ]
  // Texts excuse what was lost before them, so every other run gives little reason for any.
  const others = seed % 2 ? gentle : [...gentle, () => fail(1), () => fail(0), replug, doze, () => visitAnother(true)]
  const own = incidents(random)
  const all = edits(random)

  const edit = () => {
    if (!record()?.isOnline) return undefined
    const made = [pick(all)() ?? []].flat()
    for (const wish of made) {
      trace(`${wish.name} = ${JSON.stringify(wish.value)}`)
      note(wish)
    }
    return made.at(0)
  }
  const note = (wish?: Wish) => {
    if (!wish) return
    figures.edits++
    foreign.delete(wish.name)
    unsaved.add(wish.name)
    if (wish.ends) {
      wishes.delete(wish.ends)
      foreign.delete(wish.ends)
      unsaved.add(wish.ends)
    }
    wishes.set(wish.name, { ...wish, heard: texts() })
    // Whoever comes back to that leaves no trace of having been elsewhere.
    if (!seen.has(wish.name)) seen.set(wish.name, wish.before)
    if ('before' in wish && seen.get(wish.name) === wish.value) wishes.delete(wish.name)
  }
  const happen = () => {
    const concerned = pick(own)()
    trace(`${concerned} by hand`)
    for (const names of [wishes, seen, foreign])
      for (const name of names.keys()) if (concerned.test(name)) names.delete(name)
  }

  await connect()
  for (const step of stepsOf(random, seed, 40)) {
    trace(`step ${step}`)
    const kind = below(10)
    if (kind < 7) edit()
    else if (kind < 9) await pick(others)()
    else happen()
    await pass(pick([0, 0.05, 0.2, 0.5, 1, 3]))
    if (!record()?.isOnline || !record().session.isUnsaved()) unsaved.clear()
  }
  fail(0)
  answersToLose = 0
  device.delay = 0
  await pass(60)
  // One that refused everything at first is plugged in again by its user.
  if (!record()?.isOnline) {
    await unplug(plugged)
    ports.plugIn(plugged)
  }
  await pass(90)

  const isHeld = ({ value, held }: Pick<Wish, 'value' | 'held'>) => isSame(held(), value)
  const lost = [...wishes.values()].filter(wish => !isHeld(wish) && texts() === wish.heard)
  const overwritten = [...foreign.values()].filter(setting => !isHeld(setting))
  const settled = shown()
  await unplug(plugged)
  await connect()
  const found = shown()
  await unplug(plugged)
  figures.runs++
  figures.lost += lost.length
  figures.foreign += foreign.size
  const told = ({ name, value, held }: Pick<Wish, 'name' | 'value' | 'held'>) => [name, value, held()]
  return { lost: lost.map(told), overwritten: overwritten.map(told), settled, found }
}
