/*
 * Drives the page in a browser against a simulated magnetic mouse and checks both sides, what the
 * page shows and what the mouse holds. Input comes two ways: by clicks and keys on the page, and
 * by setting travel, faults or the plug on the simulator. A write arrives some time after its
 * click, so the mouse's memory is polled. Each test plugs the mouse in before it opens the page.
 * The calibration tests leave by different ways, and after each of them the mouse must no longer
 * be calibrating.
 */
import type { Page } from '@playwright/test'
import { magneticButtonCommands as commands } from '@/device/families/ch585-mouse-commands'
import type { SimulatedNrf54lMouse } from '@/simulator/devices/ch585-mouse'
import { expect, plugIn, test } from './fixtures'

const open = async (page: Page, name: string) => {
  await page.goto('/')
  await page.getByRole('navigation').getByRole('button', { name }).click()
}

const plugInMouse = (ports: Parameters<typeof plugIn>[0]) => plugIn(ports, 'mouse-nrf54l') as SimulatedNrf54lMouse

const slider = (page: Page, name: string) => page.getByRole('slider', { name })

/** What the mouse holds for its left and its right button, from a place of its parameter block on. */
const levels = (mouse: SimulatedNrf54lMouse, place: number) => () => mouse.state.settings[16].slice(place, place + 2)
/**
 * Each place is the byte of the left button, and the next one belongs to the right: PRESS covers
 * 58 and 59. levels returns a function, so that expect.poll cuts a new slice at every try.
 */
const [MOTOR, RELEASE, PRESS, RAPID, INTERVAL] = [53, 56, 58, 60, 62]

test('the levels of magnetic buttons are set for both or one, and show again', async ({ page, ports }) => {
  const mouse = plugInMouse(ports)
  await open(page, 'Magnetic switches')
  await slider(page, 'Actuation point').press('End')
  // The release point stays below the actuation point: with that at 8, End stops at 7.
  await slider(page, 'Release point').press('End')
  await expect.poll(levels(mouse, PRESS)).toEqual([8, 8])
  await expect.poll(levels(mouse, RELEASE)).toEqual([7, 7])

  await page.getByRole('tab', { name: 'Right' }).click()
  await slider(page, 'Actuation point').press('ArrowLeft')
  // The right actuation point went from 8 to 7, where its release point stood, so this one gives
  // way to 6 untouched. The left button keeps 7.
  await expect(slider(page, 'Release point')).toHaveAttribute('aria-valuenow', '6')
  await slider(page, 'Haptic feedback').press('ArrowRight')
  await expect.poll(levels(mouse, RELEASE)).toEqual([7, 6])
  await expect.poll(levels(mouse, MOTOR)).toEqual([0, 1])

  // On the picture the left button joins the right one, whose levels go on standing for both.
  await page.getByRole('button', { name: 'Left button' }).click()
  await expect(page.getByRole('tab', { name: 'Both buttons' })).toHaveAttribute('aria-selected', 'true')
  await expect(slider(page, 'Actuation point')).toHaveAttribute('aria-valuenow', '7')
  await page.getByRole('switch', { name: 'Rapid trigger' }).click()
  await slider(page, 'Rapid trigger: Interval').press('End')
  // Rapid trigger locks the fixed points, and their reset with them.
  await expect(slider(page, 'Actuation point')).toHaveAttribute('aria-disabled', 'true')
  await expect(page.getByRole('button', { name: 'Reset: Travel' })).toBeDisabled()
  await expect.poll(levels(mouse, RAPID)).toEqual([1, 1])
  await expect.poll(levels(mouse, INTERVAL)).toEqual([5, 5])

  await open(page, 'Magnetic switches')
  // The texts of the label run together without spaces, hence the pattern.
  await expect(page.getByRole('button', { name: 'Right button' })).toHaveText(/Press7Release6Interval5Haptics1/)
})

