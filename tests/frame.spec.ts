/*
 * Tests what surrounds the single pages: finding, choosing and losing devices, the language, the
 * link to the local services and the warnings. A test changes the simulated world through its
 * fixtures, such as unplugging a device or ending the services, and then waits for the page to
 * follow without being told. The fixtures give the page its devices before the test body runs, so
 * a state that the page should meet on opening has to be set before the first goto. Groups choose
 * the edition, the link and earlier permissions with test.use.
 */
import { chooseDevice, expect, mac, plugIn, test } from './fixtures'
import { key } from './keys'

test.describe('a first visit', () => {
  // Plugging in is not enough then: the page sees the keyboard only after it was picked in the
  // browser's window.
  test.use({ permitted: false })

  test('leads to a keyboard that the user picks, and back when it is unplugged', async ({ page, ports }) => {
    const keyboard = plugIn(ports)
    await page.goto('/')
    await chooseDevice(page)
    await expect(page.getByRole('button', { name: 'QV645' })).toBeVisible()
    await expect(page.getByRole('navigation').getByRole('button', { name: 'Keyboard' })).toBeVisible()
    // The same device object is plugged in again below, so what differs the second time is the
    // lost permission, not the device.
    ports.unplug(keyboard)
    await expect(page.getByRole('heading', { name: 'Connect your device' })).toBeVisible()
    // The browser forgets a device without a serial number.
    ports.plugIn(keyboard)
    await chooseDevice(page)
    await expect(page.getByRole('button', { name: 'QV645' })).toBeVisible()
  })

  test('says what to do about a keyboard that another program holds', async ({ page, ports }) => {
    // The replaced open reads this flag at each call. Clearing it later therefore lets the page's
    // next attempt through, without a new device or another choice by the user.
    const system = { isHeld: true }
    Object.assign(plugIn(ports), { open: async () => system.isHeld && Promise.reject(new Error('in use')) })
    await page.goto('/')
    await chooseDevice(page)
    const advice = page.getByText('Close other programs, unplug the device')
    await expect(advice).toBeVisible()
    // From now on the program finds it by itself.
    system.isHeld = false
    await expect(page.getByRole('button', { name: 'QV645' })).toBeVisible()
    await expect(advice).toBeHidden()
  })
})

test('the page speaks of a device that does not answer for as long as it is there', async ({
  page,
  ports,
  keyboard,
}) => {
  // Set before the page opens, so that its very first request is refused. The device stays plugged
  // in, which is why the heading may change only after the unplugging.
  keyboard.fault = () => 'refuse'
  await page.goto('/')
  await expect(page.getByRole('heading', { name: 'Your device does not answer' })).toBeVisible()
  ports.unplug(keyboard)
  await expect(page.getByRole('heading', { name: 'Connect your device' })).toBeVisible()
})

test('the user changes over between connected keyboards, and begins anew on each', async ({ page, ports }) => {
  plugIn(ports)
  await page.goto('/')
  // Found by the name of the first keyboard, so it vanishes once the other one is in use. The
  // check for hidden below relies on that.
  const chooser = page.getByRole('banner').getByRole('button', { name: 'QV645' })
  await key(page, 'KeyA').click()
  await page.getByRole('button', { name: 'B', exact: true }).click()
  await expect(chooser).toHaveText('QV645')
  // A second keyboard must not take over by itself: the first one stays in use until the user
  // picks the other from the list.
  plugIn(ports, 'keyboard-knob')
  // It is the other one that is being read now.
  expect(await chooser.textContent()).toBe('QV645')
  await chooser.click()
  await page.getByRole('listitem').getByRole('button', { name: 'QV862' }).click()
  await expect(chooser).toBeHidden()
  await key(page, 'KeyA').click()
  // The request to choose keys is there again, so the B chosen on the first keyboard was not
  // carried over.
  await expect(page.getByText('Choose up to 3 keys')).toBeVisible()
})

test('pages that a device or a browser lacks say why, and the test tool opens for what is in view', async ({
  page,
  ports,
  keyboard,
}) => {
  await page.goto('/')
  const entry = (name: string) => page.getByRole('navigation').getByRole('button', { name })
  await expect(entry('Screen')).toHaveAccessibleDescription('Not available on this device')
  await entry('Configurations').hover()
  await expect(page.getByRole('tooltip')).toHaveText('Needs the driver support (IOT)')
  const testTool = page.getByRole('link', { name: 'Test tool' })
  await expect(testTool).toHaveAttribute('href', '#/keyboard-testing')
  ports.unplug(keyboard)
  // A mouse in the keyboard's place, without a reload: the link has to follow the device in view.
  plugIn(ports, 'mouse-ch585')
  await expect(testTool).toHaveAttribute('href', '#/mouse-testing')
})

