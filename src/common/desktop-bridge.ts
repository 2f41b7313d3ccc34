/** Helper programs that a page starts itself; the local services start the others. */
export type HelperProgram = 'rhythm_service' | 'screen_capture_service'

export interface ServicesStart {
  started: boolean
  /** Somebody else's program on a port that the local services need. */
  obstacle?: { port: number; program: string }
}

/** Where the newer version is, and that of the driver support when there is one. */
export interface SoftwareUpdate {
  address: string
  iot?: { address: string; version: string }
}

/** "installed": the newer version is in place, and the application has to start again. Else why the old one stays. */
export type UpdateOutcome =
  | 'installed'
  | 'no-key'
  | 'unreachable'
  | 'forged'
  | 'other-edition'
  | 'older'
  | 'damaged'
  | 'no-space'
  | 'read-only'
  | 'in-use'

/** A request to the account server. Browsers keep cookies from pages, so the main process asks for the page. */
export interface AccountQuestion {
  path: string
  body: object
  /** The session's cookie as it was stored on an earlier start. */
  session?: string
}

export interface AccountAnswer {
  status: number
  text: string
}

/** What the page asks of the desktop main process, by channel: what it sends, and what comes back. */
export interface DesktopRequests {
  'get-system-locale': () => string
  /** Takes "auto" too; answers the language that the main process then uses. */
  'set-main-language-code': (code: string) => string
  'get-main-language-code': () => string
  /** The installation's APPVersion.json. */
  'read-versions': () => Record<string, string>
  /** Leaves the marker file that says that the user, or the first start, has settled the language. */
  'mark-language-chosen': () => void
  /** Bytes of all file systems together. */
  'file-system-sizes': () => { total: number; available: number }
  /** Puts the local services in place and launches them. They answer a moment later. */
  'start-services': (options: { isReconnect: boolean; shippedVersion: string }) => ServicesStart
  'start-helper': (program: HelperProgram) => boolean
  /** Year, month, day, hour, minute and second, with commas between; nothing when the system doesn't tell. */
  'local-time': () => string | undefined
  /** False in an edition without a key for them. */
  'takes-updates': () => boolean
  'upgrade-software': (update: SoftwareUpdate) => UpdateOutcome
  /** Where the program is installed. */
  'application-path': () => string
  'account-request': (question: AccountQuestion) => AccountAnswer
  getOpenAtLogin: () => boolean
  setOpenAtLogin: (on: boolean) => void
  'window-hide': () => void
  'window-maximize': () => void
  'window-unmaximize': () => void
  /** Ends at once: the page has seen to its edits. */
  'exit-application': () => void
  /** Ends at once and starts again. */
  'relaunch-application': () => void
  /** Answers "exit" while there is work that must not be cut off: the window is shown instead. */
  'stay-open': () => void
}

/** What the page tells the main process without waiting for an answer. */
export interface DesktopNotices {
  setToolTip: string
  /** The labels of the tray's menu: show, hide, exit. */
  international: [string, string, string]
}

export interface DesktopBridge {
  invoke<C extends keyof DesktopRequests>(
    channel: C,
    ...payload: Parameters<DesktopRequests[C]>
  ): Promise<ReturnType<DesktopRequests[C]>>
  send<C extends keyof DesktopNotices>(channel: C, payload: DesktopNotices[C]): void
  /** "exit": the user wants to end the application by the tray or by means of the system. "system-resume": the computer woke up. */
  on(event: 'exit' | 'system-resume', listener: () => void): void
  /** How far the update is, from 0 to 1. */
  on(event: 'upgrade-progress', listener: (share: number) => void): void
}

/** The page's only way to the desktop main process; absent in a browser. */
export const desktopBridge = (globalThis as { desktopBridge?: DesktopBridge }).desktopBridge
