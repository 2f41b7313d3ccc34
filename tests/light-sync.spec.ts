/*
 * Lets keyboards follow music, the display or a picture, and checks the colours that reach the
 * simulated devices. A test chooses a mode in a keyboard's row, starts it, and polls either the
 * colours last sent by the page or the number of pictures received. As soon as following ends, the
 * device must hold no colours from the page any more, which is how its own light is recognised.
 * Several tests replace browser functions in the running page, to bring about files that open
 * late, frames that never come and timers that stand still.
 */
import type { Page } from '@playwright/test'
import { encodeGif } from '@/device/codec/gif-writer'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { expect, plugIn, test } from './fixtures'
import { press } from './keys'

test.use({ link: 'services' })

async function openPage(page: Page): Promise<void> {
  await page.goto('/')
  await press(page, 'Light sync')
}

/**
 * The header row has no cells, so the filter leaves one row for each keyboard.
 */
const rows = (page: Page) => page.getByRole('row', { name: /\w/ }).filter({ has: page.getByRole('cell') })

async function follow(page: Page, mode: 'Music' | 'Display', row = 0): Promise<void> {
  await rows(page).nth(row).getByRole('button', { name: /Mode/ }).click()
  await page.getByRole('listitem').getByRole('button', { name: mode }).click()
}

/** Red, green and blue of each key that has a colour. */
const coloursOf = ({ state }: SimulatedMagneticKeyboard) => {
  // Without colours from the page the list is empty, and so is the result.
  const colours = state.hostColours ?? []
  // Three bytes belong to a slot, so slot 2 has bytes 6 to 8. Slots that are black or lie beyond
  // the data are dropped afterwards.
  const keys = Array.from({ length: 126 }, (_, slot) => colours.slice(slot * 3, slot * 3 + 3))
  return keys.filter(key => key.some(Boolean))
}

/**
 * Gives back the poll without a matcher; nothing is checked until the caller adds one and awaits
 * it.
 */
const isLit = (keyboard: SimulatedMagneticKeyboard) => expect.poll(() => coloursOf(keyboard).length > 0)
const isItself = (keyboard: SimulatedMagneticKeyboard) => expect.poll(() => keyboard.state.hostColours).toBeUndefined()

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })

async function type(page: Page, name: string, value: number): Promise<void> {
  await field(page, name).fill(`${value}`)
  await field(page, name).press('Enter')
}

/** It fills the preview, so that every key sees it. */
const gifOf = (delay: number, colours: number[]) =>
  encodeGif(
    44,
    27,
    colours.map(colour => ({ pixels: new Uint32Array(44 * 27).fill(colour), delay })),
  )

