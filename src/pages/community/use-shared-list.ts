import { useEffect, useMemo, useReducer, useState } from 'react'
import { setFields } from '@/common/set-fields'
import { stateChanged, tell } from '@/device/core/subjects'
import { useStoreReference, useStoreValue } from '@/kit/render-hooks'
import { appStore } from '@/store/app-store'
import { isOwnFilter, loadSharedList } from '@/store/cloud/shared-lists'
import { fetchSharedPayloads } from '@/store/cloud/shared-payloads'
import { createState_CommunitySharingPage, 社区 } from '@/store/page-states'

/** Whoever opens a tab begins with its first page, and asks for that alone. */
function startAfresh(): void {
  appStore.state_communitySharingPage = createState_CommunitySharingPage()
}

/** Loads what the page's state asks for. Answers whether the server has told it. */
async function show(tab: 社区, signal: AbortSignal): Promise<boolean> {
  const list = await loadSharedList(appStore, tab)
  if (signal.aborted || !list) return Boolean(list)
  const page = appStore.state_communitySharingPage
  page.sharedDataList = list.items.map(image => ({ image, payloadStatus: 'pending' }))
  page.totalPages = list.pageCount
  page.currentPage = list.page ?? page.currentPage
  stateChanged()
  void fetchSharedPayloads(appStore, signal)
  return true
}

/**
 * The works on a tab of the community page, loaded anew with every change of what is asked for. An answer that comes
 * after another question counts no more.
 */
export function useSharedList(tab: 社区) {
  useState(startAfresh)
  const [tries, retry] = useReducer((count: number) => count + 1, 0)
  const rows = useStoreReference(store => store.state_communitySharingPage.sharedDataList)
  const pages = useStoreValue(({ state_communitySharingPage: { currentPage, totalPages } }) => ({
    current: currentPage,
    pageCount: totalPages,
  }))
  const asked = useStoreValue(({ state_communitySharingPage: page, currentUser }) => {
    const { filter, keyword, isAnimated, currentPage, reloads } = page
    return { filter, keyword, isAnimated, currentPage, reloads, user: currentUser?.id }
  })
  const request = useMemo(() => ({ asked, tries }), [asked, tries])
  const [answer, setAnswer] = useState<{ request: object; isShown: boolean }>()
  useEffect(() => {
    // Any answer of the server can have signed the user out.
    if (isOwnFilter(asked.filter) && asked.user === undefined) {
      tell('error', '登录状态已过期请重新登录')
      setFields(appStore.state_communitySharingPage, { filter: 'hot', currentPage: 1 })
      return stateChanged()
    }
    const load = new AbortController()
    void show(tab, load.signal).then(isShown => load.signal.aborted || setAnswer({ request, isShown }))
    return () => load.abort()
  }, [request])
  useEffect(() => startAfresh, [])
  const isLoading = answer?.request !== request
  return { rows, pages, isLoading, hasFailed: !isLoading && !answer.isShown, retry }
}
