import { fullDeviceCatalog } from '@/device/catalog/full-catalog'
import type { DeviceCatalogEntry } from '@/device/core/catalog-types'
import type { DeviceModel } from '@/device/core/device-model'
import { loadModel } from '@/device/models/model-files'
import { SimulatedCh585Mouse, SimulatedNrf54lMouse } from './ch585-mouse'
import { SimulatedMagneticKeyboard } from './magnetic-keyboard'
import { SimulatedPan1080Mouse } from './pan1080-mouse'
import type { SimulatedFlash } from './simulated-device'
import { SimulatedYc500Keyboard } from './yc500-keyboard'

const yc500Line: DeviceModel['family'][] = ['CommonKbYc500', 'CommonKbYcBase', 'Yc3121Hall8kKeyboardProtocol']

const firmwareOf = (entry: DeviceCatalogEntry, { family }: DeviceModel) => {
  if (yc500Line.includes(family)) return SimulatedYc500Keyboard
  if (entry.type === 'keyboard') return SimulatedMagneticKeyboard
  if (family === 'CommonMSCH585') return SimulatedCh585Mouse
  return family === 'CommonMsNRF54L' ? SimulatedNrf54lMouse : SimulatedPan1080Mouse
}

/** Makes a keyboard or mouse of any model by its catalog name; nothing when no model is called so. */
export async function simulateModel(name: string, flash: SimulatedFlash) {
  const model = await loadModel(name)
  const entry = model && fullDeviceCatalog.find(other => other.name.toLowerCase() === name.toLowerCase())
  return entry && new (firmwareOf(entry, model))(entry, model, flash)
}
