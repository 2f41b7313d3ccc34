/*
 * Provides the fixture that runs the desktop program as a process of its own, with its window in
 * Chromium. Before a test begins, it builds the program's folder and starts the simulated services
 * and cloud. The test then calls `start`, which launches the shell and returns the page in its
 * window, reached through the debugging port. `choose` and `end` refer to the process started
 * last, so they make sense only after that.
 */
import { chromium, type Page } from '@playwright/test'
import { type ChildProcess, spawn } from 'node:child_process'
import { generateKeyPairSync } from 'node:crypto'
import { once } from 'node:events'
import { join } from 'node:path'
import { text } from 'node:stream/consumers'
import { makeProgramFolder } from '@/packager/program-folder'
import { type ChromiumSettings, chromiumOrigin, STARTS_AGAIN } from '@/simulator/chromium/chromium-toolkit'
import { cloudServer } from '@/simulator/cloud/cloud-server'
import { serve } from '@/simulator/services/local-server'
import { offerNext } from '@/simulator/cloud/next-release'
import { cloudAt } from '@/simulator/stand-ins'
import { versionServer } from '@/simulator/cloud/version-server'
import { tellSurroundings } from '@/simulator/web-files'
import { findBrowser } from '@/simulator/chromium/find-browser.js'
import { memoryFlash } from '@/simulator/devices/firmware'
import { rulesFor } from '@/simulator/services/port-rules'
import { expect, freePort, test as base } from './fixtures'

export interface Program {
  appFolder: string
  /** Starts it, or shows the one that runs, as a user would. Answers the page in its window. */
  start(): Promise<Page>
  /** Chooses an entry of the tray, or the button of a message: 1 is the first. */
  choose(number: number): void
  /** Answers whether it wants to start again. */
  end: Promise<boolean>
}

interface Options {
  display: { width: number; height: number }
  /** The newer version that it finds isn't the maker's. */
  forgesUpdates: boolean
}

/**
 * Tries again as a whole until it succeeds: at first the port may not answer, the window may have
 * no page, or the page may still be at another address. Each of these throws and leads to the next
 * attempt.
 */
async function connect(port: number): Promise<Page> {
  let page: Page | undefined
  await expect(async () => {
    const browser = await chromium.connectOverCDP(`http://127.0.0.1:${port}`)
    page = browser.contexts()[0].pages()[0]
    expect(page.url()).toContain('driver')
  }).toPass()
  return page!
}

/** The desktop program in a window of Chromium, beside a keyboard that the test holds. */
export const test = base.extend<Options & { program: Program }>({
  link: 'services',
  display: [{ width: 1920, height: 1080 }, { option: true }],

  forgesUpdates: [false, { option: true }],

  program: async ({ edition, display, services, servicePorts, forgesUpdates }, provide, testInfo) => {
    await services.start()
    const standIns = cloudAt(servicePorts.cloud)
    // Lie in the test's own output folder, so tests share neither program files nor user data.
    const [appFolder, userFolder] = ['program', 'user'].map(name => testInfo.outputPath(name))
    // `web-Full` gives `Full`, while plain `web` gives undefined.
    const name = edition.split('-').at(1)
    makeProgramFolder(appFolder, { edition: name })
    // Needs the folder made above, as it writes into its `dist`.
    tellSurroundings(join(appFolder, 'dist'), { standIns })
    // Offers the next release to the program. With `forgesUpdates`, a freshly made key is spread
    // in last and takes the place of any signing key before it, so the signature can't be the
    // maker's. Otherwise that spread adds nothing.
    const cloud = await serve(
      servicePorts.cloud,
      cloudServer(versionServer(), {
        storage: memoryFlash(),
        isOwnOrigin: origin => origin === chromiumOrigin,
        tell: () => {},
        ...offerNext(appFolder, name),
        ...(forgesUpdates && { signingKey: generateKeyPairSync('ed25519').privateKey }),
      }),
    )
    let running: ChildProcess | undefined
    const program: Program = {
      appFolder,
      end: Promise.resolve(false),
      async start() {
        // A new port for each start, so a process that is just ending can't be in the way.
        const debuggingPort = await freePort()
        const settings: ChromiumSettings = {
          appFolder,
          userFolder,
          screen: display,
          hostRules: rulesFor(servicePorts),
          debuggingPort,
        }
        const env = { ...process.env, CHROMIUM: findBrowser(), STAND_INS: JSON.stringify(standIns) }
        const shell = spawn('node', ['dist/programs/chromium-shell.js', JSON.stringify(settings)], { env })
        running = shell
        // Collected from the beginning, though printed only if the program fails.
        const errors = text(shell.stderr)
        // Output that nobody reads would fill the pipe and could bring the program to a halt.
        shell.stdout.resume()
        // Replaced at each start, so a test has to read `end` after `start`. Leaving with
        // `STARTS_AGAIN` is a wish and not a failure: it answers true and prints nothing.
        program.end = once(shell, 'exit').then(async ([code]) => {
          if (code !== 0 && code !== STARTS_AGAIN) console.error(await errors)
          return code === STARTS_AGAIN
        })
        return connect(debuggingPort)
      },
      // The shell takes its choices as lines on its input: 2 is sent as `2` and a line break.
      choose: number => void running!.stdin!.write(`${number}\n`),
    }
    await provide(program)
    // A test that never started the program has nothing to stop here.
    running?.kill()
    cloud.close()
  },
})

export { expect }
