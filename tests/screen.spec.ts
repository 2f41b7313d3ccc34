/*
 * Plays a user of the screen editor in a browser and checks what a simulated screen ends up
 * showing. A test usually plugs in a device, opens the editor, draws in cells of a board of 220 by
 * 128, sends, waits for the page's message and then reads pixels out of the simulator. Where
 * nothing is sent, the image source of a frame's thumbnail tells whether the drawing has changed.
 * Some tests slow the simulated device down or replace a service's answer, to reach moments that
 * would otherwise pass too quickly or not occur.
 */
import type { Page } from '@playwright/test'
import { encodeGif } from '@/device/codec/gif-writer'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import { receiverCommands } from '@/device/families/receiver-commands'
import { screenCommands } from '@/device/families/screen-commands'
import { cloudServer } from '@/simulator/cloud/cloud-server'
import { entryOf } from '@/simulator/devices/device-of-model'
import { noFlash } from '@/simulator/devices/firmware'
import { serve } from '@/simulator/services/local-server'
import { SimulatedScreenReceiver } from '@/simulator/devices/screen-receiver'
import type { SimulatedScreen } from '@/simulator/devices/simulated-screen'
import { expect, plugIn, test } from './fixtures'
import { press } from './keys'

const board = (page: Page) => page.getByRole('img', { name: 'Draw' })
const written = (page: Page) => expect(page.getByText('Saved to the device')).toBeVisible()
/**
 * The thumbnails of the frames; the image inside one changes whenever its drawing does, which the
 * tests use to notice painting, undoing and importing.
 */
const frames = (page: Page) => page.getByRole('group', { name: 'frames' }).getByRole('button')

async function openScreen(page: Page): Promise<void> {
  await page.goto('/')
  await press(page, 'Screen')
  await expect(board(page)).toBeVisible()
}

/** Moves the pointer from cell to cell with its button held. */
async function paint(page: Page, ...cells: [number, number][]): Promise<void> {
  // The board is measured once, before the stroke, so it must not move or be zoomed while the
  // stroke lasts. A single cell gives a press and a release on the spot.
  const { x, y, width, height } = (await board(page).boundingBox())!
  // Half a cell is added to hit the middle: on a board 440 wide, column 10 lies at 10.5 * 440 /
  // 220 = 21. Cells outside the board are allowed and put the pointer beyond its edge.
  const to = ([column, row]: [number, number]) =>
    page.mouse.move(x + ((column + 0.5) * width) / 220, y + ((row + 0.5) * height) / 128)
  await to(cells[0])
  await page.mouse.down()
  for (const cell of cells.slice(1)) await to(cell)
  await page.mouse.up()
}

/** What the screen's user sees at a place of each frame. */
const pixel = ({ look: { width, frames } }: SimulatedScreen, x: number, y: number) =>
  frames.map(frame => [...frame.subarray((y * width + x) * 3, (y * width + x) * 3 + 3)])

const [BLACK, RED, BLUE] = [
  [0, 0, 0],
  [255, 0, 0],
  [0, 0, 255],
]

/** A picture of 22 x 11 pixels, red on the left and blue on the right. */
const photo = (page: Page) =>
  page.evaluate(async () => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 22, height: 11 })
    const context = canvas.getContext('2d')!
    context.fillStyle = 'red'
    context.fillRect(0, 0, 11, 11)
    context.fillStyle = 'blue'
    context.fillRect(11, 0, 11, 11)
    // The part after the comma is the PNG file in base64, which can leave the page as a string.
    return canvas.toDataURL().split(',')[1]
  })

test.use({ link: 'services', edition: 'web-Full' })

test('without a mouse the focus comes back from the preview, and from a screen that was busy', async ({
  page,
  ports,
}) => {
  plugIn(ports, 'keyboard-screen')
  await openScreen(page)
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  // The key is pressed on the button itself, so that it has the focus to which the dialog must
  // return it.
  await button('Play').press('Enter')
  await expect(page.getByRole('dialog')).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(button('Play')).toBeFocused()
  await button('Clear the screen').press('Enter')
  // Confirms the question. The focus is checked only after the message, when the screen has
  // finished its work.
  await page.keyboard.press('Enter')
  await expect(page.getByText('The screen is cleared')).toBeVisible()
  await expect(button('Clear the screen')).toBeFocused()
})

