/*
 * Edits keys, travels, macros and profiles through the page and then looks into the simulated
 * keyboard to see what arrived. Most tests click in the page, poll the keyboard's tables until
 * they hold the expected bytes, and compare them with what the page shows. The simulated keyboard
 * can also answer late, refuse commands or change its profile by itself, which brings about the
 * moments when an edit and a reading overlap. Such faults and delays are set in the middle of a
 * test, so their place among the clicks matters.
 */
import type { Page } from '@playwright/test'
import { magneticKeyboardCommands as commands, MagnetismOp } from '@/device/families/magnetic-keyboard-commands'
import { readOf } from '@/device/families/reports'
import { expect, plugIn, test } from './fixtures'
import { actionOf, key, press, remap, slotOf, travelOf } from './keys'

const value = (page: Page, name: string) => page.getByRole('group', { name })

async function openTravels(page: Page): Promise<void> {
  await page.goto('/')
  await page.getByRole('tab', { name: 'Magnetic switches' }).click()
}

test('a key takes a combination, is restored, and the next key is one click away', async ({ page, keyboard }) => {
  await page.goto('/')
  await key(page, 'KeyW').click()
  // It is not applied, so it is not for the next key either.
  await press(page, 'Home')
  await remap(page, 'CapsLock', 'L-Ctrl', 'C')
  // A combination puts the codes of L-Ctrl and C into the second and third bytes. The key's own
  // function, expected after the restore, has its code in the third byte alone.
  await expect.poll(() => actionOf(keyboard, 'CapsLock')).toEqual([0, 224, 6, 0])
  // Home was chosen for KeyW but never applied, so the key still has its own function.
  expect(actionOf(keyboard, 'KeyW')).toEqual([0, 0, 26, 0])

  await key(page, 'CapsLock').click()
  await page.getByRole('button', { name: 'Restore keys' }).click()
  await expect.poll(() => actionOf(keyboard, 'CapsLock')).toEqual([0, 0, 57, 0])
})

test('an edit right after another profile was chosen goes to that one', async ({ page, keyboard }) => {
  // KeyE has slot 20 and each slot takes four bytes, hence 80 to 84, here for the first two
  // profiles.
  const actionsOfE = () => [0, 1].map(profile => keyboard.state.layers[profile][0].slice(80, 84))
  await page.goto('/')
  await expect(key(page, 'KeyE')).toBeEnabled()
  // Set only after the first reading has enabled the keys, so that the slow answers fall on the
  // change of profile and the edit that follows at once.
  keyboard.delay = 20
  await page.getByRole('button', { name: 'Profile 1' }).click()
  await page.getByRole('button', { name: 'Profile 2' }).click()
  await remap(page, 'KeyE', 'A')
  await expect.poll(actionsOfE).toEqual([
    [0, 0, 8, 0],
    [0, 4, 0, 0],
  ])
})

test('the page says that a key is being saved, though the keyboard is not read yet', async ({ page, keyboard }) => {
  // The refused debounce read keeps the reading unfinished, and the refused matrix write keeps the
  // edit unsaved, so both states last long enough to be seen.
  const slow: number[] = [readOf(commands.SET_DEBOUNCE), commands.SET_KEYMATRIX]
  keyboard.fault = ([command]) => (slow.includes(command) ? 'refuse' : undefined)
  const header = page.getByRole('banner')
  await page.goto('/')
  await expect(header).toContainText('Reading...')
  await remap(page, 'CapsLock', 'A')
  await expect(header).toContainText('Saving...')
  // The fault looks into this list at each command, so emptying it lets the reading and the edit
  // go through.
  slow.length = 0
  await expect(header).not.toContainText('...')
  expect(actionOf(keyboard, 'CapsLock')).toEqual([0, 4, 0, 0])
})

