import { expect } from '@playwright/test'
import type { IncomingMessage, ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { cloudServer } from '@/simulator/cloud-server'
import { noFlash } from '@/simulator/firmware'
import { serve } from '@/simulator/local-server'
import { cloudAt } from '@/simulator/stand-ins'
import { testOfPage } from './built-page'
import { findBrowser } from './find-browser.js'

/** Leads to the payload of a work at once, or by way of a server that is not protected. */
function redirect(request: IncomingMessage, response: ServerResponse): boolean {
  const { port } = request.socket.address() as AddressInfo
  const [, next] = /to-(.*)$/.exec(request.url!) ?? []
  if (!next) return false
  const Location = `http://${next.startsWith('to-') ? unprotected : '127.0.0.1'}:${port}/download/bit_image_file/${next}`
  response.writeHead(302, { Location, 'Access-Control-Allow-Origin': '*' }).end()
  return true
}

const unprotected = 'unprotected.test'

const test = testOfPage('cloud').extend({
  standIns: [
    async ({}, provide) => {
      const answer = cloudServer(() => {}, { storage: noFlash, isOwnOrigin: () => true, tell: () => {} })
      const server = await serve(0, (...exchange) => redirect(...exchange) || answer(...exchange))
      await provide(cloudAt(server.port))
      server.close()
    },
    { scope: 'worker' },
  ],
  launchOptions: [
    async ({}, provide) => {
      await provide({ executablePath: findBrowser(), args: [`--host-resolver-rules=MAP ${unprotected} 127.0.0.1`] })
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
  const [user, changed, left] = await page.evaluate(async () => {
    const { cloud } = window
    const { user } = cloud.currentSession()
    const changed = await cloud.userChangePassword(cloud.cloudCompanyId, 'secret', 'second')
    await cloud.userLogout(cloud.cloudCompanyId)
    return [user?.name, changed.errCode, cloud.currentSession()]
  })
  expect([user, changed, left]).toEqual(['ann', 0, {}])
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
    return payloads.length === 1 ? route.fulfill({ status: 404 }) : route.continue()
  })
  const show = () => page.evaluate(() => window.cloud.showSharedLights())
  const locked = page.getByTitle('暂不可操作')
  const picture = page.getByRole('button', { name: 'Blue', exact: true })
  await show()
  // One was refused by the server, the other holds no picture.
  await expect(page.getByText('加载失败')).toHaveCount(2)
  await expect(locked).toHaveCount(1)

  await page.reload()
  await show()
  await expect(picture).toBeEnabled()
  await expect(locked).toHaveCount(0)
  await page.reload()
  await show()
  await expect(picture).toBeEnabled()
  expect(payloads).toHaveLength(3)
})
