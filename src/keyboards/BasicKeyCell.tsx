import type { CSSProperties } from 'react'
import { appStore } from '@/store/app-store'
import css from './key-cells.module.css'

interface BasicKeyCellProps {
  text: string
  press?: boolean
  disabled?: boolean
  onClick: () => void
}

/** A key that can be picked. Its label shrinks until the longest line fits. */
export function BasicKeyCell({ text, press, disabled, onClick }: BasicKeyCellProps) {
  const letters = Math.max(...text.split('\n').map(line => line.length))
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
      <span>{text}</span>
    </button>
  )
}
