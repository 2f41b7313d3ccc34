/*
 * Opens saved works and works from the community in the light editor and on the drawing board,
 * sends light effects to a keyboard, and checks which saved work an editor takes its drawing for.
 * The works are put once into a database that lasts for the whole run, so a rename or a save in
 * one test is still there in the next. The store and the collected messages are new for each test.
 * Messages come through one subscription, and most checks compare them in order, together with the
 * frames, the page in view or the state of the device.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { type LightFrame, 灯光设置 } from '@/device/core/device-state-model'
import { messageSubject } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import type { SharedImageRecord } from '../cloud/share-client'
import { openFrames, undo } from '../lights/light-editor'
import { HomePage, type SharedRow } from '../page-states'
import { file2Canvas, getGif } from '../screen/board-files'
import { drawingBoardOf } from '../screen/drawing-board'
import { storeWithKeyboard } from '../store.test-support'
import { handleSaveLightEffect } from './light-saving'
import { handleEditLightWork, handleWriteLightEffect } from './light-works'
import { pack } from '../packing'
import { renameWork } from './renaming'
import { handleEditScreenWork, saveScreenWork } from './screen-works'
import { listItems, saveItemToDb } from '../works-store'
import { startWorksStore } from './works.test-support'

vi.mock('../screen/board-files')
vi.mock('./light-pictures', () => ({ framesToImageBuffer: async () => new Uint8Array(1) }))
vi.mock('@/device/codec/picture-canvas', () => ({ pictureOf: () => '' }))

let manager: Awaited<ReturnType<typeof startWorksStore>>
let store: AppStore
let messages: unknown[] = []
// The callback looks up the variable at each message, so it fills the new array after a test or
// beforeEach has put one in place.
messageSubject.subscribe(({ message }) => messages.push(message))

/**
 * Each character is one byte in UTF-8, so the text of the file that is made from it can be
 * compared with this string again.
 */
const smallGif = 'GIF89a\x02\0\x01\0\0\0\0,\0\0\0\0\x02\0\x01\0\0'

const frames: LightFrame[] = [{ allKey: [{ key: 'KeyA', rgb: 0xff0000 }], delay: 50 }]
/**
 * A light effect is the JSON of its frames, a marker and a picture, packed together. Without
 * arguments it is one that can be played; the tests spoil one part at a time.
 */
const effect = (text = JSON.stringify(frames), picture = 'aGk=') => pack(`${text}|||IMG_DATA_START|||${picture}`)

/**
 * A row without data counts as still loading. Only the fields that the tests rely on are filled
 * in, hence the cast.
 */
const sharedRow = (md5: string, screen_type: string, data?: Uint8Array): SharedRow => ({
  image: { bit_image: { md5, screen_type, title: md5 } } as SharedImageRecord,
  payloadStatus: data ? 'ready' : 'pending',
  data,
})

beforeAll(async () => {
  manager = await startWorksStore()
  const work = { title: 'Saved', describe: '', create_at: 0, company: '', width: 0, height: 0 }
  await saveItemToDb({ ...work, id: 'l', screen_type: 'keyboard_light_png', data: effect() }, 'light')
  const picture = { ...work, screen_type: 'GIF', data: pack(smallGif) }
  await saveItemToDb({ ...picture, id: 's', width: 96, height: 64 }, 'screen')
  // The keyboard that beforeEach makes has a screen of 96 by 64, so this work does not fit it,
  // while the one before does.
  await saveItemToDb({ ...picture, id: 'larger', width: 220, height: 128 }, 'screen')
})
beforeEach(() => {
  ;({ store } = storeWithKeyboard({ screen: { size: { w: 96, h: 64 }, mode: '16' } as never }))
  messages = []
})
afterAll(() => manager.end())

const modes = ['LightUserPicture', 'LightUserColor']

/**
 * Both modes are needed for both ways to write: with LightUserPicture alone, a dynamic effect is
 * refused in the first test.
 */
