/*
 * Carries out what the program asks of its desktop toolkit with a Chromium window that Playwright
 * drives, and with the terminal for the tray's menu and messages. A local HTTP server hands the
 * page's requests to the function that `createWindow` is given, and Chromium reaches that server
 * under a fixed name. `whenReady` has to be done before the display is asked for or a window is
 * created, as it sets the browser and the display that these use. Quitting, relaunching and
 * signals all go through `end`, which closes the browser before the process exits.
 */
import { createServer, type RequestListener } from 'node:http'
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import { chromium, type BrowserContext } from 'playwright-core'
import { logged } from '@/common/logged'
import { systemOf } from '@/main/node-platform'
import type { Display, Toolkit, ToolkitEvents } from '@/main/toolkit'
import { findBrowser } from './find-browser.js'
import { ChromiumWindow } from './chromium-window'
import { DesktopTerminal } from './desktop-terminal'
import { becomeSingleInstance } from './single-instance'

/** A browser knows no other schemes than its own, but takes any name for this machine. What it stores hangs on it. */
export const chromiumOrigin = 'http://driver.localhost'

/** Tells whoever started this process to start it again. */
export const STARTS_AGAIN = 75

/**
 * The settings arrive as JSON on the command line of the process, so they may hold nothing but
 * plain data.
 */
export interface ChromiumSettings {
  appFolder: string
  userFolder: string
  /** Without a screen, and as if it had this one. */
  screen?: { width: number; height: number }
  /** Where the browser finds other ports than the usual ones. */
  hostRules?: string[]
  /** Lets a test drive the window. */
  debuggingPort?: number
}

type Files = (path: string) => Promise<Response>

/**
 * Takes a function that returns the current `files`, as these are replaced once there is a window.
 * Taken over by value, the first ones would answer 404 to everything.
 */
const serveFiles =
  (files: () => Files): RequestListener =>
  async (request, response) => {
    const answer = await files()(new URL(request.url!, chromiumOrigin).pathname)
    // Such an answer has no status that could be sent. Cutting the connection lets the page see a
    // failed request.
    if (answer.type === 'error') return response.destroy()
    response.writeHead(answer.status, Object.fromEntries(answer.headers))
    response.end(Buffer.from(await answer.arrayBuffer()))
  }

/**
 * Listens on this machine alone, at a port that the system chooses. The port may differ from start
 * to start.
 */
async function listen(files: () => Files): Promise<number> {
  const server = createServer(serveFiles(files))
  await new Promise<void>(ready => server.listen(0, '127.0.0.1', ready))
  return (server.address() as AddressInfo).port
}

/** The browser's own words fill a screen. */
const reasonIn = ({ message }: Error) =>
  message.includes('XServer') ? 'The program needs a display' : `Chromium does not start: ${message.split('\n')[0]}`

async function launch(
  { userFolder, screen, hostRules = [], debuggingPort }: ChromiumSettings,
  port: number,
): Promise<BrowserContext> {
  const executablePath = findBrowser()
  if (!executablePath) throw new Error('The program needs Chromium: install it, or name it in the setting CHROMIUM')
  const rules = [`MAP driver.localhost:80 127.0.0.1:${port}`, ...hostRules]
  const args = ['--app=about:blank', `--host-resolver-rules=${rules.join()}`]
  if (debuggingPort) args.push(`--remote-debugging-port=${debuggingPort}`)
  if (screen) args.push(`--screen-info={${screen.width}x${screen.height}}`)
  const headless = screen !== undefined
  const folder = join(userFolder, 'browser')
  // Playwright would otherwise act on these signals itself and get in the way of `end`.
  const signals = { handleSIGINT: false, handleSIGTERM: false, handleSIGHUP: false }
  // Without a viewport of its own, the page follows the size of the window.
  const options = { executablePath, headless, viewport: null, args, ...signals }
  return chromium.launchPersistentContext(folder, options).catch(error => {
    throw new Error(reasonIn(error))
  })
}

const displayOf = (context: BrowserContext): Promise<Display> =>
  context.pages()[0].evaluate(() => {
    const { width, height, availWidth, availHeight } = screen
    return { bounds: { x: 0, y: 0, width, height }, workArea: { x: 0, y: 0, width: availWidth, height: availHeight } }
  })

/** A bare Chromium window in the place of the desktop toolkit, whose runtime isn't there on every machine. */
export async function chromiumToolkit(settings: ChromiumSettings): Promise<Toolkit> {
  // Holds one listener for each event; a later one takes the place of the earlier.
  const listeners: { [E in keyof ToolkitEvents]?: ToolkitEvents[E] } = {}
  const terminal = new DesktopTerminal()
  // The listener is looked up when a second instance starts, because the program registers it
  // after this call.
  const isFirst = await becomeSingleInstance(settings.userFolder, () => listeners['second-instance']?.())
  let files: Files = async () => new Response(null, { status: 404 })
  let context: BrowserContext | undefined
  let display: Display
  let opensAtLogin = false

  let isEnding = false
  async function end(code: number): Promise<void> {
    // The last window that closes would end the program, too.
    if (isEnding) return
    isEnding = true
    // A browser that is ended otherwise forgets what the page has stored last.
    await context?.close().catch(logged())
    process.exit(code)
  }
  // Several signals do no harm, as `end` acts on the first one alone.
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => void end(0))

  return {
    system: systemOf(process.platform),
    isPackaged: false,
    name: 'Driver',
    appFolder: settings.appFolder,
    userFolder: settings.userFolder,
    executable: process.execPath,
    isStartedAtLogin: false,
    locale: Intl.DateTimeFormat().resolvedOptions().locale,

    requestSingleInstanceLock: () => isFirst,
    appendSwitch() {},
    async whenReady() {
      // The server comes first, since its port is part of the browser's arguments.
      context = await launch(settings, await listen(() => files))
      display = await displayOf(context)
    },
    on: (event, listener) => void (listeners[event] = listener),
    quit: () => void end(0),
    relaunch: () => void end(STARTS_AGAIN),

    primaryDisplay: () => display,
    displayOf: () => display,
    createWindow(window, answer) {
      files = answer
      const { size, events } = window
      // The window is the only one, so once it is closed, all are. The program hears of its window
      // first, then of the last one.
      const closed = () => {
        events.closed()
        listeners['window-all-closed']?.()
      }
      // Centred on the whole screen: a window of 1000 x 700 on 1920 x 1080 gets x = 460 and y =
      // 190. Odd differences give halves, which are rounded.
      const middle = { x: (display.bounds.width - size.width) / 2, y: (display.bounds.height - size.height) / 2 }
      const bounds = { x: Math.round(middle.x), y: Math.round(middle.y), ...size }
      const own = { ...window, events: { ...events, closed } }
      return new ChromiumWindow(context!.pages()[0], chromiumOrigin, own, display, bounds)
    },
    removeMenu() {},
    createTray: () => ({
      setToolTip() {},
      setMenu: entries => terminal.showMenu(entries.filter(entry => entry !== undefined)),
    }),
    showMessage: box => terminal.showMessage(box),
    openExternal: async address => console.log(`The system's browser would open ${address}`),
    async openPath(path) {
      console.log(`The system would open ${path}`)
      return ''
    },
    // Kept in memory alone, so it is off again at the next start.
    opensAtLogin: () => opensAtLogin,
    setOpensAtLogin: on => void (opensAtLogin = on),
  }
}