test('the page says so while it still shows the keys of the profile before', async ({ page, keyboard }) => {
  // Each key has two entries in this table, so KeyW begins at 14 * 2 = 28. Hundredths of a
  // millimetre are stored, and 60 is shown as 0.60 mm.
  keyboard.state.magnetism[1][MagnetismOp.触发行程][slotOf('KeyW') * 2] = 60
  const header = page.getByRole('banner')
  const keys = page.getByRole('main').getByRole('status')
  await openTravels(page)
  await expect(key(page, 'KeyW')).toHaveAccessibleName(/2.00 mm/)
  await key(page, 'KeyW').click()
  // First these are saved.
  keyboard.delay = 1000
  // One PageDown takes 0.10 mm off the 2.00 mm. The profile is changed while this edit is still on
  // its way.
  await value(page, 'Actuation point').getByRole('slider').press('PageDown')
  await press(page, 'Profile 1')
  await press(page, 'Profile 2')
  await expect(keys).toHaveText('Reading...')
  await expect(header).toContainText('Saving...')
  // Quicker answers let the saving end, yet leave the reading of the new profile long enough to be
  // noticed.
  keyboard.delay = 100
  await expect(header).toContainText('Reading...')
  // Until the second profile is read, the key shows the edited travel of the first, and only then
  // its 0.60 mm.
  await expect(key(page, 'KeyW')).toHaveAccessibleName(/1.90 mm/)
  await expect(header).not.toContainText('Reading...')
  await expect(key(page, 'KeyW')).toHaveAccessibleName(/0.60 mm/)
  await expect(keys).toBeHidden()
})

test('nothing is said to be read while a keyboard sleeps', async ({ page, ports }) => {
  const link = plugIn(ports, 'bluetooth-keyboard')
  await openTravels(page)
  await expect(key(page, 'KeyW')).toHaveAccessibleName(/2.00 mm/)
  await press(page, 'Profile 1')
  await press(page, 'Profile 2')
  // The text stands both in the banner and over the keys. Both must be there before the keyboard
  // falls asleep, or their absence afterwards would prove nothing.
  await expect(page.getByText('Reading...')).toHaveCount(2)
  link.sleep(true)
  await expect(page.getByText('Wake the device to change its settings')).toHaveCount(2)
  await expect(page.getByText('Reading...')).toHaveCount(0)
})

test('a key takes a function, and a disabled one is found in its list', async ({ page, keyboard }) => {
  await page.goto('/')
  await page.getByRole('tab', { name: 'Functions' }).click()
  await key(page, 'KeyE').click()
  await page.getByRole('button', { name: 'Mute' }).click()
  await page.getByRole('button', { name: 'Apply' }).click()
  await expect.poll(() => actionOf(keyboard, 'KeyE')).toEqual([3, 0, 226, 0])

  await page.getByRole('tab', { name: 'Disable key' }).click()
  await key(page, 'KeyE').click()
  await page.getByRole('button', { name: 'Disable key' }).click()
  // Four zeros mean that the key does nothing. A function such as Mute differs from a key press in
  // its first byte, 3 instead of 0.
  await expect.poll(() => actionOf(keyboard, 'KeyE')).toEqual([0, 0, 0, 0])
  // The disabled key is now chosen by its name in the list instead of on the keyboard, and
  // restoring it empties that list.
  await page.getByRole('button', { name: 'E', exact: true }).click()
  await page.getByRole('button', { name: 'Restore keys' }).click()
  await expect(page.getByText('No keys are disabled')).toBeVisible()
})

