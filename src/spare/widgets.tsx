import type { CSSProperties, ReactNode } from 'react'
import { caret } from '@/kit/DropDownButtons'
import layout from '@/kit/layout.module.css'
import styles from './widgets.module.css'

interface LayerButtonProps {
  text: string
  disabled?: boolean
  onClick?: () => void
}

/** A click is reported even while disabled: whoever owns the list decides. */
export const LayerDropDownButton = ({ text, disabled, onClick }: LayerButtonProps) => (
  <button type="button" className={styles.layer} aria-disabled={disabled} onClick={onClick}>
    {text}
    {caret}
  </button>
)

interface GridProps {
  children: ReactNode
}

/** For key cells, which show their own overlays: nothing scrolls here. */
export const KeyGridView = ({ children }: GridProps) => <div className={styles.keyGrid}>{children}</div>

export const IconGridView = ({ children }: GridProps) => <div className={styles.iconGrid}>{children}</div>

/** For buttons of one size; its scroll bar lights up under the pointer. */
export const ScrollGridView = ({ children }: GridProps) => (
  <div className={`${styles.scrollGrid} ${layout.scrolling}`}>{children}</div>
)

interface TextLabelProps {
  text: string
  style?: CSSProperties
  textStyle?: CSSProperties
  color?: string
  fontSize?: number
  fontWeight?: number
  align?: 'left' | 'center' | 'right'
  wrap?: boolean
  className?: string
}

export function TextLabel({
  fontSize = 16,
  fontWeight = 400,
  align = 'center',
  wrap = false,
  ...props
}: TextLabelProps) {
  const row: CSSProperties = { justifyContent: align, textAlign: align, color: props.color, fontSize, fontWeight }
  return (
    <div className={`${styles.row} ${props.className ?? ''}`} style={{ ...row, ...props.style }}>
      <span style={{ whiteSpace: wrap ? 'pre-wrap' : 'nowrap', ...props.textStyle }}>{props.text}</span>
    </div>
  )
}
