/*
 * Drives a real Chromium page through Playwright so that it behaves like a window of the desktop
 * toolkit. load() connects the page once, which ties its bridge to the request handlers and its
 * events to the settings, and then navigates. The window methods mostly assign fields such as the
 * state or the bounds, and place() pushes the outcome to the browser over a DevTools session. A
 * crash only marks the page; the next load() replaces it.
 */
import type { CDPSession, Page } from 'playwright-core'
import { logged } from '@/common/logged'
import type { Display, Rectangle, Size, ToolkitWindow, WindowSettings } from '@/main/toolkit'

/** Runs in the page before its own scripts, and does what the desktop's preload script does. */
function makeBridge(): void {
  const listeners: Record<string, ((payload: unknown) => void)[]> = {}
  const page = globalThis as unknown as Record<string, unknown>
  // connect() has to expose this function before it adds this script, because the bridge takes
  // hold of it here. The function runs inside the page, so it can use only its own variables and
  // the page's globals.
  const ask = page.askMainProcess as (...message: unknown[]) => Promise<unknown>
  page.desktopBridge = {
    invoke: ask,
    send: (...message: unknown[]) => void ask(...message),
    on: (event: string, listener: (payload: unknown) => void) => void (listeners[event] ??= []).push(listener),
  }
  page.tellPage = (event: string, payload: unknown) => {
    for (const listener of listeners[event] ?? []) listener(payload)
  }
}

/** What a place in the browser's window is called there. */
interface BrowserWindow {
  session: CDPSession
  windowId: number
  /** What the browser's own title bar takes. */
  bars: Size
}

/** A browser's window without its bars. It knows no hidden state: a hidden window is a minimised one. */
export class ChromiumWindow implements ToolkitWindow {
  /**
   * Any placing before show() therefore minimises the window.
   */
  private isHidden = true
  private isCrashed = false
  private state: 'normal' | 'minimized' | 'maximized' = 'normal'
  private zoom = 1
  private browser?: BrowserWindow

  constructor(
    private page: Page,
    private readonly address: string,
    private readonly settings: WindowSettings,
    private readonly display: Display,
    private bounds: Rectangle,
  ) {}

  async load(): Promise<void> {
    if (this.isCrashed) await this.replacePage()
    // Read before connecting, so that ready() follows the first navigation only, not a reload or a
    // replaced page.
    const isFirst = !this.browser
    this.browser ??= await this.connect()
    await this.page.goto(this.address)
    if (isFirst) this.settings.events.ready()
  }

  /** One that has crashed can't be driven any more. */
  private async replacePage(): Promise<void> {
    const crashed = this.page
    // Otherwise closing the crashed page below would be reported as the user closing the window.
    crashed.off('close', this.settings.events.closed)
    this.page = await crashed.context().newPage()
    this.isCrashed = false
    // The exposed function, the init script and the listeners belong to one page, so a new page
    // needs them again.
    this.browser = await this.connect()
    await this.place()
    await crashed.close()
  }

  send(event: string, payload?: unknown): void {
    // evaluate() passes a single argument to the page, so the event and its payload travel as one
    // array.
    const tell = ([event, payload]: unknown[]) =>
      (globalThis as unknown as { tellPage(...message: unknown[]): void }).tellPage(event, payload)
    this.page.evaluate(tell, [event, payload]).catch(logged())
  }

  isVisible = () => !this.isHidden
  isMinimized = () => this.state === 'minimized'
  isMaximized = () => this.state === 'maximized'
  /**
   * The normal bounds stay untouched while maximised, so restore() finds them again.
   */
  getBounds = () => (this.isMaximized() ? this.display.workArea : this.bounds)

  show = () => this.change(() => (this.isHidden = false))
  hide = () => this.change(() => (this.isHidden = true))
  minimize = () => this.change(() => (this.state = 'minimized'))
  restore = () => this.change(() => (this.state = 'normal'))
  maximize = () => this.change(() => (this.state = 'maximized'))
  unmaximize = this.restore
  setBounds = (bounds: Rectangle) => this.change(() => (this.bounds = bounds))
  focus = () => void this.page.bringToFront().catch(logged())
  center(): void {}
  repaint(): void {}
  destroy = () => void this.page.close().catch(logged())

  setZoom(factor: number): void {
    this.zoom = factor
    this.place().catch(logged())
  }

  private change(assign: () => void): void {
    // Only a new width counts as a resize: maximising from 800 to a work area of 1920 reports one,
    // while moving the window does not.
    const { width } = this.getBounds()
    assign()
    if (this.getBounds().width !== width) this.settings.events.resized()
    this.place().catch(logged())
  }

  private async connect(): Promise<BrowserWindow> {
    const { requests, events } = this.settings
    await this.page.exposeFunction('askMainProcess', (channel: string, ...payload: never[]) => {
      // Looking at own properties only keeps names such as "toString" from reaching inherited
      // functions. The error rejects the page's promise.
      if (!Object.hasOwn(requests, channel)) throw new Error(`There is no channel "${channel}"`)
      return requests[channel](...payload)
    })
    // Init scripts act on later navigations, so load() must connect before it calls goto().
    await this.page.addInitScript(makeBridge)
    this.page.on('close', events.closed)
    this.page.on('crash', () => {
      this.isCrashed = true
      events.crashed()
    })
    const session = await this.page.context().newCDPSession(this.page)
    const { windowId } = await session.send('Browser.getWindowForTarget')
    const bars = await this.page.evaluate(() => ({ width: outerWidth - innerWidth, height: outerHeight - innerHeight }))
    return { session, windowId, bars }
  }

  private async place(): Promise<void> {
    // Before the first load there is nothing to place; the fields keep the values for a later
    // call.
    if (!this.browser) return
    const { session, windowId, bars } = this.browser
    const { x: left, y: top, width, height } = this.getBounds()
    const isShown = !this.isHidden && !this.isMinimized()
    // A window changes its state or its size, but not both at once.
    const bounds = { windowState: isShown ? ('normal' as const) : ('minimized' as const) }
    await session.send('Browser.setWindowBounds', { windowId, bounds })
    if (!isShown) return
    // Normal bounds describe the page alone, while a work area must hold the bars too. With bars
    // of 16 by 85, bounds of 800 by 600 give an outer window of 816 by 685, but a maximised 1920
    // by 1040 leaves a view of 1904 by 955.
    const view = this.isMaximized() ? { width: width - bars.width, height: height - bars.height } : { width, height }
    const outer = { left, top, width: view.width + bars.width, height: view.height + bars.height }
    await session.send('Browser.setWindowBounds', { windowId, bounds: outer })
    // Zoom lays the page out smaller and scales it back up: at 1.25, a view 1000 wide becomes 800
    // CSS pixels wide, drawn at 1.25.
    await session.send('Emulation.setDeviceMetricsOverride', {
      width: Math.round(view.width / this.zoom),
      height: Math.round(view.height / this.zoom),
      deviceScaleFactor: 0,
      mobile: false,
      scale: this.zoom,
    })
  }
}
