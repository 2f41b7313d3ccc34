import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { chromium } from 'playwright-core'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'chrome.exe']

/** Chromium as the setting CHROMIUM names it, from PATH, or as the test tool downloaded it; nothing when there is none. */
export function findBrowser() {
  const folders = (process.env.PATH ?? '').split(delimiter)
  const installed = names.flatMap(name => folders.map(folder => join(folder, name)))
  return [process.env.CHROMIUM, ...installed, chromium.executablePath()].find(path => path && existsSync(path))
}
