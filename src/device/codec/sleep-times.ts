/*
 * Packs four sleep times into eight bytes and back, low byte first, so 300 becomes 44, 1. Both
 * functions have to name the times in the same order.
 */
import { readU16, u16ToBytes } from '@/device/core/bytes'
import type { SleepTimeSetting } from '@/device/core/device-settings'

/** The four times as keyboards and mice store them. */
export const sleepTimesToBytes = ({ time_bt, time_24, deepTime_bt, deepTime_24 }: SleepTimeSetting) =>
  [time_bt, time_24, deepTime_bt, deepTime_24].flatMap(time => u16ToBytes(time))

export function sleepTimesFromBytes(bytes: ArrayLike<number>): SleepTimeSetting {
  const [time_bt, time_24, deepTime_bt, deepTime_24] = [0, 2, 4, 6].map(at => readU16(bytes, at))
  return { time_bt, time_24, deepTime_bt, deepTime_24 }
}
