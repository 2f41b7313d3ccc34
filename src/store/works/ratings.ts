import { tell } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import { evaluateImage } from '../cloud/share-client'
import { listedFilter } from '../cloud/shared-lists'
import { removeRows, replaceRow, sharedRowOf } from '../cloud/shared-payloads'

type Score = -1 | 0 | 1

const countOf = (count: number, score: Score, before: number | null, mark: Score) =>
  Math.max(count + Number(score === mark) - Number(before === mark), 0)

/** Gives a shared work a like or a dislike, or takes it back. The row changes as it is when the server has answered. */
export async function rateSharedItem(store: AppStore, md5: string, mark: 1 | -1): Promise<void> {
  if (!store.currentUser) return tell('error', '请登陆后再尝试')
  const clicked = sharedRowOf(store, md5)?.image
  if (!clicked) return
  const isAmongLikes = listedFilter(store.state_communitySharingPage) === 'myLike'
  const isGiven = clicked.my_score === mark || (isAmongLikes && mark === 1)
  const score = isGiven ? 0 : mark
  const { errCode, ...reply } = await evaluateImage(clicked.bit_image.id, score)
  if (errCode) return mark === 1 && 'errMsg' in reply ? tell('error', reply.errMsg || '未知错误') : undefined
  const image = sharedRowOf(store, md5)?.image
  if (!image) return
  const { like_count, dislike_count, my_score } = image
  replaceRow(store, md5, {
    image: {
      ...image,
      my_score: score,
      like_count: countOf(like_count, score, my_score, 1),
      dislike_count: countOf(dislike_count, score, my_score, -1),
    },
  })
  // What the user no longer likes isn't among the likes.
  if (score !== 1 && listedFilter(store.state_communitySharingPage) === 'myLike') {
    removeRows(store, row => row.image.bit_image.md5 === md5)
  }
}
