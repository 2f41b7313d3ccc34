/*
 * Builds the table columns for a tab of shared works. columnsOf joins the columns that describe a
 * work with those that act on it, and the filter decides whether the latter are for the user's own
 * works or for those of others. The actions come from the caller, and a missing picture, write or
 * edit removes or replaces its column. Most buttons sit behind a gate that waits for the payload
 * of the row; deletion doesn't.
 */
import type { ReactNode } from 'react'
import IconApply from '~icons/mingcute/usb-line'
import IconDelete from '~icons/mingcute/delete-2-line'
import IconTake from '~icons/mingcute/download-2-line'
import IconEdit from '~icons/mingcute/edit-2-line'
import IconDislikeOn from '~icons/mingcute/thumb-down-2-fill'
import IconDislike from '~icons/mingcute/thumb-down-2-line'
import IconLikeOn from '~icons/mingcute/thumb-up-2-fill'
import IconLike from '~icons/mingcute/thumb-up-2-line'
import type { Column } from '@/kit/DataTable'
import { onFirstClick } from '@/kit/first-click'
import { IconButton, useNameInRow } from '@/kit/IconButton'
import { SharedActionGate, SharedThumbnail } from '@/kit/SharedWork'
import { WorksItemMenu } from '@/kit/WorksItemMenu'
import { useStoreValue } from '@/kit/render-hooks'
import { getString, joined, type TextKey } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { type ReadyRow, isRowReady } from '@/store/cloud/shared-payloads'
import { type SharedFilter, type SharedRow, 社区 } from '@/store/page-states'
import { rateSharedItem, scoreOf } from '@/store/works/ratings'
import { isDownloading } from '@/store/works/shared-downloads'
import { askForReport } from '@/store/works/sharing'
import css from './community.module.css'
import { relativeTime } from './relative-time'

/**
 * The id is the key for ratings, reports and the state of a download, so it has to identify the
 * work itself and not its place in the list.
 */
export type Row = SharedRow & { id: string }

/** What a tab can do with a work whose payload is there. */
export interface WorkActions {
  /** Of works that have a picture. */
  picture?: {
    sourceOf: (row: ReadyRow) => string | undefined
    preview: (row: ReadyRow, source: string) => void
  }
  /**
   * Where this is missing, works of others get a download button in its place.
   */
  write?: (row: ReadyRow) => void
  /**
   * Offered for the user's own works only.
   */
  edit?: (row: ReadyRow) => void
  download: (row: ReadyRow) => void
  /** Takes back a work of the user's. */
  remove: (work: SharedWork) => void
}

const itemOf = ({ image }: SharedRow) => image.bit_image

type SharedWork = ReturnType<typeof itemOf>

/** In a narrow window these give way to names. */
const fixed = (pixels: number) => `calc(${pixels}px * var(--shrink))`

/** What doesn't fit into its column ends in dots, and is whole in a tooltip. */
const Text = ({ text }: { text: string }) => (
  <span className={css.text} title={text}>
    {text}
  </span>
)

/**
 * The title also serves as the column's key, so two columns of one table can't share a title.
 */
const textColumn = (title: TextKey, read: (row: Row) => string, width = 'minmax(0, 1fr)'): Column<Row> => ({
  key: title,
  title: getString(title),
  width,
  isText: true,
  render: row => <Text text={read(row)} />,
})

/** Has the most room of a row, which says here that the work is on its way to the user's own. */
function Description({ row }: { row: Row }) {
  // Reads the download state through useStoreValue, so the text can change without new row data.
  const isOnItsWay = useStoreValue(() => isDownloading(row.id))
  return isOnItsWay ? (
    <output className={css.text}>{getString('下载中')}</output>
  ) : (
    <Text text={itemOf(row).description} />
  )
}

/** Nothing can be done with a work before its payload is there. */
const actionColumn = (title: TextKey, render: (row: Row) => ReactNode): Column<Row> => ({
  key: title,
  title: getString(title),
  width: fixed(90),
  render: row => <SharedActionGate row={row}>{render(row)}</SharedActionGate>,
})

const actionButton = (title: TextKey, icon: ReactNode, onClick: () => void) => (
  <IconButton label={getString(title)} onClick={onClick}>
    {icon}
  </IconButton>
)

/**
 * The check for readiness also narrows the type: act takes a ReadyRow, while the table hands out
 * plain rows.
 */
const buttonColumn = (title: TextKey, icon: ReactNode, act: (row: ReadyRow) => void) =>
  actionColumn(title, row => actionButton(title, icon, () => isRowReady(row) && act(row)))

/** A work that has lost its payload can still be taken back. */
const deleteColumn = ({ remove }: WorkActions): Column<Row> => ({
  ...actionColumn('删除', () => undefined),
  // Replaces the gated render of actionColumn, whose key, title and width are kept. The render
  // passed above is therefore never used.
  render: row => actionButton('删除', <IconDelete />, () => remove(itemOf(row))),
})

/**
 * The first icon of each pair is for a mark that isn't set, the second for one that is.
 * Number(isOn) picks between them.
 */
const icons = { 1: [IconLike, IconLikeOn], [-1]: [IconDislike, IconDislikeOn] } as const

/**
 * Has to be a component and not a plain function such as actionButton, because useNameInRow is a
 * hook.
 */
function RateButton({ row, mark, isOn }: { row: Row; mark: 1 | -1; isOn: boolean }) {
  const Icon = icons[mark][Number(isOn)]
  const name = useNameInRow(getString(mark === 1 ? '赞' : '踩'))
  const count = mark === 1 ? row.image.like_count : row.image.dislike_count
  return (
    <button
      type="button"
      className={mark === 1 ? css.rate : `${css.rate} ${css.dislike}`}
      aria-label={`${name}: ${count}`}
      aria-pressed={isOn}
      onClick={onFirstClick(() => void rateSharedItem(appStore, row.id, mark))}
    >
      <Icon />
      <span>{count}</span>
    </button>
  )
}

