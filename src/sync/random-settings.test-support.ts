import { SimulatedBluetoothDevice } from '@/simulator/devices/bluetooth-device'
import type { SimulatedFirmware } from '@/simulator/devices/firmware'
import { paired, SimulatedReceiver } from '@/simulator/devices/receiver'
import { plainReceiver } from '@/simulator/devices/simulated-receivers'
import type { SimulatedDevice } from '@/simulator/devices/simulated-device'
import { 恢复出厂设置 } from '@/store/factory-reset'
import { removeKeyConfigCache } from '@/store/key-config-cache'
import { stubStorage } from '@/store/storage.test-support'
import { untilSaved } from '@/store/unsaved'
import { randomFrom } from './random-edits.test-support'
import { messages, pass, plugIn, ports, record, store, unplug } from './sessions.test-support'

type Firmware = SimulatedFirmware<any>

/** Something that a user sets, and how to see in the device's own tables that it is there. */
export interface Wish {
  name: string
  value: unknown
  before?: unknown
  held(): unknown
  /** Another wish that no longer counts. */
  ends?: string
  /** What that had before, where this has changed it too. */
  endsFrom?: unknown
  /** Sets it back to what it was. */
  undo?(): Wish | undefined
}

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
  if (part[name] === value || ((part as unknown) !== store && !record().isTold())) return undefined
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
  receiver?: SimulatedReceiver
}

export const linksTo = {
  cable: (device: Firmware): Link => ({ plugged: device }),
  receiver(device: Firmware, type: 'mouse' | 'keyboard'): Link {
    const pair = paired(device)
    const plugged = new SimulatedReceiver(plainReceiver, { [type]: pair })
    return { plugged, receiver: plugged, sleep: on => void (pair.isAwake = !on) }
  },
  bluetooth(device: Firmware): Link {
    const plugged = new SimulatedBluetoothDevice(device, 0x5027)
    return { plugged, sleep: on => plugged.sleep(on) }
  },
}

export type LinkName = keyof typeof linksTo
export const linkNames = Object.keys(linksTo) as LinkName[]

/** What all runs together have done. */
const figures = { runs: 0, edits: 0, faults: 0, lost: 0 }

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
  edits(random: ReturnType<typeof randomFrom>): (() => Wish | undefined)[]
  /** What happens on the device itself. Answers which wishes it concerns, by their names. */
  incidents(random: ReturnType<typeof randomFrom>): (() => RegExp)[]
  /** What the pages show. */
  shown(): Shown
}

/**
 * Edits a device at random, while reports fail or come late, everything is read anew, and its user does something on
 * it, lets it sleep or unplugs it. Answers what was lost without a word, and what the pages show wrongly.
 */
export async function editAtRandom<Shown>({ device, type, link, seed, edits, incidents, shown }: RandomRun<Shown>) {
  const random = randomFrom(seed)
  const { below, pick, next } = random
  const { plugged, sleep, receiver } = linksTo[link](device, type)
  const wishes = new Map<string, Wish & { heard: number }>()
  /** What the record had when the device was last changed by hand, or plugged in. */
  const seen = new Map<string, unknown>()

  let rate = 0
  let answersToLose = 0
  let takesNothing = false
  device.fault = ([command]) => {
    const isMeant = command < 128 ? takesNothing : answersToLose-- > 0
    if (!isMeant && next() >= rate) return undefined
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
  const gentle = [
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
  ]
  // Texts excuse what was lost before them, so every other run gives little reason for any.
  const others = seed % 2 ? gentle : [...gentle, () => fail(1), () => fail(0), replug, doze]
  const own = incidents(random)
  const all = edits(random)

  const edit = () => {
    const wish = record()?.isOnline ? pick(all)() : undefined
    note(wish)
    return wish
  }
  const note = (wish?: Wish) => {
    if (!wish) return
    figures.edits++
    if (wish.ends) {
      wishes.delete(wish.ends)
      if ('endsFrom' in wish && !seen.has(wish.ends)) seen.set(wish.ends, wish.endsFrom)
    }
    wishes.set(wish.name, { ...wish, heard: texts() })
    // Whoever comes back to that leaves no trace of having been elsewhere.
    if (!seen.has(wish.name)) seen.set(wish.name, wish.before)
    if ('before' in wish && seen.get(wish.name) === wish.value) wishes.delete(wish.name)
  }
  const happen = () => {
    const concerned = pick(own)()
    for (const names of [wishes, seen]) for (const name of names.keys()) if (concerned.test(name)) names.delete(name)
  }

  await connect()
  for (let step = 0; step < 40; step++) {
    const kind = below(10)
    if (kind < 7) edit()
    else if (kind < 9) await pick(others)()
    else happen()
    await pass(pick([0, 0.05, 0.2, 0.5, 1, 3]))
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

  const isLost = ({ value, held, heard }: Wish & { heard: number }) =>
    JSON.stringify(held()) !== JSON.stringify(value) && texts() === heard
  const lost = [...wishes.values()].filter(isLost)
  const settled = shown()
  await unplug(plugged)
  await connect()
  const found = shown()
  await unplug(plugged)
  figures.runs++
  figures.lost += lost.length
  return { lost: lost.map(({ name, value, held }) => [name, value, held()]), settled, found }
}
