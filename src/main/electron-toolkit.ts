/*
 * Carries out on Electron what the main process asks of its toolkit. electronToolkit has to run
 * before Electron is ready, because it registers the page's scheme; whenReady then sets the
 * permission handlers and has to be done before a window or tray is created. createWindow serves
 * the scheme from the caller's files, opens a hidden window, ties its requests and events to the
 * caller's functions and returns a narrow set of calls on it. Loading and showing are left to the
 * caller.
 */
import type { BrowserWindow as Window } from 'electron'
import { join } from 'node:path'
import { logged } from '@/common/logged'
import { systemOf } from './node-platform'
import type { Toolkit, ToolkitWindow, WindowEvents, WindowSettings } from './toolkit'

/** Asked for only when this runs: whatever stands in for the toolkit has no such module. */
const { app, BrowserWindow, dialog, Menu, nativeImage, powerMonitor, protocol, screen, session, shell, Tray } =
  await import('electron')

/** What users have stored belongs to this address: it must never change. */
const SCHEME = 'driver'
const PAGE = `${SCHEME}://app/`

/** At login Windows starts the program with it, and finds the login item by it. */
const AT_LOGIN = '--at-login'
/**
 * Reading and changing the login item share this object: with other arguments Windows would look
 * for a different entry than the one that was set.
 */
const loginItem = { path: process.execPath, args: [AT_LOGIN] }

const TRAY_ICON = 18

const isMac = process.platform === 'darwin'

/** What a page may do that browsers ask their users about. The local services are on the local network. */
const permitted = ['local-network', 'local-network-access', 'loopback-network', 'clipboard-sanitized-write']

function openWindow({ size, requests, events }: WindowSettings): Window {
  const window = new BrowserWindow({
    ...size,
    center: true,
    frame: false,
    transparent: true,
    backgroundColor: '#00000000',
    resizable: false,
    fullscreenable: false,
    show: false,
    webPreferences: { preload: join(import.meta.dirname, 'preload.cjs'), sandbox: true, contextIsolation: true },
  })
  if (isMac) window.setWindowButtonVisibility(false)
  follow(window, events)
  const { webContents } = window
  for (const [channel, answer] of Object.entries(requests)) {
    // Being async, it turns an answer that throws at once into a rejection, so both registrations
    // below meet failures in one form.
    const ask = async (_: unknown, ...payload: unknown[]) => answer(...(payload as never[]))
    // A channel is registered twice: handle returns the answer to a page that invokes, while on
    // serves a page that merely sends, where a failure can just be logged. Both belong to this
    // window's contents, so a window opened later can register the same channels again.
    webContents.ipc.handle(channel, ask)
    webContents.ipc.on(channel, (...message) => void ask(...message).catch(logged()))
  }
  // The page may load itself again.
  webContents.on('will-frame-navigate', event => event.url.startsWith(PAGE) || event.preventDefault())
  // No link opens a window of the program. An https address goes to the user's browser; another
  // scheme, or text that URL.parse answers with null, leads nowhere.
  webContents.setWindowOpenHandler(({ url }) => {
    if (URL.parse(url)?.protocol === 'https:') void shell.openExternal(url)
    return { action: 'deny' }
  })
  return window
}

function follow(window: Window, events: WindowEvents): void {
  window.once('ready-to-show', events.ready)
  window.on('resize', events.resized)
  // Closing is held back each time, so that the page can be asked first. The window really goes
  // through destroy, which raises closed but not close.
  window.on('close', event => {
    event.preventDefault()
    events.closing()
  })
  window.on('closed', events.closed)
  window.webContents.on('render-process-gone', events.crashed)
}

const asToolkitWindow = (window: Window): ToolkitWindow => ({
  load: () => window.loadURL(PAGE),
  send: (event, payload) => window.webContents.send(event, payload),
  isVisible: () => window.isVisible(),
  isMinimized: () => window.isMinimized(),
  isMaximized: () => window.isMaximized(),
  show: () => window.show(),
  hide: () => window.hide(),
  focus: () => window.focus(),
  minimize: () => window.minimize(),
  restore: () => window.restore(),
  maximize() {
    // macOS maximises only what can be resized.
    if (isMac) window.setResizable(true)
    window.maximize()
    if (isMac) window.setResizable(false)
  },
  unmaximize: () => window.unmaximize(),
  getBounds: () => window.getBounds(),
  setBounds: bounds => window.setBounds(bounds),
  center: () => window.center(),
  repaint: () => window.webContents.invalidate(),
  setZoom: factor => window.webContents.setZoomFactor(factor),
  destroy: () => window.destroy(),
})

