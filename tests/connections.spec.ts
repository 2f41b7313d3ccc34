/*
 * Checks how devices come and go while the page is open: plugged in, unplugged, asleep, held by
 * another program, or picked in the browser's own dialog. Simulated devices are put into `ports`,
 * and the header of the page is where most results are read. Several tests change a device's state
 * in the middle, so the order of their steps is what they test. The last ones cover a hidden tab
 * and a page embedded by another website.
 */
import type { Page } from '@playwright/test'
import { ch585MouseCommands } from '@/device/families/ch585-mouse-commands'
import { readOf } from '@/device/families/reports'
import { memoryFlash } from '@/simulator/devices/firmware'
import { serve } from '@/simulator/services/local-server'
import { simulatedDevices } from '@/simulator/devices/simulated-devices'
import { chooseDevice, expect, plugIn, test } from './fixtures'

/** What the user calls the devices that each simulated one brings, with the battery of those that have one. */
const arrivals = {
  'mouse-nrf54l': ['QV517'],
  receiver: ['QV04990%', 'Mouse 190%'],
  'receiver-screen': ['Receiver', 'Mouse 290%'],
  'bluetooth-keyboard': ['QV04980%'],
  audio: ['Audio device'],
}

for (const link of ['browser', 'services'] as const) {
  test.describe(`through the ${link}`, () => {
    test.use({ link })

    test('devices of every kind are found at once, and gone when they are unplugged', async ({
      page,
      keyboard,
      ports,
    }) => {
      await page.goto('/')
      const chooser = page.getByRole('banner').getByRole('button', { name: keyboard.identity.displayName })
      await expect(chooser).toBeVisible()
      // `Object.keys` gives plain strings, so the cast brings back the names that `plugIn`
      // accepts.
      const names = Object.keys(arrivals) as (keyof typeof arrivals)[]
      const devices = names.map(name => plugIn(ports, name))
      await chooser.click()
      // The browser shows a page only the devices that its user has allowed, so there the list
      // ends with an entry for choosing more.
      const others = link === 'browser' ? ['Choose device'] : []
      // Eight entries through the services: the keyboard and seven arrivals. The browser's extra
      // entry makes nine. A name and its battery run together in the text, so `QV049` at 90% reads
      // `QV04990%`.
      const expected = [keyboard.identity.displayName, ...Object.values(arrivals).flat(), ...others].sort()
      const list = page.getByRole('banner').getByRole('listitem')
      // Sorted like the expected names, because the order in which devices are found is left open.
      const listed = async () => (await list.allTextContents()).sort()
      await expect.poll(listed, { timeout: 20_000 }).toEqual(expected)
      for (const device of devices) ports.unplug(device)
      // Here the list stays open, since it still has something to offer, and the test ends.
      if (link === 'browser') return expect(list).toHaveText([keyboard.identity.displayName, 'Choose device'])
      // A list that lost its choice does not come back with it.
      await expect(list).toHaveCount(0)
      // With one device left there is nothing to choose. A second one enables the button again,
      // but the list stays closed until somebody opens it.
      await expect(chooser).toBeDisabled()
      ports.plugIn(devices[0])
      await expect(chooser).toBeEnabled()
      await expect(list).toHaveCount(0)
    })
  })
}

