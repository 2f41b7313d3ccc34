/*
 * Drives the page for magnetic switches against a simulated keyboard: travel test, key test,
 * calibration, stability and presets. Each test acts through the page by role and name, then
 * checks either what the page shows or what the simulator holds in its settings. Input comes two
 * ways: keyboard.press sets the depth of a switch, while page.keyboard sends the key events that a
 * browser gets. Settings are mostly polled, as the page writes them after a click has returned.
 * Faults and versions are set on the simulator before the step that is to meet them.
 */
import type { Page } from '@playwright/test'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { expect, test } from './fixtures'
import { actionOf, key, remap } from './keys'

/**
 * Reads the value at index 1 of what the simulator holds for a command. A command that it has
 * never taken counts as 0, so a poll for 0 proves an ending only after the test has seen the thing
 * begin.
 */
const stateOf = ({ state }: SimulatedMagneticKeyboard, command: number) => state.settings[command]?.[1] ?? 0

/**
 * Clicks the tabs one after another, so a further tab such as Test is looked for once Magnetic
 * switches has been clicked. Without further names it stops at Magnetic switches.
 */
async function open(page: Page, ...tabs: string[]): Promise<void> {
  await page.goto('/')
  for (const name of ['Magnetic switches', ...tabs]) await page.getByRole('tab', { name }).click()
}

/**
 * The slot that the simulator presses for the key which the page calls KeyW. The two must stay in
 * step, as the tests press by slot and look up by code.
 */
const W = 14

test('the travel test follows the pressed key, and ends with its page', async ({ page, keyboard }) => {
  const isTested = () => stateOf(keyboard, commands.SET_MAGNETISM_REPORT)
  const gauge = page.getByRole('meter', { name: 'Travel' })
  await open(page, 'Test')
  await page.getByRole('switch', { name: 'Travel test' }).click()
  await expect.poll(isTested).toBe(1)
  // The depth is given in hundredths of what the gauge shows: 125 reads as 1.25.
  keyboard.press(W, 125)
  await expect(gauge).toHaveAttribute('aria-valuenow', '1.25')
  await page.keyboard.press('w')
  await expect(key(page, 'KeyW')).toHaveAttribute('aria-selected', 'true')
  await page.getByRole('tab', { name: 'Remap keys' }).click()
  // Nobody switches the test off here. Leaving the tab has to do it, or the keyboard would go on
  // reporting travel to a page that no longer shows it.
  await expect.poll(isTested).toBe(0)
  // The second click has to replace the first selection: one option stays selected, not two.
  for (const code of ['KeyW', 'KeyE']) await key(page, code).click()
  await expect(page.getByRole('option', { selected: true })).toHaveCount(1)
})

test('the key test shows held keys, which do nothing else, and lets them go with the window', async ({
  page,
  keyboard: _plugged,
}) => {
  // A locator is looked up anew at each use, so this one stands for the keys held at that moment.
  const held = page.getByRole('group', { name: 'Key test' }).getByRole('button')
  const toggle = page.getByRole('switch', { name: 'Key test' })
  await open(page, 'Test')
  await toggle.click()
  await page.keyboard.down('a')
  await page.keyboard.down('Space')
  // A list of texts is compared by number and order as well, so the held keys must stand in the
  // order in which they went down.
  await expect(held).toHaveText(['A', 'Space'])
  await page.keyboard.up('Space')
  await expect(held).toHaveText(['A'])
  // The click left the focus on the switch, where Space would normally turn it off. It is still
  // on, so the test took the key for itself.
  await expect(toggle).toBeChecked()
  // A window that loses the focus gets no keyup for keys let go elsewhere. The blur therefore has
  // to empty the list, though "a" was never released here.
  await page.evaluate(() => dispatchEvent(new Event('blur')))
  await expect(held).toHaveCount(0)
  // Playwright still counts "a" as down, so this event comes as a repeat. After a blur even a
  // repeat must show the key as held again.
  await page.keyboard.down('a')
  await expect(held).toHaveText(['A'])
  // The log gains an entry for each key that goes down, A, Space and A again, and none for a
  // release or the blur.
  await expect(page.getByRole('log')).toHaveText('ASpaceA')
  await page.keyboard.up('a')

  await toggle.click()
  // With the test off, Tab and Space have their usual work again: the focus leaves the switch,
  // comes back, and Space turns it on without a mouse. The loop's "key" is a plain string here and
  // hides the imported helper.
  for (const key of ['Shift+Tab', 'Tab', 'Space', 'Tab']) await page.keyboard.press(key)
  await page.keyboard.down('b')
  await expect(held).toHaveText(['B'])
  await page.keyboard.up('b')
  await page.keyboard.press('Shift+Tab')
  await expect(toggle).toBeFocused()
})

