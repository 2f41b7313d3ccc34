/*
 * Opens the page in a freshly launched browser, gathers the compressed size of its scripts as they
 * arrive, and waits for the two times that the watching script leaves on `window`. The idle
 * measurement comes last, after a rest.
 */
import { chromium } from 'playwright-core'
import { gzipSync } from 'node:zlib'
import { findBrowser } from '@/simulator/chromium/find-browser.js'
import { mainThreadMeter } from './main-thread-meter'
import { type Figures, IDLE_TIME, openWatched, READ_TIME, viewport } from './watched-page'

/** A first visit, in a browser that knows nothing of the page, until it rests. */
export async function measureStart(address: string): Promise<Figures> {
  const browser = await chromium.launch({ executablePath: findBrowser() })
  const page = await browser.newPage({ viewport })
  const scripts: Promise<number>[] = []
  // Has to listen before the page is opened, or the first scripts would be missed.
  page.on('response', response => {
    if (response.request().resourceType() === 'script')
      scripts.push(response.body().then(body => gzipSync(body).length))
  })
  await openWatched(page, address)
  // Waits until the mark is set; its value counts from the start of the page's navigation.
  const usable = await (await page.waitForFunction(() => window.drawnAt)).jsonValue()
  const read = await (await page.waitForFunction(() => window.readAt)).jsonValue()
  await page.waitForTimeout(READ_TIME)
  // Summed after the rest, so that scripts fetched late count too.
  const scriptSize = (await Promise.all(scripts)).reduce((sum, size) => sum + size, 0)
  const mainThread = await mainThreadMeter(page)
  const idle = await mainThread(() => page.waitForTimeout(IDLE_TIME))
  await browser.close()
  return {
    'JavaScript at start, gzip (KB)': scriptSize / 1024,
    'Usable after (ms)': usable!,
    'Keys show their functions after (ms)': read!,
    'Main thread while nothing moves (%)': (idle / IDLE_TIME) * 100,
  }
}