const pictureColumn = (title: TextKey, { sourceOf, preview }: NonNullable<WorkActions['picture']>): Column<Row> => ({
  key: title,
  title: getString(title),
  width: '112px',
  // The thumbnail can be clicked before the payload has arrived; the check keeps preview from
  // getting a row without one.
  render: row => (
    <SharedThumbnail
      row={row}
      buildSrc={sourceOf}
      width={100}
      height={48}
      alt={itemOf(row).title}
      onClick={({ imageSrc }) => isRowReady(row) && preview(row, imageSrc)}
    />
  ),
})

function timeOf({ create_at }: ReturnType<typeof itemOf>): string {
  // A work without a creation time gets an empty cell.
  if (!create_at) return ''
  // Both times have to be in seconds, and Date.now() counts milliseconds: 1,060,000 becomes 1,060,
  // which is 60 seconds after a work made at 1,000.
  return joined(relativeTime(create_at.secs_since_epoch, Date.now() / 1000, document.documentElement.lang))
}

/**
 * Tabs without a thumbnail title get no picture column.
 */
const names: Record<社区, { thumbnail?: TextKey; name: TextKey; description: TextKey }> = {
  [社区.灯效分享]: { thumbnail: '灯效图片', name: '社区_灯效名称', description: '社区_灯光描述' },
  [社区.动画分享]: { thumbnail: '图片', name: '社区_图片名称', description: '社区_屏幕描述' },
  [社区.配置分享]: { name: '文件名称', description: '文件描述' },
  [社区.宏分享]: { name: '文件名称', description: '文件描述' },
}

/** What a work is. */
function descriptionOf(tab: 社区, isOwn: boolean, { picture }: WorkActions): Column<Row>[] {
  const { thumbnail, name, description } = names[tab]
  // Made for any tab, but placed only among the columns of animations. A work 320 wide and 240
  // high reads 320x240.
  const size = textColumn('尺寸', row => `${itemOf(row).width}x${itemOf(row).height}`, 'max-content')
  const downloads: Column<Row> = {
    key: 'downloads',
    title: getString('下载量'),
    // There are fewer columns of one's own works.
    width: isOwn ? 'minmax(max-content, 80px)' : fixed(80),
    render: row => <span className={css.text}>{itemOf(row).download_times}</span>,
  }
  // An undefined width makes textColumn fall back to its flexible default, so names share the free
  // room beside a picture and take 170px without one. For own works the user name comes from the
  // signed-in account and not from the row.
  return [
    ...(thumbnail && picture ? [pictureColumn(thumbnail, picture)] : []),
    textColumn(name, row => itemOf(row).title, picture ? undefined : '170px'),
    {
      ...textColumn(description, row => itemOf(row).description, 'minmax(0, 2fr)'),
      // Replaces the plain text of textColumn, so that the cell can also announce a running
      // download.
      render: row => <Description row={row} />,
    },
    ...(tab === 社区.动画分享 ? [size] : []),
    textColumn('用户名称', ({ image }) => (isOwn ? appStore.currentUser?.name : image.user_name) ?? ''),
    textColumn('时间', row => timeOf(itemOf(row)), 'minmax(max-content, 1fr)'),
    downloads,
  ]
}

/**
 * Deletion comes last and is there for any tab, while editing and writing depend on the actions
 * passed in.
 */
const actionsForOwn = (actions: WorkActions): Column<Row>[] => [
  ...(actions.edit ? [buttonColumn('编辑', <IconEdit />, actions.edit)] : []),
  ...(actions.write ? [buttonColumn('写入', <IconApply />, actions.write)] : []),
  deleteColumn(actions),
]

/**
 * Holds what the main button doesn't offer. Lights and animations have write as their button, so
 * their download moves into the menu; configurations have the download as their button.
 */
const menus: Record<社区, ('download' | 'report')[]> = {
  [社区.灯效分享]: ['download'],
  [社区.动画分享]: ['download', 'report'],
  [社区.配置分享]: ['report'],
  [社区.宏分享]: [],
}

function actionsForOthers(tab: 社区, { write, download }: WorkActions): Column<Row>[] {
  const choose = (row: Row, action: string) => {
    // A report needs only the id, whereas a download needs the payload.
    if (action === 'report') askForReport(appStore, row.id)
    else if (isRowReady(row)) download(row)
  }
  const menu = actionColumn('操作', row => (
    <WorksItemMenu menuItems={menus[tab]} onSelect={action => choose(row, action)} />
  ))
  // Like and dislike compare one score with 1 and -1, so the two can't both be on. An empty menu,
  // as for macros, leaves out its whole column.
  return [
    actionColumn('赞', row => <RateButton row={row} mark={1} isOn={scoreOf(row) === 1} />),
    actionColumn('踩', row => <RateButton row={row} mark={-1} isOn={scoreOf(row) === -1} />),
    write ? buttonColumn('写入', <IconApply />, write) : buttonColumn('下载', <IconTake />, download),
    ...(menus[tab].length ? [menu] : []),
  ]
}

/**
 * Only myShare counts as the user's own. Works in myLike get the buttons for works of others, so a
 * like can be changed there.
 */
export function columnsOf(tab: 社区, filter: SharedFilter, actions: WorkActions): Column<Row>[] {
  const isOwn = filter === 'myShare'
  const buttons = isOwn ? actionsForOwn(actions) : actionsForOthers(tab, actions)
  return [...descriptionOf(tab, isOwn, actions), ...buttons]
}