test('what is painted shows on the screen, as a picture in its slot or as an animation', async ({ page, ports }) => {
  const { screen } = plugIn(ports, 'keyboard-screen')
  await openScreen(page)
  await page.getByLabel('Colour').fill('#ff0000')
  await press(page, 'Pen')
  await paint(page, [10, 10], [14, 12])
  // The page counts the slots from 1 and the device from 0, so 3 is expected as layer 2.
  await page.getByRole('radio', { name: '3' }).click()
  await press(page, 'Send picture')
  await written(page)
  // The box ends one past the last painted cell: columns 10 to 14 and rows 10 to 12 give 15 and
  // 13.
  expect(screen.shown).toMatchObject({ layer: 2, box: [10, 10, 15, 13] })
  // The stroke from 10, 10 to 14, 12 passes through 12, 11, while the cell below it stays black.
  // That also shows the pen to be one cell thick there.
  expect([pixel(screen, 12, 11), pixel(screen, 12, 12)]).toEqual([[RED], [BLACK]])

  // There is still one frame, which the page turns down with a message.
  await press(page, 'Send animation')
  await expect(page.getByText('An animation needs two frames or more')).toBeVisible()
  await press(page, 'Add frame')
  await page.getByLabel('Colour').fill('#0000ff')
  await paint(page, [12, 11])
  await press(page, 'Send animation')
  // The message of the earlier writing could still be visible, so the screen itself is polled. Two
  // frames give two colours, and the first has kept its red.
  await expect.poll(() => pixel(screen, 12, 11)).toEqual([RED, BLUE])
})

test('a finger paints what it touches of the board, whatever else rests there', async ({ page, ports }) => {
  const { screen } = plugIn(ports, 'keyboard-screen')
  await openScreen(page)
  await page.getByLabel('Colour').fill('#ff0000')
  await press(page, 'Pen')
  const { x, y, width, height } = (await board(page).boundingBox())!
  // Playwright's mouse cannot hold two points at once, so the touches go through the DevTools
  // protocol, which ties this test to Chromium.
  const touchscreen = await page.context().newCDPSession(page)
  // An event lists the points that are down, and their place in the list is their id. The finger
  // therefore has to come first and the palm second in every call; no cells means that all are
  // lifted.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...cells: [number, number][]) =>
    touchscreen.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: cells.map(([column, row], id) => ({
        id,
        x: x + ((column + 0.5) * width) / 220,
        y: y + ((row + 0.5) * height) / 128,
      })),
    })
  // Rests on the board during part of the stroke and must leave no paint.
  const palm: [number, number] = [150, 100]
  await touch('touchStart', [20, 10])
  await touch('touchStart', [20, 10], palm)
  await touch('touchMove', [20, 20], palm)
  // The palm is gone from the list, while the finger stays down and its stroke goes on.
  await touch('touchMove', [20, 20])
  // Out on the left, and on past the upper edge.
  await touch('touchMove', [-20, 20])
  // The finger is already outside here, so this movement must paint nothing along the upper edge.
  await touch('touchMove', [-20, -10])
  await touch('touchEnd')
  await press(page, 'Send picture')
  await written(page)
  const painted = [
    [20, 10],
    [20, 15],
    [0, 20],
  ]
  // The palm's own cell, two places at or near the upper edge, and the middle of the board.
  const bare = [palm, [100, 0], [219, 5], [100, 64]]
  expect(painted.map(([column, row]) => pixel(screen, column, row))).toEqual(painted.map(() => [RED]))
  expect(bare.map(([column, row]) => pixel(screen, column, row))).toEqual(bare.map(() => [BLACK]))
})

