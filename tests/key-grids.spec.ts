/*
 * Checks three grids of keys in a browser: how they select, paint, show tips and shrink. Each test
 * takes one grid by its test id and finds keys inside it by their data-code, since the grids share
 * one page and one layout. Results are read back from attributes, computed colours and box sizes,
 * and mostly polled, because a redraw may follow the mouse event a little later.
 */
import { expect, type Locator } from '@playwright/test'
import { testOfPage } from './built-page'

const test = testOfPage('key-grids')

const keyOf = (grid: Locator, code: string) => grid.locator(`[data-code="${code}"]`)

/** Presses on the first key and passes over the others. */
async function drag(grid: Locator, ...codes: string[]): Promise<void> {
  const { mouse } = grid.page()
  await keyOf(grid, codes[0]).hover()
  await mouse.down()
  for (const code of codes.slice(1)) await keyOf(grid, code).hover()
  await mouse.up()
}

const selected = (grid: Locator) =>
  grid.locator('[data-active="true"]').evaluateAll(keys => keys.map(key => (key as HTMLElement).dataset.code))

test('keys are selected one at a time, or by dragging over them', async ({ page, address }) => {
  const grid = page.getByTestId('selection')
  // KeyS takes the place of KeyA, and Escape changes nothing, so KeyS alone remains. A second
  // click on it empties the selection.
  for (const code of ['KeyA', 'KeyS', 'Escape']) await keyOf(grid, code).click()
  await expect.poll(() => selected(grid)).toEqual(['KeyS'])
  await keyOf(grid, 'KeyS').click()
  await expect.poll(() => selected(grid)).toEqual([])

  await page.goto(`${address}?select=拖选`)
  await drag(grid, 'KeyQ', 'KeyW', 'KeyE')
  // The first drag selects Q, W and E, this one lets W and E go again, and the next begins on
  // Escape and adds nothing.
  await drag(grid, 'KeyW', 'KeyE')
  await drag(grid, 'Escape', 'KeyE')
  await expect.poll(() => selected(grid)).toEqual(['KeyQ'])

  await page.goto(`${address}?select=全选`)
  await expect(grid.locator('[data-active="true"]')).toHaveCount(104)
})

test('a key shows what it does and how far it travels', async ({ page }) => {
  const grid = page.getByTestId('selection')
  const tip = () => grid.getByRole('tooltip').innerText()
  await keyOf(grid, 'CapsLock').hover()
  await expect.poll(tip).toBe('CapsLk\nL-Ctrl+C')
  await keyOf(grid, 'KeyX').hover()
  await expect.poll(tip).toBe('X\nSnapKey:KeyZ')
  await expect(keyOf(grid, 'KeyQ')).toHaveAttribute('data-mode', '固件禁用')
  await keyOf(grid, 'KeyA').hover()
  await expect(grid.getByRole('tooltip')).toHaveCount(0)
  // The first number is the place of the key's switch in axisList, counted from 1. Without RT the
  // release travel follows the press travel; with RT both rt distances do.
  expect(await keyOf(grid, 'KeyA').locator('i').allInnerTexts()).toEqual(['2', '1.20', '1.00'])
  expect(await keyOf(grid, 'KeyS').locator('i').allInnerTexts()).toEqual(['1', '1.20', '0.20', '0.30'])
})

test('a press paints a key or clears it, and dragging paints over what it passes', async ({ page }) => {
  const grid = page.getByTestId('painting')
  const colours = (...codes: string[]) =>
    Promise.all(codes.map(code => keyOf(grid, code).evaluate(key => getComputedStyle(key).backgroundColor)))
  const [black, red, blue] = ['rgb(0, 0, 0)', 'rgb(255, 0, 0)', 'rgb(0, 0, 255)']
  await drag(grid, 'KeyQ', 'KeyW')
  await expect.poll(() => colours('KeyQ', 'KeyW')).toEqual([red, red])
  await page.getByRole('button', { name: 'Blue' }).click()
  // The press clears Q although the pen has changed, while W, merely passed over, turns from red
  // to blue.
  await drag(grid, 'KeyQ', 'KeyW', 'KeyE')
  await expect.poll(() => colours('KeyQ', 'KeyW', 'KeyE', 'KeyR')).toEqual([black, blue, blue, black])

  await page.reload()
  await keyOf(grid, 'KeyQ').click()
  await page.getByRole('button', { name: 'Blue' }).click()
  await page.getByRole('button', { name: 'Pick' }).click()
  // Picking ends with the click on Q, which hands its red to the pen, so the click on R paints.
  for (const code of ['KeyQ', 'KeyR']) await keyOf(grid, code).click()
  await expect.poll(() => colours('KeyQ', 'KeyR')).toEqual([red, red])
})

test('a grid shrinks into its room, and a calibrated key is full', async ({ page }) => {
  const grid = page.getByTestId('calibration')
  await page.setViewportSize({ width: 1600, height: 1000 })
  const widthOf = async () => Math.round((await keyOf(grid, 'KeyA').boundingBox())!.width)
  await expect.poll(widthOf).toBe(44)
  await page.setViewportSize({ width: 600, height: 1000 })
  await expect.poll(widthOf).toBe(22)
  await expect(keyOf(grid, 'KeyS')).toHaveAttribute('data-finished', 'true')
  const fills = ['KeyA', 'KeyS', 'KeyD'].map(code =>
    keyOf(grid, code).evaluate(key => (key as HTMLElement).style.getPropertyValue('--fill')),
  )
  // A value of 150 fills half. KeyS is listed as finished, and KeyD has no value.
  expect(await Promise.all(fills)).toEqual(['50%', '100%', '0%'])
})
