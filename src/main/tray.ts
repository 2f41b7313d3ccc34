import { join } from 'node:path'
import { companyFolder } from './company-config'
import type { MenuEntry, Toolkit, Tray } from './toolkit'

interface TrayActions {
  show(): void
  hide(): void
  exit(): void
}

export interface ApplicationTray {
  setLabels(labels: string[]): void
  setToolTip(text: string): void
}

/** The icon by which a hidden window is found again. The page names it once it knows the user's language. */
export function createTray(toolkit: Toolkit, { show, hide, exit }: TrayActions): ApplicationTray {
  const tray: Tray = toolkit.createTray(join(toolkit.appFolder, companyFolder, 'APP.png'), show)
  const setLabels = (labels: string[]) => {
    const [first, second, last]: MenuEntry[] = [show, hide, exit].map((choose, i) => ({ label: labels[i], choose }))
    tray.setMenu([first, second, undefined, last])
  }
  setLabels(['显示', '隐藏', '退出'])
  return { setLabels, setToolTip: text => tray.setToolTip(text) }
}
