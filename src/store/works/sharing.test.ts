/*
 * Shares macros, configurations, pictures and light effects from the store, then reads them back
 * from the cloud to compare what others would receive. It also covers reporting a shared work and
 * taking one back. The cloud and the works store are started once and keep what earlier tests put
 * there, while the store, the login and the list of messages are renewed before each test. Works
 * are found by their place in the list, newest first, so the order of sharing matters.
 */
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest'
import { messageSubject } from '@/device/core/subjects'
import { getAllValuesFromDb } from '@/services/key-value-db'
import { decodeData, downloadSharedConfig_web } from '@/spare/works'
import type { AppStore } from '../app-store'
import { userLogin, userRegister } from '../cloud/account-client'
import { startCloud } from '../cloud/cloud.test-support'
import { cloudCompanyId } from '../cloud/servers'
import { clearLocalSession, currentSession } from '../cloud/session'
import { downloadImageBymd5, getUserBitImageList, type SharedImageRecord } from '../cloud/share-client'
import { storeKeyConfigs } from '../keys/key-config-cache'
import type { MacroRecord } from '../macros/macro-events'
import { stubStorage } from '../storage.test-support'
import { storeWithKeyboard } from '../store.test-support'
import type { StoredConfig } from './config-payload'
import { getIotDbConfigById, handleSaveConfig, savedConfigsFor } from './configurations'
import { decodeBuffer } from '../macros/macro-payload'
import { pack, unpackRecord } from '../packing'
import {
  askForReport,
  handleDeleteMyShareItem,
  handleShareConfig,
  handleShareLocalImageLikeItem,
  handleShareMacro,
  reportSharedWork,
} from './sharing'
import { getItem, isWork, saveItemToDb } from '../works-store'
import { startWorksStore } from './works.test-support'

let cloud: Awaited<ReturnType<typeof startCloud>>
let manager: Awaited<ReturnType<typeof startWorksStore>>
let store: AppStore
let messages: unknown[] = []
// The callback reads the variable at each message, so the array assigned in beforeEach is the one
// that fills.
messageSubject.subscribe(({ message }) => messages.push(message))

beforeAll(async () => {
  stubStorage()
  cloud = await startCloud()
  manager = await startWorksStore()
  await userRegister(cloudCompanyId, 'ann', 'male', 'ann@example.org', 'secret')
})
beforeEach(async () => {
  ;({ store } = storeWithKeyboard())
  // Logged in each time, because some tests clear the session and leave it so.
  await userLogin(cloudCompanyId, 'ann@example.org', 'secret')
  messages = []
})
afterAll(() => {
  manager.end()
  cloud.close()
})

/**
 * The newest 20 works of the user, latest first. An error reply reads as an empty list, so a test
 * that takes the first entry apart then throws instead of passing.
 */
async function shared(): Promise<SharedImageRecord[]> {
  const query = { company: cloudCompanyId, page: 1, per_page: 20, order_by_date: true }
  const reply = await getUserBitImageList(query)
  return reply.errCode === 0 ? reply.data.data : []
}

/**
 * Holds a key, a delay, a mouse button and a position with a negative coordinate, so that the
 * round trip below covers each of these forms.
 */
const macro: MacroRecord = {
  id: 'm',
  name: 'Greeting',
  delay: 1,
  loopTime: 2,
  type: '按下播放',
  event: [
    { type: 'keyboard', keyCode: 'KeyA', isDown: true },
    { type: 'delay', delay: 20 },
    { type: 'mouse', keyCode: 'mouse_back', isDown: false },
    { type: 'position', x: -1, y: 2 },
  ],
}

it('a macro comes back from the community as it was, and is shared once', async () => {
  // The entries of the array are awaited in turn, so the second call begins when the first work is
  // already shared.
  const outcomes = [await handleShareMacro(store, macro, 'Hello'), await handleShareMacro(store, macro, 'Hello')]
  const [{ bit_image: item }] = await shared()
  expect(item).toMatchObject({ title: 'Greeting', description: 'Hello', width: 3096, height: 0 })
  // The downloaded bytes are decoded and compared whole, id, loop count and way to play included.
  expect(decodeBuffer((await downloadImageBymd5(item.md5))!.data)).toEqual(macro)
  expect([messages, outcomes]).toEqual([
    ['分享成功', '宏已被分享过'],
    [true, false],
  ])
})

