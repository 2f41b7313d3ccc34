/*
 * Follows two ways through the program without a usable device: the prompt for an unknown one, and
 * light sync after the keyboard was unplugged. Devices come and go through the `ports` fixture.
 * The first test reloads the page between its steps, so what it finds afterwards must have been
 * remembered.
 */
import { expect, plugIn, test } from './fixtures'

test.use({ edition: 'web-Full', link: 'services' })

test('an unknown device leads to the newer web edition, until its user turns that off', async ({ page, ports }) => {
  plugIn(ports, 'unknown')
  // Set on the context, since the newer edition opens in a page of its own, which a route of
  // `page` would miss.
  await page.context().route('https://next.example/', route => route.fulfill({ body: 'The newer edition' }))
  await page.goto('/')
  // The wait starts before the click, or the new page could open unheard.
  const opened = page.context().waitForEvent('page')
  await page.getByRole('button', { name: 'Open web edition' }).click()
  await expect((await opened).getByText('The newer edition')).toBeVisible()

  await page.reload()
  await page.getByRole('button', { name: 'Do not ask again' }).click()
  const question = page.getByRole('dialog', { name: 'Turn off the device' })
  // Neither Escape, Enter nor a click beside the question may close or answer it: the button
  // pressed next must still be there.
  await page.keyboard.press('Escape')
  await page.keyboard.press('Enter')
  await page.mouse.click(5, 5)
  await question.getByRole('button', { name: 'Turn off' }).click()
  await expect(page.getByRole('dialog')).toHaveCount(0)

  await page.reload()
  await page.getByRole('button', { name: 'Program settings' }).click()
  const prompt = page.getByRole('switch', { name: 'Device compatibility prompt' })
  await expect(prompt).not.toBeChecked()
  await prompt.click()
  await page.reload()
  await expect(page.getByRole('button', { name: 'Open web edition' })).toBeVisible()
})

test('light sync stays in reach when its keyboard leaves, and leads back', async ({ page, ports, keyboard }) => {
  await page.goto('/')
  // Only once the keyboard has been read is it known to take colours.
  await expect(page.getByRole('navigation').getByRole('button', { name: 'Light sync' })).toBeEnabled()
  ports.unplug(keyboard)
  // Until then the menu has a button of that name too, which goes with the keyboard.
  await expect(page.getByRole('heading', { name: 'Waiting' })).toBeVisible()
  // Names match whatever their case, so this would also find the menu's button, and a click on two
  // matches fails.
  await page.getByRole('button', { name: 'Light Sync' }).click()
  await expect(page.getByRole('navigation').getByRole('button', { name: 'Light sync' })).toBeVisible()
  await page.getByRole('navigation').getByRole('button', { name: 'Connect device' }).click()
  await expect(page.getByRole('heading', { name: 'Waiting' })).toBeVisible()
})
