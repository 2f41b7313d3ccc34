/*
 * Tests the drawn keyboard: selecting with mouse and keyboard, tips, names for assistive
 * technology, and its size in the window. Most checks read the page alone, while the simulated
 * keyboard is used to hold back an answer or to change a function without the page knowing. That
 * separates what the page remembers from what it has just read.
 */
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import { readOf } from '@/device/families/reports'
import { expect, plugIn, test } from './fixtures'
import { actionOf, key, remap, slotOf } from './keys'

test('a drag selects the keys that it crosses, and those it crosses again are let go', async ({
  page,
  keyboard: _plugged,
}) => {
  await page.goto('/')
  await page.getByRole('tab', { name: 'Magnetic switches' }).click()
  await expect(key(page, 'KeyQ')).toBeEnabled()
  await expect(key(page, 'KeyQ')).toHaveAccessibleName('Q, Actuation point: 2.00 mm, Release point: 2.80 mm')
  await expect(page.getByRole('listbox')).toHaveAttribute('aria-multiselectable', 'true')
  await key(page, 'KeyQ').hover()
  await page.mouse.down()
  // W is crossed twice and so let go again, which leaves Q and E.
  for (const code of ['KeyW', 'KeyE', 'KeyW']) await key(page, code).hover()
  await page.mouse.up()
  await expect(page.getByText('Selected keys: 2')).toBeVisible()
  // Only the main button selects: neither this click nor the move after it changes the count.
  await key(page, 'KeyR').click({ button: 'right' })
  await key(page, 'KeyT').hover()
  await expect(page.getByText('Selected keys: 2')).toBeVisible()

  // So fast that the pointer is seen on the first and the last key only.
  await key(page, 'KeyA').hover()
  await page.mouse.down()
  await key(page, 'KeyL').hover()
  await page.mouse.up()
  // The keys between the two are filled in, A to L being nine, and join Q and E.
  await expect(page.getByText('Selected keys: 11')).toBeVisible()

  // Its matrix holds three keys more.
  await page.getByRole('button', { name: 'All' }).click()
  await expect(page.getByText('Selected keys: 87')).toBeVisible()
  expect(await page.locator('[data-key]').count()).toBe(87)
})

test('a changed key tells what it does while the pointer rests on it, and shows that it is selected', async ({
  page,
  keyboard,
}) => {
  await page.goto('/')
  await remap(page, 'CapsLock', 'L-Ctrl', 'C')
  await key(page, 'CapsLock').hover()
  await expect(page.getByRole('tooltip')).toContainText('L-Ctrl + C')
  await expect(key(page, 'CapsLock')).toHaveAccessibleName('Caps Lock: L-Ctrl + C')
  await key(page, 'CapsLock').click()
  await expect(key(page, 'CapsLock').locator('[id="#rect_border"]')).toHaveAttribute('stroke-opacity', '1')
  // The tip belongs to the pointer and disappears, while the line with the present function
  // belongs to the selected key and stays until another one is chosen.
  await key(page, 'KeyA').hover()
  await expect(page.getByRole('tooltip')).toBeHidden()
  await expect(page.getByText('Now: L-Ctrl + C')).toBeVisible()
  await page.getByRole('button', { name: 'A', exact: true }).click()
  await expect(page.getByText('Now: L-Ctrl + C')).toBeHidden()

  // The pointer may rest there already while the keyboard is read.
  await expect.poll(() => actionOf(keyboard, 'CapsLock')).toEqual([0, 224, 6, 0])
  // Without its storage the page cannot show a remembered function, so the tip has to wait for the
  // keyboard's answer.
  await page.evaluate(() => localStorage.clear())
  let tellsKeys = false
  keyboard.fault = ([command]) => (command === readOf(commands.SET_KEYMATRIX) && !tellsKeys ? 'refuse' : undefined)
  await page.reload()
  await expect(page.getByText('Reading...').last()).toBeVisible()
  await key(page, 'CapsLock').hover()
  // The pointer already rests on the key and does not move again, so the tip must appear through
  // the answer alone.
  tellsKeys = true
  await expect(page.getByRole('tooltip')).toContainText('L-Ctrl + C')
  await expect(page.getByText('Reading...')).toHaveCount(0)

  // So does a function that was set elsewhere since.
  keyboard.state.layers[0][0].splice(slotOf('CapsLock') * 4, 4, 0, 0, 5, 0)
  tellsKeys = false
  // This time the storage is kept: the old combination is shown while the read is refused, and B,
  // written to slot 3 at byte 12, replaces it afterwards.
  await page.reload()
  await key(page, 'CapsLock').hover()
  await expect(page.getByRole('tooltip')).toContainText('L-Ctrl + C')
  tellsKeys = true
  await expect(page.getByRole('tooltip')).toContainText('B')
})

