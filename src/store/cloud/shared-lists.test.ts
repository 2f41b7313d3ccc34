/*
 * Runs loadSharedList and rateSharedItem against the server that startCloud sets up, and for odd
 * answers against a replaced fetch. One user shares all works before the first test, and the tests
 * read the same server, so a fault that one sets must be taken back before the next. The store is
 * new for each test, but within a test its page state carries over from one load to the next.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest'
import type { AppStore } from '../app-store'
import { 社区 } from '../page-states'
import { stubStorage } from '../storage.test-support'
import { storeWithKeyboard } from '../store.test-support'
import { rateSharedItem } from '../works/ratings'
import { userLogin, userRegister } from './account-client'
import { startCloud } from './cloud.test-support'
import { cloudCompanyId, screenTypeForShare } from './servers'
import { shareBitImage } from './share-client'
import { loadSharedList } from './shared-lists'

let cloud: Awaited<ReturnType<typeof startCloud>>
let store: AppStore
/**
 * Must be the model of the keyboard in the store, or the tab for lights would drop these works: it
 * compares their width with the device's id.
 */
const OWN_MODEL = 3096

async function share(title: string, kind: string, width = OWN_MODEL): Promise<void> {
  const screenType = screenTypeForShare(kind, '')
  // Title, kind and width together make each payload differ, and with it the md5 that names the
  // work.
  const data = new TextEncoder().encode(title + kind + width)
  const reply = await shareBitImage({ title, description: '', width, height: 0, screenType, data })
  expect(reply.errCode).toBe(0)
}

// The order matters: signing in needs the storage to save the session and an account to sign in
// to, and sharing is refused without a session.
beforeAll(async () => {
  stubStorage()
  cloud = await startCloud()
  await userRegister(cloudCompanyId, 'ann', 'male', 'ann@example.org', 'secret')
  await userLogin(cloudCompanyId, 'ann@example.org', 'secret')
  // One more than the six rows of a page, so that the oldest, "light 0", stands alone on page 2.
  for (let i = 0; i < 7; i++) await share(`light ${i}`, 'keyboard_light_png')
  await share('light of another', 'keyboard_light_png', 5)
  await share('moving', 'keyboard_light_gif')
  for (const kind of ['PNG', 'GIF', 'config', 'config_mouse', 'macro']) await share(kind, kind)
})
beforeEach(() => void ({ store } = storeWithKeyboard()))
afterAll(() => cloud.close())

async function load(tab: 社区, state: Partial<AppStore['state_communitySharingPage']> = {}) {
  Object.assign(store.state_communitySharingPage, state)
  const list = await loadSharedList(store, tab)
  return { ...list, items: list?.items.map(({ bit_image: { title } }) => title) }
}

it('each tab lists what the device in view can use', async () => {
  expect(await load(社区.灯效分享)).toMatchObject({ items: { length: 6 }, pageCount: 2 })
  expect(await load(社区.灯效分享, { currentPage: 2 })).toMatchObject({ items: ['light 0'] })
  expect(await load(社区.灯效分享, { currentPage: 1, isAnimated: true })).toMatchObject({ items: ['moving'] })
  // This tab asks for all kinds and then keeps PNG and GIF works, without the lights, whose kinds
  // end in the same letters.
  expect(await load(社区.动画分享)).toMatchObject({ items: ['GIF', 'PNG'] })
  expect(await load(社区.配置分享)).toMatchObject({ items: ['config'] })
  expect(await load(社区.宏分享)).toMatchObject({ items: ['macro'] })
  store.getCurrentDevice().deviceType.type = 'mouse'
  expect(await load(社区.配置分享)).toMatchObject({ items: ['config_mouse'] })
})

it('a search for lights knows the model, and shows its last page for one that it lacks', async () => {
  // Of the lights found, the one for model 5 is dropped, which leaves seven: two pages of six
  // rows. Page 5 becomes page 2, which holds the seventh. Without a hit there are 0 pages, but the
  // page is still 1.
  const found = await load(社区.灯效分享, { keyword: 'light', currentPage: 5 })
  expect(found).toEqual({ items: ['light 0'], pageCount: 2, page: 2 })
  expect(await load(社区.灯效分享, { keyword: 'none' })).toEqual({ items: [], pageCount: 0, page: 1 })
})