test('a quick stroke across the edge is painted up to it', async ({ page, ports }) => {
  const { screen } = plugIn(ports, 'keyboard-screen')
  await openScreen(page)
  await page.getByLabel('Colour').fill('#ff0000')
  // Column 230 lies beyond the last one, 219, and the pointer gets there in a single move. The
  // editor sees no position at the edge and has to work out the part of the line that is inside.
  await paint(page, [100, 20], [230, 20])
  await press(page, 'Send picture')
  await written(page)
  expect([pixel(screen, 100, 20), pixel(screen, 219, 20)]).toEqual([[RED], [RED]])
})

test('pictures and animations are taken in from files, and whatever they replace comes back', async ({
  page,
  ports,
}) => {
  plugIn(ports, 'keyboard-screen')
  await openScreen(page)
  const open = (name: string, mimeType: string, buffer: Buffer) =>
    page.locator('input[type=file]').setInputFiles({ name, mimeType, buffer })
  const first = frames(page).first().locator('img')
  const black = await first.getAttribute('src')
  // The bytes are a PNG although the type says JPEG, so the import must not depend on the declared
  // type.
  await open('photo.png', 'image/jpeg', Buffer.from(await photo(page), 'base64'))
  await expect(first).not.toHaveAttribute('src', black!)
  // Kept to recognise the photo again after the later imports have been undone.
  const taken = await first.getAttribute('src')

  // This drawing has a view box but no width or height, so the page has to find a size for it.
  const drawing = '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 2 1"><path fill="red" d="M0 0h2v1H0z" /></svg>'
  await open('drawn.svg', 'image/svg+xml', Buffer.from(drawing))
  await expect(first).not.toHaveAttribute('src', taken!)
  const middle = await first.evaluate(async (image: HTMLImageElement) => {
    await image.decode()
    const context = new OffscreenCanvas(220, 128).getContext('2d')!
    // The middle is read because the drawing covers it whether it is fitted or cut: 2 to 1 is not
    // quite the shape of 220 by 128.
    context.drawImage(image, 0, 0, 220, 128)
    return [...context.getImageData(110, 64, 1, 1).data]
  })
  expect(middle).toEqual([255, 0, 0, 255])
  // Takes back the drawing, so the photo is there again, now followed by a second frame.
  await press(page, 'Undo')
  await press(page, 'Add frame')
  const pixels = (colour: number) => new Uint32Array(4).fill(colour)
  const gif = await encodeGif(2, 2, [
    { pixels: pixels(0xff0000), delay: 300 },
    { pixels: pixels(0x0000ff), delay: 300 },
  ])
  // Other bytes stand before the GIF's signature, and the file must be read all the same. Its
  // delay of 300 is shown as 255.
  await open('moving.gif', 'image/gif', Buffer.concat([Buffer.from('of another program'), gif]))
  await expect(page.getByRole('textbox', { name: 'Frame time' })).toHaveValue('255')
  await expect(first).not.toHaveAttribute('src', taken!)
  // It has the right signature and nothing usable after it. The two frames of the previous import
  // must survive.
  await open('broken.gif', 'image/gif', Buffer.from('GIF89a and no more'))
  await expect(page.getByText('This file could not be read as a picture')).toBeVisible()
  await expect(frames(page)).toHaveCount(2)
  // An empty drawing still has one frame.
  await press(page, 'Remove all')
  await expect(frames(page)).toHaveCount(1)
  // The first undo brings back the GIF and the second what was there before it, with its time of
  // 50. The unreadable file must therefore not have added a step of its own.
  await press(page, 'Undo')
  await press(page, 'Undo')
  await expect(page.getByRole('textbox', { name: 'Frame time' })).toHaveValue('50')
  await expect(first).toHaveAttribute('src', taken!)
})

