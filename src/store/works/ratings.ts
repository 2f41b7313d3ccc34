import { stateChanged, tell } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import { evaluateImage } from '../cloud/share-client'
import { listedFilter } from '../cloud/shared-lists'
import { removeRows, replaceRow, sharedRowOf } from '../cloud/shared-payloads'
import type { SharedRow } from '../page-states'

export type Score = -1 | 0 | 1

const isAmongLikes = (store: AppStore) => listedFilter(store.state_communitySharingPage) === 'myLike'

/** What the user thinks of a work. */
export const scoreOf = ({ image }: SharedRow) => (image.my_score ?? 0) as Score

const countOf = (count: number, score: Score, before: Score, mark: Score) =>
  Math.max(count + Number(score === mark) - Number(before === mark), 0)

function show(store: AppStore, md5: string, score: Score): void {
  const row = sharedRowOf(store, md5)
  if (!row) return
  const { like_count, dislike_count } = row.image
  const before = scoreOf(row)
  replaceRow(store, md5, {
    image: {
      ...row.image,
      my_score: score,
      like_count: countOf(like_count, score, before, 1),
      dislike_count: countOf(dislike_count, score, before, -1),
    },
  })
}

function reloadList({ state_communitySharingPage: page }: AppStore): void {
  page.reloads++
  stateChanged()
}

/** Scores on their way to the server, by the work: what it knows, and what the user wants by now. */
const underWay = new Map<string, { known: Score; wanted: Score }>()

/**
 * Gives a shared work a like or a dislike, or takes it back. The row shows it at once, and goes back when the server
 * doesn't take it.
 */
export async function rateSharedItem(store: AppStore, md5: string, mark: 1 | -1): Promise<void> {
  if (!store.currentUser) return tell('error', '请登陆后再尝试')
  const row = sharedRowOf(store, md5)
  if (!row) return
  const known = scoreOf(row)
  const wanted: Score = known === mark ? 0 : mark
  show(store, md5, wanted)
  const waiting = underWay.get(md5)
  if (waiting) return void (waiting.wanted = wanted)
  const rating = { known, wanted }
  underWay.set(md5, rating)
  await send(row, rating)
  underWay.delete(md5)
  // By now the list may be another one, which the server made before.
  show(store, md5, rating.known)
  if (!isAmongLikes(store)) return
  if (rating.known !== 1) removeRows(store, ({ image }) => image.bit_image.md5 === md5)
  // Whoever opened this list right after the like doesn't see it there yet.
  else if (known !== 1) reloadList(store)
}

async function send({ image }: SharedRow, rating: { known: Score; wanted: Score }): Promise<void> {
  while (rating.known !== rating.wanted) {
    const { wanted } = rating
    const reply = await evaluateImage(image.bit_image.id, wanted)
    if (reply.errCode) return tell('error', reply.errMsg || '未知错误')
    rating.known = wanted
  }
}
