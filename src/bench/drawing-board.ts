/*
 * Measures how long the main thread is busy while someone draws on the screen editor's board and
 * then clicks through an animation's frames. A simulated device is put into the page before it
 * loads. The meter runs only around the stroke and the clicks on frames, and each total is divided
 * by the number of actions.
 */
import type { Browser } from 'playwright-core'
import { mainThreadMeter } from './main-thread-meter'
import { type Figures, nextFrame, READ_TIME, viewport } from './watched-page'

const STROKE_STEPS = 40
const SCREEN_FRAMES = 20

/** Draws with the largest brush for a screen of 220 x 128 pixels, and goes through the frames of an animation. */
export async function measureBoard(browser: Browser, address: string): Promise<Figures> {
  const page = await browser.newPage({ viewport })
  // Both scripts are registered before goto, since they only run in documents that load
  // afterwards.
  await page.addInitScript(() => void (window.deviceInPage = 'keyboard-screen'))
  await page.addInitScript({ path: 'dist/simulator/browser-hid.js' })
  await page.goto(address)
  await page.getByRole('button', { name: 'Screen', exact: true }).click()
  const board = page.getByRole('img', { name: 'Draw' })
  await board.waitFor()
  await page.waitForTimeout(READ_TIME)
  const mainThread = await mainThreadMeter(page)
  await page.getByRole('button', { name: 'Pen', exact: true }).click()
  await page.getByRole('button', { name: '5 × 5' }).click()
  const { x, y, width, height } = (await board.boundingBox())!
  // Each step goes one radian around an ellipse that stays between 10 and 90 % of the board. Step
  // 0 is at 90 % across and 50 % down, step 1 at about 72 and 84 %, so every move draws a long
  // line.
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
  // Counts from 1 because the board already has a frame: 19 more make 20. Copying the previous one
  // gives each the drawing, so that none is shown empty.
  for (let frame = 1; frame < SCREEN_FRAMES; frame++) {
    await page.getByRole('button', { name: 'Add frame' }).click()
    await page.getByRole('button', { name: 'Copy previous' }).click()
  }
  const frames = await page.getByRole('group', { name: 'frames' }).getByRole('button').all()
  const showing = await mainThread(async () => {
    for (const frame of frames) {
      await frame.click()
      // Waiting for a frame keeps the browser from merging several clicks into one redraw.
      await nextFrame(page)
    }
  })
  return {
    'Main thread for a step of a stroke (ms)': painting / STROKE_STEPS,
    'Main thread for another frame (ms)': showing / frames.length,
  }
}
