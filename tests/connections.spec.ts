import type { Page } from '@playwright/test'
import { ch585MouseCommands } from '@/device/families/ch585-mouse-commands'
import { readOf } from '@/device/families/reports'
import { memoryFlash } from '@/simulator/devices/firmware'
import { serve } from '@/simulator/services/local-server'
import { simulatedDevices } from '@/simulator/devices/simulated-devices'
import { expect, plugIn, test } from './fixtures'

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
      const names = Object.keys(arrivals) as (keyof typeof arrivals)[]
      const devices = names.map(name => plugIn(ports, name))
      await chooser.click()
      const expected = [keyboard.identity.displayName, ...Object.values(arrivals).flat()].sort()
      const listed = async () => (await page.getByRole('listitem').allTextContents()).sort()
      await expect.poll(listed, { timeout: 20_000 }).toEqual(expected)
      await page.keyboard.press('Escape')
      for (const device of devices) ports.unplug(device)
      await expect(chooser).toBeDisabled()
    })
  })
}

test('a wireless keyboard tells its battery, and when it sleeps', async ({ page, ports }) => {
  const keyboard = simulatedDevices['bluetooth-keyboard'](memoryFlash())
  ports.plugIn(keyboard)
  await page.goto('/')
  const header = page.getByRole('banner')
  await expect(header).toContainText('80%')
  keyboard.sleep(true)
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
  keyboard.isAwake = true
  await chooser.click()
  await expect(page.getByRole('listitem').filter({ hasText: 'QV049' })).toBeVisible()
  const isOfLastRecoil = ([command, table]: Uint8Array) =>
    command === readOf(ch585MouseCommands.Set_设置压枪宏) && table === 4
  expect(mouse.device.log.some(isOfLastRecoil)).toBe(false)
})

/** What the page hears when its user goes to another tab, and comes back. */
const show = (page: Page, isVisible: boolean) =>
  page.evaluate(isVisible => {
    Object.defineProperty(document, 'hidden', { value: !isVisible, configurable: true })
    Object.defineProperty(document, 'visibilityState', {
      value: isVisible ? 'visible' : 'hidden',
      configurable: true,
    })
    document.dispatchEvent(new Event('visibilitychange'))
  }, isVisible)

const pages = { 'bluetooth-keyboard': ['QV049', 'Macros'], 'receiver-screen': ['Receiver', 'Screen'] } as const

for (const [name, [chosen, open]] of Object.entries(pages)) {
  test(`who comes back from another tab finds the page of a ${name}`, async ({ page, ports, keyboard: _ }) => {
    await page.clock.install()
    plugIn(ports, name as keyof typeof pages)
    await page.goto('/')
    // Whichever was found first.
    const chooser = page.getByRole('banner').getByRole('button', { name: /QV|Mouse|Receiver/ })
    await chooser.click()
    await page.getByRole('listitem').filter({ hasText: chosen }).getByRole('button').click()
    await page.getByRole('navigation').getByRole('button', { name: open }).click()
    for (const isVisible of [false, true]) {
      await show(page, isVisible)
      await page.clock.runFor(3000)
    }
    await expect(page.getByRole('banner')).toContainText(chosen)
    await expect(page.locator('[aria-current=page]')).toHaveText(open)
  })
}

test('another website gets no program into a frame, but a link to it', async ({ page, context, web, keyboard }) => {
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
  expect(keyboard.log).toEqual([])
  const opened = context.waitForEvent('page')
  await page.frameLocator('iframe').getByRole('link').click()
  await expect((await opened).getByRole('tab').first()).toBeVisible()
})
