import { afterAll, beforeAll, expect, it, onTestFinished } from 'vitest'
import { simulateModel } from '@/simulator/devices/any-model'
import { noFlash } from '@/simulator/devices/firmware'
import type { SimulatedDevice } from '@/simulator/devices/simulated-device'
import { 恢复出厂设置 } from '@/store/factory-reset'
import { isProfileReady } from '@/store/keys/key-layers'
import { startWorksStore } from '@/store/works/works.test-support'
import { changesBetween, type Device, memoryOf } from './device-memory.test-support'
import { connectAnew, failuresUntilSaved } from './models.test-support'
import { editsHere } from './named-edits.test-support'
import { linkNames, linksTo, seeds } from './random-settings.test-support'
import { setElsewhere } from './set-elsewhere.test-support'
import { pass, plugIn, startSessions, store, unplug } from './sessions.test-support'
import { wrongAnswers } from './wrong-answers.test-support'

const models = {
  keyboard: [
    'yc500_qv192_soc',
    'kv5088_qj021_qv122_8k_0001',
    'yzw_qv196_qv197_soc',
    'kv5088_qj001_qv645_1m_8k',
    'yc3121_qj004_qv548_1m_1k_v300',
    'kv5088_qj004_qv371_1m_16k',
  ],
  mouse: ['commonMsCh585', 'nrf54l15_qj046_qv517_3395_8k_8k_3m_mag', 'mouse_qv248_1k_8k'],
}

type Kind = keyof typeof models
const kinds = ['keyboard', 'mouse'] as const

const connect = ({ identity }: Device, plugged: SimulatedDevice, kind: Kind) => connectAnew(identity.id, plugged, kind)
const leave = (_: Device, plugged: SimulatedDevice) => unplug(plugged)
const comeBack = (_: Device, plugged: SimulatedDevice) => plugIn(plugged)
/** By cable what else goes by radio, and the other way round. */
const goAnotherWay = async (device: Device, plugged: SimulatedDevice, kind: Kind) => {
  const other = linksTo[plugged === device ? 'receiver' : 'cable'](device, kind).plugged
  const { fault } = device
  // Answers go wrong in the way of one link only.
  device.fault = () => undefined
  await connect(device, other, kind)
  await unplug(other)
  device.fault = fault
}
const resetByHand = (device: Device) => device.factoryReset()
const reset = () => {
  恢复出厂设置(store)
  return pass(60)
}

/** What has happened to a device before its user edits it. */
const pasts = {
  'is new': [connect],
  'is new, and comes back': [connect, leave, comeBack],
  'was reset here': [connect, reset],
  'was used elsewhere': [setElsewhere, connect],
  'was used elsewhere meanwhile': [connect, leave, setElsewhere, comeBack],
  'was reset by hand meanwhile': [setElsewhere, connect, leave, resetByHand, comeBack],
  'was reached in another way before': [setElsewhere, goAnotherWay, comeBack],
}

/**
 * Everyday tests have the devices of a kind take turns. `MODELS=.` takes each by every link with every past, and `EDITS=travel`
 * makes only the edits with that in their names. Some answers come late, or belong to another question: others with each of `SEEDS=700001-700009`.
 */
const { MODELS, EDITS = '' } = process.env
const pastNames = Object.keys(pasts) as (keyof typeof pasts)[]
const links = MODELS ? linkNames : (['cable', 'receiver'] as const)
const ways = links.flatMap(link => pastNames.map(past => ({ link, past })))
const runs = kinds.flatMap(kind =>
  ways.flatMap((way, i) => {
    const names = models[kind]
    const chosen = MODELS ? names.filter(name => new RegExp(MODELS).test(name)) : [names[i % names.length]]
    return chosen.flatMap(name => seeds('700001-700001').map(seed => ({ kind, name, ...way, seed })))
  }),
)

const MOST_SHOWN = 6

/** Some of many changes say enough. */
const summaryOf = (changes: string[][]) => [
  ...changes.slice(0, MOST_SHOWN).map(change => change.join(': ')),
  ...(changes.length > MOST_SHOWN ? [`and ${changes.length - MOST_SHOWN} more`] : []),
]

let works: Awaited<ReturnType<typeof startWorksStore>>

beforeAll(async () => {
  works = await startWorksStore()
  startSessions()
})
afterAll(() => works.end())

it.each(runs)('an edit changes nothing else on $name by $link that $past ($seed)', async run => {
  const { name, link, past, kind, seed } = run
  const device = (await simulateModel(name, noFlash)) as Device
  const { plugged, delayAnswer } = linksTo[link](device, kind)
  device.fault = wrongAnswers(seed, delayAnswer)
  onTestFinished(() => unplug(plugged))
  for (const step of pasts[past]) await step(device, plugged, kind)
  for (const [edit, { act, named }] of Object.entries(editsHere())) {
    if (!new RegExp(EDITS).test(edit)) continue
    const before = memoryOf(device)
    act()
    expect.soft(await failuresUntilSaved(), edit).toEqual([])
    // A chosen profile is read before it can be edited.
    for (let seconds = 0; seconds < 60 && !isProfileReady(store); seconds++) await pass(1)
    const changes = changesBetween(before, memoryOf(device))
    const unnamed = changes.filter(([place]) => !named.test(place))
    // Some edits need those before them.
    expect.soft(changes.length > 0 || EDITS !== '', `${edit} arrives`).toBe(true)
    expect.soft(summaryOf(unnamed), edit).toEqual([])
  }
})