it('a work whose sharing nobody confirmed is not said to be kept back', async () => {
  cloud.settings.fault = 'drop'
  // Another name makes this a different macro from the one shared before, which would be refused
  // as known.
  await handleShareMacro(store, { ...macro, name: 'Lost' }, '')
  // Reset before the check, so that a failing expectation does not leave the fault on for the
  // tests that follow.
  cloud.settings.fault = undefined
  expect(messages).toEqual(['没有收到服务器的答复，作品可能已经分享。请查看“我的分享”'])
})

// Ends without a session; beforeEach logs in again for the next test.
it('nothing is shared without an account', async () => {
  clearLocalSession()
  await handleShareMacro(store, macro, '')
  expect(messages).toEqual(['请先登录'])
})

it('a shared configuration tells of its maker no more than the name', async () => {
  const configs = [{ type: 'forbidden' as const, original: 4, index: 0 }]
  storeKeyConfigs(store.getCurrentDevice().deviceType, { configs: [{ profile: 0, sonProfile: 0, configs }] })
  await handleSaveConfig(store, 'Saved', false)
  // With an empty id the configuration in use is shared under the given name. The next call passes
  // the id that saving left in the store, and shares the saved one.
  await handleShareConfig(store, 'In use', '', '')
  await handleShareConfig(store, 'Saved', '', store.localConfigId!)
  expect(messages).toEqual(['保存配置成功', '分享成功', '分享成功'])
  // The two newest entries are the two just shared. Each must carry its own title as name, and the
  // same key values.
  for (const { bit_image: item } of (await shared()).slice(0, 2)) {
    const config = await decodeData(item.md5)
    expect(config).toMatchObject({ name: item.title, value: configs, user: { id: currentSession().user!.id } })
    // Searched in the unpacked payload itself and not in what decodeData returns, so that a field
    // which decoding drops would still be noticed. Neither the mail address nor the session may be
    // in it.
    const text = JSON.stringify(unpackRecord((await downloadImageBymd5(item.md5))!.data))
    expect([text.includes('example.org'), text.includes('djsession')]).toEqual([false, false])
  }
})

it('a shared configuration names the keyboard that it was saved on, whichever is in view', async () => {
  const { deviceType } = store.getCurrentDevice()
  storeKeyConfigs(deviceType, { configs: [{ profile: 0, sonProfile: 0, configs: [] }] })
  await handleSaveConfig(store, 'Other', false)
  // A new object takes the place of the device type, so the one that the configuration was saved
  // with is left as it was. The shared payload must still say "small".
  store.getCurrentDevice().deviceType = { ...deviceType, name: 'other' }
  await handleShareConfig(store, 'Other', '', store.localConfigId!)
  const [{ bit_image: item }] = await shared()
  expect((await decodeData(item.md5))?.deviceType).toMatchObject({ name: 'small' })
})

it('a configuration that was taken over stands among the saved ones, and nothing else does', async () => {
  const device = store.getCurrentDevice()
  // Earlier tests have left saved configurations in the same works store, so the titles are
  // compared with those found now and not with a fixed list.
  const before = (await savedConfigsFor(device))!.map(({ title }) => title)
  expect(await downloadSharedConfig_web(store, { name: 'A', value: [] } as unknown as StoredConfig)).toBe(true)
  const saved = (await savedConfigsFor(device))!
  expect(saved.map(({ title }) => title)).toEqual([...before, 'A'])
  // The configuration came without a user. The one in the stored copy is whoever took it over.
  expect(await getIotDbConfigById(saved.at(-1)!.id)).toMatchObject({ user: { id: currentSession().user!.id } })
  // Checks the raw values of the table, where an entry that is no work would not show among the
  // titles above.
  expect((await getAllValuesFromDb('config_new'))!.every(isWork)).toBe(true)
})