test.describe('in a browser that hands over one device at a time', () => {
  // Nothing is allowed beforehand, so each device has to go through `chooseDevice` first.
  test.use({ permitted: false })

  test('a second device is reached beside the first, and again once its plug was pulled', async ({ page, ports }) => {
    // Found by its attribute rather than its text, which changes with the device in view.
    const inView = page.getByRole('banner').locator('[aria-expanded]').first()
    plugIn(ports)
    await page.goto('/')
    await chooseDevice(page)
    await expect(page.getByRole('navigation').getByRole('button', { name: 'Keyboard' })).toBeFocused()
    const mouse = plugIn(ports, 'mouse-nrf54l')
    await inView.click()
    await chooseDevice(page, 'QV517')
    await expect(inView).toHaveText('QV517')
    ports.unplug(mouse)
    // When the device in view goes, the page falls back to the one that is still connected.
    await expect(inView).toHaveText('QV645')
    ports.plugIn(mouse)

    // Without a mouse.
    await inView.focus()
    // Two steps down here and one step up below both end at the entry that opens the browser's
    // dialog.
    for (const name of ['Enter', 'ArrowDown', 'ArrowDown', 'Enter']) await page.keyboard.press(name)
    const browser = page.getByRole('dialog', { name: 'Browser' })
    await expect(browser.getByRole('listitem')).toHaveText(['QV645', 'QV517'])
    await page.keyboard.press('Escape')
    // Leaving the dialog without a choice changes nothing: the focus returns to the button and the
    // same device stays in view.
    await expect(browser).toHaveCount(0)
    await expect(inView).toBeFocused()
    await expect(inView).toHaveText('QV645')
    for (const name of ['Enter', 'ArrowUp', 'Enter']) await page.keyboard.press(name)
    await browser.getByRole('button', { name: 'QV517' }).press('Enter')
    await expect(inView).toHaveText('QV517')

    // One that is connected already.
    await inView.click()
    // Picking a device that is already connected brings it into view.
    await chooseDevice(page, 'QV645')
    await expect(inView).toHaveText('QV645')
  })

  test('a device with a serial number connects by itself once it was picked', async ({ page, ports }) => {
    // The mouse in the test above had to be picked again after it was unplugged. With a serial
    // number, one pick has to last through both replugging and a reload.
    const mouse = Object.assign(simulatedDevices['mouse-nrf54l'](memoryFlash()), { serialNumber: '0001' })
    ports.plugIn(mouse)
    await page.goto('/')
    await chooseDevice(page)
    const inView = page.getByRole('banner').getByRole('button', { name: 'QV517' })
    await expect(inView).toBeVisible()
    ports.unplug(mouse)
    // Without this wait, the check after plugging in could be met by the button that was there
    // before.
    await expect(inView).toBeHidden()
    ports.plugIn(mouse)
    await expect(inView).toBeVisible()
    await page.reload()
    await expect(inView).toBeVisible()
  })

  test('a keyboard that fell silent by radio because its cable is in is chosen right there', async ({
    page,
    ports,
  }) => {
    const { keyboard, mouse } = plugIn(ports, 'receiver').paired
    // Keeps the mouse silent, so that the keyboard is the one device heard through the receiver.
    mouse.isAwake = false
    await page.goto('/')
    await chooseDevice(page)
    const header = page.getByRole('banner')
    await expect(header).toContainText('QV049')
    const missed = header.getByRole('button', { name: 'Cable plugged in?' })
    // A keyboard that answers by radio gives no reason for the hint, which must appear only after
    // it has fallen silent.
    await expect(missed).toHaveCount(0)
    keyboard.isAwake = false
    // The same keyboard now arrives by cable as a device of its own, which the browser hasn't
    // allowed yet. Picking it must replace the sleeping one instead of standing beside it.
    ports.plugIn(keyboard.device)
    await missed.click()
    await page.getByRole('dialog', { name: 'Browser' }).getByRole('button', { name: 'QV049' }).click()
    await expect(header).not.toContainText('Asleep')
    await expect(missed).toHaveCount(0)
  })

  test('a receiver brings all of its devices, and one that is held says so, until it is free', async ({
    page,
    ports,
  }) => {
    const inView = page.getByRole('banner').locator('[aria-expanded]').first()
    const list = page.getByRole('banner').getByRole('listitem')
    // An object, so that the `open` below sees the change when the test sets the device free.
    const system = { isHeld: true }
    plugIn(ports)
    await page.goto('/')
    await chooseDevice(page)
    await expect(page.getByRole('navigation').getByRole('button', { name: 'Keyboard' })).toBeFocused()
    plugIn(ports, 'receiver')
    await inView.click()
    // Takes an entry that is neither the first keyboard nor the way out, whatever the receiver is
    // called.
    await chooseDevice(page, /^(?!QV645|Cancel)/)
    await expect(inView).toHaveText(/%$/)
    await inView.click()
    // One pick brings both devices of the receiver, each with its battery at the end of its text.
    await expect(list).toHaveText(['QV645', /%$/, /%$/, 'Choose device'])
    Object.assign(plugIn(ports, 'mouse-nrf54l'), {
      open: async () => system.isHeld && Promise.reject(new Error('in use')),
    })
    await chooseDevice(page, 'QV517')
    const advice = page.getByText('Close other programs, unplug the device')
    await expect(advice).toBeVisible()
    // Nothing is pressed after this: the page has to try again by itself, and then withdraw its
    // advice.
    system.isHeld = false
    await expect(inView).toHaveText('QV517')
    await expect(advice).toBeHidden()
  })
})

test('a wireless keyboard tells its battery, and when it sleeps', async ({ page, ports }) => {
  const keyboard = simulatedDevices['bluetooth-keyboard'](memoryFlash())
  ports.plugIn(keyboard)
  await page.goto('/')
  const header = page.getByRole('banner')
  await expect(header).toContainText('80%')
  keyboard.sleep(true)
  // The last known battery level stays beside the note that the keyboard sleeps.
  await expect(header).toContainText('80%Asleep')
  keyboard.sleep(false)
  await expect(header).not.toContainText('Asleep')
})

