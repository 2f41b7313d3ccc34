/*
 * Takes the web server away, or puts another in its place, while the page is open, and checks what
 * the page says about files it can no longer fetch. Parts of the page are loaded when they are
 * first needed, so a click after web.close() meets a missing file. Where a test brings the files
 * back, it serves them on the same port, and the page must recover without a reload. A newer
 * release and a page that throws while it is drawn are told apart from a lost connection.
 */
import type { Page } from '@playwright/test'
import { serve } from '@/simulator/services/local-server'
import { webFiles } from '@/simulator/web-files'
import { expect, plugIn, test } from './fixtures'
import { key } from './keys'

test.use({ link: 'services', edition: 'web-Full' })

const failed = 'Loading failed. Check your internet connection and try again.'
const message = (page: Page, text: string) => page.locator('[data-sonner-toast]').getByText(text)
/**
 * Exact, because a name is otherwise matched as part of a longer one.
 */
const entry = (page: Page, name: string) => page.getByRole('navigation').getByRole('button', { name, exact: true })

/** The page as somebody has it open: the first move of the pointer has fetched what shows messages. */
async function open(page: Page): Promise<void> {
  await page.goto('/')
  // The wait is set up before the pointer moves, or a quick response could be missed. The messages
  // have to be loaded while the server still runs, since they report its loss.
  const toasts = page.waitForResponse(/toasts-.*js$/)
  await page.mouse.move(5, 5)
  await (await toasts).finished()
}

// The keyboard is not used by name, but naming the fixture is what makes Playwright set it up.
test('what is missing without a connection says so, and comes with the next try', async ({
  page,
  web,
  keyboard: _,
}) => {
  await open(page)
  await key(page, 'KeyW').waitFor()
  web.close()

  await entry(page, 'Macros').click()
  const notice = page.getByRole('main').getByRole('alert')
  await expect(notice).toContainText(failed)
  await entry(page, 'Keyboard').click()
  await page.getByRole('tab', { name: 'Advanced keys' }).click()
  await expect(notice).toContainText(failed)
  await page.getByRole('tab', { name: 'Remap keys' }).click()
  await expect(page.getByRole('main').getByText('Choose a key on the keyboard')).toBeVisible()
  // This tab was loaded before the server closed, so it still opens and the notice goes.
  await expect(notice).toHaveCount(0)

  for (const name of ['Assistant', 'Sign in']) {
    await page.getByRole('button', { name }).click()
    await expect(message(page, failed)).toBeVisible()
    // The message has to be gone before the next round, which would otherwise find the old one and
    // pass.
    await expect(message(page, failed)).toHaveCount(0)
  }
  await page.getByRole('button', { name: 'English' }).click()
  await page.getByRole('button', { name: 'Deutsch' }).click()
  await expect(message(page, failed)).toBeVisible()
  // A language that cannot be loaded leaves the old one in place, on the button as well as in the
  // menu.
  await expect(page.getByRole('button', { name: 'English' })).toBeVisible()
  await expect(entry(page, 'Macros')).toBeVisible()

  const back = await serve(web.port, webFiles('dist/web-Full'))
  await page.getByRole('button', { name: 'Sign in' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
  await page.getByRole('tab', { name: 'Advanced keys' }).click()
  await expect(page.getByRole('tab', { name: 'DKS' })).toBeVisible()
  await page.getByRole('button', { name: 'English' }).click()
  await page.getByRole('button', { name: 'Deutsch' }).click()
  await expect(entry(page, 'Makros')).toBeVisible()
  back.close()
})

test('a device whose files are missing can be plugged in again', async ({ page, web, ports }) => {
  await open(page)
  await expect(page.getByRole('heading', { name: 'Waiting' })).toBeVisible()
  // The server closes before the mouse comes, so the files for this device are still to be
  // fetched.
  web.close()
  const mouse = plugIn(ports, 'mouse-ch585')
  await expect(message(page, 'then unplug the device and plug it in again')).toBeVisible()
  const back = await serve(web.port, webFiles('dist/web-Full'))
  ports.unplug(mouse)
  ports.plugIn(mouse)
  await expect(entry(page, 'Buttons')).toBeVisible()
  back.close()
})

test('after a new release a missing page leads to it', async ({ page, web, keyboard: _ }) => {
  await open(page)
  await key(page, 'KeyW').waitFor()
  web.close()
  // This server can be reached, but it answers 404 to everything except the start page, which
  // names another script. That must lead to a reload and not to the advice about the connection.
  const newer = await serve(web.port, (request, response) => {
    if (request.url !== '/') return response.writeHead(404).end()
    response.end('<script type="module" src="./assets/index-newer.js"></script><h1>Newer</h1>')
  })
  await entry(page, 'Macros').click()
  await expect(page.getByRole('alert')).toContainText('There is a new version. Reload the page.')
  await page.getByRole('alert').getByRole('button', { name: 'Reload' }).click()
  await expect(page.getByRole('heading', { name: 'Newer' })).toBeVisible()
  newer.close()
})

test('a page that fails while it is drawn leaves the others alone', async ({ page, keyboard: _ }) => {
  await page.route(/MacroPage-.*js$/, async route => {
    // The built file exports its page under a short name that can differ between builds, so the
    // name is read from the real file: "export{a as t}" gives t. The replacement throws under the
    // same name.
    const [, name] = /export\{\w+ as ([^,}]+)/.exec(await (await route.fetch()).text())!
    const body = `const Page = () => { throw new Error('broken') }; export { Page as ${name} }`
    await route.fulfill({ contentType: 'text/javascript', body })
  })
  await page.goto('/')
  await entry(page, 'Macros').click()
  await expect(page.getByRole('alert')).toContainText('This page has stopped working')
  await entry(page, 'Keyboard').click()
  await expect(key(page, 'KeyW')).toBeVisible()
})
