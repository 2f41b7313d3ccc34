import type { Page } from '@playwright/test'
import type { MagnetismOp } from '@/device/families/magnetic-keyboard-commands'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'

/** Places of the keys that tests edit in the keyboard's tables: six to a column. */
export const slots = { CapsLock: 3, F1: 6, KeyQ: 8, KeyW: 14, KeyE: 20, KeyR: 26 }

export type EditedKey = keyof typeof slots

export const slotOf = (code: EditedKey) => slots[code]

export const key = (page: Page, code: string) => page.locator(`[data-key=${code}]`)

export const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

/** Makes a key press others, as a user does. */
export async function remap(page: Page, code: EditedKey, ...names: string[]): Promise<void> {
  await key(page, code).click()
  for (const name of names) await press(page, name)
  await page.getByRole('button', { name: 'Apply' }).click()
}

/** Puts a macro on a key, on the keyboard's page. */
export async function playOn(page: Page, code: EditedKey, macro: string): Promise<void> {
  await press(page, 'Keyboard')
  await page.getByRole('tab', { name: 'Macros' }).click()
  await key(page, code).click()
  await press(page, macro)
  await press(page, 'Apply')
}

/** What the keyboard itself does when the key is pressed. */
export const actionOf = ({ state }: SimulatedMagneticKeyboard, code: EditedKey, layer = 0) =>
  state.layers[0][layer].slice(slots[code] * 4, slots[code] * 4 + 4)

/** One of the distances that the keyboard holds for the key, in millimetres. */
export const travelOf = ({ state }: SimulatedMagneticKeyboard, op: MagnetismOp, code: EditedKey) =>
  (state.magnetism[0][op]?.[slots[code] * 2] ?? 0) / 100
