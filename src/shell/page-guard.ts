import { desktopBridge } from '@/device/core/desktop-bridge'
import type { DJ } from '@/device/core/device-state-model'
import type { AppStore } from '@/store/app-store'
import { isUnsaved } from '@/store/unsaved'

const takesFirmware = ({ 设备升级 }: DJ) => 设备升级.升级查找设备中

/**
 * A browser asks its user before it closes a page that still sends firmware or edits to a device. A desktop window
 * could not ask, and would stay open: only firmware is worth that.
 */
export function guardPage(store: AppStore): void {
  window.addEventListener('beforeunload', event => {
    const isUpgrading = Object.values(store.deviceDic).some(takesFirmware)
    if (isUpgrading || (!desktopBridge && isUnsaved(store))) event.preventDefault()
  })
}
