import { fullDeviceCatalog } from '@/device/catalog/full-catalog'
import type { DJ } from '@/device/core/device-state-model'
import type { SimulatedDevice } from '@/simulator/devices/simulated-device'
import { handleSwitchDevice } from '@/store/connection'
import { removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { stubStorage } from '@/store/storage.test-support'
import { handleSaveConfig } from '@/store/works/configurations'
import { handleWriteConfig } from '@/store/works/config-writer'
import type { LinkName } from './random-settings.test-support'
import { messages, pass, plugIn, record, store } from './sessions.test-support'

type Kind = 'keyboard' | 'mouse'

const { MODELS } = process.env

/**
 * Everyday tests take one model of each class, and reach every other one by radio. `MODELS=.` takes all models in both ways,
 * `MODELS=kv6609` those with that in their names.
 */
export function modelsBy(kind: Kind, usual: string[]): [name: string, link: LinkName][] {
  if (!MODELS) return usual.map((name, i) => [name, i % 2 ? 'receiver' : 'cable'])
  const isFirst = ({ id }: { id: number }, at: number) => fullDeviceCatalog.findIndex(other => other.id === id) === at
  return fullDeviceCatalog
    .filter(isFirst)
    .filter(({ name, type, isBoot }) => type === kind && !isBoot && new RegExp(MODELS).test(name))
    .flatMap(({ name }): [string, LinkName][] => [
      [name, 'cable'],
      [name, 'receiver'],
    ])
}

/** Shows a device as if the program had never seen one of its model. */
export async function connectAnew(id: number, plugged: SimulatedDevice, kind: Kind): Promise<void> {
  stubStorage()
  removeKeyConfigCache(id)
  await plugIn(plugged)
  const isMeant = ([, { isOnline, deviceType }]: [string, DJ]) => isOnline && deviceType.type === kind
  handleSwitchDevice(store, Object.entries(store.deviceDic).find(isMeant)![0])
  await pass(1)
  store.keyboardState = store.createKeyboardState()
}

/** Lets the device take all edits. Answers what its user was told but that it went well. */
export async function failuresUntilSaved(): Promise<unknown[]> {
  for (let seconds = 0; seconds < 300 && (!seconds || record().session.isUnsaved()); seconds += 2) await pass(2)
  const failures = messages.filter(({ type }) => type !== 'success')
  messages.length = 0
  return failures.map(({ message }) => message)
}

/** Saves the layer in view as a configuration, and answers how to apply that. */
export async function saveLayer(isFn = false): Promise<() => Promise<void>> {
  const saving = handleSaveConfig(store, 'Mine', isFn)
  await pass(2)
  await saving
  const id = store.localConfigId!
  return () => handleWriteConfig(store, id)
}
