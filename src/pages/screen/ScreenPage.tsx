import { useState } from 'react'
import { PageLayout } from '@/kit/PageLayout'
import { PictureStrip } from '@/kit/PictureStrip'
import { useStoreReference, useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { type AppStore, appStore } from '@/store/app-store'
import { drawingBoardOf } from '@/store/screen/drawing-board'
import { BoardPanel } from './board/BoardPanel'
import { BoardTools } from './board/BoardTools'
import { BoardView } from './board/BoardView'
import { ScreenFunctions } from './functions/ScreenFunctions'
import css from './screen.module.css'
import { MyScreenWorks } from './works/MyScreenWorks'

const selectFrame = (index: number) => drawingBoardOf(appStore).selectFrame(index)

function Frames() {
  const pictures = useStoreReference(store => drawingBoardOf(store).totalFrames)
  const current = useStoreValue(store => drawingBoardOf(store).currentIndex)
  return <PictureStrip pictures={pictures} current={current} onSelect={selectFrame} />
}

const Board = ({ onSaving }: { onSaving: (isSaving: boolean) => void }) => (
  <div className={css.page}>
    <div className={css.drawing}>
      <BoardView />
      <p className={css.hint}>{getString('按住并拖动来绘制，滚动滚轮缩放')}</p>
      <Frames />
    </div>
    <aside className={css.panel}>
      <BoardTools />
      <BoardPanel onSaving={onSaving} />
      <ScreenFunctions />
    </aside>
  </div>
)

/** Pictures on their way and the emptying of the screen cover the page; what else is asked of it takes a moment. */
function progressOfScreen(store: AppStore): number | undefined {
  const { 写入事件, 清除屏幕事件, state } = store.getCurrentDevice().屏幕设置
  const jobs = [写入事件, 清除屏幕事件]
  if (jobs.every(job => job === 'none_调用结束')) return undefined
  // One that has not begun still has the progress of the one before it.
  return jobs.includes('ing_调用中') ? state.progress : 0
}

/** Pictures and other things for the small screen of a keyboard or receiver. */
export default function Page_屏幕设置页() {
  const progress = useStoreValue(progressOfScreen)
  const [isSaving, setSaving] = useState(false)
  // Works lie with the local services.
  const hasWorks = useStoreValue(store => store.isUseIotSDK)
  const showsWorks = useStoreValue(store => store.currentScreenSettingPageIndex !== 0) && hasWorks
  const titles = hasWorks ? (['画板', '我的作品'] as const) : (['画板'] as const)
  return (
    <PageLayout
      tabs={titles.map((title, i) => ({ key: `${i}`, title: getString(title) }))}
      currentTab={showsWorks ? '1' : '0'}
      onTabChange={key => void (appStore.currentScreenSettingPageIndex = Number(key))}
      showMask={progress !== undefined}
      maskProgress={progress}
      showMaskNoProgress={isSaving}
    >
      {showsWorks ? <MyScreenWorks /> : <Board onSaving={setSaving} />}
    </PageLayout>
  )
}
