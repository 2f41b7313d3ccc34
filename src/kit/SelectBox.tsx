import { useState } from 'react'
import IconDown from '~icons/mingcute/down-line'
import styles from './buttons.module.css'
import { DropDown } from './DropDown'
import type { RowAction } from './RowMenu'

interface SelectBoxProps<Id extends string | number> {
  /** May be none of the options, before one is chosen. */
  value: Id
  /** Stands in its place then. */
  placeholder?: string
  options: { id: Id; text: string; action?: RowAction }[]
  onChange: (id: Id) => void
  /** What is chosen, where no text beside it says so. */
  label?: string
  disabled?: boolean
  width?: number
}

/** Shows one of several choices, and the others in a list when it is pressed. */
export function SelectBox<Id extends string | number>({ value, options, onChange, ...props }: SelectBoxProps<Id>) {
  const [isOpen, setOpen] = useState(false)
  const rows = options.map(({ id, text, action }) => ({
    id: `${id}`,
    label: text,
    isCurrent: id === value,
    action: action && { ...action, subject: text },
  }))
  const shown = options.find(({ id }) => id === value)?.text ?? props.placeholder
  const choose = (chosen: string) => onChange(options.find(({ id }) => `${id}` === chosen)!.id)
  return (
    <DropDown isOpen={isOpen} onClose={() => setOpen(false)} options={rows} onSelect={choose}>
      <button
        type="button"
        className={styles.select}
        style={{ width: props.width }}
        aria-label={props.label && `${props.label}: ${shown}`}
        aria-expanded={isOpen}
        disabled={props.disabled}
        onClick={() => setOpen(!isOpen)}
      >
        <span>{shown}</span>
        <IconDown />
      </button>
    </DropDown>
  )
}
