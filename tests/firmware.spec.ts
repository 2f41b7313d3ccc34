/*
 * Upgrades the firmware of plugged-in devices through the page, and recovers keyboards that are
 * left in their boot loader. The ports fixture plugs devices in and out, the cloud fixture has to
 * be named for firmware to be found, and keyboard.fault sees the packets, so a test can break off
 * a transfer midway. Recovery needs the number of the model, which the page either remembers from
 * the broken upgrade or has to ask for.
 */
import { expect, plugIn, test } from './fixtures'
import { actionOf, key, playOn, press } from './keys'

// A page reaches boot loaders through the local services only.
test.use({ link: 'services' })
// Triples the time limit of every test here, since transfers and restarts take long.
test.slow()

test('a keyboard that is unplugged during its upgrade is offered for recovery when it returns', async ({
  page,
  ports,
  keyboard,
  cloud: _,
}) => {
  await page.goto('/')
  await page.getByRole('button', { name: 'More' }).click()
  await expect(page.getByText('ID3096_V400')).toBeVisible()
  await page.getByRole('button', { name: 'Check for updates' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'OK', exact: true }).click()
  let packets = 0
  // Set only after the upgrade is confirmed, so the count leaves out the packets that read the
  // device before. It unplugs at exactly the 100th; with >= the keyboard would be unplugged again
  // after its return.
  keyboard.fault = () => {
    if (++packets === 100) ports.unplug(keyboard)
    return undefined
  }
  await expect(page.getByText('The transfer was interrupted.').first()).toBeVisible({ timeout: 20_000 })
  await expect(page.getByRole('heading', { name: 'The upgrade was not completed' })).toBeVisible({ timeout: 10_000 })
  await expect(page.getByRole('main')).toContainText('Unplug the device, plug it in and try again.')
  // A browser shows no boot loader.
  await expect(page.getByText('Connect through the browser instead')).toBeHidden()
  ports.plugIn(keyboard)
  await expect(page.getByRole('heading', { name: 'Your device can be recovered' })).toBeVisible()
  // Filled in by the page, which still knows that ID3096_V400 was being upgraded.
  await expect(page.getByLabel('Enter the ID of your device')).toHaveValue('3096')
})

test('a keyboard in its boot loader is recovered by the id of its model', async ({ page, ports, cloud: _ }) => {
  plugIn(ports, 'keyboard-boot')
  await page.goto('/')
  const id = page.getByLabel('Enter the ID of your device')
  // Nothing was upgraded before, so the page can't know the model and leaves the field empty.
  await expect(id).toHaveValue('')
  await id.pressSequentially('00')
  await expect(page.getByRole('button', { name: 'OK', exact: true })).toBeDisabled()
  // The whole name may be pasted. The field keeps the model's number and not simply all digits,
  // which would give 3096400.
  await id.fill('ID3096_V400')
  await expect(id).toHaveValue('3096')
  await id.press('ControlOrMeta+a')
  await id.press('Delete')
  // Typed key by key, so each letter is dropped as it comes and only the 1 remains.
  await id.pressSequentially('x1y')
  await expect(id).toHaveValue('1')
  await id.press('Enter')
  await expect(page.getByText('There is no firmware for this ID.')).toBeVisible()
  // Removes the 1 that was refused; otherwise the field would read 13096.
  await id.press('Backspace')
  await id.pressSequentially('3096')
  await id.press('Enter')
  await expect(page.getByRole('dialog')).toContainText('(ID 3096)')
  const confirm = page.getByRole('dialog').getByRole('button', { name: 'OK', exact: true })
  // Enter on a disabled button does nothing, so the press has to wait for this.
  await expect(confirm).toBeEnabled()
  await confirm.press('Enter')
  // Matches 1% to 99% but neither 0% nor 100%, so the transfer is surely under way when the page
  // is asked to close.
  await expect(page.getByText(/^[1-9]\d?%$/)).toBeVisible()
  // Closing with runBeforeUnload lets the page object. The wait for its dialog is begun first, or
  // the dialog could come unnoticed. Dismissing it keeps the page open, and the transfer goes on.
  const [question] = await Promise.all([page.waitForEvent('dialog'), page.close({ runBeforeUnload: true })])
  await question.dismiss()
  await expect(page.getByText('The firmware was upgraded').first()).toBeVisible({ timeout: 20_000 })
  await expect(page.getByRole('button', { name: 'Keyboard' })).toBeFocused({ timeout: 20_000 })
  await page.getByRole('button', { name: 'More' }).click()
  // One version above the V400 that the other test starts from.
  await expect(page.getByText('ID3096_V401')).toBeVisible()
})

