/*
 * Lays out a row of tabs, an optional aside and a panel, and covers them during a wait. Which tab
 * is current is the owner's state; a click only reports its key. A wait has two independent forms:
 * `showMask` makes the panel inert and has its progress drawn and spoken, while
 * `showMaskNoProgress` brings up the lock screen.
 */
import type { CSSProperties, ReactNode } from 'react'
import { getString } from '@/languages/strings'
import styles from './layout.module.css'
import { LockScreenOverlay } from './LockScreenOverlay'
import { ProgressRing } from './ProgressRing'
import { SpokenProgress } from './SpokenStatus'
import { MainTab } from './Tabs'
import { SvgTextLabel } from './Texts'
import { useFocusBack } from './use-focus-back'

interface PageLayoutProps {
  tabs: { key: string; title: string }[]
  currentTab: string
  onTabChange: (key: string) => void
  children: ReactNode
  /** Stands at the other end of the tabs' row. */
  aside?: ReactNode
  showMask?: boolean
  /** From 0 to 1. */
  maskProgress?: number
  showMaskNoProgress?: boolean
  overflow?: CSSProperties['overflow']
}

function ProgressMask({ progress }: { progress: number }) {
  // Rounded down, so that 100% isn't shown early: 0.999 gives 99.
  const percent = Math.floor(progress * 100)
  return (
    <div className={styles.mask}>
      <div className={styles.progress}>
        <ProgressRing progress={percent} size={100} />
        <SvgTextLabel type="正文内容_黑底白字" text={getString('请稍候')} />
        <SvgTextLabel type="正文内容_黑底白字" text={`${percent}%`} />
      </div>
    </div>
  )
}

/** A page's panel with its tabs on top. */
export function PageLayout({ tabs, currentTab, overflow = 'auto', ...props }: PageLayoutProps) {
  // An inert panel can't keep the focus, so the hook is told whether the mask is up.
  useFocusBack(Boolean(props.showMask))
  // Undefined means no mask. A progress of 0 is a real one, hence the comparison with undefined
  // below instead of a truth test.
  const progress = props.showMask ? (props.maskProgress ?? 0) : undefined
  return (
    <div id="page-layout" className={styles.layout}>
      <div role="tablist" className={styles.tabs}>
        {tabs.map(({ key, title }) => (
          <MainTab key={key} text={title} isCurrent={key === currentTab} onClick={() => props.onTabChange(key)} />
        ))}
      </div>
      {props.aside && <div className={styles.aside}>{props.aside}</div>}
      <div className={styles.panel} style={{ overflow }} inert={props.showMask}>
        {props.children}
      </div>
      {progress !== undefined && <ProgressMask progress={progress} />}
      <SpokenProgress text={getString('请稍候')} progress={progress} />
      <LockScreenOverlay shouldLockScreen={!!props.showMaskNoProgress} text={getString('请稍候')} />
    </div>
  )
}
