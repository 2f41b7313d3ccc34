export interface Size {
  width: number
  height: number
}

export interface Rectangle extends Size {
  x: number
  y: number
}

export interface Display {
  bounds: Rectangle
  /** Without the system's own bars. */
  workArea: Rectangle
}

export interface MessageBox {
  type: 'error' | 'warning'
  title: string
  message: string
  detail?: string
  /** The first is the default, and with two the second stands for closing the box. */
  buttons: string[]
}

export interface MenuEntry {
  label: string
  choose(): void
}

export interface Tray {
  setToolTip(text: string): void
  /** A line is drawn where an entry is missing. */
  setMenu(entries: (MenuEntry | undefined)[]): void
}

/** What a page may ask of the main process, by the name of the channel. Its payload can be anything. */
export type PageRequests = Record<string, (...payload: never[]) => unknown>

/** What a window tells. */
export interface WindowEvents {
  /** The first drawing of the page is there. */
  ready(): void
  /** The window has another size. */
  resized(): void
  /** Somebody wants the window closed by means of the system. It closes only when it is destroyed. */
  closing(): void
  closed(): void
  /** The page's process has died. */
  crashed(): void
}

export interface WindowSettings {
  size: Size
  requests: PageRequests
  events: WindowEvents
}

/** Frameless, of a fixed size, and hidden at first. */
export interface ToolkitWindow {
  /** Shows the application's page, and fails when it can't be loaded. */
  load(): Promise<void>
  send(event: string, payload?: unknown): void
  isVisible(): boolean
  isMinimized(): boolean
  isMaximized(): boolean
  show(): void
  hide(): void
  focus(): void
  minimize(): void
  restore(): void
  maximize(): void
  unmaximize(): void
  getBounds(): Rectangle
  setBounds(bounds: Rectangle): void
  center(): void
  repaint(): void
  /** How large the page is drawn: a smaller factor lets it see more. */
  setZoom(factor: number): void
  destroy(): void
}

export interface ToolkitEvents {
  /** The user has started the application again while it runs. */
  'second-instance': () => void
  /** The user has chosen the application, as in the dock of macOS. */
  activate: () => void
  /** The system or its user wants the application to end. Its windows are asked to close next. */
  'before-quit': () => void
  'window-all-closed': () => void
  /** The computer has woken up. */
  resume: () => void
}

/** All that the main process knows of the desktop. It stands for the desktop toolkit, for which tests have others. */
export interface Toolkit {
  readonly system: 'mac' | 'windows' | 'other'
  /** Installed, as opposed to started from a folder. */
  readonly isPackaged: boolean
  readonly name: string
  /** Where the program's files are. */
  readonly appFolder: string
  /** Where this user's files are. */
  readonly userFolder: string
  /** The program that runs. */
  readonly executable: string
  /** The system has started the application, at login. */
  readonly isStartedAtLogin: boolean
  readonly locale: string

  /** False when the application runs already; that instance is told. */
  requestSingleInstanceLock(): boolean
  appendSwitch(name: string): void
  whenReady(): Promise<void>
  on<E extends keyof ToolkitEvents>(event: E, listener: ToolkitEvents[E]): void
  /** Ends the application without asking anybody. */
  quit(): void
  /** Ends it too, and starts it anew. */
  relaunch(): void

  primaryDisplay(): Display
  /** The display that shows most of an area. */
  displayOf(area: Rectangle): Display

  /** `files` answers what the page loads, by its path. */
  createWindow(settings: WindowSettings, files: (path: string) => Promise<Response>): ToolkitWindow
  removeMenu(): void
  createTray(icon: string, onClick: () => void): Tray
  /** Answers which button was chosen. */
  showMessage(box: MessageBox): Promise<number>
  openExternal(address: string): Promise<void>
  /** Answers what went wrong, or an empty text. */
  openPath(path: string): Promise<string>

  opensAtLogin(): boolean
  setOpensAtLogin(on: boolean): void
}

declare global {
  /** Left by whatever stands in for the desktop toolkit's runtime. */
  var toolkitStandIn: Toolkit | undefined
}
