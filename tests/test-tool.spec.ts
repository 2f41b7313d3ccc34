/*
 * Checks the pages that test keys and mouse buttons without touching any device. The first test
 * opens the tool in a tab of its own, sends it key events, and records its requests to show that
 * it leaves the devices alone. The second sends raw mouse input and reads the counters, the
 * pointer, the wheel and the polling rate. Both need order: counts build up from step to step
 * until Start again clears them.
 */
import type { Page } from '@playwright/test'
import { expect, plugIn, test } from './fixtures'
import { key } from './keys'

test.use({ link: 'services' })

/**
 * The wait for the new page starts before the click, or the page could open unnoticed. It is
 * returned as a promise, and awaiting this function gives the page itself.
 */
const openTestTool = async (page: Page) => {
  const opened = page.context().waitForEvent('page')
  await page.getByRole('link', { name: 'Test tool' }).click()
  return opened
}

test('the test tool shows which keys work, and leaves the devices to the tab that has them', async ({
  page,
  ports,
  baseURL,
}) => {
  const asked: string[] = []
  // Hears only pages that open from now on, which means the tool but not the tab that opened it.
  // It has to stand before the tool is opened to catch its first requests.
  page.context().on('page', tab => tab.on('request', request => asked.push(request.url())))
  await page.goto('/')
  const tool = await openTestTool(page)
  await expect(tool.getByText('Press any key')).toBeVisible()
  await tool.keyboard.press('Tab')
  await tool.keyboard.press('a')
  // Added after the page's own listeners, it writes into the title whether they prevented the key.
  // F5 must be prevented, as it would reload the page and lose the results.
  await tool.evaluate(() => window.addEventListener('keydown', event => (document.title = `${event.defaultPrevented}`)))
  await tool.keyboard.press('F5')
  expect(await tool.title()).toBe('true')
  await tool.keyboard.down('F2')
  for (const code of ['Tab', 'KeyA']) await expect(key(tool, code)).toHaveAttribute('data-state', 'tested')
  await expect(key(tool, 'F2')).toHaveAttribute('data-state', 'held')
  // Presses and releases each have a row: two each for Tab, "a" and F5, and one for F2, which is
  // still down.
  await expect(tool.getByRole('listitem')).toHaveCount(7)

  // Released in another window, of which nobody tells the page.
  await tool.evaluate(() => window.dispatchEvent(new Event('blur')))
  await expect(key(tool, 'F2')).toHaveAttribute('data-state', 'tested')
  // Or still held: it repeats, which is no further press.
  await tool.keyboard.down('F2')
  await tool.keyboard.up('F2')
  await tool.keyboard.down('F2')
  await expect(key(tool, 'F2')).toHaveAttribute('data-state', 'held')
  // Three rows more than the seven before, although four things happened to F2: the blur, the
  // repeat, the release and the new press.
  await expect(tool.getByRole('listitem')).toHaveCount(10)
  await tool.getByRole('button', { name: 'Start again' }).click()
  await expect(tool.getByText('Press any key')).toBeVisible()

  // While the computer sleeps, some systems stop the clock by which events are told, but not the user's.
  await tool.evaluate(() => {
    // Months count from 0, so this is 3 January, at 10:30:30 in local time. The time shown is
    // local too, so the test holds in any time zone.
    const woken = new Date(2027, 0, 3, 10, 30, 30).getTime()
    // Replaces the wall clock alone; the time stamps of events go on as before. A page that
    // counted on from its start by those stamps would not show 10:30.
    Date.now = () => woken
  })
  await tool.keyboard.press('a')
  await expect(tool.getByRole('time').first()).toHaveText(/^10:30:/)

  // Without a mouse a held Escape leads out of the test, and any press back into it.
  const begin = tool.getByRole('button', { name: 'Start again' })
  await tool.keyboard.down('Escape')
  await expect(tool.getByRole('tab', { name: 'Keyboard' })).toBeFocused()
  await tool.keyboard.up('Escape')
  // The test has let go of the keyboard, so Tab moves the focus again, from the Keyboard tab to
  // the button.
  await tool.keyboard.press('Tab')
  await expect(begin).toBeFocused()
  await tool.keyboard.press('Enter')
  await expect(tool.getByText('Press any key')).toBeVisible()
  // After the restart Tab belongs to the test again and is recorded.
  await tool.keyboard.press('Tab')
  await expect(key(tool, 'Tab')).toHaveAttribute('data-state', 'tested')
  await begin.click()

  // The tab that had the devices is gone and a device is there, so nothing but its own restraint
  // keeps the reloaded tool from taking over.
  await page.close()
  plugIn(ports)
  await tool.reload()
  await expect(tool.getByText('Press any key')).toBeVisible()
  // Locks are shared by all tabs of an origin. None held means that the tool has not claimed the
  // devices.
  expect(await tool.evaluate(async () => (await navigator.locks.query()).held)).toEqual([])
  // What does not begin with the page's own address would be a call to something else, such as the
  // local services.
  expect(asked.filter(address => !address.startsWith(baseURL!))).toEqual([])
})

