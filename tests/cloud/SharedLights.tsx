import { createRoot } from 'react-dom/client'
import { connectFrameLoop } from '@/kit/frame-loop'
import { frameLoop, useStoreReference } from '@/kit/render-hooks'
import { buildLightThumbnailSrc, SharedActionGate, SharedThumbnail } from '@/kit/SharedWork'
import { appStore } from '@/store/app-store'
import { cloudCompanyId } from '@/store/cloud/servers'
import { getUserBitImageList } from '@/store/cloud/share-client'
import { fetchSharedPayloads } from '@/store/cloud/shared-payloads'

function SharedLights() {
  const rows = useStoreReference(store => store.state_communitySharingPage.sharedDataList)
  return rows.map(row => (
    <p key={row.image.bit_image.md5}>
      <SharedThumbnail row={row} buildSrc={buildLightThumbnailSrc} alt={row.image.bit_image.title} onClick={() => {}} />
      <SharedActionGate row={row}>
        <button type="button">Download {row.image.bit_image.title}</button>
      </SharedActionGate>
    </p>
  ))
}

/** Lists what the user has shared. */
export async function showSharedLights(): Promise<void> {
  connectFrameLoop(frameLoop, window)
  createRoot(document.getElementById('root')!).render(<SharedLights />)
  const list = await getUserBitImageList({ company: cloudCompanyId, page: 1, per_page: 10, order_by_date: true })
  const images = list.errCode === 0 ? list.data.data : []
  appStore.state_communitySharingPage.sharedDataList = images.map(image => ({ image, payloadStatus: 'pending' }))
  await fetchSharedPayloads(appStore, new AbortController().signal)
}
