/*
 * Lists the mice by name, each made from a firmware class and a model. Both PAN1080 mice share one
 * class, which tells them apart by the family and product id they bring along.
 */
import ch585 from '@/device/models/mice/commonmsch585'
import magnetic from '@/device/models/mice/nrf54l15_qj046_qv517_3395_8k_8k_3m_mag'
import fastPan1080 from '@/device/models/mice/mouse_qv262_8k'
import pan1080 from '@/device/models/mice/mouse_qv248_1k_8k'
import { SimulatedCh585Mouse, SimulatedNrf54lMouse } from './ch585-mouse'
import { deviceOf } from './device-of-model'
import { SimulatedPan1080Mouse } from './pan1080-mouse'

/**
 * Names must differ from those of keyboards and receivers, since all are spread into one record
 * where a later entry replaces an equal one.
 */
export const simulatedMice = {
  'mouse-pan1080': deviceOf(SimulatedPan1080Mouse, 'mouse_qv248_1k_8k', pan1080),
  'mouse-pan1080-8k': deviceOf(SimulatedPan1080Mouse, 'mouse_qv262_8k', fastPan1080),
  'mouse-ch585': deviceOf(SimulatedCh585Mouse, 'commonMsCh585', ch585),
  'mouse-nrf54l': deviceOf(SimulatedNrf54lMouse, 'nrf54l15_qj046_qv517_3395_8k_8k_3m_mag', magnetic),
}
