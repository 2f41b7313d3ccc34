/*
 * Operates the program by keyboard and checks where the focus lands, what screen readers are told
 * and what reaches the simulated devices. Most ways go through `tabTo`, which looks for a control
 * within a limited number of stops, and `press`, which sends keys in order. Where the tests press
 * Tab a fixed number of times instead, the number itself is the check that a group is one stop.
 * Results in a device are polled, as they arrive some time after the key.
 */
import type { Locator, Page } from '@playwright/test'
import { MagnetismOp } from '@/device/families/magnetic-keyboard-commands'
import { expect, plugIn, test } from './fixtures'
import { actionOf, key, travelOf } from './keys'

declare global {
  interface Window {
    hear: (text: string) => void
  }
}

/** More would tire anybody. */
const MOST_STOPS = 14

/** Goes from one stop of the Tab key to the next until the control has the focus. */
async function tabTo(page: Page, control: Locator, way = 'Tab', most = MOST_STOPS): Promise<void> {
  for (let stop = 0; stop < most; stop++) {
    await page.keyboard.press(way)
    // A focused descendant counts too, as in a list where an option holds the focus and not the
    // list itself.
    if (await control.evaluate(element => element.contains(document.activeElement))) return
  }
  // Reached only when no stop was the right one. It mostly serves to fail with the number of stops
  // in its message, but still passes if the control itself gets the focus a little late.
  await expect(control, `after ${most} stops`).toBeFocused()
}

async function press(page: Page, ...keys: string[]): Promise<void> {
  for (const name of keys) await page.keyboard.press(name)
}

test('keys and mouse buttons get functions without a mouse, and a held Enter resets nothing', async ({
  page,
  ports,
  keyboard,
}) => {
  // Without `exact`, a name would also match as part of a longer one, in any case.
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  await page.goto('/')
  await expect(page.getByRole('listbox', { name: 'Keyboard' })).toHaveAttribute('aria-busy', 'false')
  await tabTo(page, page.getByRole('listbox', { name: 'Keyboard' }))
  // Three steps down lead from where the cursor starts to CapsLock, which the next line makes sure
  // of.
  await press(page, 'ArrowDown', 'ArrowDown', 'ArrowDown', 'Enter')
  await expect(key(page, 'CapsLock')).toHaveAttribute('aria-selected', 'true')
  await tabTo(page, page.getByRole('group', { name: 'Letters, digits and symbols' }))
  await press(page, 'Home', 'ArrowRight', 'Enter')
  await tabTo(page, button('Apply'), 'Shift+Tab')
  await press(page, 'Enter')
  // One step right of the first entry is the function with code 5, which must arrive as the second
  // of the key's four bytes.
  await expect.poll(() => actionOf(keyboard, 'CapsLock')).toEqual([0, 5, 0, 0])
  await expect(button('Apply')).toBeFocused()
  await tabTo(page, page.getByRole('listbox', { name: 'Keyboard' }), 'Shift+Tab')
  // The cursor has stayed on the key while the focus was elsewhere, so coming back does not begin
  // at the first key.
  await expect(key(page, 'CapsLock')).toHaveId('key-cursor')

  await tabTo(page, page.getByRole('navigation'), 'Shift+Tab')
  await press(page, 'End', 'Enter')
  await tabTo(page, button('Restore'))
  // Kept as text, because a reference to the state would change along with it and the comparison
  // below could never fail.
  const before = JSON.stringify(keyboard.state)
  // Without a release in between, Playwright sends each further `down` as a repeat. The first
  // opens the dialog, and the other 19 must not confirm it.
  for (let repeat = 0; repeat < 20; repeat++) await page.keyboard.down('Enter')
  await page.keyboard.up('Enter')
  await expect(page.getByRole('dialog', { name: 'Factory settings' })).toBeVisible()
  await press(page, 'Escape')
  await expect(button('Restore')).toBeFocused()
  expect(JSON.stringify(keyboard.state)).toBe(before)

  ports.unplug(keyboard)
  const mouse = plugIn(ports, 'mouse-ch585')
  await expect(button('4, Forward')).toBeVisible()
  await tabTo(page, page.getByRole('group', { name: 'Mouse buttons' }).first())
  await press(page, 'End')
  // Once the mouse is read, it takes the choice.
  await expect(async () => {
    // An Enter that comes too early is lost, so the key is pressed again on each try. The short
    // timeout makes room for the next try.
    await press(page, 'Enter')
    await expect(button('Apply')).toBeEnabled({ timeout: 1000 })
  }).toPass()
  await tabTo(page, page.getByRole('group', { name: 'Letters, digits and symbols' }))
  await press(page, 'Home', 'ArrowDown', 'Enter')
  await tabTo(page, button('Apply'), 'Shift+Tab')
  await press(page, 'Enter')
  await expect(button('Apply')).toBeFocused()
  await expect.poll(() => mouse.state.buttons[0].slice(24, 28)).toEqual([0, 20, 0, 0])
})