test('a key plays a macro in its own way; a damaged one costs only itself', async ({ page, keyboard }) => {
  const event = [true, false].map(isDown => ({ type: 'keyboard', keyCode: 'KeyB', isDown }))
  const macro = { id: 'one', name: 'Reload', delay: 1, loopTime: 1, type: '循环次数', event }
  // The damaged macro comes first and its event lacks a key, so a loader that gave up there would
  // lose Reload as well.
  const stored = JSON.stringify([{ ...macro, id: 'two', name: 'Damaged', event: [{ type: 'keyboard' }] }, macro])
  await page.addInitScript(stored => localStorage.setItem('ALL_MACROS', stored), stored)
  await page.goto('/')
  await page.getByRole('tab', { name: 'Macros' }).click()
  await key(page, 'KeyE').click()
  await page.getByRole('button', { name: 'Reload' }).click()
  await expect(page.getByRole('button', { name: 'Damaged' })).toBeHidden()
  // The count goes to the keyboard in two bytes, low byte first, so 65535 is the most it can hold.
  // The 3 typed next arrives as 3, 0.
  await page.locator('fieldset').getByRole('textbox').fill('70000')
  await page.keyboard.press('Enter')
  await expect(page.getByText('at most 65535 times')).toBeVisible()
  await page.locator('fieldset').getByRole('textbox').fill('3')
  await page.getByRole('button', { name: 'Apply' }).click()
  await expect.poll(() => actionOf(keyboard, 'KeyE')).toEqual([9, 0, 0, 0])
  expect(keyboard.state.macros[0].slice(0, 3)).toEqual([3, 0, 5])

  await key(page, 'KeyE').hover()
  await expect(page.getByRole('tooltip')).toContainText('Macro (Reload)')

  await key(page, 'CapsLock').click()
  await page.getByRole('button', { name: 'Reload' }).click()
  // A second press lets the macro go again, which leaves nothing to apply. The third press below
  // chooses it once more.
  await page.getByRole('button', { name: 'Reload' }).click()
  await expect(page.getByRole('button', { name: 'Apply' })).toBeDisabled()
  await page.getByRole('button', { name: 'Reload' }).click()
  await page.getByRole('button', { name: 'Toggle' }).click()
  await page.getByRole('button', { name: 'Apply' }).click()
  // The same macro gives other bytes than on KeyE, because Toggle was chosen here instead of a
  // count.
  await expect.poll(() => actionOf(keyboard, 'CapsLock')).toEqual([9, 1, 1, 0])
  // The stored text is unchanged, so the damaged macro is hidden from the user but not deleted.
  expect(await page.evaluate(() => localStorage.getItem('ALL_MACROS'))).toBe(stored)
})

test('W, A, S and D change places with the arrow keys', async ({ page, keyboard }) => {
  await page.goto('/')
  await page.getByRole('button', { name: 'WASD swap' }).click()
  await page.getByRole('switch').click()
  await page.keyboard.press('Escape')
  await key(page, 'KeyW').hover()
  await expect(page.getByRole('tooltip')).toContainText('WASD swap (↑)')
  // The keyboard may hold no entry for this command before the switch is saved, hence the optional
  // access while polling.
  await expect.poll(() => keyboard.state.settings[commands.SET_KBOPTION]?.[5]).toBe(1)
})

test('a number that is still being typed does not go to the profile that is chosen on the keyboard', async ({
  page,
  keyboard,
}) => {
  await openTravels(page)
  await key(page, 'KeyW').click()
  const field = page.getByRole('textbox', { name: 'Actuation point' })
  // Without Enter the number is still a draft. It must vanish with the change of profile, or it
  // would be written to a profile it was not meant for.
  await field.fill('0.4')
  keyboard.switchProfile(1)
  await expect(field).toHaveValue('2.00')
  await field.fill('0.6')
  await field.press('Enter')
  const travels = () =>
    [0, 1].map(profile => keyboard.state.magnetism[profile][MagnetismOp.触发行程][slotOf('KeyW') * 2])
  // The first profile keeps its 200, that is 2.00 mm, and only the 0.6 confirmed later reaches the
  // second, as 60.
  await expect.poll(travels).toEqual([200, 60])
})