test('a saved animation is there after a restart: written without the board, renamed, edited and deleted', async ({
  page,
  ports,
}) => {
  const { screen } = plugIn(ports, 'keyboard-screen')
  await openScreen(page)
  await page.getByLabel('Colour').fill('#ff0000')
  await paint(page, [5, 5])
  await press(page, 'Add frame')
  await press(page, 'Save animation')
  await page.getByLabel('Name of the animation').fill('Dot')
  await page.keyboard.press('Enter')
  await expect(page.getByText('The animation is saved')).toBeVisible()

  await page.reload()
  await press(page, 'Screen')
  // Puts another drawing on the board, so that applying the saved work can be told from sending
  // the board, and editing it later has something to replace.
  await paint(page, [100, 100])
  await page.getByRole('tab', { name: 'My works' }).click()
  // Row 0 is the heading, so the first work is row 1, and two rows below mean a single work.
  const row = page.getByRole('row').nth(1)
  await expect(row).toContainText('220*128')
  await row.getByRole('button', { name: 'Apply' }).click()
  await written(page)
  // The frame that was added without painting is black.
  expect(pixel(screen, 5, 5)).toEqual([RED, BLACK])

  await row.getByRole('button', { name: 'Dot', exact: true }).click()
  const name = page.getByLabel('Name of the picture')
  await name.fill('abcdefghijklmnopqrstuvwxyz')
  // Of the 26 letters the field keeps the first 20.
  await expect(name).toHaveValue('abcdefghijklmnopqrst')
  await name.fill('Spot')
  await page.keyboard.press('Enter')
  await row.getByRole('button', { name: 'More' }).click()
  await press(page, 'Edit')
  await expect(frames(page)).toHaveCount(2)
  await page.getByRole('tab', { name: 'My works' }).click()
  // The work is renamed from the list while it is open in the editor. Saving from there must
  // neither bring back the old name nor add a second work.
  await row.getByRole('button', { name: 'Spot', exact: true }).click()
  await name.fill('Point')
  await page.keyboard.press('Enter')
  await expect(row).toContainText('Point')
  await page.getByRole('tab', { name: 'Draw' }).click()
  await press(page, 'Save animation')
  await page.keyboard.press('Enter')
  await expect(page.getByText('The animation is saved')).toBeVisible()
  // The drawing that was there before gives way, and comes back.
  await press(page, 'Undo')
  await expect(frames(page)).toHaveCount(1)

  await page.getByRole('tab', { name: 'My works' }).click()
  await expect(page.getByRole('row')).toHaveCount(2)
  await expect(row).toContainText('Point')
  await row.getByRole('button', { name: 'Delete' }).click()
  await page.keyboard.press('Enter')
  await expect(page.getByText('Nothing is saved yet')).toBeVisible()
})

test('a work that has lost its picture is not written, and holds nothing up', async ({ page, ports }) => {
  const { screen } = plugIn(ports, 'keyboard-screen')
  await openScreen(page)
  // The board is left as it was opened; an empty picture can be saved too, under the name that the
  // dialog suggests.
  await press(page, 'Save picture')
  await page.keyboard.press('Enter')
  await expect(page.getByText('The picture is saved')).toBeVisible()
  await page.getByRole('tab', { name: 'My works' }).click()
  // The picture has to be seen once before the answer is replaced, which shows that it was really
  // stored.
  await expect(page.getByRole('row').nth(1).locator('img')).toBeVisible()
  // The service has nothing under its name: an empty message, and the end of the answer.
  const end = 'grpc-status:0\r\n'
  // In gRPC-Web a part begins with a flag byte and four bytes of length. The first part is a
  // message of length 0; the second, flagged 0x80, holds the 15 characters of the status. Latin-1
  // keeps 0x80 a single byte, where UTF-8 would make two of it.
  const body = Buffer.from(`\0\0\0\0\0\x80\0\0\0${String.fromCharCode(end.length)}${end}`, 'latin1')
  const headers = { 'access-control-allow-origin': '*' }
  await page.route(/GetItemFromDb$/, route =>
    route.fulfill({ contentType: 'application/grpc-web+proto', headers, body }),
  )
  await page.getByRole('row').nth(1).getByRole('button', { name: 'Apply' }).click()
  await expect(page.getByText('The device did not accept it')).toBeVisible()
  await expect(page.getByText('Please wait')).toHaveCount(0)
  // Nothing may have reached the screen, not even a black picture in place of the lost one.
  expect(screen.shown).toBeUndefined()
})

