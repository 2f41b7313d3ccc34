import { desktopBridge } from '@/common/desktop-bridge'
import type { AppStore } from '@/store/app-store'
import { holdsUnsavedWork, isUnsaved, isUpgrading } from '@/store/unsaved'

/** A light effect that is being made or saved ends with the page. */
const isAtEffect = ({ state_aiLightEffect: { status, isSaving } }: AppStore) => status === 'loading' || isSaving

const isAtWork = (store: AppStore) => isUnsaved(store) || isAtEffect(store) || holdsUnsavedWork(store)

/**
 * A browser asks its user before it closes a page that still sends firmware or edits to a device, works at a light
 * effect, or holds work that was not saved. A desktop window could not ask, and would stay open: only firmware is worth
 * that.
 */
export function guardPage(store: AppStore): void {
  window.addEventListener('beforeunload', event => {
    if (isUpgrading(store) || (!desktopBridge && isAtWork(store))) event.preventDefault()
  })
}
