/*
 * Builds simulated mice on demand. Each entry of the table ties a mouse class to a catalog name
 * and a model file, and becomes a function that constructs nothing until it is handed flash. The
 * catalog lookup and the expansion of the model thus happen at each call, not on import.
 */
import { fullDeviceCatalog } from '@/device/catalog/full-catalog'
import type { DeviceCatalogEntry } from '@/device/core/catalog-types'
import type { DeviceModel } from '@/device/core/device-model'
import ch585 from '@/device/models/mice/commonmsch585'
import magnetic from '@/device/models/mice/nrf54l15_qj046_qv517_3395_8k_8k_3m_mag'
import fastPan1080 from '@/device/models/mice/mouse_qv262_8k'
import pan1080 from '@/device/models/mice/mouse_qv248_1k_8k'
import { expandModel, type ModelFile } from '@/device/models/model'
import { SimulatedCh585Mouse, SimulatedNrf54lMouse } from './ch585-mouse'
import { SimulatedPan1080Mouse } from './pan1080-mouse'
import type { SimulatedFlash } from './simulated-device'

type MouseClass<Mouse> = new (entry: DeviceCatalogEntry, model: DeviceModel, flash?: SimulatedFlash) => Mouse

/**
 * The name must equal that of a catalog entry, letter case included: the `!` only quiets the
 * compiler, so a misspelt name would hand undefined to the constructor.
 */
const mouseOf =
  <Mouse>(Mouse: MouseClass<Mouse>, name: string, model: ModelFile) =>
  (flash: SimulatedFlash) =>
    new Mouse(
      fullDeviceCatalog.find(entry => entry.name === name)!,
      expandModel(model),
      flash,
    )

export const simulatedMice = {
  'mouse-pan1080': mouseOf(SimulatedPan1080Mouse, 'mouse_qv248_1k_8k', pan1080),
  'mouse-pan1080-8k': mouseOf(SimulatedPan1080Mouse, 'mouse_qv262_8k', fastPan1080),
  'mouse-ch585': mouseOf(SimulatedCh585Mouse, 'commonMsCh585', ch585),
  'mouse-nrf54l': mouseOf(SimulatedNrf54lMouse, 'nrf54l15_qj046_qv517_3395_8k_8k_3m_mag', magnetic),
}
