/*
 * Sets the buttons of simulated mice through the page: keys, gun functions, recoil tables and
 * whole profiles. A test chooses a button on the picture, picks an action and applies it, then
 * polls the four bytes which the mouse holds for that slot. Chosen tabs, unsaved tables and the
 * button in view are state that the page keeps, and several tests check that it outlasts sleep or
 * a pulled plug. Delays and faults on the simulator hold a reading open, so that the time before
 * it ends can be looked at.
 */
import type { Page } from '@playwright/test'
import manyButtons from '@/device/models/mice/mouse_pan1080_qv556_s203'
import { deviceOf } from '@/simulator/devices/device-of-model'
import { ch585MouseCommands } from '@/device/families/ch585-mouse-commands'
import { readOf } from '@/device/families/reports'
import { memoryFlash } from '@/simulator/devices/firmware'
import { SimulatedPan1080Mouse } from '@/simulator/devices/pan1080-mouse'
import { paired, SimulatedReceiver } from '@/simulator/devices/receiver'
import { simulatedDevices } from '@/simulator/devices/simulated-devices'
import { expect, plugIn, test } from './fixtures'

test.use({ link: 'services' })

/** Slots of the buttons in the mouse's matrix. */
const [MIDDLE, FORWARD, BACK] = [2, 3, 4]
/**
 * The forward button's own function. The other buttons differ in the third byte: 240 for the left
 * click, 243 for back.
 */
const itself = [1, 0, 244, 0]

const plugInMouse = (ports: Parameters<typeof plugIn>[0]) => {
  const mouse = plugIn(ports, 'mouse-ch585')
  // Four bytes a slot: FORWARD, slot 3, has bytes 12 to 15. The slice is taken at each call, so it
  // shows the present state.
  const actionOf = (slot: number, profile = 0) => mouse.state.buttons[profile].slice(slot * 4, slot * 4 + 4)
  return { mouse, actionOf }
}