test('the menu is one stop, and so are the levels of a mouse with what belongs to one of them', async ({
  page,
  ports,
}) => {
  plugIn(ports, 'mouse-ch585')
  await page.goto('/')
  await page.getByRole('button', { name: 'Buttons' }).focus()
  await press(page, 'ArrowDown', 'Enter')
  await tabTo(page, page.getByRole('radio', { name: 'DPI2' }))
  // Two steps down from DPI2 is DPI4, and the second Tab must be in its text box. Were each level
  // a stop, two would not be enough.
  await press(page, 'ArrowDown', 'ArrowDown', 'Tab', 'Tab')
  await expect(page.getByRole('textbox', { name: 'DPI4', exact: true })).toBeFocused()
  await press(page, 'Tab', 'Tab')
  await expect(page.getByRole('button', { name: 'Reset' })).toBeFocused()
})

// The keyboard goes unused in the body, but Playwright sets up a fixture for a test that names it,
// so the parameter has to stay.
test('the focus waits where a press of a macro is changed', async ({ page, keyboard: _ }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  await page.goto('/')
  await button('Macros').press('Enter')
  await button('Record').press('Enter')
  await press(page, 'a', 'Enter')
  await button('A press').press('Enter')
  await press(page, 'ArrowUp', 'ArrowUp', 'Enter')
  await expect(page.getByText('Press a key or click')).toBeFocused()
  await press(page, 'z')
  // The same entry has a new name now, and the focus must be on it rather than lost with the field
  // that waited for the key.
  await expect(button('Z press')).toBeFocused()

  // However many macros there are, they are one stop.
  await tabTo(page, button('New macro'), 'Shift+Tab')
  // Two more macros lengthen the list, yet two Tabs must still lead from the button to Record.
  await press(page, 'Enter', 'Enter', 'Tab', 'Tab')
  await expect(button('Record')).toBeFocused()
})

