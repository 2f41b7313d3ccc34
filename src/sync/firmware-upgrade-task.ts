import { setFields } from '@/common/set-fields'
import type { DeviceProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { BEGUN_UPGRADES, type FirmwareUpgradeItem } from '@/device/core/firmware'
import { loadingFailure } from '@/device/core/loading-failure'
import { messageSubject, stateChanged, type UserMessage } from '@/device/core/subjects'
import { logged } from '@/common/logged'
import { getLocalStorage } from '@/common/storage'
import { withTexts } from '@/languages/strings'
import type { AppStore } from '@/store/app-store'
import type { SyncTask } from './sync-task'

/** How often an upgrade lets the settings of its device go first: one may never be taken. */
const MOST_PASSES = 10

/** Writes the images that the pages have put into a device's record, once its user has confirmed. */
export class FirmwareUpgradeTask implements SyncTask {
  private passes = 0

  constructor(
    private readonly dev: DeviceProtocol,
    private readonly dj: DJ,
    private readonly store: AppStore,
  ) {}

  /** Few devices have an upgrade behind them that was interrupted. */
  async writeToAppState(): Promise<void> {
    const { deviceType } = this.dev
    if (deviceType.connect !== 'usb' || getLocalStorage(BEGUN_UPGRADES) === null) return
    const fetched = await withTexts(import('@/store/firmware/interrupted-upgrade'), 'firmware').catch(logged())
    fetched?.followInterruption(deviceType)
  }

  async writeToDevice(): Promise<void> {
    const job = this.dj.设备升级
    if (job.升级事件 !== 'start_开始调用') return
    // With the restart a setting that was refused would be lost. A later pass writes it, and asks again.
    if (this.dj.session.isUnsaved() && this.passes++ < MOST_PASSES) return
    this.passes = 0
    job.state = { progress: 0, errMsg: '' }
    const items = job.需要升级的列表
    const message = items.length ? await this.upgrade(items) : undefined
    setFields(job, { 升级事件: 'none_调用结束', 需要升级的列表: [] })
    if (message) messageSubject.next(message)
    stateChanged()
  }

  /** What writes firmware is fetched with the first upgrade. */
  private async upgrade(items: FirmwareUpgradeItem[]): Promise<UserMessage> {
    const fetched = await withTexts(import('./firmware-upgrade'), 'firmware').catch(logged())
    if (!fetched) return { type: 'error', message: await loadingFailure() }
    return new fetched.FirmwareUpgrade(this.dev, this.dj, this.store).run(items)
  }
}
