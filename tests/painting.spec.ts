/*
 * Plays a user who paints colours onto the keys in a browser, and compares what the page says with
 * what arrives in a simulated keyboard. The tests open the paint tab first, then drag over keys
 * and send, so the editor's own state, the page's messages and the simulator's bytes can be
 * checked against one another. Reloading the page separates what the keyboard holds from what the
 * editor merely remembered. The later tests cover saving through the local services and the
 * browser's question before unsaved painting is lost.
 */
import type { Page } from '@playwright/test'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { expect, test } from './fixtures'
import { type EditedKey, key, press, slots } from './keys'

async function openPainting(page: Page): Promise<void> {
  await page.goto('/')
  await page.getByRole('button', { name: 'Lights' }).click()
  await page.getByRole('tab', { name: 'Paint' }).click()
  await expect(key(page, 'KeyQ')).toBeVisible()
}

/**
 * The pointer jumps from the first key to the last in one move, so the editor itself has to fill
 * in the keys between them: KeyQ to KeyE also paints KeyW. The same key twice makes a plain click.
 * The keys must already be visible, or there is no box to measure.
 */
async function paint(page: Page, from: string, to: string): Promise<void> {
  const middleOf = async (code: string) => {
    const { x, y, width, height } = (await key(page, code).boundingBox())!
    return [x + width / 2, y + height / 2] as const
  }
  await page.mouse.move(...(await middleOf(from)))
  await page.mouse.down()
  await page.mouse.move(...(await middleOf(to)))
  await page.mouse.up()
}

const setPen = (page: Page, colour: string) => page.getByLabel('Colour', { exact: true }).fill(colour)

/**
 * The button's name ends with the current choice, so it is found by its beginning alone.
 */
const chooseLayer = async (page: Page, layer: number) => {
  await page.getByRole('button', { name: /^Picture: / }).click()
  await page
    .getByRole('listitem')
    .getByRole('button', { name: `${layer}`, exact: true })
    .click()
}

/**
 * A picture holds three bytes for a slot, red, green and blue: slot 5 takes bytes 15 to 17.
 */
const colourIn = (picture: number[], code: EditedKey) => picture.slice(slots[code] * 3, slots[code] * 3 + 3)

/**
 * Index 2 is the picture that the page calls 3.
 */
const layer = ({ state }: SimulatedMagneticKeyboard, code: EditedKey) => colourIn(state.pictures[2], code)

test('a painted picture is on the keyboard, and comes back from it after a restart', async ({ page, keyboard }) => {
  await openPainting(page)
  // There is no picture yet, and a dark one would replace what the keyboard has.
  await expect(page.getByRole('button', { name: 'Send picture' })).toBeDisabled()
  await setPen(page, '#ff0000')
  await paint(page, 'KeyQ', 'KeyE')
  await setPen(page, '#0000ff')
  // The second stroke covers the middle of the first, which shows that the later colour wins. KeyR
  // is never touched and must stay black.
  await paint(page, 'KeyW', 'KeyW')
  await expect(key(page, 'KeyW')).toHaveAccessibleName('W, #0000ff')
  await chooseLayer(page, 3)
  await press(page, 'Send picture')
  await expect(page.getByText('Saved to the device')).toBeVisible()
  expect((['KeyQ', 'KeyW', 'KeyE', 'KeyR'] as const).map(code => layer(keyboard, code))).toEqual([
    [255, 0, 0],
    [0, 0, 255],
    [255, 0, 0],
    [0, 0, 0],
  ])
  await page.getByRole('tab', { name: 'Effects' }).click()
  await expect(key(page, 'KeyW')).toHaveAccessibleName('W, #0000ff')

  // The reload drops what the editor held, so the blue picked below can only come from the
  // keyboard.
  await page.reload()
  await openPainting(page)
  await chooseLayer(page, 3)
  await press(page, 'Load picture')
  // The frame's button shows that the picture has arrived; picking before that would find an empty
  // editor.
  await expect(page.getByRole('button', { name: 'Time: 100 ms' })).toBeVisible()
  await press(page, 'Pick')
  await key(page, 'KeyW').click()
  await expect(page.getByLabel('Colour', { exact: true })).toHaveValue('#0000ff')
})

