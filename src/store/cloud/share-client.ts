/*
 * Asks the share server for lists of works, sends it ratings, reports, deletions and new works,
 * and fetches payloads. Requests go through shareRequest, which puts the path on the server's
 * address and gives the answer of cloudRequest. The session is read anew at each call, so signing
 * in or out counts from the next request on. Lists are asked for without a user too, while what is
 * done in a user's name ends in notSignedIn before anything is sent. Payloads come from an address
 * of their own, by md5 and not by id.
 */
import { download } from '@/common/download'
import { cloudRequest, type CloudResult } from './cloud-request'
import { cloudCompanyId, idToWidthAndHeight, payloadAddress, shareApi } from './servers'
import { currentSession } from './session'

/** A shared work, without its payload. */
export interface SharedItem {
  id: number
  /** Of the payload; it names the item as well. */
  md5: string
  title: string
  description: string
  /** The kind, in the web edition followed by ":" and the company. */
  screen_type: string
  /**
   * For a work made for a model this holds the low 16 bits of its id, with height 0: model 3096
   * gives 3096 and 0.
   */
  width: number
  height: number
  create_at?: { secs_since_epoch: number }
  download_times: number
  company: string
}

export interface SharedImageRecord {
  bit_image: SharedItem
  like_count: number
  dislike_count: number
  /** 1 liked, -1 disliked by the user. */
  my_score: number | null
  user_name: string
}

export interface ShareQuery {
  company: string
  page: number
  per_page: number
  screen_type?: string
  order_by_date: boolean
}

interface ShareList {
  data: SharedImageRecord[]
  /** The number of pages. */
  totle_count: number
}

/** The largest payload of a work, packed. */
const LARGEST_PAYLOAD = 16 * 2 ** 20

/**
 * Has the form of a failed answer, so callers need to look at errCode alone, whether the server
 * was asked or not.
 */
const notSignedIn = { errCode: -1 as const, errMsg: 'session错误' as const }

export const shareRequest = <T>(path: string, body: object | FormData) => cloudRequest<T>(shareApi(path), body)

const ownSession = () => ({ session: currentSession().cookie, company: cloudCompanyId })

export const getList = (query: ShareQuery) =>
  shareRequest<ShareList>('/list', { ...query, session: currentSession().cookie })

/** Only what was shared from these models. */
export function getListByID(query: ShareQuery, deviceIds: number[]) {
  // Both lists keep the order of the ids, so that a width and a height at the same place belong
  // together: [3096, 65541] gives the widths [3096, 5] and the heights [0, 0].
  const sizes = deviceIds.map(idToWidthAndHeight)
  return shareRequest<ShareList>('/list_v2', {
    ...query,
    screen_type: query.screen_type === undefined ? undefined : [query.screen_type],
    session: currentSession().cookie,
    widths: sizes.map(({ width }) => width),
    heights: sizes.map(({ height }) => height),
  })
}

/**
 * Takes just the paging and the kind from the query: the company goes along inside the session,
 * and order_by_date is left out.
 */
const ownList =
  (path: string) =>
  ({ page, per_page, screen_type }: ShareQuery) =>
    shareRequest<ShareList>(path, { page, per_page, session: ownSession(), screen_type })

export const getUserLikes = ownList('/user_likes')
export const getUserBitImageList = ownList('/user_bit_image_list')

export const searchList = (query: ShareQuery, keyword: string) =>
  shareRequest<ShareList>('/search/search_list', { session: currentSession().cookie, key_word: keyword, ...query })

export async function evaluateImage(itemId: number, score: -1 | 0 | 1): Promise<CloudResult<unknown>> {
  if (!currentSession().cookie) return notSignedIn
  return shareRequest('/like', { session: ownSession(), score, bit_image_id: itemId })
}

export async function reportBitImage(
  itemId: number,
  reportType: string,
  description: string,
): Promise<CloudResult<unknown>> {
  const { user, cookie } = currentSession()
  // A session may lack either of the two, and the report needs both: the id names who reports, the
  // cookie goes into the session.
  if (!user || !cookie) return notSignedIn
  const report = { user_id: user.id, company: cloudCompanyId, bit_image_id: itemId, description }
  return shareRequest('/report_bit_image', {
    session: ownSession(),
    report_bit_image: { ...report, report_type: reportType },
  })
}

/** `company` is the one under which the item was shared. */
export async function deleteBitImage(company: string, itemId: number): Promise<CloudResult<unknown>> {
  // The session is put together here because ownSession would name this edition's company, which
  // need not be the item's.
  const session = currentSession().cookie
  return session
    ? shareRequest('/delete_bit_image', { session: { session, company }, bit_image_id: itemId })
    : notSignedIn
}

export const addBitImageDownloadTime = (itemId: number) =>
  shareRequest('/add_bit_image_download_count', { bit_image_id: itemId })

interface NewShare {
  title: string
  description: string
  width: number
  height: number
  screenType?: string
  data: Uint8Array<ArrayBuffer>
}

export async function shareBitImage(work: NewShare): Promise<CloudResult<unknown>> {
  const { user, cookie } = currentSession()
  if (!user || !cookie) return notSignedIn
  const form = new FormData()
  // A form carries text, so the numbers become strings, and the session is the bare cookie here,
  // not an object with the company.
  const fields = {
    title: work.title,
    description: work.description,
    width: `${work.width}`,
    height: `${work.height}`,
    screen_type: work.screenType ?? '',
    user_id: `${user.id}`,
    session: cookie,
    company: cloudCompanyId,
  }
  for (const [name, value] of Object.entries(fields)) form.set(name, value)
  form.set('image', new Blob([work.data], { type: 'application/octet-stream' }))
  return shareRequest('/share_bit_image', form)
}

/** The payload of a shared work, still packed. */
export async function downloadImageBymd5(md5: string) {
  // A download that gives no data is passed on as it is, so callers must check before they take
  // the payload.
  const data = await download(payloadAddress(`/${md5}`), LARGEST_PAYLOAD)
  return data && { md5, data }
}
