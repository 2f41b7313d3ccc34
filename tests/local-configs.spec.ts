/*
 * Saves the profile of a simulated keyboard as a named configuration, then lists, renames, applies
 * and deletes it through the page. CapsLock serves as the probe: it is remapped before and after a
 * save, so the action found in the simulator tells which state was applied. The local services are
 * the link for the whole file, and one nested group overrides that with the plain browser. Delays,
 * refusals and held requests make the page meet slow or failing partners at a chosen moment.
 */
import type { Page } from '@playwright/test'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import { expect, plugIn, test } from './fixtures'
import { actionOf, remap } from './keys'

test.use({ link: 'services' })

/**
 * The second number is the HID usage of the assigned key, 4 for A and 5 for B. A CapsLock that was
 * never remapped reads [0, 0, 57, 0] instead.
 */
const capsAsA = [0, 4, 0, 0]
const capsAsB = [0, 5, 0, 0]

const open = (page: Page, name: string) => page.getByRole('navigation').getByRole('button', { name }).click()

/**
 * Opens the list of profiles through the button that bears the name "Profile 1", so that profile
 * must be the current one; the argument picks the entry in the list.
 */
async function askToSave(page: Page, profile: string): Promise<void> {
  await page.getByRole('button', { name: 'Profile 1' }).click()
  await page.getByRole('listitem').filter({ hasText: profile }).getByRole('button', { name: 'More' }).click()
  await page.getByRole('button', { name: 'Save as configuration' }).click()
}

async function saveProfile(page: Page, name: string): Promise<void> {
  await askToSave(page, 'Profile 1')
  // Typing goes to whatever has the focus, so the name would be lost if the keys came before the
  // field was ready.
  await expect(page.getByRole('textbox')).toBeFocused()
  await expect(page.getByRole('dialog')).toContainText('but not lights, Fn layers or other settings')
  // It takes the place of the name that is proposed.
  await page.keyboard.type(name)
  await page.keyboard.press('Enter')
  // Callers remap keys right after this returns. Waiting for the message keeps such an edit out of
  // the saved configuration.
  await expect(page.getByText('The configuration is saved')).toBeVisible()
}

