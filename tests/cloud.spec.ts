/*
 * Calls the account and sharing functions that the tested page puts on window.cloud, and checks
 * what they answer, request, show and keep in the browser. The simulated cloud server is made anew
 * for each test, with redirect in front of it, and standIns tells the page where it is. The
 * manager and the browser belong to the worker and outlast a single test. The later tests render
 * the shared works as a list and look into the IndexedDB store where their payloads are kept.
 */
import { expect, type Page } from '@playwright/test'
import type { IncomingMessage, ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { iotManagerPort } from '@/common/local-ports'
import { cloudServer } from '@/simulator/cloud/cloud-server'
import { noFlash } from '@/simulator/devices/firmware'
import { serve } from '@/simulator/services/local-server'
import { serveIotManager } from '@/simulator/services/local-services'
import { cloudAt } from '@/simulator/stand-ins'
import { testOfPage } from './built-page'
import { findBrowser } from '@/simulator/chromium/find-browser.js'

/** Leads to the payload of a work at once, or by way of a server that is not protected. */
function redirect(request: IncomingMessage, response: ServerResponse): boolean {
  const { port } = request.socket.address() as AddressInfo
  // Takes off one "to-" at a time: "to-to-abc" leaves "to-abc", which goes by way of the
  // unprotected name, and that leaves "abc", which goes to 127.0.0.1. A plain "abc" does not
  // match, so the cloud server answers it.
  const [, next] = /to-(.*)$/.exec(request.url!) ?? []
  if (!next) return false
  const Location = `http://${next.startsWith('to-') ? unprotected : '127.0.0.1'}:${port}/download/bit_image_file/${next}`
  // The page comes from another port, so the browser wants this header on the redirect itself, not
  // just on the final answer.
  response.writeHead(302, { Location, 'Access-Control-Allow-Origin': '*' }).end()
  return true
}

const unprotected = 'unprotected.test'

/**
 * The port has to be a worker fixture, because the launch options that use it are one, and those
 * cannot depend on anything made for a single test.
 */
const test = testOfPage('cloud').extend<object, { managerPort: number }>({
  managerPort: [
    async ({}, provide) => {
      const manager = await serveIotManager(noFlash, () => true, 0)
      await provide(manager.port)
      manager.close()
    },
    { scope: 'worker' },
  ],
  standIns: async ({}, provide) => {
    // Accounts and works made in one test are not met in another, as each has a server of its own.
    const answer = cloudServer(() => {}, { storage: noFlash, isOwnOrigin: () => true, tell: () => {} })
    const server = await serve(0, (...exchange) => redirect(...exchange) || answer(...exchange))
    await provide(cloudAt(server.port))
    server.close()
  },
  launchOptions: [
    async ({ managerPort }, provide) => {
      // The page asks for the manager at its fixed port, while the system has picked a free one
      // here. The second rule joins the two, so that workers running side by side do not compete
      // for one port.
      const rules = [`MAP ${unprotected} 127.0.0.1`, `MAP 127.0.0.1:${iotManagerPort} 127.0.0.1:${managerPort}`]
      await provide({ executablePath: findBrowser(), args: [`--host-resolver-rules=${rules.join()}`] })
    },
    { scope: 'worker' },
  ],
})

test('a browser keeps the session that the account server gives it', async ({ page }) => {
  const shared = await page.evaluate(async () => {
    const item = await window.cloud.shareAs('ann', 'A work')
    const payload = item && (await window.cloud.downloadImageBymd5(item.md5))
    return [item?.title, new TextDecoder().decode(payload?.data)]
  })
  expect(shared).toEqual(['A work', 'A work'])

  await page.reload()
  // After the reload the name can only come from what the browser has kept, as nobody signs in
  // again.
  const [user, changed, left] = await page.evaluate(async () => {
    const { cloud } = window
    const { user } = cloud.currentSession()
    const changed = await cloud.userChangePassword(cloud.cloudCompanyId, 'secret', 'second')
    await cloud.userLogout(cloud.cloudCompanyId)
    return [user?.name, changed.errCode, cloud.currentSession()]
  })
  expect([user, changed, left]).toEqual(['ann', 0, {}])
})

test('two tabs that sign in at once do so one after the other', async ({ page, context, address }) => {
  await page.evaluate(async () => {
    for (const name of ['mia', 'tom']) await window.cloud.shareAs(name, `By ${name}`)
  })
  // A second page of the same context shares its storage with the first, and so the session that
  // both want to write.
  const other = await context.newPage()
  await other.goto(address)
  const asked: string[] = []
  // Listening starts after both accounts were made, so their requests are not counted. Preflight
  // requests use OPTIONS and are left out by the check for POST.
  context.on('request', request => request.method() === 'POST' && asked.push(request.url().split('/').pop()!))
  const signIn = (tab: Page, name: string) =>
    tab.evaluate(name => window.cloud.userLogin(window.cloud.cloudCompanyId, `${name}@example.org`, 'secret'), name)
  const users = await Promise.all([signIn(page, 'mia'), signIn(other, 'tom')])
  expect(users.map(({ data }) => data?.name)).toEqual(['mia', 'tom'])
  // If the two ran into each other, both logins would come before the first get_web_sess.
  expect(asked).toEqual(['login', 'get_web_sess', 'login', 'get_web_sess'])
})

test('a work that comes by way of an unprotected server is refused', async ({ context, address }) => {
  // The other page's console must stay clean.
  const page = await context.newPage()
  await page.goto(address)
  const arrived = await page.evaluate(async () => {
    const item = await window.cloud.shareAs('bob', 'Another work')
    const works = ['', 'to-', 'to-to-'].map(way => window.cloud.downloadImageBymd5(way + item?.md5))
    return (await Promise.all(works)).map(work => work !== undefined)
  })
  expect(arrived).toEqual([true, true, false])
})

const onePixel = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg=='

test('shared lights show their pictures, and are not fetched again', async ({ page }) => {
  await page.evaluate(async picture => {
    await window.cloud.shareAs('eve', 'No picture')
    await window.cloud.shareLight('Blue', picture)
  }, onePixel)
  const payloads: string[] = []
  await page.route('**/bit_image_file/**', route => {
    payloads.push(route.request().url())
    // The length is read after the push, so the very first request gets the 404 and later ones go
    // through.
    return payloads.length === 1 ? route.fulfill({ status: 404 }) : route.continue()
  })
  const show = () => page.evaluate(() => window.cloud.showSharedLights())
  const locked = page.getByTitle('暂不可操作')
  const picture = page.getByRole('button', { name: 'Blue', exact: true })
  await show()
  // One was refused by the server, the other holds no picture.
  await expect(page.getByText('加载失败')).toHaveCount(2)
  // Only the refused work has its actions locked; the one without a picture did arrive and can
  // still be used.
  await expect(locked).toHaveCount(1)

  await page.reload()
  await show()
  await expect(picture).toBeEnabled()
  await expect(locked).toHaveCount(0)
  await page.reload()
  await show()
  await expect(picture).toBeEnabled()
  // The refused one was asked for twice, the damaged one each time.
  expect(payloads).toHaveLength(5)
})

/** Payloads of 20 MB each, as a former version of the page has left them. */
const leavePayloads = (page: Page, names: string[]) =>
  page.evaluate(async names => {
    const opening = indexedDB.open('shared-payloads', 1)
    opening.onupgradeneeded = () => opening.result.createObjectStore('payloads')
    await new Promise(done => (opening.onsuccess = done))
    const change = opening.result.transaction('payloads', 'readwrite')
    for (const name of names) change.objectStore('payloads').put(new Uint8Array(20 * 2 ** 20), name)
    await new Promise(done => (change.oncomplete = done))
    // A connection left open would block the page if it opened the database with a higher version.
    opening.result.close()
  }, names)

const keptPayloads = (page: Page) =>
  page.evaluate(async () => {
    const opening = indexedDB.open('shared-payloads')
    await new Promise(done => (opening.onsuccess = done))
    const asking = opening.result.transaction('payloads').objectStore('payloads').getAllKeys()
    await new Promise(done => (asking.onsuccess = done))
    opening.result.close()
    return asking.result.map(String)
  })

test('of the shared works that were looked at, those go that were used longest ago; all in a full browser', async ({
  page,
}) => {
  const listed = await page.evaluate(async picture => {
    const item = await window.cloud.shareAs('ida', 'Listed')
    await window.cloud.shareLight('Red', picture)
    return item!.md5
  }, onePixel)
  const show = async () => {
    await page.evaluate(() => window.cloud.showSharedLights())
    await expect(page.getByRole('button', { name: 'Red', exact: true })).toBeEnabled()
  }
  // These are six payloads, 120 MB together. The last has the key of a work that is in the list,
  // so showing the list uses it, while the other five belong to nothing shown.
  await leavePayloads(page, [' 1', ' 2', ' 3', ' 4', ' 5', listed])
  await show()
  // Beside the picture there is room for four.
  await expect.poll(() => keptPayloads(page)).toHaveLength(5)
  // The listed one stays although it was last in the row, because it has just been used, and " 4"
  // and " 5" go. The fifth key is the picture's own.
  expect(await keptPayloads(page)).toEqual(expect.arrayContaining([' 1', ' 2', ' 3', listed]))

  // A work that is not yet kept makes the page store something, which the full browser then
  // refuses.
  await page.evaluate(() => window.cloud.shareMacro('New'))
  await page.reload()
  // This has to come after the reload, which would bring back the browser's own put.
  await page.evaluate(() => {
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('Full', 'QuotaExceededError')
    }
  })
  await show()
  await expect.poll(() => keptPayloads(page)).toEqual([])
})

