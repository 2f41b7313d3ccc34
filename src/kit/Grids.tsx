/*
 * Two containers for items that the caller renders: a scrolling choice group and a CSS grid with
 * columns of given widths. Neither keeps state; the first touches the DOM itself, to scroll.
 */
import { type CSSProperties, type ReactNode, useLayoutEffect, useRef } from 'react'
import { ChoiceGroup } from './ChoiceGroup'
import styles from './layout.module.css'

interface GridProps {
  children: ReactNode
}

interface MacroGridProps extends GridProps {
  /** What its buttons are. */
  label?: string
  /** Keeps the end in view: whenever the key changes, something was added there. */
  autoScroll?: boolean
  /**
   * Only compared, never read: a key that stays the same leaves the user's scroll position alone.
   */
  autoScrollKey?: unknown
}

export function MacroGridView({ label, autoScroll, autoScrollKey, children }: MacroGridProps) {
  const grid = useRef<HTMLDivElement>(null)
  useLayoutEffect(() => {
    // Done before the browser paints, so a new item isn't first seen at the old position. The
    // browser caps `scrollTop` at its largest value, hence the full height reaches the end.
    if (autoScroll) grid.current!.scrollTop = grid.current!.scrollHeight
  }, [autoScroll, autoScrollKey])
  return (
    <ChoiceGroup
      ref={grid}
      label={label}
      id="grid-view-for-macro"
      className={`${styles.macroGrid} ${styles.scrolling}`}
    >
      {children}
    </ChoiceGroup>
  )
}

interface UserDataGridProps extends GridProps {
  columns: { width: string }[]
  /**
   * Spread after the column widths, so a `gridTemplateColumns` in it wins.
   */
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
