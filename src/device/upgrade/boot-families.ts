import type { DeviceModel, KeyboardFamily, MouseFamily, PlainFamily } from '@/device/core/device-model'

const usualKeyboard = ['helpKv5088']
const pan1080Mouse = ['helpMouse', 'helpMouse8K']

/** The boot loaders in which devices of a family come up, by their names in the catalog. */
const loaders: Record<KeyboardFamily | MouseFamily, string[]> & Partial<Record<PlainFamily, string[]>> = {
  MagneticKeyboardProtocol: usualKeyboard,
  ColourCodeKeyboardProtocol: usualKeyboard,
  WangBaResetKeyboardProtocol: usualKeyboard,
  PrecisionMagneticKeyboardProtocol: usualKeyboard,
  Kv6602KeyboardProtocol: ['helpKV6602'],
  Kv6609KeyboardProtocol: ['helpKv6609'],
  Pan1086KeyboardProtocol: ['pan108kbrfhelp'],
  Yc3121V300KeyboardProtocol: ['helpKV5088_YC3121'],
  Yc3121V300WangBaResetKeyboardProtocol: ['helpKV5088_YC3121'],
  Yc3123KeyboardProtocol: ['helpYc3123'],
  CommonKbYcBase: ['YzwHelp'],
  CommonKbYc500: ['YzwHelp'],
  Yc3121Hall8kKeyboardProtocol: ['YzwHelp'],
  CommonMsPan1080: pan1080Mouse,
  CommonMs8KPan1080: pan1080Mouse,
  WangBaResetMouseProtocol: pan1080Mouse,
  CommonMSCH585: ['helpMSCH585'],
  CommonMsNRF54L: ['helpMSCH585'],
  CommonDongle: ['helpDongle'],
  CommonDgCh585: ['helpDgCH585'],
}

/**
 * Whether a boot loader is likely that of a device. It takes any image, and cuts it as its own family does, which would do
 * harm to another one's. Some models have the class of one chip and the boot loader of another.
 */
export const isLoaderOf = (family: DeviceModel['family'] | undefined, loader: string) =>
  Boolean(family && loaders[family]?.includes(loader))
