/*
 * Measures how quickly the web pages and the desktop program respond with simulated devices, and
 * prints a line for each figure. The built pages are served locally and opened in a new browser
 * for each run. Scripts put into the page note times on `window`, which the measurements read, or
 * they meter the main thread around an action. Apart from the mouse test and the drawing board,
 * the measurements of a run share one page, so each starts from what the one before left there. Of
 * repeated runs the median is printed.
 */
import { chromium, type Page } from 'playwright-core'
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import { makeProgramFolder } from '@/packager/program-folder'
import { measureDevice } from '../../tests/device-times'
import { findBrowser } from '../../tests/find-browser.js'
import { measureMusic } from './bench-music'
import { measurePages } from './bench-pages'
import { chromiumOrigin, type ChromiumSettings } from './chromium/chromium-toolkit'
import { noFlash } from './devices/firmware'
import { simulatedDevices } from './devices/simulated-devices'
import { serve } from './services/local-server'
import { startSurroundings } from './surroundings'
import { mainThreadMeter, type Meter } from './main-thread-meter'
import { webFiles } from './web-files'

/**
 * An odd number, so that `middle` finds a true median: of five values the third.
 */
const runs = 5
/**
 * Milliseconds over which a steady load is metered. The shares in per cent are parts of it.
 */
const idleTime = 3000
const PAINTED_FRAMES = 60
/** The keyboard's first full read goes on after the page is usable. */
const readTime = 6000
const keys = '[data-key]'
/**
 * Each start of the desktop program takes this same port, so one must have ended before the next
 * begins.
 */
const debuggingPort = 9333

/**
 * The names are also the labels that are printed, and the medians are looked up by the names of
 * the first run, so each run has to give the same ones.
 */
type Figures = Record<string, number>

declare global {
  interface Window {
    /**
     * Milliseconds on the page's own clock, which starts with the navigation, so the value is
     * itself the time it took.
     */
    drawnAt?: number
    /** When a changed key first showed its function. */
    readAt?: number
    /** How long after each press the frame was done that shows it. */
    presses: number[]
    clickedAt: number
  }
}

const CAPS_LOCK = 3
const typesA = [0, 0, 4, 0]

/** What a keyboard keeps on which Caps Lock types "A". */
function usedKeyboard(): string {
  const { state } = simulatedDevices.keyboard(noFlash)
  // A key takes four numbers, so key 3 has those from index 12 to 15. As many are removed as are
  // put in, which leaves the other keys where they were.
  state.layers[0][0].splice(4 * CAPS_LOCK, typesA.length, ...typesA)
  return JSON.stringify({ ...state, isReset: false })
}

/** Runs in the page before its own scripts. */
function watchPage(keys: string): void {
  // The simulated device notes its reports only if this list exists.
  window.benchWrites = []
  window.presses = []
  let asDrawn: string | undefined
  // Looks once a frame until both times are known. The first is noted when a key has a width, that
  // is, when it is laid out and not merely in the document. What Caps Lock shows at that moment is
  // kept, and the second time is noted when it shows something else. This is why the keyboard has
  // to come with a changed key: one that kept its usual function would never look different.
  const look = () => {
    const remapped = document.querySelector('[data-key=CapsLock]')
    if (!window.drawnAt && document.querySelector(keys)?.getBoundingClientRect().width) {
      window.drawnAt = performance.now()
      asDrawn = remapped?.innerHTML
    }
    if (window.drawnAt && remapped?.innerHTML !== asDrawn) window.readAt = performance.now()
    else requestAnimationFrame(look)
  }
  requestAnimationFrame(look)
  const note = ({ timeStamp: at }: Event) => {
    const { port1, port2 } = new MessageChannel()
    port1.onmessage = () => window.presses.push(performance.now() - at)
    // The message arrives when the frame with the press's effect is done.
    requestAnimationFrame(() => port2.postMessage(0))
  }
  // Listens in the capture phase, so that the press is noted before the page's own handlers work
  // on it, and even if one of them stops the event.
  addEventListener('pointerdown', note, true)
  addEventListener('click', ({ timeStamp }) => (window.clickedAt = timeStamp), true)
}