test('a shared work is downloaded, and reported in words that outlast a failure', async ({ page }) => {
  await page.evaluate(async () => {
    await window.cloud.startWorks()
    await window.cloud.shareAs('joe', 'Damaged')
    await window.cloud.shareMacro('Greeting')
    await window.cloud.showSharedLights()
  })
  const choose = async (title: string, action: string) => {
    await page.getByRole('listitem', { name: title }).getByRole('button', { name: '操作' }).click()
    await page.getByRole('button', { name: action, exact: true }).click()
  }
  // The same macro is downloaded twice on purpose: the second time it is there already.
  for (const [title, outcome] of [
    ['Damaged', '下载失败'],
    ['Greeting', '下载成功，请返回宏编辑页查看'],
    ['Greeting', '内容已存在'],
  ]) {
    await choose(title, 'download')
    await expect(page.getByText(outcome)).toBeVisible()
  }

  const reports: unknown[] = []
  await page.route('**/report_bit_image', route => {
    if (route.request().method() === 'POST') reports.push(route.request().postDataJSON().report_bit_image)
    // The first report fails as if the network were down, and the second reaches the server.
    return reports.length === 1 ? route.abort() : route.continue()
  })
  await choose('Damaged', 'report')
  const dialog = page.getByRole('dialog')
  const words = dialog.getByRole('textbox')
  await dialog.getByRole('button', { name: '涉及违法' }).click()
  await words.fill('It is copied')
  await dialog.getByRole('button', { name: '确定' }).click()
  await expect(page.getByText('举报失败：网络连接失败')).toBeVisible()
  await expect(words).toHaveValue('It is copied')
  await page.keyboard.press('Escape')
  await expect(dialog).toBeHidden()
  await choose('Damaged', 'report')
  await expect(words).toHaveValue('It is copied')
  await dialog.getByRole('button', { name: '确定' }).click()
  await expect(page.getByText('举报成功')).toBeVisible()
  await expect(dialog).toBeHidden()
  // The reason was not chosen again after the dialog was reopened, so this shows that it was kept
  // along with the words.
  expect(reports[1]).toMatchObject({ report_type: '涉及违法', description: 'It is copied' })
  await choose('Greeting', 'report')
  await expect(words).toHaveValue('')
})
