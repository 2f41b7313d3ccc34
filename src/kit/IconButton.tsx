import type { ComponentProps } from 'react'
import styles from './data-table.module.css'
import { onFirstClick } from './first-click'
import { usedIf } from './used-if'

interface IconButtonProps extends ComponentProps<'button'> {
  /** What it does, for those who point at it and for screen readers. */
  label: string
}

/** A button with nothing but an icon, for the rows of tables. */
export const IconButton = ({ label, disabled, onClick, ...props }: IconButtonProps) => (
  <button
    type="button"
    className={styles.iconButton}
    title={label}
    aria-label={label}
    {...usedIf(!disabled, onFirstClick(onClick))}
    {...props}
  />
)
