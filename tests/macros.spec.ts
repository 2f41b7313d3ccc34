/*
 * Records macros on the page from real key and mouse events, edits them and checks that they last.
 * What was recorded is read back from the labels of the cells in the grid, without the waiting
 * times, since those differ from run to run. Recording is started and stopped through the buttons
 * or the keyboard, and a macro survives a reload once it is saved. The last test follows a macro
 * into the memory of the simulated keyboard; others take away the device, the browser storage or
 * the release events of keys.
 */
import type { Page } from '@playwright/test'
import { expect, mac, plugIn, test } from './fixtures'
import { actionOf, playOn, press } from './keys'

const cells = (page: Page) => page.locator('#grid-view-for-macro > *')
/**
 * Reads the labels at once, without waiting for cells to appear, which is why callers poll it.
 * Labels ending in " ms" are dropped; a button without a label stays in the list as null, so it
 * would show up in a comparison.
 */
const namesOf = (page: Page) =>
  cells(page)
    .getByRole('button')
    .evaluateAll(buttons => buttons.map(button => button.ariaLabel).filter(name => !name?.endsWith(' ms')))

async function openMacros(page: Page): Promise<void> {
  await page.goto('/')
  await press(page, 'Macros')
}

/**
 * Starts and stops with clicks on the buttons. The lists expected by callers contain neither
 * click, so the one on "Stop" must not end up in the macro.
 */
async function record(page: Page, act: () => Promise<void>): Promise<void> {
  await press(page, 'Record')
  await act()
  await press(page, 'Stop')
}

/** Where nothing else takes a click. */
const freeArea = (page: Page) => page.locator('#grid-view-for-macro')

/**
 * Hovers over all items but the last to open their submenus and clicks the last: "Add", "Pointer
 * move" hovers the one and clicks the other. Needs at least one item. The first cell with the
 * label is taken, as a label may occur more than once.
 */
const choose = async (page: Page, cell: string, ...items: string[]) => {
  await page.getByRole('button', { name: cell, exact: true }).first().click()
  for (const name of items.slice(0, -1)) await page.getByRole('menuitem', { name }).hover()
  await page.getByRole('menuitem', { name: items.at(-1) }).click()
}

test('a recorded macro is there after a reload, and is changed step by step', async ({ page, keyboard: _plugged }) => {
  await openMacros(page)
  await record(page, async () => {
    await page.keyboard.press('a')
    await page.keyboard.press('Space')
    await freeArea(page).click({ button: 'right' })
  })
  const taps = ['A press', 'A release', 'Space press', 'Space release', 'Right button press', 'Right button release']
  await expect.poll(() => namesOf(page)).toEqual(taps)
  await expect(page.getByText('Saved')).toBeVisible()

  // The macro must come back from storage, although nobody pressed "Save" after the recording.
  await page.reload()
  await press(page, 'Macros')
  await press(page, 'New macro 1')
  await expect.poll(() => namesOf(page)).toEqual(taps)

  await choose(page, 'A press', 'Change')
  // The click is the awaited press, and opens no menu.
  await cells(page).first().click()
  // Changing a press to a mouse button brings its release along, so the release of A is left over
  // and is deleted next. What remains is the left button pair followed by the four taps of Space
  // and the right button.
  await expect.poll(() => namesOf(page)).toContain('Left button release')
  await expect(page.getByRole('menu')).toBeHidden()
  await choose(page, 'A release', 'Delete')
  await expect.poll(() => namesOf(page)).toEqual(['Left button press', 'Left button release', ...taps.slice(2)])

  await choose(page, 'Left button release', 'Add', 'Pointer move')
  // Beyond what a move can hold: -300 becomes -127, while the 5 for Y stays as typed.
  await page.keyboard.type('-300')
  await page.keyboard.press('Tab')
  await page.keyboard.type('5')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('button', { name: 'X -127, Y 5' })).toBeFocused()
  await choose(page, 'X -127, Y 5', 'Change')
  // Escape must drop the 7 and give the focus back to the cell, so that work with the keyboard can
  // go on from there.
  await page.keyboard.type('7')
  await page.keyboard.press('Escape')
  await expect(page.getByRole('button', { name: 'X -127, Y 5' })).toBeFocused()

  // The edits are saved by hand here, and the reload proves that they were stored.
  await press(page, 'Save')
  await page.reload()
  await press(page, 'Macros')
  await press(page, 'New macro 1')
  await expect(page.getByRole('button', { name: 'X -127, Y 5' })).toBeVisible()
})