test('a profile whose travels are unknown is refused before it gets a name', async ({ page, keyboard }) => {
  await page.goto('/')
  await expect(page.getByRole('button', { name: keyboard.identity.displayName })).toBeVisible()
  await askToSave(page, 'Profile 2')
  // Exactly one message, and no dialog that asks for a name: the refusal comes first.
  await expect(page.getByText('Switch the keyboard to this profile first')).toHaveCount(1)
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('a keyboard that is still being read is saved once that is done, and its user hears so meanwhile', async ({
  page,
  keyboard,
}) => {
  // Set before the page loads, so that reading the keyboard takes long enough for the save to be
  // asked for in the middle of it.
  keyboard.delay = 300
  await page.goto('/')
  await askToSave(page, 'Profile 1')
  await expect(page.getByRole('textbox')).toBeFocused()
  await page.keyboard.press('Enter')
  const waiting = page.getByRole('listitem').filter({ hasText: 'Saving...' })
  await expect(waiting).toBeVisible()
  // Lets the reading finish quickly. The save that was waiting must then complete without another
  // click, and its "Saving..." entry must go.
  keyboard.delay = 0
  await expect(page.getByText('The configuration is saved')).toBeVisible()
  await expect(waiting).toBeHidden()
})

test('a saved profile is listed, renamed, applied and deleted', async ({ page, keyboard }) => {
  await page.goto('/')
  await remap(page, 'CapsLock', 'A')
  await expect.poll(() => actionOf(keyboard, 'CapsLock')).toEqual(capsAsA)
  await saveProfile(page, 'Mine')
  // Moves the keyboard away from what was saved. Otherwise the A found after applying would prove
  // nothing.
  await remap(page, 'CapsLock', 'B')
  await expect.poll(() => actionOf(keyboard, 'CapsLock')).toEqual(capsAsB)

  await open(page, 'Configurations')
  const row = page.getByRole('row').nth(1)
  await row.getByRole('button', { name: 'Mine', exact: true }).click()
  // First the edit in the row itself, given up with Escape; the old name must stay. The second
  // attempt goes through the menu and is confirmed.
  await page.keyboard.type('Not this')
  await page.keyboard.press('Escape')
  await expect(row.getByRole('button', { name: 'Mine', exact: true })).toBeVisible()
  await row.getByRole('button', { name: 'More' }).click()
  await row.getByRole('button', { name: 'Rename' }).click()
  await page.keyboard.type('Work')
  await page.keyboard.press('Enter')
  // One message for two edits, as the abandoned one must not report a change.
  await expect(page.getByText('The name is changed')).toHaveCount(1)
  await expect(row).toContainText('Work')
  await expect(row.getByRole('button', { name: 'Delete: Work', exact: true })).toBeVisible()

  let refusals = 0
  let isSeen = false
  // Refuses the first three key writes in any case, with the counter at 0, 1 and 2, and later ones
  // until the test has seen the button "Applying". Other commands are let through and not counted,
  // because the comparison in front stops the evaluation. So applying has to survive refusals, and
  // its busy state lasts long enough to be observed.
  const isRefused = (command: number) => command === commands.SET_KEYMATRIX && (refusals++ < 3 || !isSeen)
  keyboard.fault = ([command]) => (isRefused(command) ? 'refuse' : undefined)
  await row.getByRole('button', { name: 'Apply' }).click()
  await expect(row.getByRole('button', { name: 'Applying' })).toBeDisabled()
  isSeen = true
  await expect(row.getByRole('button', { name: 'Apply' })).toBeEnabled()
  await expect(page.getByText('Saved to the device: Profile 1', { exact: true })).toBeVisible()
  expect(actionOf(keyboard, 'CapsLock')).toEqual(capsAsA)

  // The list itself is out of reach; the keyboard is not.
  const reads = '**/iot_manager.IotManager/GetAllValuesFromDb'
  // Aborts just this request. Going to another page and back makes the list load again, and the
  // heading in between proves that the page was really left.
  await page.route(reads, route => route.abort())
  await open(page, 'More')
  await expect(page.getByRole('heading', { name: 'Firmware' })).toBeVisible()
  await open(page, 'Configurations')
  await expect(page.getByText('The list could not be loaded')).toBeVisible()
  await page.unroute(reads)
  await page.getByRole('button', { name: 'Load it again' }).click()
  await row.getByRole('button', { name: 'Delete' }).click()
  // Escape at the question keeps the row. The second attempt uses the keyboard alone: Enter on the
  // button, then Enter to confirm.
  await page.keyboard.press('Escape')
  await expect(row).toBeVisible()
  await row.getByRole('button', { name: 'Delete' }).press('Enter')
  await page.keyboard.press('Enter')
  await expect(page.getByText('Nothing is saved yet')).toBeVisible()
})

test('what is applied is not for a keyboard that is chosen while the services take their time', async ({
  page,
  keyboard,
  ports,
}) => {
  await page.goto('/')
  await remap(page, 'CapsLock', 'A')
  await expect.poll(() => actionOf(keyboard, 'CapsLock')).toEqual(capsAsA)
  await saveProfile(page, 'Mine')
  const other = plugIn(ports, 'keyboard-iso')
  const chooser = page.getByRole('banner').getByRole('button', { name: keyboard.identity.displayName })
  // The first keyboard must still be the chosen one, with its name on the button, when applying
  // begins.
  await expect(chooser).toBeEnabled()
  await open(page, 'Configurations')
  let answer = () => {}
  // The executor runs at once, so `answer` is the real resolver before the route can need it. The
  // request is held until the test calls it.
  const isAnswered = new Promise<void>(done => (answer = done))
  await page.route('**/iot_manager.IotManager/GetItemFromDb', async route => {
    await isAnswered
    await route.continue()
  })
  const row = page.getByRole('row').nth(1)
  await row.getByRole('button', { name: 'Apply' }).click()
  // Makes sure that applying has begun for the first keyboard before the other one is chosen.
  await expect(row.getByRole('button', { name: 'Applying' })).toBeVisible()
  await chooser.click()
  await page.getByRole('listitem').getByRole('button', { name: other.identity.displayName }).click()
  // Released after the switch, so the configuration arrives when another keyboard is current. That
  // one must keep its untouched CapsLock.
  answer()
  await expect(page.getByText('Another device was chosen')).toBeVisible()
  expect(actionOf(other, 'CapsLock')).toEqual([0, 0, 57, 0])
})

test.describe('from the community', () => {
  test.use({ edition: 'web-Full', locale: 'en-US' })

  test('what a stranger lets keys type is shown before it is applied', async ({ page, keyboard, community }) => {
    // Runs before the scripts of the page, so the session is already stored when the application
    // starts.
    await page.addInitScript(session => localStorage.setItem('cloudSession', session), community.session)
    await page.goto('/')
    await open(page, 'Community')
    await page.getByRole('tab', { name: 'Configurations' }).click()
    await page.getByRole('tab', { name: 'Newest' }).click()
    await page.getByRole('row', { name: 'Polite' }).getByRole('button', { name: 'Download' }).click()
    await expect(page.getByText('Downloaded')).toBeVisible()

    await open(page, 'Configurations')
    const apply = page.getByRole('row', { name: 'Polite' }).getByRole('button', { name: 'Apply' })
    const question = page.getByRole('dialog', { name: 'Keys set up by somebody else' })
    await apply.click()
    // The text of the whole definition is compared: what the keys type, with the space spelled out
    // as a word, directly followed by the number of repeats.
    await expect(question.getByRole('definition')).toHaveText('GOODSPACEGAMERepeat: 1', { ignoreCase: true })
    await question.getByRole('button', { name: 'Cancel' }).click()
    // Cancelling must leave the keyboard as it was. The same question is then asked again and
    // accepted, and the action must differ.
    expect(actionOf(keyboard, 'CapsLock')).toEqual([0, 0, 57, 0])
    await apply.click()
    await question.getByRole('button', { name: 'Apply' }).click()
    await expect(page.getByText('Saved to the device: Profile 1', { exact: true })).toBeVisible()
    expect(actionOf(keyboard, 'CapsLock')).not.toEqual([0, 0, 57, 0])
  })
})

test.describe('without the local services', () => {
  test.use({ link: 'browser' })

  test('nothing can be saved, and the page for it is closed', async ({ page, keyboard: _plugged }) => {
    await page.goto('/')
    await expect(page.getByRole('button', { name: 'Configurations' })).toBeDisabled()
    await page.getByRole('button', { name: 'Profile 1' }).click()
    // Elsewhere in these tests saving starts from "More" in such an entry, next to which there is
    // no second button here.
    await expect(page.getByRole('listitem').first().getByRole('button')).toHaveCount(1)
  })
})

test('a mouse without configurations leads to its own page of buttons', async ({ page, ports }) => {
  // Plugged in before the page is opened, and no keyboard is asked for in this test.
  plugIn(ports, 'mouse-pan1080')
  await page.goto('/')
  await open(page, 'Configurations')
  await expect(page.getByText('on the page "Buttons"')).toBeVisible()
})
