/*
 * Checks how several tabs share the devices: one tab drives them, while the others show a notice
 * and a button to take over. The tests open further tabs in the same browser, hand the devices to
 * and fro, and read from the simulated keyboard what was written. A fault on the keyboard holds up
 * a write, and a busy loop makes a tab deaf, so that a handover can be watched in the middle. The
 * main cases run once for each way to reach devices; the firmware case needs the local services.
 */
import type { Page } from '@playwright/test'
import { MagnetismOp, magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import { expect, plugIn, test } from './fixtures'
import { actionOf, key, press, remap, travelOf } from './keys'

// Each takes several pages, or waits for one that hangs.
test.slow()

/**
 * What the keyboard holds for CapsLock once it has been remapped to A.
 */
const capsAsA = [0, 4, 0, 0]

const takeOver = (page: Page) => page.getByRole('button', { name: 'Use this tab' })
/**
 * Returns the promise of the expectation, so a call without await would check nothing in time.
 */
const isElsewhere = (page: Page) => expect(page.getByRole('heading', { name: 'open in another tab' })).toBeVisible()

/**
 * The key is clicked first because the value goes to the selected key. The page is left on
 * Magnetic switches, so a test that remaps afterwards has to change tabs itself.
 */
async function setTravel(page: Page, code: string, travel: string): Promise<void> {
  await page.getByRole('tab', { name: 'Magnetic switches' }).click()
  await key(page, code).click()
  await page.getByRole('textbox', { name: 'Actuation point' }).fill(travel)
  await page.keyboard.press('Enter')
}

/** Keeps the page from doing anything else. */
const hang = (page: Page, milliseconds: number) =>
  page.evaluate(milliseconds => {
    // The loop blocks the page's only thread: no timer, message or click is handled until it ends.
    // The promise from evaluate settles only then, so callers keep it and go on with the other tab
    // meanwhile.
    const end = performance.now() + milliseconds
    while (performance.now() < end);
  }, milliseconds)

test('a tab that gets the devices back has the macros that the other one made', async ({
  page,
  openTab,
  keyboard: _plugged,
}) => {
  const record = async (tab: Page, letter: string) => {
    await press(tab, 'Record')
    await tab.keyboard.press(letter)
    await press(tab, 'Stop')
  }
  await page.goto('/')
  await press(page, 'Macros')
  await record(page, 'a')
  const other = await openTab()
  await takeOver(other).click()
  await press(other, 'Macros')
  // Opens the macro that the first tab made, so the next recording goes into it. The first tab
  // later has to show both this change and the new macro.
  await press(other, 'New macro 1')
  await record(other, 'b')
  await press(other, 'New macro')
  await takeOver(page).click()
  await press(page, 'Macros')
  await expect(page.getByRole('button', { name: 'New macro 2' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'B press' })).toBeVisible()
})

test('what a device would not take from one tab is said in the next', async ({ page, openTab, keyboard }) => {
  await page.goto('/')
  await expect(key(page, 'CapsLock')).toBeVisible()
  // Set after the keyboard has appeared, so that the refusal hits the edit.
  keyboard.fault = ([command]) => (command === commands.SET_KEYMATRIX ? 'refuse' : undefined)
  await remap(page, 'CapsLock', 'A')
  const other = await openTab()
  await takeOver(other).click()
  // The edit failed in the first tab, but its user is now looking at this one, so the news has to
  // travel with the devices.
  await expect(other.getByText('before it took the last change')).toBeVisible()
})

for (const link of ['browser', 'services'] as const) {
  test.describe(`with devices reached through the ${link}`, () => {
    test.use({ link })

    test('a tab takes over when the other has written its edits, and knows them', async ({
      page,
      openTab,
      keyboard,
    }) => {
      await page.goto('/')
      await setTravel(page, 'KeyW', '0.7')
      await expect.poll(() => travelOf(keyboard, MagnetismOp.触发行程, 'KeyW')).toBe(0.7)
      const other = await openTab()
      await isElsewhere(other)
      let isRefusing = true
      // The function looks at isRefusing for each command, so changing the variable later lets the
      // same edit through.
      keyboard.fault = ([command]) => (isRefusing && command === commands.SET_KEYMATRIX ? 'refuse' : undefined)
      await page.getByRole('tab', { name: 'Remap keys' }).click()
      await remap(page, 'CapsLock', 'A')
      await takeOver(other).click()
      // The handover waits: the first tab keeps the devices while its edit is still refused.
      await expect(page.getByText('Finishing the last changes')).toBeVisible()
      isRefusing = false
      await expect(key(other, 'CapsLock')).toBeVisible()
      // Needs no poll: the other tab shows its keys only after the first has finished writing.
      expect(actionOf(keyboard, 'CapsLock')).toEqual(capsAsA)

      // What the first tab knew of the keyboard is old by now.
      await setTravel(other, 'KeyW', '1.2')
      await expect.poll(() => travelOf(keyboard, MagnetismOp.触发行程, 'KeyW')).toBe(1.2)
      await takeOver(page).click()
      // Changes a different key on purpose. A tab that wrote from its old knowledge would put KeyW
      // back to 0.7 here instead of leaving it at 1.2.
      await setTravel(page, 'KeyE', '0.9')
      await expect.poll(() => travelOf(keyboard, MagnetismOp.触发行程, 'KeyE')).toBe(0.9)
      expect(travelOf(keyboard, MagnetismOp.触发行程, 'KeyW')).toBe(1.2)
      await isElsewhere(other)
    })

    test('of many tabs one goes on when the driving one closes, and only that one speaks to devices', async ({
      page,
      openTab,
      keyboard,
      ports,
    }) => {
      await page.goto('/')
      await expect(key(page, 'KeyA')).toBeVisible()
      const others = [await openTab(), await openTab(), await openTab()]
      const calls: string[] = []
      for (const other of others) {
        await isElsewhere(other)
        // Listens only once the tab shows its notice, so the requests that load the page are not
        // counted.
        other.on('request', request => calls.push(request.url()))
      }
      // Unplugging and plugging in gives a reason to speak to devices, to which the driving tab
      // alone may answer.
      ports.unplug(keyboard)
      await expect(key(page, 'KeyA')).toBeHidden()
      ports.plugIn(keyboard)
      await expect(key(page, 'KeyA')).toBeVisible()
      expect(calls).toEqual([])
      // The tab opened first is the one that should go on. It is used without a click on its
      // button, so the edit succeeds only if it took over by itself.
      const [next, ...last] = others
      await page.close()
      await setTravel(next, 'KeyW', '1.2')
      await expect.poll(() => travelOf(keyboard, MagnetismOp.触发行程, 'KeyW')).toBe(1.2)
      for (const other of last) await isElsewhere(other)
    })

    test('a tab that does not answer loses the devices, and stops when it can', async ({ page, openTab, keyboard }) => {
      await page.goto('/')
      await expect(key(page, 'KeyA')).toBeVisible()
      const other = await openTab()
      await isElsewhere(other)
      // Not awaited, so the other tab can take over while this one hangs for twelve seconds.
      const hanging = hang(page, 12_000)
      await takeOver(other).click()
      await remap(other, 'CapsLock', 'A')
      await expect.poll(() => actionOf(keyboard, 'CapsLock')).toEqual(capsAsA)
      await hanging
      await isElsewhere(page)
      // The reloaded tab gives the devices up and comes back without them. The first tab, waiting
      // since it woke, gets them with no click.
      await other.reload()
      await isElsewhere(other)
      await setTravel(page, 'KeyW', '0.9')
      await expect.poll(() => travelOf(keyboard, MagnetismOp.触发行程, 'KeyW')).toBe(0.9)
    })
  })
}

test.describe('beside the local services', () => {
  test.use({ link: 'services' })

  test('nobody takes over while firmware is written, even if that tab hangs', async ({
    page,
    openTab,
    ports,
    cloud: _,
  }) => {
    plugIn(ports, 'keyboard-boot')
    await page.goto('/')
    const id = page.getByLabel('Enter the ID of your device')
    await id.fill('3096')
    await id.press('Enter')
    // Opened before the writing starts, so that it is ready to try a takeover in the middle.
    const other = await openTab()
    await page.getByRole('dialog').getByRole('button', { name: 'OK', exact: true }).click()
    // Matches 1% to 99%, but neither 0% nor 100%: the writing has begun and is not over.
    await expect(page.getByText(/^[1-9]\d?%$/)).toBeVisible()
    const hanging = hang(page, 7000)
    // A hanging tab would normally lose its devices. This one must keep them, as a change of hands
    // in the middle would break off the firmware.
    await takeOver(other).click()
    await expect(other.getByText('writing firmware')).toBeVisible()
    await hanging
    await expect(page.getByText('The firmware was upgraded').first()).toBeVisible()
    await expect(other.getByText('writing firmware')).toBeHidden()
  })
})
