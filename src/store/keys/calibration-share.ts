import { clamp } from '@/common/clamp'
import type { AppStore } from '../app-store'
import { doneFrom } from './calibration'

/** How far a key has come in the calibration that runs, from 0 to 1. */
export function calibrationOf(store: AppStore, code: string): number {
  const device = store.getCurrentDevice()
  const { 磁轴按键校准事件, 磁轴按键校准数组 } = device.磁轴
  if (磁轴按键校准事件 === 'none_调用结束') return 0
  if (store.calibratedKeyCodeSet.has(code)) return 1
  const travel = 磁轴按键校准数组.find(key => key.code === code)?.行程值 ?? 0
  return clamp(travel / doneFrom(device), 0, 1)
}
