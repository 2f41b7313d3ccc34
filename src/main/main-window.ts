import { join } from 'node:path'
import { logged } from '@/common/logged'
import { sleep } from '@/common/waiting'
import { showDialog } from './dialogs'
import { pageFiles } from './page-files'
import type { PageRequests, Toolkit, ToolkitWindow } from './toolkit'
import { designSize, passingBounds, restoredBounds, windowSizeOn, zoomFor } from './window-place'

/** A page that dies more often in this time is given up. */
const CRASH_TIME = 60_000
const MOST_CRASHES = 3
const CRASH_DELAY = 500

interface Settings {
  toolkit: Toolkit
  /** Somebody wants to close the window by means of the system. */
  onClosing(): void
}

/** The application's only window. */
export class MainWindow {
  /** What the page may ask. There is no window before. */
  requests?: PageRequests
  private window?: ToolkitWindow
  private loads = 0
  private crashes: number[] = []

  constructor(private readonly settings: Settings) {}

  get isOpen(): boolean {
    return this.window !== undefined
  }

  /** A hidden one waits in the tray. */
  open({ hidden = false } = {}): void {
    const { toolkit, onClosing } = this.settings
    if (!this.requests) return
    const window = toolkit.createWindow(
      {
        size: windowSizeOn(toolkit.primaryDisplay()),
        requests: this.requests,
        events: {
          ready: () => {
            this.fitPage()
            if (!hidden) window.show()
          },
          resized: () => this.fitPage(),
          closing: onClosing,
          closed: () => void (this.window = undefined),
          crashed: () => void this.revive().catch(logged()),
        },
      },
      pageFiles(join(toolkit.appFolder, 'dist')),
    )
    this.window = window
    void this.load()
  }

  /** Also brings back one that was closed or minimised, or whose page never became ready. */
  show(): void {
    const { window } = this
    if (!window) return this.open()
    if (window.isMinimized()) window.restore()
    window.show()
    window.focus()
  }

  hide(): void {
    if (this.window?.isVisible()) this.window.hide()
  }

  maximize(): void {
    if (!this.window?.isMaximized()) this.window?.maximize()
  }

  /** Back to its own size, on the display that it is on. */
  async unmaximize(): Promise<void> {
    const { window } = this
    if (!window) return
    try {
      await this.restoreSize(window)
    } catch (error) {
      console.error('Window unmaximize failed:', error)
      await shakeFree(window).catch(again => console.error('Fallback method also failed:', again))
    }
  }

  send(event: string, payload?: unknown): void {
    this.window?.send(event, payload)
  }

  close(): void {
    this.window?.destroy()
    this.window = undefined
  }

  private async restoreSize(window: ToolkitWindow): Promise<void> {
    const { toolkit } = this.settings
    const display = toolkit.displayOf(window.getBounds())
    if (window.isMaximized()) {
      window.unmaximize()
      await sleep(50)
    }
    window.setBounds(passingBounds(display))
    await sleep(50)
    window.setBounds(restoredBounds(toolkit.primaryDisplay(), display))
    if (!window.isVisible()) window.show()
    window.repaint()
  }

  private fitPage(): void {
    this.window?.setZoom(zoomFor(this.window.getBounds()))
  }

  private async load(): Promise<void> {
    const load = ++this.loads
    try {
      await this.window?.load()
      this.fitPage()
    } catch (error) {
      // A page whose process died on the way is loaded again, which its toolkit tells only after the failure.
      await sleep(CRASH_DELAY)
      // A window that was closed meanwhile needs no page.
      if (!this.window || load !== this.loads) return
      console.error('The page could not be loaded:', error)
      await showDialog(this.settings.toolkit, 'pageMissing', 'error')
      this.settings.toolkit.quit()
    }
  }

  private async revive(): Promise<void> {
    const now = Date.now()
    this.crashes = [...this.crashes.filter(at => now - at < CRASH_TIME), now]
    if (this.crashes.length <= MOST_CRASHES) return this.load()
    const { toolkit } = this.settings
    if (await showDialog(toolkit, 'pageCrashes', 'error')) toolkit.relaunch()
    else toolkit.quit()
  }
}

/** For a window that refuses its size. */
async function shakeFree(window: ToolkitWindow): Promise<void> {
  window.minimize()
  await sleep(100)
  window.restore()
  await sleep(100)
  window.setBounds({ ...window.getBounds(), ...designSize })
  window.center()
}
