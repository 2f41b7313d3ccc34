import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import type { DeviceModel } from '@/device/core/device-model'
import { expandModel, type ModelFile } from './model'
import { plainFamilyOf } from './plain-devices'

/** Every model has a file of its own, called by its catalog name, which is fetched when its device connects. */
const files = import.meta.glob<ModelFile>('./*/*.ts', { import: 'default' })

const loaders = new Map(Object.entries(files).map(([path, load]) => [path.split('/').pop()!.slice(0, -3), load]))

/** The model of a catalog name, or nothing when no file is called so. */
export async function loadModel(name: string): Promise<DeviceModel<ModelFile['family']> | undefined> {
  const load = loaders.get(name.toLowerCase())
  return load && expandModel(await load())
}

/**
 * A receiver may bear the name of a mouse, so the kind of device decides first. The catalog has boot loaders among the
 * keyboards, but a keyboard whose radio waits for its firmware still is what it is.
 */
export async function modelOf({ type, name }: DeviceDescriptor): Promise<DeviceModel | undefined> {
  const model = type === 'keyboard' || type === 'mouse' ? await loadModel(name) : undefined
  if (model) return model
  const family = plainFamilyOf(name)
  return family && { family, defaultMatrix: [] }
}