function storeWithLights(types = modes) {
  const made = storeWithKeyboard()
  const lightLayout = { isRgb: true, types: types.map(type => ({ type, options: ['1', '2', '3'] })) }
  made.device.light = new 灯光设置(lightLayout)
  return made
}

it('a light effect is written whole or not at all', () => {
  const { store, device } = storeWithLights()
  // Six attempts follow, and each has to fail as a whole: no picture marker, a negative colour, no
  // frames, 2000 keys in one frame, data cut after ten bytes, and a dynamic effect on a keyboard
  // without the mode for it.
  handleWriteLightEffect(store, 'static', pack('|||AI_GENERATED|||' + JSON.stringify(frames)))
  handleWriteLightEffect(store, 'static', effect('[{"allKey":[{"key":"KeyA","rgb":-1}],"delay":1}]'))
  handleWriteLightEffect(store, 'static', effect('[]'))
  const keys = Array(2000).fill({ key: 'KeyA', rgb: 1 })
  handleWriteLightEffect(store, 'static', effect(JSON.stringify([{ allKey: keys, delay: 1 }])))
  handleWriteLightEffect(store, 'static', effect().subarray(0, 10))
  const silent = storeWithLights(['LightUserPicture'])
  handleWriteLightEffect(silent.store, 'dynamic', effect())
  const untouched = [store, silent.store].flatMap(({ state_lightCustomizationPage: { totalFrames } }) => totalFrames)
  expect([messages, untouched, device.灯效编辑.写入自定义层]).toEqual([Array(6).fill('写入失败'), [], 'none_调用结束'])

  // The seventh message is popped off, so the check looks at the newest one and not at the six
  // failures before it.
  device.其他设置.省电模式是否开启 = true
  handleWriteLightEffect(store, 'static', effect())
  expect([messages.pop(), device.light.lightType]).toEqual(['省电模式下无法设置灯效', 'LightOff'])
  device.其他设置.省电模式是否开启 = false

  // Frames that nobody has saved must survive a write: undo has to bring back this very array,
  // which is why toBe is used below.
  const unsaved = [{ allKey: [], delay: 7 }]
  store.state_lightCustomizationPage.totalFrames = unsaved
  handleWriteLightEffect(store, 'static', effect())
  expect(device.灯效编辑.灯效rgb_frames[0].allKey).toContainEqual({ key: 'KeyA', rgb: 0xff0000 })
  undo(store)
  expect(store.state_lightCustomizationPage.totalFrames).toBe(unsaved)
  // The end of the first one would take the second off the record.
  handleWriteLightEffect(store, 'dynamic', effect())
  expect([messages.pop(), device.灯效编辑.写入动态灯效]).toEqual(['请稍候', 'none_调用结束'])
  // The static write is ended by hand here. The dynamic effect that was refused a moment ago is
  // taken now, with the same data.
  device.灯效编辑.写入自定义层 = 'none_调用结束'
  handleWriteLightEffect(store, 'dynamic', effect())
  expect(device.灯效编辑).toMatchObject({ 灯效rgb_frames: frames, 写入动态灯效: 'start_开始调用' })
})

it('a light effect of a program that leaves out black and times is taken, too', () => {
  const { store, device } = storeWithLights()
  handleWriteLightEffect(store, 'dynamic', effect('[{"allKey":[{"key":"KeyA"},{"key":"KeyW","rgb":255}]}]'))
  // A key without a colour becomes black, 0, and a frame without a time lasts 100.
  const allKey = [
    { key: 'KeyA', rgb: 0 },
    { key: 'KeyW', rgb: 255 },
  ]
  expect(device.灯效编辑.灯效rgb_frames).toEqual([{ allKey, delay: 100 }])
})