test.describe('an edition with several languages', () => {
  test.use({ edition: 'web-Full', permitted: false })

  test('shows the chosen one at once, in other windows and after a reload', async ({ page, context }) => {
    await page.goto('/')
    // Opened straight from the context, so this tab gets no simulated ports. It is there to show
    // whether a choice of language reaches it.
    const other = await context.newPage()
    await other.goto('/')
    await page.getByRole('button', { name: 'English' }).click()
    // Given a list, toHaveText compares the number and the order of the items too, so a language
    // that is added to this edition or moved needs the same change here.
    await expect(page.getByRole('banner').getByRole('listitem')).toHaveText([
      'Automatic',
      '中文简体',
      '中文繁體',
      '日本語',
      'English',
      '한국어',
      'Русский',
      'Tiếng Việt',
      'Українська',
      'فارسی',
      'العربية',
      'Français',
      'Deutsch',
      'Español',
      'Nederlands',
      'Turkish',
      'Polski',
      'Italiano',
      'Português',
      'Malay',
    ])
    await page.getByRole('button', { name: '中文简体' }).click()
    await expect(page.getByRole('heading')).toHaveText('连接您的设备')
    // This heading says that the page is already open in another tab. The second tab thus follows
    // the language although the first one is in charge of the devices.
    await expect(other.getByRole('heading')).toHaveText('已在另一个标签页中打开')
    // The button bears the name of the current language, so finding it after the reload shows that
    // the choice was stored.
    await page.reload()
    await expect(page.getByRole('button', { name: '中文简体' })).toBeVisible()
  })

  test('names its maker first below the page', async ({ page }) => {
    await page.goto('/')
    const links = page.getByRole('main').getByRole('link')
    // The list fixes the order and the number of the links: one more or one less in the main part
    // fails here as well.
    await expect(links).toHaveText([/2023 Lumis/, 'Lumis Lab', 'Lumis Glow', 'Test tool'])
  })

  test('keeps a message beside the name of the device when that moves', async ({ page, ports }) => {
    plugIn(ports)
    await page.goto('/')
    await chooseDevice(page)
    await page.getByRole('button', { name: 'Community' }).click()
    await page.getByRole('tab', { name: 'Liked by me' }).click()
    const message = page.locator('[data-sonner-toast]')
    await expect(message).toBeVisible()
    await page.getByRole('button', { name: 'English' }).click()
    await page.getByRole('button', { name: 'Русский' }).click()
    // Waits for a Russian caption before measuring, since the longer or shorter words are what
    // moves the device's name.
    await expect(page.getByRole('button', { name: 'Сообщество' })).toBeVisible()
    const device = await page.getByRole('button', { name: 'QV645' }).boundingBox()
    const { x, width } = (await message.boundingBox())!
    // The right edge of the message has to lie left of the device's button. A message at 500 that
    // is 300 wide ends at 800, so the button must begin beyond 800.
    expect(x + width).toBeLessThan(device!.x)
  })
})

test.describe('a key with another function', () => {
  test.use({ edition: 'web-Full' })

  // The keyboard is named only to have it plugged in: Playwright sets up just the fixtures that a
  // test or its other fixtures ask for.
  test('tells it in the language that is chosen meanwhile', async ({ page, keyboard: _plugged }) => {
    await page.goto('/')
    await page.getByRole('tab', { name: 'Disable key' }).click()
    await key(page, 'CapsLock').click()
    await page.getByRole('button', { name: 'Disable key' }).click()
    await key(page, 'KeyW').hover()
    await key(page, 'CapsLock').hover()
    const tip = page.getByRole('tooltip')
    await expect(tip).toContainText('Disabled')
    // A browser sends the storage event to other tabs, not to the one that wrote the value, so it
    // is dispatched by hand. The pointer stays where it is, and the open tooltip itself has to
    // change its language.
    await page.evaluate(() => {
      localStorage.currentLanguage = 'de'
      window.dispatchEvent(new Event('storage'))
    })
    await expect(tip).toContainText('Deaktiviert')
  })
})

