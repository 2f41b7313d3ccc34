/*
 * Gathers the devices that can be simulated into one record, from a name to a function that makes
 * the device. Most keyboards pair a firmware class with a model through deviceOf, while mice and
 * receivers are spread in from records of their own. The type of names and the check for them both
 * derive from this record, so a new entry is enough to extend them.
 */
import iso from '@/device/models/kv5088/kv5088_qj017_qv211_uk_1m_8k'
import knob from '@/device/models/kv5088/kv5088_qj004_qv227_1m_8k'
import tenkeyless from '@/device/models/kv5088/kv5088_qj001_qv645_1m_8k'
import withScreen from '@/device/models/kv5088/kv5088_qj026_qv305_3m_8k'
import twoSpaces from '@/device/models/kv5088/kv5088_qj003_qv396_us_qv397_1m_8k'
import yc500 from '@/device/models/yc500/yc500_qv192_soc'
import { deviceOf } from './device-of-model'
import { SimulatedMagneticKeyboard } from './magnetic-keyboard'
import type { SimulatedFlash } from './simulated-device'
import { simulatedMice } from './simulated-mice'
import { simulatedReceivers } from './simulated-receivers'
import { unknownKeyboard } from './unknown-keyboard'
import { SimulatedYc500Keyboard } from './yc500-keyboard'

/** Its last upgrade was cut off. */
function keyboardInBootLoader(flash: SimulatedFlash): SimulatedMagneticKeyboard {
  // The record is declared further down, which works because this runs only when a device is made,
  // after the module has loaded.
  const keyboard = simulatedDevices.keyboard(flash)
  keyboard.loaders.state.waiting = 'usb'
  return keyboard
}

/** The devices that the simulator can plug in, by the names that `npm start -- --devices` takes. */
export const simulatedDevices = {
  keyboard: deviceOf(SimulatedMagneticKeyboard, 'kv5088_qj001_qv645_1m_8k', tenkeyless),
  'keyboard-knob': deviceOf(SimulatedMagneticKeyboard, 'kv5088_qj004_qv227_1m_8k', knob),
  'keyboard-iso': deviceOf(SimulatedMagneticKeyboard, 'kv5088_qj017_qv211_uk_1m_8k', iso),
  'keyboard-split': deviceOf(SimulatedMagneticKeyboard, 'kv5088_qj003_qv396_us_qv397_1m_8k', twoSpaces),
  'keyboard-screen': deviceOf(SimulatedMagneticKeyboard, 'kv5088_qj026_qv305_3m_8k', withScreen),
  'keyboard-boot': keyboardInBootLoader,
  'keyboard-yc500': deviceOf(SimulatedYc500Keyboard, 'yc500_qv192_soc', yc500),
  unknown: unknownKeyboard,
  ...simulatedMice,
  ...simulatedReceivers,
}

export type SimulatedDeviceName = keyof typeof simulatedDevices

/**
 * Only the record's own keys count, so an inherited name such as "toString" is refused.
 */
export const isSimulatedDevice = (name: string): name is SimulatedDeviceName => Object.hasOwn(simulatedDevices, name)
