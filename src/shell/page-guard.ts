import { desktopBridge } from '@/common/desktop-bridge'
import type { AppStore } from '@/store/app-store'
import { finishTyping, holdsUnsavedWork, isUnsaved, isUpgrading } from '@/store/unsaved'

/**
 * A browser asks its user before it closes a page that still sends firmware or edits to a device, or holds work that was
 * not saved. A desktop window could not ask, and would stay open: only firmware is worth that. There `wantToLeave` asks.
 */
export function guardPage(store: AppStore): void {
  window.addEventListener('beforeunload', event => {
    finishTyping()
    if (isUpgrading(store) || (!desktopBridge && (isUnsaved(store) || holdsUnsavedWork(store)))) event.preventDefault()
  })
}
