/** What the page asks of the desktop main process, by channel: what it sends, and what comes back. */
export interface DesktopRequests {
  'get-system-locale': () => string
  /** Takes "auto" too; answers the language that the main process then uses. */
  'set-main-language-code': (code: string) => string
  /** The installation's APPVersion.json. */
  'read-versions': () => Record<string, string>
  /** Leaves the marker file that says that the user, or the first start, has settled the language. */
  'mark-language-chosen': () => void
  /** Bytes of all file systems together. */
  'file-system-sizes': () => { total: number; available: number }
  'window-hide': () => void
  'window-maximize': () => void
  'window-unmaximize': () => void
  'exit-application': () => void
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
  /** "exit": the tray's exit entry was chosen. "system-resume": the computer woke up. */
  on(event: 'exit' | 'system-resume', listener: () => void): void
}

/** The page's only way to the desktop main process; absent in a browser. */
export const desktopBridge = (globalThis as { desktopBridge?: DesktopBridge }).desktopBridge
