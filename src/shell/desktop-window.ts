import type { DesktopBridge } from '@/device/core/desktop-bridge'
import { getLocalStorage } from '@/device/core/storage'
import { tell, visibilitySubject } from '@/device/core/subjects'
import type { AppStore } from '@/store/app-store'
import { isUnsaved, isUpgrading, untilSaved } from '@/store/unsaved'

/** Names the tray icon and follows what the main process reports. */
export function startDesktop(bridge: DesktopBridge, store: AppStore): void {
  bridge.send('setToolTip', `${store.companyConfig.displayName ?? 'Keyboard'} Driver`)
  bridge.on('exit', () => void leave(bridge, store))
  // A window that is out of sight looks for its devices when it is shown.
  bridge.on('system-resume', () => document.hidden || visibilitySubject.next(true))
}

/** Ends the application once its devices have taken what the user has set. It stays while one takes firmware. */
export async function leave(
  bridge: DesktopBridge,
  store: AppStore,
  how: 'exit-application' | 'relaunch-application' = 'exit-application',
): Promise<void> {
  if (isUpgrading(store)) {
    tell('error', '正在写入固件，请等待完成后再退出')
    return bridge.invoke('stay-open')
  }
  // Out of sight wireless devices count as asleep, and would take nothing.
  if (document.hidden && isUnsaved(store)) visibilitySubject.next(true)
  await untilSaved(store)
  await bridge.invoke(how)
}

/** A window can fill the screen without counting as maximised; a difference of two pixels is none. */
const fillsScreen = () =>
  Math.abs(window.outerWidth - screen.availWidth) <= 2 && Math.abs(window.outerHeight - screen.availHeight) <= 2

export const toggleMaximize = (bridge: DesktopBridge) =>
  bridge.invoke(fillsScreen() ? 'window-unmaximize' : 'window-maximize')

/** Closing the window ends the application, unless the user wants it to stay in the tray. */
export const closeWindow = (bridge: DesktopBridge, store: AppStore) =>
  getLocalStorage('isAutoHide') ? bridge.invoke('window-hide') : leave(bridge, store)