test('a travel is dragged or typed, and goes to all keys selected', async ({ page, keyboard }) => {
  await openTravels(page)
  await key(page, 'CapsLock').click()
  // On this tab a click adds to the selection, so CapsLock and KeyW are now edited together.
  await key(page, 'KeyW').click()
  const rail = (await value(page, 'Actuation point').getByRole('slider').boundingBox())!
  // Opens the list of profiles, which the press on the slider must close without losing the drag.
  await page.getByRole('button', { name: 'Profile 1' }).click()
  await page.mouse.move(rail.x + rail.width / 2, rail.y + rail.height / 2)
  await page.mouse.down()
  // The left end of the rail is the smallest travel, 0.1 mm.
  await page.mouse.move(rail.x, rail.y + rail.height / 2, { steps: 5 })
  await page.mouse.up()
  await expect(page.getByRole('button', { name: 'Profile 2' })).toBeHidden()
  await expect.poll(() => travelOf(keyboard, MagnetismOp.触发行程, 'KeyW')).toBe(0.1)

  const field = page.getByRole('textbox', { name: 'Actuation point' })
  await field.fill('1.2')
  await field.press('Enter')
  await expect.poll(() => travelOf(keyboard, MagnetismOp.触发行程, 'KeyW')).toBe(1.2)
  expect(travelOf(keyboard, MagnetismOp.触发行程, 'CapsLock')).toBe(1.2)

  await field.fill('0,8')
  // The click takes the focus from the field, which applies the draft to the keys selected before
  // it. A comma counts as a decimal point, so KeyW gets 0.8 while the field turns to the 2.00 of
  // KeyE.
  await key(page, 'KeyE').click()
  await expect(field).toHaveValue('2.00')
  await expect.poll(() => travelOf(keyboard, MagnetismOp.触发行程, 'KeyW')).toBe(0.8)
  // An empty field is no number, so Enter brings the last value back.
  await field.fill('')
  await field.press('Enter')
  await expect(field).toHaveValue('2.00')

  // Two presses may come before the next frame.
  await page.evaluate(() => (window.requestAnimationFrame = () => 0))
  const slider = value(page, 'Actuation point').getByRole('slider')
  await slider.press('PageDown')
  await slider.press('PageDown')
  // With no frame ever drawn, the second press must still start from the result of the first:
  // 2.00, 1.90, 1.80. Starting from the value on screen would end at 1.90.
  await expect.poll(() => travelOf(keyboard, MagnetismOp.触发行程, 'KeyE')).toBe(1.8)
})

test('many keys are restored after a question, and one whose function is out of view too', async ({
  page,
  keyboard,
}) => {
  await page.goto('/')
  await remap(page, 'KeyE', 'A')
  await expect.poll(() => actionOf(keyboard, 'KeyE')).toEqual([0, 4, 0, 0])
  await page.getByRole('tab', { name: 'Magnetic switches' }).click()
  const [restore, question] = [page.getByRole('button', { name: 'Restore keys' }), page.getByRole('dialog')]
  // Even a single key leads to a question here, because this tab does not show the function that
  // would be lost with its travels.
  await key(page, 'KeyE').click()
  await restore.click()
  await expect(question).toContainText('lose the function you gave them: E')
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: 'All', exact: true }).click()
  await restore.click()
  await expect(question).toContainText('87 keys')
  // Asking alone changes nothing; the function goes only when the dialog is confirmed.
  expect(actionOf(keyboard, 'KeyE')).toEqual([0, 4, 0, 0])
  // What was asked doesn't hold for a profile that is chosen on the keyboard meanwhile.
  keyboard.switchProfile(1)
  await expect(question).toBeHidden()
  keyboard.switchProfile(0)
  // The page has to follow the keyboard back to the first profile before the restore, which would
  // otherwise concern the second.
  await expect(page.getByRole('button', { name: 'Profile 1' })).toBeVisible()
  await restore.click()
  await question.getByRole('button', { name: 'Restore keys' }).click()
  await expect.poll(() => actionOf(keyboard, 'KeyE')).toEqual([0, 0, 8, 0])
})

