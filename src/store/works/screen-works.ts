import { setFields } from '@/common/set-fields'
import { isDrawable, isShowable } from '@/device/codec/picture-size'
import { pngMark } from '@/device/codec/screen-pictures'
import { isDesktopEdition } from '@/common/edition'
import { logged } from '@/common/logged'
import { stateChanged, tell } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import { cloudCompanyId, kindIn } from '../cloud/servers'
import { isRowReady, sharedRowOf } from '../cloud/shared-payloads'
import { tellSaved } from '../open-work'
import { HomePage } from '../page-states'
import { file2Canvas, getGif } from '../screen/board-files'
import { type DrawingBoard, drawingBoardOf } from '../screen/drawing-board'
import { dataUrlOf, fromBase64, pack, safeInflateRaw } from '../packing'
import { getItem, listItems, saveItemToDb, type WorksItem } from '../works-store'

/** The saved pictures and animations, without their payloads; nothing when they can't be read. */
export async function savedScreenWorks(): Promise<WorksItem[] | undefined> {
  const works = await listItems('screen')
  return isDesktopEdition ? works?.filter(({ company }) => company === cloudCompanyId) : works
}

const typeOf = (screenType: string) => (kindIn(screenType).includes('png') ? 'image/png' : 'image/gif')

/** The address of the picture in a packed work; nothing for one that is damaged, or too large to be drawn. */
export function screenPictureIn(data: Uint8Array, screenType: string): string | undefined {
  const file = safeInflateRaw(data)
  return file && isShowable(file) ? dataUrlOf(file, typeOf(screenType)) : undefined
}

interface Opened extends Pick<WorksItem, 'title' | 'screen_type' | 'data' | 'width' | 'height'> {
  /** Of one among the user's works. */
  id?: string
  isShared?: boolean
}

/** A saved picture by its id, or one in the community's list by its md5. */
async function findPicture(store: AppStore, id: string): Promise<Opened | undefined> {
  if (store.currentHomePageIndex !== HomePage.社区分享页) return getItem(id, 'screen')
  const row = sharedRowOf(store, id)
  return row && isRowReady(row) ? { ...row.image.bit_image, id: undefined, data: row.data, isShared: true } : undefined
}

async function open(board: DrawingBoard, opened: Opened): Promise<void> {
  const { id, title, screen_type, data, width, height, isShared } = opened
  const file = data && safeInflateRaw(data)
  if (!file || !isDrawable(file)) throw new Error('The work is damaged, or too large')
  const { kbW, kbH } = board.drawBoardSize
  // For another screen it becomes a work of its own: the first one would be lost.
  const isReplaced = width === kbW && height === kbH
  await file2Canvas(board, new File([file], title, { type: typeOf(screen_type) }), { id, title, isReplaced, isShared })
}

/** Opens a saved or shared picture or animation on the drawing board of the device in view. */
export async function handleEditScreenWork(store: AppStore, id: string): Promise<void> {
  const device = store.getCurrentDevice()
  const board = device.deviceType.other?.screen && drawingBoardOf(store)
  store.isLoading = true
  try {
    const picture = await findPicture(store, id)
    if (!board || !picture) throw new Error('There is nothing to open')
    await open(board, picture)
    if (store.getCurrentDevice() !== device) return
    store.currentHomePageIndex = device.deviceType.type === 'dongle' ? 0 : HomePage.屏幕设置页
    store.currentScreenSettingPageIndex = 0
    tell('success', '请在画布编辑后保存')
  } catch (error) {
    console.error(error)
    tell('error', '加载失败')
  } finally {
    store.isLoading = false
    stateChanged()
  }
}

const kinds = {
  image: { screen_type: 'PNG', success: '保存图片成功', failure: '保存图片失败' },
  gif: { screen_type: 'GIF', success: '保存动画成功', failure: '保存动画失败' },
} as const

const pngOf = ({ currentFrame: { picture } }: DrawingBoard) => fromBase64(picture.slice(pngMark.length))

async function save(board: DrawingBoard, id: string, title: string, kind: keyof typeof kinds): Promise<boolean> {
  const { kbW: width, kbH: height } = board.drawBoardSize
  const work: WorksItem = {
    id,
    title,
    describe: '',
    screen_type: kinds[kind].screen_type,
    create_at: Date.now(),
    company: cloudCompanyId,
    data: pack(await (kind === 'gif' ? getGif(board) : pngOf(board))),
    width,
    height,
  }
  return saveItemToDb(work, 'screen')
}

/** Keeps the current frame, or all as an animation, among the works, and tells its user how that went. */
export async function saveScreenWork(board: DrawingBoard, title: string, kind: keyof typeof kinds): Promise<void> {
  const { frames, currentFrame, frameDelay, work } = board
  // A picture of an opened work becomes a work of its own.
  const id = (kind === 'gif' && work.isReplaced && work.id) || crypto.randomUUID()
  const isSaved = await save(board, id, title, kind).catch(logged(false))
  if (isSaved) {
    work.isReplaced = false
    if (kind === 'gif' || frames.length === 1) setFields(work, { id, title })
    board.keep(kind === 'gif' ? frames : [currentFrame], frameDelay)
  }
  if (isSaved) tellSaved(work, kinds[kind].success)
  else tell('error', kinds[kind].failure)
  stateChanged()
}
