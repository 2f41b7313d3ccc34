/*
 * Downloads shared works through downloadSharedWork and compares the messages told and the records
 * kept. A test shares works, lists them as rows of the store, fetches their payloads and then
 * downloads by md5. The store is made anew and listed again before each test, while the cloud, its
 * account and the works store are set up once, so later tests meet what earlier ones left. That is
 * why titles must differ and the order of the tests matters.
 */
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest'
import { messageSubject } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import { userLogin, userRegister } from '../cloud/account-client'
import { startCloud } from '../cloud/cloud.test-support'
import { cloudCompanyId } from '../cloud/servers'
import { clearLocalSession, currentSession } from '../cloud/session'
import { getUserBitImageList, shareBitImage } from '../cloud/share-client'
import { fetchSharedPayloads, runWithConcurrency } from '../cloud/shared-payloads'
import type { MacroRecord } from '../macros/macro-events'
import { changeMacros, macrosOf } from '../macros/macro-list'
import { stubStorage } from '../storage.test-support'
import { storeWithKeyboard } from '../store.test-support'
import { getIotDbConfigById, savedConfigsFor } from './configurations'
import { deleteMacroWork } from '../macros/macro-works'
import { pack } from '../packing'
import { downloadSharedWork } from './shared-downloads'
import { getItem } from '../works-store'
import { startWorksStore } from './works.test-support'

let cloud: Awaited<ReturnType<typeof startCloud>>
let manager: Awaited<ReturnType<typeof startWorksStore>>
let store: AppStore
let storage: ReturnType<typeof stubStorage>
let messages: unknown[] = []
// Subscribed once for all tests. The callback looks the variable up at each message, so it fills
// whichever array beforeEach assigned last.
messageSubject.subscribe(({ message }) => messages.push(message))

/**
 * Lists the newest 20 works of the user who is logged in, as rows without payloads. A reply with
 * an error code gives an empty list, on which md5Of throws. By the last test ann has shared 18
 * works, and that test still needs Blue, the oldest: with three more it would fall off the page.
 */
async function listShared(): Promise<void> {
  const reply = await getUserBitImageList({ company: cloudCompanyId, page: 1, per_page: 20, order_by_date: true })
  const images = reply.errCode === 0 ? reply.data.data : []
  store.state_communitySharingPage.sharedDataList = images.map(image => ({ image, payloadStatus: 'pending' }))
}

/**
 * Read afresh at each call, because beforeEach replaces the store and a counted download replaces
 * the array.
 */
const rows = () => store.state_communitySharingPage.sharedDataList
const statuses = () => rows().map(({ payloadStatus }) => payloadStatus)

beforeAll(async () => {
  storage = stubStorage()
  cloud = await startCloud()
  manager = await startWorksStore()
  await userRegister(cloudCompanyId, 'ann', 'male', 'ann@example.org', 'secret')
  await userLogin(cloudCompanyId, 'ann@example.org', 'secret')
  // Shared one after another, so the list, newest first, reads Odd, Cat, Blue. The type of Odd
  // begins with no name that kindOf knows: it can be listed and fetched, but not kept.
  for (const [title, screenType] of [
    ['Blue', 'keyboard_light_png'],
    ['Cat', 'PNG'],
    ['Odd', 'keyboard_png'],
  ]) {
    await shareBitImage({ title, description: '', width: 3096, height: 0, screenType, data: pack(title) })
  }
})
beforeEach(async () => {
  ;({ store } = storeWithKeyboard())
  await listShared()
  // Emptied last, so that nothing told while the list was set up counts for the test.
  messages = []
})
afterAll(() => {
  manager.end()
  cloud.close()
})

const md5Of = (title: string) => rows().find(({ image }) => image.bit_image.title === title)!.image.bit_image.md5

it('a shared work whose payload is missing fails alone', async () => {
  const [lost] = rows()
  // No shared work has this md5, so the download fails for the first row, Odd. The two others must
  // still become ready.
  lost.image = { ...lost.image, bit_image: { ...lost.image.bit_image, md5: 'none' } }
  await fetchSharedPayloads(store, new AbortController().signal)
  expect(statuses()).toEqual(['error', 'ready', 'ready'])
})

it('payloads for a list that has been left are not shown', async () => {
  const watching = new AbortController()
  const pass = fetchSharedPayloads(store, watching.signal)
  // Aborted before any payload can have arrived. The pass must still end, and leave the rows
  // pending rather than marked as failed.
  watching.abort()
  await pass
  expect(statuses()).toEqual(['pending', 'pending', 'pending'])
})