test('dead zones that were chosen for one profile are not offered to another', async ({ page, keyboard }) => {
  await page.goto('/')
  await page.getByRole('tab', { name: 'Magnetic switches' }).click()
  await key(page, 'KeyW').click()
  await page.getByRole('button', { name: 'Adjust' }).click()
  // The slider is moved but not confirmed, so the values exist only in the dialog, which must
  // close with its profile.
  await page.getByRole('dialog').getByRole('slider').first().press('End')
  keyboard.switchProfile(1)
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('a reset of its twin closes the keys for a moment, and leaves what was begun', async ({
  page,
  ports,
  keyboard,
}) => {
  const waiting = page.getByRole('main').getByText('Reading...')
  await page.goto('/')
  await key(page, 'KeyW').click()
  await press(page, 'C')
  const twin = plugIn(ports)
  await expect(page.getByRole('banner')).toContainText('QV645 1')
  // The first reading has to be over, so that the text seen after the reset can come only from the
  // reset.
  await expect(page.getByText('Reading...')).toHaveCount(0)
  twin.factoryReset()
  await expect(waiting).toBeVisible()
  // C was chosen before the twin's reset and must still be there to apply once the keys open
  // again.
  await press(page, 'Apply')
  await expect.poll(() => actionOf(keyboard, 'KeyW')).toEqual([0, 6, 0, 0])
})

test('rapid trigger and dead zones reach the keyboard', async ({ page, keyboard }) => {
  await openTravels(page)
  await key(page, 'KeyW').click()
  await page.getByRole('switch', { name: 'Full-travel rapid trigger' }).click()
  await value(page, 'Press sensitivity').getByRole('button', { name: 'Increase' }).click()
  // One step up is 0.01 mm, from 0.30 to 0.31.
  await expect.poll(() => travelOf(keyboard, MagnetismOp.RT触发行程, 'KeyW')).toBe(0.31)

  await page.getByRole('button', { name: 'Adjust' }).click()
  const bottom = page.getByRole('dialog').getByRole('slider').last()
  // A click close to the slider's upper edge sets a large value, so the check asks for more than
  // 0.9 mm and not for an exact number.
  await bottom.click({ position: { x: 12, y: 1 } })
  await page.keyboard.press('Enter')
  await expect.poll(() => travelOf(keyboard, MagnetismOp.死区, 'KeyW')).toBeGreaterThan(0.9)
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('a page is not closed over an edit that the keyboard has yet to take', async ({ page, keyboard }) => {
  await page.goto('/')
  await key(page, 'KeyE').click()
  await page.getByRole('button', { name: 'A', exact: true }).click()
  // A refused write keeps the edit pending, and that is what makes the page object to being
  // closed.
  keyboard.fault = ([command]) => (command === commands.SET_KEYMATRIX ? 'refuse' : undefined)
  await page.getByRole('button', { name: 'Apply' }).click()
  // Waiting begins together with closing, since the question may come at once and would be missed
  // by a later listener.
  const [question] = await Promise.all([page.waitForEvent('dialog'), page.close({ runBeforeUnload: true })])
  expect(question.type()).toBe('beforeunload')
  await question.dismiss()
  keyboard.fault = () => undefined
  await expect.poll(() => actionOf(keyboard, 'KeyE')).toEqual([0, 4, 0, 0])
  await page.close({ runBeforeUnload: true })
  // Closing with runBeforeUnload does not wait for the page to be gone, so this is polled.
  await expect.poll(() => page.isClosed()).toBe(true)
})

test('a keyboard takes an edit while its page is hidden, where the browser stretches every pause', async ({
  page,
  keyboard,
}) => {
  await page.goto('/')
  await key(page, 'KeyE').click()
  await page.getByRole('button', { name: 'A', exact: true }).click()
  // From here on no new timeout ever fires, which is the extreme case of a stretched pause. A
  // write that waited for one would never reach the keyboard.
  await page.evaluate(() => {
    Object.defineProperty(document, 'hidden', { value: true })
    window.setTimeout = (() => 0) as unknown as typeof setTimeout
  })
  await page.getByRole('button', { name: 'Apply' }).click()
  await expect.poll(() => actionOf(keyboard, 'KeyE')).toEqual([0, 4, 0, 0])
})

test('the frame says that a keyboard refuses an edit, and that it is saved at last', async ({ page, keyboard }) => {
  await page.goto('/')
  await expect(key(page, 'KeyE')).toBeEnabled()
  // Refuses the commands below 128, the edit among them, and answers the others.
  keyboard.fault = ([command]) => (command < 128 ? 'refuse' : undefined)
  await remap(page, 'KeyE', 'A')
  await expect(page.getByText('Saving...')).toBeVisible()
  await expect(page.getByText('The device refuses the change. Still trying...')).toBeVisible()
  keyboard.fault = () => undefined
  await expect(page.getByText('The device refuses the change. Still trying...')).toBeHidden()
  await expect.poll(() => actionOf(keyboard, 'KeyE')).toEqual([0, 4, 0, 0])
})

// Naming the fixture is what makes Playwright set it up, though the test has no use for the object
// itself.
test('a setting touched without a selection asks for keys', async ({ page, keyboard: _plugged }) => {
  await openTravels(page)
  // The force option skips Playwright's check that the heading itself would receive the click.
  await page.getByRole('heading', { name: 'Trigger points' }).click({ force: true })
  await expect(page.getByText('First choose one or more keys')).toBeVisible()
  await key(page, 'KeyW').click()
  await expect(page.getByText('First choose one or more keys')).toBeHidden()
})
