/*
 * Renders a button for each item of `buildPageItems`, either a page or a range of pages left out,
 * and reports the page chosen. The current page is the owner's state.
 */
import styles from './data-table.module.css'
import { buildPageItems, type PagerItem } from './pager-items'

interface PagerProps {
  pageCount: number
  /** Counted from 1. */
  current: number
  /**
   * For the dots it gets the middle, rounded down: a range from 4 to 9 gives 6.
   */
  onChange: (page: number) => void
}

/** Of pages that are not shown, the dots lead to the one in their middle. */
const target = (item: PagerItem) => (item.type === 'page' ? item.page : Math.floor((item.range[0] + item.range[1]) / 2))

export function Pager({ pageCount, current, onChange }: PagerProps) {
  // With one page or none there is nowhere to go.
  if (pageCount < 2) return null
  return (
    <div className={styles.pager}>
      {buildPageItems(pageCount, current).map(item => (
        <button
          key={`${item.type} ${target(item)}`}
          type="button"
          aria-current={item.type === 'page' && item.page === current ? 'page' : undefined}
          aria-label={item.type === 'page' ? undefined : item.range.join(' - ')}
          onClick={() => onChange(target(item))}
        >
          {item.type === 'page' ? item.page : '…'}
        </button>
      ))}
    </div>
  )
}
