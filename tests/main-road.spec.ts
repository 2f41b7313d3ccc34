import type { Page } from '@playwright/test'
import { MagnetismOp, magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import type { SimulatedMagneticKeyboard } from '@/simulator/magnetic-keyboard'
import { simulatedDevices } from '@/simulator/simulated-devices'
import { expect, test } from './fixtures'

/** Slots of the keys that are edited: six to a column. */
const CAPS = 3
const W = 14
const plainCaps = [0, 0, 57, 0]
const capsAsA = [0, 4, 0, 0]

const key = (page: Page, code: string) => page.locator(`[data-key=${code}]`)

const capsOf = ({ state }: SimulatedMagneticKeyboard) => state.layers[0][0].slice(CAPS * 4, CAPS * 4 + 4)

const travelOfW = ({ state }: SimulatedMagneticKeyboard) => state.magnetism[0][MagnetismOp.触发行程][W * 2]

async function makeCapsAnA(page: Page): Promise<void> {
  await page.getByRole('tab', { name: 'Remap keys' }).click()
  await key(page, 'CapsLock').click()
  await page.getByRole('button', { name: 'A', exact: true }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()
}

/** The page shows both edits, whatever it was told to show before. */
async function expectEdits(page: Page): Promise<void> {
  await page.getByRole('tab', { name: 'Remap keys' }).click()
  // The keyboard is drawn before it was read, and its tips tell what is known when the pointer comes.
  await expect(async () => {
    await key(page, 'KeyW').hover()
    await key(page, 'CapsLock').hover()
    await expect(page.getByRole('tooltip')).toContainText('A', { timeout: 1000 })
  }).toPass()
  await page.getByRole('tab', { name: 'Magnetic switches' }).click()
  await key(page, 'KeyW').click()
  await expect(page.getByRole('textbox', { name: 'Actuation point' })).toHaveValue('1.20')
}

for (const link of ['browser', 'services'] as const) {
  test.describe(`over the ${link === 'browser' ? "browser's HID interface" : 'local services'}`, () => {
    test.use({ link })

    test('a remapped key and a travel stay, whatever is restarted', async ({ page, keyboard, ports }) => {
      await page.goto('/')
      await makeCapsAnA(page)
      await page.getByRole('tab', { name: 'Magnetic switches' }).click()
      await key(page, 'KeyW').click()
      await page.getByRole('textbox', { name: 'Actuation point' }).fill('1.2')
      await page.keyboard.press('Enter')
      await expect.poll(() => capsOf(keyboard)).toEqual(capsAsA)
      await expect.poll(() => travelOfW(keyboard)).toBe(120)

      await page.reload()
      await expectEdits(page)

      ports.unplug(keyboard)
      await expect(key(page, 'CapsLock')).toBeHidden()
      ports.plugIn(keyboard)
      await expectEdits(page)

      const memory = JSON.stringify(keyboard.state)
      ports.unplug(keyboard)
      ports.plugIn(simulatedDevices.keyboard({ load: () => memory, save: () => {} }))
      await page.evaluate(() => localStorage.clear())
      await page.reload()
      await expectEdits(page)
    })

    test('a refused write is repeated until the keyboard takes it', async ({ page, keyboard }) => {
      let refusals = 0
      keyboard.fault = ([command]) => (command === commands.SET_KEYMATRIX && refusals++ < 3 ? 'refuse' : undefined)
      await page.goto('/')
      await makeCapsAnA(page)
      await expect.poll(() => capsOf(keyboard)).toEqual(capsAsA)
      expect(refusals).toBeGreaterThan(3)
    })

    test('a keyboard that leaves during a write shows on its return what it holds', async ({
      page,
      keyboard,
      ports,
    }) => {
      keyboard.fault = ([command]) => {
        if (command !== commands.SET_KEYMATRIX) return undefined
        ports.unplug(keyboard)
        return 'drop'
      }
      await page.goto('/')
      await makeCapsAnA(page)
      await expect(page.getByText('disconnected before it took the last change')).toBeVisible()
      keyboard.fault = () => undefined
      ports.plugIn(keyboard)
      await key(page, 'CapsLock').hover()
      await expect(page.getByRole('tooltip')).toBeHidden()
      expect(capsOf(keyboard)).toEqual(plainCaps)
      await makeCapsAnA(page)
      await expect.poll(() => capsOf(keyboard)).toEqual(capsAsA)
    })
  })
}
