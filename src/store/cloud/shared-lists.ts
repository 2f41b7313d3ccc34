import type { AppStore } from '../app-store'
import { type CommunityPageState, type SharedFilter, 社区 } from '../page-states'
import { isAmount, isObject, isText } from '../record-checks'
import { ALL_KINDS, cloudCompanyId, idToWidthAndHeight, kindIn, screenTypeForShare } from './servers'
import {
  getList,
  getListByID,
  getUserBitImageList,
  getUserLikes,
  searchList,
  type SharedImageRecord,
  type ShareQuery,
} from './share-client'

interface SharedList {
  items: SharedImageRecord[]
  pageCount: number
  /** Where that isn't the page that was asked for. */
  page?: number
}

export const rowsPerPage: Record<社区, number> = {
  [社区.灯效分享]: 6,
  [社区.动画分享]: 6,
  [社区.配置分享]: 10,
  [社区.宏分享]: 10,
}

const ownLists = { myLike: getUserLikes, myShare: getUserBitImageList }

/** Lists that only users who are signed in have. */
export const isOwnFilter = (filter: SharedFilter): filter is keyof typeof ownLists => filter in ownLists

/** Whose works the list shows: a search finds those of others, whatever was chosen before it. */
export const listedFilter = ({ filter, keyword }: CommunityPageState): SharedFilter =>
  keyword !== undefined && isOwnFilter(filter) ? 'hot' : filter

function kindOf(store: AppStore, tab: 社区): string {
  const isMouse = store.getCurrentDevice().deviceType.type === 'mouse'
  const lights = store.state_communitySharingPage.isAnimated ? 'keyboard_light_gif' : 'keyboard_light_png'
  return {
    [社区.灯效分享]: lights,
    [社区.动画分享]: ALL_KINDS,
    [社区.配置分享]: isMouse ? 'config_mouse' : 'config',
    [社区.宏分享]: 'macro',
  }[tab]
}

const amountIn = (value: unknown) => (isAmount(value) ? value : 0)
const textIn = (value: unknown) => (isText(value) ? value : '')

/** A work as the server lists it. What it doesn't tell stays empty; nothing for an entry that names no work. */
function recordIn(entry: unknown): SharedImageRecord[] {
  const { bit_image: item, ...record } = (entry ?? {}) as SharedImageRecord
  if (!isObject(item) || !isText(item.md5) || !isText(item.screen_type)) return []
  return [
    {
      ...record,
      like_count: amountIn(record.like_count),
      dislike_count: amountIn(record.dislike_count),
      user_name: textIn(record.user_name),
      bit_image: {
        ...item,
        title: textIn(item.title),
        description: textIn(item.description),
        download_times: amountIn(item.download_times),
        create_at: isAmount(item.create_at?.secs_since_epoch) ? item.create_at : undefined,
      },
    },
  ]
}

function isOfKind({ bit_image: item }: SharedImageRecord, kind: string): boolean {
  const own = kindIn(item.screen_type)
  return kind === ALL_KINDS ? /png|gif/.test(own) && !own.startsWith('keyboard_light') : own === kind
}

/** The server looks at the model only in the lists of all users. */
const MOST_FOUND = 20

function pageOf(items: SharedImageRecord[], wanted: number): SharedList {
  const size = rowsPerPage[社区.灯效分享]
  const pageCount = Math.ceil(items.length / size)
  const page = Math.max(Math.min(wanted, pageCount), 1)
  return { items: items.slice((page - 1) * size, page * size), pageCount, page }
}

/** What a tab of the community page is to list; nothing when the server doesn't tell. */
export async function loadSharedList(store: AppStore, tab: 社区): Promise<SharedList | undefined> {
  const { filter, keyword, currentPage: page } = store.state_communitySharingPage
  const deviceId = store.getCurrentDevice().deviceType.id ?? 0
  const isForModel = tab === 社区.灯效分享
  const isSearch = keyword !== undefined
  const kind = kindOf(store, tab)
  const query: ShareQuery = {
    company: cloudCompanyId,
    page,
    per_page: rowsPerPage[tab],
    order_by_date: filter === 'new',
    screen_type: screenTypeForShare(kind, store.companyConfig.company),
  }
  const ask = () => {
    if (isSearch) return searchList(isForModel ? { ...query, page: 1, per_page: MOST_FOUND } : query, keyword)
    if (isOwnFilter(filter)) return ownLists[filter](query)
    return isForModel ? getListByID(query, [deviceId]) : getList(query)
  }
  const reply = await ask()
  if (reply.errCode || !Array.isArray(reply.data?.data)) return undefined
  const { width } = idToWidthAndHeight(deviceId)
  const isListed = (item: SharedImageRecord) => isOfKind(item, kind) && (!isForModel || item.bit_image.width === width)
  const found = reply.data.data.flatMap(recordIn).filter(isListed)
  // The server may not tell of these what their user thinks of them.
  const items =
    listedFilter(store.state_communitySharingPage) === 'myLike' ? found.map(item => ({ ...item, my_score: 1 })) : found
  return isForModel && isSearch ? pageOf(items, page) : { items, pageCount: reply.data.totle_count }
}