test('the gauge follows the buttons without a move of the pointer, while they are tested', async ({ page, ports }) => {
  const mouse = plugInMouse(ports)
  const gauge = page.getByRole('meter', { name: 'Travel' })
  await open(page, 'Magnetic switches')
  await expect(gauge).toBeVisible()
  mouse.travel = { left: 2, right: 6 }
  await expect(gauge).toHaveAttribute('aria-valuenow', '6')
  await page.getByRole('tab', { name: 'Left' }).click()
  // Both travels are unchanged since 6 was shown; the tab alone makes the gauge show the left
  // button's 2.
  await expect(gauge).toHaveAttribute('aria-valuenow', '2')
  await page.getByRole('switch', { name: 'Travel test' }).click()
  await expect(gauge).toHaveAttribute('aria-valuenow', '0')
})

test('a calibration fills a tile for each button that was at the bottom, and ends with its page', async ({
  page,
  ports,
}) => {
  const mouse = plugInMouse(ports)
  const dialog = page.getByRole('dialog')
  const tile = (name: string) => dialog.getByRole('img', { name })
  await open(page, 'Calibrate')
  // The left button is held down at the start, so Finish has to wait until both are back at 0.
  mouse.travel = { left: 9, right: 0 }
  await page.getByRole('button', { name: 'Begin' }).click()
  await expect(dialog.getByText('do not press them yet')).toBeVisible()
  await expect(dialog.getByRole('button', { name: 'Finish' })).toBeDisabled()
  mouse.travel = { left: 0, right: 0 }
  await expect(dialog.getByRole('button', { name: 'Finish' })).toBeEnabled()
  await expect(tile('L')).toHaveAttribute('data-done', 'false')
  mouse.travel = { left: 12, right: 3 }
  await expect(tile('L')).toHaveAttribute('data-done', 'true')
  // A filled tile stays filled when its button comes up again. The right one got no further than
  // 3, so one tile counts as done and the message names R.
  mouse.travel = { left: 3, right: 3 }
  await expect(page.locator('[data-done=true]')).toHaveCount(1)
  await dialog.getByRole('button', { name: 'Finish' }).click()
  await expect(dialog).toBeHidden()
  await expect.poll(() => mouse.calibration).toBeUndefined()
  await expect(page.getByText('Not pressed all the way: R. Calibrate again.')).toBeVisible()

  await page.getByRole('button', { name: 'Begin' }).click()
  // Waits for the second stage, so that the reload interrupts a calibration that is really
  // running.
  await expect.poll(() => mouse.calibration).toBe('bottom')
  await expect(tile('L')).toHaveAttribute('data-done', 'false')
  await page.reload()
  await expect.poll(() => mouse.calibration).toBeUndefined()
})

test('a mouse that leaves during its calibration takes the dialog with it', async ({ page, ports }) => {
  const mouse = plugInMouse(ports)
  await open(page, 'Calibrate')
  await page.getByRole('button', { name: 'Begin' }).click()
  await expect.poll(() => mouse.calibration).toBeDefined()
  ports.unplug(mouse)
  await expect(page.getByText('which ended its calibration')).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()
  ports.plugIn(mouse)
  await page.getByRole('navigation').getByRole('button', { name: 'Calibrate' }).click()
  await expect(page.getByRole('button', { name: 'Begin' })).toBeEnabled()
  await expect.poll(() => mouse.calibration).toBeUndefined()
})

test('a calibration that the mouse refuses closes, and says so', async ({ page, ports }) => {
  const mouse = plugInMouse(ports)
  // Only switching on is refused, where the second byte is not 0. Switching off still gets
  // through.
  mouse.fault = ([command, on]) => (command === commands.磁轴底部校准 && on ? 'refuse' : undefined)
  await open(page, 'Calibrate')
  await page.getByRole('button', { name: 'Begin' }).click()
  await expect(page.getByRole('dialog')).toBeVisible()
  await expect(page.getByText('The calibration did not start')).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect.poll(() => mouse.calibration).toBeUndefined()
})
