/*
 * Stands in for the desktop in tests, without Electron or a real window. Tests set fields of
 * MemoryToolkit to say what the desktop is like, and the code under test calls methods that read
 * those fields or note what was asked. A MemoryWindow made by createWindow reports back through
 * the events in its settings, and shares the toolkit's load count, failure and set of windows.
 * Tests raise events of the desktop itself with emit, which reaches the listeners given to on.
 */
import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, vi } from 'vitest'
import type {
  Display,
  MenuEntry,
  MessageBox,
  PageRequests,
  Rectangle,
  Toolkit,
  ToolkitEvents,
  ToolkitWindow,
  WindowSettings,
} from './toolkit'

/**
 * The bar takes height from the work area alone: displayAt(0, 1920, 1080, 40) has bounds 1080 high
 * and a work area of 1040.
 */
export const displayAt = (x: number, width: number, height: number, bar = 0): Display => ({
  bounds: { x, y: 0, width, height },
  workArea: { x, y: 0, width, height: height - bar },
})

/** Tests set the time themselves, and what the main process logs stays out of their output. */
export function runInFakeTime(): void {
  beforeEach(() => {
    vi.useFakeTimers()
    for (const method of ['error', 'log'] as const) vi.spyOn(console, method).mockImplementation(() => {})
  })
  afterEach(() => {
    vi.useRealTimers()
    vi.restoreAllMocks()
  })
}

/** A window that is only its state. */
export class MemoryWindow implements ToolkitWindow {
  state: 'normal' | 'minimized' | 'maximized' = 'normal'
  isShown = false
  zoom = 1
  readonly told: unknown[][] = []
  failure?: Error

  constructor(
    readonly settings: WindowSettings,
    private readonly toolkit: MemoryToolkit,
    public bounds: Rectangle,
  ) {}

  get requests(): PageRequests {
    return this.settings.requests
  }

  async load(): Promise<void> {
    // Thrown before the count goes up, so loads holds only those that succeeded.
    if (this.toolkit.pageFailure) throw this.toolkit.pageFailure
    this.toolkit.loads++
    // Ready is told before the promise of load settles. With becomesReady off, the load succeeds
    // but the window never hears of it.
    if (this.toolkit.becomesReady) this.settings.events.ready()
  }

  send = (...message: unknown[]) => void this.told.push(message)
  isVisible = () => this.isShown
  isMinimized = () => this.state === 'minimized'
  isMaximized = () => this.state === 'maximized'
  show = () => void (this.isShown = true)
  hide = () => void (this.isShown = false)
  focus() {}
  minimize = () => void (this.state = 'minimized')
  restore = () => void (this.state = 'normal')
  maximize = () => void (this.state = 'maximized')
  unmaximize = () => void (this.state = 'normal')
  getBounds = () => this.bounds
  setBounds(bounds: Rectangle) {
    // Stored before the event, because a listener such as MainWindow's fitPage reads the new
    // bounds through getBounds.
    this.bounds = bounds
    this.settings.events.resized()
  }
  center() {}
  repaint() {}
  setZoom = (factor: number) => void (this.zoom = factor)
  destroy() {
    // Taken out of the set first, so that the size check below sees whether this was the last
    // window.
    this.toolkit.windows.delete(this)
    this.settings.events.closed()
    if (!this.toolkit.windows.size) this.toolkit.emit('window-all-closed')
  }
}

/** A desktop in memory: tests set what it is like, and read what was done to it. */
export class MemoryToolkit implements Toolkit {
  system: Toolkit['system'] = 'windows'
  isPackaged = false
  name = 'driver'
  /**
   * Both folders really exist on the disk, new for each toolkit.
   */
  appFolder = mkdtempSync(join(tmpdir(), 'program-'))
  userFolder = mkdtempSync(join(tmpdir(), 'user-'))
  executable = '/opt/driver'
  isStartedAtLogin = false
  locale = 'en-US'
  displays = [displayAt(0, 1920, 1080)]
  isFirst = true
  becomesReady = true
  pageFailure?: Error

  loads = 0
  ended?: 'quit' | 'relaunch'
  readonly windows = new Set<MemoryWindow>()
  readonly opened: string[] = []
  readonly boxes: MessageBox[] = []
  /** Which buttons the user chooses, one after another; then always the last. */
  answers: number[] = []
  menu: (MenuEntry | undefined)[] = []
  toolTip = ''
  private atLogin = false
  /**
   * Holds one listener for each event; a second call of on replaces the first.
   */
  private readonly listeners: { [E in keyof ToolkitEvents]?: ToolkitEvents[E] } = {}

  get window(): MemoryWindow {
    return [...this.windows][0]
  }

  emit = (event: keyof ToolkitEvents) => this.listeners[event]?.()

  requestSingleInstanceLock = () => this.isFirst
  appendSwitch() {}
  async whenReady() {}
  on = <E extends keyof ToolkitEvents>(event: E, listener: ToolkitEvents[E]) => void (this.listeners[event] = listener)
  quit = () => void (this.ended = 'quit')
  relaunch = () => void (this.ended = 'relaunch')
  primaryDisplay = () => this.displays[0]
  /**
   * Needs displays sorted from left to right, and looks at x alone. With displays at 0 and 1920,
   * an x of 1900 finds the first and 2000 the second.
   */
  displayOf = ({ x }: Rectangle) => this.displays.findLast(({ bounds }) => bounds.x <= x)!
  createWindow(settings: WindowSettings) {
    const window = new MemoryWindow(settings, this, { x: 0, y: 0, ...settings.size })
    this.windows.add(window)
    return window
  }
  removeMenu() {}
  createTray = () => ({
    setToolTip: (text: string) => void (this.toolTip = text),
    setMenu: (entries: (MenuEntry | undefined)[]) => void (this.menu = entries),
  })
  async showMessage(box: MessageBox) {
    this.boxes.push(box)
    // An answer of 0 counts, since only an empty list falls through to the last button, which is 1
    // for a box with two.
    return this.answers.shift() ?? box.buttons.length - 1
  }
  openExternal = async (address: string) => void this.opened.push(address)
  async openPath(path: string) {
    this.opened.push(path)
    return ''
  }
  opensAtLogin = () => this.atLogin
  setOpensAtLogin = (on: boolean) => void (this.atLogin = on)
}
