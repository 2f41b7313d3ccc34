/*
 * Plays music on a simulated keyboard behind local services, and takes both the main thread's time
 * and the number of pictures that reach the keyboard. It then records the page's own report
 * requests, stops the music and repeats them from within the page. The cost of that repetition,
 * scaled to the same number of pictures, shows how much of the first figure is mere sending.
 */
import { chromium, type Page, type Request } from 'playwright-core'
import { findBrowser } from '@/simulator/chromium/find-browser.js'
import { noFlash } from '@/simulator/devices/firmware'
import { helperPrograms } from '@/simulator/services/helper-programs'
import { serve } from '@/simulator/services/local-server'
import { serveCommonHid, serveIotManager } from '@/simulator/services/local-services'
import { mainThreadMeter } from './main-thread-meter'
import { rulesFor } from '@/simulator/services/port-rules'
import { simulatedDevices } from '@/simulator/devices/simulated-devices'
import { UsbPorts } from '@/simulator/hid/usb-ports'
import { webFiles } from '@/simulator/web-files'
import { type Figures, READ_TIME, viewport } from './watched-page'

const MEASURED = 4000

/** A report as the page sends it to the HID service. */
interface SentReport {
  url: string
  headers: Record<string, string>
  body: number[]
}

/**
 * The body becomes plain numbers so that it can be handed to `sendAgain` as an argument, which
 * turns it back into bytes. A request without a body gives an empty list.
 */
const reportIn = (request: Request): SentReport => ({
  url: request.url(),
  headers: request.headers(),
  body: [...(request.postDataBuffer() ?? [])],
})

/** Runs in the page: the same reports with the same pauses before them, and nothing else. Answers how many. */
async function sendAgain({ reports, milliseconds }: { reports: SentReport[]; milliseconds: number }): Promise<number> {
  const calls = reports.map(({ url, headers, body }) => ({ url, headers, body: Uint8Array.from(body) }))
  const end = performance.now() + milliseconds
  let count = 0
  while (performance.now() < end) {
    // Goes round the list: with three reports, the fifth call takes index 4 % 3 = 1. The list must
    // not be empty, since 0 % 0 is NaN and there would be nothing to take apart.
    const { url, ...call } = calls[count++ % calls.length]
    await new Promise(done => setTimeout(done, 10))
    // Reading the answer to its end keeps the requests strictly one after another.
    await (await fetch(url, { method: 'POST', ...call })).arrayBuffer()
  }
  return count
}

async function startMusic(page: Page): Promise<void> {
  await page.waitForTimeout(READ_TIME)
  await page.getByRole('button', { name: 'Light sync' }).click()
  await page.getByRole('row').last().getByRole('button', { name: /Mode/ }).click()
  await page.getByRole('listitem').getByRole('button', { name: 'Music' }).click()
  await page.getByRole('button', { name: 'Start' }).click()
  await page.getByRole('button', { name: 'Stop' }).waitFor()
  // Where the bars are never still.
  await page.getByRole('textbox', { name: 'Y', exact: true }).fill('500')
  await page.keyboard.press('Enter')
  await page.waitForTimeout(1000)
}

/**
 * Port 0 lets the system choose; closing the server at once leaves the number for the service that
 * is to use it.
 */
async function freePort(): Promise<number> {
  const server = await serve(0, () => {})
  server.close()
  return server.port
}

/** How well a keyboard follows the music, and what that costs the page beside the sending alone. */
export async function measureMusic(): Promise<Figures> {
  // The numbers are settled before anything listens on them, because the helper programs and the
  // browser's host rules need all four.
  const ports = { hid: await freePort(), manager: await freePort(), sound: await freePort(), display: await freePort() }
  const usb = new UsbPorts()
  const keyboard = simulatedDevices.keyboard(noFlash)
  usb.plugIn(keyboard)
  const isOwnOrigin = () => true
  const helpers = helperPrograms({ isOwnOrigin, ports })
  const page = await serve(0, webFiles('dist/web', { localServices: true }))
  const services = [
    await serveCommonHid(usb, isOwnOrigin, ports.hid),
    await serveIotManager(noFlash, isOwnOrigin, ports.manager, helpers.start),
  ]
  const rules = `--host-resolver-rules=${rulesFor(ports).join()}`
  const browser = await chromium.launch({ executablePath: findBrowser(), args: [rules] })
  try {
    const tab = await browser.newPage({ viewport, locale: 'en-US' })
    await tab.goto(`http://127.0.0.1:${page.port}`)
    await startMusic(tab)
    const mainThread = await mainThreadMeter(tab)
    const before = keyboard.hostPictures
    const spent = await mainThread(() => tab.waitForTimeout(MEASURED))
    const pictures = keyboard.hostPictures - before

    const requests: Request[] = []
    // Starts after the music's own measurement. About a second of requests is enough, as
    // `sendAgain` repeats them for as long as it runs.
    tab.on('request', request => /sendFeatureReport$/i.test(request.url()) && requests.push(request))
    await tab.waitForTimeout(1000)
    await tab.getByRole('button', { name: 'Stop' }).click()
    // Lets reports that are still under way arrive, so that they don't count as pictures of the
    // repetition.
    await tab.waitForTimeout(1000)
    const again = keyboard.hostPictures
    // Taken before the repetition: the listener stays on, so the repeated requests are added to
    // `requests` too.
    const reports = requests.map(reportIn)
    const sending = await mainThread(() => tab.evaluate(sendAgain, { reports, milliseconds: MEASURED }).then(() => {}))
    // Time per repeated picture, times the pictures during music. If 100 repeated pictures cost
    // 200 ms and the music made 120, the share is 240 ms, or 6 % of 4000 ms.
    const share = (sending / (keyboard.hostPictures - again)) * pictures
    return {
      'Pictures in a second of music': (pictures / MEASURED) * 1000,
      'Main thread during music (%)': (spent / MEASURED) * 100,
      'Main thread for only sending them (%)': (share / MEASURED) * 100,
    }
  } finally {
    await browser.close()
    helpers.close()
    for (const server of [page, ...services]) server.close()
  }
}