test('the focus stays in a list of which something is deleted, and Tab finds what is left', async ({
  page,
  keyboard: _,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  await page.goto('/')
  await expect(page.getByRole('listbox', { name: 'Keyboard' })).toHaveAttribute('aria-busy', 'false')
  await page.getByRole('tab', { name: 'Disable key' }).press('Enter')
  // Two keys are disabled so that one entry is left once the other is restored.
  for (const code of ['KeyQ', 'KeyW']) {
    await key(page, code).click()
    await button('Disable key').press('Enter')
  }
  await button('W').press('Enter')
  await button('Restore keys').press('Enter')
  await expect(button('W')).toBeHidden()
  // The focused entry is gone by now. Had the focus gone with it, Tab would start from somewhere
  // else.
  await tabTo(page, button('Q'))

  await button('Macros').press('Enter')
  await button('Record').press('Enter')
  await press(page, 'a', 'Enter')
  await button('50 ms').press('Enter')
  await press(page, 'ArrowUp', 'Enter')
  // The pattern takes a wait of any length, since it only matters that the focus is on one.
  await expect(page.getByRole('button', { name: / ms$/ })).toBeFocused()
})

test('the strokes of a dynamic key are one stop, and the arrow keys set them', async ({ page, keyboard: _ }) => {
  await page.goto('/')
  await page.getByRole('tab', { name: 'Advanced keys' }).press('Enter')
  await expect(page.getByRole('listbox', { name: 'Keyboard' })).toHaveAttribute('aria-busy', 'false')
  await tabTo(page, page.getByRole('listbox', { name: 'Keyboard' }), 'Shift+Tab')
  await press(page, 'Enter')
  await tabTo(page, page.getByRole('button', { name: 'Key combination 1: No key yet' }))
  await press(page, 'ArrowRight', 'Enter', 'Shift+ArrowRight')
  await expect(page.getByRole('button', { name: 'held until the next point' })).toBeFocused()
  // Down changes the combination, so the second one is reached without Tab.
  await press(page, 'ArrowDown')
  await expect(page.getByRole('button', { name: 'Key combination 2, Pressed to the trigger point' })).toBeFocused()
  await tabTo(page, page.getByRole('group', { name: 'Key combination' }))
})

test('Tab leads around pages that take typed keys, and past messages', async ({ page, keyboard: _ }) => {
  const keys = page.getByRole('listbox', { name: 'Keyboard' })
  // Waits until the keyboard's list is no longer busy, so that the keys which follow do not meet a
  // page still loading.
  const chooseTab = async (name: string) => {
    await page.getByRole('tab', { name }).press('Enter')
    await expect(keys).toHaveAttribute('aria-busy', 'false')
  }
  /** From the keys past the last stop to the first, and back again. */
  const goAround = async () => {
    // Both ways start at the first key. The list must lose the focus at once, which fails if the
    // page keeps Tab for itself, and get it back within 40 stops, as this leads around the whole
    // page.
    for (const way of ['Tab', 'Shift+Tab']) {
      await keys.getByRole('option').first().focus()
      await press(page, way)
      await expect(keys.locator(':focus')).toHaveCount(0)
      await tabTo(page, keys, way, 40)
    }
  }
  await page.goto('/')
  await chooseTab('Advanced keys')
  await keys.getByRole('option').first().press('Enter')
  await goAround()
  // Still the chosen combination, so going around has not moved the choice on.
  await expect(page.getByRole('button', { name: /^Key combination 1/, pressed: true })).toBeVisible()
  await chooseTab('SnapKey')
  await goAround()
  // Both keys are still unset: neither Tab nor Shift was taken for a typed key.
  await expect(page.getByRole('button', { name: 'No key yet' })).toHaveCount(2)

  await chooseTab('Magnetic switches')
  await chooseTab('Test')
  // With both tests switched on, the page listens to keys while the focus goes around.
  for (const name of ['Travel test', 'Key test']) await page.getByRole('switch', { name }).press('Space')
  await goAround()

  const message = page.locator('[data-sonner-toast]')
  await page.getByRole('button', { name: 'Macros', exact: true }).press('Enter')
  await page.getByRole('button', { name: 'New macro', exact: true }).press('Enter')
  await page.getByRole('button', { name: 'Rename' }).press('Enter')
  // One Backspace empties the name, and Enter then brings up the message that a name is needed.
  await press(page, 'Backspace', 'Enter')
  await expect(message).toBeVisible()
  await tabTo(page, page.getByRole('navigation'), 'Tab', 40)
  // The message has to outlast the whole way, or Tab would have had nothing to get past.
  await expect(message).toBeVisible()
})

test('screen readers tell each message each time, and each step of a slider and each name once', async ({
  page,
  ports,
}) => {
  const told: string[] = []
  // Runs in the test's process, so `told` fills up here although the page calls it. It is exposed
  // before the page loads.
  await page.exposeFunction('hear', (text: string) => told.push(text))
  plugIn(ports, 'mouse-ch585')
  await page.goto('/')
  await page.getByRole('button', { name: 'Performance' }).press('Enter')
  const slider = page.getByRole('slider', { name: 'Buttons' })
  await expect(slider).toBeVisible()
  // The observer starts only when the page is complete, so what was announced during loading does
  // not count.
  await page.evaluate(() => {
    const hear = ({ type, target, addedNodes }: MutationRecord) => {
      // A changed text node is itself the target and has no `closest`, so its parent is asked. For
      // added nodes the target is already the element around them.
      const place = target instanceof Element ? target : target.parentElement
      const nodes = type === 'characterData' ? [target] : Array.from(addedNodes)
      const text = nodes.map(node => node.textContent).join('')
      // Removals add no nodes and so give an empty text, which is left out.
      if (text && place?.closest('output, [role=status], [aria-live]')) window.hear(text)
    }
    const changes = { subtree: true, childList: true, characterData: true }
    new MutationObserver(changes => changes.forEach(hear)).observe(document, changes)
  })
  await slider.press('End')
  // The slider tells its new value through this attribute. If a live region told it as well, it
  // would turn up in `told` and break the last check.
  await expect(slider).toHaveAttribute('aria-valuenow', '10')
  await page.getByRole('button', { name: 'Macros' }).press('Enter')
  await page.getByRole('button', { name: 'New macro', exact: true }).press('Enter')
  const rename = page.getByRole('button', { name: 'Rename' })
  await expect(rename).toBeVisible()
  const session = await page.context().newCDPSession(page)
  const { nodes } = await session.send('Accessibility.getFullAXTree')
  // A description that is already part of the name would be read out twice, so no node may have
  // one.
  expect(
    nodes.filter(({ name, description }) => description?.value && name?.value.includes(description.value)),
  ).toEqual([])
  // The same mistake twice gives the same text twice, and the second must be announced like the
  // first.
  for (let time = 0; time < 2; time++) {
    await rename.press('Enter')
    await press(page, 'Backspace', 'Enter')
    await expect(rename).toBeFocused()
  }
  await expect.poll(() => told).toEqual(['A macro needs a name', 'A macro needs a name'])
})

test('in a window at 200 %, the key that the arrow keys come to is in view, and so is a message', async ({
  page,
  keyboard: _,
}) => {
  // A window of 1280 by 720 at 200 % has room for 640 by 360 CSS pixels.
  await page.setViewportSize({ width: 640, height: 360 })
  await page.goto('/')
  await page.getByRole('button', { name: 'Continue anyway' }).press('Enter')
  const keys = page.getByRole('listbox', { name: 'Keyboard' })
  await expect(keys).toHaveAttribute('aria-busy', 'false')
  await tabTo(page, keys)
  for (const way of ['ArrowRight', 'ArrowDown']) {
    for (let step = 0; step < 15; step++) await press(page, way)
    // Slightly less than the whole key is asked for, which leaves room for fractions of a pixel.
    await expect(page.locator('#key-cursor')).toBeInViewport({ ratio: 0.99 })
  }
  await page.getByRole('button', { name: 'Macros' }).press('Enter')
  await page.getByRole('button', { name: 'New macro', exact: true }).press('Enter')
  await page.getByRole('button', { name: 'Rename' }).press('Enter')
  await press(page, 'Backspace', 'Enter')
  await expect(page.getByText('A macro needs a name')).toBeInViewport({ ratio: 0.99 })
})

test('whoever hears the page learns which device has left, and where the focus is then', async ({
  page,
  ports,
  keyboard,
}) => {
  await page.goto('/')
  const chooser = page.getByRole('banner').getByRole('button', { name: keyboard.identity.displayName })
  await expect(chooser).toBeVisible()
  const mouse = plugIn(ports, 'mouse-ch585')
  // The button can be used once there is a second device to choose.
  await expect(chooser).toBeEnabled()
  await chooser.press('Enter')
  await page.getByRole('listitem').getByRole('button', { name: 'Mouse' }).press('Enter')
  // This control belongs to the mouse's page, so unplugging the mouse takes the focused element
  // away.
  await page.getByRole('button', { name: 'Restore button' }).focus()
  ports.unplug(mouse)
  await expect(page.getByText(`Mouse disconnected, now ${keyboard.identity.displayName}`)).toBeVisible()
  // With another device left, the focus moves to the menu's current entry. With none left, it
  // moves to the heading, as checked below.
  await expect(page.getByRole('navigation').locator('[aria-current]')).toBeFocused()
  ports.unplug(keyboard)
  await expect(page.getByRole('heading', { level: 1 })).toBeFocused()
  await expect(page.getByText(`${keyboard.identity.displayName} disconnected`, { exact: true })).toBeVisible()
})

test('an exact travel is one stop, where the arrow keys step on from what was typed', async ({ page, keyboard }) => {
  await page.goto('/')
  await page.getByRole('tab', { name: 'Magnetic switches' }).press('Enter')
  await expect(page.getByRole('listbox', { name: 'Keyboard' })).toHaveAttribute('aria-busy', 'false')
  await tabTo(page, page.getByRole('listbox', { name: 'Keyboard' }), 'Shift+Tab')
  await press(page, 'ArrowDown', 'ArrowDown', 'ArrowDown', 'Enter')
  const field = page.getByRole('textbox', { name: 'Actuation point' })
  await tabTo(page, field)
  await page.keyboard.type('1.5')
  // The steps go on from the typed 1.5: up to 1.51 and 1.52, then down to 1.51.
  await press(page, 'ArrowUp', 'ArrowUp', 'ArrowDown')
  await expect(field).toHaveValue('1.51')
  await press(page, 'Tab')
  // A single Tab leaves the field, so nothing else in it is a stop.
  await expect(page.getByRole('slider', { name: 'Actuation point' })).toBeFocused()
  await expect.poll(() => travelOf(keyboard, MagnetismOp.触发行程, 'CapsLock')).toBe(1.51)
})

test('the focus follows the table of a gun, and is back at the gun afterwards', async ({ page, ports }) => {
  plugIn(ports, 'mouse-ch585')
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  // Counts on the focus being on the gun, so each use comes after a check or a key that puts it
  // there.
  const openTable = () => press(page, 'ArrowRight', 'Enter', 'Enter')
  await page.goto('/')
  await page.getByRole('tab', { name: 'Recoil' }).press('Enter')
  await expect(button('Read again')).toBeEnabled()
  await button('Gun 1').press('Home')
  await openTable()
  // A table without rows puts the focus on Add. Once a row has been saved, opening it again starts
  // in that row's first field.
  await expect(button('Add')).toBeFocused()
  await press(page, 'Enter')
  await tabTo(page, button('Save'))
  await press(page, 'Enter')
  await expect(button('Gun 1')).toBeFocused()

  await openTable()
  await expect(page.getByRole('textbox', { name: 'Right 1' })).toBeFocused()
  await tabTo(page, button('Delete'))
  await press(page, 'Enter')
  // The only row is gone, and its button with it, so the focus is back where an empty table
  // starts.
  await expect(button('Add')).toBeFocused()
  await tabTo(page, button('Cancel'))
  await press(page, 'Enter')
  // Cancel must lead back to the gun just as Save did.
  await expect(button('Gun 1')).toBeFocused()
})
