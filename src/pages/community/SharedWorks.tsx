/*
 * Shows one tab of shared works: filters, the search and kind controls where the tab has them, and
 * a paged table. What is asked for lives in the store's state_communitySharingPage. The controls
 * change it through ask, useSharedList supplies the rows for the tab, and the filter and the empty
 * text are read back from the store. useActions supplies what the buttons in the columns do,
 * together with the dialogs that they open.
 */
import { useReducer, useState } from 'react'
import { setFields } from '@/common/set-fields'
import { stateChanged, tell } from '@/device/core/subjects'
import { ForeignPresses } from '@/keyboards/ForeignPresses'
import { LightPreview } from '@/keyboards/LightPreview'
import { DataTable } from '@/kit/DataTable'
import { enlarged, ImagePreviewOverlay } from '@/kit/ImagePreviewOverlay'
import { Question } from '@/kit/Question'
import { useStoreValue } from '@/kit/render-hooks'
import { ReportDialogHost } from '@/kit/ReportDialog'
import { SelectBox } from '@/kit/SelectBox'
import { buildLightThumbnailSrc, buildScreenThumbnailSrc } from '@/kit/SharedWork'
import { StandardButton } from '@/kit/StateButton'
import { UnderlineTab } from '@/kit/Tabs'
import { useDeletion } from '@/kit/use-deletion'
import { getString, type TextKey } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { isOwnFilter, listedFilter, rowsPerPage } from '@/store/cloud/shared-lists'
import type { ReadyRow } from '@/store/cloud/shared-payloads'
import { switchToLocalServices } from '@/store/connection'
import { supportDynamicLightEffects } from '@/store/lights/light-support'
import { type CommunityPageState, type SharedFilter, 社区 } from '@/store/page-states'
import { writeScreenWork } from '@/store/screen/screen-writes'
import { canSwitchToLocalServices } from '@/store/services-offer'
import { pressesOfMacro } from '@/store/works/foreign-presses'
import { handleEditLightWork, type LightWork, lightWorkIn, writeSharedLightEffect } from '@/store/works/light-works'
import { handleEditScreenWork } from '@/store/works/screen-works'
import { downloadSharedWork, mayDownload } from '@/store/works/shared-downloads'
import { handleDeleteMyShareItem } from '@/store/works/sharing'
import { columnsOf, type WorkActions } from './columns'
import css from './community.module.css'
import { SharedSearchBox } from './SharedSearchBox'
import { useSharedList } from './use-shared-list'

const filters: Record<SharedFilter, TextKey> = {
  new: '最新',
  hot: '最热',
  myLike: '我的点赞',
  myShare: '我的分享',
}

/** Asks for another list, from its first page on. */
function ask(changes: Partial<CommunityPageState>): void {
  // A page number belongs to the list it was chosen in: page 7 of one filter may not exist in
  // another. It is therefore set back along with the change, before stateChanged is called.
  setFields(appStore.state_communitySharingPage, changes, { currentPage: 1 })
  stateChanged()
}

interface FiltersProps {
  current: SharedFilter
  onChoose: (filter: SharedFilter) => void
}

/**
 * The tabs stand in the order of the keys in filters. Object.entries widens those keys to string,
 * hence the cast back to SharedFilter.
 */
const Filters = ({ current, onChoose }: FiltersProps) => (
  <div role="tablist" className={css.filters}>
    {Object.entries(filters).map(([filter, text]) => (
      <UnderlineTab
        key={filter}
        text={getString(text)}
        isCurrent={filter === current}
        activeColor="var(--color-highlight-2-text)"
        indicatorHeight={3}
        onClick={() => onChoose(filter as SharedFilter)}
      />
    ))}
  </div>
)

function KindSelector() {
  // The flag doubles as the option id, false as 0 and true as 1, so the ids of the options have to
  // keep these two numbers.
  const isAnimated = useStoreValue(store => store.state_communitySharingPage.isAnimated)
  return (
    <SelectBox
      label={getString('灯效分享')}
      value={Number(isAnimated)}
      options={[
        { id: 0, text: getString('静态灯光分享') },
        { id: 1, text: getString('动态灯光分享') },
      ]}
      width={190}
      onChange={id => ask({ isAnimated: id === 1 })}
    />
  )
}

