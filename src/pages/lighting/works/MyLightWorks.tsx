import { useState } from 'react'
import IconDelete from '~icons/mingcute/delete-2-line'
import IconWrite from '~icons/mingcute/download-2-line'
import { hasCommunity } from '@/device/catalog/edition'
import { LightPreview } from '@/keyboards/LightPreview'
import { type Column, DataTable } from '@/kit/DataTable'
import { IconButton } from '@/kit/IconButton'
import { useSharing } from '@/kit/use-sharing'
import { useWorks } from '@/kit/use-works'
import { WorkName } from '@/kit/WorkName'
import { WorksItemMenu } from '@/kit/WorksItemMenu'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import {
  handleEditLightWork,
  type LightWork,
  openLightWork,
  savedLightsFor,
  writeLightWork,
} from '@/store/works/light-works'
import { handleShareLocalImageLikeItem } from '@/store/works/sharing'
import type { WorksItem } from '@/store/works/works-store'
import { LightPicture } from './LightPicture'
import css from './works.module.css'

const savedLights = () => savedLightsFor(appStore.getCurrentDevice()!)

/** The light effects that the user has saved on this computer. */
export function MyLightWorks() {
  const { works, isLoading, retry, rename, remove } = useWorks('light', savedLights)
  const [renamed, setRenamed] = useState<string>()
  const [previewed, preview] = useState<LightWork>()
  const { askToShare, shareDialog } = useSharing('light', (id, texts) =>
    handleShareLocalImageLikeItem(appStore, id, texts),
  )
  const columns: Column<WorksItem>[] = [
    {
      key: 'picture',
      title: getString('图片'),
      width: '170px',
      render: work => <LightPicture work={work} onClick={async () => preview(await openLightWork(work))} />,
    },
    {
      key: 'title',
      title: getString('灯效名称'),
      width: '1fr',
      isText: true,
      render: work => (
        <WorkName
          title={work.title}
          label={getString('灯效名称')}
          startsEmpty
          isRenaming={work.id === renamed}
          onStart={() => setRenamed(work.id)}
          onEnd={title => {
            setRenamed(undefined)
            if (title) void rename(work, title)
          }}
        />
      ),
    },
    {
      key: 'write',
      title: getString('写入'),
      width: '80px',
      render: work => (
        <IconButton label={getString('写入')} onClick={() => writeLightWork(appStore, work)}>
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
      key: 'more',
      title: getString('操作'),
      width: '80px',
      render: work => (
        <WorksItemMenu
          menuItems={hasCommunity ? ['rename', 'edit', 'share'] : ['rename', 'edit']}
          onSelect={action => {
            if (action === 'rename') setRenamed(work.id)
            else if (action === 'share') askToShare(work)
            else void handleEditLightWork(appStore, work.id)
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
        whenEmpty={<p>{getString('还没有保存的灯效')}</p>}
        onRetry={retry}
      />
      {shareDialog}
      {previewed && <LightPreview {...previewed} onClose={() => preview(undefined)} />}
    </div>
  )
}