test('the board is zoomed and moved without painting, and space stays a blank in the weather dialog', async ({
  page,
  ports,
  servicePorts,
}) => {
  const keyboard = plugIn(ports, 'keyboard-screen')
  const settings = { storage: noFlash, isOwnOrigin: () => true, tell: () => {} }
  // Answers the weather questions at the end of this test, on the port where the page looks for
  // the cloud.
  const cloud = await serve(
    servicePorts.cloud,
    cloudServer(() => {}, settings),
  )
  await openScreen(page)
  const first = frames(page).first().locator('img')
  const black = await first.getAttribute('src')
  await paint(page, [110, 64])
  await expect(first).not.toHaveAttribute('src', black!)
  const painted = await first.getAttribute('src')
  // Whoever looks around can still go on from there.
  await paint(page, [50, 50])
  // Leaves a step that can be redone. Painting anything new would discard it, so the redo below
  // shows that zooming and moving did not count as an edit.
  await press(page, 'Undo')
  await page.mouse.move(600, 300)
  await page.mouse.wheel(0, -100)
  // While the space bar is held, the same drag moves the board instead of painting.
  await page.keyboard.down('Space')
  await paint(page, [110, 64], [130, 70])
  await page.keyboard.up('Space')
  await expect(first).toHaveAttribute('src', painted!)
  await press(page, 'Redo')
  await expect(first).not.toHaveAttribute('src', painted!)
  await press(page, 'Undo')
  // A stroke that the space bar ends is kept.
  const { x, y } = (await board(page).boundingBox())!
  // The board is zoomed now, so cells no longer match the helper's arithmetic and plain page
  // pixels are used.
  await page.mouse.move(x + 400, y + 300)
  await page.mouse.down()
  // Ends the stroke while the button is still down. The later movement belongs to no stroke, and
  // one undo must take back all that was painted.
  await page.keyboard.press('Space')
  await page.mouse.move(x + 500, y + 320)
  await page.mouse.up()
  await expect(first).not.toHaveAttribute('src', painted!)
  await press(page, 'Undo')
  await expect(first).toHaveAttribute('src', painted!)
  await press(page, 'Show all')
  // The button goes away once the whole board is in view.
  await expect(page.getByRole('button', { name: 'Show all' })).toHaveCount(0)

  await press(page, 'Show the weather')
  // Makes the first search fail; after the route is removed, the same dialog must be able to try
  // again.
  await page.route('**/weather?*', route => route.abort())
  // Typed without clicking the field first. The blank in the name must arrive as text, although
  // the space bar means something else on the board.
  await page.keyboard.type('new york')
  await expect(page.getByText('The weather service does not answer')).toBeVisible()
  await page.unroute('**/weather?*')
  await press(page, 'OK')
  await expect(page.getByText('23°C Clear')).toBeVisible()
  await page.getByRole('radio', { name: '°F' }).click()
  // 23 * 9 / 5 + 32 = 73.4, shown as 73.
  await expect(page.getByText('73°F Clear')).toBeVisible()
  await press(page, 'OK')
  await expect(page.getByText('The screen shows the weather')).toBeVisible()
  // The gaps pass over bytes that are not checked here. Of the rest, 1 stands for Fahrenheit and
  // 73 is the temperature that the page showed.
  const [, isFahrenheit, places, , , , , , ...weather] = keyboard.state.settings[commands.SET_OLEDWEATHER]
  expect([isFahrenheit, places, ...weather.slice(0, 3)]).toEqual([1, 1, 0, 73, 0])
  cloud.close()
})

test('while the screen is being emptied, everything else waits', async ({ page, ports }) => {
  const { screen } = plugIn(ports, 'keyboard-screen')
  await openScreen(page)
  await paint(page, [5, 5])
  await press(page, 'Send picture')
  await written(page)
  // This only opens the question; the picture must still be on the screen until it is confirmed.
  await press(page, 'Clear the screen')
  expect(screen.shown).toBeDefined()
  // The button in the dialog has the same name as the one that opened it, so the search is limited
  // to the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Clear the screen' }).click()
  await expect(page.getByRole('main').getByRole('status')).toContainText('%')
  await expect(page.getByRole('button', { name: 'Send picture' })).toBeDisabled()
  await expect(page.getByText('The screen is cleared')).toBeVisible()
  expect(screen.shown).toBeUndefined()
})