/**
 * The value at a share of the way through the sorted list: of 100 values, 0.95 takes the one at
 * index 95. Of an even number it takes the upper of the two in the middle, so 30 of 10, 20, 30 and
 * 40. The list given is left as it was; it must not be empty, and the share must be below 1.
 */
const middle = (values: number[], share = 0.5) => values.toSorted((a, b) => a - b)[Math.floor(values.length * share)]

/**
 * The callback of an animation frame runs before the page is painted. The timeout set in it lets
 * that frame's work go first, so that it counts for the action that caused it.
 */
const nextFrame = (page: Page) =>
  page.evaluate(() => new Promise<void>(done => requestAnimationFrame(() => setTimeout(done))))

const viewport = { width: 1600, height: 900 }

async function measure(address: string): Promise<Figures> {
  const browser = await chromium.launch({ executablePath: findBrowser() })
  try {
    const page = await browser.newPage({ viewport })
    const scripts: Promise<number>[] = []
    // Has to listen before the page is opened, or the first scripts would be missed. The sizes are
    // compressed here, so they don't depend on how the server sends the files.
    page.on('response', response => {
      if (response.request().resourceType() === 'script')
        scripts.push(response.body().then(body => gzipSync(body).length))
    })
    // Init scripts run ahead of the page's own, so the device's memory is there when the page
    // first asks the keyboard.
    await page.addInitScript(memory => void (window.deviceMemory = memory), usedKeyboard())
    await page.addInitScript({ path: 'dist/simulator/browser-hid.js' })
    await page.addInitScript(watchPage, keys)
    await page.goto(address)
    const usable = await (await page.waitForFunction(() => window.drawnAt)).jsonValue()
    const read = await (await page.waitForFunction(() => window.readAt)).jsonValue()
    await page.waitForTimeout(readTime)
    // Taken before anything is clicked, so scripts that are loaded later for other pages don't
    // count.
    const scriptSize = (await Promise.all(scripts)).reduce((sum, size) => sum + size, 0)
    const mainThread = await mainThreadMeter(page)
    const idle = await mainThread(() => page.waitForTimeout(idleTime))
    // The entries are evaluated from top to bottom, and each waits for the one before. Changing
    // their order changes the page on which a measurement starts. The mouse test and the drawing
    // board get pages of their own.
    return {
      'JavaScript at start, gzip (KB)': scriptSize / 1024,
      'Usable after (ms)': usable!,
      'Keys show their functions after (ms)': read!,
      'Main thread while nothing moves (%)': (idle / idleTime) * 100,
      ...(await measureKeys(page, mainThread)),
      'Key edit to its first report (ms)': await measureEdits(page),
      'Other profile to its first report (ms)': await measureProfiles(page),
      'Main thread for a DKS key selected (ms)': await measureStrokes(page, mainThread),
      'Main thread during a travel test (%)': await measureTravelTest(page, mainThread),
      'Main thread for a recorded key (ms)': await measureRecording(page, mainThread),
      'Main thread for a painted key (ms)': await measurePainting(page, mainThread),
      'Main thread during a mouse test (%)': await measureMouseTest(await browser.newPage({ viewport }), address),
      ...(await measureBoard(await browser.newPage({ viewport }), address)),
    }
  } finally {
    // Also closes the browser when a step fails or runs out of time.
    await browser.close()
  }
}

/** The main thread's time for an action on one key, from all keys. */
async function timeForKey(page: Page, mainThread: Meter, act: (x: number, y: number) => Promise<void>) {
  // The places are looked up once, ahead of the metering, so that this work isn't counted. The
  // keys must therefore stay where they are while `act` goes through them.
  const places = await middlesOf(page, keys)
  const spent = await mainThread(async () => {
    for (const [x, y] of places) {
      await act(x, y)
      // Waits within the metered time, so that the painting after each action is part of the
      // figure.
      await nextFrame(page)
    }
  })
  return spent / places.length
}

