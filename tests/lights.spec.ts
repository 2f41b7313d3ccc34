import type { Page } from '@playwright/test'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import type { SimulatedMagneticKeyboard } from '@/simulator/magnetic-keyboard'
import { expect, test } from './fixtures'
import { key } from './keys'

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click()

async function openLights(page: Page): Promise<void> {
  await page.goto('/')
  await press(page, 'Lights')
}

const mode = (page: Page, name: string) =>
  page.getByRole('group', { name: 'Modes' }).getByRole('button', { name, exact: true })

const lightOf = ({ state }: SimulatedMagneticKeyboard) => state.settings[commands.SET_LEDPARAM].slice(1)
const [BREATH, NEON, WAVE] = [2, 3, 4]

test('each mode keeps its own values, and a mode chosen on the keyboard shows', async ({ page, keyboard }) => {
  const speed = page.getByRole('slider', { name: 'Speed' })
  await openLights(page)
  await mode(page, 'Breathing').click()
  await speed.press('Home')
  await mode(page, 'Wave').click()
  await expect(speed).toHaveAttribute('aria-valuenow', '2')
  await expect.poll(() => lightOf(keyboard)[0]).toBe(WAVE)

  await page.reload()
  await press(page, 'Lights')
  await expect(mode(page, 'Wave')).toHaveAttribute('aria-pressed', 'true')
  await mode(page, 'Breathing').click()
  await expect(speed).toHaveAttribute('aria-valuenow', '0')
  await expect.poll(() => lightOf(keyboard)[0]).toBe(BREATH)

  keyboard.change(commands.SET_LEDPARAM, lightOf(keyboard).with(0, NEON), 0x04)
  await expect(mode(page, 'Neon')).toHaveAttribute('aria-pressed', 'true')
})

test('through the browser there are no works, and music leads to the local services', async ({
  page,
  keyboard: _plugged,
}) => {
  await openLights(page)
  await expect(page.getByRole('tab')).toHaveText(['Effects', 'Paint', 'Light strip'])
  await mode(page, 'Music').click()
  await expect(page.getByRole('dialog', { name: 'This needs the driver support' })).toBeVisible()
  // Beside it.
  await page.mouse.click(5, 5)
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await openTab(page, 'Light strip')
  await expect(page.getByText('Lights follow music only')).toBeVisible()
})

test.describe('with the local services', () => {
  test.use({ link: 'services' })

  test('a saved animation plays in its preview, gets another name, and is written, edited and deleted', async ({
    page,
    keyboard,
    services,
  }) => {
    await openLights(page)
    await openTab(page, 'Paint')
    await press(page, 'Moving dot')
    await key(page, 'KeyQ').click()
    await press(page, 'Animation')
    await page.getByRole('textbox', { name: 'Name of the effect' }).fill('Dot')
    await page.keyboard.press('Enter')
    await expect(page.getByText('The animated effect is saved')).toBeVisible()

    await openTab(page, 'My works')
    const row = page.getByRole('row').nth(1)
    await row.getByRole('button', { name: 'Preview' }).click()
    const previewed = page.getByRole('dialog').locator('[data-key=KeyQ] rect[fill="#7184f1"]')
    await expect(previewed).toBeAttached()
    await expect(previewed).not.toBeAttached()
    await page.keyboard.press('Escape')

    await row.getByRole('button', { name: 'Dot' }).click()
    await page.keyboard.type('Spot')
    await page.keyboard.press('Enter')
    await expect(page.getByText('The name is changed')).toBeVisible()
    await expect(row).toContainText('Spot')

    await row.getByRole('button', { name: 'Apply' }).click()
    await expect(page.getByText('Written to the device')).toBeVisible()
    expect(keyboard.state.animationLength).toBe(2)

    await row.getByRole('button', { name: 'More' }).click()
    await press(page, 'Edit')
    await expect(page.getByRole('button', { name: 'Time: 100 ms' })).toHaveCount(2)

    await openTab(page, 'My works')
    await row.getByRole('button', { name: 'Delete' }).click()
    await page.keyboard.press('Enter')
    await expect(page.getByText('No effect is saved yet')).toBeVisible()
    services.end()
    await expect(page.getByText('The list could not be loaded')).toBeVisible()
  })
})
