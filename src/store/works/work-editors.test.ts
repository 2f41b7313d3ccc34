import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest'
import type { LightFrame } from '@/device/core/device-state-model'
import { messageSubject } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import type { SharedImageRecord } from '../cloud/share-client'
import { HomePage, type SharedRow } from '../page-states'
import { storeWithKeyboard } from '../test-store'
import { handleEditLightWork, handleWriteLightEffect, type LightEditor } from './light-works'
import { pack } from './packing'
import { handleEditScreenWork, type ScreenEditor } from './screen-works'
import { saveItemToDb } from './works-store'
import { startWorksStore } from './works.test-support'

let manager: Awaited<ReturnType<typeof startWorksStore>>
let store: AppStore
let messages: unknown[] = []
let calls: unknown[] = []
messageSubject.subscribe(({ message }) => messages.push(message))

const frames: LightFrame[] = [{ allKey: [{ key: 'KeyA', rgb: 0xff0000 }], delay: 50 }]
const effect = (text = JSON.stringify(frames), picture = 'aGk=') => pack(`${text}|||IMG_DATA_START|||${picture}`)

const sharedRow = (md5: string, screen_type: string, data?: Uint8Array): SharedRow => ({
  image: { bit_image: { md5, screen_type, title: md5 } } as SharedImageRecord,
  payloadStatus: data ? 'ready' : 'pending',
  data,
})

function lightEditor(): LightEditor {
  return {
    totalFrames: [],
    isEditing: false,
    addFrame: () => calls.push('add'),
    selectFrame: index => calls.push(index),
    writeSelectedCustomizationLayer: () => calls.push('layer'),
    writeDynamicLightEffects: () => calls.push('dynamic'),
  }
}

beforeAll(async () => {
  manager = await startWorksStore()
  const work = { title: 'Saved', describe: '', create_at: 0, company: '', width: 0, height: 0 }
  await saveItemToDb({ ...work, id: 'l', screen_type: 'keyboard_light_png', data: effect() }, 'light')
  await saveItemToDb({ ...work, id: 's', screen_type: 'GIF', data: pack('GIF89a') }, 'screen')
})
beforeEach(() => {
  ;({ store } = storeWithKeyboard({ screen: { size: { w: 96, h: 64 }, mode: '16' } as never }))
  messages = []
  calls = []
})
afterAll(() => manager.end())

/** Lets the waits of an action pass at once. */
async function settled(action: Promise<void>): Promise<void> {
  let isOver = false
  void action.then(() => (isOver = true))
  while (!isOver) await vi.advanceTimersByTimeAsync(100)
}

async function inNoTime(action: () => Promise<void>): Promise<void> {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  await settled(action())
  vi.useRealTimers()
}

it('a light effect is written whole or not at all', async () => {
  const editor = lightEditor()
  await handleWriteLightEffect(store, editor, 'static', pack('|||AI_GENERATED|||' + JSON.stringify(frames)))
  await handleWriteLightEffect(store, editor, 'static', effect('[{"allKey":[{"key":"KeyA","rgb":-1}],"delay":1}]'))
  await handleWriteLightEffect(store, editor, 'static', effect('[]'))
  await handleWriteLightEffect(store, editor, 'static', effect().subarray(0, 10))
  expect([messages, calls, editor.totalFrames]).toEqual([Array(4).fill('写入失败'), [], []])
  await handleWriteLightEffect(store, editor, 'static', effect())
  await handleWriteLightEffect(store, editor, 'dynamic', effect())
  expect([calls, editor.totalFrames, store.isLoading]).toEqual([['add', 0, 'layer', 0, 'dynamic'], frames, false])
})

it('a light effect opens in the editor, from the works and from the community', async () => {
  for (const [page, id] of [
    [HomePage.灯光设置页, 'l'],
    [HomePage.社区分享页, 'shared'],
  ] as const) {
    const editor = lightEditor()
    store.currentHomePageIndex = page
    store.state_communitySharingPage.sharedDataList = [sharedRow('shared', 'keyboard_light_gif', effect())]
    await inNoTime(() => handleEditLightWork(store, editor, id))
    expect(editor).toMatchObject({ totalFrames: frames, isEditing: true })
    expect([store.currentHomePageIndex, store.current灯光设置页SubpageIndex]).toEqual([HomePage.灯光设置页, 1])
  }
  store.currentHomePageIndex = HomePage.社区分享页
  store.state_communitySharingPage.sharedDataList = [sharedRow('later', 'keyboard_light_gif')]
  await handleEditLightWork(store, lightEditor(), 'later')
  await handleEditLightWork(store, lightEditor(), 'none')
  expect(messages.slice(2)).toEqual(['请稍候', '加载失败'])
})

it('a picture opens on the drawing board once that is there', async () => {
  const files: File[] = []
  const editor: ScreenEditor = {
    drawBoardSize: { kbW: 0, kbH: 0 },
    isCanvasLoaded: true,
    startEditing: () => calls.push('edit'),
    file2Canvas: async file => void files.push(file),
  }
  store.currentHomePageIndex = HomePage.屏幕设置页
  await handleEditScreenWork(store, editor, 's')
  store.currentHomePageIndex = HomePage.社区分享页
  store.state_communitySharingPage.sharedDataList = [
    sharedRow('shared', 'PNG:Lumis', pack('png')),
    sharedRow('x', 'PNG'),
  ]
  await handleEditScreenWork(store, editor, 'shared')
  expect(files.map(({ name, type }) => [name, type])).toEqual([
    ['Saved.GIF', 'image/gif'],
    ['shared.PNG', 'image/png'],
  ])
  expect([await files[0].text(), editor.drawBoardSize]).toEqual(['GIF89a', { kbW: 96, kbH: 64 }])

  store.currentHomePageIndex = HomePage.社区分享页
  await handleEditScreenWork(store, editor, 'x')
  await inNoTime(() => handleEditScreenWork(store, { ...editor, isCanvasLoaded: false }, 'shared'))
  expect(messages).toEqual(['请在画布编辑后保存', '请在画布编辑后保存', '加载失败', '加载失败'])
})
