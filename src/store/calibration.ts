import { clamp } from '@/device/core/clamp'
import { firmwareVersionOf } from '@/device/core/device-descriptor'
import type { DJ } from '@/device/core/device-state-model'
import type { AppStore } from './app-store'

/** What a keyboard reports of a key that is pressed to the end. */
const FULL_TRAVEL = 300

/** Older firmware does not measure: whatever it reports is a key pressed to the end. */
const MEASURING_FIRMWARE = 0x300

const doneFrom = ({ deviceType }: DJ) =>
  (firmwareVersionOf(deviceType) ?? MEASURING_FIRMWARE) < MEASURING_FIRMWARE ? 1 : FULL_TRAVEL

/** A key that was once pressed to the end is calibrated, though the keyboard then reports less of it. */
export function keepCalibratedKeys(store: AppStore, device: DJ): void {
  for (const { code, 行程值 } of device.磁轴.磁轴按键校准数组)
    if (行程值 >= doneFrom(device)) store.calibratedKeyCodeSet.add(code)
}

/** How far a key has come in the calibration that runs, from 0 to 1. */
export function calibrationOf(store: AppStore, code: string): number {
  const { 磁轴按键校准事件, 磁轴按键校准数组 } = store.getCurrentDevice()!.磁轴
  if (磁轴按键校准事件 === 'none_调用结束') return 0
  if (store.calibratedKeyCodeSet.has(code)) return 1
  const travel = 磁轴按键校准数组.find(key => key.code === code)?.行程值 ?? 0
  return clamp(travel / FULL_TRAVEL, 0, 1)
}