async function measureKeys(page: Page, mainThread: Meter): Promise<Figures> {
  const hovered = await timeForKey(page, mainThread, (x, y) => page.mouse.move(x, y))
  const selected = await timeForKey(page, mainThread, (x, y) => page.mouse.click(x, y))
  // Moving the pointer presses nothing, so these are the clicks of the line before, one for each
  // key.
  const shown = await page.evaluate(() => window.presses)
  return {
    'Main thread for a hovered key (ms)': hovered,
    'Main thread for a selected key (ms)': selected,
    'Click to frame, median (ms)': middle(shown),
    'Click to frame, 95 % (ms)': middle(shown, 0.95),
  }
}

/** Every selected key shows what its stroke does. */
async function measureStrokes(page: Page, mainThread: Meter): Promise<number> {
  await page.getByRole('tab', { name: 'Advanced keys' }).click()
  await page.getByRole('tab', { name: 'DKS' }).waitFor()
  await page.waitForTimeout(500)
  return timeForKey(page, mainThread, (x, y) => page.mouse.click(x, y))
}

/** An animation is in the editor, as long as most that users make. */
async function measurePainting(page: Page, mainThread: Meter): Promise<number> {
  await page.getByRole('button', { name: 'Lights' }).click()
  await page.getByRole('tab', { name: 'Paint' }).click()
  const add = page.getByRole('button', { name: 'Add frame' })
  // The frames are added before the meter runs; only the clicks on the keys are metered.
  for (let i = 0; i < PAINTED_FRAMES; i++) await add.click()
  await page.waitForTimeout(500)
  return timeForKey(page, mainThread, (x, y) => page.mouse.click(x, y))
}

const middlesOf = (page: Page, selector: string) =>
  page.locator(selector).evaluateAll(elements =>
    elements.map(element => {
      // Relative to the viewport, as the mouse of Playwright takes them. A key at x = 10 that is
      // 40 wide gives 30.
      const { x, y, width, height } = element.getBoundingClientRect()
      return [x + width / 2, y + height / 2]
    }),
  )

/** Commands from here on only ask the keyboard for something. */
const FIRST_READ = 0x80

/** From the click on a button to the first report that sets something. Earlier clicks have reports of their own. */
async function timeToReport(page: Page, text: string): Promise<number> {
  // Forgets the reports of earlier steps, so the search below goes through those that come from
  // now on.
  await page.evaluate(() => (window.benchWrites = []))
  await page.getByText(text, { exact: true }).click()
  const delay = await page.waitForFunction(firstRead => {
    // A report's time and a click's time stamp are on the same clock of the page, so they can be
    // compared and subtracted. While no report fits, the function gives nothing and is asked
    // again. The limit is handed in because the function runs in the page, where this module's
    // constants don't exist.
    const report = window.benchWrites!.find(({ t, bytes }) => t >= window.clickedAt && bytes[0] < firstRead)
    return report && report.t - window.clickedAt
  }, FIRST_READ)
  // The other reports of this edit must not count as the next one's.
  await page.waitForTimeout(500)
  return (await delay.jsonValue())!
}

async function measureEdits(page: Page): Promise<number> {
  const delays: number[] = []
  // Ten keys are enough for a median, and each edit takes more than half a second because of the
  // wait after its report.
  for (const [x, y] of (await middlesOf(page, keys)).slice(0, 10)) {
    await page.mouse.click(x, y)
    await page.getByRole('button', { name: 'A', exact: true }).click()
    // The clicks on the key and on "A" have set `clickedAt` as well; the click on "Apply"
    // overwrites it, so the time counts from there.
    delays.push(await timeToReport(page, 'Apply'))
  }
  return middle(delays)
}

