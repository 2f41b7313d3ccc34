import type { DesktopBridge } from '@/common/desktop-bridge'
import { programName } from '@/common/program-name'
import { getLocalStorage } from '@/common/storage'
import { visibilitySubject } from '@/device/core/subjects'
import type { AppStore } from '@/store/app-store'
import { wantToLeave } from '@/store/leaving'

/** Names the tray icon and follows what the main process reports. */
export function startDesktop(bridge: DesktopBridge, store: AppStore): void {
  bridge.send('setToolTip', programName(store.companyConfig))
  bridge.on('exit', () => void wantToLeave(bridge, store))
  // A window that is out of sight looks for its devices when it is shown.
  bridge.on('system-resume', () => document.hidden || visibilitySubject.next(true))
}

/** A window can fill the screen without counting as maximised; a difference of two pixels is none. */
const fillsScreen = () =>
  Math.abs(window.outerWidth - screen.availWidth) <= 2 && Math.abs(window.outerHeight - screen.availHeight) <= 2

export const toggleMaximize = (bridge: DesktopBridge) =>
  bridge.invoke(fillsScreen() ? 'window-unmaximize' : 'window-maximize')

/** Closing the window ends the application, unless the user wants it to stay in the tray. */
export const closeWindow = (bridge: DesktopBridge, store: AppStore) =>
  getLocalStorage('isAutoHide') ? bridge.invoke('window-hide') : wantToLeave(bridge, store)