test('a keyboard that wakes while the mouse behind its receiver is still read is found at once', async ({
  page,
  ports,
}) => {
  const { keyboard, mouse } = plugIn(ports, 'receiver').paired
  keyboard.isAwake = false
  await page.goto('/')
  const chooser = page.getByRole('banner').getByRole('button', { name: 'Mouse' })
  await expect(chooser).toBeVisible()
  // Wakes as soon as the mouse is shown, while the mouse is still being read.
  keyboard.isAwake = true
  await chooser.click()
  await expect(page.getByRole('listitem').filter({ hasText: 'QV049' })).toBeVisible()
  // Takes the first two bytes of a report: the command, and the number of the table it asks for.
  const isOfLastRecoil = ([command, table]: Uint8Array) =>
    command === readOf(ch585MouseCommands.Set_设置压枪宏) && table === 4
  // Secures the premise of the test. If table 4 had been asked for already, the mouse might have
  // been read to its end, and finding the keyboard would prove nothing about finding it early.
  expect(mouse.device.log.some(isOfLastRecoil)).toBe(false)
})

/** What the page hears when its user goes to another tab, and comes back. */
const show = (page: Page, isVisible: boolean) =>
  page.evaluate(isVisible => {
    // Covers the browser's own value on this document. It must stay configurable, because a second
    // call defines it again and would otherwise throw.
    Object.defineProperty(document, 'hidden', { value: !isVisible, configurable: true })
    Object.defineProperty(document, 'visibilityState', {
      value: isVisible ? 'visible' : 'hidden',
      configurable: true,
    })
    // Sent after both values are set, since listeners read them when they hear it.
    document.dispatchEvent(new Event('visibilitychange'))
  }, isVisible)

/**
 * For each device, the name to pick in the list and the page to open, which must both still be in
 * view at the end.
 */
const pages = { 'bluetooth-keyboard': ['QV049', 'Macros'], 'receiver-screen': ['Receiver', 'Screen'] } as const

for (const [name, [chosen, open]] of Object.entries(pages)) {
  test(`who comes back from another tab finds the page of a ${name}`, async ({ page, ports, keyboard: _ }) => {
    // Installed before the page loads, so that its timers run on the test's clock.
    await page.clock.install()
    plugIn(ports, name as keyof typeof pages)
    await page.goto('/')
    // Whichever was found first.
    const chooser = page.getByRole('banner').getByRole('button', { name: /QV|Mouse|Receiver/ })
    await chooser.click()
    await page.getByRole('listitem').filter({ hasText: chosen }).getByRole('button').click()
    await page.getByRole('navigation').getByRole('button', { name: open }).click()
    // Goes away and comes back, with three seconds of the page's time after each, in which its
    // timers fire without any real waiting.
    for (const isVisible of [false, true]) {
      await show(page, isVisible)
      await page.clock.runFor(3000)
    }
    await expect(page.getByRole('banner')).toContainText(chosen)
    await expect(page.locator('[aria-current=page]')).toHaveText(open)
  })
}

test('another website gets no program into a frame, but a link to it', async ({ page, context, web, keyboard }) => {
  // Port 0 lets the system pick a free one. The path decides whether the frame shows the start
  // page or the one for testing the keyboard.
  const elsewhere = await serve(0, ({ url }, response) => {
    const tool = url!.includes('tool') ? '#/keyboard-testing' : ''
    response.writeHead(200, { 'Content-Type': 'text/html' })
    response.end(`<iframe src="http://127.0.0.1:${web.port}/${tool}"></iframe>`)
  })
  for (const path of ['', 'tool']) {
    await page.goto(`http://localhost:${elsewhere.port}/${path}`)
    const link = page.frameLocator('iframe').getByRole('link')
    await expect(link).toHaveText('Lumis Driver')
    await expect(page.frameLocator('iframe').getByRole('button')).toHaveCount(0)
  }
  elsewhere.close()
  // Neither frame has sent the keyboard anything. This has to be checked before the link opens the
  // real program, which may well talk to it.
  expect(keyboard.log).toEqual([])
  // Waits from before the click, or the new page could open unnoticed.
  const opened = context.waitForEvent('page')
  await page.frameLocator('iframe').getByRole('link').click()
  await expect((await opened).getByRole('tab').first()).toBeVisible()
})