async function measureProfiles(page: Page): Promise<number> {
  const delays: number[] = []
  // Each number differs from the one before, so no step asks for the profile that the last step
  // has chosen.
  for (const profile of [2, 3, 4, 1]) {
    // The keyboard is still asked for the layers of the last one.
    await page.waitForTimeout(readTime / 3)
    // Opens the choice by the name that is shown now, whichever profile it is. The pause after it
    // keeps reports of this click out of the measurement.
    await page.getByText(/^Profile \d$/).click()
    await page.waitForTimeout(500)
    delays.push(await timeToReport(page, `Profile ${profile}`))
  }
  return middle(delays)
}

/** The keyboard reports a hundred times a second how deep its key is. */
async function measureTravelTest(page: Page, mainThread: Meter): Promise<number> {
  for (const name of ['Magnetic switches', 'Test']) await page.getByRole('tab', { name }).click()
  await page.getByRole('switch', { name: 'Travel test' }).click()
  // Metering starts when the meter has left zero, which shows that the reports are arriving.
  await page.waitForFunction(() => document.querySelector('[role=meter]:not([aria-valuenow="0"])'))
  return ((await mainThread(() => page.waitForTimeout(idleTime))) / idleTime) * 100
}

/** The last keys that a macro takes, each pressed and released, with all before them in view. */
async function measureRecording(page: Page, mainThread: Meter): Promise<number> {
  // The first 50 keys just fill the macro. The time of the other 10 is metered and divided by 10.
  const [earlier, measured] = [50, 10]
  const type = async (count: number) => {
    for (let i = 0; i < count; i++) {
      await page.keyboard.press('a')
      await nextFrame(page)
    }
  }
  await page.getByRole('button', { name: 'Macros', exact: true }).click()
  await page.getByRole('button', { name: 'Record', exact: true }).click()
  await type(earlier)
  return (await mainThread(() => type(measured))) / measured
}

const MOVES_PER_SECOND = 1000

/** A fast mouse goes round in circles while its rate is measured. */
async function measureMouseTest(page: Page, address: string): Promise<number> {
  await page.goto(`${address}/#/mouse-testing`)
  const mainThread = await mainThreadMeter(page)
  await page.getByRole('button', { name: 'Start', exact: true }).click()
  // Moves are sent by the browser's own protocol without waiting for an answer, as waiting for
  // each would limit the rate.
  const session = await page.context().newCDPSession(page)
  const begun = performance.now()
  let moves = 0
  const move = () => {
    // Catches up with the clock instead of trusting the timer: if it fires 5 ms late, about five
    // more moves are sent at once, and the rate holds on average.
    for (; moves < ((performance.now() - begun) * MOVES_PER_SECOND) / 1000; moves++) {
      // A circle of radius 200 around (400, 400). One turn takes about 628 moves, so there are
      // some 1.6 turns a second.
      const [x, y] = [Math.cos, Math.sin].map(turn => 400 + 200 * turn(moves / 100))
      void session.send('Input.dispatchMouseEvent', { type: 'mouseMoved', x, y })
    }
  }
  const timer = setInterval(move, 1)
  const spent = await mainThread(() => page.waitForTimeout(idleTime))
  clearInterval(timer)
  return (spent / idleTime) * 100
}

const STROKE_STEPS = 40
const SCREEN_FRAMES = 20