test('a keyboard follows the music under its region, then its own light again', async ({ page, keyboard }) => {
  await openPage(page)
  // Music is in view, and no other mode was chosen.
  await press(page, 'Start')
  await isLit(keyboard).toBe(true)
  await expect(page.getByText('only as long as this page is open')).toBeVisible()

  await press(page, 'Own colour')
  const digits = page.getByRole('textbox', { name: 'Hex' })
  // A leading space and a number sign are accepted and removed.
  await digits.fill(' #12AB5F')
  await digits.press('Enter')
  await expect(digits).toHaveValue('12AB5F')
  // Three digits become 00F000, a green, and not the blue that the short form in CSS would mean.
  // Hence only green may be lit.
  await digits.fill('00F')
  await digits.press('Enter')
  await page.keyboard.press('Escape')
  // What was typed is filled up on the right.
  await expect.poll(() => coloursOf(keyboard).every(([r, g, b]) => r === 0 && g > 0 && b === 0)).toBe(true)

  await press(page, 'Stop')
  await isItself(keyboard)
  await press(page, 'Start')
  await isLit(keyboard).toBe(true)
  // Leaving the page ends the following just as Stop does.
  await press(page, 'Keyboard')
  await isItself(keyboard)

  await page.reload()
  await press(page, 'Light sync')
  // The mode outlasts a reload, but following does not start again by itself.
  await expect(rows(page).getByRole('button', { name: 'Mode: Music' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Start' })).toBeVisible()
})

test('a keyboard is said to be saving only until it has its own light again', async ({ page, keyboard }) => {
  // Installed before the page is opened, so that the page's timers obey the clock that is moved on
  // below.
  await page.clock.install()
  await openPage(page)
  // Until all was read and its silence given up, the page draws itself anew with every pass.
  await expect.poll(() => keyboard.log.splice(0).length, { intervals: [1000] }).toBe(0)
  await page.clock.runFor(15_000)
  await press(page, 'Start')
  await isLit(keyboard).toBe(true)
  // Its light is on its way for long enough to be seen by whoever does something just then.
  keyboard.delay = 500
  await press(page, 'Stop')
  // The key press gives the page a reason to draw itself, and the tiny timeout asks for the text
  // at this very moment instead of waiting for it.
  const isSeen = async () => {
    await page.keyboard.press('Shift')
    await expect(page.getByText('Saving...')).toBeVisible({ timeout: 1 })
  }
  // Tried again and again, because a single look might fall before or after the saving.
  await expect(isSeen).toPass({ intervals: [300] })
  keyboard.delay = 0
  await isItself(keyboard)
  await expect(page.getByText('Saving...')).toBeHidden()
})

test('one keyboard follows the display while another follows a picture of its user', async ({
  page,
  keyboard,
  ports,
}) => {
  const other = plugIn(ports, 'keyboard-iso') as SimulatedMagneticKeyboard
  await openPage(page)
  await expect(rows(page)).toHaveCount(2)
  await follow(page, 'Display', 0)
  await press(page, 'Start')
  await follow(page, 'Music', 1)
  const red = await gifOf(100, [0xff0000])
  const file = { name: 'red.gif', mimeType: 'image/gif', buffer: Buffer.from(red) }
  await page.locator('[type=file]').setInputFiles(file)

  const isRed = (device: SimulatedMagneticKeyboard) => coloursOf(device).every(key => `${key}` === '255,0,0')
  const watched = [keyboard, other]
  for (const device of watched) await isLit(device).toBe(true)
  // One device shows the red picture and the other something else, so the two modes do not mix.
  await expect.poll(() => watched.filter(isRed)).toHaveLength(1)

  // What is no picture changes nothing.
  const damaged = { name: 'broken.png', mimeType: 'image/png', buffer: Buffer.from('no picture') }
  await page.locator('[type=file]').setInputFiles(damaged)
  await expect(page.getByText('This file is damaged')).toBeVisible()
  expect(watched.filter(isRed)).toHaveLength(1)

  // Found by its colour, so the test need not know which device stands in which row.
  const follower = watched.find(isRed)!
  await rows(page).nth(1).getByRole('button', { name: /Hide/ }).click()
  // Hiding the picture gives this keyboard its own light back, while the other goes on.
  await isItself(follower)
  ports.unplug(follower)
  await expect(rows(page)).toHaveCount(1)
  const [rest] = watched.filter(device => device !== follower)
  // The colours of the display may stay the same, so a growing number of pictures is the proof
  // that it still follows.
  const before = rest.hostPictures
  await expect.poll(() => rest.hostPictures).toBeGreaterThan(before)
})

test('a file lights the keyboard in view, and the page says so however long it took to open', async ({
  page,
  keyboard,
}) => {
  await openPage(page)
  await page.getByRole('button', { name: /Mode/ }).first().waitFor()
  await page.evaluate(() => {
    const open = window.createImageBitmap
    // Holds the opened file back until the test calls isOpened, so the page can be examined in
    // between.
    const late = (file: Blob) => new Promise(done => Object.assign(window, { isOpened: () => done(open(file)) }))
    window.createImageBitmap = late as typeof open
  })
  const buffer = Buffer.from(await gifOf(30, [0xff0000]))
  await page.locator('[type=file]').setInputFiles({ name: 'red.png', mimeType: 'image/png', buffer })
  // As long as the file is not open, nothing has started.
  await expect(page.getByRole('button', { name: 'Start' })).toBeVisible()
  await page.evaluate(() => (window as unknown as { isOpened: () => void }).isOpened())
  await expect(page.getByRole('button', { name: 'Stop' })).toBeVisible()
  await isLit(keyboard).toBe(true)
  // Showing the file must not replace the mode chosen for the row.
  await expect(rows(page).getByRole('button', { name: 'Mode: Music' })).toBeVisible()
})

test('a picture takes the place of an animation whose next frame is late', async ({ page, keyboard }) => {
  await openPage(page)
  await follow(page, 'Music')
  const show = async (mimeType: string, colours: number[]) => {
    const buffer = Buffer.from(await gifOf(30, colours))
    await page.locator('[type=file]').setInputFiles({ name: 'file', mimeType, buffer })
  }
  const isOnly = (colour: string) =>
    expect
      .poll(() => coloursOf(keyboard).length > 0 && coloursOf(keyboard).every(key => `${key}` === colour))
      .toBe(true)
  // Two frames of the same red make it an animation, so the page has to ask for a next frame while
  // the colour stays constant.
  await show('image/gif', [0xff0000, 0xff0000])
  await isOnly('255,0,0')
  await page.evaluate(
    () =>
      new Promise<void>(isAsked => {
        // Answers the next request with a promise that never settles. The evaluate call ends only
        // when that request was made, so the animation is certainly waiting when the picture
        // arrives.
        ImageDecoder.prototype.decode = () => {
          isAsked()
          return new Promise(() => {})
        }
      }),
  )
  await show('image/png', [0x0000ff])
  await isOnly('0,0,255')
})

test('the music goes on while the window is hidden, where the browser stretches every pause', async ({
  page,
  keyboard,
}) => {
  await openPage(page)
  await follow(page, 'Music')
  await press(page, 'Start')
  await expect(page.getByRole('button', { name: 'Stop' })).toBeVisible()
  // From now on no new timeout fires, so the pictures have to be paced by something else.
  await page.evaluate(() => {
    Object.defineProperty(document, 'hidden', { value: true })
    window.setTimeout = (() => 0) as unknown as typeof setTimeout
  })
  const before = keyboard.hostPictures
  // More than five are asked for, since a few could have been on their way before the timers
  // stopped.
  await expect.poll(() => keyboard.hostPictures).toBeGreaterThan(before + 5)
})

test('the only keyboard follows on when it was out for a moment, or a while', async ({ page, keyboard, ports }) => {
  await openPage(page)
  await follow(page, 'Music')
  await press(page, 'Start')
  await type(page, 'Y', 500)
  await isLit(keyboard).toBe(true)
  // Read back from the field, as the page may have put the region elsewhere than at the 500 that
  // was typed.
  const place = await field(page, 'Y').inputValue()
  for (const isLong of [false, true]) {
    ports.unplug(keyboard)
    // In the long case the page must have noticed the loss and removed the region; in the short
    // one the keyboard returns at once.
    if (isLong) await expect(field(page, 'Y')).toBeHidden()
    ports.plugIn(keyboard)
    // Counted after the return, so that only pictures sent since then are taken as proof.
    const before = keyboard.hostPictures
    await expect.poll(() => keyboard.hostPictures).toBeGreaterThan(before + 2)
    await expect(field(page, 'Y')).toHaveValue(place)
  }
  await press(page, 'Stop')
  await isItself(keyboard)
})

test('its page stays while other devices come and go, and leads back when one is chosen', async ({
  page,
  keyboard,
  ports,
}) => {
  plugIn(ports, 'mouse-ch585')
  const choose = async (name: RegExp) => {
    // The button with the current device's name opens the list from which the other is chosen.
    await page
      .getByRole('banner')
      .getByRole('button', { name: /QV645|mouse/i })
      .click()
    await page.getByRole('banner').getByRole('listitem').filter({ hasText: name }).getByRole('button').click()
  }
  await page.goto('/')
  await choose(/mouse/i)
  await press(page, 'Light sync')
  await expect(rows(page)).toHaveCount(1)
  ports.unplug(keyboard)
  // The mouse is still connected but has no keys to light, so the page stays and asks for a
  // keyboard.
  await expect(page.getByText('Connect a keyboard whose keys take colours')).toBeVisible()
  ports.plugIn(keyboard)
  await follow(page, 'Music')
  await press(page, 'Start')
  await isLit(keyboard).toBe(true)
  await choose(/QV645/)
  await expect(page.locator('[data-key=Escape]')).toBeVisible()
  // Choosing a device leads to its own page, which ends the following too.
  await isItself(keyboard)
})

test('a region is moved, resized and turned with the pointer', async ({ page, keyboard: _plugged }) => {
  await openPage(page)
  const numbers = () =>
    Promise.all(['X', 'Y', 'Width', 'Height', 'Angle'].map(async name => Number(await field(page, name).inputValue())))
  const drag = async (from: [number, number], by: [number, number]) => {
    await page.mouse.move(...from)
    await page.mouse.down()
    await page.mouse.move(from[0] + by[0], from[1] + by[1], { steps: 4 })
    // The pointer goes on at once.
    await Promise.all([page.mouse.up(), page.mouse.move(from[0], from[1])])
  }
  await field(page, 'X').waitFor()
  const [x, y, width, height] = await numbers()
  const preview = (await page.locator('[data-preview]').boundingBox())!
  // The region is measured in units of which the preview is 880 wide. With a preview of 440 px the
  // scale is 0.5, and a move by 30 units takes 15 px.
  const scale = preview.width / 880
  const at = (px: number, py: number): [number, number] => [preview.x + px * scale, preview.y + py * scale]
  await drag(at(x + width / 2, y + height / 2), [-30 * scale, -40 * scale])
  await expect.poll(numbers).toEqual([x - 30, y - 40, width, height, 0])
  // Taken at the middle of its right edge, the region changes its width alone; the 50 px downwards
  // have no effect.
  await drag(at(x - 30 + width, y - 40 + height / 2), [-400 * scale, 50])
  await expect.poll(numbers).toEqual([x - 30, y - 40, width - 400, height, 0])
  const placeOfTurn = async () => (await page.getByRole('button', { name: /Turn/ }).boundingBox())!
  const [edge] = at(x - 30 + width - 400, 0)
  // The handle for turning moves with the narrower region, so its place is read only after it has
  // arrived near the new edge.
  await expect.poll(async () => Math.abs((await placeOfTurn()).x - edge) < 20).toBe(true)
  const turn = await placeOfTurn()
  await drag([turn.x + turn.width / 2, turn.y + turn.height / 2], [-60, 90])
  // The exact angle depends on the preview's size, so a clear turn is enough.
  await expect.poll(async () => (await numbers())[4]).toBeGreaterThan(10)
})
