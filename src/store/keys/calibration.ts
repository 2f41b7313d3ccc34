import { firmwareVersionOf } from '@/device/core/device-descriptor'
import type { DJ } from '@/device/core/device-state-model'
import { stateChanged } from '@/device/core/subjects'
import type { AppStore } from '../app-store'

/** What a keyboard reports of a key that is pressed to the end. */
const FULL_TRAVEL = 300

/** Older firmware does not measure: whatever it reports is a key pressed to the end. */
const MEASURING_FIRMWARE = 0x300

/** What a key has to report to count as calibrated. */
export const doneFrom = ({ deviceType }: DJ) =>
  (firmwareVersionOf(deviceType) ?? MEASURING_FIRMWARE) < MEASURING_FIRMWARE ? 1 : FULL_TRAVEL

/** A key that was once pressed to the end is calibrated, though the keyboard then reports less of it. */
export function keepCalibratedKeys(store: AppStore, device: DJ): void {
  for (const { code, 行程值 } of device.磁轴.磁轴按键校准数组)
    if (行程值 >= doneFrom(device)) store.calibratedKeyCodeSet.add(code)
}

/** From the wish for it on, until it ends or the keyboard turns out not to begin. */
export const isCalibrating = (store: AppStore) => store.getCurrentDevice().磁轴.磁轴按键校准事件 !== 'none_调用结束'

/** Asks the keyboard to tell how deep its keys are, from which it learns their whole way. It does not test them meanwhile. */
export function beginCalibration({ 磁轴 }: DJ): void {
  磁轴.模拟测试_是否开始 = false
  磁轴.磁轴按键校准页面是否开启 = true
  磁轴.磁轴按键校准事件 = 'start_开始调用'
  stateChanged()
}

/** The keys as if none had been pressed yet. */
export function restartCalibration(store: AppStore, { 磁轴 }: DJ): void {
  磁轴.磁轴按键校准数组 = []
  store.calibratedKeyCodeSet.clear()
}

/** The page counts as open until a calibration that ran has ended on the keyboard as well: lights wait for that. */
export function endCalibration({ 磁轴 }: DJ): void {
  if (磁轴.磁轴按键校准事件 === 'start_开始调用') 磁轴.磁轴按键校准页面是否开启 = false
  磁轴.磁轴按键校准事件 = 'none_调用结束'
  stateChanged()
}
