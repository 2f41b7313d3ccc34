import { stateChanged } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import type { SharedRow } from '../page-states'
import { safeInflateRaw } from '../packing'
import { cachedPayload, cachePayload } from './payload-cache'
import { downloadImageBymd5 } from './share-client'

const MOST_AT_ONCE = 3

export type ReadyRow = SharedRow & { data: Uint8Array }

export const isRowReady = (row: SharedRow): row is ReadyRow => row.payloadStatus === 'ready' && row.data !== undefined

/** Why nothing can be done with a row yet. */
export const payloadStatusText = ({ payloadStatus }: SharedRow) => (payloadStatus === 'error' ? '加载失败' : '请稍候')

/** A work in the community's list. */
export const sharedRowOf = ({ state_communitySharingPage: page }: AppStore, md5: string): SharedRow | undefined =>
  page.sharedDataList.find(({ image }) => image.bit_image.md5 === md5)

export async function runWithConcurrency<T>(items: T[], most: number, work: (item: T) => Promise<void>): Promise<void> {
  const rest = items.values()
  const worker = async () => {
    for (const item of rest) await work(item)
  }
  await Promise.all(Array.from({ length: Math.min(most, items.length) }, worker))
}

async function payloadOf(md5: string, signal: AbortSignal): Promise<Uint8Array | undefined> {
  const cached = await cachedPayload(md5)
  if (cached || signal.aborted) return cached
  const fetched = (await downloadImageBymd5(md5))?.data
  // A network that wants its users to sign in answers with a page of its own: that must not last.
  if (fetched && !signal.aborted && safeInflateRaw(fetched)) await cachePayload(md5, fetched)
  return fetched
}

/** The list is another one then; whatever else has changed in it meanwhile stays. */
export function replaceRow(
  { state_communitySharingPage: page }: AppStore,
  md5: string,
  changes: Partial<SharedRow>,
): void {
  const index = page.sharedDataList.findIndex(({ image }) => image.bit_image.md5 === md5)
  if (index < 0) return
  page.sharedDataList = page.sharedDataList.with(index, { ...page.sharedDataList[index], ...changes })
  stateChanged()
}

/** Takes works out of the list. When none is left, the page before moves up, or what followed. */
export function removeRows({ state_communitySharingPage: page }: AppStore, isGone: (row: SharedRow) => boolean): void {
  page.sharedDataList = page.sharedDataList.filter(row => !isGone(row))
  if (page.sharedDataList.length) return
  page.currentPage = Math.max(page.currentPage - 1, 1)
  page.reloads++
}

/** Fetches what the works in the community's list hold. Whoever loads another list ends this by the signal. */
export function fetchSharedPayloads(store: AppStore, signal: AbortSignal): Promise<void> {
  const rows = store.state_communitySharingPage.sharedDataList.filter(row => !isRowReady(row))
  return runWithConcurrency(rows, MOST_AT_ONCE, ({ image }) => fetchPayload(store, image.bit_image.md5, signal))
}

async function fetchPayload(store: AppStore, md5: string, signal: AbortSignal): Promise<void> {
  if (signal.aborted) return
  const data = await payloadOf(md5, signal)
  if (!signal.aborted) replaceRow(store, md5, data ? { data, payloadStatus: 'ready' } : { payloadStatus: 'error' })
}

/** For one that did not come, or came as something else. */
export function fetchPayloadAgain(store: AppStore, md5: string): Promise<void> {
  replaceRow(store, md5, { data: undefined, payloadStatus: 'pending' })
  return fetchPayload(store, md5, new AbortController().signal)
}
