import { type ComponentProps, createContext, use } from 'react'
import { getString } from '@/languages/strings'
import styles from './data-table.module.css'
import { onFirstClick } from './first-click'
import { usedIf } from './used-if'

/** Whose row it is. The same button of another one sounds different then. */
export const RowName = createContext('')

/** What a button does, and for which row. */
export const useNameInRow = (label: string) => {
  const row = use(RowName)
  return row ? `${label}${getString('：')}${row}` : label
}

interface IconButtonProps extends ComponentProps<'button'> {
  /** What it does. With an `aria-label` too, screen readers would tell the title besides. */
  label: string
}

/** A button with nothing but an icon, for the rows of tables. */
export const IconButton = ({ label, disabled, onClick, ...props }: IconButtonProps) => (
  <button
    type="button"
    className={styles.iconButton}
    title={useNameInRow(label)}
    {...usedIf(!disabled, onFirstClick(onClick))}
    {...props}
  />
)