test('a drag makes an animation, which the keyboard plays in its own time', async ({ page, keyboard }) => {
  await openPainting(page)
  await press(page, 'Moving dot')
  await paint(page, 'KeyQ', 'KeyE')
  // The drag gave four frames, an empty one and one for each key passed. This is the second, and
  // the 300 typed for it reaches the keyboard as 255.
  await page.getByRole('button', { name: 'Time: 100 ms' }).nth(1).click()
  await page.getByRole('textbox', { name: 'Time' }).fill('300')
  await page.keyboard.press('Enter')
  await press(page, 'Send animation')
  await expect(page.getByText('Saved to the device')).toBeVisible()
  const { animation, animationLength, animationTimes } = keyboard.state
  expect([animationLength, animationTimes]).toEqual([4, [100, 255, 100, 100]])
  const keys = ['KeyQ', 'KeyW', 'KeyE'] as const
  // A key counts as lit when at least one of its three colour bytes is not zero.
  const dots = animation.map(frame => keys.filter(code => colourIn(frame, code).some(Boolean)))
  expect(dots).toEqual([[], ['KeyQ'], ['KeyW'], ['KeyE']])

  // One step takes back the time, the other the drag, which leaves the editor empty.
  await press(page, 'Undo')
  await press(page, 'Undo')
  await expect(page.getByText('Press and drag')).toBeVisible()
})

test('a refused picture is said to be refused, and stays in the editor', async ({ page, keyboard }) => {
  // The first byte of a message is its command. Just the picture is refused, so that opening the
  // page still works.
  keyboard.fault = ([command]) => (command === commands.SET_USERPIC ? 'refuse' : undefined)
  await openPainting(page)
  await paint(page, 'KeyQ', 'KeyE')
  await press(page, 'Send picture')
  await expect(page.getByText('The device did not accept it')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Time: 100 ms' })).toBeVisible()
})

test.describe('with the local services', () => {
  test.use({ link: 'services' })

  // Playwright sets up a fixture when a test names it, so the keyboard is asked for although its
  // value is not read.
  test('pictures and animations are kept as works, with what they look like', async ({ page, keyboard: _plugged }) => {
    await openPainting(page)
    await press(page, 'Growing trail')
    await paint(page, 'KeyQ', 'KeyE')
    for (const [kind, name, told] of [
      ['Picture', 'Three keys', 'The effect is saved'],
      ['Animation', 'Growing', 'The animated effect is saved'],
    ]) {
      await press(page, kind)
      await page.getByRole('dialog').getByRole('textbox').fill(name)
      await page.keyboard.press('Enter')
      await expect(page.getByText(told)).toBeVisible()
    }
  })

  test('an animation is saved while its page is hidden, where the browser stretches every pause', async ({
    page,
    keyboard: _plugged,
  }) => {
    await openPainting(page)
    await press(page, 'Growing trail')
    await paint(page, 'KeyQ', 'KeyE')
    await press(page, 'Animation')
    // From here on timers never fire, so a save that waits for one would hang. The dialog is
    // already open, which leaves the saving itself to run under these conditions.
    await page.evaluate(() => {
      Object.defineProperty(document, 'hidden', { value: true })
      window.setTimeout = (() => 0) as unknown as typeof setTimeout
    })
    await page.keyboard.press('Enter')
    await page.getByRole('tab', { name: 'My works' }).click()
    await expect(page.getByRole('row', { name: 'New effect' })).toBeVisible()
  })
})

test('a browser asks before it drops what is painted, and who stays has not switched to the driver support', async ({
  page,
  keyboard: _plugged,
}) => {
  await openPainting(page)
  await paint(page, 'KeyQ', 'KeyE')
  await press(page, 'More')
  const questions: string[] = []
  // With a listener in place Playwright no longer answers dialogs itself. Dismissing this one
  // means staying on the page.
  page.on('dialog', question => {
    questions.push(question.type())
    void question.dismiss()
  })
  await press(page, 'Turn on')
  await expect.poll(() => questions).toEqual(['beforeunload'])
  const storedSwitch = () => page.evaluate(() => localStorage.IOTSwitch)
  expect(await storedSwitch()).toBeUndefined()
  await press(page, 'Lights')
  await page.getByRole('tab', { name: 'Paint' }).click()
  // Once the picture is sent nothing is left to lose, so the second attempt must go through
  // without another question.
  await press(page, 'Send picture')
  await expect(page.getByText('Saved to the device')).toBeVisible()
  await press(page, 'More')
  await press(page, 'Turn on')
  // Reading fails while the page is being replaced; the error is swallowed so that the poll tries
  // again.
  await expect.poll(() => storedSwitch().catch(() => {})).toBe('true')
  expect(questions).toHaveLength(1)
})
