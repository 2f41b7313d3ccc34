import { Component, type ReactNode } from 'react'
import { DialogConfirmButton } from '@/kit/DialogButtons'
import styles from './frame.module.css'

interface Props {
  t: (key: string) => string
  children: ReactNode
}

/** Stands in for a page that fails while drawing, until the user reloads. */
export class PageErrorBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false }

  static getDerivedStateFromError() {
    return { failed: true }
  }

  override render() {
    const { t, children } = this.props
    if (!this.state.failed) return children
    return (
      <div className={styles.failure} role="alert">
        <h1>{t('页面运行出错')}</h1>
        <p>{t('为避免继续影响使用，请尝试重新加载页面或重启应用。')}</p>
        <DialogConfirmButton onClick={() => location.reload()}>{t('重新加载')}</DialogConfirmButton>
      </div>
    )
  }
}
