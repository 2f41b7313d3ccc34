import type { DeviceProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { withoutHostLighting } from '@/device/core/host-lighting'
import { logged } from '@/common/logged'
import { stateChanged, tell, type VendorEvent } from '@/device/core/subjects'
import type { AppStore } from '@/store/app-store'
import { 恢复出厂设置 } from '@/store/factory-reset'
import { isResetWanted, tellFailedReset, tellRefusal } from './edit-service'
import { asEvent } from './page-job'
import type { ResetReason, SyncTask } from './sync-task'

/** Milliseconds that a device needs after its user has reset it. */
export const RESTART_TIME = 2300
/** Milliseconds for which one that is awake is asked in vain whether it was reset. Its user is not to wait for ever. */
const LONGEST_SILENCE = 15_000

/** Reads a whole device anew, restores its factory settings, and follows when its user has done so on the device. */
export class DeviceStateTask implements SyncTask {
  /** How many resets by hand it may still be restarting after. */
  private restarts = 0
  /** One of them can't have been a neighbour's. */
  private isSurelyReset = false
  /** Since when it is asked whether it was reset. */
  private askedSince?: number
  /** It has told of the reset that the application asked for. */
  private isResetReported = false

  constructor(
    private readonly dev: DeviceProtocol,
    private readonly dj: DJ,
    private readonly store: AppStore,
    private readonly otherTasks: SyncTask[],
  ) {}

  async writeToDevice(): Promise<void> {
    if (isResetWanted(this.dj)) return this.serve('恢复默认状态事件', () => this.reset())
    if (this.dj.mayBeReset && !this.restarts && (await this.wasResetByHand()))
      return this.serve('恢复默认状态事件', () => this.beginAnew())
    if (this.dj.读取设备状态事件 === 'start_开始调用') await this.serve('读取设备状态事件', () => this.reread())
  }

  readonly ___vendorSubscribe = ({ announced, uniqueKey }: VendorEvent): void => {
    if (announced !== '重置' || uniqueKey !== this.dev.UNIQUE_KEY) return
    // A reset that the application asked for is reported too.
    if (this.dj.恢复默认状态事件 === 'ing_调用中') return void (this.isResetReported = true)
    void this.followReset()
  }

  /** Cut off, a reset leaves a device that nobody knows. */
  isUnsaved = () => this.dj.isBeingReset

  isTold = () => !this.isSurelyReset && !this.isUnsaved()

  /** A reset that was asked for and then cut off has been taken: the device needs seconds for it, but no more word. */
  giveUp(): void {
    this.endQuestion()
    if (this.dj.恢复默认状态事件 === 'ing_调用中') for (const task of this.otherTasks) task.forget?.('reset')
  }

  expectReset(isExpected: boolean): void {
    if (isExpected) this.dj.chosenProfile = undefined
  }

  private async followReset(): Promise<void> {
    this.dj.mayBeReset = true
    if (!this.dj.session.sharesEvents()) {
      this.isSurelyReset = true
      this.expectReset(true)
    }
    this.restarts++
    stateChanged()
    await this.dev.vendorSleep(RESTART_TIME)
    this.restarts--
    stateChanged()
  }

  /** Compared at leisure, a keyboard would show for half a minute what it has lost, and get that back with the next edit. */
  private async wasResetByHand(): Promise<boolean> {
    const wasReset = this.isSurelyReset || (await this.ask())
    // It may have been reset once more meanwhile.
    if (wasReset === undefined || this.restarts) return false
    this.endQuestion()
    if (!wasReset) for (const task of this.otherTasks) task.doubt?.()
    return wasReset
  }

  /** Whether it has lost what was set on it. Nothing as long as it may still tell. */
  private async ask(): Promise<boolean | undefined> {
    // One that sleeps is asked when it wakes.
    if (this.dj.isSleep) return void (this.askedSince = undefined)
    this.askedSince ??= performance.now()
    const task = this.otherTasks.find(({ wasReset }) => wasReset)
    const wasReset = task && (await task.wasReset!().catch(logged()))
    const isHopeless = !task || performance.now() - this.askedSince >= LONGEST_SILENCE
    return wasReset ?? (isHopeless ? false : undefined)
  }

  private endQuestion(): void {
    this.dj.mayBeReset = false
    this.isSurelyReset = false
    this.askedSince = undefined
  }

  private serve = (event: '恢复默认状态事件' | '读取设备状态事件', work: () => Promise<void>) =>
    asEvent(this.dj, event, () => withoutHostLighting(this.dev.deviceType.devAddr, work))

  /** What still waits was set on a page that showed the former settings, and goes with them. */
  private async beginAnew(): Promise<void> {
    if (this.dj.edits.holdsChanges) tellRefusal()
    this.dj.edits.expectReset()
    this.dj.edits.acceptReset()
    if (this.store.getCurrentDevice() === this.dj) 恢复出厂设置(this.store)
    await this.readAll('reported reset')
  }

  private async reset(): Promise<void> {
    if (await this.sendReset()) {
      if (await this.readAll('reset')) this.dj.whenReset?.()
      // One by hand just before needs no reading of its own, which would take what was set since for undone.
      this.endQuestion()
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