it('no more than three run at once, each once and in order', async () => {
  const begun: number[] = []
  let [running, most] = [0, 0]
  await runWithConcurrency([1, 2, 3, 4, 5, 6, 7], 3, async item => {
    begun.push(item)
    most = Math.max(most, ++running)
    // The wait keeps an item running while others begin. Without it each call would finish before
    // the next one started, and the peak would be 1 whatever the limit.
    await new Promise(done => setTimeout(done))
    running--
  })
  // A peak of exactly 3 shows both that the limit holds and that it is used.
  expect([begun, most]).toEqual([[1, 2, 3, 4, 5, 6, 7], 3])
})

it('a shared work is downloaded and counted once', async () => {
  // The payload has not been fetched yet, so this call only tells the user to wait, and counts
  // nothing.
  await downloadSharedWork(store, md5Of('Blue'))
  await fetchSharedPayloads(store, new AbortController().signal)
  for (const title of ['Blue', 'Blue', 'Cat', 'Odd']) await downloadSharedWork(store, md5Of(title))
  await downloadSharedWork(store, 'none')
  const downloaded = '下载成功，请返回我的作品查看'
  // In order: Blue while pending, Blue, Blue again, Cat, Odd with its unknown kind, and an md5
  // that is in no row.
  expect(messages).toEqual(['请稍候', downloaded, '灯效已存在', downloaded, '下载失败', '没有找到图片'])
  expect(await getItem(md5Of('Blue'), 'light')).toMatchObject({ title: 'Blue', data: pack('Blue') })
  const counts = () => rows().map(({ image }) => image.bit_image.download_times)
  expect(counts()).toEqual([0, 1, 1])
  // Until here the counts were raised in the rows by the download itself. Listed anew they come
  // from the server, and must agree: Odd 0, Cat 1, Blue 1.
  await listShared()
  expect(counts()).toEqual([0, 1, 1])
})

/** Shares these, and fetches them as the community's list does. */
async function shareAll(works: [title: string, screenType: string, work: unknown][]): Promise<void> {
  for (const [title, screenType, work] of works) {
    // Bytes are sent as they are, which lets a test share a payload that was never packed.
    // Anything else is packed as JSON.
    const data = work instanceof Uint8Array ? Uint8Array.from(work) : pack(JSON.stringify(work))
    await shareBitImage({ title, description: '', width: 3096, height: 0, screenType, data })
  }
  await listShared()
  await fetchSharedPayloads(store, new AbortController().signal)
}

it('a configuration and a macro are downloaded once, to where they are used', async () => {
  const device = store.getCurrentDevice()
  // This is the form with localId and value. It names no delay, loop count or way to play, so the
  // expected record below can borrow those of the user's own macro.
  const macro = { localId: 'own', name: 'Tap', value: { macro: [{ type: 'delay', value: 5 }] } }
  // The user has a macro with the id that the shared one brings.
  const own: MacroRecord = { id: 'own', name: 'Own', delay: 1, loopTime: 1, type: '循环次数', event: [] }
  changeMacros(store, () => [own])
  // The type of Keys has GIF after its colon. It must still pass for a configuration, as kindOf
  // compares only the beginning.
  await shareAll([
    ['Keys', 'config:GIFT', { name: 'Keys', value: [] }],
    ['Tap', 'macro', macro],
  ])
  for (const title of ['Keys', 'Keys', 'Tap', 'Tap']) await downloadSharedWork(store, md5Of(title))
  expect(messages).toEqual(['下载成功', '内容已存在', '下载成功，请返回宏编辑页查看', '内容已存在'])
  const [config] = (await savedConfigsFor(device))!
  expect([config.title, await getIotDbConfigById(config.id)]).toEqual(['Keys', { name: 'Keys', value: [] }])
  const id = md5Of('Tap')
  // The shared macro is listed under its md5, so the user's macro with the id "own" is neither
  // replaced nor doubled.
  expect(macrosOf(store)).toEqual([own, { ...own, id, name: 'Tap', event: [{ type: 'delay', delay: 5 }] }])
  expect(await deleteMacroWork(id)).toBe(true)
  expect(await getItem(id, 'macro')).toBeUndefined()
})

it('only a configuration that the user has shared passes for an own one, whatever it says of its maker', async () => {
  const { user } = currentSession()
  await shareAll([['Own', 'config', { localId: 'own', value: [], user }]])
  // Kept while ann is logged in, with payloads fetched: shareAll for bob replaces the list with
  // his works alone.
  const listed = rows()
  await userRegister(cloudCompanyId, 'bob', 'male', 'bob@example.org', 'secret')
  await userLogin(cloudCompanyId, 'bob@example.org', 'secret')
  await shareAll([['False', 'config', { localId: 'false', value: [], user }]])
  rows().push(...listed)
  await userLogin(cloudCompanyId, 'ann@example.org', 'secret')
  const isOwn = async (title: string) => {
    await downloadSharedWork(store, md5Of(title))
    // A configuration recognised as the user's own is saved with its md5 as localId; another keeps
    // the localId it came with.
    return (await getIotDbConfigById(md5Of(title)))?.localId === md5Of(title)
  }
  // Both payloads carry ann's user id, which is the one logged in. Only the list of her shared
  // works on the server tells them apart.
  expect([await isOwn('Own'), await isOwn('False')]).toEqual([true, false])
})

