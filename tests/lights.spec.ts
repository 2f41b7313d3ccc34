/*
 * Drives the lighting pages in a browser and compares what they show with the state of a simulated
 * keyboard. A click on the page ends up in the simulated settings some time later, so those are
 * mostly polled and not read once; in the other direction, a change made on the simulator has to
 * show on the page. The tests at the top use the default link of the fixtures, while the nested
 * group switches to the local services, where works can be saved and music can be shown. Several
 * steps wait for a message or a state before the next click, and that order is part of what they
 * test.
 */
import type { Page } from '@playwright/test'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { expect, test } from './fixtures'
import { actionOf, type EditedKey, key, press, remap } from './keys'

const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click()

async function openLights(page: Page): Promise<void> {
  await page.goto('/')
  await press(page, 'Lights')
}

const mode = (page: Page, name: string) =>
  page.getByRole('group', { name: 'Modes' }).getByRole('button', { name, exact: true })

/**
 * Leaves out the first entry of the stored setting, so index 0 of the result is the mode number: 3
 * after a click on "Neon".
 */
const lightOf = ({ state }: SimulatedMagneticKeyboard) => state.settings[commands.SET_LEDPARAM].slice(1)
const [BREATH, NEON, WAVE] = [2, 3, 4]

test('each mode keeps its own values, and a mode chosen on the keyboard shows', async ({ page, keyboard }) => {
  const speed = page.getByRole('slider', { name: 'Speed' })
  await openLights(page)
  await mode(page, 'Breathing').click()
  // Home takes the slider to its lowest value, 0. "Neon" must still show 2 afterwards, which
  // proves that the two modes do not share one speed.
  await speed.press('Home')
  await mode(page, 'Neon').click()
  await expect(speed).toHaveAttribute('aria-valuenow', '2')
  // The write has to reach the keyboard before the reload below, which could otherwise cut it
  // short.
  await expect.poll(() => lightOf(keyboard)[0]).toBe(NEON)

  await page.reload()
  await press(page, 'Lights')
  await expect(mode(page, 'Neon')).toHaveAttribute('aria-pressed', 'true')
  await mode(page, 'Breathing').click()
  await expect(speed).toHaveAttribute('aria-valuenow', '0')
  await expect.poll(() => lightOf(keyboard)[0]).toBe(BREATH)

  // Plays a change made on the keyboard itself: a copy of the current light in which just the mode
  // becomes 4. No click on the page leads to "Wave" here.
  keyboard.change(commands.SET_LEDPARAM, lightOf(keyboard).with(0, WAVE), 0x04)
  await expect(mode(page, 'Wave')).toHaveAttribute('aria-pressed', 'true')
})

test('the keys glow as their light does, and a list opens where it is seen whole', async ({ page, keyboard: _ }) => {
  // Can be built before the page is opened, because a locator looks for its element anew at each
  // assertion.
  const glow = expect(key(page, 'KeyA'))
  await openLights(page)
  await mode(page, 'Steady').click()
  await press(page, 'Custom colour')
  await page.locator('input[type=color]').fill('#ff0000', { force: true })
  // Just the start of the computed shadow is compared, its colour, so offsets and blur may change
  // freely. For "Off" the colour is fully transparent.
  await glow.toHaveCSS('box-shadow', /^rgb\(255, 0, 0\)/)
  await mode(page, 'Off').click()
  await glow.toHaveCSS('box-shadow', /^rgba\(0, 0, 0, 0\)/)
  await mode(page, 'My picture').click()
  await page.getByRole('button', { name: 'Picture: 1' }).click()
  for (const name of ['1', '5']) {
    // A ratio of 1 asks for the whole entry inside the viewport. The text filter matches
    // substrings, so exactly one entry may contain each digit.
    await expect(page.getByRole('listitem').filter({ hasText: name })).toBeInViewport({ ratio: 1 })
  }
})

