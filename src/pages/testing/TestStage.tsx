/*
 * Frames a test with a title, tabs and a reset button, and zooms the whole to the scale that
 * useStageScale gives. A tab only writes the address; the page follows from the hashchange event,
 * and the test that was open is unmounted with its counts. What a reset means is left to the
 * caller's onReset.
 */
import { createContext, type ReactNode, useRef } from 'react'
import IconKeyboard from '~icons/mingcute/keyboard-line'
import IconMouse from '~icons/mingcute/mouse-line'
import IconReset from '~icons/mingcute/refresh-2-line'
import { UnderlineTab } from '@/kit/Tabs'
import { getString, type TextKey } from '@/languages/strings'
import { switchTestRoute, type TestPage, testPages } from './routes'
import css from './testing.module.css'
import { useStageScale } from './use-stage-scale'

/**
 * The Record type demands a text and an icon for each page in routes, so a page added there
 * doesn't compile until it has a tab here.
 */
const tabs: Record<TestPage, { text: TextKey; icon: ReactNode }> = {
  keyboard: { text: '键盘测试', icon: <IconKeyboard /> },
  mouse: { text: '鼠标测试', icon: <IconMouse /> },
}

const TestToolTabs = ({ activeTab }: { activeTab: TestPage }) => (
  <div role="tablist" className={css.tabs}>
    {testPages.map(page => (
      <UnderlineTab
        key={page}
        text={getString(tabs[page].text)}
        icon={tabs[page].icon}
        isCurrent={page === activeTab}
        activeColor="var(--tested)"
        activeBarColor="var(--tested)"
        indicatorHeight={2}
        onClick={() => switchTestRoute(page)}
      />
    ))}
  </div>
)

/** Every test is laid out for this size, and drawn smaller in smaller windows. */
const layout = { width: 1814, height: 780 }

/** How much smaller than its layout the test is drawn. */
export const StageScale = createContext(1)

interface TestStageProps {
  page: TestPage
  onReset: () => void
  children: ReactNode
}

/** The frame of a test: its title, the tabs, and a button to begin anew. */
export function TestStage({ page, onReset, children }: TestStageProps) {
  const container = useRef<HTMLDivElement>(null)
  // The hook gets the outer div, which is not zoomed itself. The width stays that of the layout
  // and shrinks through zoom alone, while the height comes from the hook. Children read the same
  // scale from the context to know when to measure again.
  const { scale, height } = useStageScale(container, layout)
  return (
    <div ref={container} className={css.container}>
      <main className={css.stage} style={{ width: layout.width, height, zoom: scale }}>
        <header>
          <h1>{getString('测试工具')}</h1>
          <TestToolTabs activeTab={page} />
          <button type="button" className={css.reset} onClick={onReset}>
            <IconReset />
            {getString('重新测试')}
          </button>
        </header>
        <StageScale value={scale}>{children}</StageScale>
      </main>
    </div>
  )
}