it('an animation is told by its kind, however that is written', async () => {
  // The type begins with gif, so the word config after the colon does not count. The payload is no
  // real animation: for this kind it only has to inflate.
  await shareAll([['Moving', 'gif:config', { frames: 'many' }]])
  await downloadSharedWork(store, md5Of('Moving'))
  expect(messages).toEqual(['下载成功，请返回我的作品查看'])
})

it('a macro of somebody else has a name, and releases what it presses', async () => {
  const press = { type: 'keyboard', action: 'down', value: 4 }
  await shareAll([['Hold', 'macro', { localId: 'hold', name: ' ', value: { macro: [press] } }]])
  await downloadSharedWork(store, md5Of('Hold'))
  const { name, event } = macrosOf(store).find(({ id }) => id === md5Of('Hold'))!
  const keyCode = 'KeyA'
  // The blank name gives way to the title. The press that is never released gets a release at the
  // end, followed by a delay of 1.
  expect([name, ...event]).toEqual([
    'Hold',
    { type: 'keyboard', keyCode, isDown: true },
    { type: 'keyboard', keyCode, isDown: false },
    { type: 'delay', delay: 1 },
  ])
})

// All but one of these are refused while the payload is read. Late is sound and is refused only by
// the full storage. The type "constructor" is a name that plain objects inherit, so a careless
// lookup would find it.
it('nothing is kept of a work that is damaged, or has no room', async () => {
  await shareAll([
    ['No keys', 'config', { name: 'Keys', value: [{ type: 'combo' }] }],
    ['No macro', 'macro', { localId: 'a', value: { macro: [{ type: 'jump' }] } }],
    ['Endless', 'macro', { localId: 'c', value: { macro: Array(5000).fill({ type: 'delay', value: 1 }) } }],
    ['x'.repeat(40), 'macro', { localId: 'd', name: 'x'.repeat(40_000), value: { macro: [] } }],
    ['Backwards', 'macro', { localId: 'f', value: { macro: [], repeatCount: -1 } }],
    ['Two names', 'macro', { localId: 'g', name: ['a', 'b'], value: { macro: [] } }],
    ['No way to play', 'macro', { id: 'e', name: 'e', loopTime: 1, type: 'constructor', event: [] }],
    ['Late', 'macro', { localId: 'b', value: { macro: [] } }],
    ['No picture', 'PNG', new TextEncoder().encode('<html>')],
  ])
  const odd = ['Backwards', 'Two names', 'No way to play']
  const titles = ['No keys', 'No macro', 'Endless', 'x'.repeat(40), ...odd, 'Late', 'No picture']
  for (const title of titles) {
    // True for Late alone. Its record is saved first, then finds no room in the macro list, and
    // has to be deleted again.
    storage.full = title === 'Late'
    await downloadSharedWork(store, md5Of(title))
  }
  storage.full = false
  expect(messages).toEqual(titles.map(() => '下载失败'))
  const tables = ['config', 'macro', 'screen'] as const
  // Each of the nine titles is looked up in all three tables, so a work saved under the wrong kind
  // would show as well.
  const kept = titles.flatMap(title => tables.map(table => getItem(md5Of(title), table)))
  expect((await Promise.all(kept)).filter(Boolean)).toEqual([])
})

it('works that cannot be read are not taken for none', async () => {
  await fetchSharedPayloads(store, new AbortController().signal)
  manager.end()
  // Cat was saved by an earlier test. With the works store ended its list can't be read, so the
  // answer is a failure, neither "already there" nor a new download.
  await downloadSharedWork(store, md5Of('Cat'))
  await manager.start()
  expect(messages).toEqual(['下载失败'])
})

it('without an account there are only configurations', async () => {
  await shareAll([['Free', 'config_mouse:GIFT', { name: 'Free', value: [] }]])
  // The login is made only in beforeAll, so a test placed after this one would run without an
  // account. Sharing and listing come first because they need it.
  clearLocalSession()
  for (const title of ['Blue', 'Free']) await downloadSharedWork(store, md5Of(title))
  expect(messages).toEqual(['请登陆后再尝试', '下载成功'])
})