/** Stands where no effect is listed: those of the other kind have a list of their own. */
function OtherKind() {
  const isAnimated = useStoreValue(store => store.state_communitySharingPage.isAnimated)
  return (
    <StandardButton
      text={getString(isAnimated ? '静态灯光分享' : '动态灯光分享')}
      onClick={() => ask({ isAnimated: !isAnimated })}
    />
  )
}

/** What can be done with the works of a tab, and the dialogs that this opens. */
function useActions(tab: 社区) {
  // Each state holds what its dialog shows, and clearing it closes the dialog. They live here and
  // not in a row, so a dialog stays open when the rows are loaded anew.
  const [light, showLight] = useState<LightWork>()
  const [picture, showPicture] = useState<{ w: number; h: number; src: string }>()
  const [asksForServices, setAsksForServices] = useState(false)
  const [macro, askForMacro] = useState<ReadyRow>()
  // A download that needs no question and a macro that the user has confirmed both end here.
  const take = ({ image }: ReadyRow) => void downloadSharedWork(appStore, image.bit_image.md5)
  // The order of the checks matters: a macro's presses are shown for confirmation only once the
  // local services are in use. A macro for which pressesOfMacro finds nothing goes straight to
  // take.
  const download = (row: ReadyRow) => {
    if (!mayDownload(appStore, row)) return
    // What users keep lies with the local services.
    if (!appStore.isUseIotSDK) setAsksForServices(canSwitchToLocalServices())
    else if (tab === 社区.宏分享 && pressesOfMacro(row.data).length) askForMacro(row)
    else take(row)
  }
  const { askToDelete: remove, deletionDialog } = useDeletion(({ id }: { id: number; title: string }) =>
    handleDeleteMyShareItem(appStore, id),
  )
  const lights: WorkActions = {
    picture: {
      sourceOf: buildLightThumbnailSrc,
      preview: ({ image, data }) => showLight(lightWorkIn(image.bit_image.screen_type, data)),
    },
    write: row => writeSharedLightEffect(appStore, row),
    edit: ({ image }) => void handleEditLightWork(appStore, image.bit_image.md5),
    download,
    remove,
  }
  const pictures: WorkActions = {
    picture: {
      sourceOf: buildScreenThumbnailSrc,
      // The overlay reuses the source that the thumbnail hands over. Only the size is worked out
      // here, from the width and height of the work.
      preview: ({ image: { bit_image: item } }, src) =>
        showPicture({ w: enlarged(item.width), h: enlarged(item.height), src }),
    },
    edit: ({ image }) => void handleEditScreenWork(appStore, image.bit_image.md5),
    write: ({ image, data }) => void writeScreenWork(appStore, { screen_type: image.bit_image.screen_type, data }),
    download,
    remove,
  }
  // The report dialog is left out for macros, whose menu in the columns has no report entry.
  const dialogs = (
    <>
      {light && <LightPreview {...light} onClose={() => showLight(undefined)} />}
      <ImagePreviewOverlay preview={picture} onClick={() => showPicture(undefined)} />
      {asksForServices && (
        <Question
          text={getString('下载作品需要切换到IOT模式是否切换')}
          answer={getString('切换至IOT驱动')}
          onClose={() => setAsksForServices(false)}
          onConfirm={() => switchToLocalServices(appStore)}
          closesOutside
        />
      )}
      {macro && (
        <ForeignPresses
          kind="macro"
          presses={[{ codes: pressesOfMacro(macro.data) }]}
          onClose={() => askForMacro(undefined)}
          onConfirm={() => take(macro)}
        />
      )}
      {deletionDialog}
      {tab !== 社区.宏分享 && <ReportDialogHost />}
    </>
  )
  // The last two tabs pass neither picture nor write. Without a picture the columns have no
  // thumbnail, and without write their main button for works of others is the download.
  const actions = {
    [社区.灯效分享]: lights,
    [社区.动画分享]: pictures,
    [社区.配置分享]: { download, remove },
    [社区.宏分享]: { download, remove },
  }
  return { actions: actions[tab], dialogs }
}