test.describe('an edition with several languages', () => {
  test.use({ edition: 'web-Full' })

  test('a recording ends with its page, and keeps the language until then', async ({ page, keyboard, ports }) => {
    const languages = page.getByTitle('English')
    await openMacros(page)
    await press(page, 'Record')
    // Held down on purpose, so the recording is cut off in the middle of a key press.
    await page.keyboard.down('w')
    await languages.click()
    await expect(page.getByText('Stop the recording first')).toBeVisible()
    await expect(languages).toHaveAttribute('aria-expanded', 'false')
    ports.unplug(keyboard)
    // Waits until the page is gone before W is let go. The macro must nevertheless end with "W
    // release".
    await expect(page.getByRole('toolbar')).toBeHidden()
    await page.keyboard.up('w')
    ports.plugIn(keyboard)
    await press(page, 'Macros')
    await expect.poll(() => namesOf(page)).toEqual(['W press', 'W release'])
    await languages.click()
    await expect(languages).toHaveAttribute('aria-expanded', 'true')
  })
})

test('the key that starts a recording stops it, and every other one is recorded; a cell has its menu', async ({
  page,
  keyboard: _,
}) => {
  await openMacros(page)
  // Starts from the button before "Record", so that one Tab reaches it and Space, not a click,
  // starts the recording.
  await page.getByRole('button', { name: 'New macro' }).focus()
  await page.keyboard.press('Tab')
  await page.keyboard.press('Space')
  await expect(page.getByText('Recording: type and click. Space stops it')).toBeVisible()
  await page.keyboard.press('Enter')
  // While recording, Tab must not move the focus, or the Space below would no longer stop it.
  // Enter and Tab are recorded, Space is not.
  await page.keyboard.press('Tab')
  await page.keyboard.press('Space')
  await expect(page.getByText('Saved')).toBeVisible()
  // Holds three of the four steps. The same list is expected once more after the last cell has
  // been deleted.
  const taps = ['Enter press', 'Enter release', 'Tab press']
  await expect.poll(() => namesOf(page)).toEqual([...taps, 'Tab release'])
  await page.getByRole('button', { name: 'Tab release' }).press('Enter')
  // Enter has opened the menu of the cell; from there ArrowUp reaches the item that deletes it.
  // Tab then has a press without a release, which saving must report and mark.
  await page.keyboard.press('ArrowUp')
  await page.keyboard.press('Enter')
  await expect.poll(() => namesOf(page)).toEqual(taps)
  await press(page, 'Save')
  await expect(page.getByText('Never released: [Tab]')).toBeVisible()
  await expect(page.locator('[data-faulty]').getByRole('button', { name: 'Tab press' })).toBeVisible()
})

test('a double click counts as one', async ({ page, keyboard: _plugged }) => {
  // Exact, because "New macro" is also the beginning of "New macro 1" and "New macro 2".
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  await openMacros(page)
  await button('New macro').dblclick()
  await press(page, 'New macro')
  await expect(button('New macro 2')).toBeVisible()
  // Checked after the second macro has appeared. On its own, "hidden" would pass at once, even
  // before a wrong third one could show.
  await expect(button('New macro 3')).toBeHidden()
  await button('Record').dblclick()
  await page.keyboard.press('a')
  // Had the second click counted, a new recording would have begun and the button would read
  // "Stop", not "Record".
  await button('Stop').dblclick()
  await expect(page.getByText('Saved')).toBeVisible()
  await expect(button('Record')).toBeVisible()
  await button('Delete').first().click()
  await expect(page.getByRole('dialog')).toContainText('Delete "New macro 1"?')
  await page.keyboard.press('Enter')
  await expect(button('New macro 1')).toBeHidden()
  // The focus moves on to the button of the macro that is left, and the page shows what was
  // recorded in that one.
  await expect(button('Delete').first()).toBeFocused()
  await expect.poll(() => namesOf(page)).toEqual(['A press', 'A release'])
})