test('the mouse test counts presses, follows wheel and pointer, and keeps the browser where it is', async ({
  page,
}) => {
  const card = (name: string) => page.locator('section').filter({ hasText: name }).getByRole('status')
  const panel = (name: string) => page.locator('section').filter({ hasText: name }).getByRole('definition')
  // The mouse of Playwright has no back button, so the presses go through the DevTools protocol,
  // which ties this test to Chromium.
  const session = await page.context().newCDPSession(page)
  const press = (button: 'left' | 'back' | 'middle', type: 'mousePressed' | 'mouseReleased') =>
    session.send('Input.dispatchMouseEvent', { type, button, x: 600, y: 300, clickCount: 1 })
  const click = async (button: 'left' | 'back') => {
    await press(button, 'mousePressed')
    await press(button, 'mouseReleased')
  }
  await page.goto('/#/keyboard-testing')
  await page.getByRole('tab', { name: 'Mouse' }).click()
  // Until the test is there, the button leads back to the last page.
  await expect(card('Back (B)')).toHaveText('0 / 0')
  // In the browser this button goes back in the history, which would lead away from the mouse
  // test. The address checked below shows that the page prevented it.
  await click('back')
  await expect(card('Back (B)')).toHaveText('1 / 1')
  await expect(page).toHaveURL(/mouse-testing/)

  // Held while another window takes the focus.
  await press('middle', 'mousePressed')
  // The first number counts presses and the second releases. The blur then has to count the
  // release that the page will not be told of.
  await expect(card('Wheel click (M)')).toHaveText('1 / 0')
  await page.evaluate(() => window.dispatchEvent(new Event('blur')))
  await expect(card('Wheel click (M)')).toHaveText('1 / 1')
  await press('middle', 'mouseReleased')

  await page.mouse.move(321, 234)
  await expect(panel('Pointer position')).toHaveText(['321', '234'])
  const places = () => panel('Turn the wheel').allTextContents()
  // The totals are kept as text before the wheel turns. A turn by -200 must lower the second and
  // leave the first alone.
  const [x, y] = await places()
  await page.mouse.wheel(0, -200)
  await expect.poll(async () => Number((await places())[1])).toBeLessThan(Number(y))
  expect((await places())[0]).toBe(x)

  await page.getByRole('button', { name: 'Start', exact: true }).click()
  const rate = page.locator('section').filter({ hasText: 'Polling rate' }).getByRole('status')
  // Tried until it passes: whether enough of the hundred moves fall within one measurement depends
  // on the speed of the machine.
  await expect(async () => {
    await page.mouse.move(400, 300, { steps: 50 })
    await page.mouse.move(500, 300, { steps: 50 })
    expect(await rate.textContent()).not.toBe('0 Hz')
  }).toPass()
  // The rate of a mouse that rests before the end would be 0 again.
  await page.evaluate(() => {
    const move = () => window.dispatchEvent(new PointerEvent('pointermove'))
    move()
    setInterval(move, 10)
  })
  await expect(rate).not.toHaveText('0 Hz')
  // Stopping must keep the last rate on view, while starting again sets it and the button counters
  // back to zero.
  await page.getByRole('button', { name: 'Stop' }).click()
  await expect(rate).not.toHaveText('0 Hz')
  await page.getByRole('button', { name: 'Start again' }).click()
  await expect(rate).toHaveText('0 Hz')
  await expect(card('Back (B)')).toHaveText('0 / 0')
})