it('a list that the server does not tell is none', async () => {
  cloud.settings.fault = 'html'
  expect(await loadSharedList(store, 社区.宏分享)).toBeUndefined()
  cloud.settings.fault = undefined
})

it('a rating shows at once, changes the row as it is by then, and goes back if it is not taken', async () => {
  const { items } = (await loadSharedList(store, 社区.宏分享))!
  const page = store.state_communitySharingPage
  page.sharedDataList = items.map(image => ({ image, payloadStatus: 'pending' }))
  const { md5 } = items[0].bit_image
  const counts = () => page.sharedDataList.map(({ image }) => [image.like_count, image.dislike_count, image.my_score])

  // Neither is awaited, so the second starts from the row that the first has changed already: [0,
  // 1, -1] becomes [1, 0, 1].
  const both = [rateSharedItem(store, md5, -1), rateSharedItem(store, md5, 1)]
  expect(counts()).toEqual([[1, 0, 1]])
  // Replaces the row while both are on their way: their answers must not bring back the old one
  // with its "pending".
  page.sharedDataList = [{ ...page.sharedDataList[0], payloadStatus: 'error' }]
  await Promise.all(both)
  expect(page.sharedDataList[0].payloadStatus).toBe('error')
  expect(counts()).toEqual([[1, 0, 1]])
  await rateSharedItem(store, md5, -1)
  expect(counts()).toEqual([[0, 1, -1]])
  // The same score once more takes the rating back.
  await rateSharedItem(store, md5, -1)
  expect(counts()).toEqual([[0, 0, 0]])

  cloud.settings.fault = 'drop'
  const lost = rateSharedItem(store, md5, -1)
  expect(counts()).toEqual([[0, 1, -1]])
  await lost
  expect(counts()).toEqual([[0, 0, 0]])
  cloud.settings.fault = undefined

  // The filter changes between the question and its answer, so the rating has to look at the list
  // in view when the answer comes.
  const late = rateSharedItem(store, md5, 1)
  page.filter = 'myLike'
  const { reloads } = page
  await late
  expect(counts()).toEqual([[1, 0, 1]])
  // The server may have made this list before it knew of the like.
  expect(page.reloads).toBe(reloads + 1)
  // It is still there when the server doesn't take it back.
  cloud.settings.fault = 'drop'
  await rateSharedItem(store, md5, 1)
  expect([counts(), page.reloads]).toEqual([[[1, 0, 1]], reloads + 1])
  cloud.settings.fault = undefined
  // Now the server takes the like back, and the work leaves the list of liked ones.
  await rateSharedItem(store, md5, 1)
  expect(counts()).toEqual([])
})

it.each([
  ['myLike', 1],
  ['hot', 0],
] as const)('a work in the list %s whose score the server tells as 0 has the score %i', async (filter, score) => {
  const item = { md5: 'a', screen_type: screenTypeForShare('macro', '') }
  // The list of liked works is proof enough of a like, so the 0 becomes 1 there; elsewhere it
  // stays what the server told.
  const reply = Response.json({ code: 0, data: { data: [{ bit_image: item, my_score: 0 }] } })
  const answer = vi.spyOn(globalThis, 'fetch').mockResolvedValue(reply)
  store.state_communitySharingPage.filter = filter
  const list = await loadSharedList(store, 社区.宏分享)
  answer.mockRestore()
  expect(list!.items).toMatchObject([{ my_score: score }])
})

it('an entry that lacks something, or has it in another form, costs nothing but that', async () => {
  const item = { md5: 'a', screen_type: screenTypeForShare('macro', ''), title: { text: 'A' }, create_at: {} }
  // Just the first names a work by both md5 and kind, so the other three give no row. Its wrong
  // title and user name become empty, and a date without seconds becomes undefined.
  const data = [{ bit_image: item, user_name: 5 }, null, {}, { bit_image: { md5: 'b' } }]
  const answer = vi.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ code: 0, data: { data } }))
  const list = await loadSharedList(store, 社区.宏分享)
  answer.mockRestore()
  const shown = { title: '', description: '', download_times: 0, create_at: undefined }
  expect(list!.items).toEqual([{ like_count: 0, dislike_count: 0, user_name: '', bit_image: { ...item, ...shown } }])
})
