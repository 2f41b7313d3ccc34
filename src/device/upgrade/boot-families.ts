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
  YzwHelp: ['CommonKbYcBase', 'CommonKbYc500'],
  helpMouse: pan1080Mice,
  helpMouse8K: pan1080Mice,
  helpMSCH585: ['CommonMSCH585', 'CommonMsNRF54L'],
  helpDongle: ['CommonDongle'],
  helpDgCH585: ['CommonDgCh585'],
}

/** Boot loaders take any image, and cut it as their own family does: to another one's device it would do harm. */
export const isLoaderOf = (family: Family | undefined, loader: string) =>
  family !== undefined && families[loader]?.includes(family)
