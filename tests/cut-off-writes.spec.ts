/*
 * Cuts the page off in the middle of writing to the keyboard and checks what is left there. Each
 * test picks its moment through the simulated keyboard or the dialog on closing, then compares the
 * device's own memory with what was typed. In the first two, a later edit follows, because that is
 * when remains of the broken one could slip in.
 */
import { magneticKeyboardCommands as commands, MagnetismOp } from '@/device/families/magnetic-keyboard-commands'
import { expect, test } from './fixtures'
import { actionOf, key, remap, travelOf } from './keys'

/**
 * Reads from the keyboard itself, not from the page.
 */
const travel = (keyboard: Parameters<typeof travelOf>[0]) => travelOf(keyboard, MagnetismOp.触发行程, 'KeyE')

test('travels that a closed tab has left half written do not arrive with the next edit', async ({
  page,
  openTab,
  keyboard,
}) => {
  await page.goto('/')
  await page.getByRole('tab', { name: 'Magnetic switches' }).click()
  await page.getByRole('button', { name: 'All', exact: true }).click()
  // Counts the parts of this one command: other commands end the condition before the increment.
  // The first twelve pass, and the thirteenth slows the keyboard down and closes the page.
  let parts = 0
  keyboard.fault = ([command]) => {
    if (command !== commands.SET_MULTI_MAGNETISM || ++parts !== 13) return undefined
    // The page is gone before it has sent the rest.
    keyboard.delay = 400
    // Not awaited, because the keyboard is still busy with the very report that the page has sent.
    void page.close()
    return undefined
  }
  const closed = page.waitForEvent('close')
  const field = page.getByRole('textbox', { name: 'Actuation point' })
  await field.fill('0.1')
  await field.press('Enter')
  await closed
  keyboard.delay = 0
  const next = await openTab()
  await next.getByRole('tab', { name: 'Magnetic switches' }).click()
  await key(next, 'KeyW').click()
  // Twelve parts with 0.1 have arrived, yet the travel in force is still 2.
  expect(travel(keyboard)).toBe(2)
  await next.getByRole('textbox', { name: 'Actuation point' }).fill('1.2')
  await next.keyboard.press('Enter')
  await expect.poll(() => travelOf(keyboard, MagnetismOp.触发行程, 'KeyW')).toBe(1.2)
  await key(next, 'KeyW').click()
  await key(next, 'KeyE').click()
  // Either the keyboard has its former travel again, or the page shows the one that it has.
  const shown = async () => Number(await next.getByRole('textbox', { name: 'Actuation point' }).inputValue())
  // Both sides are read again at each attempt, since the keyboard and the page may take a moment
  // to agree.
  await expect(async () => expect(await shown()).toBe(travel(keyboard))).toPass({ timeout: 10_000 })
})

test('half a hold/tap key that a reload has cut off does not arrive with the next edit', async ({ page, keyboard }) => {
  // Accepting the question on leaving lets the reload go ahead.
  page.on('dialog', dialog => void dialog.accept())
  await page.goto('/')
  await page.getByRole('tab', { name: 'Advanced keys' }).click()
  await page.getByRole('tab', { name: 'Hold / tap' }).click()
  await key(page, 'CapsLock').click()
  await page.keyboard.press('KeyX')
  // Keeps the real method, bound to its keyboard, so that it can be put back for the new page.
  const sendFeature = keyboard.sendFeature.bind(keyboard)
  page.once('framenavigated', () => (keyboard.sendFeature = sendFeature))
  const reloaded = page.waitForEvent('load')
  // Lets reports through up to the first `SET_KEYMATRIX`, then reloads. From there on sending
  // hangs without an answer, until the navigation restores the method.
  keyboard.sendFeature = async (on, reportId, data) => {
    await sendFeature(on, reportId, data)
    if (data[0] !== commands.SET_KEYMATRIX) return
    // What the old page still sends is lost with it.
    keyboard.sendFeature = () => new Promise(() => {})
    void page.reload()
  }
  await page.getByRole('button', { name: 'Apply' }).click()
  await reloaded
  await remap(page, 'KeyE', 'A')
  // The later edit arrives, 4 being the USB code of A. Caps Lock keeps its own code, 57, with
  // nothing of the half-written key.
  await expect.poll(() => actionOf(keyboard, 'KeyE')).toEqual([0, 4, 0, 0])
  await expect.poll(() => actionOf(keyboard, 'CapsLock')).toEqual([0, 0, 57, 0])
})

test('a travel that is still being typed counts when the tab is closed', async ({ page, keyboard }) => {
  await page.goto('/')
  await page.getByRole('tab', { name: 'Magnetic switches' }).click()
  await key(page, 'KeyE').click()
  // Without Enter, so the value is still being typed when the tab is to close.
  await page.getByRole('textbox', { name: 'Actuation point' }).fill('0.7')
  // The question appears only because of the closing, so both are started together.
  const [question] = await Promise.all([page.waitForEvent('dialog'), page.close({ runBeforeUnload: true })])
  // Staying on the page gives it the time to write the travel.
  await question.dismiss()
  await expect.poll(() => travel(keyboard)).toBe(0.7)
})
