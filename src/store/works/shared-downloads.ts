import { tell } from '@/device/core/subjects'
import { deepEqual } from '@/common/deep-equal'
import type { TextKey } from '@/languages/strings'
import type { AppStore } from '../app-store'
import { cloudCompanyId, kindIn } from '../cloud/servers'
import { currentSession } from '../cloud/session'
import { addBitImageDownloadTime, getUserBitImageList, type SharedItem } from '../cloud/share-client'
import { isRowReady, payloadStatusText, type ReadyRow, sharedRowOf } from '../cloud/shared-payloads'
import { isUnderWay, once } from '../cloud/waiting'
import type { MacroEvent } from '../macros/macro-events'
import type { SharedRow } from '../page-states'
import { unreleasedPresses } from '../macros/unreleased-presses'
import { decodeBufferToConfig, encodeAndCompressConfig, LONGEST_MACRO, type StoredFields } from './config-payload'
import { macroOfOthers } from './foreign-presses'
import { syncIotDbMacrosToLocalStorage } from '../macros/macro-works'
import { pack, safeInflateRaw } from '../packing'
import {
  deleteItem,
  getAllItems,
  saveItemToDb,
  type ScreenTypeKind,
  type WorksItem,
  type WorksTable,
} from '../works-store'

interface Kind {
  names: ScreenTypeKind[]
  table: WorksTable
  known: TextKey
  done: TextKey
  /** Anybody may take it, with an account or without. */
  isFree?: true
  /** What is kept of a payload; nothing when it is damaged or something else. */
  read: (data: Uint8Array, item: SharedItem) => Uint8Array | undefined | Promise<Uint8Array | undefined>
}

const amongWorks = '下载成功，请返回我的作品查看'

/** Kept as it came. */
const unpackable = (data: Uint8Array) => safeInflateRaw(data) && data

const kinds: Kind[] = [
  {
    names: ['PNG', 'GIF'],
    table: 'screen',
    known: '图片已存在',
    done: amongWorks,
    read: unpackable,
  },
  {
    names: ['keyboard_light_gif', 'keyboard_light_svg', 'keyboard_light_png'],
    table: 'light',
    known: '灯效已存在',
    done: amongWorks,
    read: unpackable,
  },
  {
    names: ['config'],
    table: 'config',
    known: '内容已存在',
    done: '下载成功',
    isFree: true,
    read: sharedConfig,
  },
  { names: ['macro'], table: 'macro', known: '内容已存在', done: '下载成功，请返回宏编辑页查看', read: ownMacro },
]

/** The latest that a user has shared: more of them are hardly looked through for one. */
const MOST_OWN = 100

/** Anybody can write anybody's id into a configuration: whether it is the user's own, only the server knows. */
async function isOwn({ user }: StoredFields, { md5, screen_type }: SharedItem): Promise<boolean> {
  if (!user || user.id !== currentSession().user?.id) return false
  const query = { company: cloudCompanyId, page: 1, per_page: MOST_OWN, screen_type, order_by_date: true }
  const reply = await getUserBitImageList(query)
  return reply.errCode === 0 && reply.data.data.some(({ bit_image }) => bit_image.md5 === md5)
}

/** One's own configurations are told by the id in them, which a stranger's must not pass for. */
async function sharedConfig(data: Uint8Array, item: SharedItem): Promise<Uint8Array | undefined> {
  const config = decodeBufferToConfig(data)
  if (!config || config.localId === item.md5) return undefined
  return (await isOwn(config, item)) ? encodeAndCompressConfig({ ...config, localId: item.md5 }) : data
}

/** A key that a macro never releases would stay pressed for ever. */
const withReleases = (events: MacroEvent[]): MacroEvent[] => [
  ...events,
  ...unreleasedPresses(events).flatMap(press => [
    { ...press, isDown: false },
    { type: 'delay' as const, delay: 1 },
  ]),
]

/** A macro is listed by its own id. That of its maker may belong to one that the user has already. */
function ownMacro(data: Uint8Array, { md5: id, title }: SharedItem): Uint8Array | undefined {
  const macro = macroOfOthers(data)
  const text =
    macro && JSON.stringify({ ...macro, id, name: macro.name.trim() || title, event: withReleases(macro.event) })
  return text && text.length <= LONGEST_MACRO ? pack(text) : undefined
}

const kindOf = (screenType: string): Kind | undefined =>
  kinds.find(({ names }) => names.some(name => kindIn(screenType).startsWith(name.toLowerCase())))

/** Macros are used from a list of their own. One that finds no room there is not kept at all. */
async function save(store: AppStore, work: WorksItem, table: WorksTable): Promise<boolean> {
  if (!(await saveItemToDb(work, table))) return false
  if (table !== 'macro' || (await syncIotDbMacrosToLocalStorage(store))) return true
  await deleteItem(work, table)
  return false
}

async function keep(store: AppStore, { image, data: payload }: ReadyRow): Promise<void> {
  const { id, md5, title, description, screen_type, company, width, height } = image.bit_image
  const kind = kindOf(screen_type)
  const data = await kind?.read(payload, image.bit_image)
  const saved = kind && data && (await getAllItems(kind.table))
  if (!saved) return tell('error', '下载失败')
  if (saved.some(work => work.id === md5 || deepEqual(work.data, data))) return tell('info', kind.known)
  const counted = await addBitImageDownloadTime(id)
  if (counted.errCode) return tell('error', ['下载失败', ': ', counted.errMsg || '未知错误'])
  const page = store.state_communitySharingPage
  page.sharedDataList = page.sharedDataList.map(row =>
    row.image.bit_image.md5 === md5 ? { ...row, image: withDownload(row.image) } : row,
  )
  const work = {
    id: md5,
    title,
    describe: description,
    screen_type,
    create_at: Date.now(),
    company,
    data,
    width,
    height,
  }
  const isSaved = await save(store, work, kind.table)
  tell(isSaved ? 'success' : 'error', isSaved ? kind.done : '下载失败')
}

const withDownload = (image: ReadyRow['image']) => ({
  ...image,
  bit_image: { ...image.bit_image, download_times: image.bit_image.download_times + 1 },
})

/** Tells those who need an account first. */
export function mayDownload({ currentUser }: AppStore, { image }: SharedRow): boolean {
  const isAllowed = currentUser !== undefined || kindOf(image.bit_image.screen_type)?.isFree === true
  if (!isAllowed) tell('error', '请登陆后再尝试')
  return isAllowed
}

const nameOf = (md5: string) => `download ${md5}`

export const isDownloading = (md5: string) => isUnderWay(nameOf(md5))

/** Takes a work from the community's list among the user's own. */
export async function downloadSharedWork(store: AppStore, md5: string): Promise<void> {
  const row = sharedRowOf(store, md5)
  if (!row) return tell('error', '没有找到图片')
  if (!mayDownload(store, row)) return
  if (!isRowReady(row)) return tell('info', payloadStatusText(row))
  await once(nameOf(md5), () => keep(store, row))
}
