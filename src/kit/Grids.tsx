import { type CSSProperties, type ReactNode, useLayoutEffect, useRef } from 'react'
import styles from './layout.module.css'

interface GridProps {
  children: ReactNode
}

/** For key cells, which show their own overlays: nothing scrolls here. */
export const KeyGridView = ({ children }: GridProps) => <div className={styles.keyGrid}>{children}</div>

export const IconGridView = ({ children }: GridProps) => <div className={styles.iconGrid}>{children}</div>

/** For buttons of one size; its scroll bar lights up under the pointer. */
export const ScrollGridView = ({ children }: GridProps) => (
  <div className={`${styles.scrollGrid} ${styles.scrolling}`}>{children}</div>
)

interface MacroGridProps extends GridProps {
  /** Keeps the end in view: whenever the key changes, something was added there. */
  autoScroll?: boolean
  autoScrollKey?: unknown
}

export function MacroGridView({ autoScroll, autoScrollKey, children }: MacroGridProps) {
  const grid = useRef<HTMLDivElement>(null)
  useLayoutEffect(() => {
    if (autoScroll) grid.current!.scrollTop = grid.current!.scrollHeight
  }, [autoScroll, autoScrollKey])
  return (
    <div ref={grid} id="grid-view-for-macro" className={`${styles.macroGrid} ${styles.scrolling}`}>
      {children}
    </div>
  )
}

interface UserDataGridProps extends GridProps {
  columns: { width: string }[]
  style?: CSSProperties
}

export const UserDataGridView = ({ columns, style, children }: UserDataGridProps) => (
  <div
    id="grid-view-for-user-data"
    className={styles.userDataGrid}
    style={{ gridTemplateColumns: columns.map(({ width }) => width).join(' '), ...style }}
  >
    {children}
  </div>
)
