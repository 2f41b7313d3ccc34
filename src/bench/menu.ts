import { chromium, type Locator, type Page } from 'playwright-core'
import { findBrowser } from '@/simulator/chromium/find-browser.js'
import { cloudServer } from '@/simulator/cloud/cloud-server'
import { foundCommunity } from '@/simulator/cloud/community/community'
import { memoryFlash, noFlash } from '@/simulator/devices/firmware'
import { serve } from '@/simulator/services/local-server'
import { serveCommonHid, serveIotManager } from '@/simulator/services/local-services'
import { rulesFor } from '@/simulator/services/port-rules'
import { simulatedDevices } from '@/simulator/devices/simulated-devices'
import { cloudAt } from '@/simulator/stand-ins'
import { UsbPorts } from '@/simulator/hid/usb-ports'
import { versionServer } from '@/simulator/cloud/version-server'
import { webFiles } from '@/simulator/web-files'
import { type Figures, keys, READ_TIME, viewport } from './watched-page'

/** As long as somebody takes who sees an entry, goes to it and presses. */
const AIM_TIME = 150
const DRAW_TIME = 1500
/** Most of a page is there once this share of its elements is. */
const MOST = 0.8

/** Runs in the page: answers how long after the next click most of the page is drawn that this opens. */
function timeNextPage({ drawTime, most }: { drawTime: number; most: number }): Promise<number> {
  const main = document.querySelector('main')!
  const earlier = new Set(main.children)
  const count = () =>
    [...main.children].reduce((sum, part) => sum + (earlier.has(part) ? 0 : part.getElementsByTagName('*').length), 0)
  return new Promise(done => {
    const frames: { at: number; size: number }[] = []
    const { port1, port2 } = new MessageChannel()
    // The message arrives when the frame is done.
    port1.onmessage = ({ data }) => frames.push({ at: performance.now(), size: data })
    const begin = ({ timeStamp }: Event) => {
      const look = () => {
        port2.postMessage(count())
        if (performance.now() - timeStamp < drawTime) return void requestAnimationFrame(look)
        const size = count()
        done((frames.find(frame => frame.size >= size * most)?.at ?? performance.now()) - timeStamp)
      }
      requestAnimationFrame(look)
    }
    addEventListener('click', begin, { capture: true, once: true })
  })
}

async function timeClick(page: Page, entry: Locator): Promise<number> {
  const time = page.evaluate(timeNextPage, { drawTime: DRAW_TIME, most: MOST })
  await entry.hover()
  await page.waitForTimeout(AIM_TIME)
  await page.mouse.down()
  await page.mouse.up()
  return time
}

/** The first click on each entry of the menu, until most of its page is drawn. */
export async function* measureMenu(): AsyncGenerator<Figures> {
  const isOwnOrigin = () => true
  const storage = memoryFlash()
  await foundCommunity(storage, 'Full', false)
  const cloud = await serve(0, cloudServer(versionServer(), { storage, isOwnOrigin, tell: () => {} }))
  const web = await serve(0, webFiles('dist/web-Full', { localServices: true, standIns: cloudAt(cloud.port) }))
  const usb = new UsbPorts()
  usb.plugIn(simulatedDevices.keyboard(noFlash))
  const [hid, manager] = [await serveCommonHid(usb, isOwnOrigin, 0), await serveIotManager(noFlash, isOwnOrigin, 0)]
  const rules = rulesFor({ hid: hid.port, manager: manager.port, sound: 1, display: 1 })
  const browser = await chromium.launch({ executablePath: findBrowser(), args: [`--host-resolver-rules=${rules}`] })
  const page = await browser.newPage({ viewport, locale: 'en-US' })
  await page.goto(`http://127.0.0.1:${web.port}`)
  await page.locator(keys).first().waitFor()
  // Its first move fetches what shows messages.
  await page.mouse.move(5, 5)
  await page.waitForTimeout(READ_TIME)
  for (const entry of await page.locator('nav button:not([aria-current], [aria-disabled=true])').all()) {
    const name = await entry.textContent()
    yield { [`First click on "${name}" to its page (ms)`]: await timeClick(page, entry) }
  }
  await browser.close()
  for (const server of [web, cloud, hid, manager]) server.close()
}