test.describe('a Chinese browser', () => {
  // The locale is what the page sees as the browser's language. No choice is stored yet that could
  // take precedence over it.
  test.use({ edition: 'web-Full', permitted: false, locale: 'zh-CN' })

  test('starts in Chinese where the edition offers it', async ({ page }) => {
    await page.goto('/')
    await expect(page.getByRole('button', { name: '选择设备' })).toBeVisible()
  })
})

test.describe('beside the local services', () => {
  test.use({ link: 'services' })

  test('the page tells of a lost link and finds the devices again', async ({ page, ports, services }) => {
    plugIn(ports)
    // The page may have found the device before that, and has no link to lose then.
    const linked = page.waitForResponse('**/iot_manager.IotManager/AddDeviceFilter')
    await page.goto('/')
    const device = page.getByRole('button', { name: 'QV645' })
    await expect(device).toBeVisible()
    // Waits until the answer has been read to its end. The wait for it was begun before goto, as
    // an answer that came earlier would be missed.
    await (await linked).finished()
    const notice = page.getByRole('status').filter({ hasText: 'driver support' })
    services.end()
    await expect(notice).toBeVisible()
    await expect(device).toBeHidden()
    // Ending has emptied the list of running servers, so they can be started again on the same
    // ports, and the page finds them at the address it knows.
    await services.start()
    await expect(device).toBeVisible()
    await expect(notice).toBeHidden()
  })

  test('services that start after the page are found', async ({ page, ports, services }) => {
    plugIn(ports)
    // The page fixture has already started the services, so they have to be ended before the page
    // opens.
    services.end()
    await page.goto('/')
    await expect(page.getByRole('dialog')).toContainText('Get driver support')
    await expect(page.getByRole('dialog')).toContainText('offered by the maker of your device')
    await services.start()
    await expect(page.getByRole('dialog')).toBeHidden()
    await expect(page.getByRole('button', { name: 'QV645' })).toBeVisible()
  })
})

/** In the instant in which it opens. */
function pressEnterInNextDialog(): void {
  // Runs inside the browser: evaluate sends the function over as text, so it can use nothing from
  // outside its own body.
  const pressOnce = (_: unknown, observer: MutationObserver) => {
    const dialog = document.querySelector('dialog[open]')
    if (!dialog) return
    // Disconnected before the keys are sent, because their handling changes the document and would
    // call this again for the same dialog.
    observer.disconnect()
    for (const type of ['keydown', 'keyup']) {
      dialog.dispatchEvent(new KeyboardEvent(type, { key: 'Enter', code: 'Enter', bubbles: true, cancelable: true }))
    }
  }
  // Attributes are watched too, as a dialog that is already in the document opens by gaining its
  // open attribute, without any node being added.
  new MutationObserver(pressOnce).observe(document.body, { subtree: true, childList: true, attributes: true })
}

test.describe('an edition with a download of the local services', () => {
  test.use({ edition: 'web-Full', link: 'services' })

  test('leads to it, also by keyboard', async ({ page, services }) => {
    services.end()
    // The browser's own question about a link to a missing program would take all input.
    await page.addInitScript(() => (HTMLAnchorElement.prototype.click = () => {}))
    await page.setViewportSize({ width: 1200, height: 700 })
    await page.goto('/')
    const prompt = page.getByRole('dialog', { name: 'Get driver support' })
    // The prompt waits for the warning of a small window, over which it would lie.
    await page.getByRole('alertdialog').getByRole('button').click()
    await expect(prompt).toBeVisible()
    await page.keyboard.press('Escape')
    await expect(prompt).toBeHidden()
    // The observer must be in place before the click that opens the guide, or it would miss that
    // change.
    await page.evaluate(pressEnterInNextDialog)
    await page.getByRole('button', { name: 'Check driver support' }).click()
    const guide = page.getByRole('dialog', { name: 'not found' })
    // The guide starts at 1/7. The Enter pressed as it opened has taken it one step on, so 2/7
    // shows that the key was not lost.
    await expect(guide).toContainText('2/7')
    await guide.getByRole('button', { name: 'Back' }).press('Enter')
    await expect(guide).toContainText('1/7')
    // From 1/7 six presses lead to 7/7, and the seventh ends the guide, which brings the prompt
    // back.
    for (let step = 0; step < 7; step++) await page.keyboard.press('Enter')
    await expect(prompt).toBeVisible()
    await expect(guide).toBeHidden()
  })

  test('has it in reach at the first step of its guide, which closes once they run', async ({
    page,
    services,
    keyboard: _,
  }) => {
    services.end()
    await page.addInitScript(() => (HTMLAnchorElement.prototype.click = () => {}))
    await page.goto('/')
    await page.getByRole('dialog').press('Escape')
    await page.getByRole('button', { name: 'Check driver support' }).click()
    const guide = page.getByRole('dialog', { name: 'not found' })
    await guide.getByRole('button', { name: 'Get driver support' }).click()
    await expect(page.getByRole('dialog', { name: 'Get driver support' })).toBeVisible()
    await page.keyboard.press('Escape')
    // Escape may close only the upper dialog. The one left is the guide, still at the step from
    // which the prompt was opened.
    await expect(page.getByRole('dialog')).toHaveCount(1)
    await expect(guide).toContainText('1/7')
    await services.start()
    await expect(page.getByRole('navigation')).toBeVisible()
    await expect(page.getByRole('dialog')).toBeHidden()
  })
})

