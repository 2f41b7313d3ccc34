import type { Page } from 'playwright-core'
import { noFlash } from '@/simulator/devices/firmware'
import { simulatedDevices } from '@/simulator/devices/simulated-devices'

export type Figures = Record<string, number>

export const viewport = { width: 1600, height: 900 }
export const keys = '[data-key]'
/** The keyboard's first full read goes on after the page is usable. */
export const READ_TIME = 10_000
export const IDLE_TIME = 3000

declare global {
  interface Window {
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
  state.layers[0][0].splice(4 * CAPS_LOCK, typesA.length, ...typesA)
  return JSON.stringify({ ...state, isReset: false })
}

/** Runs in the page before its own scripts. */
function watchPage(keys: string): void {
  window.benchWrites = []
  window.presses = []
  let asDrawn: string | undefined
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
  addEventListener('pointerdown', note, true)
  addEventListener('click', ({ timeStamp }) => (window.clickedAt = timeStamp), true)
}

/** Opens the application beside a keyboard that somebody uses, in a page that notes when it was drawn. */
export async function openWatched(page: Page, address: string): Promise<void> {
  await page.addInitScript(memory => void (window.deviceMemory = memory), usedKeyboard())
  await page.addInitScript({ path: 'dist/simulator/browser-hid.js' })
  await page.addInitScript(watchPage, keys)
  await page.goto(address)
}

export const middle = (values: number[], share = 0.5) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length * share)]

export const nextFrame = (page: Page) =>
  page.evaluate(() => new Promise<void>(done => requestAnimationFrame(() => setTimeout(done))))
