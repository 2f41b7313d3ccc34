import type { DJ } from '@/device/core/device-state-model'
import { stateChanged, tell } from '@/device/core/subjects'
import { until } from '@/device/core/waiting'
import type { AppStore } from '../app-store'
import { HomePage } from '../page-states'
import { safeInflateRaw } from './packing'
import { getItem } from './works-store'

/** What the screen page offers to those who bring it a picture. */
export interface ScreenEditor {
  drawBoardSize: { kbW: number; kbH: number }
  /** The page is there, with its drawing board. */
  readonly isCanvasLoaded: boolean
  /** The board holds a saved picture from now on. */
  startEditing(): void
  file2Canvas(file: File): Promise<void>
}

interface Picture {
  title: string
  /** A kind, perhaps with ":" and a company after it. */
  screen_type: string
  data?: Uint8Array
}

/** A saved picture by its id, or one in the community's list by its md5. */
async function findPicture(store: AppStore, device: DJ, id: string): Promise<Picture | undefined> {
  const { currentHomePageIndex: page, state_communitySharingPage: community } = store
  // The screen page is the first one of a receiver.
  if (page === HomePage.屏幕设置页 || (page === 0 && device.deviceType.type === 'dongle')) return getItem(id, 'screen')
  if (page !== HomePage.社区分享页) return undefined
  const row = community.sharedDataList.find(({ image }) => image.bit_image.md5 === id)
  return row?.payloadStatus === 'ready' ? { ...row.image.bit_image, data: row.data } : undefined
}

function fileOf({ title, screen_type, data }: Picture): File | undefined {
  const [kind] = screen_type.split(':')
  const picture = data && safeInflateRaw(data)
  const type = /png/i.test(kind) ? 'image/png' : 'image/gif'
  return picture && new File([picture], `${title}.${kind}`, { type })
}

const PATIENCE = 10_000

/** Opens a picture or an animation on the drawing board of the screen page. */
export async function handleEditScreenWork(store: AppStore, editor: ScreenEditor, id: string): Promise<void> {
  const device = store.getCurrentDevice()
  const size = device?.deviceType.other?.screen?.size
  const picture = device && size && (await findPicture(store, device, id))
  const file = picture && fileOf(picture)
  if (!file) return tell('error', '加载失败')
  Object.assign(device.屏幕设置.屏幕尺寸, { w: size.w, h: size.h })
  Object.assign(editor.drawBoardSize, { kbW: size.w, kbH: size.h })
  store.currentHomePageIndex = device.deviceType.type === 'dongle' ? 0 : HomePage.屏幕设置页
  store.currentScreenSettingPageIndex = 0
  stateChanged()
  try {
    if (!(await until(() => editor.isCanvasLoaded, PATIENCE))) throw new Error('The drawing board did not appear')
    editor.startEditing()
    await editor.file2Canvas(file)
    tell('success', '请在画布编辑后保存')
  } catch (error) {
    console.error(error)
    tell('error', '加载失败')
  }
}
