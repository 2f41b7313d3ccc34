import type { DJ, LightFrame } from '@/device/core/device-state-model'
import { stateChanged, tell } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import { idToWidthAndHeight, kindIn } from '../cloud/servers'
import { isRowReady, type ReadyRow, sharedRowOf } from '../cloud/shared-payloads'
import { keepFrames, openFrames } from '../lights/light-editor'
import { isMovingPictures } from '../lights/light-support'
import { obstacleTo, writeDynamicLightEffects, writeSelectedCustomizationLayer } from '../lights/light-writes'
import type { OpenWork } from '../open-work'
import { HomePage, 灯 } from '../page-states'
import { lightFramesIn } from './light-payload'
import { getItem, listItems, type WorksItem } from '../works-store'

/** The saved light effects for keyboards of this model, without their payloads; nothing when they can't be read. */
export async function savedLightsFor({ deviceType }: DJ): Promise<WorksItem[] | undefined> {
  const { width } = idToWidthAndHeight(deviceType.id)
  return (await listItems('light'))?.filter(work => `${work.width}` === `${width}`)
}

/** What a preview shows. */
export interface LightWork {
  frames: LightFrame[]
  screenType: string
}

/** Unpacks a light effect to be looked at. Nothing for one that is damaged, of which its user hears. */
export function lightWorkIn(screenType: string, data?: Uint8Array): LightWork | undefined {
  try {
    return { frames: lightFramesIn(data!), screenType }
  } catch (error) {
    console.error(error)
    tell('error', '预览失败')
    return undefined
  }
}

/** Unpacks a saved light effect to be looked at. */
export const openLightWork = async ({ id, screen_type }: WorksItem): Promise<LightWork | undefined> =>
  lightWorkIn(screen_type, (await getItem(id, 'light'))?.data)

/** Puts a saved or shared light effect on the current device, and into the editor. */
export function handleWriteLightEffect(store: AppStore, kind: 'static' | 'dynamic', data: Uint8Array): void {
  try {
    const frames = lightFramesIn(data)
    applyLightFrames(store, kind, frames)
    keepFrames(store, frames)
  } catch (error) {
    console.error(error)
    tell('error', '写入失败')
  }
}

/** Puts frames on the current device, and into the editor, where "undo" brings back what was there. */
export function applyLightFrames(store: AppStore, kind: 'static' | 'dynamic', frames: readonly LightFrame[]): void {
  const obstacle = obstacleTo(store, kind)
  if (obstacle) return tell('error', obstacle)
  if (isMovingPictures(store)) return tell('info', '请稍候')
  if (!openFrames(store, frames)) return
  if (kind === 'dynamic') return writeDynamicLightEffects(store)
  writeSelectedCustomizationLayer(store)
}

const kindOf = (screenType: string) => (kindIn(screenType).includes('gif') ? 'dynamic' : 'static')

export const writeSharedLightEffect = (store: AppStore, { image, data }: ReadyRow) =>
  handleWriteLightEffect(store, kindOf(image.bit_image.screen_type), data)

/** Puts a light effect from the list of saved ones on the current device, and into the editor. */
export async function writeLightWork(store: AppStore, { id, screen_type }: WorksItem): Promise<void> {
  const device = store.getCurrentDeviceIdAddr()
  const data = (await getItem(id, 'light'))?.data
  if (!data || store.getCurrentDeviceIdAddr() !== device) return tell('error', '写入失败')
  handleWriteLightEffect(store, kindOf(screen_type), data)
}

type Found = (OpenWork & Pick<WorksItem, 'data'>) | 'pending' | undefined

/** The payload of a saved effect by its id, or of one in the community's list by its md5. */
async function findEffect(store: AppStore, id: string): Promise<Found> {
  if (store.currentHomePageIndex === HomePage.灯光设置页) return getItem(id, 'light')
  if (store.currentHomePageIndex !== HomePage.社区分享页) return undefined
  const row = sharedRowOf(store, id)
  return row && (isRowReady(row) ? { title: row.image.bit_image.title, data: row.data, isShared: true } : 'pending')
}

/** Opens a light effect in the editor of the light page, unless it is too long. */
export function handleEditDynamicLightEffect(store: AppStore, data: Uint8Array, work?: OpenWork): boolean {
  const frames = lightFramesIn(data)
  if (!openFrames(store, frames, work)) return false
  keepFrames(store, frames)
  store.current灯光设置页SubpageIndex = 灯.灯光编辑
  store.currentHomePageIndex = HomePage.灯光设置页
  stateChanged()
  return true
}

/** Opens in the editor a light effect that the page in view lists. */
export async function handleEditLightWork(store: AppStore, id: string): Promise<void> {
  const { currentHomePageIndex: page } = store
  const device = store.getCurrentDevice()
  const found = await findEffect(store, id)
  // The local services may take seconds. Who has gone on meanwhile is not called back, nor another keyboard painted.
  if (store.currentHomePageIndex !== page || store.getCurrentDevice() !== device) return
  if (found === 'pending') return tell('info', '请稍候')
  try {
    if (!found?.data) throw new Error('There is no such effect')
    const { id, title, data, isShared } = found
    if (!handleEditDynamicLightEffect(store, data, { id, title, isShared })) return
  } catch (error) {
    console.error(error)
    return tell('error', '加载失败')
  }
  tell('success', '请在灯光编辑页编辑后保存')
}