for (const [width, height] of [
  [1280, 720],
  [1600, 900],
]) {
  test(`the whole keyboard stands above its settings at ${width} x ${height}`, async ({ page, keyboard: _plugged }) => {
    await page.setViewportSize({ width, height })
    await page.goto('/')
    const [first, last, tab] = await Promise.all(
      [key(page, 'Escape'), key(page, 'ArrowRight'), page.getByRole('tab', { name: 'Remap keys' })].map(
        async place => (await place.boundingBox())!,
      ),
    )
    expect(first.width).toBeGreaterThan(30)
    expect(last.x + last.width).toBeLessThan(width)
    // The lowest row must end above the tabs, so nothing of the keyboard is covered or needs
    // scrolling.
    expect(last.y + last.height).toBeLessThan(tab.y)
  })
}

test('keys are selected and remapped without a mouse', async ({ page, keyboard }) => {
  await page.goto('/')
  await expect(key(page, 'KeyW')).toBeEnabled()
  const keyboardView = page.getByRole('listbox', { name: 'Keyboard' })
  await expect(keyboardView).not.toHaveAttribute('aria-activedescendant')
  await keyboardView.focus()
  // The way leads from Esc down two rows to Tab, then right over Q to W, where Enter selects.
  for (const name of ['ArrowDown', 'ArrowDown', 'ArrowRight', 'ArrowRight', 'Enter']) await page.keyboard.press(name)
  await expect(key(page, 'KeyW')).toHaveAttribute('aria-selected', 'true')
  // The focus stays on the listbox as a whole, and this attribute alone tells which key is meant.
  await expect(keyboardView).toHaveAttribute('aria-activedescendant', (await key(page, 'KeyW').getAttribute('id'))!)
  await page.keyboard.press('Space')
  await expect(key(page, 'KeyW')).toHaveAttribute('aria-selected', 'false')
  await page.keyboard.press('Space')
  await page.keyboard.press('Tab')
  // Leaving the keyboard with Tab must keep the selection, or there would be nothing to remap.
  await expect(key(page, 'KeyW')).toHaveAttribute('aria-selected', 'true')
  await page.getByRole('button', { name: 'A', exact: true }).focus()
  await page.keyboard.press('Enter')
  await page.getByRole('button', { name: 'Apply' }).focus()
  await page.keyboard.press('Enter')
  await expect.poll(() => actionOf(keyboard, 'KeyW')).toEqual([0, 4, 0, 0])

  await key(page, 'KeyE').click()
  // After a click with the mouse, Space must not let the key go again, as it did above with the
  // arrow keys.
  await page.keyboard.press('Space')
  await expect(key(page, 'KeyE')).toHaveAttribute('aria-selected', 'true')
})

test('the arrow keys begin on Esc, also under a knob that stands out above it', async ({ page, ports }) => {
  plugIn(ports, 'keyboard-knob')
  await page.goto('/')
  await expect(key(page, 'KeyW')).toBeEnabled()
  await page.getByRole('listbox', { name: 'Keyboard' }).focus()
  // Enter comes without an arrow key before it, so it selects the key on which the focus begins.
  await page.keyboard.press('Enter')
  await expect(key(page, 'Escape')).toHaveAttribute('aria-selected', 'true')
})