test('a key fills while it is pressed for its calibration, and types nothing', async ({ page, keyboard }) => {
  const isCalibrated = () => stateOf(keyboard, commands.SET_CALIBRATION)
  // The id itself contains a "#", so it is matched as an attribute; a plain id selector would need
  // escaping.
  const fillOf = (code: string) => page.getByRole('dialog').locator(`[data-key=${code}] [id="#rect_fill"]`)
  await open(page)
  await page.getByRole('button', { name: 'Calibrate' }).click()
  await page.getByRole('button', { name: 'Begin' }).click()
  // Read without a poll: Begin can be clicked only once it is shown, and the keyboard is expected
  // to have taken the command by then.
  expect(isCalibrated()).toBe(1)
  // The fill does not grow in proportion: depth 150 gives 0.3, and 320, about twice as deep, gives
  // 0.8 and counts the key as done.
  keyboard.press(W, 150)
  await expect(fillOf('KeyW')).toHaveAttribute('fill-opacity', '0.3')
  keyboard.press(W, 320)
  await expect(fillOf('KeyW')).toHaveAttribute('fill-opacity', '0.8')
  await expect(page.getByText('1 of 87 keys')).toBeVisible()
  for (const name of ['Enter', 'Space', 'Escape']) await page.keyboard.press(name)
  // Down and up are apart so that Escape stays held until the dialog has gone; press() would let
  // it go at once.
  await page.keyboard.down('Escape')
  await expect(page.getByRole('dialog')).toBeHidden()
  await page.keyboard.up('Escape')
  await expect.poll(isCalibrated).toBe(0)
  await expect(page.getByRole('button', { name: 'Calibrate' })).toBeFocused()
  await expect(page.getByText('Calibration finished')).toBeVisible()
})

