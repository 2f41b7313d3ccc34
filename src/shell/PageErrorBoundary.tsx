import { Component, type ReactNode } from 'react'
import { DialogConfirmButton } from '@/kit/DialogButtons'
import { getString } from '@/languages/strings'
import styles from './frame.module.css'

/** Stands in for a page that fails while drawing, until the user reloads. */
export class PageErrorBoundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false }

  static getDerivedStateFromError() {
    return { failed: true }
  }

  override render() {
    if (!this.state.failed) return this.props.children
    return (
      <div className={styles.failure} role="alert">
        <h1>{getString('页面运行出错')}</h1>
        <p>{getString('为避免继续影响使用，请尝试重新加载页面或重启应用。')}</p>
        <DialogConfirmButton onClick={() => location.reload()}>{getString('重新加载')}</DialogConfirmButton>
      </div>
    )
  }
}
