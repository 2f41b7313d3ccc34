import type { DeviceProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { withoutHostLighting } from '@/device/core/host-lighting'
import { logged } from '@/common/logged'
import { stateChanged, tell, type VendorEvent } from '@/device/core/subjects'
import type { AppStore } from '@/store/app-store'
import { 恢复出厂设置 } from '@/store/factory-reset'
import { tellFailedReset } from './edit-service'
import { asEvent } from './page-job'
import type { ResetReason, SyncTask } from './sync-task'

/** Milliseconds that a device needs after its user has reset it. */
export const RESTART_TIME = 2300

/** Reads a whole device anew, restores its factory settings, and follows when its user has done so on the device. */
export class DeviceStateTask implements SyncTask {
  private wasResetByHand = false
  /** That, or one whose events look the same. */
  private mayBeReset = false
  /** Its user has just reset it, and it restarts. */
  private isRestarting = false
  /** It has told of the reset that the application asked for. */
  private isResetReported = false

  constructor(
    private readonly dev: DeviceProtocol,
    private readonly dj: DJ,
    private readonly store: AppStore,
    private readonly otherTasks: SyncTask[],
  ) {}

  async writeToDevice(): Promise<void> {
    if (this.mayBeReset) await this.findOut()
    // The end of another reset may have taken the request off the record.
    const isReset = this.dj.恢复默认状态事件 === 'start_开始调用' || this.wasResetByHand
    const isReread = this.dj.读取设备状态事件 === 'start_开始调用'
    if (isReset) return this.serve('恢复默认状态事件', () => this.reset())
    if (isReread) await this.serve('读取设备状态事件', () => this.reread())
  }

  readonly ___vendorSubscribe = ({ announced, uniqueKey }: VendorEvent): void => {
    if (announced !== '重置' || uniqueKey !== this.dev.UNIQUE_KEY) return
    // A reset that the application asked for is reported too.
    if (this.dj.恢复默认状态事件 === 'ing_调用中') return void (this.isResetReported = true)
    if (this.dj.session.sharesEvents()) return void this.followPossibleReset()
    this.expectReset(true)
    void this.followReset()
  }

  /** Cut off, a reset leaves a device that nobody knows. */
  isUnsaved = () => this.dj.isBeingReset

  isTold = () => !this.isRestarting && !this.isUnsaved()

  /** A reset that was asked for and then cut off has been taken: the device needs seconds for it, but no more word. */
  giveUp(): void {
    if (this.dj.恢复默认状态事件 === 'ing_调用中') for (const task of this.otherTasks) task.forget?.('reset')
  }

  expectReset(isExpected: boolean): void {
    if (isExpected) this.dj.chosenProfile = undefined
  }

  private async followPossibleReset(): Promise<void> {
    await this.dev.vendorSleep(RESTART_TIME)
    this.mayBeReset = true
    stateChanged()
  }

  /** Compared at leisure, a keyboard would show for half a minute what it has lost, and get that back with the next edit. */
  private async findOut(): Promise<void> {
    this.mayBeReset = false
    for (const task of this.otherTasks) {
      if (!(await task.wasReset?.().catch(logged()))) continue
      // What was set meanwhile, on a page that showed the former settings, goes with them.
      this.dj.edits.expectReset()
      this.dj.edits.acceptReset()
      return this.readAfterReset()
    }
    for (const task of this.otherTasks) task.doubt?.()
  }

  private async followReset(): Promise<void> {
    this.isRestarting = true
    await this.dev.vendorSleep(RESTART_TIME)
    this.isRestarting = false
    this.readAfterReset()
  }

  private readAfterReset(): void {
    this.wasResetByHand = true
    this.dj.恢复默认状态事件 = 'start_开始调用'
    if (this.store.getCurrentDevice() === this.dj) 恢复出厂设置(this.store)
  }

  private serve = (event: '恢复默认状态事件' | '读取设备状态事件', work: () => Promise<void>) =>
    asEvent(this.dj, event, () => withoutHostLighting(this.dev.deviceType.devAddr, work))

  private async reset(): Promise<void> {
    if (this.wasResetByHand) {
      this.wasResetByHand = false
      await this.readAll('reported reset')
    } else if (await this.sendReset()) {
      if (await this.readAll('reset')) this.dj.whenReset?.()
      // One by hand just before needs no reading of its own, which would take what was set since for undone.
      this.wasResetByHand = false
    } else {
      this.dj.session.expectReset(false)
      tellFailedReset(this.dj)
    }
  }

  /** By radio it may get lost, and is sent once more. A device that was reset without a word is reset again. */
  private async sendReset(): Promise<boolean> {
    this.isResetReported = false
    if (!(await this.dev.reset?.())) return false
    if (!this.isResetReported && this.dev.deviceType.connect !== 'usb') await this.dev.reset?.()
    return true
  }

  /** Edits that wait are written first: a record that shows what the device holds has lost them. */
  private async reread(): Promise<void> {
    for (const task of this.otherTasks) await task.writeToDevice().catch(logged())
    if (!(await this.readAll()) && this.dj.isOnline) tell('error', '读取失败')
  }

  /** False when the device answers nothing at all. */
  private async readAll(reset?: ResetReason): Promise<boolean> {
    let isThere = true
    for (const task of this.otherTasks) {
      if (reset) task.forget?.(reset)
      if ((await task.writeToAppState?.().catch(logged())) === false) isThere = false
    }
    return isThere
  }
}