test('once all keys are calibrated, Enter and Space end it, and no other key does anything', async ({
  page,
  keyboard,
}) => {
  await open(page)
  await page.getByRole('button', { name: 'Calibrate' }).click()
  await page.getByRole('button', { name: 'Begin' }).click()
  // Presses all 128 slots, so the test needs no list of those that have a key. The count must
  // still end at 87.
  for (let slot = 0; slot < 128; slot++) keyboard.press(slot, 330)
  await expect(page.getByText('87 of 87 keys')).toBeVisible()
  // The listener is added after the page's own, so it sees whether they have prevented the event.
  // The handle keeps the array alive in the page, and each jsonValue() copies what it holds by
  // then.
  const isSwallowed = await page.evaluateHandle(() => {
    const told: boolean[] = []
    window.addEventListener('keydown', event => told.push(event.defaultPrevented))
    return told
  })
  // Left to the browser, F5 would reload the page and end the calibration. Exactly one event, and
  // a prevented one, is expected.
  await page.keyboard.press('F5')
  await expect.poll(() => isSwallowed.jsonValue()).toEqual([true])
  await page.keyboard.press('Space')
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('a calibration that the keyboard refuses closes, and says so', async ({ page, keyboard }) => {
  // The fault is asked about each command; undefined lets the others pass as usual.
  keyboard.fault = ([command]) => (command === commands.SET_CALIBRATION ? 'refuse' : undefined)
  // Installed before the page loads, so that the page's timers run on the clock that is moved on
  // below.
  await page.clock.install()
  await open(page)
  await page.getByRole('button', { name: 'Calibrate' }).click()
  await expect(page.getByRole('button', { name: 'Starting...' })).toBeDisabled()
  // The clock may jump only after the command has been sent. Earlier, the five seconds could pass
  // before the page had begun to wait for an answer.
  await expect.poll(() => keyboard.log.some(([command]) => command === commands.SET_CALIBRATION)).toBe(true)
  await page.clock.fastForward(5000)
  await expect(page.getByText('The calibration did not start')).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('a calibration ends with its page, even before its dialog has come', async ({ page, keyboard }) => {
  const isCalibrated = () => stateOf(keyboard, commands.SET_CALIBRATION)
  await open(page)
  // A handler that neither answers nor continues leaves the request pending, so the dialog's
  // script never arrives while the keyboard is already calibrating.
  await page.route(/CalibrationOverlay-.*js$/, () => {})
  await page.getByRole('button', { name: 'Calibrate' }).click()
  await expect.poll(isCalibrated).toBe(1)
  await page.getByRole('tab', { name: 'Remap keys' }).click()
  await expect.poll(isCalibrated).toBe(0)
})

test('a keyboard that was left in its calibration is taken out of it by the next page', async ({ page, keyboard }) => {
  await open(page)
  await page.getByRole('button', { name: 'Calibrate' }).click()
  await expect(page.getByRole('button', { name: 'Begin' })).toBeVisible()
  // Begin was visible, so the calibration was on when the page went away. The new page has to find
  // and end it unasked.
  await page.reload()
  await expect.poll(() => stateOf(keyboard, commands.SET_CALIBRATION)).toBe(0)
})

test('rapid trigger’s stability is set for the whole keyboard', async ({ page, keyboard }) => {
  // This setting lies at index 4, so stateOf, which reads index 1, does not serve. Enabling gives
  // level 1, and one step of the slider gives 2.
  const levels = () => keyboard.state.settings[commands.SET_KBOPTION]?.[4]
  await open(page)
  await page.getByRole('button', { name: 'Rapid trigger stability' }).click()
  await page.getByRole('switch', { name: 'Enable' }).click()
  await expect.poll(levels).toBe(1)
  await page.getByRole('dialog').getByRole('slider').press('ArrowRight')
  await expect.poll(levels).toBe(2)
})

test('an older keyboard has presets, which can be chosen on it too and leave the keys their own', async ({
  page,
  keyboard,
}) => {
  const preset = () => stateOf(keyboard, commands.SET_MAGNETISM_MODE)
  const mode = (name: string) => page.getByRole('button', { name, exact: true })
  // Has to come before the page opens, as the page chooses what to offer by the versions that it
  // reads from the keyboard.
  Object.assign(keyboard.versions, { usb: 0x200, rf: 0x200 })
  await open(page)
  await mode('Gaming').click()
  await expect(page.getByText('A preset is for all keys')).toBeVisible()
  await expect(key(page, 'KeyW')).toBeDisabled()
  // Under a preset a key is shown as selected although it cannot be clicked, for the preset covers
  // them all.
  await expect(key(page, 'KeyW')).toHaveAttribute('aria-selected', 'true')
  await expect(page.getByRole('textbox', { name: 'Actuation point' })).toHaveValue('0.5')
  await expect.poll(preset).toBeGreaterThan(0)
  await page.getByRole('tab', { name: 'Remap keys' }).click()
  // The selection that stood for the preset must not follow to the other tab, where the next
  // remapping would hit every key.
  await expect(key(page, 'KeyW')).toHaveAttribute('aria-selected', 'false')
  await remap(page, 'CapsLock', 'L-Ctrl')
  await page.getByRole('tab', { name: 'Magnetic switches' }).click()
  await key(page, 'CapsLock').hover()
  await expect(page.getByRole('tooltip')).toContainText('L-Ctrl')
  await key(page, 'KeyW').hover()
  await expect(page.getByRole('tooltip')).toBeHidden()

  // The change comes from the keyboard itself. The page has to follow it to Custom, which is mode
  // 0, and free the keys again.
  keyboard.change(commands.SET_MAGNETISM_MODE, [0], 0x1d)
  await expect(mode('Custom')).toHaveAttribute('aria-pressed', 'true')
  await key(page, 'KeyW').click()
  await expect(page.getByText('Selected keys: 1')).toBeVisible()
  await expect(page.getByRole('textbox', { name: 'Actuation point' })).toHaveValue('2.0')
  // Neither the preset nor the way back has touched what the key types.
  expect(actionOf(keyboard, 'KeyW')).toEqual([0, 0, 26, 0])
})
