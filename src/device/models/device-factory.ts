import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import type { DeviceModel } from '@/device/core/device-model'
import type { DeviceProtocol } from '@/device/core/device-protocol'

type FamilyClass = new (deviceType: DeviceDescriptor, model: DeviceModel) => DeviceProtocol

const magneticVariants = () => import('@/device/families/magnetic-keyboard-variants')

/** Where each family's class is; it is fetched with the first device that needs it. */
const families: Partial<Record<DeviceModel['family'], () => Promise<FamilyClass>>> = {
  MagneticKeyboardProtocol: async () => (await import('@/device/families/magnetic-keyboard')).MagneticKeyboardProtocol,
  ColourCodeKeyboardProtocol: async () =>
    (await import('@/device/families/magnetic-keyboard')).MagneticKeyboardProtocol,
  WangBaResetKeyboardProtocol: async () => (await magneticVariants()).WangBaResetKeyboardProtocol,
  PrecisionMagneticKeyboardProtocol: async () => (await magneticVariants()).PrecisionMagneticKeyboardProtocol,
  Kv6602KeyboardProtocol: async () => (await magneticVariants()).Kv6602KeyboardProtocol,
  Kv6609KeyboardProtocol: async () => (await magneticVariants()).Kv6609KeyboardProtocol,
  Pan1086KeyboardProtocol: async () => (await magneticVariants()).Pan1086KeyboardProtocol,
  Yc3121V300KeyboardProtocol: async () => (await magneticVariants()).Yc3121V300KeyboardProtocol,
  Yc3123KeyboardProtocol: async () => (await magneticVariants()).Yc3123KeyboardProtocol,
}

/** Makes the object that drives a device; nothing for a model or family that this program does not have. */
export async function createDeviceObject(deviceType: DeviceDescriptor): Promise<DeviceProtocol | undefined> {
  const model = await (await import('./model-files')).modelOf(deviceType)
  const family = model && families[model.family]
  return family && new (await family())(deviceType, model)
}
