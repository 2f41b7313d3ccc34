import type { CSSProperties } from 'react'
import { appStore } from '@/store/app-store'
import { widthOf } from './key-drawing'
import css from './key-cells.module.css'

interface BasicKeyCellProps {
  text: string
  press?: boolean
  disabled?: boolean
  onClick: () => void
}

/** A key that can be picked. Its label shrinks until all of it fits. */
export function BasicKeyCell({ text, press, disabled, onClick }: BasicKeyCellProps) {
  const lines = text.split('\n')
  const size = { '--width': Math.max(...lines.map(widthOf)), '--lines': lines.length }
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
      style={size as CSSProperties}
      onClick={pick}
    >
      <span>{text}</span>
    </button>
  )
}
