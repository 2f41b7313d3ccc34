import { setFields } from '@/common/set-fields'
import { readU16 } from '@/device/core/bytes'
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { holdHostLighting } from '@/device/core/host-lighting'
import type { CalibrationReading } from '@/device/core/keyboard-settings'
import { stateChanged, tell } from '@/device/core/subjects'
import { after, sleep } from '@/common/waiting'
import type { AppStore } from '@/store/app-store'
import { endCalibration, keepCalibratedKeys, restartCalibration } from '@/store/keys/calibration'
import { codeOf } from '@/store/keys/key-layers'
import { openChecks } from './open-checks'
import { SyncedSetting } from './synced-setting'

/** Milliseconds until a keyboard has its first calibration readings. */
const CALIBRATION_START = 500
/** Milliseconds that it has to begin one. */
const PATIENCE = 5000

/** The travel test, during which the keyboard reports how far a key is pressed. Nothing else may disturb it then. */
export function travelTestOf(dev: KeyboardProtocol, dj: DJ): SyncedSetting<boolean> {
  const open = openChecks(
    '模拟测试',
    dj,
    () => dev.endAtOnce('模拟测试'),
    () => setting.insist(),
  )
  const setting = new SyncedSetting<boolean>({
    wanted: () => dj.磁轴.模拟测试_是否开始,
    show: () => {},
    read: async () => undefined,
    async write(on) {
      if (on) {
        dev.forceStopLoopCheckStatus()
        open.note(true)
      }
      const isAccepted = await dev.setKeyMagnetismReport(on)
      const isRunning = on === isAccepted
      if (!isRunning) {
        dev.forceStartLoopCheckStatus()
        open.note(false)
      }
      return isAccepted
    },
  })
  if (open.wasLeft) setting.insist()
  return setting
}

export function showTestedTravel(dev: KeyboardProtocol, dj: DJ, report: Uint8Array): void {
  if (!dj.磁轴.模拟测试_是否开始) return
  const steps = dev.get磁轴行程步进倍数()
  // Only keyboards that measure in tenths of a millimetre report a single byte.
  dj.磁轴.模拟测试数值 = (steps === 10 ? report[2] : readU16(report, 2)) / steps
  stateChanged('live')
}

/** Switches the calibration of a keyboard on and off as its page asks, and shows what it measures. */
export class Calibration {
  private readonly open
  private isRunning
  private releaseLighting?: () => void
  private stopWaiting?: () => void

  constructor(
    private readonly dev: KeyboardProtocol,
    private readonly dj: DJ,
    private readonly store: AppStore,
  ) {
    this.open = openChecks('行程校准', dj, () => dev.endAtOnce('行程校准'), this.beginAnew)
    this.isRunning = this.open.wasLeft
  }

  async follow(): Promise<void> {
    const { 磁轴 } = this.dj
    if (磁轴.磁轴按键校准页面是否开启) this.releaseLighting ??= holdHostLighting(this.dev.deviceType.devAddr)
    if (磁轴.磁轴按键校准事件 === 'start_开始调用') await this.begin()
    if (磁轴.磁轴按键校准事件 !== 'start_开始调用') this.endWait()
    if (磁轴.磁轴按键校准事件 === 'none_调用结束' && this.isRunning) await this.end()
    if (!磁轴.磁轴按键校准页面是否开启) this.dispose()
  }

  /** The keyboard was reset, which ended the calibration that its page still shows. */
  restart(): void {
    if (this.dj.磁轴.磁轴按键校准事件 !== 'ing_调用中') return
    restartCalibration(this.store, this.dj)
    this.beginAnew()
  }

  private readonly beginAnew = () => {
    const { 磁轴 } = this.dj
    if (磁轴.磁轴按键校准事件 === 'ing_调用中') 磁轴.磁轴按键校准事件 = 'start_开始调用'
    stateChanged()
  }

  dispose(): void {
    this.endWait()
    this.releaseLighting?.()
    this.releaseLighting = undefined
  }

  private endWait(): void {
    this.stopWaiting?.()
    this.stopWaiting = undefined
  }

  /** What is refused is asked for on each pass, until its user has waited long enough. */
  private async begin(): Promise<void> {
    this.stopWaiting ??= after(PATIENCE, () => {
      tell('error', '行程校准启动失败，请重试')
      endCalibration(this.dj)
    })
    this.open.note(true)
    // A lost reply does not tell that the keyboard has refused.
    this.isRunning = true
    if (!(await this.dev.setJiaoZhunKaiGuan(true, this.show))) return
    await sleep(CALIBRATION_START)
    // The page may have been closed meanwhile.
    if (this.dj.磁轴.磁轴按键校准事件 === 'start_开始调用') this.dj.磁轴.磁轴按键校准事件 = 'ing_调用中'
    stateChanged()
  }

  private async end(): Promise<void> {
    if (!(await this.dev.setJiaoZhunKaiGuan(false))) return
    this.isRunning = false
    this.open.note(false)
    this.dj.磁轴.磁轴按键校准页面是否开启 = false
    stateChanged()
  }

  private readonly show = (readings: CalibrationReading[]): void => {
    this.dj.磁轴.磁轴按键校准数组 = readings.flatMap(({ 行程值, ...key }) => {
      const code = codeOf(key)
      return code ? [{ code, 行程值 }] : []
    })
    keepCalibratedKeys(this.store, this.dj)
    stateChanged('live')
  }
}

/** The keyboard has left: the pages that test or calibrate it close. A calibration has to be done again, so its user hears of it. */
export function endChecks({ 磁轴 }: DJ): void {
  if (磁轴.磁轴按键校准事件 !== 'none_调用结束') tell('warning', '设备已断开，行程校准已结束')
  setFields(磁轴, { 模拟测试_是否开始: false, 模拟测试数值: 0, 磁轴按键校准页面是否开启: false })
  磁轴.磁轴按键校准事件 = 'none_调用结束'
}