it('a picture keeps its size, a light effect tells the model that it is for', async () => {
  const work = { title: '', describe: '', create_at: 0, company: '', width: 8, height: 4 }
  await saveItemToDb({ ...work, id: 'p', screen_type: 'PNG', data: pack('picture') }, 'screen')
  await saveItemToDb({ ...work, id: 'l', screen_type: 'keyboard_light_png', data: pack('light') }, 'light')
  // Only the first three bytes of a packed picture: the work is found, but its payload can't be
  // unpacked.
  await saveItemToDb({ ...work, id: 'cut', screen_type: 'GIF', data: pack('picture').subarray(0, 3) }, 'screen')
  for (const id of ['p', 'l', 'cut', 'none']) await handleShareLocalImageLikeItem(store, id)
  const sizes = (await shared()).slice(0, 2).map(({ bit_image: { width, height } }) => [width, height])
  // Both were saved as 8 by 4. The light effect, shared second and so listed first, goes out with
  // the numbers of the device; the picture keeps its own.
  expect(sizes).toEqual([
    [3096, 0],
    [8, 4],
  ])
  expect(messages).toEqual(['分享成功', '分享成功', '作品已损坏', '找不到对应的屏幕图片'])
})

it('a light effect is shared under another name, and keeps its own', async () => {
  const work = { title: 'Mine', describe: '', create_at: 0, company: '', width: 3096, height: 0 }
  await saveItemToDb({ ...work, id: 'own', screen_type: 'keyboard_light_png', data: pack('named') }, 'light')
  await handleShareLocalImageLikeItem(store, 'own', { name: 'Ours', description: 'Blue' })
  expect((await shared())[0].bit_image).toMatchObject({ title: 'Ours', description: 'Blue' })
  // The new name goes only to the shared work. The description, however, is written to the user's
  // own record too.
  expect(await getItem('own', 'light')).toMatchObject({ title: 'Mine', describe: 'Blue', data: pack('named') })
})

it('a report that the server does not take stays open, and says so once', async () => {
  // Nothing is shared here or in beforeAll: this takes the newest work of the tests above, and run
  // alone it would find none.
  const [image] = await shared()
  const { md5, id } = image.bit_image
  const page = store.state_communitySharingPage
  page.sharedDataList = [{ image, payloadStatus: 'pending' }]
  askForReport(store, 'none')
  askForReport(store, md5)
  cloud.settings.fault = 'drop'
  // The report is awaited before reportItemId is read, so the pair shows the state after the
  // answer. Failure keeps the id for another try, success clears it. The page holds the numeric
  // id, although askForReport is given the md5.
  expect([await reportSharedWork(store, '其他', 'Rude'), page.reportItemId]).toEqual([false, id])
  cloud.settings.fault = undefined
  expect([await reportSharedWork(store, '其他', 'Rude'), page.reportItemId]).toEqual([true, undefined])
  clearLocalSession()
  askForReport(store, md5)
  expect(page.reportItemId).toBeUndefined()
  // The failed report is a single message made of three parts, not three messages.
  expect(messages).toEqual(['没有找到图片', ['举报失败', '：', '网络连接失败'], '举报成功', '请先登录'])
})

it('taking back the last work of a page leads to the page before', async () => {
  const [image] = await shared()
  // One row on page 3 stands for the last work of a page, so that removing it leaves the page
  // empty.
  Object.assign(store.state_communitySharingPage, {
    sharedDataList: [{ image, payloadStatus: 'pending' }],
    currentPage: 3,
  })
  // An id that fits no work must fail and leave list and page alone. Otherwise the next call,
  // which finds its row by the real id, would not lead from 3 to 2.
  await handleDeleteMyShareItem(store, 'x')
  await handleDeleteMyShareItem(store, `${image.bit_image.id}`)
  expect(messages).toEqual(['删除失败', '删除成功'])
  expect(store.state_communitySharingPage).toMatchObject({ sharedDataList: [], currentPage: 2 })
  // The server is asked again, because the row could have gone from the page alone.
  expect((await shared()).some(({ bit_image }) => bit_image.id === image.bit_image.id)).toBe(false)
})