/** Draws with the largest brush for a screen of 220 x 128 pixels, and goes through the frames of an animation. */
async function measureBoard(page: Page, address: string): Promise<Figures> {
  // Asks for another device than the usual keyboard, so it has to be set before the page's scripts
  // run.
  await page.addInitScript(() => void (window.deviceInPage = 'keyboard-screen'))
  await page.addInitScript({ path: 'dist/simulator/browser-hid.js' })
  await page.goto(address)
  await page.getByRole('button', { name: 'Screen', exact: true }).click()
  const board = page.getByRole('img', { name: 'Draw' })
  await board.waitFor()
  await page.waitForTimeout(readTime)
  const mainThread = await mainThreadMeter(page)
  await page.getByRole('button', { name: 'Pen', exact: true }).click()
  await page.getByRole('button', { name: '5 × 5' }).click()
  const { x, y, width, height } = (await board.boundingBox())!
  // Steps are angles in radians, so each goes about 57 degrees on and draws a long line. The
  // ellipse reaches from 0.1 to 0.9 of the board's width and height, so the stroke never leaves
  // it.
  const moveTo = (step: number) =>
    page.mouse.move(x + width * (0.5 + 0.4 * Math.cos(step)), y + height * (0.5 + 0.4 * Math.sin(step)))
  await moveTo(0)
  await page.mouse.down()
  const painting = await mainThread(async () => {
    for (let step = 1; step <= STROKE_STEPS; step++) {
      await moveTo(step)
      await nextFrame(page)
    }
  })
  await page.mouse.up()
  // Counts from 1 because the frame that was drawn on is the first; 19 are added. Each is a copy
  // of the one before, so none is empty.
  for (let frame = 1; frame < SCREEN_FRAMES; frame++) {
    await page.getByRole('button', { name: 'Add frame' }).click()
    await page.getByRole('button', { name: 'Copy previous' }).click()
  }
  const frames = await page.getByRole('group', { name: 'frames' }).getByRole('button').all()
  const showing = await mainThread(async () => {
    for (const frame of frames) {
      await frame.click()
      await nextFrame(page)
    }
  })
  return {
    'Main thread for a step of a stroke (ms)': painting / STROKE_STEPS,
    'Main thread for another frame (ms)': showing / frames.length,
  }
}

/** From the start of the desktop program's main process until its page is usable, beside the local services. */
async function measureDesktop(): Promise<number> {
  // The program, its user data and the state of the local services go into a new folder, so
  // nothing from an earlier call plays a part.
  const folder = mkdtempSync(join(tmpdir(), 'bench-'))
  const [appFolder, userFolder, state] = ['program', 'user', 'state'].map(name => join(folder, name))
  makeProgramFolder(appFolder)
  await startSurroundings({ real: false, state }, [chromiumOrigin])
  const times: number[] = []
  for (let run = 0; run < runs; run++) {
    const screen = { width: 1920, height: 1080 }
    // Each run has a user folder of its own and so starts without stored data. Giving a screen
    // lets Chromium run without a window.
    const settings: ChromiumSettings = { appFolder, userFolder: `${userFolder}-${run}`, screen, debuggingPort }
    const started = performance.now()
    const program = spawn(process.execPath, ['dist/programs/chromium-shell.js', JSON.stringify(settings)])
    const page = await pageAt(debuggingPort)
    await page.locator(keys).first().waitFor()
    times.push(performance.now() - started)
    // The signal makes the program close its browser before it exits. Waiting for the exit frees
    // the debugging port for the next run.
    program.kill()
    await once(program, 'exit')
  }
  return middle(times)
}

async function pageAt(port: number): Promise<Page> {
  try {
    const browser = await chromium.connectOverCDP(`http://127.0.0.1:${port}`)
    return browser.contexts()[0].pages()[0]
  } catch {
    // Until the browser has opened its port, connecting fails, so it is tried again until it
    // succeeds.
    return pageAt(port)
  }
}

/**
 * Port 0 lets the system choose a free one, which is then read from the server.
 */
const server = await serve(0, webFiles('dist/web'))
const figures: Figures[] = []
for (let run = 0; run < runs; run++) figures.push(await measure(`http://127.0.0.1:${server.port}`))
server.close()
const show = (name: string, figure: number, note = '') =>
  console.log(`${name.padEnd(40)}${figure.toFixed(2).padStart(10)}${note}`)
for (const name of Object.keys(figures[0])) show(name, middle(figures.map(figure => figure[name])))
for (const [name, figure] of Object.entries(await measurePages())) show(name, figure)
for (const [name, figure] of Object.entries(await measureMusic())) show(name, figure)
for (const [name, { milliseconds, least }] of Object.entries(await measureDevice())) {
  show(name, milliseconds, `  of which the device asks for ${least}`)
}
show('Desktop program usable after (ms)', await measureDesktop())
// The local services started for the desktop program are not stopped one by one; this ends the
// process whatever is still open.
process.exit()
