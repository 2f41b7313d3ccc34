import { platformInfo } from '@/common/platform-info'
import { messageSubject } from '@/device/core/subjects'
import { isOlderVersion, versions } from '@/common/versions'
import { IotManagerController } from '@/services/iot-manager-controller'
import type { AppStore } from '@/store/app-store'

/** Version of the IoT manager that this build expects beside the web edition. */
export const expectedManagerVersion = () =>
  platformInfo.platform === 'mac' ? versions.WebIotManagerMacVersion : versions.WebIotManagerVersion

export const installedManagerVersion = async () => (await IotManagerController.getInstance().getVersion())?.baseVersion

/** Tells the user whether the local services are there and new enough, and offers what is missing. */
export async function checkWebIotManagerVersion(store: AppStore): Promise<void> {
  const installed = await installedManagerVersion()
  if (!installed) {
    store.iotPromptType = '无iot'
    // The guide is about a download, which not every edition has.
    store.showInstallIotGuide = Boolean(store.companyConfig.iotDownloadUrl)
    store.showDownloadIotPrompt = !store.showInstallIotGuide
    return
  }
  const isOld = isOlderVersion(installed, expectedManagerVersion())
  const message = isOld ? '未检测到IOT或IOT版本过低' : '当前IOT版本为最新无需升级'
  messageSubject.next({ type: 'info', message })
  if (!isOld) return
  store.iotPromptType = '版本低'
  store.showDownloadIotPrompt = true
}
