import type { DesktopBridge } from '@/device/core/desktop-bridge'
import { getLocalStorage } from '@/device/core/storage'
import { visibilitySubject } from '@/device/core/subjects'

const RESUME_RELOAD_MILLISECONDS = 1500

/** Names the tray icon and follows what the main process reports. */
export function startDesktop(bridge: DesktopBridge, displayName = 'Keyboard'): void {
  bridge.send('setToolTip', `${displayName} Driver`)
  bridge.on('exit', () => bridge.invoke('exit-application'))
  bridge.on('system-resume', () => {
    visibilitySubject.next(true)
    setTimeout(() => location.reload(), RESUME_RELOAD_MILLISECONDS)
  })
}

/** A window can fill the screen without counting as maximised; a difference of two pixels is none. */
const fillsScreen = () =>
  Math.abs(window.outerWidth - screen.availWidth) <= 2 && Math.abs(window.outerHeight - screen.availHeight) <= 2

export const toggleMaximize = (bridge: DesktopBridge) =>
  bridge.invoke(fillsScreen() ? 'window-unmaximize' : 'window-maximize')

/** Closing the window ends the application, unless the user wants it to stay in the tray. */
export const closeWindow = (bridge: DesktopBridge) =>
  bridge.invoke(getLocalStorage('isAutoHide') ? 'window-hide' : 'exit-application')
