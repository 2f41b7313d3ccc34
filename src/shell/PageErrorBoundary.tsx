/*
 * Draws its children until one of them throws while rendering, then a notice whose button reloads
 * the page. The failure is kept in the state and lasts until the subject changes.
 */
import { Component, type ReactNode } from 'react'
import { FailureNotice } from '@/kit/FailureNotice'
import { getString } from '@/languages/strings'
import styles from './frame.module.css'

interface PageErrorBoundaryProps {
  /** What is shown, of which device. With another one the boundary starts afresh. */
  subject: string
  children: ReactNode
}

interface PageErrorBoundaryState {
  /**
   * Missing until the first render, so the first subject counts as new and is stored.
   */
  subject?: string
  hasFailed: boolean
}

/** Stands in for a page that fails while drawing. */
export class PageErrorBoundary extends Component<PageErrorBoundaryProps, PageErrorBoundaryState> {
  override state: PageErrorBoundaryState = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  static getDerivedStateFromProps({ subject }: PageErrorBoundaryProps, state: PageErrorBoundaryState) {
    // React also calls this after a failure has been recorded. For the same subject null leaves
    // hasFailed true; resetting it without the comparison would draw the failing children again.
    // The last subject lies in the state because a static method cannot see the previous props.
    return subject === state.subject ? null : { subject, hasFailed: false }
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children
    return (
      <div className={styles.failure}>
        <FailureNotice
          title={getString('页面运行出错')}
          text={getString('为避免继续影响使用，请尝试重新加载页面或重启应用。')}
          action={{ text: getString('重新加载'), run: () => location.reload() }}
        />
      </div>
    )
  }
}
