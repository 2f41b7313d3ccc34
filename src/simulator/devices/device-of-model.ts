import { fullDeviceCatalog } from '@/device/catalog/full-catalog'
import type { DeviceCatalogEntry } from '@/device/core/catalog-types'
import type { DeviceModel } from '@/device/core/device-model'
import { expandModel, type ModelFile } from '@/device/models/model'
import type { SimulatedFlash } from './simulated-device'

type Firmware<Device> = new (entry: DeviceCatalogEntry, model: DeviceModel, flash?: SimulatedFlash) => Device

export const entryOf = (name: string) => fullDeviceCatalog.find(entry => entry.name === name)!

/** How to make a device with the given firmware, by its catalog name and its model file. */
export const deviceOf =
  <Device>(Firmware: Firmware<Device>, name: string, model: ModelFile) =>
  (flash: SimulatedFlash) =>
    new Firmware(entryOf(name), expandModel(model), flash)
