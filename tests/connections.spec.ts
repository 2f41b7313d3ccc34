import { serve } from '@/simulator/local-server'
import { simulatedDevices } from '@/simulator/simulated-devices'
import { expect, memoryFlash, plugIn, test } from './fixtures'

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
