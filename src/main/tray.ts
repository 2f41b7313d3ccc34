/*
 * Puts an icon with a menu for showing, hiding and leaving into the system's tray, and returns
 * functions that change its labels and tooltip later. The labels are first set from the edition's
 * language; each later call builds the whole menu anew.
 */
import edition from '@edition/CONFIG.json' with { type: 'json' }
import { join } from 'node:path'
import { type LanguageCode, languageNameToCode } from '@/languages/language-codes'
import { trayLabels } from '@/languages/tray-labels'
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

const { currentLanguage = '英语' }: { currentLanguage?: string } = edition

/** The icon by which a hidden window is found again. It speaks the edition's language until the page knows the user's. */
export function createTray(toolkit: Toolkit, { show, hide, exit }: TrayActions): ApplicationTray {
  const tray: Tray = toolkit.createTray(join(toolkit.appFolder, companyFolder, 'APP.png'), show)
  const setLabels = (labels: string[]) => {
    // Labels are matched by position: show, hide, exit. The missing third entry of the menu draws
    // a line before the last.
    const [first, second, last]: MenuEntry[] = [show, hide, exit].map((choose, i) => ({ label: labels[i], choose }))
    tray.setMenu([first, second, undefined, last])
  }
  setLabels(trayLabels[languageNameToCode(currentLanguage) as LanguageCode])
  return { setLabels, setToolTip: text => tray.setToolTip(text) }
}
