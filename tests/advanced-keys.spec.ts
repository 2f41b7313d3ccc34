/*
 * These browser tests bind keys through the page and compare what it shows with what the simulated
 * keyboard has stored. `open` leads to an editor and returns when the keys can be used; clicked or
 * typed keys then fill its slots, and `confirm` sends them. The click on Apply does not wait for
 * the keyboard to be written, so stored values are polled. In the expected actions, keys appear as
 * HID usage codes, such as 4 for A and 26 for W.
 */
import type { Page } from '@playwright/test'
import { MagnetismOp } from '@/device/families/magnetic-keyboard-commands'
import withoutMagnets from '@/device/models/yzw/yzw_qv196_qv197_soc'
import { deviceOf } from '@/simulator/devices/device-of-model'
import { memoryFlash } from '@/simulator/devices/firmware'
import { SimulatedYc500Keyboard } from '@/simulator/devices/yc500-keyboard'
import { expect, plugIn, test } from './fixtures'
import { actionOf, key, slotOf, travelOf } from './keys'

/**
 * The trial click at the end waits until the key could be clicked but does not click it, so no key
 * is selected on return.
 */
async function open(page: Page, tab: string): Promise<void> {
  await page.goto('/')
  await page.getByRole('tab', { name: 'Advanced keys' }).click()
  await page.getByRole('tab', { name: tab }).click()
  // While the keyboard is read, the page takes no keys, neither clicked nor typed ones.
  await key(page, 'KeyA').click({ trial: true })
}

const confirm = (page: Page) => page.getByRole('button', { name: 'Apply' }).click()

/**
 * Each key is released before the next goes down, so codes given together are strokes in turn and
 * not a chord.
 */
async function type(page: Page, ...codes: string[]): Promise<void> {
  for (const code of codes) await page.keyboard.press(code)
}

test('a stroke gets keys at its points, is shown again, and is restored', async ({ page, keyboard }) => {
  await open(page, 'DKS')
  await key(page, 'KeyW').click()
  await type(page, 'KeyA')
  await page.getByRole('button', { name: 'Pressed to the trigger point' }).first().click()
  // One complete row is enough, whichever is selected.
  await type(page, 'Tab')
  await expect(page.getByRole('button', { name: 'Apply' })).toBeEnabled()
  await page.getByRole('button', { name: 'Pressed to the trigger point' }).first().click()
  await type(page, 'ArrowUp', 'Space')
  await expect(page.getByRole('button', { name: 'Key combination 1: A', exact: true })).toBeVisible()
  // The window loses its focus while Alt is down. The label expected below has no Alt in it, so
  // the interrupted press must not join the combination.
  await page.keyboard.down('Alt')
  await page.evaluate(() => dispatchEvent(new Event('blur')))
  await page.keyboard.up('Alt')
  await expect(page.getByRole('button', { name: 'Key combination 2: ↑ + Space' })).toBeVisible()

  // Without a point they would never be pressed, and the key would do nothing.
  await expect(page.getByRole('button', { name: 'Apply' })).toBeDisabled()
  const point = (name: string) => page.getByRole('button', { name: `Key combination 2, ${name}` })
  await point('Pressed to the trigger point').click()
  const dot = (await point('Pressed to the trigger point').boundingBox())!
  const end = (await point('Leaves the bottom').boundingBox())!
  // The 11 pixels lead from the corner of a button into it. Dragging from one point to the other
  // makes the key stay held between them, which is looked for after the reload.
  await page.mouse.move(dot.x + 11, dot.y + 11)
  await page.mouse.down()
  await page.mouse.move(end.x + 11, end.y + 11, { steps: 4 })
  await page.mouse.up()

  await page.getByRole('button', { name: 'Trigger point 0.70 mm' }).first().click()
  await page.getByRole('slider', { name: 'Trigger point' }).press('PageDown')
  await type(page, 'Enter')
  // One step down from 0.70 gives 0.60, and both buttons must show it, as the trigger point is
  // shared.
  await expect(page.getByRole('button', { name: 'Trigger point 0.60 mm' })).toHaveCount(2)
  // The dialog has given the focus back to a button that was only clicked.
  await type(page, 'KeyC')
  await expect(page.getByRole('button', { name: 'Key combination 2: ↑ + Space + C' })).toBeVisible()
  await type(page, 'Backspace')
  await confirm(page)
  await expect.poll(() => travelOf(keyboard, MagnetismOp.动态键程的起始行程, 'KeyW')).toBe(0.6)
  // Layer 0 holds A, layer 1 holds ↑ and Space as 82 and 44. C was taken back with Backspace and
  // must not appear.
  expect([0, 1].map(layer => actionOf(keyboard, 'KeyW', layer))).toEqual([
    [0, 4, 0, 0],
    [0, 82, 44, 0],
  ])

  // After a reload the page has to show the binding again without being told which editor it
  // belongs to.
  await page.reload()
  await page.getByRole('tab', { name: 'Advanced keys' }).click()
  await key(page, 'KeyW').click()
  await expect(page.getByRole('button', { name: 'Key combination 2: ↑ + Space' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'held beyond the next point' })).toHaveCount(1)
  await page.getByRole('button', { name: 'Restore keys' }).click()
  await expect(page.getByRole('button', { name: 'No key yet' })).toHaveCount(4)
  // Restoring brings back the plain W, whose code stands in the third place, not in the second as
  // in the bound layers.
  await expect.poll(() => actionOf(keyboard, 'KeyW')).toEqual([0, 0, 26, 0])
})

