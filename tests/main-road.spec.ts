/*
 * Follows the two basic edits, a remapped key and a changed travel, from the page into the
 * simulated keyboard and back. The same tests run once for each link, since both must carry reads,
 * writes and failures alike. Edits are made on the page, polled in the keyboard's state, and then
 * looked for on the page after something was restarted. Faults set on the keyboard make it refuse
 * or drop reports.
 */
import type { Page } from '@playwright/test'
import { MagnetismOp, magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import { simulatedDevices } from '@/simulator/devices/simulated-devices'
import { expect, test } from './fixtures'
import { actionOf, key, remap, travelOf } from './keys'

/**
 * An action takes four bytes. Caps Lock has its HID usage 57 in the third, and A has 4 in the
 * second.
 */
const plainCaps = [0, 0, 57, 0]
const capsAsA = [0, 4, 0, 0]

/** The page shows both edits, whatever it was told to show before. */
async function expectEdits(page: Page): Promise<void> {
  await page.getByRole('tab', { name: 'Remap keys' }).click()
  await key(page, 'CapsLock').hover()
  await expect(page.getByRole('tooltip')).toContainText('A')
  await page.getByRole('tab', { name: 'Magnetic switches' }).click()
  await key(page, 'KeyW').click()
  // 1.2 was typed; the field shows two decimals.
  await expect(page.getByRole('textbox', { name: 'Actuation point' })).toHaveValue('1.20')
}

for (const link of ['browser', 'services'] as const) {
  test.describe(`over the ${link === 'browser' ? "browser's HID interface" : 'local services'}`, () => {
    // Holds for this describe block alone, so each round of the loop has its own link.
    test.use({ link })

    test('a remapped key and a travel stay, whatever is restarted', async ({ page, keyboard, ports }) => {
      await page.goto('/')
      await remap(page, 'CapsLock', 'A')
      await page.getByRole('tab', { name: 'Magnetic switches' }).click()
      await key(page, 'KeyW').click()
      await page.getByRole('textbox', { name: 'Actuation point' }).fill('1.2')
      await page.keyboard.press('Enter')
      // Both edits must have arrived before the reload, which could otherwise cut off a write.
      await expect.poll(() => actionOf(keyboard, 'CapsLock')).toEqual(capsAsA)
      await expect.poll(() => travelOf(keyboard, MagnetismOp.触发行程, 'KeyW')).toBe(1.2)

      await page.reload()
      await expectEdits(page)

      ports.unplug(keyboard)
      // Without this wait the keyboard could be back before the page noticed that it was gone.
      await expect(key(page, 'CapsLock')).toBeHidden()
      ports.plugIn(keyboard)
      await expectEdits(page)

      // A new keyboard starts from the old one's memory and the page's own storage is emptied, so
      // the edits can come from the device alone.
      const memory = JSON.stringify(keyboard.state)
      ports.unplug(keyboard)
      ports.plugIn(simulatedDevices.keyboard({ load: () => memory, save: () => {} }))
      await page.evaluate(() => localStorage.clear())
      await page.reload()
      await expectEdits(page)
    })

    test('a refused write is repeated until the keyboard takes it', async ({ page, keyboard }) => {
      let refusals = 0
      // Counts every write of the key matrix, also the one let through: tries 1 to 3 are refused,
      // the fourth passes and leaves the count at 4.
      keyboard.fault = ([command]) => (command === commands.SET_KEYMATRIX && refusals++ < 3 ? 'refuse' : undefined)
      await page.goto('/')
      await remap(page, 'CapsLock', 'A')
      await expect.poll(() => actionOf(keyboard, 'CapsLock')).toEqual(capsAsA)
      expect(refusals).toBeGreaterThan(3)
    })

    test('a keyboard that leaves during a write shows on its return what it holds', async ({
      page,
      keyboard,
      ports,
    }) => {
      keyboard.fault = ([command]) => {
        if (command !== commands.SET_KEYMATRIX) return undefined
        // Pulls the plug in the middle of the write, which is then lost.
        ports.unplug(keyboard)
        return 'drop'
      }
      await page.goto('/')
      await remap(page, 'CapsLock', 'A')
      await expect(page.getByText('disconnected before it took the last changes')).toBeVisible()
      // Must come before the keyboard returns, or its next write would unplug it again.
      keyboard.fault = () => undefined
      ports.plugIn(keyboard)
      await key(page, 'CapsLock').hover()
      await expect(page.getByRole('tooltip')).toBeHidden()
      expect(actionOf(keyboard, 'CapsLock')).toEqual(plainCaps)
      await remap(page, 'CapsLock', 'A')
      await expect.poll(() => actionOf(keyboard, 'CapsLock')).toEqual(capsAsA)
    })
  })
}
