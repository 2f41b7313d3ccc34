/*
 * Brings the main process up in a fixed order. The lock comes first, so that a second start ends
 * before it creates a window; then come the wait for the toolkit and the permission for input
 * monitoring, without which the program quits, and last the tray, the requests and the window. The
 * window reports that it is closing, and Ending decides what that means.
 */
import { logged } from '@/common/logged'
import { Ending } from './ending'
import { ensureInputMonitoringPermission } from './input-monitoring'
import type { Installation } from './iot-manager'
import type { InputMonitoring } from './mac-identity'
import { MainWindow } from './main-window'
import { nodePlatform } from './node-platform'
import { pageRequests } from './page-requests'
import type { PageRequests, Toolkit } from './toolkit'
import { type ApplicationTray, createTray } from './tray'

/** Without a tray the window still serves its user. */
function tryTray(toolkit: Toolkit, window: MainWindow, ending: Ending): ApplicationTray | undefined {
  try {
    return createTray(toolkit, {
      show: () => window.show(),
      hide: () => window.hide(),
      exit: () => ending.begin(),
    })
  } catch (error) {
    return logged()(error)
  }
}

/** The main process: it owns the window, the tray and what else belongs to the operating system. */
export async function runApplication(toolkit: Toolkit, loadModule: () => InputMonitoring): Promise<void> {
  if (!toolkit.requestSingleInstanceLock()) return toolkit.quit()
  // Chromium reads its switches as it starts, so this has to come before whenReady.
  toolkit.appendSwitch('disable-background-timer-throttling')
  const installation: Installation = {
    platform: nodePlatform(path => toolkit.openPath(path)),
    appFolder: toolkit.appFolder,
    userFolder: toolkit.userFolder,
  }
  // The callback names ending before its declaration, which works as long as the constructor
  // doesn't call it.
  const window = new MainWindow({ toolkit, onClosing: () => ending.closeWindow() })
  const ending = new Ending(toolkit, window)
  toolkit.on('second-instance', () => window.show())

  await toolkit.whenReady()
  if (!(await ensureInputMonitoringPermission(toolkit, loadModule))) return toolkit.quit()
  const tray = tryTray(toolkit, window, ending)
  // Set before the window opens, since an Electron window gets its request handlers as it is
  // created.
  window.requests = pageRequests({ toolkit, installation, window, tray, ending }) as PageRequests
  window.open({ hidden: toolkit.isStartedAtLogin })
  toolkit.on('activate', () => window.show())
  toolkit.on('resume', () => window.send('system-resume'))
  if (toolkit.isPackaged) toolkit.removeMenu()
}
