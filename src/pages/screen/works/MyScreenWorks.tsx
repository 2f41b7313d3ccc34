import { useEffect, useState } from 'react'
import IconDelete from '~icons/mingcute/delete-2-line'
import IconWrite from '~icons/mingcute/download-2-line'
import { hasCommunity } from '@/device/catalog/edition'
import { type Column, DataTable } from '@/kit/DataTable'
import { IconButton } from '@/kit/IconButton'
import { enlarged, ImagePreviewOverlay } from '@/kit/ImagePreviewOverlay'
import { useStoreValue } from '@/kit/render-hooks'
import { useSharing } from '@/kit/use-sharing'
import { useWorks } from '@/kit/use-works'
import { WorkName } from '@/kit/WorkName'
import { WorkPicture } from '@/kit/WorkPicture'
import { WorksItemMenu } from '@/kit/WorksItemMenu'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { isScreenBusy, writeScreenWork } from '@/store/screen/screen-writes'
import { handleEditScreenWork, savedScreenWorks, screenPictureIn } from '@/store/works/screen-works'
import { handleShareLocalImageLikeItem } from '@/store/works/sharing'
import { getItem, type WorksItem } from '@/store/works/works-store'
import css from './works.module.css'

interface Preview {
  src: string
  w: number
  h: number
}

function Picture({ work, onPreview }: { work: WorksItem; onPreview: (preview: Preview) => void }) {
  const [src, setSrc] = useState<string | 'pending' | undefined>('pending')
  // An animation that was edited keeps its id.
  useEffect(() => {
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

async function write({ id, screen_type }: WorksItem): Promise<void> {
  appStore.isLoading = true
  try {
    await writeScreenWork(appStore, { screen_type, data: (await getItem(id, 'screen'))?.data })
  } finally {
    appStore.isLoading = false
  }
}

/** The pictures and animations that the user has saved on this computer. */
export function MyScreenWorks() {
  const { works, isLoading, retry, rename, remove } = useWorks('screen', savedScreenWorks)
  const isBusy = useStoreValue(store => isScreenBusy(store.getCurrentDevice()))
  const [renamed, setRenamed] = useState<string>()
  const [preview, setPreview] = useState<Preview>()
  const { askToShare, shareDialog } = useSharing('screen', (id, texts) =>
    handleShareLocalImageLikeItem(appStore, id, texts),
  )
  const columns: Column<WorksItem>[] = [
    {
      key: 'data',
      title: getString('图片'),
      width: '170px',
      render: work => <Picture work={work} onPreview={setPreview} />,
    },
    {
      key: 'title',
      title: getString('图片名称'),
      width: '1fr',
      isText: true,
      render: work => (
        <WorkName
          title={work.title}
          label={getString('图片名称')}
          isRenaming={work.id === renamed}
          onStart={() => setRenamed(work.id)}
          onEnd={title => {
            setRenamed(undefined)
            if (title) void rename(work, title)
          }}
        />
      ),
    },
    { key: 'size', title: getString('尺寸'), width: '1fr', render: ({ width, height }) => `${width}*${height}` },
    {
      key: 'write',
      title: getString('写入'),
      width: '80px',
      render: work => (
        <IconButton label={getString('写入')} disabled={isBusy} onClick={() => write(work)}>
          <IconWrite />
        </IconButton>
      ),
    },
    {
      key: 'delete',
      title: getString('删除'),
      width: '80px',
      render: work => (
        <IconButton label={getString('删除')} onClick={() => remove(work)}>
          <IconDelete />
        </IconButton>
      ),
    },
    {
      key: 'operation',
      title: getString('操作'),
      width: '80px',
      render: work => (
        <WorksItemMenu
          menuItems={hasCommunity ? ['rename', 'edit', 'share'] : ['rename', 'edit']}
          onSelect={action => {
            if (action === 'rename') setRenamed(work.id)
            else if (action === 'share') askToShare(work)
            else void handleEditScreenWork(appStore, work.id)
          }}
        />
      ),
    },
  ]
  return (
    <div className={css.works}>
      <DataTable
        columns={columns}
        dataSource={works}
        pageSize={6}
        isLoading={isLoading}
        whenEmpty={<p>{getString('还没有保存的图片')}</p>}
        onRetry={retry}
      />
      {shareDialog}
      <ImagePreviewOverlay preview={preview} onClick={() => setPreview(undefined)} />
    </div>
  )
}
