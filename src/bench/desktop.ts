/*
 * Times a cold start of the desktop program. It builds a program folder in a fresh temporary
 * place, starts the local services, spawns the shell and attaches to its browser through the
 * debugging port, until the first key is on the page.
 */
import { chromium, type Page } from 'playwright-core'
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { makeProgramFolder } from '@/packager/program-folder'
import { chromiumOrigin, type ChromiumSettings } from '@/simulator/chromium/chromium-toolkit'
import { startSurroundings } from '@/simulator/surroundings'
import { type Figures, keys } from './watched-page'

const DEBUGGING_PORT = 9333

/** From the start of the desktop program's main process until its page is usable, beside the local services. */
export async function measureDesktop(): Promise<Figures> {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'))
  const [appFolder, userFolder, state] = ['program', 'user', 'state'].map(name => join(folder, name))
  makeProgramFolder(appFolder)
  // The services must run before the clock starts, or their own start would count.
  await startSurroundings({ real: false, state }, [chromiumOrigin])
  const screen = { width: 1920, height: 1080 }
  const settings: ChromiumSettings = { appFolder, userFolder, screen, debuggingPort: DEBUGGING_PORT }
  const started = performance.now()
  const program = spawn(process.execPath, ['dist/programs/chromium-shell.js', JSON.stringify(settings)])
  const page = await pageAt(DEBUGGING_PORT)
  await page.locator(keys).first().waitFor()
  // Taken before the program is killed, so that its shutdown stays out of the figure.
  const usable = performance.now() - started
  program.kill()
  await once(program, 'exit')
  return { 'Desktop program usable after (ms)': usable }
}

/**
 * Tries again until the browser listens: a refused connection throws, and so does reading the
 * pages of a browser that has no context yet. Each failed attempt leads straight to the next.
 */
async function pageAt(port: number): Promise<Page> {
  try {
    const browser = await chromium.connectOverCDP(`http://127.0.0.1:${port}`)
    return browser.contexts()[0].pages()[0]
  } catch {
    return pageAt(port)
  }
}
