/*
 * Measures the built application from several sides and prints one line for each figure. The web
 * build is served locally, first for repeated starts, then for the keyboard, mouse and drawing
 * pages, which share one browser. That browser and the server are closed before the menu, music,
 * device and desktop measurements follow. Everything is awaited in turn, so that no measurement
 * competes with another for the processor.
 */
import { chromium } from 'playwright-core'
import { findBrowser } from '@/simulator/chromium/find-browser.js'
import { serve } from '@/simulator/services/local-server'
import { webFiles } from '@/simulator/web-files'
import { measureDesktop } from './desktop'
import { measureDevice } from './device'
import { measureBoard } from './drawing-board'
import { measureKeyboardPages } from './keyboard-pages'
import { measureMenu } from './menu'
import { measureMouseTest } from './mouse-test'
import { measureMusic } from './music'
import { measureStart } from './start'
import { type Figures, middle } from './watched-page'

/** The start varies most from run to run. */
const STARTS = 5

const line = (name: string, figure: number, note = '') =>
  console.log(`${name.padEnd(48)}${figure.toFixed(2).padStart(10)}${note}`)

/** Each figure is told as soon as it is there: all take some minutes. */
function tell(figures: Figures): void {
  for (const [name, figure] of Object.entries(figures)) line(name, figure)
}

/**
 * Port 0 lets the system choose a free one, which server.port then tells.
 */
const server = await serve(0, webFiles('dist/web'))
const address = `http://127.0.0.1:${server.port}`
const starts: Figures[] = []
for (let run = 1; run <= STARTS; run++) {
  starts.push(await measureStart(address))
  line(`Start ${run} of ${STARTS}: usable after (ms)`, starts.at(-1)!['Usable after (ms)'])
}
// The names come from the first start, so every start has to report the same ones.
for (const name of Object.keys(starts[0])) line(name, middle(starts.map(figures => figures[name])))

const browser = await chromium.launch({ executablePath: findBrowser() })
for await (const figures of measureKeyboardPages(browser, address)) tell(figures)
tell(await measureMouseTest(browser, address))
tell(await measureBoard(browser, address))
await browser.close()
server.close()

for await (const figures of measureMenu()) tell(figures)
tell(await measureMusic())
for (const [name, { milliseconds, least }] of Object.entries(await measureDevice()))
  line(name, milliseconds, least ? `  of which the device asks for ${least}` : '')
tell(await measureDesktop())
// Ends the process even if something still holds it open, such as the surroundings that
// measureDesktop starts and leaves running.
process.exit()