const emptyTexts: Record<SharedFilter, TextKey> = {
  new: '还没有人分享过',
  hot: '还没有人分享过',
  myLike: '您还没有点赞过',
  myShare: '您还没有分享过',
}

function emptyText({
  filter,
  isSearching,
  pageCount,
}: {
  filter: SharedFilter
  isSearching: boolean
  pageCount: number
}) {
  // Comes before the other texts because an empty page doesn't mean an empty list. With a
  // pageCount of 3 the text speaks of this page; with 1 or 0 it depends on the search and the
  // filter.
  if (pageCount > 1) return getString('这一页没有适用于当前设备的作品')
  return getString(isSearching ? '没有找到作品' : emptyTexts[filter])
}

/** A tab of the community page. */
export function SharedWorks({ tab }: { tab: 社区 }) {
  const { rows, pages, isLoading, hasFailed, retry } = useSharedList(tab)
  const { actions, dialogs } = useActions(tab)
  // The highlighted filter, the columns and the empty text all use this one answer of
  // listedFilter, so they can't disagree about which list is shown.
  const { filter, isSearching } = useStoreValue(({ state_communitySharingPage: page }) => ({
    filter: listedFilter(page),
    isSearching: page.keyword !== undefined,
  }))
  // Serves as the key of the search box, which keeps its typed text to itself. A new number
  // replaces the box by an empty one and thereby also drops its waiting timer.
  const [endedSearches, endSearch] = useReducer((count: number) => count + 1, 0)
  const choose = (chosen: SharedFilter) => {
    // Whoever chooses the same list again misses something in it.
    if (chosen === filter) appStore.state_communitySharingPage.reloads++
    // The keyword stays as it is here, so a search goes on when the user moves from the newest
    // works to the most popular ones.
    if (!isOwnFilter(chosen)) return ask({ filter: chosen })
    // The user's own lists need an account. Without one the filter and the keyword stay as they
    // were.
    if (!appStore.currentUser) return tell('error', '请登陆后再尝试')
    // A search finds works of others.
    endSearch()
    // Clears the keyword in the store, as endSearch clears the field. With only one of the two,
    // the field and the list would tell different things.
    ask({ filter: chosen, keyword: undefined })
  }
  // An undefined keyword does nothing while none is stored, but brings back the full list after a
  // search for "cat". Searching for "cat" again asks once more and returns to page 1.
  const search = (keyword?: string) => {
    // Whoever empties the field before anything was searched stays on their page.
    if (keyword !== appStore.state_communitySharingPage.keyword || keyword) ask({ keyword })
  }
  // Only lights and animations can be searched, and only lights are split into static and animated
  // ones, provided that supportDynamicLightEffects allows it.
  const hasSearch = tab === 社区.灯效分享 || tab === 社区.动画分享
  const hasKinds = tab === 社区.灯效分享 && supportDynamicLightEffects(appStore)
  // A failed load passes undefined instead of an empty list, which keeps failure apart from having
  // no works. Loading counts as a refresh while rows are still there, and as a first load
  // otherwise. The md5 becomes the row's id, by which the columns rate, report and follow
  // downloads.
  return (
    <div className={css.works} data-rows={rowsPerPage[tab]}>
      <header>
        <Filters current={filter} onChoose={choose} />
        {hasKinds && <KindSelector />}
        {hasSearch && <SharedSearchBox key={endedSearches} onSearch={search} />}
      </header>
      <DataTable
        columns={columnsOf(tab, filter, actions)}
        nameOf={({ image }) => image.bit_image.title}
        dataSource={hasFailed ? undefined : rows.map(row => ({ ...row, id: row.image.bit_image.md5 }))}
        pageSize={rowsPerPage[tab]}
        isLoading={isLoading && !rows.length}
        isRefreshing={isLoading && rows.length > 0}
        serverPages={{ ...pages, onChange: page => void (appStore.state_communitySharingPage.currentPage = page) }}
        whenEmpty={
          <>
            <p>{emptyText({ filter, isSearching, pageCount: pages.pageCount })}</p>
            {hasKinds && <OtherKind />}
          </>
        }
        onRetry={retry}
      />
      {dialogs}
    </div>
  )
}
