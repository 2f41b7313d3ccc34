import type { DeviceModel } from '@/device/core/device-model'

type Family = DeviceModel['family']

const usualKeyboards: Family[] = [
  'MagneticKeyboardProtocol',
  'ColourCodeKeyboardProtocol',
  'WangBaResetKeyboardProtocol',
  'PrecisionMagneticKeyboardProtocol',
]
const pan1080Mice: Family[] = ['CommonMsPan1080', 'CommonMs8KPan1080', 'WangBaResetMouseProtocol']

/** Whose devices come up in a boot loader, by its name in the catalog. */
const families: Record<string, Family[]> = {
  helpKv5088: usualKeyboards,
  helpKV6602: ['Kv6602KeyboardProtocol'],
  helpKv6609: ['Kv6609KeyboardProtocol'],
  pan108kbrfhelp: ['Pan1086KeyboardProtocol'],
  helpKV5088_YC3121: ['Yc3121V300KeyboardProtocol', 'Yc3121V300WangBaResetKeyboardProtocol'],
  helpYc3123: ['Yc3123KeyboardProtocol'],
  YzwHelp: ['CommonKbYcBase', 'CommonKbYc500', 'Yc3121Hall8kKeyboardProtocol'],
  helpMouse: pan1080Mice,
  helpMouse8K: pan1080Mice,
  helpMSCH585: ['CommonMSCH585', 'CommonMsNRF54L'],
  helpDongle: ['CommonDongle'],
  helpDgCH585: ['CommonDgCh585'],
}

/**
 * Whether a boot loader is likely that of a device. It takes any image, and cuts it as its own family does, which would do
 * harm to another one's. Some models have the class of one chip and the boot loader of another.
 */
export const isLoaderOf = (family: Family | undefined, loader: string) =>
  family !== undefined && families[loader]?.includes(family)