it('a light effect opens in the editor, from the works and from the community', async () => {
  // The page in view decides where the id is looked up: among the saved works, or by md5 in the
  // community's list. Both ways must end on the light page, on its subpage 1.
  for (const [page, id] of [
    [HomePage.灯光设置页, 'l'],
    [HomePage.社区分享页, 'shared'],
  ] as const) {
    const { store } = storeWithLights()
    store.currentHomePageIndex = page
    store.state_communitySharingPage.sharedDataList = [sharedRow('shared', 'keyboard_light_gif', effect())]
    await handleEditLightWork(store, id)
    expect(store.state_lightCustomizationPage).toMatchObject({ totalFrames: frames })
    expect(store.keyboardState.keys.KeyA.keyColor).toBe(0xff0000)
    expect([store.currentHomePageIndex, store.current灯光设置页SubpageIndex]).toEqual([HomePage.灯光设置页, 1])
  }
  const busy = storeWithLights().store
  busy.currentHomePageIndex = HomePage.灯光设置页
  // Not awaited on purpose: the user goes to another page while the work is still being fetched.
  // The opening must then neither pull them back nor put frames into the editor.
  const opening = handleEditLightWork(busy, 'l')
  busy.currentHomePageIndex = HomePage.宏编辑页
  await opening
  expect([busy.currentHomePageIndex, busy.state_lightCustomizationPage.totalFrames]).toEqual([HomePage.宏编辑页, []])

  // This is the store of beforeEach again; the one in the loop was local to it. A row that is
  // still loading asks for patience, an unknown id fails.
  store.currentHomePageIndex = HomePage.社区分享页
  store.state_communitySharingPage.sharedDataList = [sharedRow('later', 'keyboard_light_gif')]
  await handleEditLightWork(store, 'later')
  await handleEditLightWork(store, 'none')
  expect(messages.slice(2)).toEqual(['请稍候', '加载失败'])

  // More frames than a keyboard plays, which somebody has shared, would freeze the page.
  const drawing = store.state_lightCustomizationPage.totalFrames
  // 256 frames are refused both by the editor and by the write. The drawing must stay the same
  // array, so nothing may be replaced before the frames are counted.
  const endless = effect(JSON.stringify(Array(256).fill(frames[0])))
  store.state_communitySharingPage.sharedDataList = [sharedRow('endless', 'keyboard_light_gif', endless)]
  await handleEditLightWork(store, 'endless')
  handleWriteLightEffect(storeWithLights().store, 'dynamic', endless)
  expect(messages.slice(4)).toEqual(Array(2).fill('帧数超过最大帧数,最多只能添加{count}帧'))
  expect(store.state_lightCustomizationPage.totalFrames).toBe(drawing)
})

it('a picture opens on the drawing board, and remembers whose it is', async () => {
  const files: File[] = []
  vi.mocked(file2Canvas).mockImplementation(async (board, file, work) => {
    files.push(file)
    board.replace(board.frames, { work })
  })
  store.currentHomePageIndex = HomePage.屏幕设置页
  await handleEditScreenWork(store, 's')
  // This work measures 96 by 64 like the screen, so it may be replaced when it is saved.
  expect([drawingBoardOf(store).work, store.isLoading]).toEqual([{ id: 's', title: 'Saved', isReplaced: true }, false])
  // Saved for this screen, one for another would be gone.
  await handleEditScreenWork(store, 'larger')
  expect(drawingBoardOf(store).work.isReplaced).toBe(false)

  store.currentHomePageIndex = HomePage.社区分享页
  store.state_communitySharingPage.sharedDataList = [
    sharedRow('shared', 'PNG:Lumis', pack(smallGif)),
    sharedRow('x', 'PNG'),
  ]
  await handleEditScreenWork(store, 'shared')
  expect([drawingBoardOf(store).work.id, store.currentHomePageIndex]).toEqual([undefined, HomePage.屏幕设置页])
  // The type of the file follows the screen_type of the work, not its bytes: the shared one holds
  // the same GIF data and still becomes image/png.
  expect(files.map(({ name, type }) => [name, type])).toEqual([
    ['Saved', 'image/gif'],
    ['Saved', 'image/gif'],
    ['shared', 'image/png'],
  ])
  expect(await files[0].text()).toBe(smallGif)

  // The opening before has moved on to the screen page, so the community page is chosen again.
  // Neither a row without data nor a picture that cannot be read may leave it.
  store.currentHomePageIndex = HomePage.社区分享页
  await handleEditScreenWork(store, 'x')
  vi.mocked(file2Canvas).mockRejectedValue(new Error('This is no picture'))
  await handleEditScreenWork(store, 'shared')
  expect(messages).toEqual([...Array(3).fill('请在画布编辑后保存'), '加载失败', '加载失败'])
  expect(store.currentHomePageIndex).toBe(HomePage.社区分享页)
})