test('through the browser there are no works, and music leads to the local services', async ({
  page,
  keyboard: _plugged,
}) => {
  await openLights(page)
  // A list of texts must match in number and order, so this also proves that there is no tab "My
  // works".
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

  test('the IoT manager drives the keys in "Music", again after each edit and when it has restarted', async ({
    page,
    keyboard,
    services,
  }) => {
    const isLit = async () => {
      await expect.poll(() => keyboard.state.hostColours?.length).toBe(378)
      // Whoever drives the keys goes on; this manager shows them one picture each time.
      delete keyboard.state.hostColours
    }
    await openLights(page)
    await mode(page, 'Music').click()
    await isLit()
    await press(page, 'Keyboard')
    await remap(page, 'CapsLock', 'A')
    await isLit()
    // 4 is the HID usage of the key A, so the edit itself was written while the lights were
    // driven.
    expect(actionOf(keyboard, 'CapsLock')).toEqual([0, 4, 0, 0])
    await services.restartManager()
    await isLit()
  })

  test('to look at the painting changes no light, and an opened work stays when an older question is answered', async ({
    page,
    keyboard,
  }) => {
    const named = (code: EditedKey, name: string) => expect(key(page, code)).toHaveAccessibleName(name)
    const row = page.getByRole('row').nth(1)
    await openLights(page)
    await openTab(page, 'Paint')
    await key(page, 'KeyQ').click()
    await press(page, 'Picture')
    // Accepts the name that the dialog proposes.
    await page.keyboard.press('Enter')
    await expect(page.getByText('The effect is saved')).toBeVisible()
    // Painted after the save, so W belongs to the painting but not to the saved work. That
    // difference tells the two apart below.
    await key(page, 'KeyW').click()
    await openTab(page, 'My works')
    await row.getByRole('button', { name: 'Apply' }).click()
    await expect(page.getByText('Saved to the device')).toBeVisible()

    await openTab(page, 'Effects')
    await mode(page, 'Wave').click()
    await expect.poll(() => lightOf(keyboard)[0]).toBe(WAVE)
    await openTab(page, 'Paint')
    // The name must match as a whole, so a bare "W" means an unpainted key: the applied work has
    // replaced the painting. Undo then brings the colour of W back.
    await named('KeyW', 'W')
    await press(page, 'Undo')
    await named('KeyW', 'W, #7184f1')
    // Neither opening the painting nor undoing in it may write to the keyboard, so the mode is
    // still the 4 chosen before.
    expect(lightOf(keyboard)[0]).toBe(WAVE)

    // Another picture, which is dark, and slow to come.
    await page.getByRole('button', { name: /^Picture: / }).click()
    await page.getByRole('listitem').getByRole('button', { name: '2', exact: true }).click()
    // Slows the keyboard down so that the picture is still on its way when the work is opened for
    // editing.
    keyboard.delay = 300
    await press(page, 'Load picture')
    await openTab(page, 'My works')
    await row.getByRole('button', { name: 'More' }).click()
    await press(page, 'Edit')
    // Shows that the older question is still open at this moment. Once the button is enabled
    // again, its answer has come, and Q must still have the colour of the work, not the dark of
    // the picture.
    await expect(page.getByRole('button', { name: 'Load picture' })).toBeDisabled()
    keyboard.delay = 0
    await expect(page.getByRole('button', { name: 'Load picture' })).toBeEnabled()
    await named('KeyQ', 'Q, #7184f1')
  })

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
    // Matches while Q is drawn in the painted colour. Seeing it attached and then gone proves that
    // the preview moves from one frame to another.
    const previewed = page.getByRole('dialog').locator('[data-key=KeyQ] rect[fill="#7184f1"]')
    await expect(previewed).toBeAttached()
    await expect(previewed).not.toBeAttached()
    await page.keyboard.press('Escape')

    await row.getByRole('button', { name: 'Dot', exact: true }).click()
    await page.keyboard.type('Spot')
    await page.keyboard.press('Enter')
    await expect(page.getByText('The name is changed')).toBeVisible()
    await expect(row).toContainText('Spot')

    await row.getByRole('button', { name: 'Apply' }).click()
    await expect(page.getByText('Saved to the device')).toBeVisible()
    // Two frames were written, the same number as the two "Time: 100 ms" buttons found when the
    // work is edited.
    expect(keyboard.state.animationLength).toBe(2)

    await row.getByRole('button', { name: 'More' }).click()
    await press(page, 'Edit')
    await expect(page.getByRole('button', { name: 'Time: 100 ms' })).toHaveCount(2)
    // Both ways of saving must propose the name of the opened work. Escape leaves the dialog
    // without saving, so the list still has one work to delete.
    for (const kind of ['Picture', 'Animation']) {
      await press(page, kind)
      await expect(page.getByRole('textbox', { name: 'Name of the effect' })).toHaveValue('Spot')
      await page.keyboard.press('Escape')
    }

    await openTab(page, 'My works')
    await row.getByRole('button', { name: 'Delete' }).click()
    await page.keyboard.press('Enter')
    await expect(page.getByText('No effect is saved for this keyboard yet')).toBeVisible()
    // The page is not touched after this: the empty list has to turn into the failure message by
    // itself.
    services.end()
    await expect(page.getByText('The list could not be loaded')).toBeVisible()
  })
})
