/*
 * Shows saved works in a table, six rows to a page, and offers what can be done with each: write,
 * delete, rename, edit and, in editions with a community, share. The rows come from `useWorks`,
 * which is given `type` and `read` and also hands back the functions that rename and remove. The
 * menu and the name cell meet in one state, the id of the work being renamed. Deleting and sharing
 * pass through dialogs that their hooks supply and that are drawn beside the table, while writing
 * and editing are left to the owner.
 */
import { type ReactNode, useState } from 'react'
import IconDelete from '~icons/mingcute/delete-2-line'
import IconWrite from '~icons/mingcute/usb-line'
import { hasCommunity } from '@/device/catalog/edition'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { handleShareLocalImageLikeItem } from '@/store/works/sharing'
import type { WorksItem } from '@/store/works-store'
import styles from './data-table.module.css'
import { type Column, DataTable } from './DataTable'
import { IconButton } from './IconButton'
import { useDeletion } from './use-deletion'
import { useSharing } from './use-sharing'
import { useWorks } from './use-works'
import { cutName } from './work-names'
import { WorkName } from './WorkName'
import { WorksItemMenu } from './WorksItemMenu'

interface PictureWorksProps {
  type: 'light' | 'screen'
  read: () => Promise<WorksItem[] | undefined>
  /** What its names are called. */
  nameTitle: string
  /** Renaming begins without the old name. */
  startsEmpty?: boolean
  /** Stands in for the rows when there are none. */
  emptyText: string
  picture: (work: WorksItem) => ReactNode
  /** Between the name and the buttons. */
  details?: Column<WorksItem>[]
  /** The device is at something else. */
  isBusy?: boolean
  onWrite: (work: WorksItem) => void
  onEdit: (id: string) => void
  /** The preview. */
  children: ReactNode
}

/** The works of one kind that the user has saved on this computer, each with its picture. */
export function PictureWorks({ type, read, nameTitle, startsEmpty, details = [], ...props }: PictureWorksProps) {
  const { works, isLoading, retry, rename, remove } = useWorks(type, read)
  // A single id and not a flag per row: when a second work is to be renamed, the first one's field
  // gives way to its plain name.
  const [renamed, setRenamed] = useState<string>()
  const { askToDelete, deletionDialog } = useDeletion(remove)
  const { askToShare, shareDialog } = useSharing(type, (id, texts) =>
    handleShareLocalImageLikeItem(appStore, id, texts),
  )
  // Built anew with each render, since the cells read the present `renamed` and `isBusy`.
  const columns: Column<WorksItem>[] = [
    { key: 'picture', title: getString('图片'), width: '170px', render: props.picture },
    {
      key: 'title',
      title: nameTitle,
      width: '1fr',
      isText: true,
      render: work => (
        <WorkName
          title={work.title}
          label={nameTitle}
          startsEmpty={startsEmpty}
          fit={cutName}
          isRenaming={work.id === renamed}
          onStart={() => setRenamed(work.id)}
          onEnd={title => {
            // Goes first and waits for nothing, so the field closes at once, however long the
            // renaming takes.
            setRenamed(undefined)
            // An end without a title, or with an empty one, leaves the work as it was called.
            if (title) void rename(work, title)
          }}
        />
      ),
    },
    ...details,
    {
      key: 'write',
      title: getString('写入'),
      width: '80px',
      render: work => (
        <IconButton label={getString('写入')} disabled={props.isBusy} onClick={() => props.onWrite(work)}>
          <IconWrite />
        </IconButton>
      ),
    },
    {
      key: 'delete',
      title: getString('删除'),
      width: '80px',
      render: work => (
        <IconButton label={getString('删除')} onClick={() => askToDelete(work)}>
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
            // The last branch takes whatever is neither 'rename' nor 'share'. A new entry in
            // `menuItems` needs a branch of its own, or it would end in `onEdit`.
            if (action === 'rename') setRenamed(work.id)
            else if (action === 'share') askToShare(work)
            else props.onEdit(work.id)
          }}
        />
      ),
    },
  ]
  return (
    <div className={styles.works}>
      <DataTable
        columns={columns}
        nameOf={({ title }) => title}
        dataSource={works}
        pageSize={6}
        isLoading={isLoading}
        whenEmpty={<p>{props.emptyText}</p>}
        onRetry={retry}
      />
      {shareDialog}
      {deletionDialog}
      {props.children}
    </div>
  )
}
