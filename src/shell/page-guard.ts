import type { AppStore } from '@/store/app-store'

const hasEditsToWrite = (store: AppStore) =>
  Object.values(store.deviceDic).some(({ isOnline, edits }) => isOnline && edits.holdsChanges)

/** A browser asks its user before it closes a page whose last edits are still on their way to the device. */
export function guardPage(store: AppStore): void {
  window.addEventListener('beforeunload', event => {
    if (hasEditsToWrite(store)) event.preventDefault()
  })
}
