import type { DeviceProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import type { FirmwareUpgradeItem } from '@/device/core/firmware'
import { loadingFailure } from '@/device/core/loading-failure'
import { messageSubject, stateChanged, type UserMessage } from '@/device/core/subjects'
import { logged } from '@/common/logged'
import type { AppStore } from '@/store/app-store'
import type { SyncTask } from './sync-task'

/** Writes the images that the pages have put into a device's record, once its user has confirmed. */
export class FirmwareUpgradeTask implements SyncTask {
  constructor(
    private readonly dev: DeviceProtocol,
    private readonly dj: DJ,
    private readonly store: AppStore,
  ) {}

  async writeToDevice(): Promise<void> {
    const job = this.dj.设备升级
    if (job.升级事件 !== 'start_开始调用') return
    job.state = { progress: 0, errMsg: '' }
    const items = job.需要升级的列表
    const message = items.length ? await this.upgrade(items) : undefined
    Object.assign(job, { 升级事件: 'none_调用结束', 需要升级的列表: [] })
    if (message) {
      this.store.isShowFirmwareUpgradePage = false
      messageSubject.next(message)
    }
    stateChanged()
  }

  /** What writes firmware is fetched with the first upgrade. */
  private async upgrade(items: FirmwareUpgradeItem[]): Promise<UserMessage> {
    const fetched = await import('./firmware-upgrade').catch(logged())
    if (!fetched) return { type: 'error', message: await loadingFailure() }
    return new fetched.FirmwareUpgrade(this.dev, this.dj, this.store).run(items)
  }
}
