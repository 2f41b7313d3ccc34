import type { CSSProperties } from 'react'
import { appStore } from '@/store/app-store'
import css from './key-cells.module.css'

interface BasicKeyCellProps {
  text: string
  press?: boolean
  /** Puts names like "L-Shift" on two lines. */
  wrap?: boolean
  disabled?: boolean
  onClick: () => void
}

/** A key that can be picked. Its label shrinks until the longest line fits. */
export function BasicKeyCell({ text, press, wrap, disabled, onClick }: BasicKeyCellProps) {
  const label = wrap ? text.replace(/-(?=\w)/, '-\n') : text
  const letters = Math.max(...label.split('\n').map(line => line.length))
  const pick = () => {
    onClick()
    appStore.isHighlightKeyCells = false
  }
  return (
    <button
      type="button"
      className={css.key}
      aria-pressed={press}
      disabled={disabled}
      style={{ '--letters': letters } as CSSProperties}
      onClick={pick}
    >
      <span>{label}</span>
    </button>
  )
}
