/*
 * Sends a stream of synthetic mouse moves to the page over the DevTools protocol and reports what
 * share of the main thread's time they take. The meter is made before the test starts, and the
 * moves go through a session of their own while it waits.
 */
import type { Browser } from 'playwright-core'
import { mainThreadMeter } from './main-thread-meter'
import { type Figures, IDLE_TIME, viewport } from './watched-page'

const MOVES_PER_SECOND = 1000

/** A fast mouse goes round in circles while its rate is measured. */
export async function measureMouseTest(browser: Browser, address: string): Promise<Figures> {
  const page = await browser.newPage({ viewport })
  await page.goto(`${address}/#/mouse-testing`)
  const mainThread = await mainThreadMeter(page)
  await page.getByRole('button', { name: 'Start', exact: true }).click()
  const session = await page.context().newCDPSession(page)
  const begun = performance.now()
  let moves = 0
  const move = () => {
    // Catches up with the clock, because the timer may fire late: 5 ms after the last call it
    // sends about five moves.
    for (; moves < ((performance.now() - begun) * MOVES_PER_SECOND) / 1000; moves++) {
      const [x, y] = [Math.cos, Math.sin].map(turn => 400 + 200 * turn(moves / 100))
      void session.send('Input.dispatchMouseEvent', { type: 'mouseMoved', x, y })
    }
  }
  const timer = setInterval(move, 1)
  const spent = await mainThread(() => page.waitForTimeout(IDLE_TIME))
  clearInterval(timer)
  return { 'Main thread during a mouse test (%)': (spent / IDLE_TIME) * 100 }
}