test('a key is held or tapped, or toggles', async ({ page, keyboard }) => {
  await open(page, 'MT')
  await key(page, 'KeyW').click()
  await page.getByRole('button', { name: 'Tap: ' }).click()
  await page.getByRole('button', { name: 'B', exact: true }).click()
  await page.getByRole('slider', { name: 'Hold time' }).press('End')
  await expect(page.getByText('1000 ms')).toBeVisible()
  await confirm(page)
  // Layer 1 is where the tap goes: 5 is B.
  await expect.poll(() => actionOf(keyboard, 'KeyW', 1)).toEqual([0, 5, 0, 0])
  await key(page, 'KeyR').click()
  await expect(page.getByRole('button', { name: 'Hold: ' })).toHaveAttribute('aria-pressed', 'true')
  // Windows tells of a left Ctrl, too, when AltGr is pressed.
  await page.evaluate(() => {
    // No keyup follows these events, so right Alt still counts as held when Q arrives and the two
    // form a combination. Ctrl must be missing from it.
    const press = (code: string, key: string) =>
      document.body.dispatchEvent(new KeyboardEvent('keydown', { code, key, bubbles: true }))
    press('ControlLeft', 'Control')
    press('AltRight', 'AltGraph')
  })
  await type(page, 'KeyQ')
  await expect(page.getByRole('button', { name: 'Hold: R-Alt + Q', exact: true })).toBeVisible()

  await page.getByRole('tab', { name: 'TGL' }).click()
  await key(page, 'KeyE').click()
  await type(page, 'Tab', 'KeyC')
  await expect(page.getByRole('button', { name: 'Repeat' })).toHaveAttribute('aria-pressed', 'true')
  const mode = () => keyboard.state.magnetism[0][MagnetismOp.按键模式][slotOf('KeyE')]
  // Taken before Apply, so that the poll below can tell that binding a toggle changes the key's
  // mode as well as its action.
  const plain = mode()
  await confirm(page)
  // Tab leaves no trace in the action; C, code 6, is what gets toggled.
  await expect.poll(() => actionOf(keyboard, 'KeyE')).toEqual([0, 6, 0, 0])
  await expect.poll(mode).not.toBe(plain)

  // It was selected for its toggle, not for a pair.
  await page.getByRole('tab', { name: 'Snap Key' }).click()
  await expect(page.getByRole('button', { name: 'Key 1: No key yet' })).toBeVisible()
  await page.getByRole('tab', { name: 'Magnetic switches' }).click()
  await key(page, 'KeyE').click()
  await expect(page.getByRole('button', { name: 'Adjust' })).toBeDisabled()
  // Read again, now with the toggle in it: the switch may add the bit 0x80 but must keep the
  // others, or the toggle would be lost.
  const before = mode()
  await page.getByRole('switch', { name: 'Full-travel rapid trigger' }).click()
  await expect.poll(mode).toBe(before | 0x80)
})

