import { expect } from '@playwright/test'
import { cloudPort } from '@/device/core/local-ports'
import { cloudServer } from '@/simulator/cloud-server'
import { noFlash } from '@/simulator/firmware'
import { type LocalServer, serve } from '@/simulator/local-server'
import { testOfPage } from './built-page'
import { findBrowser } from './find-browser.js'

const test = testOfPage('cloud').extend<object, { cloud: LocalServer }>({
  cloud: [
    async ({ address }, provide) => {
      const isOwnOrigin = (origin: string) => origin === address
      const server = await serve(
        0,
        cloudServer(() => {}, { storage: noFlash, isOwnOrigin, tell: () => {} }),
      )
      await provide(server)
      server.close()
    },
    { scope: 'worker' },
  ],
  launchOptions: [
    async ({ cloud }, provide) => {
      const rule = `MAP 127.0.0.1:${cloudPort} 127.0.0.1:${cloud.port}`
      await provide({ executablePath: findBrowser(), args: [`--host-resolver-rules=${rule}`] })
    },
    { scope: 'worker' },
  ],
})

test('a browser keeps the session that the account server gives it', async ({ page }) => {
  const shared = await page.evaluate(async () => {
    const { cloud } = window
    const company = cloud.cloudCompanyId
    await cloud.userRegister(company, 'ann', 'male', 'ann@example.org', 'secret')
    await cloud.userLogin(company, 'ann@example.org', 'secret')
    const data = new TextEncoder().encode('A work')
    await cloud.shareBitImage({ title: 'Work', description: '', width: 1, height: 0, screenType: 'macro', data })
    const list = await cloud.getUserBitImageList({ company, page: 1, per_page: 10, order_by_date: true })
    const item = list.errCode === 0 ? list.data.data[0].bit_image : undefined
    const payload = item && (await cloud.downloadImageBymd5(item.md5))
    return [item?.title, new TextDecoder().decode(payload?.data)]
  })
  expect(shared).toEqual(['Work', 'A work'])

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
