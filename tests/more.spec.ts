/*
 * Checks the page "More" and the questions it asks: settings that have no page of their own, the
 * factory reset, and the switch to the local services and back. The tests start from a plugged
 * device and go through openMore, except the one with the audio device, which has its own start
 * page. What a test needs of its surroundings, such as the link or the browser's user agent, is
 * set for a describe block. Changes are followed into the simulated keyboard or looked for again
 * after a reload.
 */
import type { Page } from '@playwright/test'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { chromebook, expect, plugIn, test } from './fixtures'
import { actionOf, key, press, remap } from './keys'

const openMore = async (page: Page) => {
  // The keys appear once the keyboard is connected; the menu is used after that.
  await expect(key(page, 'KeyA')).toBeVisible()
  await page.getByRole('navigation').getByRole('button', { name: 'More' }).click()
}

test('what no other page sets reaches the keyboard, and is there after a reload', async ({ page, ports }) => {
  const keyboard = plugIn(ports, 'keyboard-screen') as SimulatedMagneticKeyboard
  await page.goto('/')
  await openMore(page)
  const sleep = page.getByRole('textbox', { name: 'Sleep over 2.4 GHz' })
  await expect(sleep).toHaveValue('120')
  await sleep.fill('99999')
  await sleep.press('Enter')
  // Too large a number is not refused but cut to the upper limit: 99999 becomes 64800.
  await expect(sleep).toHaveValue('64800')
  // These are locators, which search anew at each use, so they also serve after the reload.
  const switches = ['Detect operating system', 'Accidental-touch protection'].map(name =>
    page.getByRole('switch', { name }),
  )
  for (const toggle of switches) await toggle.click()
  // The setting may have no entry until its first write, so the poll has to bear undefined.
  await expect.poll(() => keyboard.state.settings[commands.SET_AUTO_OS]?.[1]).toBe(1)
  await expect.poll(() => keyboard.state.settings[commands.SET_KBOPTION]?.[3]).toBe(1)
  // The sleep time is not polled in the keyboard, so the reload waits until nothing is being
  // saved.
  await expect(page.getByText('Saving...')).toBeHidden()
  await page.reload()
  await openMore(page)
  await expect(sleep).toHaveValue('64800')
  for (const toggle of switches) await expect(toggle).toBeChecked()
})

test('the factory settings return after a question', async ({ page, keyboard }) => {
  await page.goto('/')
  await remap(page, 'CapsLock', 'A')
  // The reset needs something to undo, so the new key must have arrived first.
  await expect.poll(() => actionOf(keyboard, 'CapsLock')).toEqual([0, 4, 0, 0])
  await openMore(page)
  await page.getByRole('button', { name: 'Restore' }).click()
  // Escape only closes the question; the next click asks it again.
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: 'Restore' }).click()
  // The button behind the question has the same name, so the search stays inside the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Restore' }).click()
  await expect.poll(() => actionOf(keyboard, 'CapsLock')).toEqual([0, 0, 57, 0])
  await expect(page.getByText('The device has returned to its factory settings')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Restore', exact: true })).toBeEnabled()
})

test('an audio device, whose version nobody knows, is not called up to date', async ({ page, ports }) => {
  plugIn(ports, 'audio')
  await page.goto('/')
  // Waits until the page is drawn, as a count of 0 would also hold on an empty one.
  await expect(page.getByRole('heading', { name: 'Driver support' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Check for updates' })).toHaveCount(0)
})

test('who clicks beside the question for the local services stays without them', async ({
  page,
  keyboard: _plugged,
}) => {
  await page.goto('/')
  await openMore(page)
  await press(page, 'Check for updates')
  const question = page.getByRole('dialog')
  // A click inside the question leaves it open. The one at 5, 5 falls outside, closes it, and
  // gives the focus back to the button that asked.
  await question.getByText('driver support').first().click()
  await expect(question).toBeVisible()
  await page.mouse.click(5, 5)
  await expect(question).toHaveCount(0)
  await expect(page.getByRole('button', { name: 'Check for updates' })).toBeFocused()
})

test.describe('beside the local services', () => {
  test.use({ link: 'services' })

  test('they are left after a question, and the page without a keyboard leads back to them', async ({
    page,
    keyboard,
  }) => {
    await page.goto('/')
    await openMore(page)
    await page.getByRole('button', { name: 'Turn off' }).click()
    await page.getByRole('dialog').getByRole('button', { name: 'Turn off' }).click()
    await page.getByRole('button', { name: 'Connect through driver support' }).click()
    // The keyboard was never unplugged; it is found again as soon as the services are back in use.
    await expect(page.getByRole('button', { name: keyboard.identity.displayName })).toBeVisible()
  })
})

test.describe('on a Chromebook, which has no local services', () => {
  test.use({ userAgent: chromebook })

  test('what needs them says so, and does not offer to switch to them', async ({ page, keyboard: _plugged }) => {
    await page.goto('/')
    await openMore(page)
    const lack = 'This needs Windows or macOS'
    const notice = page.getByText(lack)
    await expect(page.getByRole('button', { name: 'Configurations' })).toHaveAccessibleDescription(lack)
    // The card about them says it, too.
    await expect(notice).toHaveCount(1)
    await press(page, 'Check for updates')
    // The refused check adds its own notice to that of the card.
    await expect(notice).toHaveCount(2)
    await page.reload()
    await press(page, 'Lights')
    await press(page, 'Music')
    // toBeVisible takes a single match, so this also says that the text stands here once.
    await expect(notice).toBeVisible()
    await expect(page.getByRole('dialog')).toHaveCount(0)
  })
})