test('two keyboards in their boot loaders can not be told apart', async ({ page, ports, cloud: _ }) => {
  // Both are plugged in, but only the second is needed later, to be unplugged.
  const [, other] = [plugIn(ports, 'keyboard-boot'), plugIn(ports, 'keyboard-boot')]
  await page.goto('/')
  const id = page.getByLabel('Enter the ID of your device')
  await id.fill('3096')
  await id.press('Enter')
  await expect(page.getByText('Unplug that one first.')).toBeVisible()
  ports.unplug(other)
  await expect(page.getByText('Device to recover', { exact: true })).toBeVisible()
  // The id is entered once more, now that a single boot loader is left and it is clear which
  // keyboard is meant.
  await id.fill('3096')
  await id.press('Enter')
  await expect(page.getByRole('dialog')).toContainText('(ID 3096)')
})

test('the upgrade of a mouse is no matter of keyboards', async ({ page, ports, cloud: _ }) => {
  plugIn(ports, 'mouse-ch585')
  await page.goto('/')
  await page.getByRole('button', { name: 'More' }).click()
  await expect(page.getByText('ID9998_V105')).toBeVisible()
  await page.getByRole('button', { name: 'Check for updates' }).click()
  await expect(page.getByRole('dialog')).toContainText('Firmware upgrade')
  await expect(page.getByRole('dialog')).toBeFocused()
  // A hint about a key makes no sense for a mouse.
  await expect(page.getByRole('dialog')).not.toContainText('Space')
  // The dialog is left without OK, so no upgrade begins.
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('a key is known to play its macro after an upgrade, too', async ({ page, keyboard, cloud: _ }) => {
  await page.goto('/')
  await press(page, 'Macros')
  await press(page, 'Record')
  await page.keyboard.press('b')
  await press(page, 'Stop')
  await playOn(page, 'CapsLock', 'New macro 1')
  // The first value of the action becomes 9 once the key plays a macro. Waiting for it makes sure
  // that the keyboard has the macro before the upgrade starts.
  await expect.poll(() => actionOf(keyboard, 'CapsLock')[0]).toBe(9)

  await press(page, 'More')
  await press(page, 'Check for updates')
  await page.getByRole('dialog').getByRole('button', { name: 'OK', exact: true }).click()
  await expect(page.getByText('The firmware was upgraded').first()).toBeVisible({ timeout: 20_000 })
  // The key can be hovered only when the keyboard is back after its restart, hence the long
  // timeout.
  await key(page, 'CapsLock').hover({ timeout: 20_000 })
  await expect(page.getByRole('tooltip')).toContainText('Macro (New macro 1)')
  await press(page, 'Profile 1')
  await page.getByRole('listitem').filter({ hasText: 'Profile 1' }).getByRole('button', { name: 'More' }).click()
  await press(page, 'Save as configuration')
  await expect(page.getByRole('textbox')).toBeFocused()
  await page.keyboard.press('Enter')
  await expect(page.getByText('The configuration is saved')).toBeVisible()

  await page.getByRole('navigation').getByRole('button', { name: 'Macros' }).click()
  await press(page, 'New macro 1')
  // Recording b gave a press and a release. Deleting one of them makes the stored macro differ
  // from the one on the keyboard.
  await press(page, 'B press')
  await page.getByRole('menuitem', { name: 'Delete' }).click()
  await press(page, 'Save')
  // Shows that the page still connects the key with this macro after the upgrade; otherwise it
  // couldn't tell that the device plays an older state of it.
  await expect(page.getByText('The device plays the old version')).toBeVisible()
})
