import type { DJ } from '@/device/core/device-state-model'
import type { MagnetismPreset } from '@/device/core/keyboard-settings'
import type { MagneticKeySetting } from '@/device/core/magnetic-types'
import type { AppStore } from '../app-store'
import { magneticSettingOf } from './key-layers'
import { hasFirstFirmware } from './travel-state'

type PresetTravels = Pick<MagneticKeySetting, 'RT' | 'rt按下' | 'rt抬起'> & { 行程按下: number; 行程抬起: number }

/** What older keyboards can do with all their keys at once; in their custom mode each key has its own travels. */
const presets: Partial<Record<MagnetismPreset, PresetTravels>> = {
  comfort: { 行程按下: 2, 行程抬起: 2, RT: false, rt按下: 0.3, rt抬起: 0.2 },
  sensitive: { 行程按下: 0.5, 行程抬起: 2, RT: false, rt按下: 0.3, rt抬起: 0.2 },
  gaming: { 行程按下: 0.5, 行程抬起: 2, RT: true, rt按下: 0.5, rt抬起: 0.5 },
}

export const hasPresetModes = (store: AppStore) => hasFirstFirmware(store.getCurrentDevice())

const presetOf = (device: DJ | undefined) => (hasFirstFirmware(device) ? presets[device!.磁轴.磁轴键盘模式] : undefined)

/** Whether the keyboard applies one of its own sets of travels to all keys. */
export const hasPresetTravels = (store: AppStore) => presetOf(store.getCurrentDevice()) !== undefined

/** A key's settings as they work now. Under a preset its own ones stay in the record, for the custom mode. */
export function settingAtWork(device: DJ | undefined, code: string): MagneticKeySetting | undefined {
  const setting = magneticSettingOf(device, code)
  const preset = presetOf(device)
  if (!preset || setting?.行程设置.type !== '行程设置') return setting
  const { 行程按下, 行程抬起, ...rapid } = preset
  return { ...setting, 行程设置: { ...setting.行程设置, 行程按下, 行程抬起 }, ...rapid }
}