test('who has changed over to local services that are not there finds the way back', async ({ page, keyboard }) => {
  // The browser's own question about a link to a missing program would take all input.
  await page.addInitScript(() => (HTMLAnchorElement.prototype.click = () => {}))
  await page.goto('/')
  // Storage belongs to an origin, so the page has to be open before the value can be set, and is
  // reloaded to start with it. The link remains the browser's, so no local services were started.
  await page.evaluate(() => localStorage.setItem('IOTSwitch', 'true'))
  await page.reload()
  await expect(page.getByRole('dialog')).toContainText('Get driver support')
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toBeHidden()
  await page.getByRole('button', { name: 'Connect through the browser instead' }).click()
  await expect(page.getByRole('button', { name: keyboard.identity.displayName })).toBeVisible()
})

test('after an upgrade that was interrupted a browser without the device says where it can be recovered', async ({
  page,
}) => {
  await page.goto('/')
  const hint = page.getByRole('listitem').filter({ hasText: 'recovered' })
  // Waits until the page has drawn its list. Before that the hint would count as hidden simply
  // because nothing is there.
  await expect(page.getByRole('listitem').first()).toBeVisible()
  await expect(hint).toBeHidden()
  await page.evaluate(() => localStorage.setItem('interruptedUpgrade', '[{"deviceId":3096}]'))
  await page.reload()
  await expect(hint).toBeVisible()
})

test('a small window warns until the user goes on, and again when it shrinks', async ({ page }) => {
  const warning = page.getByRole('alertdialog')
  // Wide enough but too low: the warning stays away from 1280 × 720 on, as the last step shows.
  await page.setViewportSize({ width: 1300, height: 700 })
  await page.goto('/')
  await expect(warning).toContainText('1300 × 700 px')
  await warning.getByRole('button').click()
  await expect(warning).toBeHidden()
  // Only 10 px narrower and still above 1280, but any shrinking after the user went on brings the
  // warning back.
  await page.setViewportSize({ width: 1290, height: 700 })
  await warning.getByRole('button').click()
  await expect(warning).toBeHidden()
  await page.reload()
  // The banner shows that the page is drawn, so the missing warning means that the dismissal
  // outlived the reload at the same size.
  await expect(page.getByRole('banner')).toBeVisible()
  await expect(warning).toBeHidden()
  await page.setViewportSize({ width: 1270, height: 700 })
  await expect(warning).toContainText('1270 × 700 px')
  // Larger than before but still too small: the open warning stays and tells the new size.
  await page.setViewportSize({ width: 1275, height: 712 })
  await expect(warning).toContainText('1275 × 712 px')
  // Exactly the needed size is enough, and the warning leaves without a click.
  await page.setViewportSize({ width: 1280, height: 720 })
  await expect(warning).toBeHidden()
})

test.describe('on a Mac', () => {
  // The page can tell a Mac by the user agent, so the test also runs on other systems.
  test.use({ userAgent: mac, edition: 'web-Full', locale: 'de' })

  test('a small window names the key that makes room there', async ({ page }) => {
    await page.setViewportSize({ width: 1000, height: 700 })
    await page.goto('/')
    await expect(page.getByRole('alertdialog')).toContainText('Drücken Sie ⌘ und -,')
  })
})
