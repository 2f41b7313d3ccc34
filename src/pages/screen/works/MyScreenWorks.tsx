/*
 * Lists the saved screen pictures and lets the user preview, edit or write them to the device.
 * PictureWorks gets the reading function and the callbacks, while each Picture loads its own image
 * by id. A click on a picture sets the one preview that the whole list shares.
 */
import { useEffect, useState } from 'react'
import { stateChanged } from '@/device/core/subjects'
import { enlarged, ImagePreviewOverlay } from '@/kit/ImagePreviewOverlay'
import { PictureWorks } from '@/kit/PictureWorks'
import { useStoreValue } from '@/kit/render-hooks'
import { WorkPicture } from '@/kit/WorkPicture'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { isScreenBusy, writeScreenWork } from '@/store/screen/screen-writes'
import { handleEditScreenWork, savedScreenWorks, screenPictureIn } from '@/store/works/screen-works'
import { getItem, type WorksItem } from '@/store/works-store'

interface Preview {
  src: string
  w: number
  h: number
}

function Picture({ work, onPreview }: { work: WorksItem; onPreview: (preview: Preview) => void }) {
  // Distinguishes three states: still loading, loaded with a source, and undefined when no data
  // was found.
  const [src, setSrc] = useState<string | 'pending' | undefined>('pending')
  // An animation that was edited keeps its id.
  useEffect(() => {
    // The creation time among the dependencies has the picture read again when the id stays the
    // same. Until that is done the old picture remains visible.
    void getItem(work.id, 'screen').then(item => setSrc(item?.data && screenPictureIn(item.data, work.screen_type)))
  }, [work.id, work.create_at])
  const isPending = src === 'pending'
  return (
    <WorkPicture
      src={isPending ? undefined : src}
      isPending={isPending}
      alt={getString('预览')}
      onClick={() => onPreview({ src: src!, w: enlarged(work.width), h: enlarged(work.height) })}
    />
  )
}

/**
 * The loading flag covers both reading the item and writing it. It is cleared and the change
 * announced even on failure, and the error still reaches the caller.
 */
async function write({ id, screen_type }: WorksItem): Promise<void> {
  appStore.isLoading = true
  try {
    await writeScreenWork(appStore, { screen_type, data: (await getItem(id, 'screen'))?.data })
  } finally {
    appStore.isLoading = false
    stateChanged()
  }
}

/** The pictures and animations that the user has saved on this computer. */
export function MyScreenWorks() {
  const isBusy = useStoreValue(store => isScreenBusy(store.getCurrentDevice()))
  const [preview, setPreview] = useState<Preview>()
  return (
    <PictureWorks
      type="screen"
      read={savedScreenWorks}
      nameTitle={getString('图片名称')}
      emptyText={getString('还没有保存的图片')}
      picture={work => <Picture work={work} onPreview={setPreview} />}
      details={[
        { key: 'size', title: getString('尺寸'), width: '1fr', render: ({ width, height }) => `${width}*${height}` },
      ]}
      isBusy={isBusy}
      onWrite={write}
      onEdit={id => void handleEditScreenWork(appStore, id)}
    >
      <ImagePreviewOverlay preview={preview} onClick={() => setPreview(undefined)} />
    </PictureWorks>
  )
}
