/*
 * Drives the Fn layer view of the page and checks the result in the simulated keyboard's own
 * state, not only on the screen. The tests click or remap through the page and then poll the key's
 * four bytes, because a write reaches the keyboard some time after the click. The ordinary layer
 * is read beside the Fn layer, so that a change that spills from one into the other is caught.
 */
import type { Page } from '@playwright/test'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { expect, test } from './fixtures'
import { actionOf, key, remap, slots } from './keys'

/**
 * Each number is used in two ways: as the index into the keyboard's Fn layers, and as the byte at
 * index 1 of its option settings.
 */
const systems = { windows: 0, mac: 1, android: 3 }

/** What the keyboard does when the key is pressed together with Fn. */
const fnActionOf = ({ state }: SimulatedMagneticKeyboard, code: keyof typeof slots, system = systems.windows) =>
  state.fnLayers[system][0].slice(slots[code] * 4, slots[code] * 4 + 4)

const optionsOf = ({ state }: SimulatedMagneticKeyboard) => state.settings[commands.SET_KBOPTION]

async function openFnLayer(page: Page): Promise<void> {
  await page.goto('/')
  await page.getByRole('button', { name: 'Fn layer' }).click()
}

test('a key gets a function on the Fn layer alone, is cleared and restored; system keys take none', async ({
  page,
  keyboard,
}) => {
  // Taken before the page is opened, as the state that "Restore keys" has to bring back for F1 and
  // that CapsLock must still have at the end.
  const own = { CapsLock: fnActionOf(keyboard, 'CapsLock'), F1: fnActionOf(keyboard, 'F1') }
  await openFnLayer(page)
  await remap(page, 'CapsLock', 'L-Ctrl', 'C')
  // The bytes carry HID usages: 224 is left Ctrl and 6 is C. On the ordinary layer CapsLock keeps
  // its own usage, 57.
  await expect.poll(() => fnActionOf(keyboard, 'CapsLock')).toEqual([0, 224, 6, 0])
  expect(actionOf(keyboard, 'CapsLock')).toEqual([0, 0, 57, 0])

  await page.getByRole('tab', { name: 'Clear function' }).click()
  await key(page, 'CapsLock').click()
  await page.getByRole('button', { name: 'Clear function' }).click()
  await expect.poll(() => fnActionOf(keyboard, 'CapsLock')).toEqual([0, 0, 0, 0])
  // The model gives this one a function on the Fn layer.
  await key(page, 'F1').click()
  await page.getByRole('button', { name: 'Clear function' }).click()
  await expect.poll(() => fnActionOf(keyboard, 'F1')).toEqual([0, 0, 0, 0])
  // Both keys hold four zeros now, yet only F1 differs from what the model gives it, so only F1
  // has a tooltip.
  await key(page, 'F1').hover()
  await expect(page.getByRole('tooltip')).toHaveText('Fn + F1Disabled')
  await key(page, 'CapsLock').hover()
  await expect(page.getByRole('tooltip')).toBeHidden()

  // It never did anything on this layer.
  const restore = page.getByRole('button', { name: 'Restore keys' })
  await key(page, 'CapsLock').click()
  await expect(restore).toBeDisabled()
  await key(page, 'F1').click()
  await restore.click()
  await expect.poll(() => fnActionOf(keyboard, 'F1')).toEqual(own.F1)

  await page.getByRole('tab', { name: 'Key combination' }).click()
  await key(page, 'Fn').click()
  await expect(page.getByText('This is a system key')).toBeVisible()
  await expect(page.getByRole('button', { name: 'A', exact: true })).toBeDisabled()

  // The opposite direction: a remap on the ordinary layer (4 is A) must leave the Fn layer alone.
  await page.getByRole('button', { name: 'Keyboard', exact: true }).click()
  await remap(page, 'CapsLock', 'A')
  await expect.poll(() => actionOf(keyboard, 'CapsLock')).toEqual([0, 4, 0, 0])
  expect(fnActionOf(keyboard, 'CapsLock')).toEqual(own.CapsLock)
})

test('a keyboard set to Android says that it has no Fn layer, and is switched to a system with one', async ({
  page,
  keyboard,
}) => {
  // Set before the page opens, so that Android is what it reads first.
  keyboard.state.settings[commands.SET_KBOPTION] = [commands.SET_KBOPTION + 128, systems.android, 0, 1]
  await openFnLayer(page)
  await expect(page.getByText('no Fn layer for this system')).toBeVisible()
  await page.getByRole('button', { name: 'System: Android' }).click()
  await page.getByRole('button', { name: 'macOS' }).click()
  await remap(page, 'KeyE', 'A')
  await expect.poll(() => fnActionOf(keyboard, 'KeyE', systems.mac)).toEqual([0, 4, 0, 0])
  // Only the system at index 1 has changed, from 3 to 1. The 0 and 1 behind it must survive the
  // switch.
  await expect.poll(() => optionsOf(keyboard)?.slice(1, 4)).toEqual([systems.mac, 0, 1])
})
