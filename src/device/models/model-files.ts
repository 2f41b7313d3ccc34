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

/** A receiver may bear the name of a mouse, so the kind of device decides first. */
export async function modelOf({ type, isBoot, name }: DeviceDescriptor): Promise<DeviceModel | undefined> {
  if (!isBoot && (type === 'keyboard' || type === 'mouse')) return loadModel(name)
  const family = plainFamilyOf(name)
  return family && { family, defaultMatrix: [] }
}
