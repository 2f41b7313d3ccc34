/*
 * Builds the magnetic keyboards that can be plugged into the simulator, each from a catalog entry
 * and a model file. The table maps short names to functions that take the storage and return a new
 * device.
 */
import { fullDeviceCatalog } from '@/device/catalog/full-catalog'
import iso from '@/device/models/kv5088/kv5088_qj017_qv211_uk_1m_8k'
import knob from '@/device/models/kv5088/kv5088_qj004_qv227_1m_8k'
import tenkeyless from '@/device/models/kv5088/kv5088_qj001_qv645_1m_8k'
import twoSpaces from '@/device/models/kv5088/kv5088_qj003_qv396_us_qv397_1m_8k'
import { expandModel, type ModelFile } from '@/device/models/model'
import { SimulatedMagneticKeyboard } from './magnetic-keyboard'
import type { SimulatedFlash } from './simulated-device'

/**
 * Nothing is built until the returned function gets its storage, so each call makes a separate
 * keyboard. The name must stand in the catalog, as the result of the search isn't checked.
 */
const keyboardOf = (name: string, model: ModelFile) => (flash: SimulatedFlash) =>
  new SimulatedMagneticKeyboard(
    fullDeviceCatalog.find(entry => entry.name === name)!,
    expandModel(model),
    flash,
  )

/** The devices that the simulator can plug in, by the names that `npm start -- --devices` takes. */
export const simulatedDevices = {
  keyboard: keyboardOf('kv5088_qj001_qv645_1m_8k', tenkeyless),
  'keyboard-knob': keyboardOf('kv5088_qj004_qv227_1m_8k', knob),
  'keyboard-iso': keyboardOf('kv5088_qj017_qv211_uk_1m_8k', iso),
  'keyboard-split': keyboardOf('kv5088_qj003_qv396_us_qv397_1m_8k', twoSpaces),
}

export type SimulatedDeviceName = keyof typeof simulatedDevices

/**
 * Checks a name given as plain text before it is used as a key; inherited names such as
 * constructor are refused.
 */
export const isSimulatedDevice = (name: string): name is SimulatedDeviceName => Object.hasOwn(simulatedDevices, name)