test.describe('on a Mac', () => {
  test.use({ userAgent: mac })

  test('keys pressed with Command are released with it, as nobody tells when they are', async ({
    page,
    keyboard: _plugged,
  }) => {
    await openMacros(page)
    await record(page, async () => {
      await page.keyboard.down('Meta')
      await page.keyboard.down('c')
      // C is never let go by the test, as macOS sends no keyup for a key pressed together with
      // Command. The page has to add that release itself when Command goes up.
      await page.keyboard.up('Meta')
      await page.keyboard.press('v')
    })
    // Cuts the name of the key and keeps the motion: "A press" becomes "press". It works for names
    // of one word; a longer label stays as it is.
    const kinds = async () => (await namesOf(page)).map(name => name?.replace(/^\S+ (?=\S+$)/, ''))
    await expect.poll(kinds).toEqual(['press', 'press', 'release', 'release', 'press', 'release'])
  })
})

test('a mouse has the page too, and a press of its back button stays on it', async ({ page, ports }) => {
  plugIn(ports, 'mouse-ch585')
  // Puts another address into the history before the page of macros is opened, so a back button
  // that still navigated would have somewhere to go.
  await page.goto('/index.html')
  await openMacros(page)
  await press(page, 'Add one press')
  // The mouse of Playwright knows left, right and middle, so the back button is sent through the
  // DevTools protocol, which needs a Chromium browser.
  const session = await page.context().newCDPSession(page)
  const { x, y } = (await freeArea(page).boundingBox())!
  for (const type of ['mousePressed', 'mouseReleased'] as const) {
    await session.send('Input.dispatchMouseEvent', { type, x: x + 50, y: y + 50, button: 'back', clickCount: 1 })
  }
  await expect.poll(() => namesOf(page)).toEqual(['Back press', 'Back release'])
  await page.getByRole('button', { name: 'Rename' }).click()
  await page.keyboard.type('Not this')
  await page.keyboard.press('Escape')
  await expect(page.getByRole('button', { name: 'New macro 1' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Rename' })).toBeFocused()
  await page.getByRole('button', { name: 'Rename' }).click()
  await page.keyboard.type('Jump')
  await page.keyboard.press('Enter')
  await press(page, 'Save')
  await expect(page.getByRole('button', { name: 'Jump' })).toBeVisible()
  await press(page, 'Delete')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('button', { name: 'Jump' })).toBeHidden()
})

test.describe('with the local services', () => {
  test.use({ link: 'services' })

  test('macros outlive the storage of the browser, until they are deleted', async ({ page, keyboard: _plugged }) => {
    const macro = page.getByRole('button', { name: 'New macro 1' })
    await openMacros(page)
    await record(page, () => page.keyboard.press('a'))
    await expect(page.getByText('Saved')).toBeVisible()
    // Takes away the copy in the browser, so what is listed afterwards must come from the
    // services.
    await page.evaluate(() => localStorage.clear())
    await openMacros(page)
    await macro.click()
    await expect.poll(() => namesOf(page)).toEqual(['A press', 'A release'])
    await press(page, 'Delete')
    await page.keyboard.press('Enter')
    await expect(macro).toBeHidden()
    await openMacros(page)
    // Waits until the page is drawn. Without this the check below could pass on a page that shows
    // nothing yet.
    await expect(page.getByRole('button', { name: 'New macro', exact: true })).toBeVisible()
    await expect(macro).toBeHidden()
  })
})

test('a key plays what was recorded on the page that its panel opens', async ({ page, keyboard }) => {
  await page.goto('/')
  await page.getByRole('tab', { name: 'Macros' }).click()
  await press(page, 'Edit macros')
  await record(page, () => page.keyboard.press('b'))
  await playOn(page, 'CapsLock', 'New macro 1')
  // The first number of the action becomes 9 when a macro is assigned. Polled, as the write
  // follows the click.
  await expect.poll(() => actionOf(keyboard, 'CapsLock')[0]).toBe(9)
  const [usageOfB, down] = [5, 0x80]
  // Skips two entries in front of the first step, which has the key code and then its motion. The
  // mask keeps the top bit alone, so 0x8a would count as pressed and 0x0a would not.
  const [, , code, motion] = keyboard.state.macros[0]
  expect([code, motion & down]).toEqual([usageOfB, down])

  await page.getByRole('navigation').getByRole('button', { name: 'Macros' }).click()
  await press(page, 'Delete')
  // Deleting on the page does not clear the keyboard, and the question has to say so before
  // anything is confirmed.
  await expect(page.getByRole('dialog')).toContainText('The device goes on playing it')
})
