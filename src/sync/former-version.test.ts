import { readFileSync } from 'node:fs'
import { gunzipSync } from 'node:zlib'
import { afterAll, afterEach, beforeAll, expect, it } from 'vitest'
import { isUntoldMacro } from '@/device/core/key-config'
import { simulateModel } from '@/simulator/devices/any-model'
import { noFlash } from '@/simulator/devices/firmware'
import { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import type { SimulatedDevice } from '@/simulator/devices/simulated-device'
import { readMacrosAnew } from '@/store/macros/macro-list'
import { stubStorage } from '@/store/storage.test-support'
import { savedConfigsFor } from '@/store/works/configurations'
import { handleWriteConfig } from '@/store/works/config-writer'
import { startWorksStore } from '@/store/works/works.test-support'
import { differencesFrom } from './held-keys.test-support'
import { failuresUntilSaved, saveLayer } from './models.test-support'
import { plugIn, record, startSessions, store, unplug } from './sessions.test-support'

/**
 * What a version of the program left that took some British keyboards for others. On each keyboard its user has A type B,
 * Caps Lock play a macro, and W actuate at 1.2 mm; "Volume down" presses Shift while it is held; with Fn, Y types B. Both
 * layers were saved. On the mouse, Back plays the macro and Forward types B.
 */
const left = JSON.parse(`${gunzipSync(readFileSync(`${import.meta.dirname}/former-version.json.gz`))}`) as {
  /** Texts by their keys, as the browser keeps them. */
  browser: Record<string, string>
  /** The tables of the local services. */
  services: string
  /** What differs in the memory of each device from a new one, by the way to it. */
  devices: Record<string, Record<string, unknown>>
}

const storage = stubStorage()
let works: Awaited<ReturnType<typeof startWorksStore>>
let plugged: SimulatedDevice | undefined

beforeAll(async () => {
  works = await startWorksStore(left.services)
  startSessions()
})
afterAll(() => works.end())
afterEach(() => plugged && unplug(plugged))

/** Puts a value where its path leads to, such as "layers.0.0.12". */
function put(state: object, path: string, value: unknown): void {
  const names = path.split('.')
  const last = names.pop()!
  const holder = names.reduce((part, name) => part[name] as typeof part, state as Record<string, unknown>)
  holder[last] = value
}

/** Starts this version with what the former one has left, and plugs in one of the devices. */
async function connect(name: string) {
  storage.texts.clear()
  for (const [key, text] of Object.entries(left.browser)) storage.texts.set(key, text)
  readMacrosAnew(store)
  const device = (await simulateModel(name, noFlash))!
  for (const [path, value] of Object.entries(left.devices[name])) put(device.state, path, value)
  plugged = device
  await plugIn(device)
  return device
}

const isKeyboard = (device: SimulatedDevice) => device instanceof SimulatedMagneticKeyboard

/** Applies what was saved on the device in view. Answers what its user was told but that it went well. */
async function applySaved(title: string): Promise<unknown[]> {
  const { id } = (await savedConfigsFor(record()))!.find(work => work.title === title)!
  await handleWriteConfig(store, id)
  return failuresUntilSaved()
}

async function saveAndApply(isFn: boolean): Promise<unknown[]> {
  const apply = await saveLayer(isFn)
  const failures = await failuresUntilSaved()
  await apply()
  return [...failures, ...(await failuresUntilSaved())]
}

const refused = ['此键盘没有“{name}”键，此配置未写入']

it.each([
  { name: 'kv5088_qj039_qv446_uk_b_3m_8k_1k', saved: { 'Profile QV446 UK': [], 'Fn QV446 UK': [] } },
  // Its keys were taken for others, so that what was saved would give some of them the functions of others.
  { name: 'kv5088_qj013_uk_1m_8k_kv1049e', saved: { 'Profile QJ013 UK': refused, 'Fn QJ013 UK': refused } },
  { name: 'kv5088_qj001_qv645_1m_8k', saved: { 'Profile QV645': [], 'Fn QV645': [] } },
  { name: 'mouse_qv248_1k_8k', saved: { Mouse: [] } },
])('what a former version knew and saved of $name goes on', async ({ name, saved }) => {
  const device = await connect(name)
  function expectSame(): void {
    const { configs } = record().KB改键设置.所有改键信息[0]
    expect(configs.map(({ type }) => type).toSorted()).toEqual(['ConfigMacro', 'combo'])
    expect(configs.some(isUntoldMacro)).toBe(false)
    expect(isKeyboard(device) ? differencesFrom(device) : []).toEqual([])
  }
  expectSame()
  for (const [title, failures] of Object.entries(saved)) expect.soft(await applySaved(title), title).toEqual(failures)
  expectSame()
  for (const isFn of isKeyboard(device) ? [false, true] : [false]) expect(await saveAndApply(isFn)).toEqual([])
  expectSame()
})