it('an editor offers the name that its own work has by now, whatever others are called', async () => {
  vi.mocked(file2Canvas).mockImplementation(async (board, _, work) => board.replace(board.frames, { work }))
  vi.mocked(getGif).mockResolvedValue(new Uint8Array(1))
  const board = drawingBoardOf(store)
  // Both editors go through the same steps below. This table maps each step to the call that does
  // it there, and name reads the title that the editor would offer.
  const editors = {
    light: {
      open: () => handleEditLightWork(store, 'l'),
      save: () => handleSaveLightEffect(store, 'Saved', 'dynamic'),
      begin: () => openFrames(store, frames),
      goBack: () => undo(store),
      name: () => store.state_lightCustomizationPage.work.title,
    },
    screen: {
      open: () => handleEditScreenWork(store, 'larger'),
      save: () => saveScreenWork(board, 'Saved', 'gif'),
      begin: () => board.cleanAll(),
      goBack: () => board.undo(),
      name: () => board.work.title,
    },
  }
  for (const [table, id] of [
    ['light', 'l'],
    ['screen', 'larger'],
  ] as const) {
    const { open, save, begin, goBack, name } = editors[table]
    // Saving adds a row here, which is found as the one whose id was not in the table before.
    const before = (await listItems(table))!.map(work => work.id)
    store.currentHomePageIndex = table === 'light' ? HomePage.灯光设置页 : HomePage.屏幕设置页
    await open()
    await renameWork(store, { id }, 'First', table)
    expect(name()).toBe('First')
    await save()
    const saved = (await listItems(table))!.find(work => !before.includes(work.id))!
    // Since the save, the editor holds the new row. Renaming the one it was opened from must no
    // longer change the title on offer.
    await renameWork(store, { id }, 'Other', table)
    expect(name()).toBe('Saved')
    begin()
    expect(name()).toBeUndefined()
    // The saved work is renamed while another drawing is in view. Going back must show the new
    // title, so the undo history may not keep the old one.
    await renameWork(store, saved, 'Second', table)
    goBack()
    expect(name()).toBe('Second')
  }
})

it('a shared work that was edited is said to be shared again, and none of the others', async () => {
  vi.mocked(file2Canvas).mockImplementation(async (board, _, work) => board.replace(board.frames, { work }))
  vi.mocked(getGif).mockResolvedValue(new Uint8Array(1))
  const board = drawingBoardOf(store)
  const save = async () => {
    await handleSaveLightEffect(store, 'Mine', 'dynamic')
    await saveScreenWork(board, 'Mine', 'gif')
    // Empties the list while returning it, so each call yields only what its own two saves have
    // told.
    return messages.splice(0)
  }
  openFrames(store, frames)
  expect(await save()).toEqual(['保存动态灯效成功', '保存动画成功'])
  const { state_communitySharingPage: page } = store
  page.sharedDataList = [sharedRow('light', 'keyboard_light_gif', effect()), sharedRow('gif', 'GIF', pack(smallGif))]
  store.currentHomePageIndex = HomePage.社区分享页
  await handleEditLightWork(store, 'light')
  store.currentHomePageIndex = HomePage.社区分享页
  await handleEditScreenWork(store, 'gif')
  // Drops what the two openings have told, so that only the saves are compared.
  messages = []
  expect(await save()).toEqual(Array(2).fill('保存成功。社区中仍是旧版本，重新分享后才会更新'))
})
