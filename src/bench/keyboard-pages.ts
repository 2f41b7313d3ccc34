import type { Browser, Page } from 'playwright-core'
import { mainThreadMeter, type Meter } from './main-thread-meter'
import { type Figures, IDLE_TIME, keys, middle, nextFrame, openWatched, READ_TIME, viewport } from './watched-page'

const PAINTED_FRAMES = 60

/** What people do with a keyboard, one after another on one page. Answers each figure as it is there. */
export async function* measureKeyboardPages(browser: Browser, address: string): AsyncGenerator<Figures> {
  const page = await browser.newPage({ viewport })
  await openWatched(page, address)
  await page.locator(keys).first().waitFor()
  await page.waitForTimeout(READ_TIME)
  const mainThread = await mainThreadMeter(page)
  yield measureKeys(page, mainThread)
  yield { 'Key edit to its first report (ms)': await measureEdits(page) }
  yield { 'Other profile to its first report (ms)': await measureProfiles(page) }
  yield { 'Main thread for a DKS key selected (ms)': await measureStrokes(page, mainThread) }
  yield { 'Main thread during a travel test (%)': await measureTravelTest(page, mainThread) }
  yield { 'Main thread for a recorded key (ms)': await measureRecording(page, mainThread) }
  yield { 'Main thread for a painted key (ms)': await measurePainting(page, mainThread) }
}

/** The main thread's time for an action on one key, from all keys. */
async function timeForKey(page: Page, mainThread: Meter, act: (x: number, y: number) => Promise<void>) {
  const places = await middlesOf(page, keys)
  const spent = await mainThread(async () => {
    for (const [x, y] of places) {
      await act(x, y)
      await nextFrame(page)
    }
  })
  return spent / places.length
}

async function measureKeys(page: Page, mainThread: Meter): Promise<Figures> {
  const hovered = await timeForKey(page, mainThread, (x, y) => page.mouse.move(x, y))
  const selected = await timeForKey(page, mainThread, (x, y) => page.mouse.click(x, y))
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
  for (let i = 0; i < PAINTED_FRAMES; i++) await add.click()
  await page.waitForTimeout(500)
  return timeForKey(page, mainThread, (x, y) => page.mouse.click(x, y))
}

const middlesOf = (page: Page, selector: string) =>
  page.locator(selector).evaluateAll(elements =>
    elements.map(element => {
      const { x, y, width, height } = element.getBoundingClientRect()
      return [x + width / 2, y + height / 2]
    }),
  )

/** Commands from here on only ask the keyboard for something. */
const FIRST_READ = 0x80

/** From the click on a button to the first report that sets something. Earlier clicks have reports of their own. */
async function timeToReport(page: Page, text: string): Promise<number> {
  await page.evaluate(() => (window.benchWrites = []))
  await page.getByText(text, { exact: true }).click()
  const delay = await page.waitForFunction(firstRead => {
    const report = window.benchWrites!.find(({ t, bytes }) => t >= window.clickedAt && bytes[0] < firstRead)
    return report && report.t - window.clickedAt
  }, FIRST_READ)
  // The other reports of this edit must not count as the next one's.
  await page.waitForTimeout(500)
  return (await delay.jsonValue())!
}

async function measureEdits(page: Page): Promise<number> {
  const delays: number[] = []
  for (const [x, y] of (await middlesOf(page, keys)).slice(0, 10)) {
    await page.mouse.click(x, y)
    await page.getByRole('button', { name: 'A', exact: true }).click()
    delays.push(await timeToReport(page, 'Apply'))
  }
  return middle(delays)
}

async function measureProfiles(page: Page): Promise<number> {
  const delays: number[] = []
  for (const profile of [2, 3, 4, 1]) {
    // The keyboard is still asked for the layers of the last one.
    await page.waitForTimeout(READ_TIME / 3)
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
  await page.waitForFunction(() => document.querySelector('[role=meter]:not([aria-valuenow="0"])'))
  return ((await mainThread(() => page.waitForTimeout(IDLE_TIME))) / IDLE_TIME) * 100
}

/** The last keys that a macro takes, each pressed and released, with all before them in view. */
async function measureRecording(page: Page, mainThread: Meter): Promise<number> {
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
