import type { DeviceCatalogEntry } from '@/device/core/catalog-types'
import type { DeviceModel } from '@/device/core/device-model'
import type { FirmwareSupport } from '@/device/core/firmware'
import { keyboardFirmware, longHeadFirmware, yc3123Firmware } from '@/device/families/keyboard-firmware'
import type { LoaderSetup } from './loaders'
import { isNarrow } from './magnetic-keyboard-state'

type BootLoader = [product: number, support: FirmwareSupport]

const usualBootLoader: BootLoader = [0x4036, keyboardFirmware]

/** Chip families whose boot loader is another one than most keyboards have. */
const otherBootLoaders: Partial<Record<DeviceModel['family'], BootLoader>> = {
  CommonKbYcBase: [0x4001, keyboardFirmware],
  CommonKbYc500: [0x4001, keyboardFirmware],
  Kv6602KeyboardProtocol: [0x5057, keyboardFirmware],
  Kv6609KeyboardProtocol: [0x504d, keyboardFirmware],
  Pan1086KeyboardProtocol: [0x5024, longHeadFirmware],
  Yc3121V300KeyboardProtocol: [0x4016, longHeadFirmware],
  Yc3121V300WangBaResetKeyboardProtocol: [0x4016, longHeadFirmware],
  Yc3123KeyboardProtocol: [0x5001, yc3123Firmware],
}

export function keyboardLoaders({ other }: DeviceCatalogEntry, model: DeviceModel): LoaderSetup {
  const [bootProduct, support] = otherBootLoaders[model.family] ?? usualBootLoader
  // From the third firmware on travels are finer than a tenth, for which a byte has no room.
  const usb = isNarrow(model) ? 0x0210 : 0x0400
  const radio = other?.sleep24 && { rf: 0x0100 }
  const screen = other?.screen && { oled: 0x0010, flash: 0x0001 }
  return { bootProduct, support, versions: { usb, ...radio, ...screen } }
}
