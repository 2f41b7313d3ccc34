import type { DeviceModel } from '@/device/core/device-model'
import { expandModel, type ModelFile } from './model'

/** Every model has a file of its own, called by its catalog name, which is fetched when its device connects. */
const files = import.meta.glob<ModelFile>('./*/*.ts', { import: 'default' })

const loaders = new Map(Object.entries(files).map(([path, load]) => [path.split('/').pop()!.slice(0, -3), load]))

/** The model of a catalog name, or nothing when no file is called so. */
export async function loadModel(name: string): Promise<DeviceModel | undefined> {
  const load = loaders.get(name.toLowerCase())
  return load && expandModel(await load())
}

export const modelNames = () => [...loaders.keys()]
