/*
 * Creates the simulated device for a model name in three steps: load the model file, find its
 * catalog entry, and let the model's family choose the firmware class. Many families share a
 * class, and all the classes are constructed with the same three arguments. The satisfies clause
 * makes a family without a class a compile error, yet keeps the exact class types for the result.
 */
import { fullDeviceCatalog } from '@/device/catalog/full-catalog'
import type { ModelFile } from '@/device/models/model'
import { loadModel } from '@/device/models/model-files'
import { SimulatedCh585Mouse, SimulatedNrf54lMouse } from './ch585-mouse'
import { SimulatedMagneticKeyboard } from './magnetic-keyboard'
import { SimulatedPan1080Mouse } from './pan1080-mouse'
import type { SimulatedFlash } from './simulated-device'
import { SimulatedYc500Keyboard } from './yc500-keyboard'

/** What answers the commands of each family. */
const firmwareOf = {
  MagneticKeyboardProtocol: SimulatedMagneticKeyboard,
  ColourCodeKeyboardProtocol: SimulatedMagneticKeyboard,
  WangBaResetKeyboardProtocol: SimulatedMagneticKeyboard,
  PrecisionMagneticKeyboardProtocol: SimulatedMagneticKeyboard,
  Kv6602KeyboardProtocol: SimulatedMagneticKeyboard,
  Kv6609KeyboardProtocol: SimulatedMagneticKeyboard,
  Pan1086KeyboardProtocol: SimulatedMagneticKeyboard,
  Yc3121V300KeyboardProtocol: SimulatedMagneticKeyboard,
  Yc3121V300WangBaResetKeyboardProtocol: SimulatedMagneticKeyboard,
  Yc3123KeyboardProtocol: SimulatedMagneticKeyboard,
  CommonKbYcBase: SimulatedYc500Keyboard,
  CommonKbYc500: SimulatedYc500Keyboard,
  Yc3121Hall8kKeyboardProtocol: SimulatedYc500Keyboard,
  CommonMSCH585: SimulatedCh585Mouse,
  CommonMsNRF54L: SimulatedNrf54lMouse,
  CommonMsPan1080: SimulatedPan1080Mouse,
  CommonMs8KPan1080: SimulatedPan1080Mouse,
  WangBaResetMouseProtocol: SimulatedPan1080Mouse,
} satisfies Record<ModelFile['family'], unknown>

/** Makes a keyboard or mouse of any model by its catalog name; nothing when no model is called so. */
export async function simulateModel(name: string, flash: SimulatedFlash) {
  const model = await loadModel(name)
  // Upper and lower case do not matter in the name. The catalog is searched only if a model was
  // loaded.
  const entry = model && fullDeviceCatalog.find(other => other.name.toLowerCase() === name.toLowerCase())
  // If either lookup found nothing, entry is falsy and is returned in place of a device.
  return entry && new firmwareOf[model.family](entry, model, flash)
}
