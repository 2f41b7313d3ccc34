import type { LightFrame } from '@/device/core/device-state-model'
import { stateChanged, tell } from '@/device/core/subjects'
import { sleep } from '@/device/core/waiting'
import type { AppStore } from '../app-store'
import { HomePage } from '../page-states'
import { lightFramesIn } from './light-payload'
import { getItem } from './works-store'

/** What the editor of the light page offers to those who fill it. */
export interface LightEditor {
  totalFrames: LightFrame[]
  /** A saved effect is being edited. */
  isEditing: boolean
  addFrame(): void
  selectFrame(index: number): void
  writeSelectedCustomizationLayer(): void
  writeDynamicLightEffects(): void
}

/** Milliseconds that the light page takes to appear. */
const PAGE_TIME = 500

/** Puts a saved or shared light effect on the current device. */
export async function handleWriteLightEffect(
  store: AppStore,
  editor: LightEditor,
  kind: 'static' | 'dynamic',
  data: Uint8Array,
): Promise<void> {
  store.isLoading = true
  stateChanged()
  try {
    if (!store.getCurrentDevice()?.isOnline) throw new Error('There is no device')
    const frames = lightFramesIn(data)
    if (!editor.totalFrames.length) editor.addFrame()
    editor.totalFrames = frames
    editor.selectFrame(0)
    if (kind === 'static') {
      store.shouldUpdateKeyboardColors = true
      editor.writeSelectedCustomizationLayer()
    } else editor.writeDynamicLightEffects()
  } catch (error) {
    console.error(error)
    tell('error', '写入失败')
  } finally {
    store.isLoading = false
    stateChanged()
  }
}

type Found = Uint8Array | 'pending' | undefined

/** The payload of a saved effect by its id, or of one in the community's list by its md5. */
async function findEffect(store: AppStore, id: string): Promise<Found> {
  if (store.currentHomePageIndex === HomePage.灯光设置页) return (await getItem(id, 'light'))?.data
  if (store.currentHomePageIndex !== HomePage.社区分享页) return undefined
  const row = store.state_communitySharingPage.sharedDataList.find(({ image }) => image.bit_image.md5 === id)
  return row && (row.payloadStatus === 'ready' && row.data ? row.data : 'pending')
}

/** Opens a light effect in the editor of the light page. */
export async function handleEditLightWork(store: AppStore, editor: LightEditor, id: string): Promise<void> {
  const data = await findEffect(store, id)
  if (data === 'pending') return tell('info', '请稍候')
  try {
    if (!data) throw new Error('There is no such effect')
    editor.totalFrames = lightFramesIn(data)
  } catch (error) {
    console.error(error)
    return tell('error', '加载失败')
  }
  editor.isEditing = true
  store.current灯光设置页SubpageIndex = 1
  store.currentHomePageIndex = HomePage.灯光设置页
  stateChanged()
  await sleep(PAGE_TIME)
  editor.selectFrame(0)
  tell('success', '请在灯光编辑页编辑后保存')
}