/** The desktop toolkit as the main process sees it. What to do with it is decided elsewhere. */
export function electronToolkit(): Toolkit {
  // Electron accepts this only before it is ready. A standard scheme gives the page an origin, to
  // which storage such as localStorage is bound.
  const privileges = { standard: true, secure: true, supportFetchAPI: true, codeCache: true }
  protocol.registerSchemesAsPrivileged([{ scheme: SCHEME, privileges }])

  const quit = () => {
    // A second start quits before Electron is ready, when there is no session to use yet.
    // Otherwise stored data is written out first, because app.exit closes the windows without the
    // close event and without before-quit.
    if (app.isReady()) session.defaultSession.flushStorageData()
    app.exit()
  }

  return {
    system: systemOf(process.platform),
    isPackaged: app.isPackaged,
    name: app.name,
    appFolder: app.getAppPath(),
    userFolder: app.getPath('userData'),
    executable: app.getPath('exe'),

    get isStartedAtLogin() {
      return process.argv.includes(AT_LOGIN) || app.getLoginItemSettings().wasOpenedAtLogin
    },
    // A getter, because Electron knows the locale only once it is ready, and this object is built
    // earlier.
    get locale() {
      return app.getLocale()
    },

    requestSingleInstanceLock: () => app.requestSingleInstanceLock(),
    appendSwitch: name => app.commandLine.appendSwitch(name),

    async whenReady() {
      await app.whenReady()
      // Electron puts two questions, one when a page requests a permission and one when it checks
      // for it; the same list has to answer both.
      session.defaultSession.setPermissionRequestHandler((_, permission, answer) =>
        answer(permitted.includes(permission)),
      )
      session.defaultSession.setPermissionCheckHandler((_, permission) => permitted.includes(permission))
    },

    on: (event, listener) =>
      event === 'resume' ? void powerMonitor.on('resume', listener) : void app.on(event as 'activate', listener),

    quit,
    relaunch() {
      // The login argument is dropped, or the new program would take itself for one started at
      // login and stay hidden. relaunch merely arranges the new start, so quit has to follow.
      app.relaunch({ args: process.argv.slice(1).filter(argument => argument !== AT_LOGIN) })
      quit()
    },

    primaryDisplay: () => screen.getPrimaryDisplay(),
    displayOf: area => screen.getDisplayMatching(area),

    createWindow(settings, files) {
      if (!protocol.isProtocolHandled(SCHEME)) protocol.handle(SCHEME, ({ url }) => files(new URL(url).pathname))
      return asToolkitWindow(openWindow(settings))
    },

    removeMenu: () => Menu.setApplicationMenu(null),

    createTray(icon, onClick) {
      const image = nativeImage.createFromPath(icon).resize({ width: TRAY_ICON, height: TRAY_ICON })
      const tray = new Tray(image)
      tray.on('click', onClick)
      return {
        setToolTip: text => tray.setToolTip(text),
        setMenu: entries =>
          tray.setContextMenu(
            Menu.buildFromTemplate(
              entries.map(entry => (entry ? { label: entry.label, click: entry.choose } : { type: 'separator' })),
            ),
          ),
      }
    },

    showMessage: async ({ buttons, ...box }) => {
      // Escape or closing the box answers with the last button, Enter with the first: of two
      // buttons that is 1 and 0.
      const cancelId = buttons.length - 1
      return (await dialog.showMessageBox({ ...box, buttons, defaultId: 0, cancelId, noLink: true })).response
    },

    openExternal: address => shell.openExternal(address),
    openPath: path => shell.openPath(path),

    opensAtLogin: () => app.getLoginItemSettings(loginItem).openAtLogin,
    setOpensAtLogin: openAtLogin => app.setLoginItemSettings({ openAtLogin, ...loginItem }),
  }
}