test('two keys are bound, and say so when they are to be bound again', async ({ page, keyboard }) => {
  const modeOf = (code: 'KeyW' | 'KeyE') => keyboard.state.magnetism[0][MagnetismOp.按键模式][slotOf(code)]
  await open(page, 'Snap Key')
  const plain = modeOf('KeyW')
  // The clicked tab must not take them.
  await type(page, 'ArrowLeft', 'Tab', 'ArrowLeft')
  await confirm(page)
  await expect(page.getByText('Choose two different keys')).toBeVisible()
  await page.getByRole('button', { name: 'Key 1: ' }).click()
  await expect(page.getByText('Choose a key on the keyboard')).toBeVisible()
  // The first slot was chosen again by its button, so W replaces the arrow there and the next
  // click, E, goes to the second.
  await key(page, 'KeyW').click()
  await key(page, 'KeyE').click()
  // The second click comes when the pair may already have been sent. It must neither spoil the
  // binding nor complain of an empty slot, hence the hidden message below.
  await page.getByRole('button', { name: 'Apply' }).dblclick()
  // Both keys share one mode after binding, and it differs from the one W had before.
  await expect.poll(() => [modeOf('KeyW') === plain, modeOf('KeyW') === modeOf('KeyE')]).toEqual([false, true])
  await expect(page.getByText('Choose key 1')).toBeHidden()

  // Choosing the second key of a pair brings up the whole pair, with W in the first slot; applying
  // it once more is refused.
  await key(page, 'KeyE').click()
  await expect(page.getByRole('button', { name: 'Key 1: W' })).toBeVisible()
  await confirm(page)
  await expect(page.getByText('Key 1 is bound already')).toBeVisible()
})

test('a turned knob, which types too, is no key to bind', async ({ page, ports }) => {
  plugIn(ports, 'keyboard-knob')
  await open(page, 'Snap Key')
  // The knob's volume stroke is passed over, Tab moves on, and A lands in the second slot while
  // the first stays empty.
  await type(page, 'AudioVolumeUp', 'Tab', 'KeyA')
  await expect(page.getByRole('button', { name: 'Key 2: A' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Key 1: No key yet' })).toBeVisible()
})

test('a typed key is the one that is drawn there, on a British keyboard too', async ({ page, ports }) => {
  plugIn(ports, 'keyboard-iso')
  const besideEnter = key(page, 'R_IntlBackslash')
  await open(page, 'Snap Key')
  // The browser reports `Backslash`, but on this layout the key is drawn under another name,
  // beside Enter. Both the binding and the travel test below have to find it there.
  await type(page, 'Backslash', 'Tab', 'KeyA')
  await confirm(page)
  await besideEnter.hover()
  await expect(page.getByRole('tooltip')).toContainText('SnapKey: A')
  await page.getByRole('tab', { name: 'Magnetic switches' }).click()
  await page.getByRole('tab', { name: 'Test' }).click()
  await page.getByRole('switch', { name: 'Travel test' }).click()
  await type(page, 'Backslash')
  await expect(besideEnter).toHaveAttribute('aria-selected', 'true')
})

test('a keyboard without magnetic switches binds keys too, and nobody needs a mouse for it', async ({
  page,
  ports,
}) => {
  // This test plugs in a device of its own, built from a model without magnetic switches.
  ports.plugIn(deviceOf(SimulatedYc500Keyboard, 'yzw_qv196_qv197_soc', withoutMagnets)(memoryFlash()))
  await page.goto('/')
  await page.getByRole('tab', { name: 'Remap keys' }).focus()
  await type(page, 'ArrowRight')
  await page.getByRole('tab', { name: 'Snap Key' }).focus()
  // Two steps down from Snap Key select another way of binding a pair, the one the tooltip later
  // calls MDS.
  await type(page, 'ArrowDown', 'ArrowDown')
  await expect(page.getByText('the keyboard presses them in turn')).toBeVisible()
  // Three tab stops lead to a button, and Enter presses it while both slots are empty, so the
  // first key is asked for.
  await type(page, 'Tab', 'Tab', 'Tab', 'Enter')
  await expect(page.getByText('Choose key 1')).toBeVisible()

  await key(page, 'KeyA').click()
  await key(page, 'KeyB').click()
  await confirm(page)
  await key(page, 'KeyA').hover()
  await expect(page.getByRole('tooltip')).toContainText('MDS: B')
  await page.getByRole('tab', { name: 'Hold / tap' }).click()
  await key(page, 'KeyA').click()
  // Strokes that follow each other replace the key in the slot: Shift takes the place of C, and D
  // then that of Shift.
  await type(page, 'KeyC', 'ShiftLeft')
  await expect(page.getByRole('button', { name: 'Hold: L-Shift' })).toBeVisible()
  await type(page, 'KeyD')
  await expect(page.getByRole('button', { name: 'Hold: D' })).toBeVisible()
  await confirm(page)
  // A already belongs to a pair, so a second kind of binding on it is refused with a message that
  // names the first.
  await expect(page.getByText('This key is bound with MDS')).toBeVisible()
})