test('a reset waits for the picture that is being written, and says so', async ({ page, ports }) => {
  const keyboard = plugIn(ports, 'keyboard-screen')
  await openScreen(page)
  await paint(page, [0, 0], [50, 50])
  // The void makes this return undefined, so the message is slowed down but not treated as a
  // fault.
  const slowDown = () => void (keyboard.delay = 100)
  keyboard.fault = ([command]) => (command === screenCommands.SETTFTLCDDATA ? slowDown() : undefined)
  await press(page, 'Send picture')
  // Waits until the first picture data is on its way, so that the reset surely falls into the
  // middle of the writing.
  await expect.poll(() => keyboard.delay).toBe(100)
  await press(page, 'More')
  await press(page, 'Restore')
  await page.getByRole('dialog').getByRole('button', { name: 'Restore' }).click()
  await expect(page.getByText('Pictures are still being sent to the device')).toBeVisible()
  // The fault goes first: with it in place, the next piece of picture data would set the delay
  // back to 100.
  keyboard.fault = () => undefined
  keyboard.delay = 0
  await written(page)
  await expect(page.getByText('The device has returned to its factory settings')).toBeVisible()
})

test('a receiver begins with its screen, whose contents take turns', async ({ page, ports }) => {
  const receiver = new SimulatedScreenReceiver(entryOf('commonDongle'), {}, 'pan1080')
  ports.plugIn(receiver)
  await page.goto('/')
  // The board is there without choosing a page, unlike with the keyboard.
  await expect(board(page)).toBeVisible()
  await page.getByRole('switch', { name: 'Show contents in turn' }).click()
  await page.getByRole('textbox', { name: 'Change every' }).fill('9')
  await press(page, 'Apply')
  // After the command byte come the switch, 1 for on, and the interval of 9.
  await expect.poll(() => receiver.told[receiverCommands.SET_MENU]?.slice(1, 3)).toEqual([1, 9])
  // What was not applied is not shown as if the receiver had it.
  await page.getByRole('textbox', { name: 'Change every' }).fill('12')
  // Leaving the page and returning makes it show the receiver's settings again, so the 12 that was
  // typed but not applied gives way to 9.
  await press(page, 'More')
  await press(page, 'Screen')
  await expect(page.getByRole('textbox', { name: 'Change every' })).toHaveValue('9')
  await expect(page.getByRole('switch', { name: 'Show contents in turn' })).toBeChecked()
})

test('an edit of the mouse behind a receiver says that the receiver’s pictures come first', async ({ page, ports }) => {
  const receiver = plugIn(ports, 'receiver-screen')
  // The button in the header names the current device and opens the list, from which the other one
  // is picked.
  const choose = async (name: RegExp) => {
    const header = page.getByRole('banner')
    await header.getByRole('button', { name: /Receiver|Mouse/ }).click()
    await header.getByRole('listitem').filter({ hasText: name }).getByRole('button').click()
  }
  const open = (name: string) => page.getByRole('navigation').getByRole('button', { name }).click()
  const reason = page.getByText('The receiver gets its pictures first...')
  await page.goto('/')
  await choose(/Mouse/)
  await open('Performance')
  // The mouse is read before any picture is sent, so that later it is the edit that has to wait
  // and not the reading.
  await expect(page.getByText('Reading...')).toBeHidden()
  await choose(/Receiver/)
  await open('Screen')
  await paint(page, [0, 0], [50, 50])
  // Stretches the writing so that the switch to the mouse and its edit happen while pictures are
  // still on their way.
  receiver.delay = 100
  await press(page, 'Send picture')
  await choose(/Mouse/)
  await open('Performance')
  await page.getByRole('slider', { name: 'Buttons' }).press('ArrowRight')
  await expect(reason).toBeVisible()
  // At full speed the pictures finish, and the reason for waiting must disappear by itself.
  receiver.delay = 0
  await expect(reason).toBeHidden()
})
