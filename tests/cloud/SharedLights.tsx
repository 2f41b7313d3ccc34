/*
 * Renders the user's shared works with their thumbnails and a menu for download and report. The
 * list is mounted empty and reads its rows from appStore, so it follows the store as
 * showSharedLights puts in the works and fetchSharedPayloads then fetches their payloads.
 */
import { createRoot } from 'react-dom/client'
import { connectFrameLoop } from '@/kit/frame-loop'
import { frameLoop, useStoreReference } from '@/kit/render-hooks'
import { ReportDialogHost } from '@/kit/ReportDialog'
import { buildLightThumbnailSrc, SharedActionGate, SharedThumbnail } from '@/kit/SharedWork'
import { WorksItemMenu } from '@/kit/WorksItemMenu'
import { startMessages } from '@/shell/messages'
import { appStore } from '@/store/app-store'
import { cloudCompanyId } from '@/store/cloud/servers'
import { getUserBitImageList } from '@/store/cloud/share-client'
import { fetchSharedPayloads } from '@/store/cloud/shared-payloads'
import { downloadSharedWork } from '@/store/works/shared-downloads'
import { askForReport } from '@/store/works/sharing'

/**
 * The keys must match the menu items below, as the cast in onSelect keeps the type checker from
 * noticing a difference.
 */
const actions = { download: downloadSharedWork, report: askForReport }

function SharedLights() {
  const rows = useStoreReference(store => store.state_communitySharingPage.sharedDataList)
  return rows.map(row => (
    <div key={row.image.bit_image.md5} role="listitem" aria-label={row.image.bit_image.title}>
      <SharedThumbnail row={row} buildSrc={buildLightThumbnailSrc} alt={row.image.bit_image.title} onClick={() => {}} />
      <SharedActionGate row={row}>
        <WorksItemMenu
          menuItems={['download', 'report']}
          onSelect={action => actions[action as keyof typeof actions](appStore, row.image.bit_image.md5)}
        />
      </SharedActionGate>
    </div>
  ))
}

/** Lists what the user has shared. */
export async function showSharedLights(): Promise<void> {
  connectFrameLoop(frameLoop, window)
  startMessages()
  createRoot(document.getElementById('root')!).render(
    <>
      <SharedLights />
      <ReportDialogHost />
    </>,
  )
  const list = await getUserBitImageList({ company: cloudCompanyId, page: 1, per_page: 10, order_by_date: true })
  // A list that could not be fetched shows as an empty one.
  const images = list.errCode === 0 ? list.data.data : []
  // The rows have to be in the store, marked as pending, before the fetching starts, as it is
  // given nothing but the store and a signal.
  appStore.state_communitySharingPage.sharedDataList = images.map(image => ({ image, payloadStatus: 'pending' }))
  await fetchSharedPayloads(appStore, new AbortController().signal)
}
