import { readU16 } from '@/device/core/bytes'
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { holdHostLighting } from '@/device/core/host-lighting'
import type { CalibrationReading } from '@/device/core/keyboard-settings'
import { stateChanged } from '@/device/core/subjects'
import { sleep } from '@/device/core/waiting'
import type { AppStore } from '@/store/app-store'
import { keepCalibratedKeys } from '@/store/calibration'
import { codeOf } from '@/store/key-layers'
import { SyncedSetting } from './synced-setting'

/** Milliseconds until a keyboard has its first calibration readings. */
const CALIBRATION_START = 500

/** The travel test, during which the keyboard reports how far a key is pressed. Nothing else may disturb it then. */
export const travelTestOf = (dev: KeyboardProtocol, dj: DJ) =>
  new SyncedSetting<boolean>({
    wanted: () => dj.磁轴.模拟测试_是否开始,
    show: () => {},
    read: async () => undefined,
    async write(on) {
      if (on) dev.forceStopLoopCheckStatus()
      const isAccepted = await dev.setKeyMagnetismReport(on)
      const isRunning = on === isAccepted
      if (!isRunning) dev.forceStartLoopCheckStatus()
      return isAccepted
    },
  })

export function showTestedTravel(dev: KeyboardProtocol, dj: DJ, report: Uint8Array): void {
  if (!dj.磁轴.模拟测试_是否开始) return
  const steps = dev.get磁轴行程步进倍数()
  // Only keyboards that measure in tenths of a millimetre report a single byte.
  dj.磁轴.模拟测试数值 = (steps === 10 ? report[2] : readU16(report, 2)) / steps
  stateChanged()
}

/** Switches the calibration of a keyboard on and off as its page asks, and shows what it measures. */
export class Calibration {
  private isRunning = false
  private releaseLighting?: () => void

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly dj: DJ,
    private readonly store: AppStore,
  ) {}

  async follow(): Promise<void> {
    const { 磁轴 } = this.dj
    if (磁轴.磁轴按键校准页面是否开启) this.releaseLighting ??= holdHostLighting(this.dev.deviceType.devAddr)
    if (磁轴.磁轴按键校准事件 === 'start_开始调用') await this.begin()
    else if (磁轴.磁轴按键校准事件 === 'none_调用结束' && this.isRunning) await this.end()
    if (!磁轴.磁轴按键校准页面是否开启) this.dispose()
  }

  dispose(): void {
    this.releaseLighting?.()
    this.releaseLighting = undefined
  }

  private async begin(): Promise<void> {
    const isAccepted = await this.dev.setJiaoZhunKaiGuan(true, this.show)
    if (!isAccepted) return
    this.isRunning = true
    await sleep(CALIBRATION_START)
    // The page may have been closed meanwhile.
    if (this.dj.磁轴.磁轴按键校准事件 === 'start_开始调用') this.dj.磁轴.磁轴按键校准事件 = 'ing_调用中'
    stateChanged()
  }

  private async end(): Promise<void> {
    if (!(await this.dev.setJiaoZhunKaiGuan(false))) return
    this.isRunning = false
    this.dj.磁轴.磁轴按键校准页面是否开启 = false
    stateChanged()
  }

  private readonly show = (readings: CalibrationReading[]): void => {
    this.dj.磁轴.磁轴按键校准数组 = readings.flatMap(({ 行程值, ...key }) => {
      const code = codeOf(key)
      return code ? [{ code, 行程值 }] : []
    })
    keepCalibratedKeys(this.store, this.dj)
    stateChanged()
  }
}
