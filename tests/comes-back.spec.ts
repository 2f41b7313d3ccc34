/*
 * Pulls devices out and plugs them in again, and checks that the page returns to where its user
 * was. The first tests go through the pages for two devices and both links, and compare the open
 * page and tabs before and after. The last one looks at unfinished choices, with a second device
 * that may come back first.
 */
import { onEveryPage } from './every-page'
import { expect, plugIn, test } from './fixtures'
import { actionOf, key, press } from './keys'

test.use({ edition: 'web-Full' })

for (const link of ['browser', 'services'] as const) {
  test.describe(`through the ${link}`, () => {
    test.use({ link })

    for (const name of ['keyboard', 'mouse-nrf54l'] as const) {
      test(`a ${name} that was pulled out comes back on the page and the tabs that were open`, async ({
        page,
        ports,
      }) => {
        test.slow()
        const device = plugIn(ports, name)
        await page.goto('/')
        // Matches the current page in the navigation and the selected tabs, and is looked up
        // afresh at each use.
        const open = page.locator('nav [aria-current], main [role=tab][aria-selected=true]')
        const inView = page.getByRole('banner').getByRole('button', { name: 'QV' })
        await onEveryPage(page, async () => {
          await expect(page.locator('#outline')).toHaveCount(0)
          const before = await open.allTextContents()
          ports.unplug(device)
          // Waits until the page has noticed the loss; otherwise the checks below could pass on
          // what was there before.
          await expect(inView).toHaveCount(0)
          ports.plugIn(device)
          await expect(inView).toHaveCount(1)
          await expect(open).toHaveText(before)
        })
      })
    }
  })
}

test.describe('through the services, which know the keyboard again,', () => {
  test.use({ link: 'services' })

  test('whoever was choosing what keys do goes on with that, though a mouse was in view meanwhile', async ({
    page,
    keyboard,
    ports,
  }) => {
    await page.goto('/')
    const inView = page.getByRole('banner').getByRole('button', { name: 'QV645' })
    await expect(inView).toBeVisible()
    const mouse = plugIn(ports, 'mouse-ch585')
    // Unplugs both devices, then plugs them in by the order given, so that either can be the first
    // to be found.
    const comeBack = async (...order: (typeof keyboard | typeof mouse)[]) => {
      for (const device of [keyboard, mouse]) ports.unplug(device)
      await expect(inView).toHaveCount(0)
      for (const device of order) ports.plugIn(device)
      await expect(inView).toBeVisible()
    }

    await press(page, 'Keyboard')
    await page.getByRole('tab', { name: 'Advanced keys' }).click()
    await page.getByRole('tab', { name: 'MT' }).click()
    await key(page, 'KeyW').click()
    await press(page, 'C')
    await page.getByRole('slider', { name: 'Hold time' }).press('End')
    // Nothing has been applied yet, so the key and the time exist on the page alone and cannot be
    // read back from the keyboard.
    await comeBack(mouse, keyboard)
    await expect(page.getByRole('button', { name: 'Hold: C' })).toBeVisible()
    await expect(page.getByText('1000 ms')).toBeVisible()
    await press(page, 'Apply')
    await expect.poll(() => actionOf(keyboard, 'KeyW')).toEqual([0, 6, 0, 0])

    await page.getByRole('tab', { name: 'Magnetic switches' }).click()
    for (const code of ['KeyQ', 'KeyE']) await key(page, code).click()
    await comeBack(keyboard, mouse)
    await expect(page.getByRole('option', { selected: true })).toHaveCount(2)
  })
})
