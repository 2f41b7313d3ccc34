/*
 * Makes a magnetic keyboard from the entry and the expanded model of a known one, with nothing
 * changed but the id, which becomes 65000.
 */
import tenkeyless from '@/device/models/kv5088/kv5088_qj001_qv645_1m_8k'
import { expandModel } from '@/device/models/model'
import { entryOf } from './device-of-model'
import { SimulatedMagneticKeyboard } from './magnetic-keyboard'
import type { SimulatedFlash } from './simulated-device'

/** Newer than this version of the application. */
const UNKNOWN_ID = 65_000

export const unknownKeyboard = (flash: SimulatedFlash) =>
  new SimulatedMagneticKeyboard(
    { ...entryOf('kv5088_qj001_qv645_1m_8k'), id: UNKNOWN_ID },
    expandModel(tenkeyless),
    flash,
  )