/**
 * Exact, so that "C" does not also find "Choose", nor "Left button" the numbered label on the
 * picture.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const apply = (page: Page) => button(page, 'Apply').click()
const open = (page: Page, name: string) => page.getByRole('tab', { name }).click()

/** The button on the picture. Its label has its number, and what it does now. */
const spot = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^\\d, ${name}(:|$)`) })

/** Chooses it once the mouse was read. */
async function select(page: Page, name: string): Promise<void> {
  await spot(page, name).click()
  // Apply is locked until the buttons were read, and a click on a key before that could be lost.
  await expect(button(page, 'Apply')).toBeEnabled()
}

async function pressKeys(page: Page, name: string, ...keys: string[]): Promise<void> {
  await select(page, name)
  // The keys are pressed one after another and add up to one action, which Apply writes as a
  // whole.
  for (const key of keys) await button(page, key).click()
  await apply(page)
}

test('a button gets keys, keeps them, and gets its own function back', async ({ page, ports }) => {
  const { mouse, actionOf } = plugInMouse(ports)
  await page.goto('/')
  await pressKeys(page, 'Forward', 'L-Ctrl', 'C')
  // The HID usages of the left Ctrl key, 224, and of C, 6.
  await expect.poll(() => actionOf(FORWARD)).toEqual([0, 224, 6, 0])

  const memory = JSON.stringify(mouse.state)
  ports.unplug(mouse)
  // Another mouse with the memory of the first. Together with the emptied storage, it leaves the
  // device as the one source of what is shown.
  const again = simulatedDevices['mouse-ch585']({ ...memoryFlash(), load: () => memory })
  ports.plugIn(again)
  await page.evaluate(() => localStorage.clear())
  // As by radio: meanwhile the button seems to have its own function.
  again.delay = 300
  await page.reload()
  await expect(page.getByRole('main').getByText('Reading...')).toBeVisible()
  // "Reading..." has been seen, so the answers may come at full speed again.
  again.delay = 0
  // Labels count from 1: slot 3 is button 4.
  await expect(button(page, '4, Forward: L-Ctrl+C')).toHaveAttribute('data-look', 'modifyBk')
  await spot(page, 'Forward').hover()
  await expect(page.getByRole('tooltip')).toHaveText('L-Ctrl+C')
  await select(page, 'Forward')
  await expect(button(page, 'C')).toHaveAttribute('aria-pressed', 'true')
  await button(page, 'Restore button').click()
  // actionOf still reads the mouse that was unplugged, so the bytes are taken from the new one
  // here.
  await expect.poll(() => again.state.buttons[0].slice(FORWARD * 4, FORWARD * 4 + 4)).toEqual(itself)
  await expect(button(page, '4, Forward')).toHaveAttribute('data-look', 'chose')
})

test('a mouse that fell asleep before its buttons were read asks to be woken', async ({ page, ports }) => {
  const mouse = simulatedDevices['mouse-ch585'](memoryFlash())
  const pair = paired(mouse)
  // Refuses the reading of the buttons, so that it is still unfinished when the mouse falls
  // asleep.
  mouse.fault = ([command]) => (command === readOf(ch585MouseCommands.Set_设置所有按键) ? 'refuse' : undefined)
  ports.plugIn(new SimulatedReceiver({ id: 0, vid: 0x3151, pid: 0x402d, displayName: 'Receiver' }, { mouse: pair }))
  await page.goto('/')
  const panel = page.getByRole('main')
  await expect(panel).toContainText('Reading...')
  pair.isAwake = false
  await expect(panel).toContainText('Wake the device to change its settings')
  // The recoil tab must not go on claiming to read from a mouse that sleeps.
  await open(page, 'Recoil')
  await expect(page.getByText('Reading...')).toBeHidden()
})

test('buttons below the picture stay under the pointer, and have numbers beside their names', async ({
  page,
  ports,
}) => {
  ports.plugIn(deviceOf(SimulatedPan1080Mouse, 'mouse_pan1080_qv556_s203', manyButtons)(memoryFlash()))
  await page.goto('/')
  // Buttons on the picture show a bare number. One with anything but digits in its text has a name
  // beside it and stands below.
  const below = page.locator('[data-button]', { hasText: /\D/ })
  await expect(below).toHaveText([/F23/, /PrtSc/, /Win\+D/, '12, Left button', '13, Right button', '14, Right button'])
  const places = () =>
    below.evaluateAll(buttons => buttons.map(button => JSON.stringify(button.getBoundingClientRect())))
  const before = await places()
  for (const button of await below.all()) {
    const { x, y, width, height } = (await button.boundingBox())!
    // Three pixels from the right edge, where a button that shrinks or moves on being pressed
    // would lose the pointer. The places are therefore compared while it is down.
    await page.mouse.move(x + width - 3, y + height / 2)
    await page.mouse.down()
    expect(await places()).toEqual(before)
    await page.mouse.up()
    await expect(button).toHaveAttribute('aria-pressed', 'true')
  }
})

test('a button changes guns, fires, or does nothing; one keeps the left click', async ({ page, ports }) => {
  const { actionOf } = plugInMouse(ports)
  await page.goto('/')
  await select(page, 'Back')
  await open(page, 'Functions')
  await button(page, 'Next gun').click()
  await apply(page)
  await expect.poll(() => actionOf(BACK)).toEqual([22, 5, 1, 0])

  await open(page, 'Other')
  // The tab "Other" stays open when another button is chosen, so it need not be opened again.
  await select(page, 'Wheel click')
  await button(page, 'Choose').click()
  await button(page, 'Left button').last().click()
  await apply(page)
  // 240 is the code of the left click again, this time in the second byte.
  await expect.poll(() => actionOf(MIDDLE)).toEqual([11, 240, 50, 50])

  const disable = async (name: string) => {
    await select(page, name)
    await button(page, 'Disable button').click()
  }
  await disable('Left button')
  // The wheel click now fires the left button, yet that does not count as keeping the left click.
  // The refusal must end to the left of the device's button in the banner, so as not to cover it.
  const refusal = (await page.getByText('One button must keep the left click').boundingBox())!
  const device = (await page.getByRole('banner').getByRole('button', { name: 'mouse' }).boundingBox())!
  expect(refusal.x + refusal.width).toBeLessThan(device.x)
  await disable('Forward')
  // The left button's bytes were right from the start and prove little alone. Together with the
  // zeros for Forward, they show that a later write got through and the refused one did not.
  await expect
    .poll(() => [actionOf(0), actionOf(FORWARD)])
    .toEqual([
      [1, 0, 240, 0],
      [0, 0, 0, 0],
    ])
})

test('a gun gets a table, and a button the gun', async ({ page, ports }) => {
  const { mouse, actionOf } = plugInMouse(ports)
  await page.goto('/')
  await select(page, 'Back')
  await open(page, 'Recoil')
  // Rows of guns have the same "More" button, so the row is found by the gun inside it.
  const gun = page.getByRole('listitem').filter({ has: button(page, 'Gun 3') })
  await gun.getByRole('button', { name: 'More' }).click()
  await button(page, 'Edit').click()
  await button(page, 'Add').click()
  await page.getByRole('textbox', { name: 'Right 1' }).fill('-5')
  // One step up from -5 gives -4.
  await button(page, 'Right 1, Increase').click()
  await page.getByRole('textbox', { name: 'Down 1' }).fill('0')
  await page.keyboard.press('Enter')
  await apply(page)
  await expect(page.getByRole('alertdialog')).toContainText('changes that are not saved')
  // Enter answers the question so that the table stays open with its changes, and can be saved
  // next.
  await page.keyboard.press('Enter')
  await button(page, 'Save').click()
  await page.getByRole('radio', { name: 'Keep on' }).click()
  await apply(page)
  // Guns are counted from 0, so gun 3 is the 2 in the third byte. With "Keep on" the second byte
  // is 6; without it, it is 4.
  await expect.poll(() => actionOf(BACK)).toEqual([22, 6, 2, 0])
  // A negative step is kept as a byte in two's complement: -4 is 256 - 4 = 252.
  await expect.poll(() => mouse.state.guns[2]?.slice(0, 3)).toEqual([252, 0, 50])

  // What was not saved waits for the mouse.
  await gun.getByRole('button', { name: 'More' }).click()
  await button(page, 'Edit').click()
  await button(page, 'Add').click()
  ports.unplug(mouse)
  await expect(button(page, 'Add')).toBeHidden()
  ports.plugIn(mouse)
  await open(page, 'Recoil')
  // Nothing was typed into the second row: it began with the -4 of the first, and kept it while
  // the mouse was away.
  await expect(page.getByRole('textbox', { name: 'Right 2' })).toHaveValue('-4')
})

test('a button takes a gun while the tables are still being read; only these have to wait', async ({ page, ports }) => {
  const { mouse, actionOf } = plugInMouse(ports)
  await page.goto('/')
  await open(page, 'Recoil')
  // Lets the first reading end, so that the slow one after the reload is the one looked at.
  await expect(button(page, 'Read again')).toBeEnabled()
  // As by radio: the tables alone take half a minute.
  const isOfTable = ([command]: Uint8Array) => command === readOf(ch585MouseCommands.Set_设置压枪宏)
  // The fault is used to look at each report and set the delay for it. void makes it return
  // undefined, so that nothing is refused.
  mouse.fault = report => void (mouse.delay = isOfTable(report) ? 300 : 0)
  await page.reload()
  await select(page, 'Back')
  await open(page, 'Recoil')
  await button(page, 'Gun 3').click()
  await apply(page)
  await expect.poll(() => actionOf(BACK)).toEqual([22, 4, 2, 0])
  // The gun can be given to a button, but its table cannot be opened before it was read.
  await expect(button(page, 'More: Gun 3')).toBeDisabled()
  Object.assign(mouse, { fault: () => undefined, delay: 0 })
  await expect(button(page, 'More: Gun 3')).toBeEnabled()
})

test('each profile has its own buttons, and a saved one can be put on another', async ({ page, ports }) => {
  const { mouse, actionOf } = plugInMouse(ports)
  await page.goto('/')
  await pressKeys(page, 'Forward', 'A')
  await expect.poll(() => actionOf(FORWARD)).toEqual([0, 4, 0, 0])
  await button(page, 'Profile 1').click()
  await page.getByRole('listitem').filter({ hasText: 'Profile 1' }).getByRole('button', { name: 'More' }).click()
  await button(page, 'Save as configuration').click()
  await expect(page.getByRole('dialog')).toContainText('but not the DPI')
  // The name is typed without a click, so the field must have the focus by itself.
  await expect(page.getByRole('textbox')).toBeFocused()
  await page.keyboard.type('Mine')
  await page.keyboard.press('Enter')
  await expect(page.getByText('The configuration is saved')).toBeVisible()

  await select(page, 'Forward')
  await expect(button(page, 'A')).toHaveAttribute('aria-pressed', 'true')
  mouse.switchProfile(1)
  // Until the page has followed the mouse, a press could still go to the first profile.
  await expect(button(page, 'Profile 2')).toBeVisible()
  await expect(button(page, 'A')).toHaveAttribute('aria-pressed', 'false')
  await pressKeys(page, 'Back', 'B')
  await expect
    .poll(() => [actionOf(BACK), actionOf(BACK, 1)])
    .toEqual([
      [1, 0, 243, 0],
      [0, 5, 0, 0],
    ])

  await page.getByRole('navigation').getByRole('button', { name: 'Configurations' }).click()
  // Row 0 is passed over. The configuration goes to the profile in use, the second, and replaces
  // all its buttons: Forward gets A, and Back loses its B because the saved profile had none.
  await page.getByRole('row').nth(1).getByRole('button', { name: 'Apply' }).click()
  await expect
    .poll(() => [actionOf(FORWARD, 1), actionOf(BACK, 1)])
    .toEqual([
      [0, 4, 0, 0],
      [1, 0, 243, 0],
    ])
})

test('a mouse whose user has left its buttons, or only looked at one, falls asleep, and is found again as it was left', async ({
  page,
  ports,
}) => {
  const { mouse } = plugIn(ports, 'receiver').paired
  await page.goto('/')
  const inView = page.getByRole('banner').getByRole('button', { name: /^(QV049|Mouse)/ })
  // The banner shows another name while the mouse sleeps. Both names are awaited, so that the page
  // has really seen it go and return.
  const sleepAndWake = async () => {
    mouse.isAwake = false
    await expect(inView).toContainText('QV049')
    mouse.isAwake = true
    await expect(inView).toContainText('Mouse')
  }
  await inView.click()
  await page.getByRole('banner').getByRole('listitem').filter({ hasText: 'Mouse' }).click()
  await select(page, 'Back')
  await sleepAndWake()
  await expect(button(page, '5, Back')).toHaveAttribute('data-look', 'chose')
  await button(page, 'C').click()
  // Leaves the buttons with a key chosen but not applied. When the mouse wakes, the page must stay
  // on "More" and not go back to them.
  await button(page, 'More').click()
  await sleepAndWake()
  await expect(button(page, 'More')).toHaveAttribute('aria-current', 'page')
})
