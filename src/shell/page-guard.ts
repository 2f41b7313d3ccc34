import { desktopBridge } from '@/device/core/desktop-bridge'
import type { AppStore } from '@/store/app-store'
import { isUnsaved, isUpgrading } from '@/store/unsaved'

/**
 * A browser asks its user before it closes a page that still sends firmware or edits to a device. A desktop window
 * could not ask, and would stay open: only firmware is worth that.
 */
export function guardPage(store: AppStore): void {
  window.addEventListener('beforeunload', event => {
    if (isUpgrading(store) || (!desktopBridge && isUnsaved(store))) event.preventDefault()
  })
}
